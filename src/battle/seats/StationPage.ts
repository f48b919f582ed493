import { reg } from '../../core/registry';
import { Component, Node, Sprite } from '../../engine';
import { OWN_SQUARE } from '../../player/seats';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { write } from '../../ui/write';

/** As large as a page of the map is shown. */
export const PAGE = { width: 750, height: 1315 };
export const PAGES = [0, 1, 2, 3, 4, 5, 6, 7, 8];
/** From the page of that number on the houses stand in the centre of the town. */
const CENTRE = 6;
const BLOCKS = 15;
const COLUMNS = 3;
/** The upper blocks of the first page lie behind what the screen shows above the map. */
const HIDDEN = 5;
/** The block in the middle of every other page is a park, or on the last one the player's own square. */
const SQUARE = 8;
const [FIRST_STATION, FIRST_PAGE, NEXT_PAGE] = [1001, BLOCKS - HIDDEN, BLOCKS - 1];

/** The station of a block; undefined where there is none. */
function stationAt(page: number, block: number): number | undefined {
  if (!page) return block < HIDDEN ? undefined : FIRST_STATION + block - HIDDEN;
  if (block === SQUARE) return undefined;
  return FIRST_STATION + FIRST_PAGE + NEXT_PAGE * (page - 1) + block - Number(block > SQUARE);
}

/** How far below the top of the map the row of a station begins. */
export function depthOf(station: number): number {
  const place = PAGES.flatMap(page => Array.from({ length: BLOCKS }, (_, block) => ({ page, block }))).find(
    ({ page, block }) => stationAt(page, block) === station,
  );
  return place ? PAGE.height * (place.page + Math.floor(place.block / COLUMNS) / (BLOCKS / COLUMNS)) : 0;
}

/** A page of the map: up to 14 houses between its streets. */
export class StationPage extends Component {
  private readonly ui = bind(this, { bgSpr: Sprite, selfStation: Node });

  show(page: number): void {
    const { ui } = this;
    ResMgr.loadSpf(`myGui/singleCrackBg/talent_img_0${page < CENTRE ? 3 : 4}`, ui.bgSpr);
    for (let block = 0; block < BLOCKS; block++) {
      const id = stationAt(page, block);
      const isBuilt = id !== undefined && reg.db.RichBattleDB[id] !== undefined;
      const house = bindUnder(this.node, `station${block + 1}`, Node);
      house.active = isBuilt;
      bindUnder(this.node, `park${block + 1}`, Node).active = !isBuilt;
      if (isBuilt) showHouse(house, id);
    }
    const hasSquare = page === PAGES.length - 1;
    ui.selfStation.active = hasSquare;
    if (hasSquare) this.showSquare();
  }

  private showSquare(): void {
    const { selfStation } = this.ui;
    const { capacity, name } = reg.userMgr.getSelfRichDBSetting();
    bindUnder(this.node, `park${SQUARE + 1}`, Node).active = false;
    write(selfStation, { nameLab: name, countLab: `${reg.userMgr.getSelfRealRichList().length}/${capacity}` });
    onTap(selfStation, () => reg.commonUi.createRichStationLay(OWN_SQUARE));
  }
}

function showHouse(house: Node, id: number): void {
  const { capacity, icon, name } = reg.db.RichBattleDB[id]!;
  ResMgr.loadSpf(`myGui/rich/${icon}`, bindUnder(house, 'iconSpr', Sprite));
  write(house, { nameLab: name, countLab: `${num(reg.userMgr.richStationPlayerNums?.[id])}/${capacity}` });
  onTap(house, () => reg.commonUi.createRichStationLay(id));
}
