/*
 * Turns a column of four symbols until a given one lies in the bottom slot, at y = 0, then blinks
 * a light and removes its own node. The loop in start moves all symbols down by one pitch at a
 * time, and the order of the array is their order on screen. atLastShowType must name a kind from
 * REEL_KINDS, since the loop ends on no other name.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { act, bind, bindAll, Node, Sprite, SpriteFrame } from '@game/engine';

export const REEL_KINDS = [FISHNAMETYPE.PIRATESSHIP, FISHNAMETYPE.OCTOPUS, FISHNAMETYPE.PIRATES, FISHNAMETYPE.GOLDFROG];
export const SYMBOL_PITCH = 235;

const STEP = act.moveBy(0.1, { x: 0, y: -SYMBOL_PITCH });
const POINTER_TILT = -50;

/** A reel of the four bosses, which stops on a given one. */
export class SlotMachineView extends ResourceKeepComponent {
  /** In the order of `REEL_KINDS`. */
  boss = bindAll(Sprite);
  arrow = bind(Sprite);
  /** At rest, and running. */
  arrowFrame = bindAll(SpriteFrame);
  particle = bind(Node);
  leight = bind(Sprite);

  atLastShowType = String(FISHNAMETYPE.PIRATESSHIP);
  /** The seconds that it runs at least. */
  limitRuningTime = 4;

  override async start(): Promise<void> {
    const symbols = this.boss.map(({ node }, slot) => Object.assign(node, { name: String(REEL_KINDS[slot]) }));
    let seconds = 0;
    this.schedule(() => seconds++, 1);
    this.showPointer(true);
    do {
      // Puts the symbol that has just left at the bottom back on top, at 3 * 235 = 705, before the
      // next step.
      symbols.forEach((symbol, slot) => (symbol.y = slot * SYMBOL_PITCH));
      await Promise.all(symbols.map(symbol => symbol.perform(STEP)));
      symbols.push(...symbols.splice(0, 1));
    } while (symbols[0].name !== this.atLastShowType || seconds < this.limitRuningTime);
    this.showPointer(false);
    await this.leight.node.perform(act.blink(1.5, 8));
    this.node.destroy();
  }

  private showPointer(isRunning: boolean): void {
    this.arrow.node.angle = isRunning ? POINTER_TILT : 0;
    this.arrow.spriteFrame = this.arrowFrame[Number(isRunning)];
    this.particle.active = isRunning;
  }
}
