import { nameFault } from '../core/names';
import { reg } from '../core/registry';
import type { EditBox } from '../engine';
import { fetchOpening } from './ahead';
import { tip } from './notices';
import type { register } from './register';

/** A channel that names its players tries so many further names before it asks. */
const RETRIES = 3;
const UNFIT = '昵称输入不合法，请重新输入！';

/** Gives a new player his name. */
export class Naming {
  /** He has chosen his name already, and only had to log in to his channel once more. */
  isConfirmed = false;
  private userId = 0;
  private isAutoName = false;
  private autoNameTime = 0;

  constructor(
    private readonly scene: register,
    private readonly box: EditBox,
  ) {}

  get name(): string {
    return this.box.text;
  }

  /** Another name from the tables. */
  draw(): void {
    this.box.write(reg.tool.createName());
  }

  /** The account with this id has no name yet. */
  begin(userId: number): void {
    this.userId = userId;
    this.autoNameTime = 0;
    const { isConfirmed } = this;
    this.isConfirmed = false;
    this.isAutoName = !isConfirmed && globalThis.sdk!.isAutoName();
    if (this.isAutoName) this.draw();
    if (this.isAutoName || isConfirmed) this.send();
    else this.ask();
    fetchOpening();
  }

  /** Checks what the player has chosen, and has the channel check it. */
  confirm(): void {
    const { name } = this;
    const fault = nameFault(name);
    if (fault) {
      tip(fault);
      return;
    }
    // From here on it is his own name, which no other one may replace.
    this.isAutoName = false;
    this.scene.setLayShow(false, true, false);
    globalThis.sdk!.msgSecCheck(name, ({ errCode, errMsg }) => {
      if (!errCode) this.send();
      else this.ask(errMsg || UNFIT);
    });
  }

  /** The backend did not take the name. */
  refuse(fault: string): void {
    if (!this.isAutoName) {
      this.ask(fault === 'Same NickName' ? '此昵称已被抢注了，你来晚一步了' : UNFIT);
      return;
    }
    this.isAutoName = this.autoNameTime++ < RETRIES;
    if (!this.isAutoName) {
      this.ask();
      return;
    }
    this.draw();
    this.send();
  }

  private send(): void {
    this.scene.loginPlayer(globalThis.sdk!.getUid(), this.userId);
  }

  private ask(text?: string): void {
    if (text) tip(text);
    this.scene.changeState(this.scene.STATE_CREATENAME);
  }
}
