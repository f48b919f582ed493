import { activity } from './activity';
import { battle } from './battle';
import { business } from './business';
import { career } from './career';
import { common } from './common';
import { festival } from './festival';
import { forum } from './forum';
import { invest } from './invest';
import { login } from './login';
import { mail } from './mail';
import { offers } from './offers';
import { ranks } from './ranks';
import { seats } from './seats';
import { shop } from './shop';
import { social } from './social';
import { stages } from './stages';
import { talent } from './talent';
import { tradeWar } from './tradeWar';
import { union } from './union';
import { vehicle } from './vehicle';
import { war } from './war';

/**
 * The texts of the screens, by screen and node; each feature has a file of them. Tags are not always closed in order;
 * the rich text copes.
 */
export const zh = {
  ...activity,
  ...battle,
  ...business,
  ...career,
  ...common,
  ...festival,
  ...forum,
  ...invest,
  ...login,
  ...mail,
  ...offers,
  ...ranks,
  ...seats,
  ...shop,
  ...social,
  ...stages,
  ...talent,
  ...tradeWar,
  ...union,
  ...vehicle,
  ...war,
};
