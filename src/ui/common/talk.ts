import { reg } from '../../core/registry';
import { opened } from './setups';

/** What others say goes to the strip that shows it, or waits for it in the player state. */

export function createPlayerWorldTalk(line: string): void {
  const strip = opened('playerWorldTalkLayJs', 'PlayerWorldTalkLay');
  strip?._talkAry.push(line);
  strip?.showTalk();
}

export function createUnionSingledTalk(line: string): void {
  reg.userMgr.unionSingleTalkStr = line;
  opened('unionSingletalkLay', 'UnionSingleTalkLay')?.showTalk(line);
}

export function createPartyWorldSingledTalk(line: string): void {
  reg.userMgr.PartyWorldTalkStr = line;
}

export function createPartyPrivateSingledTalk(line: string): void {
  reg.userMgr.PartyPrivateTalkStr = line;
}
