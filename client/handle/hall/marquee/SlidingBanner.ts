import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, Node, RichText } from '@game/engine';
import { SimplePaoMaDengBase } from './SimplePaoMaDengBase';

const STILL_SECONDS = 3;
const SLIDE_SECONDS = 5;

/** A banner whose text stands for a while and then slides out to the left. */
export class SlidingBanner extends SimplePaoMaDengBase {
  label = bind(RichText);
  content = bind(Node);

  protected run(text: string, done: () => void): void {
    this.label.string = GameUtil.onGetRichText(text);
    const slide = act.moveBy(SLIDE_SECONDS, { x: -this.content.width, y: 0 });
    this.content.run(act.sequence(act.delay(STILL_SECONDS), slide, act.call(done)));
  }
}
