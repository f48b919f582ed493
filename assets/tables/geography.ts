import type { ChangeCity, PlaceReplace, Table } from '../../src/data/rows';
import { numbered } from './table';

const COUNTRY = '橡果国';

/** Where a player may say he comes from. The first place of each province is its capital. */
// biome-ignore format: one province a line
const PROVINCES: [name: string, cities: string][] = [
  ['河谷省', '黄铜镇 柳桥市 石磨市 青苔市 双塔市 暖炉市 渡口市'],
  ['芦苇省', '芦苇湾市 白鹭市 藕塘市 船歌市 荷灯市 浅滩市'],
  ['风车省', '风车平原市 葵花市 磨坊市 麦垛市 奶牛市 稻香市'],
  ['雾钟省', '雾钟港市 锚地市 蓝灯市 鸥鸣市 盐田市 旧码头市'],
  ['铜铃省', '铜铃山市 温泉市 云梯市 松针市 雪线市 回声市'],
  ['金穗省', '金穗洲市 红塔市 新街口市 天秤市 晨报市 长廊市'],
  ['白帆省', '白帆岛市 珍珠市 椰影市 火山口市 贝壳市 季风市'],
  ['霓虹省', '霓虹都市 夜班市 立交市 玻璃市 彩屏市 末班车市'],
  ['极光省', '极光半岛市 冰钓市 驯鹿市 长夜市 雪橇市 北窗市'],
  ['果园省', '西瓜市 柚子市 桃核市 石榴市 甜橙市 青梅市'],
];

export const ChangeCityDB: Table<ChangeCity> = numbered(
  PROVINCES.map(([provice, cities]) => ({
    provice,
    showProvice: provice.replace(/省$/, ''),
    city: cities.split(' ').join(';'),
    countryShow: COUNTRY,
  })),
);

/** Badges have room for three characters and a title. */
function shortNameOf(place: string): string {
  const name = place.replace(/[市省国镇]$/, '');
  return name.length > 3 ? name.slice(-2) : name;
}

export const PlaceReplaceDB: Table<PlaceReplace> = Object.fromEntries(
  [...PROVINCES.flatMap(([provice, cities]) => [provice, ...cities.split(' ')]), COUNTRY]
    .filter(place => place.length > 2)
    .map(place => [place, { placeShortName: shortNameOf(place) }]),
);
