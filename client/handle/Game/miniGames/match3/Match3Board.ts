import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import type { GameMap, Place, RemovalSet } from '@game/common/match3';
import { bind, events, log, type Point, Prefab } from '@game/engine';
import { CellScript } from './CellScript';
import { XXLGame } from './XXLGame';
import { XXLMapUtil } from './XXLMapUtil';

/** Each round of a chain sounds a step higher, up to the last of these. */
const CHAIN_SOUNDS = 5;

/** What all match-3 boards do: lay a game out, remove a round's cells and let the others fall. The pace is their own. */
export abstract class Match3Board extends ResourceKeepComponent {
  cellPrefab = bind(Prefab);

  xXLGame = new XXLGame();
  /** By row and column. */
  cells: CellScript[][] = [];
  /** The round that is being played. */
  index = 0;
  /** By round: the seconds from its removal to its falls. */
  protected _delayTAry?: readonly number[];
  /** The game came in the text form, which names the removals too. */
  protected _isNewXXLData = true;

  override onLoad(): void {
    const { GRID_WIDTH, GRID_HEIGHT, CELL_WIDTH, CELL_HEIGHT, JG, JGY } = this.xXLGame;
    this.node.setSize(GRID_WIDTH * (CELL_WIDTH + JG) - JG, GRID_HEIGHT * (CELL_HEIGHT + JGY) - JGY);
  }

  /** A text that can't be read leaves the board empty. */
  notifyXXlCreateMap(text: string, isTextForm = true): void {
    this._isNewXXLData = isTextForm;
    try {
      XXLMapUtil.setMap(JSON.parse(text) as GameMap, isTextForm);
      this.createMap();
    } catch (error) {
      log.warn('A match-3 game could not be read', error);
      this.clearAllCell();
    }
  }

  createMap(): void {
    this.index = 0;
    this.clearAllCell();
    this.cells = this.xXLGame.productMap().map((row, x) => row.map((kind, y) => this.createCell(kind, { x, y })));
  }

  clearAllCell(): void {
    for (const child of this.node.children) child.destroy();
    this.cells = [];
  }

  createCell(kind: number, pos: Place): CellScript {
    const cell = this.cellPrefab.instantiate().component(CellScript);
    cell.setXXlGameContext(this.xXLGame);
    cell.initCell(kind, pos, this.xXLGame);
    this.node.addChild(cell.node);
    return cell;
  }

  /** Removes the round's cells, waits, and starts the falls. False when the game is over, or its data breaks off. */
  protected async playRound(usualWait: number, fallSeconds: number): Promise<boolean> {
    const removed = this._isNewXXLData ? this.xXLGame.yan1(this.index) : this.xXLGame.yan();
    if (!removed || !this.remove(removed)) return false;
    const wait = this._delayTAry?.[this.index] ?? 0;
    await this.wait(wait > 0 ? wait : usualWait);
    return this.fall(removed, fallSeconds);
  }

  private cellAt({ x, y }: Place): CellScript | undefined {
    const cell = this.cells[x]?.[y];
    return cell?.isValid ? cell : undefined;
  }

  private remove(removed: RemovalSet): boolean {
    const cells = [...removed.values()].flatMap(place => this.cellAt(place) ?? []);
    if (cells.length === 0 || cells.length < removed.size) return false;
    for (const cell of cells) {
      cell.yanzheng(removed);
      void cell.playXcAanim();
    }
    MusicManger.playEffectAt(`fish/miniGames/match3/chain${Math.min(this.index + 1, CHAIN_SOUNDS)}`);
    const kinds = new Set(cells.map(({ cellEnum }) => cellEnum));
    const centres = cells.map(cell => cell.getpostion());
    events.emit(ConstantVals.SEASON_NOTIFYXXLONERoundEnd, this.index, kinds.size, centres);
    return true;
  }

  private fall(removed: RemovalSet, seconds: number): boolean {
    const moves = XXLMapUtil.getxl(this.index);
    if (!moves?.every(({ s }) => this.cells[s.x]?.[s.y])) return false;
    this.xXLGame.down(removed, this.index++);
    for (const { n, s, a, t } of moves) {
      const cell = a ? this.createCell(t, n) : this.cellAt(n);
      if (!cell) return false;
      this.cells[s.x][s.y] = cell;
      cell.moveAction(seconds, s);
    }
    return true;
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    SEASON_NOTIFYXXLONERoundEnd: [round: number, kinds: number, centres: Point[]];
  }
}
