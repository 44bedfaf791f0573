/*
 * Runs the collecting page, from the server's page message through selection to composing. A page
 * arrives after `start` or a finished turn, and `showPage` stores it before it refreshes both
 * lists, since their render methods read `mainInfo` and the current selections. Pressing compose
 * opens either the error view or the view that asks for a count. The latter answers with the event
 * COLLECT_COMPOSE_REQ, which leads to `compose`, and its turn ends by asking for a new page.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type CollectComposeResp,
  type CollectMainPage,
  type CollectTarget,
} from '@game/common/proto';
import { bind, type ClickEvent, events, Label, List, Node, Prefab } from '@game/engine';
import { takeAwards } from '../award/credit';
import { _GO_ROOM_ID_LIMIT, CollectedErrorType, RoomName } from './collectData';
import { CollectItemScript } from './CollectItemScript';

/**
 * Compared with `leftComposeCount`: 0 means that no composition is left, while -1 passes the limit
 * check in `onClickBtnCompose`.
 */
const UNLIMITED = -1;

const askPage = () => ask(CmdCode.COLLECT_PAGE);
/**
 * An answer without success 1 yields an empty list, so a refused composition has no awards to
 * present.
 */
const madeBy = ({ success, itemId, composeCount }: CollectComposeResp) =>
  success === 1 ? [{ id: itemId, count: composeCount }] : [];

/** Materials that are caught in the rooms, and the props that they are composed into. */
export class CollectFightView extends WebsocketComponent {
  /** The materials, the targets, and what the selected target needs. */
  sv1 = bind(List);
  sv2 = bind(List);
  sv3 = bind(Node);
  need_item = bind(Prefab);
  lb_time = bind(Label);
  lb_tips = bind(Label);
  btn_get = bind(Node);

  private mainInfo?: CollectMainPage;
  private selectRewardInfo?: CollectTarget;
  private selectedMaterial = 0;

  override onLoad(): void {
    this.listen(CmdCode.COLLECT_PAGE, buildProto.CollectMainPage, this.showPage);
    events.on(ConstantVals.COLLECT_COMPOSE_REQ, this.compose, this);
    events.on('collect_select_item', this.selectMaterial, this);
  }

  override start(): void {
    askPage();
    this.btn_get.active = GameUtil.canRaiseVip();
  }

  renderMaterial(cell: Node, index: number): void {
    if (this.mainInfo)
      cell.component(CollectItemScript).show(this.mainInfo.leftItemList[index], index === this.selectedMaterial);
  }

  renderTarget(cell: Node, index: number): void {
    const target = this.mainInfo?.composeList[index];
    if (!target) return;
    const left = target.leftComposeCount;
    cell.get('award', AwardIconComponent).setIconCustomCount(target.itemId, '');
    cell.get('name', Label).string = BackpackManager.getPropNameForId(target.itemId);
    cell.get('times', Label).string = left === UNLIMITED ? '(不限合成次数)' : `(可合成${left}次)`;
    // Selection is compared by object, not by id, so `selectRewardInfo` must be an element of the
    // current page's `composeList`.
    cell.get('select').active = target === this.selectRewardInfo;
  }

  onClickMaterial({ target }: ClickEvent): void {
    events.emit('collect_select_item', this.sv1.indexOf(target));
  }

  onClickGoto({ target }: ClickEvent): void {
    const roomId = this.mainInfo?.leftItemList[this.sv1.indexOf(target)].gameRoom ?? 0;
    // The argument is the position of the id among the keys of `RoomName`, counted from 1: the
    // second key gives 2. An unknown id gives -1 + 1 = 0, which is raised to 1, and ids above the
    // limit go to 1 as well.
    GameUtil.gotoRoom(roomId > _GO_ROOM_ID_LIMIT ? 1 : Math.max(1, [...RoomName.keys()].indexOf(roomId) + 1));
  }

  onClickTarget({ target }: ClickEvent): void {
    this.selectTarget(this.mainInfo?.composeList[this.sv2.indexOf(target)]);
  }

  /**
   * The limit is checked before the materials, so a target with no compositions left reports that
   * even if materials lack too. Only the first lacking material counts: with 22/3 and 0/2 it is
   * the second, and its room goes along to the error view.
   */
  onClickBtnCompose(): void {
    const target = this.selectRewardInfo;
    if (!target) return;
    const lacking = target.materialList.find(({ needCount, getCount }) => needCount > getCount);
    const { NO_VIP, NO_TIMES, NO_NEED } = CollectedErrorType;
    if (target.leftComposeCount === 0)
      return open(ViewConstantVals.COLLECTTIPSERRORVIEW, { errType: GameUtil.canRaiseVip() ? NO_VIP : NO_TIMES });
    if (!lacking) return open(ViewConstantVals.COLLECTTIPSVIEW, target);
    const roomId = this.mainInfo?.leftItemList.findLast(({ itemId }) => itemId === lacking.itemId)?.gameRoom;
    open(ViewConstantVals.COLLECTTIPSERRORVIEW, { errType: NO_NEED, roomId });
  }

  onClickBtnGet(): void {
    GameUtil.openTopUp({ offersFirstCharge: true });
    this.onClickClose();
  }

  onClickBtnRule(): void {
    open(ViewConstantVals.COLLECTRULEVIEW, { strRule: this.mainInfo?.playRule ?? '' });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  /** Each composition brings a new page, and the next must not spend materials on something else. */
  private showPage(page: CollectMainPage): void {
    // Looks the old selection up again by id, because the new page holds new objects. On the first
    // page nothing is selected, so nothing matches and the first target is taken; with an empty
    // `composeList` the selection becomes undefined and `sv3` stays empty.
    const target = page.composeList.find(({ itemId }) => itemId === this.selectRewardInfo?.itemId);
    this.mainInfo = page;
    this.lb_tips.string = page.tips;
    this.lb_time.string = page.actTimeStr;
    this.selectMaterial(this.selectedMaterial);
    this.selectTarget(target ?? page.composeList[0]);
  }

  private selectMaterial(index: number): void {
    this.selectedMaterial = index;
    // The highlight itself is painted in `renderMaterial`, which reads `selectedMaterial`;
    // therefore the index is stored first.
    this.sv1.numItems = this.mainInfo?.leftItemList.length ?? 0;
  }

  private selectTarget(target?: CollectTarget): void {
    this.selectRewardInfo = target;
    this.sv2.numItems = this.mainInfo?.composeList.length ?? 0;
    for (const cell of this.sv3.children) cell.destroy();
    for (const { itemId, getCount, needCount } of target?.materialList ?? [])
      this.sv3
        .addChild(this.need_item.instantiate())
        .component(AwardIconComponent)
        .setIconCustomCount(itemId, `${getCount}/${needCount}`);
  }

  /**
   * Reached through the event from `CollectTipsView`, which has already checked the count against
   * `canComposeCount`.
   */
  private compose({ itemId, count }: { itemId: number; count: number }): void {
    const order = request(
      CmdCode.COLLECT_COMPOSE,
      buildProto.CollectComposeResp,
      buildProto.CollectComposeReq,
      { itemId, composeCount: count },
      { awardsOf: madeBy },
    );
    void playTurn(this, order, { present: awards => takeAwards(awards), refresh: askPage });
  }
}
