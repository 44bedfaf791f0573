/*
 * Shows the recipes, lets the player pick a kind and a count, and plays the cooking once the
 * server has made the dumplings. `_curIndex` names the picked kind, and `recipe` reads it from the
 * latest page, so selection, check and request agree. The make button opens the chooser, which
 * answers with `CHOOSE_COUNT`. `setChooseRes` then checks the materials again, sends the request
 * and hands `playSpine` to `play` as its show.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type MakeYuanXiaoPage, type YuanXiaoCost } from '@game/common/proto';
import { act, bind, type ClickEvent, events, Node, Skeleton, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity412Config, Activity412SubMsgMap, Activity412ViewEnum } from './Activity412Data';

const { CHOOSE_COUNT } = Activity412Config.event;

const SHORT = '材料不足';
/**
 * Shared by flight and spin, so that both end together.
 */
const FLIGHT_SECONDS = 2;
const FLY = act.moveBy(FLIGHT_SECONDS, { x: 300, y: 0 });
const SPIN = act.rotateBy(FLIGHT_SECONDS, 1440);

/** The kitchen: what each dumpling takes, and how it is made. */
export class Activity412MakeView extends EventPage<MakeYuanXiaoPage> {
  /** A button for each kind, with "icon", "name" and the mark "xz". */
  yxList = bind(Node);
  /** Hidden while a dumpling is made. */
  yxListView = bind(Node);
  resList = bind(Node);
  eff = bind(Skeleton);
  /** Its children spin while the dumpling flies out. */
  gl = bind(Node);
  resultTy = bind(Sprite);
  mask = bind(Node);

  protected page = Activity412SubMsgMap[Activity412ViewEnum.MAKE];
  protected override afterTurn = [CmdCode.XQYYNYX_MAKE_PAGE, CmdCode.XQYYNYX_MAIN_PAGE];

  private _curIndex = 0;

  /**
   * Undefined until the page has come, or when the picked place has no dumpling. Callers must
   * allow for that.
   */
  private get recipe() {
    return this.data?.yuXiaoInfo.at(this._curIndex);
  }

  override onLoad(): void {
    super.onLoad();
    events.on(CHOOSE_COUNT, this.setChooseRes, this);
  }

  override onEnable(): void {
    // Each opening starts with the first kind, while a page that arrives later keeps the current
    // one.
    this._curIndex = 0;
    this.rest();
  }

  clickTangYuanCb({ target }: ClickEvent): void {
    this.select(this.yxList.children.indexOf(target));
  }

  clickMakeCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (!this.recipe) return;
    // Asks about a single dumpling: if even one cannot be made, the chooser does not open.
    const { state, maxCount, propID } = this.getIsCanMake();
    if (state) open(ViewConstantVals.ACTIVITY_412_CHOOSE, { maxCount, propID });
    else tell(SHORT);
  }

  setChooseRes(count: number): void {
    if (!this.recipe) return;
    // The count is checked here too, because a view that emits it may know no maximum.
    if (!this.getIsCanMake(count).state) return tell(SHORT);
    const { id, cost } = this.recipe;
    // Shows the needs of the whole batch: 2 dumplings at 2 flour each, with 15 held, read "15~4".
    this.showTangYuanRes(cost, count);
    void this.play(
      request(CmdCode.XQYYNYX_MAKE_OPT, buildProto.MakeYuanXiaoResp, buildProto.MakeYuanXiaoReq, { id, count }),
      { show: () => this.playSpine() },
    );
  }

  protected initView({ yuXiaoInfo }: MakeYuanXiaoPage): void {
    this.yxList.children.forEach((slot, index) => {
      // A slot without a dumpling gets id 0, and its pictures are left as they are.
      const { itemId = 0 } = yuXiaoInfo.at(index) ?? {};
      const name = Activity412Config.YuanXiaoPropConfig[itemId];
      if (itemId) void BackpackManager.setSpriteFrameForItemId(this, itemId, slot.get('icon', Sprite));
      if (name) void this.loadSpriteFrame(name.url, slot.get('name', Sprite));
    });
    // Marks the kind again and redraws its materials with the new stock, so that a page that
    // follows the making does not jump to the first kind.
    this.select(this._curIndex);
  }

  private select(index: number): void {
    this._curIndex = index;
    if (this.recipe) this.showTangYuanRes(this.recipe.cost);
    this.yxList.children.forEach((slot, place) => (slot.get('xz').active = place === index));
  }

  private showTangYuanRes(cost: readonly YuanXiaoCost[], count = 1): void {
    this.resList.children.forEach((cell, index) => {
      // Cells beyond the recipe's last material get no id and the text "0~0".
      const { itemId, have = 0, need = 0 } = cost.at(index) ?? {};
      cell.component(AwardIconComponent).setIconCustomCount(itemId, `${have}~${need * count}`);
    });
  }

  /**
   * The scarcest material sets the maximum: 15 flour and 7 yam at 2 each allow 7 and 3, so 3
   * dumplings. `state` tells whether the stock covers the given count, while `maxCount` does not
   * depend on it.
   */
  private getIsCanMake(count = 1) {
    const { cost = [], itemId = 0 } = this.recipe ?? {};
    return {
      state: cost.every(({ have, need }) => have >= need * count),
      maxCount: Math.min(...cost.map(({ have, need }) => Math.floor(have / need))),
      propID: itemId,
    };
  }

  /** The pot boils, and what was made flies out of it. */
  private async playSpine(): Promise<void> {
    closeViews(ViewConstantVals.ACTIVITY_412_CHOOSE);
    const dumpling = this.resultTy.node;
    this.yxListView.active = false;
    this.mask.active = true;
    void BackpackManager.setSpriteFrameForItemId(this, this.recipe?.itemId ?? 0, this.resultTy);
    // The dumpling stays hidden until the boiling is over. The pot then idles in a loop during the
    // flight.
    await this.eff.perform('animation');
    this.eff.setAnimation(0, 'standby', true);
    // `FLY` moves by a distance, not to a place. Without putting `x` back, each dumpling would
    // start 300 further right than the last.
    const { x } = dumpling;
    dumpling.active = true;
    // The wheels are not waited for. Only the flight decides when the kitchen comes to rest.
    for (const wheel of this.gl.children) wheel.run(SPIN);
    await dumpling.perform(FLY);
    dumpling.x = x;
    this.rest();
  }

  /**
   * Runs after each show and also on enabling, so that neither mask nor dumpling stays from a show
   * that was cut short.
   */
  private rest(): void {
    this.resultTy.node.active = this.mask.active = false;
    this.yxListView.active = true;
    this.eff.setAnimation(0, 'standby', true);
  }
}
