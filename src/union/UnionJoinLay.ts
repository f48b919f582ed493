import { unionPositionType } from '../core/enums/rivals';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone, refused } from '../core/reply';
import { Button, Component, Label, type Node, Sprite, Toggle } from '../engine';
import type { UnionJoinTemp } from '../net/records';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onRowTap, onTap, rowsMoved, spareFingerOnTop } from '../ui/common/taps';
import { getIndetityTotalName } from '../ui/features/identity';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { enableButton } from '../ui/widgets/states';
import { write } from '../ui/write';
import { endWithoutPost } from './endWithoutPost';

/** Who wants to join, and whether anybody may do so without asking. */
export class UnionJoinLay extends Component {
  static readonly key = 'unionJoinLay';
  private requests: UnionJoinTemp[] = [];
  /** Who stood in each row last. */
  private readonly seen: number[] = [];
  private readonly ui = bind(this, { list: ScrollViewEx, suijiTog: Toggle, countLab: Label, jujueBut: Button });

  override onLoad(): void {
    const { list, suijiTog, jujueBut } = this.ui;
    fillList(list, { records: () => this.requests, fill: (cell, request, place) => this.fill(cell, request, place) });
    suijiTog.node.on('toggle', () => {
      reg.userMgr.sendUnionModifyMsg({ isAllowRandomJoin: suijiTog.checked }, () => this.valid && this.showRule());
      // Until the server agrees it stays as it was.
      this.showRule();
    });
    onTap(jujueBut.node, () => this.answer(null, false));
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    refresh('unionLay', 'updateRedPoint');
    const waiting = reg.userMgr.unionJoinList;
    // Whoever comes goes to the end: another one would stand where the finger reaches already.
    const shown = this.requests.flatMap(({ userId }) => waiting[num(userId)] ?? []);
    this.requests = [...new Set([...shown, ...Object.values(waiting)])];
    this.ui.countLab.text = `${this.requests.length}/${reg.db.UNION_JION_MAX_MEMBER_NUMBER}`;
    enableButton(this.ui.jujueBut, this.requests.length > 0, '还没有人申请加入');
    this.ui.list.reloadData();
    this.showRule();
    // Without his post the list is empty, as if nobody wanted to join.
    endWithoutPost(this, unionPositionType.DEPUTY_MASTER);
  }

  private showRule(): void {
    this.ui.suijiTog.checked = reg.userMgr.union?.isAllowRandomJoin ?? false;
  }

  private fill(cell: Node, request: UnionJoinTemp, place: number): void {
    showHead(bindUnder(cell, 'headSpr', Sprite), request.headUrl);
    write(cell, {
      nameLab: request.nickName ?? '',
      titleLab: `【${getIndetityTotalName(request.titleId, request.titleName)}】`,
      speedLab: `赚速：${reg.arith.getCostStrUnitNumber(request.goldSpeed)}`,
    });
    const agreeBut = bindUnder(cell, 'tongyiBut', Button);
    const userId = num(request.userId);
    // Another leader has answered one above, or another union was quicker. Rows above stay as they are: who asks and
    // withdraws again and again would keep everybody else out.
    if ((this.seen[place] ?? userId) !== userId) rowsMoved(agreeBut);
    this.seen[place] = userId;
    onRowTap(agreeBut, agreeBut.node, () => this.answer(request, true));
  }

  /** One request, or all of them. The server takes what is answered from the list. */
  private answer(request: UnionJoinTemp | null, isAgree: boolean): void {
    const { commonUi, net, pb, userMgr } = reg;
    const message = pb.M_ID_UNION_HANDEL_REQUEST;
    const body = { isOneKey: Number(!request), userId: request?.userId ?? 0, isAgree };
    const answered = (reply: { ret: number }) => {
      // The next one stands there now.
      spareFingerOnTop();
      if (isDone(reply)) commonUi.createShowTipInfo('操作成功');
      if (reply.ret !== refused.alreadyHandled) return;
      const gone = request ? [request] : Object.values(userMgr.unionJoinList);
      userMgr.syncUnionJoin({ list: gone.map(other => ({ ...other, exist: false })) });
    };
    net.sendPbMsg(message, body, answered, message);
  }
}
