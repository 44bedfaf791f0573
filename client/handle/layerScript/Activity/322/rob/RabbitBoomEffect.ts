/*
 * Plays the effect of one win: the flash and the coin flights run side by side, and the callback
 * follows the slowest of them. Coins stay behind as inactive children for the next run to use
 * again, so runs on one instance must not overlap.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { randomA2B, rnd } from '@game/client/util/math/draws';
import { angleToHd } from '@game/client/util/math/geometry';
import { act, Animation, bind, Node, type Point, Prefab } from '@game/engine';

const MOST_COINS = 5;
const BEANS_A_COIN = 100;
const SPREAD = 100;

const rise = (y: number) => act.moveBy(0.3, { x: 0, y });

/** A flash, and coins that bounce and then jump to the winnings. */
export class RabbitBoomEffect extends ResourceKeepComponent {
  itemLayer = bind(Node);
  coinPrefab = bind(Prefab);
  endPos: Point = { x: 262, y: 270 };

  /** Calls back when all has been shown, also for an amount without coins. */
  async setData(amount: number, onDone: () => void): Promise<void> {
    // One coin for each 100 begun, up to five: 250 gives 3, 900 gives 5, and 0 gives none, so only
    // the flash plays.
    const count = Math.min(Math.ceil(amount / BEANS_A_COIN), MOST_COINS);
    const flights = Array.from({ length: count }, (_, index) => this.fly(index, count));
    await Promise.all([this.node.component(Animation).perform(), ...flights]);
    onDone();
  }

  private async fly(index: number, count: number): Promise<void> {
    const coin = this.itemLayer.children[index] ?? this.itemLayer.addChild(this.coinPrefab.instantiate());
    // Even shares of the circle, each shifted by up to 45 degrees: of 3 coins, index 1 lies
    // between 75 and 165.
    const angle = angleToHd(Math.floor(360 / count) * index + rnd(-45, 45));
    Object.assign(coin, { x: SPREAD * Math.cos(angle), y: SPREAD * Math.sin(angle), scale: 0, active: true });
    const appear = act.parallel(act.scaleTo(0.3, 1), rise(100));
    const home = act.jumpTo(0.5, this.endPos, 50);
    await coin.perform(act.sequence(act.delay(randomA2B(0.3, 1)), appear, rise(-100), rise(70), rise(-70), home));
    coin.active = false;
  }
}
