import { rnd } from '@game/client/util/math/draws';
import { FRUIT_KINDS, REELS, ROWS } from '@game/common/data/fruitSlot';
import { range } from '@game/common/range';
import { act, bind, bindAll, Component, Node, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { SGJTargetNodeScript } from './SGJTargetNodeScript';

/** A strip that comes this low has left the window. */
export const EXIT_Y = -370;
/** The time in which the reel turns by one strip. */
const STRIP_SECONDS = 0.3;
const OVERSHOOT = 50;

const moveTo = (seconds: number, y: number) => act.moveTo(seconds, { x: 0, y });

/** Three strips of random symbols that go round, and the result's column, which drops in when they stop. */
export class Reel extends Component {
  /** At rest the first is in the window, and the others are stacked above it. */
  rollZoneNodeArr = bindAll(Node);
  targetNode = bind(Node);
  targetPre = bind(Prefab);
  rollZoneSpFr = bindAll(SpriteFrame);
  /** From 1. */
  column = 1;

  isRolling = false;
  private restYs: number[] = [];
  private targetRestY = 0;

  private get cells(): number[] {
    return range(0, ROWS - 1).map(row => row * REELS + this.column);
  }

  override onLoad(): void {
    this.restYs = this.rollZoneNodeArr.map(strip => strip.y);
    this.targetRestY = this.targetNode.y;
    this.refill([]);
  }

  /** Goes round until `mayStop` agrees, which is asked whenever the third strip is in the window. */
  async roll(map: number[], mayStop: () => boolean): Promise<void> {
    this.isRolling = true;
    this.targetNode.y = this.targetRestY;
    await new Promise<void>(stop => this.turn(() => mayStop() && stop()));
    this.isRolling = false;
    this.showResult(map);
    const [first, second, third] = this.rollZoneNodeArr;
    for (const strip of this.rollZoneNodeArr) strip.stopAllActions();
    first.active = second.active = false;
    third.run(moveTo(0.5, EXIT_Y));
    const [windowY] = this.restYs;
    await this.targetNode.perform(act.sequence(moveTo(0.5, windowY - OVERSHOOT), moveTo(0.1, windowY)));
    this.refill(map);
  }

  /** The result's cells of these numbers blink. */
  ring(cells: number[]): void {
    const shown = this.targetNode.getComponentsInChildren(SGJTargetNodeScript);
    for (const cell of shown) if (cells.includes(cell.index)) cell.ring();
  }

  private turn(check: () => void): void {
    const [low, middle, top] = this.restYs;
    const backOnTop = act.place({ x: 0, y: top });
    const rounds = [
      [moveTo(STRIP_SECONDS, EXIT_Y), backOnTop, moveTo(2 * STRIP_SECONDS, low)],
      [moveTo(2 * STRIP_SECONDS, EXIT_Y), backOnTop, moveTo(STRIP_SECONDS, middle)],
      [moveTo(2 * STRIP_SECONDS, low), act.call(check), moveTo(STRIP_SECONDS, EXIT_Y), backOnTop],
    ];
    this.rollZoneNodeArr.forEach((strip, index) => {
      strip.y = this.restYs[index];
      strip.active = true;
      strip.run(act.forever(...rounds[index]));
    });
  }

  private showResult(map: number[]): void {
    this.targetNode.destroyAllChildren();
    for (const index of this.cells) {
      const cell = this.targetNode.addChild(this.targetPre.instantiate()).component(SGJTargetNodeScript);
      cell.index = index;
      cell.iconSp.spriteFrame = this.rollZoneSpFr[map[index - 1] - 1] ?? null;
    }
  }

  /** The first strip takes the result, so that the next spin starts from what is shown. */
  private refill(map: number[]): void {
    this.rollZoneNodeArr.forEach((strip, index) => {
      this.cells.forEach((cell, row) => {
        const kind = (index === 0 && map[cell - 1]) || rnd(1, FRUIT_KINDS);
        strip.get(`node_${row + 1}/gui-lfj-icon-14`, Sprite).spriteFrame = this.rollZoneSpFr[kind - 1] ?? null;
      });
    });
  }
}
