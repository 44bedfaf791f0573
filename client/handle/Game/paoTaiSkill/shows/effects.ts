import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { rnd } from '@game/client/util/math/draws';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { bind, Component, Node, Prefab, Skeleton, WORLD_CENTRE } from '@game/engine';
import { playAndRemove, put, shakeRoom } from './SkillShow';

// The figures that scatter pictures of their own over the room.

/** Plays once behind the figure, at least `margin` from the room's edges. */
function scatter(prefab: Prefab, { parent }: Node, margin: number): void {
  const at = { x: rnd(margin, ConstantVals.SCREENWIDTH - margin), y: rnd(margin, ConstantVals.SCREENHEIGHT - margin) };
  if (parent) void playAndRemove(put(prefab, parent, at, -1));
}

/** The god of wealth amid bursts of ingots. */
export class HXCSScript extends Component {
  skeleton_caishen = bind(Skeleton);
  pre_boom = bind(Prefab);

  private readonly _showTimeSpace = 0.2;
  private _boomEffectCount = 0;

  /** Resolves when the god has appeared and the bursts begin. */
  async playBoomFunc(): Promise<void> {
    await this.skeleton_caishen.perform('appear');
    this.skeleton_caishen.setAnimation(0, 'idle', true);
    this.schedule(this.burst, this._showTimeSpace);
  }

  async disappear(): Promise<void> {
    this.unschedule(this.burst);
    await this.wait(1);
    await this.skeleton_caishen.perform('disappear');
  }

  /** Every second burst sounds, and from the third on those shake the room. */
  private burst(): void {
    scatter(this.pre_boom, this.node, 0);
    if (this._boomEffectCount++ % 2 > 0) return;
    MusicManger.playEffectById(Effect.HXCSYUANBAO);
    if (this._boomEffectCount > 1) shakeRoom({ caishen: true });
  }
}

/** The warrior, who throws an axe every second. */
export class ZSXTScript extends Component {
  zhanfu = bind(Prefab);

  private readonly _showTimeSpace = 1;
  private readonly _bodyR = 100;

  override start(): void {
    this.throwAxe();
    this.schedule(this.throwAxe, this._showTimeSpace);
  }

  private throwAxe(): void {
    scatter(this.zhanfu, this.node, this._bodyR);
    MusicManger.playEffectById(Effect.ZSXTZHANFU);
    shakeRoom({ caishen: true });
  }
}

const ATTACK_RUNS = 3;

/** A ship that fires four volleys under strikes of light. */
export class ZePiShenShou extends Component {
  p_shipSk = bind(Skeleton);
  /** The light lies on a layer of the room, whichever seat the ship belongs to. */
  p_lightNode = bind(Node);
  p_light1Pre = bind(Prefab);

  override onLoad(): void {
    const layer = GameLayerManger.getLayerForName(ConstantVals.SPECIALSHOWEFFECTLAYER);
    if (layer) layer.addChild(this.p_lightNode).position = WORLD_CENTRE;
  }

  override onDestroy(): void {
    this.p_lightNode.destroy();
  }

  async playAnima(playBom: () => void): Promise<void> {
    await this.wait(1);
    await this.p_shipSk.perform('animation1');
    this.playLight1();
    this.schedule(this.playLight1, 1);
    await this.playIdle(playBom);
  }

  private async playIdle(playBom: () => void): Promise<void> {
    playBom();
    for (let run = 0; run < ATTACK_RUNS; run++) {
      await this.p_shipSk.perform('animation2');
      playBom();
    }
  }

  private playLight1(): void {
    for (let strike = rnd(3, 6); strike > 0; strike--) {
      const at = { x: rnd(-400, 400), y: 0 };
      this.scheduleOnce(() => playAndRemove(put(this.p_light1Pre, this.p_lightNode, at)), 0.1 * strike);
    }
  }
}
