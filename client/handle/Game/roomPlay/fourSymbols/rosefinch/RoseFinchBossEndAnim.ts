import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { rnd } from '@game/client/util/math/draws';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { range } from '@game/common/range';
import { act, Animation, bind, Label, Node, Prefab } from '@game/engine';

const pulse = (outSeconds: number, out: number, backSeconds: number, back: number) =>
  act.sequence(act.scaleTo(outSeconds, out), act.scaleTo(backSeconds, back));

const LINGER_SECONDS = 1.5;

/** The show of the player's own rose finch kill: meteorites rain while a combo and the score count up. */
export class RoseFinchBossEndAnim extends ResourceKeepComponent {
  p_numLb = bind(Label);
  p_comboNode = bind(Node);
  p_meteorite = bind(Prefab);
  /** Its origin is the screen's lower left corner. */
  p_meteoriteNode = bind(Node);
  p_bomAnim = bind(Animation);
  /** Brings and takes the title. */
  p_rosefinchViewAnim = bind(Animation);
  p_scoreLb = bind(Label);
  p_featcherLb = bind(Label);

  /** Both are set before it loads; the score in the server's units. */
  score = 0;
  featherNumber = 0;

  private _combomRndNum = { start: 50, end: 100 };
  /** The combo's pulses: in its first half, in its second, and at its last count. */
  private _parmsA = pulse(0.08, 1.15, 0.06, 1);
  private _parmsB = pulse(0.03, 1.4, 0.01, 1.25);
  private _parmsC = pulse(0.08, 2.8, 1, 1);
  private _comboOutTime = 1;
  private _meteoriteCount = 6;
  private _meteoriteRndPos = { left: 50, right: 1126, bottom: 50, top: 600 };
  /** Milliseconds from one to the next. */
  private _meteoriteTime = 500;
  private _meteoriteName = 'meteorite';
  private _numberRollingTime = 5;

  override async onLoad(): Promise<void> {
    this.p_featcherLb.string = String(this.featherNumber);
    const meteorites = range(1, this._meteoriteCount).map(turn =>
      this.dropMeteorite(((turn - 1) * this._meteoriteTime) / 1000),
    );
    playLabelRolling(this.p_scoreLb, 0, this.score * PropmultManager.MultRate, this._numberRollingTime);
    this.p_rosefinchViewAnim.play('title_zqcf_appear');
    await this.countCombo(rnd(this._combomRndNum.start, this._combomRndNum.end));
    for (const meteorite of meteorites) meteorite.destroy();
    await this.p_comboNode.perform(act.fadeOut(this._comboOutTime));
    await this.p_rosefinchViewAnim.perform('title_zqcf_end');
    await this.wait(LINGER_SECONDS);
    this.node.destroy();
  }

  private dropMeteorite(delay: number): Node {
    const { left, right, bottom, top } = this._meteoriteRndPos;
    const meteorite = this.p_meteorite.instantiate();
    meteorite.name = this._meteoriteName;
    meteorite.active = false;
    this.p_meteoriteNode.addChild(meteorite, -1).setPosition(rnd(left, right), rnd(bottom, top));
    this.scheduleOnce(() => {
      meteorite.active = true;
      meteorite.component(Animation).play();
    }, delay);
    return meteorite;
  }

  private async countCombo(last: number): Promise<void> {
    const middle = Math.floor(last / 2);
    this.p_comboNode.active = true;
    for (const count of range(1, last)) {
      this.p_numLb.string = String(count);
      if (count === middle) this.p_bomAnim.play();
      await this.p_comboNode.perform(count === last ? this._parmsC : count < middle ? this._parmsA : this._parmsB);
    }
  }
}
