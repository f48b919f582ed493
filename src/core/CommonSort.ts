/*
 * Builds the comparators that Array.sort needs for the game's lists. `rising` and `falling` turn a
 * key into an order, `first` turns a condition into one, and `by` chains several, so that a later
 * one counts only where those before it call a tie. Most are static fields, built once as the
 * class loads; they read `reg` inside their callbacks, so managers and tables are needed only when
 * a list is sorted. The methods take what differs from call to call, such as a talent or vehicle
 * ids, and build their order each time.
 */
import { type Registry, reg } from './registry';

declare module './registry' {
  interface Registry {
    sort: typeof CommonSort;
  }
}

/** Below 0 when a goes first. */
type Order<T> = (a: T, b: T) => number;
/**
 * Null and undefined count as 0 in `rising` and `falling`. Text must read as a number: otherwise
 * the difference is NaN, which `by` passes over like 0.
 */
type Key<T> = (entry: T) => number | string | null | undefined;

type Player = Registry['userMgr'];
type Talent = Player['talentList'][number];
type Vehicle = Player['vehicleList'][number];
type Vehicles = Player['vehicleList'];
/**
 * Holds just the fields that the orders below read, so any friend record with a playerId fits.
 */
type Friend = { playerId: number; isOnline?: boolean; cohesion?: number | null };

/** The talent that opens the list of those not yet owned. */
const FIRST_WANTED_TALENT = 500020;

/** The first order that tells two entries apart decides. */
function by<T>(...orders: Order<T>[]): Order<T> {
  // Example with falling quality, then falling level, for a = (3, 10) and b = (3, 12): quality
  // gives 3 - 3 = 0, level gives 12 - 10 = 2, so b goes first.
  return (a, b) => {
    for (const order of orders) {
      const difference = order(a, b);
      if (difference) return difference;
    }
    return 0;
  };
}

/**
 * A missing key leads the positive ones: null against 2 gives 0 - 2 = -2.
 */
const rising =
  <T>(key: Key<T>): Order<T> =>
  (a, b) =>
    Number(key(a) ?? 0) - Number(key(b) ?? 0);

/**
 * Swaps the operands rather than reversing a sorted list, so ties still keep their places. A
 * missing key ends up behind the positive ones.
 */
const falling =
  <T>(key: Key<T>): Order<T> =>
  (a, b) =>
    Number(key(b) ?? 0) - Number(key(a) ?? 0);

/** Those that meet the condition go before the others. */
const first = <T>(condition: (entry: T) => boolean): Order<T> => falling(entry => Number(condition(entry)));

const quality = (talent: Talent) => talent.static?.quality;
const level = (talent: Talent) => talent.level;
/**
 * Worked out anew for both entries of each comparison, as nothing here stores the result.
 */
const ability = (talent: Talent) => reg.userMgr.getTalentAllAttriValue(talent);
const aptitudeByLevel = (talent: Talent) => reg.userMgr.getTalentAptByLv(talent);
/**
 * Takes the vehicles first and returns the key for a talent. Null becomes undefined before the
 * call, so getTalentApt never gets null as its third argument.
 */
const aptitude = (vehicles: Vehicles | null) => (talent: Talent) =>
  reg.userMgr.getTalentApt(talent, null, vehicles ?? undefined);

const star = (vehicle: Vehicle) => vehicle.static?.star;
const isFittedTo = (talent: Talent) => (vehicle: Vehicle) => vehicle.talentId === talent.talentId;
/**
 * Ids may be text, as Object.keys gives them: '7' is looked up as 7. Both must be in vehicleList,
 * because the keys read fields of the vehicle without checking that there is one.
 */
const vehicles = (ids: (number | string)[]) =>
  ids.map(id => reg.userMgr.vehicleList[Number(id)]!) as [Vehicle, Vehicle];

/**
 * Writes to the friend: a missing count is stored as 0, so sorting with this changes the entries
 * as well as their order.
 */
const hasUnread = (friend: { noReadNum?: number }) => {
  friend.noReadNum ??= 0;
  return friend.noReadNum !== 0;
};

/** The orders in which the game's lists are shown. Equal entries keep their places. */
export class CommonSort {
  // Talents

