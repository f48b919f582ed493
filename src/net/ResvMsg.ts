import type { PushHandlers } from './messages';
import { activityHandlers } from './ResvMsgActivities';
import { businessHandlers } from './ResvMsgBusiness';
import { loginHandlers } from './ResvMsgLogin';
import { playerHandlers } from './ResvMsgPlayer';
import { rivalHandlers } from './ResvMsgRivals';
import { socialHandlers } from './ResvMsgSocial';
import { talentHandlers } from './ResvMsgTalents';

/** What the server tells by itself, by the name of the record. The session calls these, each guarded. */
export const ResvMsg: PushHandlers = {
  ...loginHandlers,
  ...playerHandlers,
  ...businessHandlers,
  ...talentHandlers,
  ...socialHandlers,
  ...rivalHandlers,
  ...activityHandlers,
};
