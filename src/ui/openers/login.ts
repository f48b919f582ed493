/*
 * Opens the screens around entering a server: the agreement and the notice stand without data,
 * while the server list and the queue get theirs through setData as they open.
 */
import type { ServerRecord } from '../../core/CommonFront';
import { open, openPlain } from '../common/setups';

/**
 * Merged into the shared SetUps, so the compiler checks the order of the arguments that the
 * callbacks below pass.
 */
declare module '../common/setups' {
  interface SetUps {
    ServerListLay: { setData(servers: readonly ServerRecord[], lastServerId: number, ownServerIds: number[]): void };
    ServerWaitLay: { setData(place: number, server: ServerRecord, login: object): void };
  }
}

export const createAgreementLay = () => openPlain('agreementLay', 'agreementLay');

export const createServerNoticeLay = () => openPlain('gonggaoLay', 'ServerNoticeLay');

export const createServerListLay = (servers: readonly ServerRecord[], lastServerId: number, ownServerIds: number[]) =>
  open('serverLay', 'serverListLay', 'ServerListLay', screen => screen.setData(servers, lastServerId, ownServerIds));

/** The queue before a full server. */
export const createServerWaitLay = (place: number, server: ServerRecord, login: object) =>
  open('serverWaitLay', 'serverWaitLay', 'ServerWaitLay', screen => screen.setData(place, server, login));
