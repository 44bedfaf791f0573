/*
 * Shows one cell and keeps its kind and place. The board calls initCell before it adds the node,
 * because onLoad draws what initCell has stored. Later moveAction changes the place, and
 * playXcAanim ends the cell by destroying its node.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { CellEnum, keyOf, type Place, type RemovalSet } from '@game/common/match3';
import {
  act,
  Animation,
  bind,
  bindAll,
  bindOptional,
  Label,
  Node,
  type Point,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import type { XXLGame } from './XXLGame';

/** One cell of a match-3 board. */
export class CellScript extends ResourceKeepComponent {
  /** By kind. */
  animails = bindAll(SpriteFrame);
  bgsprite = bind(Sprite);
  postionLabel = bindOptional(Label);
  /** The highlight of a cell that is about to vanish. */
  nodeDisplay = bind(Node);
  p_xcAnim = bind(Animation);

  cellEnum = CellEnum.BEAR;
  /**
   * x is the row, counted from the bottom, and y the column.
   */
  pos: Place = { x: 0, y: 0 };
  xXLGame!: XXLGame;

  setXXlGameContext(game: XXLGame): void {
    this.xXLGame = game;
  }

  override onLoad(): void {
    this.bgsprite.spriteFrame = this.animails[this.cellEnum] ?? null;
    this.nodeDisplay.active = false;
    this.showPlace();
  }

  async playXcAanim(): Promise<void> {
    await this.p_xcAnim.perform();
    this.node.destroy();
  }

  yanzheng(removed: RemovalSet): void {
    if (this.isValid) this.nodeDisplay.active = removed.has(keyOf(this.pos));
  }

  initCell(kind: CellEnum, pos: Place, game: XXLGame): void {
    this.cellEnum = kind;
    this.pos = pos;
    this.xXLGame = game;
    // Comes last, since getpostion reads both the place and the game.
    this.node.position = this.getpostion();
  }

  /** Its centre, from the board's lower left corner. */
  getpostion(): Point {
    const { CELL_WIDTH, CELL_HEIGHT, JG } = this.xXLGame;
    // Rows run upwards, so the place's x feeds the y here: row 2, column 3 gives 37.5 + 3 * 80 =
    // 277.5 and 35 + 2 * 75 = 185.
    return { x: CELL_WIDTH / 2 + this.pos.y * (CELL_WIDTH + JG), y: CELL_HEIGHT / 2 + this.pos.x * (CELL_HEIGHT + JG) };
  }

  moveAction(seconds: number, to: Place): void {
    this.pos = to;
    this.node.run(act.moveTo(seconds, this.getpostion()));
    this.showPlace();
  }

  private showPlace(): void {
    if (this.postionLabel) this.postionLabel.string = `{${this.pos.x},${this.pos.y}}`;
  }
}
