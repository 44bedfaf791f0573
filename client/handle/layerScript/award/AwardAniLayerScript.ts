/*
 * Shows the props of an opened package in a grid and sends each one home by its own timed flight.
 * The usable ones are queued in AwardShowManager at the start, and the offer to use them opens
 * only after the last flight has ended and this view has closed. The flights run side by side, so
 * their waits alone set the order in which cells come and go.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { isInRoom } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, bind, events, Node, type Point, Prefab } from '@game/engine';
import { featureOf } from '../bag/featureOf';
import { AwardItemAniScript } from './AwardItemAniScript';
import type { Gain } from './awardLists';
import { AwardShowManager } from './AwardShowManager';

const PER_ROW = 5;
const STEP = { x: 180, y: 160 };
const BEAT_SECONDS = 0.2;
const USABLE_TYPES = new Set([0, 1, 2, 6, 9, 10, 11, 12]);

/**
 * Centres a row by its number of cells, up to five. Two props stand at x -90 and 90 with y 0. With
 * seven, the first row runs from -360 to 360 at y 160, and index 6 lands at -180 and 0.
 */
function placeOf(index: number, count: number): Point {
  const left = (-(Math.min(count, PER_ROW) - 1) * STEP.x) / 2;
  const top = count > PER_ROW ? STEP.y : 0;
  return { x: left + (index % PER_ROW) * STEP.x, y: top - Math.floor(index / PER_ROW) * STEP.y };
}

/**
 * Props that featureOf knows are left out, even if they are marked as usable.
 */
function isUsable({ id }: Gain): boolean {
  const { nCanuse, nItemType } = BackpackManager.getItemInfoForID(id);
  return nCanuse === 1 && USABLE_TYPES.has(nItemType) && !featureOf(id);
}

/** Lays a package's props out, flies them home one by one, and then has the usable ones offered. */
export class AwardAniLayerScript extends ResourceKeepComponent {
  itemNode = bind(Node);
  itemPre = bind(Prefab);
  bagNode = bind(Node);
  paoTaiNode = bind(Node);

  override async start(): Promise<void> {
    const view = PopDataLayer.of(this, ViewConstantVals.AWARDANI);
    const items = view.data ?? [];
    for (const { id, cnt } of items.filter(isUsable)) AwardShowManager.setUseArray(id, cnt);
    // An empty list resolves at once, so the view closes without a show.
    await Promise.all(items.map((item, index) => this.fly(item, index, items.length)));
    view.close();
    AwardShowManager.showUseAwardTips();
  }

  override onDestroy(): void {
    // Sent on destruction, so it goes out however the view was closed.
    if (MySdk.ins.getIsQzone()) events.emit(ConstantVals.AWARDANIMPLAYOVER);
  }

  /** The background takes the touches, and they don't shorten the show. */
  onClickBG(): void {}

  private async fly({ id, cnt }: Gain, index: number, count: number): Promise<void> {
    await this.wait(BEAT_SECONDS * index);
    const cell = this.itemNode.addChild(this.itemPre.instantiate());
    const { iconSp, cntLab } = cell.component(AwardItemAniScript);
    // Not awaited: a slow icon must not shift the timing of its cell.
    void BackpackManager.setSpriteFrameForItemId(this, id, iconSp);
    cntLab.string = awardCountText(id, cnt);
    cell.position = placeOf(index, count);
    // The first cell waits until all are out. Of three, it comes at 0 s and leaves at 1.9 s, while
    // the last comes at 0.4 s and leaves at 2.5 s, so they depart 0.3 s apart.
    await this.wait(BEAT_SECONDS * (count + 1) + 1 + 0.1 * (index + 1));
    const home = isInRoom() ? this.paoTaiNode : this.bagNode;
    await cell.perform(act.parallel(act.moveTo(BEAT_SECONDS, home.position), act.scaleTo(BEAT_SECONDS, 0)));
  }
}
