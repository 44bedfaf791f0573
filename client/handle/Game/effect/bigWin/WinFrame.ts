import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, bindAll, type Color, Component, ease, Label, Node } from '@game/engine';
import { layers } from '../../layers';

/** A sum of this many shots earns the second metal, and the third. */
const CLIMBS = [60, 200];
/** Even the largest sum shows each metal for a moment. */
const METAL_SECONDS = 0.45;

const FLARE = act.parallel(act.scaleTo(0.45, 2.2, ease.cubicOut), act.fadeOut(0.45, ease.quadOut));

/** The frame of a big win: it climbs from metal to metal while the sum runs. */
export class WinFrame extends Component {
  p_score = bind(Label);
  flash = bind(Node);
  /** One for each metal. */
  crests = bindAll(Node);
  plates = bindAll(Node);
  /** Each metal's rain of coins joins the last one's. */
  rains = bindAll(Node);
  /** The beams take the colour of the metal. */
  beams = bindAll(Node);
  colors: readonly Color[] = [];

  private metal = 0;
  private secondsShown = 0;

  override update(dt: number): void {
    this.secondsShown += dt;
    const isDue = this.metal < CLIMBS.length && this.secondsShown >= METAL_SECONDS;
    if (isDue && Number(this.p_score.string) >= CLIMBS[this.metal] * this.shot) this.climb();
  }

  /** What the player's shot costs, in display units. */
  private get shot(): number {
    return layers.cannons()?.getCannonNumberForChairId(GameUtil.userInfo.chairId) ?? 1;
  }

  private climb(): void {
    this.secondsShown = 0;
    const metal = ++this.metal;
    for (const stages of [this.crests, this.plates]) {
      stages[metal - 1].active = false;
      const stage = stages[metal];
      stage.active = true;
      stage.run(act.scaleTo(0.3, stage.scale, ease.backOut));
      stage.scale *= 1.3;
    }
    this.rains[metal].active = true;
    for (const beam of this.beams) beam.color = this.colors[metal];
    Object.assign(this.flash, { opacity: 255, scale: 0.4 });
    this.flash.run(FLARE);
  }
}
