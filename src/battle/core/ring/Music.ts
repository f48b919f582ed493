import { reg } from '../../../core/registry';
import { Component } from '../../../engine';

/** Music for a fight, until its result is there or something else has closed it. */
export class Music extends Component {
  private isPlaying = true;

  override onLoad(): void {
    reg.audioMgr.playBGM(reg.audioMgr.SOUND_PATH_BGM2);
  }

  override onDestroy(): void {
    this.end();
  }

  end(): void {
    if (this.isPlaying) reg.ui.main?.playMusic();
    this.isPlaying = false;
  }
}