  static readonly talentNgmSort = rising<Talent>(talent => talent.static?.Id);
  static readonly talentAttriSort = falling<Talent>(ability);
  static readonly talentZhanLiSort = falling<Talent>(aptitudeByLevel);
  /**
   * Calls every pair equal, so a list sorted with it stays as it was.
   */
  static readonly talentBuildSort: Order<Talent> = () => 0;
  static readonly talentStudySort = by<Talent>(
    falling(quality),
    falling(talent => talent.lvs[1]),
    falling(aptitude(null)),
    falling(level),
  );
  /**
   * A missing consortiumFightTimes becomes NaN, and NaN > 0 is false, so that talent goes with
   * those that have no fights left.
   */
  static readonly talentConsortiumSort = by<Talent>(
    first(talent => Number(talent.consortiumFightTimes) > 0),
    falling(quality),
    falling(ability),
  );
  static readonly talentRichSort = by<Talent>(
    first(talent => talent.richareaFightTimes > 0),
    falling(quality),
    falling(ability),
  );
  /** The weakest go first: strong ones are kept for the last bosses. */
  static readonly talentTradeWarSort = by<Talent>(
    first(talent => Number(talent.nextChallengeWorldBossTs) < reg.time.getServerTime()),
    rising(ability),
  );
  /**
   * With a limit of 3, a talent with 2 attacks goes ahead of one with 3, however strong the latter
   * is. The limit is read at each comparison, so a changed table value counts at once.
   */
  static readonly talentUnionSort = by<Talent>(
    first(talent => Number(reg.db.UNION_BOSS_CHALLENGE_TIMES) > Number(talent.attackUnionBoosTime)),
    falling(aptitudeByLevel),
    falling(quality),
    falling(level),
  );
  /**
   * A time equal to the server's counts as reached. Null becomes 0 and counts as reached too,
   * while undefined becomes NaN and doesn't.
   */
  static readonly talentPartySort = by<Talent>(
    first(talent => Number(talent.nextJoinPartyTs) <= reg.time.getServerTime()),
    falling(ability),
    falling(quality),
  );
  static readonly noHaveSort = by<{ Id: number; quality: number }>(
    first(row => row.Id === FIRST_WANTED_TALENT),
    falling(row => row.quality),
  );

  /** With the vehicles of another player, or null for one's own. */
  static talentSort(vehicles: Vehicles | null, a: Talent, b: Talent): number {
    // The order depends on `vehicles`, so it is built for each comparison. Callers that sort have
    // to supply that argument themselves, as in (a, b) => talentSort(vehicles, a, b).
    return by(falling(quality), falling(aptitude(vehicles)), falling(ability), falling(level))(a, b);
  }

  // Vehicles

  static readonly vehicleNgmSort = rising<Vehicle>(vehicle => vehicle.static?.ID);
  /**
   * Among equal stars, a vehicle with a talentId comes before a free one. The level decides only
   * between vehicles of the same type.
   */
  static readonly vehicleSort = by<Vehicle>(
    falling(star),
    falling(vehicle => vehicle.talentId),
    falling(vehicle => vehicle.typeId),
    falling(vehicle => vehicle.lv),
  );

  /**
   * For lists that hold ids instead of vehicles. It names CommonSort rather than `this`, so it can
   * be handed to sort as it is.
   */
  static vehicleNgmListSort(...ids: [a: number | string, b: number | string]): number {
    return CommonSort.vehicleNgmSort(...vehicles(ids));
  }

  /** The talent's own vehicle, then free ones, then those that others drive. */
  static vehicleEquipSort(talent: Talent, ...ids: [a: number | string, b: number | string]): number {
    const profession = talent.static?.type;
    // The first step has to come before the second: the talent's own vehicle has a talentId and
    // would otherwise fall behind the free ones. Stars outrank the type, so a free vehicle with 5
    // stars beats a free one with 4 whose type matches. The count of matching slots settles what
    // is left: 2 against 1 gives 1 - 2 = -1.
    return by<Vehicle>(
      first(isFittedTo(talent)),
      first(vehicle => !vehicle.talentId),
      falling(star),
      first(vehicle => vehicle.static?.vehicleType === profession),
      falling(vehicle => vehicle.list.filter(slot => slot.skillId === profession).length),
    )(...vehicles(ids));
  }

