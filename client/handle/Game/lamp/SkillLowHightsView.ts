import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation, events } from '@game/engine';
import { AssetRelease } from '../fish/factory/AssetRelease';
import { layers } from '../layers';

/** While the bubble shows, the fish layer leaves it to the bubble to announce a ship. */
export function holdShipBack(isHeld: boolean): void {
  const fishLayer = layers.fish();
  if (fishLayer) fishLayer.isLowHightFalg = isHeld;
}

/** What follows the bubble, also one that could not be shown. */
export function endBubble(fishType: number): void {
  if (fishType === FISHNAMETYPE.PIRATESSHIP) events.emit(ConstantVals.NOTIFYPLAYSHIPANIMATION);
  holdShipBack(false);
}

/** The lamp's bubble, in which the summoned boss appears: "PAOPAO/paopao" has a child for each kind. */
export class SkillLowHightsView extends ResourceKeepComponent {
  fishType = 0;

  override async onLoad(): Promise<void> {
    AssetRelease.instance.addRetainFish(this.fishType);
    await this.node.component(Animation).perform();
    if (!this.isValid) return;
    endBubble(this.fishType);
    this.node.destroy();
  }

  override onDestroy(): void {
    AssetRelease.instance.delRetainFish(this.fishType);
  }

  callBack(): void {
    this.node.find(`PAOPAO/paopao/${this.fishType}`)?.component(Animation).play();
  }
}
