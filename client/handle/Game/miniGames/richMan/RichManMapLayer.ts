/*
 * Sets up one board from the server's cells, walks the piece along it and updates the squares it
 * lands on. initInfo traces the road from the tile map; the piece, locks and awards are then kept
 * as indices into that road, which converServerTiledId derives from the server's cells. diceMove
 * changes the current index step by step, and the unlock and award methods act on wherever it
 * stands, so they belong after the arrival. clearInfo has to run before initInfo accepts another
 * board.
 */
import { AwardItemAniScript } from '@game/client/handle/layerScript/award/AwardItemAniScript';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { randomA2B } from '@game/client/util/math/draws';
import { pointSubtractionForPoint as minus } from '@game/client/util/math/geometry';
import { _tiledType, besideRoad, BOARDS, type RoadTile, type Tile, traceRoad } from '@game/common/data/diceBoards';
import type { PlayGroundCell } from '@game/common/proto';
import { act, Animation, bind, bindAll, ease, events, Node, type Point, Prefab, TiledMap } from '@game/engine';
import { RichManPropView } from './RichManPropView';

const _GID = { block: 0, road: 1, lock: 2, award: 3 };
const _diceMoveInterval = 0.8;
const _playerMoveTime = 0.27;
const STARS = 5;
/** Where the game screen has its small map, and its box. */
const STARS_LAND = { x: -500, y: -253 };
const ICON_FLIGHT = act.sequence(act.delay(1), act.moveTo(0.6, { x: 513, y: -130 }), act.hide());

/**
 * Links a prop to its tile: row 3, column 5 gives award5_3. mark sets the name, and
 * clearCurrentAwardTiled finds the prop by it.
 */
const nameOf = ({ row, column }: Tile) => `award${column}_${row}`;

/** One board with its locks and awards, and the piece that walks on it. A place is an index into the traced road. */
export class RichManMapLayer extends ResourceKeepComponent {
  /** By level index. The parent of each is shown only for its board. */
  p_tiledMapAry = bindAll(TiledMap);
  p_playerNode = bind(Node);
  p_playerAnim = bind(Animation);
  p_playerFalg = bind(Node);
  p_unLockAnim = bind(Animation);
  p_unLockNode = bind(Node);
  p_awardNode = bind(Node);
  p_awardPrefab = bind(Prefab);

  private level = 0;
  /**
   * Set from initInfo until clearInfo, so a second answer for a board cannot reset a piece that is
   * already walking.
   */
  private _initInfoLock = false;
  private _road: RoadTile[] = [];
  private _currentTiledNum = 0;
  private readonly _lockTiled = new Set<number>();
  /**
   * Holds awards already taken as well; whether one is still there is told by its prop in
   * p_awardNode.
   */
  private readonly _awardTiledMap = new Map<number, PlayGroundCell>();
  private readonly _unLockStartAry: Node[] = [];
  private _rightAwardIconAry: Node[] = [];

  private get map(): TiledMap {
    return this.p_tiledMapAry[this.level];
  }

  override async onLoad(): Promise<void> {
    const hide = (star: Node) => (star.active = false);
    for (let count = 0; count < STARS; count++) {
      const star = await this.spawn('/fish/activity/240/dafuweng/star6', { parent: this.p_unLockNode, setup: hide });
      if (star) this._unLockStartAry.push(star);
    }
  }

  initInfo(level: number, cells: readonly PlayGroundCell[], cellId: number): void {
    if (this._initInfoLock) return;
    this._initInfoLock = true;
    this.level = level;
    this.p_tiledMapAry.forEach(({ node: { parent } }, index) => parent && (parent.active = index === level));
    this.map.getLayer('award').clear();
    // The order matters: the road needs the level's map, the index needs the road's length, and
    // mark fills the set of locks that showLocks draws.
    this._road = this.getRoad();
    this._currentTiledNum = this.converServerTiledId(cellId - 1);
    this.p_playerNode.position = this.positionOf(this._road[this._currentTiledNum]);
    this.p_playerFalg.active = true;
    for (const cell of cells) this.mark(cell);
    this.showLocks();
  }

  clearInfo(): void {
    // The walk runs on this node and each move on the piece, so both have to stop, or a later step
    // would work on an empty road.
    this.node.stopAllActions();
    this.p_playerNode.stopAllActions();
    this._initInfoLock = false;
    this._road = [];
    this._lockTiled.clear();
    this._awardTiledMap.clear();
    for (const node of [...this.p_awardNode.children, ...this._rightAwardIconAry]) node.destroy();
    this._rightAwardIconAry = [];
  }

  getRoad(): RoadTile[] {
    const layer = this.map.getLayer('road');
    const { width, height } = this.map.mapSize;
    const isRoad = ({ row, column }: Tile) => layer.getTileGIDAt(column, row) === _GID.road;
    return traceRoad(BOARDS[this.level]._getRoadstartPos, isRoad, (height - 1) * (width - 1) - 1);
  }

