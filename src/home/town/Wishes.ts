import { wishType } from '../../core/enums/social';
import { Component, Skeleton } from '../../engine';
import type { WishRumorTemp } from '../../net/records';
import { bind } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { getGameRootNode, getLastLayer } from '../../ui/common/layers';
import { shownTown } from '../shownTown';

/** The latest that still wait. After a long fight, all that friends left meanwhile would shake the town for minutes. */
const MOST = 3;

/** What others wish the player, seen over his town: one at a time. */
export class Wishes extends Component {
  private wishRumors: WishRumorTemp[] = [];
  private isShowSpi = false;
  private readonly ui = bind(this, { dianzanSpi: Skeleton, yaoyanSpi: Skeleton });

  addWishRumorData(record: WishRumorTemp): void {
    this.wishRumors = [...this.wishRumors, record].slice(-MOST);
    this.showWishRumorUiInfo();
  }

  showWishRumorUiInfo(): void {
    if (this.isShowSpi || !shownTown.isShowSelf || getLastLayer()?.name !== TOWN) return;
    const wish = this.wishRumors.shift();
    if (wish) this.play(wish.operType);
  }

  /** The player sees as well what he does to others. */
  play(deed: number): void {
    const { dianzanSpi, yaoyanSpi } = this.ui;
    if (deed === wishType.LIKE) this.show(dianzanSpi);
    else if (deed === wishType.RUMOUR) {
      this.show(yaoyanSpi);
      CompAction.screenShake(getGameRootNode()?.child(TOWN));
    }
  }

  override onDisable(): void {
    const { dianzanSpi, yaoyanSpi } = this.ui;
    this.isShowSpi = dianzanSpi.node.active = yaoyanSpi.node.active = false;
  }

  private show(animation: Skeleton): void {
    this.isShowSpi = animation.node.active = true;
    animation.onComplete(() => {
      this.isShowSpi = animation.node.active = false;
    });
    animation.play('animation', false);
  }
}

const TOWN = 'mainBuildLay';
