/*
 * Loads a background and an animated spine that match a camp, first for the camp the player has
 * and again on each ChangeCamp event. modelSize picks which of the camp's two skins is used.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, events, Node, Prefab, Skeleton, Sprite } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';

const SMALL = 1;

/** Gives the hall's entrance the look of the player's camp. */
export class GodWarSkin extends ResourceKeepComponent {
  bg = bind(Node);
  spine = bind(Node);
  /** 1 for the small entrance, 2 for the big one. */
  modelSize = SMALL;

  private shownSpine = '';

  override onLoad(): void {
    events.on(GodWarDataConfig.event.ChangeCamp, this.loadSkinByCamp, this);
    this.loadSkinByCamp(GameUtil.userInfo.Camp);
  }

  loadSkinByCamp(camp: number): void {
    const { min, max } = GodWarDataConfig.getSkinByCamp(camp);
    const { bg, spine, pos } = this.modelSize === SMALL ? min : max;
    void this.loadSpriteFrame(bg, this.bg.component(Sprite));
    void this.loadSpine(spine, pos);
  }

  private async loadSpine(path: string, pos = this.spine.position): Promise<void> {
    this.shownSpine = path;
    const data = await this.load(path, Prefab);
    // A camp change may start a second load before the first is done. shownSpine holds the latest
    // path, so a late result for an older one is dropped, as is a failed load or one that outlives
    // the component.
    if (!data || !this.isValid || path !== this.shownSpine) return;
    const skeleton = this.spine.component(Skeleton);
    skeleton.skeletonData = data;
    skeleton.setAnimation(0, 'animation', true);
    this.spine.position = pos;
  }
}
