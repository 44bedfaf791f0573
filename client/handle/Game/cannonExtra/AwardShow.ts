import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, Animation, events } from '@game/engine';
import { layers } from '../layers';
import type { CannonExtra } from './CannonExtra';
import { CannonExtraBossTurntable } from './CannonExtraBossTurntable';
import { CannonExtraUtil } from './CannonExtraData';

/** The flash is scaled down, because at its full size it would hide the boss. */
const FLASH_SCALE = 0.35;
const COINS = 5;
const FLIGHT_SECONDS = 3;
const PULSE = act.sequence(act.scaleTo(0.2, 1.5), act.delay(0.3), act.scaleTo(0.2, 1));

/** What an award of the instance looks like: a wheel, and coins that fly from the boss to the gathered award. */
export class AwardShow {
  // In the panel's space.
  private readonly _bossPos = { x: 0, y: 0 };
  private readonly _assetsPos = { x: -380, y: 285 };

  constructor(private readonly panel: CannonExtra) {}

  /** The amount is in display units. */
  async showWheel(bossId: number, amount: number): Promise<void> {
    const { name, turntable } = CannonExtraUtil.getBossConfigByID(bossId);
    const parent = this.panel.turntableNode;
    if (!turntable) return;
    if (!parent.child(name)) await this.panel.spawn(turntable, { parent, name, sameName: 'keep' });
    const wheel = parent.child(name)?.getComponent(CannonExtraBossTurntable);
    if (!wheel) return;
    wheel.node.active = true;
    wheel.Score = amount;
    wheel.openState();
  }

  async burstCoins(): Promise<void> {
    const { panel } = this;
    const flash = this.playOnce('Neweff/b1', FLASH_SCALE);
    void this.playOnce('Neweff/coinboom2');
    await flash;
    const coinLayer = layers.coins()?.node;
    if (!coinLayer || !panel.isValid) return;
    coinLayer.active = true;
    const [from, to] = [this._bossPos, this._assetsPos].map(point => coinLayer.fromWorld(panel.node.toWorld(point)));
    events.emit(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT_TO_TARGETPOS, from, to, COINS);
    await panel.wait(FLIGHT_SECONDS);
    panel.playerAsset.child('cnt')?.run(PULSE, 'pulse');
  }

  private async playOnce(path: string, scale = 1): Promise<void> {
    const effect = await this.panel.spawnScript(path, Animation, { setup: ({ node }) => (node.scale = scale) });
    await effect?.perform();
    effect?.node.destroy();
  }
}