  /**
   * The fitted vehicle stays in front even when another would add more.
   */
  static talentEquipVehicleAddValue(talent: Talent, ...ids: [a: number | string, b: number | string]): number {
    return by<Vehicle>(
      first(isFittedTo(talent)),
      falling(vehicle => reg.userMgr.getVehicleAttrToTalent(talent, vehicle)),
    )(...vehicles(ids));
  }

  // Business

  static readonly shopSort = rising<{ sort: number }>(row => row.sort);
  /**
   * Speeds may be text with more digits than a Number holds exactly, so isBig compares them
   * instead of a subtraction. Asking it both ways gives 0 for equal speeds, whichever answer it
   * has for a tie.
   */
  static readonly cooperationSort = by<{ status: number | null; speed: string | number | null }>(
    rising(cooperation => cooperation.status),
    (a, b) => Number(reg.arith.isBig(b.speed, a.speed)) - Number(reg.arith.isBig(a.speed, b.speed)),
  );
  /** A row without an item goes last. */
  static readonly singleUseSort = first<{ itemId: number }>(row => row.itemId !== -1);

  /** Of two investments, the one whose strategic level can be raised now. */
  static readonly expandSort = first<number | string>(id =>
    reg.userMgr.getInvestmentLevelIsCanUpdate(reg.userMgr.investLevelList[Number(id)]),
  );

  // Activities

  static readonly activityCondtionSort = rising<{ conditionId: number }>(condition => condition.conditionId);
  /**
   * parseInt takes the leading digits, so '30,5' counts as 30. Without a table row the key is NaN,
   * not 0, and sort treats the pair as equal.
   */
  static readonly activitySort = rising<{ conditionId: number }>(({ conditionId }) =>
    Number.parseInt(String(reg.db.ActivityConditionDB[conditionId]?.param3), 10),
  );
  static readonly unionRankSort = by<{ param3: number | string; type: number | string }>(
    rising(row => row.param3),
    falling(row => row.type),
  );
  static readonly sortActivity = rising<{ static?: { childType: number } }>(activity => activity.static?.childType);
  static readonly sortActivityTimeLimitRank = rising<{ activityId: number }>(activity => activity.activityId);

  /** A new list with what is still to be claimed in front. */
  static activityRewardListSort<T extends { conditionId: number; isGetReward: boolean | number }>(list: T[]): T[] {
    // A null list is handed back as it is. The copy keeps sort from reordering the caller's array.
    // Conditions 3 (open), 1 (claimed) and 2 (open) come out as 2, 3, 1.
    return (
      list &&
      [...list].sort(
        by<T>(
          rising(condition => Number(condition.isGetReward)),
          CommonSort.activityCondtionSort,
        ),
      )
    );
  }

  // People and messages

  static readonly mailSort = by<{ stickState: number | null; readState: number | null; time: number }>(
    falling(mail => mail.stickState),
    rising(mail => mail.readState),
    falling(mail => mail.time),
  );
  static readonly battleNoticeSort = falling<{ lastupdatetime: number | null }>(notice => notice.lastupdatetime);
  static readonly wishRumorSort = CommonSort.battleNoticeSort;
  static readonly unionNoticeSort = falling<{ sendTime: number | null }>(notice => notice.sendTime);
  static readonly unionMemberSort = rising<{ position: number | null }>(member => member.position);
  /**
   * Only a true `isOnline` counts; a friend without the field is taken as offline.
   */
  static readonly onlineSortTemp = first<Friend>(friend => friend.isOnline === true);
  /**
   * Static fields are set from top to bottom, so onlineSortTemp must stay above this one.
   */
  static readonly onlineAndCohesionSort = by<Friend>(
    CommonSort.onlineSortTemp,
    falling(friend => friend.cohesion),
  );

  /** By the unread counts that this device remembers. */
  static readonly friendRedSort = first<Friend>(friend => {
    // The counts are kept by player, then by friend. With no record for this player every friend
    // counts as read, and the list keeps its order.
    const unread = reg.userMgr.getSaveUserData().friendNoReadNum?.[reg.userMgr.playerId];
    return Boolean(unread?.[friend.playerId]);
  });

  static readonly newFriendRedSort = by<Friend & { noReadNum?: number }>(
    (a, b) => Number(hasUnread(b)) - Number(hasUnread(a)),
    first(friend => reg.userMgr.getFriendIsZhan(friend)),
  );
}
