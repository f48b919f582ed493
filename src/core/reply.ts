import { reg } from './registry';

/** Whether the server did what was asked. The player has read the reason by then if not. */
export const isDone = ({ ret }: { ret: number }): boolean => ret === reg.data.RET_SUCCESS;
