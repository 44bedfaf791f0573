import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { seasonLook } from '@game/common/data/seasons';
import { Button, events, type Node, Particles, Sprite, SpriteFrame } from '@game/engine';

const BUILT_IN = `${seasonLook(1)}/`;

/** Shows a view that was built in the first season's look in that of the running one. */
export class SeasonDress extends ResourceKeepComponent {
  override onLoad(): void {
    const dressAll = () => this.dress(this.node);
    if (GameUtil.globalDataInfo.seasonResp) void dressAll();
    else events.once(ConstantVals.SEASON_NOTIFYROOMREFRESHINFO, dressAll, this);
  }

  /** Also for what joins the view later. It stays unseen until its pictures have come. */
  async dress(root: Node): Promise<void> {
    const wanted = `${seasonLook(GameUtil.globalDataInfo.seasonResp?.seasonId ?? 1)}/`;
    if (wanted === BUILT_IN) return;
    root.opacity = 0;
    const drawn = [...root.getComponentsInChildren(Sprite), ...root.getComponentsInChildren(Particles)];
    await Promise.all(drawn.map(one => this.change(one, wanted)));
    if (root.isValid) root.opacity = 255;
  }

  private async change(sprite: Sprite | Particles, wanted: string): Promise<void> {
    // The chosen tab's own picture is covered.
    const button = sprite.getComponent(Button);
    const path = (button ? button.restingSprite : sprite.spriteFrame)?.path;
    if (!path?.startsWith(BUILT_IN)) return;
    const frame = await this.load(path.replace(BUILT_IN, wanted), SpriteFrame);
    if (!frame || !sprite.isValid) return;
    // A button puts its own frame back whenever its state changes.
    if (button) button.normalSprite = frame;
    else sprite.spriteFrame = frame;
    // Particles that fly already would keep the old picture.
    if (sprite instanceof Particles) sprite.restart();
  }
}
