import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, Animation, ease, Label, Sprite, type SpriteFrame } from '@game/engine';

/** The names of an icon's node say whether it can be used again. */
export const FREE_ICON = 'true';
export const BUSY_ICON = 'false';

const RISE = act.moveBy(0.2, { x: 0, y: 60 }, ease.quadOut);
const FLIGHT_SECONDS = 0.65;

/** A dropped prop: it bounces where it fell, then flies to (`dx`, `dy`). */
export class FallIconItemView extends ResourceKeepComponent {
  dx = 0;
  dy = 0;
  itemId = 0;
  isMe: boolean | undefined = undefined;
  /** Destroys the icon at the end, where it would be kept for the next drop. */
  bGameTask = false;

  /** Without a caption the icon shows no plate either. */
  dress(picture: SpriteFrame | null, caption: string, glows: boolean): void {
    const body = this.node.get('drop_diamond');
    body.get('bag_20000', Sprite).spriteFrame = picture;
    body.get('lb', Label).string = caption;
    body.get('lb').active = body.get('bg').active = caption !== '';
    body.get('bag_drop_l').active = body.get('bag_drop_l2').active = glows;
  }

  drop(): void {
    this.node.active = true;
    this.node.component(Animation).play();
    this.node.get('drop_diamond', Animation).play();
  }

  /** Called by the end of the drop's clip. */
  async callback(): Promise<void> {
    const staysPut = GameUtil.getCurrSceneName() === ConstantVals.QMFDSCENE;
    const target = staysPut ? this.node.position : { x: this.dx, y: this.dy };
    const flight = act.parallel(act.moveTo(FLIGHT_SECONDS, target, ease.quadIn), act.scaleTo(FLIGHT_SECONDS, 1));
    await this.node.perform(act.sequence(RISE, flight));
    if (this.bGameTask) return this.node.destroy();
    if (this.isMe) GameUtil.onCheckPropGuide(this.itemId);
    this.node.name = FREE_ICON;
    this.node.active = false;
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    FallIconItemView: FallIconItemView;
  }
}
