import type { Mission, Table } from '../../src/data/rows';
import { TOWN } from './buildings';
import { CHAPTERS, stageAfter } from './campaign';
import { prize } from './ids';
import { AFTER_MISSION, talent, VEHICLE_AFTER_MISSION } from './joining';
import { keyed, round } from './table';

/**
 * The tour keeps pace with the town: what a mission expects of the talents together, and the gold that each of its
 * stages costs a company of that strength. In between both grow evenly.
 */
const PACE: [mission: number, strength: number, gold: number][] = [
  [1, 300, 6e4],
  [3, 1.5e3, 2e6],
  [6, 8e3, 2e7],
  [12, 5e4, 6e8],
  [20, 2e5, 1.2e10],
  [30, 6e5, 1e11],
  [45, 1.5e6, 6e11],
  [60, 4e6, 2e12],
];

function pace(mission: number): { strength: number; gold: number } {
  const next = Math.max(
    1,
    PACE.findIndex(([mark]) => mark >= mission),
  );
  const [from, strength, gold] = PACE[next - 1]!;
  const [to, strengthThen, goldThen] = PACE[next]!;
  const share = (mission - from) / (to - from);
  return { strength: strength * (strengthThen / strength) ** share, gold: gold * (goldThen / gold) ** share };
}

const MISSIONS_A_CHAPTER = 6;

function missionOf(chapter: number, place: number): Mission {
  const { name: chaptername, crowd, missions } = CHAPTERS[chapter]!;
  const { name, about, boss, line } = missions[place]!;
  const number = chapter * MISSIONS_A_CHAPTER + place + 1;
  const { strength, gold } = pace(number);
  const waves = [...crowd, [boss, line]];
  const boosted = TOWN[Math.floor((number - 1) / 2)]!.id;
  const joins = AFTER_MISSION[number] ? talent(AFTER_MISSION[number]) : undefined;
  const drives = VEHICLE_AFTER_MISSION[number] ? prize({ [VEHICLE_AFTER_MISSION[number]]: 1 }) : undefined;
  const list = <T>(of: (wave: number) => T) => waves.map((_, wave) => of(wave)).join(';');
  return {
    pointid: stageAfter(number - 1),
    name,
    chapter: chapter + 1,
    chaptername,
    chapterBg: `chapter_${chapter + 1}`,
    difficulty: Math.min(6, 1 + Math.floor((chapter * 6) / CHAPTERS.length)),
    description: `关卡：${about}`,
    road: 1 + (chapter % 3),
    unlockbuilding: joins ?? drives ?? '0',
    addAddition: `${boosted},${200 + 50 * chapter}`,
    pic: `${boosted}_01`,
    bossIcon: `boss_${number};crowd_${chapter + 1}`,
    blood: list(wave => round(gold * (0.6 + 0.2 * wave))),
    attack: list(wave => round(strength * (0.7 + 0.1 * wave))),
    reward: waves.map((_, wave) => rewardOf(number, wave === waves.length - 1)).join(','),
    enmyname: waves.map(([who]) => who).join(';'),
    actionlines: waves.map(([, says]) => says).join(';'),
    // The number also says where they are met: every so many figures it is the same place again.
    enmypic: list(wave => 1 + chapter + CHAPTERS.length * (wave % crowd.length)),
  };
}

function rewardOf(mission: number, boss: boolean): string {
  const size = 1 + Math.floor(mission / 6);
  if (!boss) return prize({ buildingCard: size, talentExp: 20 * mission * size });
  return prize({
    buildingCard: 5 * size,
    skillBook: 1 + size,
    certificate: 2 + 2 * size,
    diploma: size,
    exchangeCard: 2 + size,
  });
}

export const MissionDB: Table<Mission> = keyed(
  'pointid',
  CHAPTERS.flatMap(({ missions }, chapter) => missions.map((_, place) => missionOf(chapter, place))),
);
