import type { ServerRecord } from '../../core/CommonFront';
import { openPlain } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    ServerListLay: { setData(servers: readonly ServerRecord[], lastServerId: number, ownServerIds: number[]): void };
    ServerWaitLay: { setData(place: number, server: ServerRecord, login: object): void };
  }
}

export const createAgreementLay = () => openPlain('agreementLay', 'agreementLay');

export const createServerNoticeLay = () => openPlain('gonggaoLay', 'ServerNoticeLay');
