import { reg } from '../core/registry';
import { readStored, writeStored } from '../core/stored';
import { texts } from './texts';

/** The channel's account, as the device remembers it. */
interface PlayerInfo {
  /** Of the channel; on the plain page the name that the player typed. */
  uid?: string;
  token?: string;
  name?: string;
  headUrl?: string;
  serverId?: number;
  country?: string;
  /** Tells devices apart before anybody has logged in. */
  tid?: string;
}

const SAVE_KEY = 'playerInfo';

/** Who plays, and on what: the stored account of the channel, and what its host tells about the device. */
export class Account extends texts(
  'AppId',
  'AppKey',
  'DeviceId',
  'DeviceModel',
  'MacAddress',
  'NetworkType',
  'Openid',
  'PT',
  'PackageId',
  'SdkPlatformName',
  'SystemPlatform',
) {
  playerInfo: PlayerInfo = {};

  getUserInfo(): PlayerInfo {
    return this.playerInfo;
  }

  /** Some channels name their players by numbers, and devices remember them so. */
  getUid(): string {
    return String(this.playerInfo.uid ?? '');
  }
  setUid(uid: string): void {
    this.playerInfo.uid = uid;
  }

  getToken(): string {
    return this.playerInfo.token ?? '';
  }
  setToken(token: string): void {
    this.playerInfo.token = token;
  }

  getName(): string {
    return this.playerInfo.name ?? '';
  }
  setName(name: string): void {
    this.playerInfo.name = name;
  }

  getHeadUrl(): string {
    return this.playerInfo.headUrl ?? '';
  }
  setHeadUrl(url: string): void {
    this.playerInfo.headUrl = url;
  }

  getCountry(): string {
    return this.playerInfo.country ?? '';
  }
  setCountry(country: string): void {
    this.playerInfo.country = country;
  }

  getServerID(): number {
    return this.playerInfo.serverId ?? 1;
  }
  setServerID(serverId: number): void {
    this.playerInfo.serverId = serverId;
  }

  /** 64 hexadecimal digits, made at the first use and kept with the next save. */
  getPlayerTID(): string {
    const { hex_md5 } = reg.md5Qrv;
    this.playerInfo.tid ??= hex_md5(String(reg.tool.getRandom(10 ** 16))) + hex_md5(String(Date.now()));
    return this.playerInfo.tid;
  }

  savePlayerData(): void {
    writeStored(SAVE_KEY, this.playerInfo);
  }

  loadPlayerData(): void {
    this.playerInfo = readStored(SAVE_KEY) ?? {};
  }

  resetPlayerData(): void {
    this.playerInfo = {};
    this.savePlayerData();
  }

  /** Forgets the account, but not its server. */
  clearPlayerData(): void {
    const { serverId } = this.playerInfo;
    this.playerInfo = { serverId };
    this.savePlayerData();
  }
}
