import { bodyNameOf, FISH_PICTURES } from '@game/common/fish/prefabs';
import { Fish } from '@game/client/handle/Game/fish/Fish';
import { Swimmer } from '@game/client/handle/Game/fish/looks/Swimmer';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { rgb, SpriteFrame } from '@game/engine';

/** The king of a small kind. It has a red picture of its own, since a red tint would turn a blue fish black. */
export class RedFish extends ResourceKeepComponent {
  override async onLoad(): Promise<void> {
    const fish = this.node.component(Fish);
    fish.curColor = rgb(255, 0, 0);
    const picture = await this.load(FISH_PICTURES + bodyNameOf(fish.fishType), SpriteFrame);
    if (!picture || !this.isValid) return;
    const { body } = this.node.component(Swimmer);
    body.node.setSize(picture.width, picture.height);
    body.spriteFrame = picture;
  }
}
