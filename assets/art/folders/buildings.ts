import { AREAS } from '../../../src/ui/standing';
import { TOWN } from '../../tables/buildings';
import { INDUSTRIES } from '../../tables/industries';
import { type Picture, picture } from '../picture';
import { castle, LANDMARKS } from '../town/landmarks';
import { PAIRS, shop, site, type Tier } from '../town/shops';
import { anyName, type Folder, folder, series } from './folder';

const [, , WIDTH, HEIGHT] = AREAS.building;

const plots = new Map(TOWN.map(({ id, sign }, index) => [id, { sign, index }]));

/** "200100_03": the plot, and how far its building has grown. */
function building(name: string, scale: number): Picture | null {
  const [, id, tier] = /^(\d{6})_0([1-4])$/.exec(name) ?? [];
  const plot = plots.get(Number(id));
  if (!plot) return null;
  const body = shop({
    colours: PAIRS[plot.index % PAIRS.length]!,
    roof: plot.index % 2 ? 'hip' : 'flat',
    tier: Number(tier) as Tier,
    sign: plot.sign,
  });
  return picture(body, AREAS.building, { width: WIDTH * scale, height: HEIGHT * scale });
}

/** "7-1" and "7-3": the seat of an industry, large and in a list. */
function company(name: string): Picture | null {
  const [, id, size] = /^(\d+)-([13])$/.exec(name) ?? [];
  const index = INDUSTRIES.findIndex(industry => industry.id === Number(id));
  if (index < 0) return null;
  const body = shop({
    colours: PAIRS[(index * 3) % PAIRS.length]!,
    roof: 'flat',
    tier: size === '1' ? 4 : 2,
    sign: INDUSTRIES[index]!.sign,
  });
  const scale = size === '1' ? 1 : 0.5;
  return picture(body, AREAS.building, { width: WIDTH * scale, height: HEIGHT * scale });
}

const unionHouse = (name: string): Picture => picture(castle(Number(/\d+$/.exec(name)?.[0] ?? 1)), AREAS.castle);

export const buildingFolders: Record<string, Folder> = {
  build: folder({}, name => building(name, 1)),
  build1: folder({}, name => building(name, 1.2)),
  singleInvest: folder({}, company),
  singleFamily: folder({}, anyName(unionHouse)),
  rich: folder({ guangchang: () => LANDMARKS.square() }, name => {
    const number = Number(/\d+/.exec(name)?.[0] ?? Number.NaN);
    if (Number.isNaN(number)) return null;
    return picture(
      shop({
        colours: PAIRS[number % PAIRS.length]!,
        roof: number % 2 ? 'hip' : 'flat',
        tier: ((number % 3) + 2) as Tier,
      }),
      AREAS.building,
      { width: 216, height: 220 },
    );
  }),
};

/** The rest of the town, which only the map's layout asks for. */
export const town: Folder = folder({
  site: () => picture(site(), AREAS.site),
  ...LANDMARKS,
  ...series('tree', 1, 3, LANDMARKS.tree),
});
