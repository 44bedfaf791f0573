import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind, bindAll, type ClickEvent, Label, log, Sprite, SpriteFrame } from '@game/engine';
import { AzureDragonViewConstantVals, SOUNDS } from '../../AzureDragonConfig';
import { AzureAnimationBaseComponent } from './AzureAnimationBaseComponent';

const { BossStateChange, OpenBox } = AzureDragonViewConstantVals;

/** The view that says that the boss will leave, or has left. */
export class AzureBossEnterAndLeave extends AzureAnimationBaseComponent {
  /** By the state that the view is opened with. */
  spriteFrames = bindAll(SpriteFrame);
  sprite1 = bind(Sprite);
  sprite2 = bind(Sprite);

  override onLoad(): void {
    super.onLoad();
    const view = PopDataLayer.of(this, BossStateChange);
    this.play();
    this.callback = () => view.close();
    this.sprite1.spriteFrame = this.sprite2.spriteFrame = this.spriteFrames[view.data] ?? null;
  }
}

/** The view in which a treasure box bursts open. */
export class AzureCongratulations extends AzureAnimationBaseComponent {
  scoreLabel = bind(Label);

  override onLoad(): void {
    super.onLoad();
    const view = PopDataLayer.of(this, OpenBox);
    const { score, callback } = view.data;
    this.play();
    this.callback = () => view.close();
    // The back key closes the view, too.
    this.whenDestroyed(callback);
    this.scoreLabel.string = String(score * PropmultManager.MultRate);
    MusicManger.playEffectAt(`${SOUNDS}box`);
  }
}

/** The view that announces the boss. Its clip plays by itself. */
export class AzureBossComing extends ResourceKeepComponent {
  override onLoad(): void {
    this.node.component(Animation).setCompleteListener(() => PopDataLayer.of(this).close());
    MusicManger.playEffectAt(`${SOUNDS}coming`);
  }
}

/** A choice of weapons that the play doesn't offer yet. */
export class AzureWeaponChoice extends ResourceKeepComponent {
  onClick(_event: ClickEvent, choice: string): void {
    log.info(choice);
    this.node.destroy();
  }
}
