import { battles } from './battles';
import { business } from './business';
import type { Habit } from './habit';
import { offers } from './offers';
import { people } from './people';
import { roster } from './roster';
import { town } from './town';

/** Whoever adds a feature adds his habit: to these for each sitting, or to those for once a day. */
export const often: Habit[] = [...town, ...business];
export const daily: Habit[] = [...roster, ...battles, ...people, ...offers];
