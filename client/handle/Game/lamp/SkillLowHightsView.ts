import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation } from '@game/engine';
import { AssetRelease } from '../fish/factory/AssetRelease';
import { layers } from '../layers';

/** No ship is announced while the bubble shows. */
export function holdShipBack(isHeld: boolean): void {
  const fishLayer = layers.fish();
  if (fishLayer) fishLayer.isLowHightFalg = isHeld;
}

/** The lamp's bubble, in which the summoned boss appears: "PAOPAO/paopao" has a child for each kind. */
export class SkillLowHightsView extends ResourceKeepComponent {
  fishType = 0;

  override async onLoad(): Promise<void> {
    AssetRelease.instance.addRetainFish(this.fishType);
    await this.node.component(Animation).perform();
    if (!this.isValid) return;
    holdShipBack(false);
    this.node.destroy();
  }

  override onDestroy(): void {
    AssetRelease.instance.delRetainFish(this.fishType);
  }

  callBack(): void {
    this.node.find(`PAOPAO/paopao/${this.fishType}`)?.component(Animation).play();
  }
}
