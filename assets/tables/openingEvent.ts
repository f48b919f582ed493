import type { Goal } from './goals';
import { prize } from './ids';
import { go } from './ways';

/** Event points a task. The last chest asks for a thousand of the possible 1050. */
export const OPENING_POINTS = 30;

/** The first seven days of a company, five tasks each. */
// biome-ignore format: one task a line
export const OPENING_DAYS: Goal[][] = [
  [
    { title: '头一天', text: '拥有4栋建筑', counts: 'buildings', target: 4, at: go.unlockBuilding, reward: prize({ buildingCard: 10 }) },
    { title: '头一天', text: '员工总数达到60人', counts: 'staff', target: 60, at: go.cheapestStaff, reward: prize({ leaflets: 5 }) },
    { title: '头一天', text: '推广闯过5关', counts: 'stages', target: 5, at: go.missions, reward: prize({ talentExp: 1000 }) },
    { title: '头一天', text: '一位人才达到10级', counts: 'talentLevel', target: 10, at: go.talent, reward: prize({ skillBook: 3 }) },
    { title: '头一天', text: '赚钱速度达到1万金/秒', counts: 'goldSpeed', target: 1e4, at: go.cheapestStaff, reward: prize({ purse: 2 }) },
  ],
  [
    { title: '招牌日', text: '拥有9栋建筑', counts: 'buildings', target: 9, at: go.unlockBuilding, reward: prize({ buildingCard: 20 }) },
    { title: '招牌日', text: '把一栋建筑升到5级', counts: 'buildingLevel', target: 5, at: go.oldestBuilding, reward: prize({ buildingCard: 20 }) },
    { title: '招牌日', text: '豪宅升到4级', counts: 'mansionLevel', target: 4, at: go.mansion, reward: prize({ diamonds: 50 }) },
    { title: '招牌日', text: '员工总数达到500人', counts: 'staff', target: 500, at: go.cheapestStaff, reward: prize({ purse: 3 }) },
    { title: '招牌日', text: '赚钱速度达到100万金/秒', counts: 'goldSpeed', target: 1e6, at: go.cheapestStaff, reward: prize({ diamonds: 50 }) },
  ],
  [
    { title: '伯乐日', text: '拥有10位人才', counts: 'talents', target: 10, at: go.talentExchange, reward: prize({ exchangeCard: 10 }) },
    { title: '伯乐日', text: '一位人才达到25级', counts: 'talentLevel', target: 25, at: go.talent, reward: prize({ certificate: 10 }) },
    { title: '伯乐日', text: '投资50次', counts: 'investments', target: 50, at: go.invest, reward: prize({ diploma: 3 }) },
    { title: '伯乐日', text: '人才升级50次', counts: 'trainings', target: 50, at: go.lowestTalent, reward: prize({ seedCapital: 3 }) },
    { title: '伯乐日', text: '推广闯过70关', counts: 'stages', target: 70, at: go.missions, reward: prize({ skillBook: 10 }) },
  ],
  [
    { title: '引擎日', text: '拥有4辆座驾', counts: 'vehicles', target: 4, at: go.garage, reward: prize({ strengthenCard: 20 }) },
    { title: '引擎日', text: '一辆座驾强化到10级', counts: 'vehicleLevel', target: 10, at: go.garage, reward: prize({ strengthenCard: 20 }) },
    { title: '引擎日', text: '参观车展10次', counts: 'carDraws', target: 10, at: go.carShow, reward: prize({ showEnergy: 2 }) },
    { title: '引擎日', text: '强化座驾30次', counts: 'strengthenings', target: 30, at: go.strengthenVehicle, reward: prize({ modifyCard: 2 }) },
    { title: '引擎日', text: '推广闯过85关', counts: 'stages', target: 85, at: go.missions, reward: prize({ diamonds: 80 }) },
  ],
  [
    { title: '握手日', text: '累计投资6家企业', counts: 'companies', target: 6, at: go.invest, reward: prize({ investCard: 5 }) },
    { title: '握手日', text: '谈成5次合作', counts: 'cooperations', target: 5, at: go.cooperation, reward: prize({ investCard: 5 }) },
    { title: '握手日', text: '加入一个商会', counts: 'union', target: 1, at: go.union, reward: prize({ diamonds: 80 }) },
    { title: '握手日', text: '结交3位好友', counts: 'friends', target: 3, at: go.friends, reward: prize({ rumourCard: 5 }) },
    { title: '握手日', text: '投资100次', counts: 'investments', target: 100, at: go.invest, reward: prize({ seedCapital: 5 }) },
  ],
  [
    { title: '擂台日', text: '参加5次商战', counts: 'warFights', target: 5, at: go.businessWar, reward: prize({ revengeCard: 2 }) },
    { title: '擂台日', text: '通过3场商战试炼', counts: 'trials', target: 3, at: go.trials, reward: prize({ skillBook: 15 }) },
    { title: '擂台日', text: '争夺3次富豪席位', counts: 'seatFights', target: 3, at: go.richArea, reward: prize({ moneyBag: 1 }) },
    { title: '擂台日', text: '推广闯过110关', counts: 'stages', target: 110, at: go.missions, reward: prize({ exchangeCard: 15 }) },
    { title: '擂台日', text: '一位人才达到50级', counts: 'talentLevel', target: 50, at: go.talent, reward: prize({ diploma: 8 }) },
  ],
  [
    { title: '庆功日', text: '拥有16栋建筑', counts: 'buildings', target: 16, at: go.unlockBuilding, reward: prize({ buildingCard: 60 }) },
    { title: '庆功日', text: '3栋建筑达到10级', counts: 'grownBuildings', of: 10, target: 3, at: go.lowestBuilding, reward: prize({ managerCard: 6 }) },
    { title: '庆功日', text: '身份升为全省“首富”', counts: 'identity', target: 10, at: go.identity, reward: prize({ exchangeCard: 20 }) },
    { title: '庆功日', text: '赚钱速度达到5000万金/秒', counts: 'goldSpeed', target: 5e7, at: go.cheapestStaff, reward: prize({ moneyBag: 3 }) },
    { title: '庆功日', text: '拥有18位人才', counts: 'talents', target: 18, at: go.talentExchange, reward: prize({ doctorate: 2 }) },
  ],
];
