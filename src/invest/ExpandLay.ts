import { talentBuildExpandType } from '../core/enums/town';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, RichText, Sprite } from '../engine';
import type { StrategyEntry } from '../player/invest';
import { findRow } from '../player/tables';
import { bind, bindUnder } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { canPay, showCost } from '../ui/widgets/prices';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    expandLay: ExpandLay;
  }
}

const SEATS = [1, 2, 3, 4];

/** The strategies of all companies: what a level more brings, and which talents help. Those that can grow come first. */
export class ExpandLay extends Component {
  static readonly key = 'expandLay';
  private ids: string[] = [];
  private readonly ui = bind(this, { companies: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.companies, {
      records: () => this.ids.map(id => reg.userMgr.investLevelList[Number(id)]!),
      fill: (cell, entry) => this.fill(cell, entry),
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    this.ids = Object.keys(reg.userMgr.investLevelList).sort(reg.sort.expandSort);
    this.ui.companies.reloadData();
  }

  private fill(cell: Node, entry: StrategyEntry): void {
    const { commonUi, db, userMgr } = reg;
    const { investmentId, level } = entry;
    const now = findRow(db.StrategyLevelDB, { level });
    const next = findRow(db.StrategyLevelDB, { level: level + 1 });
    const help = userMgr.getTalenSkillInvestAdd(investmentId) / 100;
    const card = entriesOf(`${entry.static?.cardsArr}=${next?.consume ?? 1}`)[0];
    const additions = [now?.addition ?? 1, next?.addition].filter(isGiven);
    ResMgr.loadSpf(card?.icon ?? '', bindUnder(bindUnder(cell, 'cardSpr', Node), 'spr', Sprite));
    write(cell, {
      nameLab: `${entry.static?.name}类企业 LV${now?.level ?? 0}`,
      timesLab: additions.map(bonus).join(' → '),
      speedLab: `${additions.map(earned(entry, help)).join(' → ')} 金/秒`,
      talentLab: help ? `${help.toFixed(2)}倍` : '无',
    });
    for (const name of ['costLay', 'upBut']) bindUnder(cell, name, Node).active = next !== undefined;
    bindUnder(cell, 'fullLab', Node).active = !next;
    if (next && card) showCost(bindUnder(cell, 'costLay', Node), card);
    const upBut = bindUnder(cell, 'upBut', Button).node;
    bindUnder(upBut, 'redSpr', Node).active = userMgr.getInvestmentLevelIsCanUpdate(entry);
    onTap(upBut, () => card && canPay(card) && grow(investmentId, bindUnder(cell, 'cardSpr', Node)));
    const hireBut = bindUnder(cell, 'hireBut', Node);
    bindUnder(hireBut, 'redSpr', Node).active = userMgr.getInvestmentIsCanEmpoyTalent(investmentId);
    onTap(hireBut, () => commonUi.createTalentBuildSkillLay(0, investmentId, talentBuildExpandType.CONSTITUTE));
    const { desc, str } = userMgr.getTalentEmployAddDesc(null, investmentId);
    const extraRit = bindUnder(cell, 'extraRit', RichText);
    extraRit.text = str.join('       ');
    onTap(extraRit.node, () => commonUi.createDialogInfo({ title: '额外加成', content: desc }));
    showHelpers(cell, entry);
  }
}

const isGiven = (addition: number | undefined): addition is number => addition !== undefined;
const bonus = (addition: number) => (addition > 1 ? `${Number((addition - 1).toFixed(2))}倍` : '无');
const earned =
  ({ baseGoldSpeed }: StrategyEntry, help: number) =>
  (addition: number) =>
    reg.arith.getCostStrUnitNumber(reg.arith.mul(baseGoldSpeed, addition + help));

/** Whoever could serve the company; those who don't are grey. */
function showHelpers(cell: Node, { investmentId, talentIds }: StrategyEntry): void {
  const { commonUi, db, userMgr } = reg;
  const able = userMgr.getTalentAndSkillById(investmentId);
  const skill = db.getDbDataBySearch(db.TalentSkillDB, { param1: investmentId });
  for (const [index, seat] of SEATS.map(number => bindUnder(cell, `talent${number}`, Node)).entries()) {
    const talentId = able.talent[index];
    seat.active = talentId !== undefined;
    if (talentId === undefined) continue;
    const talent = userMgr.talentList[talentId];
    const lv = talentIds.includes(talentId) ? talent?.lvs[able.pos[index]!] : undefined;
    const head = bindUnder(seat, 'headSpr', Node);
    commonUi.showTalentHead(head, talentId);
    bindUnder(seat, 'headSpr', Sprite).grey = lv === undefined;
    bindUnder(seat, 'addLab', Label).text =
      skill && lv !== undefined ? `${(userMgr.getTalentSkillAddPer({ static: skill, lv }) / 100).toFixed(2)}倍` : '';
    onTap(seat, () => commonUi.createTalentPage(talentId));
  }
}

function grow(investmentId: number, node: Node): void {
  const { audioMgr, fun, pb, userMgr } = reg;
  request(pb.M_ID_INVESTEMNT_LEVEL_UP, { investmentId }, ({ level }) => {
    userMgr.syscInvestmentLevelByMsg({ im: { investmentId, level } });
    if (node.valid) fun.addNodeAndCreateSpineAction({ node, path: 'ui005/ui005' });
    audioMgr.playSFX(audioMgr.SOUND_PATH_UPGRAD_SMALL);
  });
}
