import { bind, bindAll, Component, Node, Sprite, SpriteFrame } from '@game/engine';

const FIRST_GLOWING_KIND = 3;

/** A seed that falls into its plot, or a seedling that is pulled out of it. */
export class QinLaoZhiFuLandAniScript extends Component {
  spr_seed = bind(Sprite);
  spr_guang = bind(Node);
  spr_fruit = bind(Sprite);
  spr_seed_array = bindAll(SpriteFrame);

  setData(seedType: number): void {
    this.spr_guang.active = seedType >= FIRST_GLOWING_KIND;
    this.spr_seed.spriteFrame = this.spr_seed_array[seedType - 1] ?? null;
  }
}
