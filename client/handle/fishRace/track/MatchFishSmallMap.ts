import { RACE_LENGTH, SPRINT_LENGTH } from '@game/common/data/fishRace';
import { bind, bindAll, Component, lerp, Node } from '@game/engine';

/** The whole track at a glance. */
export class MatchFishSmallMap extends Component {
  p_pointAry = bindAll(Node);
  p_chongci = bind(Node);

  /** The start of the lowest lane, the height of a lane, and the finish. */
  private readonly _fromX = 39;
  private readonly _fromY = 30;
  private readonly _height = 19;
  private readonly _maxX = 460;

  override onLoad(): void {
    this.resetInfo();
  }

  resetInfo(): void {
    this.p_pointAry
      .toReversed()
      .forEach((marker, lane) => marker.setPosition(this._fromX, this._fromY + this._height * lane));
    this.p_chongci.x = this.xAt(SPRINT_LENGTH);
  }

  updateSmallMap(fish: number, distance: number): void {
    this.p_pointAry[fish].x = this.xAt(distance);
  }

  private xAt(distance: number): number {
    return lerp(this._fromX, this._maxX, Math.min(1, distance / RACE_LENGTH));
  }
}
