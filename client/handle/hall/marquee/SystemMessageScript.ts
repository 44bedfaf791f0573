import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, RichText, Sprite } from '@game/engine';

export const SCROLL_SECONDS = 15;
/** A text comes in at the right and leaves at the left. */
export const MARQUEE_EDGES = { left: -250, right: 155 };

/** The marquee's bar: shows while a text runs through it. */
export class SystemMessageScript extends ResourceKeepComponent {
  msgLab = bind(RichText);
  bgSp = bind(Sprite);

  runNotice(text: string): void {
    const { node } = this.msgLab;
    this.bgSp.node.active = true;
    this.msgLab.string = GameUtil.onGetRichText(text);
    node.stopAllActions();
    node.x = MARQUEE_EDGES.right;
    const scroll = act.moveTo(SCROLL_SECONDS, { x: MARQUEE_EDGES.left - node.width, y: node.y });
    const hideBar = act.call(() => (this.bgSp.node.active = false));
    node.run(act.sequence(scroll, hideBar));
  }
}
