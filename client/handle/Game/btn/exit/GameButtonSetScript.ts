/*
 * Adds two sound toggles to the fan menu. On start they take over the state that MusicManger
 * holds, and a later change of either is written back there. The fanning and the way out of a
 * match stay with the base class.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { bind, Toggle } from '@game/engine';
import { type Blade, FanMenu } from './FanMenu';

/** The short set menu of plays that bring their own overlay: back, customer service, music and sounds. */
export class GameButtonSetScript extends FanMenu {
  bgmusic = bind(Toggle);
  soundBtn = bind(Toggle);

  protected readonly restMs = 800;

  protected get blades(): Blade[] {
    // The times grow from 0.6 to 0.8 seconds, so the buttons arrive one after another.
    return [
      [this.backBtn, 1091, 197, 0.6],
      [this.helpBtn, 1031, 171, 0.65],
      [this.bgmusic, 981, 135, 0.7],
      [this.soundBtn, 961, 76, 0.8],
    ];
  }

  override start(): void {
    super.start();
    this.bgmusic.isChecked = MusicManger.getOpen(ConstantVals.MUSICSET);
    this.soundBtn.isChecked = MusicManger.getOpen(ConstantVals.EFFECTSET);
  }

  switchMusic({ isChecked }: Toggle): void {
    MusicManger.setOpen(ConstantVals.MUSICSET, isChecked);
  }

  switchSounds({ isChecked }: Toggle): void {
    MusicManger.setOpen(ConstantVals.EFFECTSET, isChecked);
  }

  /**
   * Reached only outside a match, since backEvent handles giving a match up itself.
   */
  protected askToLeave(): void {
    void ResourceLoadUtil.openTipsTwo({ str: '还有这么多鱼你舍得退出房间吗？', okCall: GameUtil.gameBackHall });
  }
}
