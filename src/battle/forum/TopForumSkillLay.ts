import { reg } from '../../core/registry';
import { Button, Component, Label, Node, RichText, Sprite } from '../../engine';
import { nextSkill } from '../../player/forum';
import type { Changed } from '../../player/screens';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { request } from '../../ui/request';

declare module '../../core/registry' {
  interface Screens {
    topForumSkillLay: TopForumSkillLay;
  }
}

const SKILLS = [1, 2, 3, 4, 5];

/** What all talents of a profession learn together. The five skills rise in turn. */
export class TopForumSkillLay extends Component {
  static readonly key = 'topForumSkillLay';
  private readonly ui = bind(this, { expLab: Label });

  override onLoad(): void {
    for (const id of SKILLS) onTap(bindUnder(this.cellOf(id), 'upBtn', Node), () => this.upgrade(id));
    this.draw();
  }

  /** A forum may end while he looks. */
  updateAttriUiInfo({ forumExp }: Changed): void {
    if (forumExp) this.draw();
  }

  private cellOf(id: number): Node {
    return bindUnder(this.node, `skillCell${id}`, Node);
  }

  private draw(): void {
    const { userMgr } = reg;
    const total = userMgr.getForumTotalSkillLevel();
    const next = nextSkill(total);
    this.ui.expLab.text = userMgr.forumExp;
    for (const id of SKILLS) {
      const cell = this.cellOf(id);
      showSkill(cell, id);
      ResMgr.loadSpf(id === next ? 'ui/row-own' : 'ui/row', cell.get(Sprite));
      const button = bindUnder(cell, 'upBtn', Button).node;
      button.active = id === next;
      bindUnder(button, 'redSpr', Node).active = userMgr.hasForumSkillCanUpgrade();
      bindUnder(cell, 'doneSpr', Node).active = id !== next && total >= id;
    }
  }

  private upgrade(skillId: number): void {
    const { db, pb, userMgr } = reg;
    const price = db.FORUM_SKILL_UPGRADE_NEED_EXPS[userMgr.getForumSkillLevel(skillId)];
    if (price === undefined) reg.commonUi.createShowTipInfo('技能已经满级');
    else if (userMgr.forumExp < price) reg.commonUi.createShowTipInfo('论坛经验值不足');
    else {
      request(pb.M_ID_TOPFORUM_SKILL_UPGRADE, { skillId }, ({ forumSkill, curForumExp }) => {
        if (forumSkill) userMgr.updateForumSkill(forumSkill);
        userMgr.forumExp = curForumExp ?? userMgr.forumExp;
        if (this.valid) this.draw();
      });
    }
  }
}

/** At the top level it keeps showing what the last step gave, but no price: players would save up for it. */
function showSkill(cell: Node, id: number): void {
  const { db, userMgr } = reg;
  const { FORUM_SKILL_UPGRADE_NEED_EXPS: prices, FORUM_SKILL_ADD_TALENT_PERCENTS: percents } = db;
  const level = userMgr.getForumSkillLevel(id);
  const step = Math.min(level, prices.length - 1);
  const effect = `升级效果：所有${db.ForumSkillDB[id]?.description}人才<br/>赚钱速度提升${percents[step]}%`;
  bindUnder(cell, 'levelLab', Label).text = `等级：LV${level}`;
  bindUnder(cell, 'effectRit', RichText).text = `<color=#6f370a>${effect}</color>`;
  bindUnder(cell, 'needLab', Label).text = level < prices.length ? `需要经验：${prices[step]}` : '已满级';
}
