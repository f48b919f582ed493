import { townOf } from '../ui/features/servers';

/** "【老码头】远航": a union and the server where it is at home. */
export const foreignName = (serverId: number | null, unionName: string | null): string =>
  `【${townOf(serverId)}】${unionName ?? ''}`;
