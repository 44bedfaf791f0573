import { rnd } from '@game/client/util/math/draws';
import { FRUIT_KINDS, REELS, ROWS } from '@game/common/data/fruitSlot';
import { range } from '@game/common/range';
import { act, bind, bindAll, Component, ease, type Easing, Node, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { hangsOnLastReel } from './rules';
import { SGJTargetNodeScript } from './SGJTargetNodeScript';
import { playReelSound } from './slotSound';

/** A strip that comes this low has left the window. */
export const EXIT_Y = -370;
/** The time in which the reel turns by one strip. */
const STRIP_SECONDS = 0.3;
const OVERSHOOT = 50;
const [FALL_SECONDS, SPRING_SECONDS] = [0.5, 0.1];
const GLOW = act.sequence(act.fadeIn(0.1), act.fadeTo(0.15, 130), act.fadeIn(0.15), act.fadeOut(0.2));

const moveTo = (seconds: number, y: number) => act.moveTo(seconds, { x: 0, y });
const moveBy = (seconds: number, y: number, easing?: Easing) => act.moveBy(seconds, { x: 0, y }, easing);

/** Three strips of random symbols that go round, and the result's column, which drops in when they stop. */
export class Reel extends Component {
  /** At rest the first is in the window, and the others are stacked above it. */
  rollZoneNodeArr = bindAll(Node);
  targetNode = bind(Node);
  targetPre = bind(Prefab);
  /** Lies over the reel that others wait for. */
  glowNode = bind(Node);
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
    for (const strip of this.rollZoneNodeArr) strip.stopAllActions();
    await this.land(hangsOnLastReel(map));
    this.refill(map);
  }

  /** The result's cells of these numbers blink. */
  ring(cells: number[]): void {
    const shown = this.targetNode.getComponentsInChildren(SGJTargetNodeScript);
    for (const cell of shown) if (cells.includes(cell.index)) cell.ring();
  }

  /** Four reels spring into place. The last lets one more strip of chance rush by, and lands when they stand. */
  private async land(isHoped: boolean): Promise<void> {
    const [first, second, third] = this.rollZoneNodeArr;
    const [windowY, aboveY] = this.restYs;
    const isLast = this.column === REELS;
    const way = (isLast ? 2 : 1) * (aboveY - windowY);
    first.active = false;
    second.active = isLast;
    second.y = aboveY;
    this.targetNode.y = windowY + way;
    const fall = isLast
      ? act.sequence(moveBy(FALL_SECONDS, -way - OVERSHOOT), moveBy(SPRING_SECONDS, OVERSHOOT))
      : moveBy(FALL_SECONDS + SPRING_SECONDS, -way, ease.backOut);
    for (const strip of [second, third]) strip.run(fall);
    if (isLast && isHoped) this.glowNode.run(GLOW);
    playReelSound(isLast ? (isHoped ? 'hope' : 'last-reel') : 'reel');
    await this.targetNode.perform(fall);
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
