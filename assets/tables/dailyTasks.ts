import type { Goal } from './goals';
import { prize } from './ids';
import { go } from './ways';

/** Points a task; a hundred fill the last chest, so two may be left out. */
export const DAILY_POINTS = 10;

// biome-ignore format: one task a line
export const DAILY: Goal[] = [
  { title: '准时上班', text: '登录游戏', icon: 'sun', counts: 'logins', target: 1, at: 0, reward: prize({ diamonds: 10 }) },
  { title: '点石成金', text: '点击豪宅100次', icon: 'coin', counts: 'taps', target: 100, at: go.tapMansion, reward: prize({ purse: 1 }) },
  { title: '招兵买马', text: '招募20名员工', icon: 'memo', counts: 'hires', target: 20, at: go.cheapestStaff, reward: prize({ leaflets: 3 }) },
  { title: '眼光独到', text: '投资20次', icon: 'chart-increasing', counts: 'investments', target: 20, at: go.invest, reward: prize({ investCard: 1 }) },
  { title: '天天向上', text: '人才升级10次', icon: 'blue-book', counts: 'trainings', target: 10, at: go.lowestTalent, reward: prize({ skillBook: 4, certificate: 8 }) },
  { title: '环球推广', text: '推广闯过3关', icon: 'world-map', counts: 'fights', target: 3, at: go.missions, reward: prize({ buildingCard: 15 }) },
  { title: '有求必应', text: '处理企业事务或接待访客3次', icon: 'bell', counts: 'events', target: 3, at: go.town, reward: prize({ buildingCard: 12 }) },
  { title: '叮叮当当', text: '强化座驾3次', icon: 'wrench', counts: 'strengthenings', target: 3, at: go.strengthenVehicle, reward: prize({ strengthenCard: 6 }) },
  { title: '握手言欢', text: '谈成1次合作', icon: 'handshake', counts: 'cooperations', target: 1, at: go.cooperation, reward: prize({ investCard: 1 }) },
  { title: '与人为善', text: '给3位好友点赞', icon: 'thumbs-up', counts: 'likes', target: 3, at: go.friends, reward: prize({ rumourCard: 2 }) },
  { title: '不打不相识', text: '参加1次商战', icon: 'crossed-swords', counts: 'warFights', target: 1, at: go.businessWar, reward: prize({ certificate: 15 }) },
  { title: '添砖加瓦', text: '建设商会1次', icon: 'classical-building', counts: 'unionBuilds', target: 1, at: go.unionBuild, reward: prize({ managerCard: 1 }) },
];
