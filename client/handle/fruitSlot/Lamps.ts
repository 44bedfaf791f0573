import { act, bindAll, Component, Node } from '@game/engine';

const FLASH_SECONDS = 0.3;
/** The lamps that take turns, from 1. */
const PATTERNS = { idle: [1], spin: [2, 3], win: [1, 4] };

/** The four sets of bulbs around the window. */
export class Lamps extends Component {
  lightNodeArr = bindAll(Node);

  play(pattern: keyof typeof PATTERNS): void {
    const light = (lit: number) => this.lightNodeArr.forEach((lamp, index) => (lamp.active = index + 1 === lit));
    const turns = PATTERNS[pattern].flatMap(lamp => [act.call(() => light(lamp)), act.delay(FLASH_SECONDS)]);
    this.node.stopAllActions();
    this.node.run(act.forever(...turns));
  }
}
