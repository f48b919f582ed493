import * as buttons from './common/buttons';
import * as companies from './common/companies';
import * as effects from './common/effects';
import * as fingers from './common/fingers';
import * as goTo from './common/goTo';
import * as pictures from './common/pictures';
import * as redPoints from './common/redPoints';
import * as session from './common/session';
import * as sharing from './common/sharing';
import * as states from './common/states';
import * as talk from './common/talk';
import * as titles from './common/titles';
import * as touchLog from './common/touchLog';
import * as visits from './common/visits';

declare module '../core/registry' {
  interface Registry {
    fun: typeof CommonFun;
  }
}

/** What the screens of all features share: one service, one module a topic. */
export const CommonFun = {
  ...buttons,
  ...companies,
  ...effects,
  ...fingers,
  ...goTo,
  ...pictures,
  ...redPoints,
  ...session,
  ...sharing,
  ...states,
  ...talk,
  ...titles,
  ...touchLog,
  ...visits,
};
