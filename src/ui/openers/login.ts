import type { ServerRecord } from '../../core/CommonFront';

declare module '../common/setups' {
  interface SetUps {
    ServerListLay: { setData(servers: readonly ServerRecord[], lastServerId: number, ownServerIds: number[]): void };
    ServerWaitLay: { setData(place: number, server: ServerRecord, login: object): void };
  }
}
