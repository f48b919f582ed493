import { sysRule } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { Button, Component, Node } from '../../engine';
import type { smGetAllForum } from '../../net/records';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { request } from '../../ui/request';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { ForumTable } from './ForumTable';

declare module '../../core/registry' {
  interface Screens {
    topForumLay: TopForumLay;
  }
}

const FEWEST_TABLES = 6;

/** The hall with all forums that are held, each at a table. */
export class TopForumLay extends Component {
  static readonly key = 'topForumLay';
  /** The answer puts them in their order. Seen before, they would change places. */
  private isInOrder = false;
  private readonly ui = bind(this, {
    guanbiBut: Button,
    ruleBut: Button,
    skillBut: Button,
    createBut: Button,
    list: ScrollViewEx,
  });

  override onLoad(): void {
    const { audioMgr, commonUi, net, pb, userMgr } = reg;
    const { ui } = this;
    audioMgr.playSFX(audioMgr.SOUND_PATH_TOPFAMOUS);
    onTap(ui.guanbiBut.node, () => this.node.destroy());
    onTap(ui.ruleBut.node, () => commonUi.createRuleLay(sysRule.FORUM_RULE));
    onTap(ui.skillBut.node, () => commonUi.createTopForumSkillLay());
    onTap(ui.createBut.node, () => commonUi.createTopForumCreateLay());
    fillList(ui.list, {
      row: ForumTable,
      columns: 2,
      records: () => (this.isInOrder ? tables(userMgr.getForumCount()) : []),
      fill: (table, index) => table.show(userMgr.forum[index], index % 2 === 1),
      tap: index => this.visit(index),
    });
    const answered = ({ Forum, reward }: smGetAllForum) => {
      userMgr.initForum(Forum);
      userMgr.updateForumReward(reward);
      if (!this.valid) return;
      this.isInOrder = true;
      this.updateUiInfo();
      commonUi.createForumResultLay();
    };
    net.sendPbMsg(pb.M_ID_TOPFORUM_GET_ALLINFO, {}, answered, pb.M_ID_TOPFORUM_GET_ALLINFO);
  }

  override start(): void {
    this.schedule(() => {
      this.isInOrder = true;
      this.tick();
    }, 1);
    this.tick();
  }

  updateUiInfo(): void {
    this.ui.list.reloadData();
  }

  /** Goes to the forum at that place of the player state. */
  enterRoom(index: number, goOn?: () => void): void {
    const forum = reg.userMgr.forum[index];
    if (forum) reg.commonUi.createForumDetailLay(forum.createUid, () => this.node.destroy(), goOn);
  }

  private tick(): void {
    const { db, userMgr } = reg;
    const { ui } = this;
    this.updateUiInfo();
    bindUnder(ui.skillBut.node, 'redSpr', Node).active = userMgr.hasForumSkillCanUpgrade();
    bindUnder(ui.createBut.node, 'redSpr', Node).active = num(userMgr.getItemNumByType(db.CREATE_FORUM_COST_ITEM)) >= 1;
  }

  private visit(index: number): void {
    const { pb, userMgr } = reg;
    const forum = userMgr.forum[index];
    if (!forum) return;
    const { createUid } = forum;
    request(pb.M_ID_TOPFORUM_GET_FORUM_INFO, { id: createUid }, reply => {
      if (reply.Forum) userMgr.updateForumDynamic(reply.Forum);
      if (this.valid) this.enterRoom(userMgr.forum.findIndex(other => other.createUid === createUid));
    });
  }
}

/** The places of all tables: two in a row, and some that nobody uses. */
const tables = (forums: number) =>
  Array.from({ length: 2 * Math.ceil(Math.max(FEWEST_TABLES, forums) / 2) }, (_, index) => index);
