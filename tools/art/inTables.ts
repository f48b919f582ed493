/** The pictures that the world's data names, each under the folder that its screen loads it from. */
import { tables } from '../../assets/tables';
import { params } from '../../assets/tables/params';
import type { Tables } from '../../src/data/rows';

/**
 * Takes the row type out of a table's record, so that each callback below is checked against the
 * columns of its own table.
 */
type Row<Name extends keyof Tables> = Tables[Name] extends Record<number | string, infer Found> ? Found : never;
type Names = string | number | undefined | readonly (string | number)[];

function pictures<Table extends keyof Tables>(
  table: Table,
  folder: string,
  names: (row: Row<Table>) => Names,
): string[] {
  // A table that isn't there gives no pictures instead of an error.
  const rows = Object.values(tables[table] ?? {}) as Row<Table>[];
  // A single name, a list and nothing are made alike: 7 gives one path, [7, 8] gives two,
  // undefined gives none. A 0 or an empty string would still become a path, so columns that may
  // hold them have to go through entries() first.
  return rows.flatMap(row => [names(row) ?? []].flat()).map(name => `myGui/${folder}/${name}`);
}

/** The entries of a list column. "0" and nothing mean no picture. */
const entries = (list: string | number | undefined) =>
  `${list ?? ''}`.split(/[;=]/).filter(entry => entry && entry !== '0');

/**
 * Pads to five places: 301 becomes 00301. Longer numbers stay whole.
 */
const digits = (number: number | string) => `${number}`.padStart(5, '0');
/**
 * Turns the entries into numbers, because avatars are reckoned from them and digits() sets the
 * zeros anew: "3;12" gives 3 and 12.
 */
const figures = (list: string | number) => entries(list).map(Number);
/**
 * Four names for each building: id 12 gives 12_01 to 12_04.
 */
const tiers = (id: number) => [1, 2, 3, 4].map(tier => `${id}_0${tier}`);

/**
 * The same icon name is wanted in each of these folders, so one talent row asks for four pictures
 * here, besides its head.
 */
const TALENT_FOLDERS = ['item', 'singleTalent', 'singleTalent1', 'singleTalent2'];
/**
 * Goods with an id below this also get a picture under the id itself; from this id on, only the
 * one under `iconId` is listed.
 */
const CURRENCIES = 200000;

/** The first talent looks different to reviewers. */
const REVIEWED = ['talentHead/500001_1', 'singleTalent/500001', 'singleTalent1/500001', 'singleTalent2/500001'].map(
  path => `myGui/${path}_test`,
);

/**
 * Rows often share a picture, so the list may hold duplicates, and it isn't checked against what
 * is drawn; whoever uses it must deal with both. The folder given here matters beyond the path: it
 * decides whether the picture gets its own file or goes into an atlas. One column can feed two
 * folders in different forms: 3 in `enmypic` gives check_bg_00003 as a background and, by 100 * 3
 * + 1, the avatar 00301.
 */
export const inTables = (): string[] => [
  ...pictures('GoodsDB', 'item', row => (row.goodsId < CURRENCIES ? [row.iconId, row.goodsId] : row.iconId)),
  ...pictures('MallDB', 'item', row => row.iconId),
  ...pictures('TaskDB', 'item', row => row.iconId),
  ...pictures('SecretBooksDB', 'item', row => row.iconId),
  ...pictures('UniversityClassDB', 'item', row => row.icon),

  ...TALENT_FOLDERS.flatMap(folder => pictures('TalentDB', folder, row => row.icon)),
  ...pictures('TalentDB', 'talentHead', row => `${row.icon}_1`),
  ...REVIEWED,
  ...pictures('TalentSkillDB', 'talentSkill', row => row.pic),
  ...pictures('VehicleDB', 'singleVehicle', row => [row.pic, `${row.pic}_1`]),
  ...pictures('VehicleSkillDB', 'vehicle', row => [row.pic, `${row.pic}-1`]),
  ...pictures('VehicleViewDB', 'singleCar', row => row.background),

  ...pictures('BuildBaseDB', 'build', row => tiers(row.id)),
  ...pictures('BuildBaseDB', 'build1', row => tiers(row.id)),
  ...pictures('BuildManagDB', 'buildManager', row => [row.id, row.pic]),
  ...pictures('MansionUpdateDB', 'home', row => entries(row.pic).map(key => `mansion_${key}`)),
  ...pictures('SystemOpenDB', 'home', row => row.icon),
  ...pictures('StatusDB', 'common', row => [`common_icon_13${row.icon}`, `common_icon_14${row.backcolor}`]),
  ...pictures('InvestCompanyDB', 'singleInvest', row => [`${row.pic}-1`, `${row.pic}-3`]),

  ...pictures('MissionDB', 'singleCheck', row => entries(row.bossIcon)),
  ...pictures('MissionDB', 'singleCrackBg', row => [
    row.chapterBg,
    ...figures(row.enmypic).map(n => `check_bg_${digits(n)}`),
  ]),
  ...pictures('MissionDB', 'singleAvatar', row => figures(row.enmypic).map(figure => digits(100 * figure + 1))),
  ...pictures('BusinessBossDB', 'singleGroup', row => row.icon),
  ...pictures('BusinessBossDB', 'singleCheck', row => entries(row.bossIcon)),
  ...pictures('BusinessBossDB', 'singleCheckHead', row => entries(row.bossIcon)),
  ...pictures('BusinessBossDB', 'singleCrackBg', row => entries(row.battlepic)),
  ...pictures('RichBattleDB', 'rich', row => row.icon),

  ...pictures('Union', 'singleFamily', row => row.icon),
  ...pictures('UnionBuilding', 'singleFamily', row => row.icon),
  ...pictures('UnionConstruction', 'family', row => row.Icon),
  ...pictures('UnionBoss', 'singleCheck', row => entries(row.bossIcon)),
  ...pictures('UnionBoss', 'singleCrackBg', row => row.battlepic),

  // Diamonds of the month card, at once and daily.
  ...entries(params.MONTHCARD_WELFARE)
    .slice(0, 2)
    .map(count => `myGui/common/flhd_font_${count}`),
  ...pictures('SignInBoxsDB', 'register', row => row.icon),
  ...pictures('FameHallDB', 'famous', row => row.namePic),
  ...pictures('FestivalDB', 'home', row => row.menuIcon),
  ...pictures('FestivalDB', 'singleActivity', row => [row.bgPic, row.titlePic, row.mainPic]),
  ...pictures('FestivalDB', 'activity', row => row.btnPic),
  ...pictures('PlotText', 'news', row => entries(row.bgIcon)),
  ...pictures('PlotText', 'story', row => row.npc.map(({ icon }) => icon)),
  ...pictures('PrivilegeTips', 'privilege', row => row.img.slice(row.img.lastIndexOf('/') + 1)),
];
