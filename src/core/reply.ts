import { reg } from './registry';

/** Whether the server did what was asked. The player has read the reason by then if not. */
export const isDone = ({ ret }: { ret: number }): boolean => ret === reg.data.RET_SUCCESS;

/** Result codes that mean more to a screen than a text for the player. */
export const refused = {
  alreadyTaken: 107,
  cantAfford: 1102,
  alreadyFriends: 1502,
  alreadyAsked: 1503,
  notAsked: 1504,
  friendsFull: 1505,
  someAreFriends: 1506,
  alreadyHandled: 4612,
  classFull: 11501,
  talentSignedUp: 11508,
} as const;
