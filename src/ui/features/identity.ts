import { reg } from '../../core/registry';
import { Label, Node, Outline, Sprite } from '../../engine';
import { bindUnder } from '../bind';
import { ResMgr } from '../ResMgr';
import { tintPlate } from '../widgets/looks';

const NO_CITY = '西瓜市';
const OUTLINE = '#9d3f15';

/** Channels that know none may send the word for it. */
export const isCity = (city: string | null | undefined): city is string => Boolean(city) && city !== 'undefined';

/** The place that stands in for a player who has none of that level: city, province, country, continent, world. */
const defaultPlace = (level: number | string) => reg.db.TITLE_AREA_NAME?.split(';')[Number(level) - 1];

/** The badge of an identity: place and name, on its background, with its icon. Narrow ones break `between` them. */
export function updateIndetityInfoByData(
  badge: Node | null,
  identityId?: number | null,
  city?: string | null,
  between = '',
): void {
  if (!badge) return;
  const row = reg.db.StatusDB[identityId ?? 0];
  badge.active = row !== undefined;
  if (!row) return;
  const label = bindUnder(badge, 'Lab', Label);
  updateIndetityLabColor(label.node);
  label.text = getPlaceShortNameChange(isCity(city) ? city : defaultPlace(row.placeType)) + between + row.name;
  updateIndetitySprByData(Number(row.ID), badge, badge.child('spr'));
}

export function updateIndetityLabColor(label: Node): void {
  label.color = reg.enum.colorType.WHITE;
  const outline = label.get(Outline) ?? label.addComponent(Outline);
  outline.color = OUTLINE;
  outline.width = 2;
  outline.enabled = true;
}

/** A badge without an icon is a plate, which holds its name alone. */
export function updateIndetitySprByData(identityId: number, background: Node | null, icon: Node | null): void {
  const row = reg.db.StatusDB[identityId];
  if (!row || !background) return;
  if (icon) {
    ResMgr.loadSpf(`myGui/common/common_icon_14${row.backcolor}`, background.get(Sprite));
    ResMgr.loadSpf(`myGui/common/common_icon_13${row.icon}`, icon.get(Sprite));
    return;
  }
  tintPlate(bindUnder(background, 'Lab', Node), row.backcolor);
}

export function getPlaceShortNameChange(place?: string | null): string {
  if (!isCity(place)) return NO_CITY;
  return reg.db.PlaceReplaceDB[place]?.placeShortName ?? place;
}

/** "杭州首富": the place and the name of an identity in one. */
export function getIndetityTotalName(identityId?: number | null, city?: string | null): string {
  const row = reg.db.StatusDB[identityId ?? 0];
  if (!row) return city ?? '';
  return getPlaceShortNameChange(city || defaultPlace(row.placeType)) + row.name;
}

export function updateCityInfoByCityName(node: Node | null, city?: string | null): void {
  if (!node) return;
  if (isCity(city)) node.active = true;
  bindUnder(node, 'Lab', Label).text = getPlaceShortNameChange(city);
}