  /** The road index of a position that the server counts from 0. */
  converServerTiledId(position: number): number {
    // With a road of 30 tiles and a start at 4, position 10 gives 14, while position 27 gives 31
    // and wraps to 1. One subtraction is enough as long as the sum stays below twice the road's
    // length.
    const index = BOARDS[this.level]._roadStartPos + position;
    return index < this._road.length ? index : index - this._road.length;
  }

  getAwardTilePos(index: number): Point {
    return minus(this.positionOf(besideRoad(this._road[index])), BOARDS[this.level]._awardMapOffSet);
  }

  /** The last step leads to the server's cell, wherever the count would have ended. */
  diceMove(steps: number, cellId: number, onArrival: () => void): void {
    this.p_playerFalg.active = false;
    const pause = act.delay(_diceMoveInterval);
    // Reads the index when it runs, so one action can serve for all the plain steps, each going
    // one tile further and from the last tile back to 0.
    const step = act.call(() => this.stepTo((this._currentTiledNum + 1) % this._road.length));
    const lastStep = act.call(async () => {
      await this.stepTo(this.converServerTiledId(cellId - 1));
      this.p_playerFalg.active = true;
      onArrival();
    });
    // Three steps give two plain ones and the last, each after its own pause. For 1 or 0 only the
    // last step runs.
    this.node.run(act.sequence(...Array.from({ length: steps - 1 }, () => [pause, step]).flat(), pause, lastStep));
  }

  unlockCurretnTiled(): void {
    const { x, y } = this.p_playerNode;
    this.p_unLockAnim.node.position = { x, y };
    this.p_unLockAnim.play();
    this._unLockStartAry.forEach(async (star, index) => {
      star.position = { x: randomA2B(x - 5, x + 5), y: randomA2B(y - 5, y + 5) };
      star.active = true;
      // Each star takes 0.1 longer than the one before, from 0.7 up to 1.1 for the fifth, and the
      // landing of the first sets off the small map's animation.
      await star.perform(act.jumpTo(0.7 + 0.1 * index, STARS_LAND, 200, 1, ease.rateIn(3)));
      star.active = false;
      if (index === 0) events.emit(ConstantVals.RICHMAN_SMALLMAPANIMPLAY);
    });
    this._lockTiled.delete(this._currentTiledNum);
    this.setTile('lock', _GID.block, this._road[this._currentTiledNum]);
  }

  clearCurrentAwardTiled(): PlayGroundCell | undefined {
    const prop = this.p_awardNode.child(nameOf(besideRoad(this._road[this._currentTiledNum])));
    prop?.destroy();
    return prop ? this._awardTiledMap.get(this._currentTiledNum) : undefined;
  }

  async createAwardIcon(propId: number, count: number): Promise<void> {
    const icon = await this.spawnScript('fish/club/club_jiangli_dh', AwardItemAniScript);
    if (!icon) return;
    void BackpackManager.setSpriteFrameForItemId(this, propId, icon.iconSp);
    icon.cntLab.string = awardCountText(propId, count);
    icon.node.run(ICON_FLIGHT);
    this._rightAwardIconAry.push(icon.node);
  }

  private mark(cell: PlayGroundCell): void {
    const index = this.converServerTiledId(cell.cellId - 1);
    const tile = this._road[index];
    if (tile && cell.cellType === _tiledType.lock && !cell.awardDone) this._lockTiled.add(index);
    if (!tile || cell.cellType !== _tiledType.award) return;
    // A taken award still gets its tile and its entry here but no prop, and so it cannot be
    // credited again.
    this._awardTiledMap.set(index, cell);
    this.setTile('award', _GID.award, besideRoad(tile));
    if (cell.awardDone) return;
    const { node } = this.p_awardPrefab
      .instantiate()
      .component(RichManPropView)
      .hold({ id: cell.awardId, count: cell.awardCount });
    node.name = nameOf(besideRoad(tile));
    node.position = this.getAwardTilePos(index);
    this.p_awardNode.addChild(node);
  }

  private showLocks(): void {
    this.map.getLayer('lock').clear();
    for (const index of this._lockTiled) this.setTile('lock', _GID.lock, this._road[index]);
  }

  private setTile(layer: string, id: number, { row, column }: Tile): void {
    this.map.getLayer(layer).setTileGIDAt(id, column, row);
  }

  private positionOf(tile?: Tile): Point {
    if (!tile) return { x: 0, y: 0 };
    return minus(this.map.getLayer('road').getPositionAt(tile.column, tile.row), BOARDS[this.level]._mapOffSet);
  }

  private stepTo(index: number): Promise<void> {
    // Set before the move, so whatever runs during or after it reads the new place.
    this._currentTiledNum = index;
    this.p_playerAnim.play();
    return this.p_playerNode.perform(act.moveTo(_playerMoveTime, this.positionOf(this._road[index])));
  }
}
