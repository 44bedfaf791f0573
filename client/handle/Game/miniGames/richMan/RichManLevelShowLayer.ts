/*
 * Draws the state of the islands from the home page and turns touches into requests. setData keeps
 * the page, and later touches read the status, dice count and rule from it, so until it has come
 * each level counts as locked. Choosing an open island asks for its board, while a box whose award
 * is ready asks for that award; both go out as events that the parent layer answers.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { _awardType, _gameDoneMapId, _lockStatus } from '@game/common/data/diceBoards';
import type { PlayGroundHomeResp, PlayGroundMap } from '@game/common/proto';
import { Animation, bind, bindAll, type ClickEvent, events, Node, Prefab } from '@game/engine';
import { RichManPropView } from './RichManPropView';

const TIP_CELL_Y = 33;

/** The atlas of the five islands and the clearance award. Its arrays go by level index. */
export class RichManLevelShowLayer extends ResourceKeepComponent {
  p_currentFalgNode = bindAll(Node);
  p_lockNode = bindAll(Node);
  p_boxAwardNodeAry = bindAll(Node);
  p_boxAwardTipsNodeAry = bindAll(Node);
  p_boxAwardTipsLayoutAry = bindAll(Node);
  p_awardPre = bind(Prefab);
  p_clearanceAwardAnim = bind(Animation);
  /** A hint for a player who has not chosen a board yet. */
  p_hideNode = bind(Node);
  p_bookAnim = bind(Animation);
  p_maskNode = bind(Node);

  private _data?: PlayGroundHomeResp;

  override onLoad(): void {
    this.p_maskNode.active = false;
    this.p_bookAnim.setCompleteListener(() => (this.p_maskNode.active = false));
    events.emit(ConstantVals.RICHMAN_HOMEQUERY);
  }

  playBookAnimation(): void {
    this.p_maskNode.active = false;
    this.p_bookAnim.play();
  }

  setData(data: PlayGroundHomeResp): void {
    this._data = data;
    const current = data.userMapId - 1;
    data.mapList.forEach((map, place) => this.showLevel(map, place));
    // The last entry of the list is read as the clearance award, not as an island.
    if (data.mapList.at(-1)?.mapStatus === _lockStatus.unlockAward) this.p_clearanceAwardAnim.play();
    else this.p_clearanceAwardAnim.reset();
    // userMapId counts from 1: on map 3 only flag 2 is shown.
    this.p_currentFalgNode.forEach((flag, index) => (flag.active = index === current));
  }

  goToTask(): void {
    if (this._data && this._data.hasTask > 0) this.chooseLevel(this._data.userMapId - 1);
  }

  levelClick(_event: ClickEvent, level: string): void {
    this.chooseLevel(Number(level));
  }

  boxClick(event: ClickEvent, level: string): void {
    const index = Number(level);
    // Closes the other tips but leaves this one as it is, so the toggle below can still close it
    // on a second touch.
    this.awardTipsToucClick(event, level);
    const tip = this.p_boxAwardTipsNodeAry[index];
    if (this.statusOf(index) !== _lockStatus.unlockAward) tip.active = !tip.active;
    else if (index === _gameDoneMapId) this.chooseLevel(index);
    else events.emit(ConstantVals.RICHMAN_GETLEVELAWARD, { awardType: _awardType.levelAwardTypeId, mapId: index + 1 });
  }

  /** Hides every tip but one. */
  awardTipsToucClick(_event?: ClickEvent, keptLevel?: string): void {
    // The &&= can only close a tip, never open one. Without keptLevel no index matches, and all of
    // them close.
    this.p_boxAwardTipsNodeAry.forEach((tip, index) => (tip.active &&= String(index) === keptLevel));
  }

  private chooseLevel(index: number): void {
    this.awardTipsToucClick();
    const status = this.statusOf(index);
    const mapId = index + 1;
    if (status === _lockStatus.lock) return;
    if (index !== _gameDoneMapId) {
      this.p_hideNode.active = false;
      const query = { level: mapId, diceCount: this._data?.diceCount, rule: this._data?.playRule };
      events.emit(ConstantVals.RICHMAN_MAPINFOQUERY, query);
    } else if (status === _lockStatus.unlockAward) {
      events.emit(ConstantVals.RICHMAN_GETLEVELAWARD, { awardType: _awardType.clearanceAwardId, mapId });
    }
  }

  private statusOf(index: number): number {
    // Index 2 looks for mapId 3. A map that is not in the list counts as locked.
    return this._data?.mapList.find(({ mapId }) => mapId === index + 1)?.mapStatus ?? _lockStatus.lock;
  }

  private showLevel({ mapId, mapStatus, unlockAwards }: PlayGroundMap, place: number): void {
    // Tip and box go by the place in the list but the lock by mapId, so they match only while the
    // list runs in mapId order from 1.
    const [layout, box, lock] = [
      this.p_boxAwardTipsLayoutAry[place],
      this.p_boxAwardNodeAry[place],
      this.p_lockNode[mapId - 1],
    ];
    // setData runs for each home page, so the old cells go first, or the awards would pile up.
    for (const cell of layout?.children ?? []) cell.destroy();
    for (const award of layout ? unlockAwards : [])
      layout.addChild(this.p_awardPre.instantiate().component(RichManPropView).hold(award).node).y = TIP_CELL_Y;
    // An entry without a lock or a box ends here, with at most its tip filled.
    if (!lock || !box) return;

    lock.active = mapStatus === _lockStatus.lock;
    if (mapStatus === _lockStatus.unlockAward) box.getComponent(Animation)?.play();
    box.active = mapStatus !== _lockStatus.hasAward;
    if (box.parent) box.parent.active = box.active;
  }
}
