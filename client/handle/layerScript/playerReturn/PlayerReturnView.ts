/*
 * Shows a returning player three awards with their progress, and lets him claim them or go where
 * they are earned. The server's page drives it all: start listens and asks, `show` keeps the page
 * in `mainInfo` and draws it, and after a claim the page is asked for again, so the buttons follow
 * the server's state. A payment closes the view and may bring it back later through the pop-up
 * queue.
 */
import { fishHereOrIn } from '@game/client/handle/layerScript/Activity/centre/taskRooms';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ask, inTurn } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { NAMES_BY_CODE as roomNameMap } from '@game/common/data/rooms';
import type { Award } from '@game/common/proto';
import { TaskState } from '@game/common/data/claims';
import { ReturnAward } from '@game/common/data/welcomeGifts';
import { buildProto, CmdCode, type OldUserReturnPageResp, wasSent } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, Prefab, ProgressBar, Sprite } from '@game/engine';
import { request } from '@game/client/util/Components/turn/request';
import { takeAwards } from '../award/credit';
import { showItemInfo } from '../bag/ItemInfoLayerScript';
import { ItemIconScript } from './ItemIconScript';

/** The daily, the recharge and the fish-score award. */
export enum ItmeType {
  /**
   * The values 0, 1 and 2 serve as indexes into the title, item and button lists, so their order
   * must match the prefab's.
   */
  ONE,
  TWO,
  THREE,
}

const GOAL_CELL_SCALE = 0.68;

/**
 * Caps both bar and label at the goal: 45 of 30 fills the bar and counts as 30. A goal of 0 counts
 * as reached, which also avoids dividing by zero.
 */
function showProgress(bar: ProgressBar, label: Label, current: number, goal: number): void {
  bar.node.active = true;
  bar.progress = current >= goal ? 1 : current / goal;
  label.string = `${Math.min(current, goal)}_${goal}`;
}

const askPage = () => ask(CmdCode.OLD_USER_RETURN_PAGE);

/** Welcomes a player who has been away for long with three awards. Its lists go by `ItmeType`. */
export class PlayerReturnView extends WebsocketComponent {
  lb_time = bind(Label);
  lb_title_list = bindAll(Label);
  spr_times = bind(Sprite);
  lb_left_times = bind(Label);
  lay_item_list = bindAll(Node);
  progress_cz = bind(ProgressBar);
  lb_progress_cz = bind(Label);
  progress_yf = bind(ProgressBar);
  lb_progress_yf = bind(Label);
  /** The first is the daily award's not-yet face, "btn_mrlq". */
  btn_go_list = bindAll(Node);
  btn_lq_list = bindAll(Node);
  btn_ylq_list = bindAll(Node);
  itemIcon = bind(Prefab);
  itemInfo = bind(Prefab);

  private mainInfo?: OldUserReturnPageResp;

  override start(): void {
    events.once(ConstantVals.PAY_SUCCESS, this.onPaid, this);
    events.on(ConstantVals.SHOWACT11PROPINFO, this.itemInfoShow, this);
    this.listen(CmdCode.OLD_USER_RETURN_PAGE, buildProto.OldUserReturnPageResp, this.show);
    askPage();
  }

  /**
   * The type comes as a string from the button and is compared as a number. Whatever is not the
   * recharge award leads to fishing.
   */
  onBtnGo(_: ClickEvent, type: string): void {
    if (Number(type) === ReturnAward.RECHARGE) this.goToMall();
    else this.goFishing();
  }

  onBtnLq(_: ClickEvent, type: string): void {
    const receiveAwardType = Number(type);
    const claim = request(
      CmdCode.OLD_USER_RETURN_RECEIVE_AWARD,
      buildProto.ReceiveAwardResp,
      buildProto.ReceiveAwardReq,
      { receiveAwardType },
    );
    void playTurn(this, claim, {
      // Only result 0 hands out awards; with any other result nothing is credited here.
      present(awards, { receiveAwardResult }) {
        // The pop-up queue may not have begun yet, so the pop-up neither waits for it nor unlocks it.
        if (receiveAwardResult === 0) takeAwards(awards);
      },
      refresh: askPage,
    });
  }

  onBtnClose(): void {
    PopDataLayer.of(this).close();
  }

  itemInfoShow({ id }: { id: number }): void {
    showItemInfo(this.node, this.itemInfo, id);
  }

  /**
   * Closes the view for the payment's own results. When the player has seen those, it shows what he has earned here.
   */
  private onPaid(): void {
    this.onBtnClose();
    // `mainInfo` still holds the last page shown. The view comes back only if the recharge award
    // was unfinished on it, as this payment may then have earned it. If no page ever came, it
    // stays closed.
    if (this.mainInfo?.rechargeAwardReceiveStatus !== TaskState.Unfinished) return;
    inTurn(POPVIEW_MESSAGE_LIST_ENUM.CALLBACKACT, () => PopLayerManger.popView(ViewConstantVals.PLAYERRETURN), true);
  }

  private show(page: OldUserReturnPageResp): void {
    this.mainInfo = page;
    this.lb_time.string = page.timeStr;
    // The count needs both fields, so a page that lacks either leaves it as it was. With 7 days
    // and 1 received it shows 6.
    if (wasSent(page, 'hasReceivedCount') && wasSent(page, 'continueAwardDays')) {
      this.spr_times.node.active = true;
      this.lb_left_times.string = String(page.continueAwardDays - page.hasReceivedCount);
    }
    this.lb_title_list[ItmeType.TWO].string = page.rechargeAwardTitle;
    this.lb_title_list[ItmeType.THREE].string = page.fishScoreAwardTitle;
    showProgress(this.progress_cz, this.lb_progress_cz, page.currentChargeCount, page.needChargeCount);
    // One rate enlarges both numbers, so the bar's fill stays the same and only the label grows:
    // at a rate of 100, a goal of 500,000 reads 50,000,000.
    const rate = PropmultManager.getLabelOrRichTextMult(this.lb_title_list[ItmeType.THREE]);
    showProgress(this.progress_yf, this.lb_progress_yf, page.currentFishScore * rate, page.needTotalFishScore * rate);
    this.showAward(ItmeType.ONE, page.dailyAwards, page.dailyAwardReceiveStatus);
    this.showAward(ItmeType.TWO, page.rechargeAwards, page.rechargeAwardReceiveStatus);
    this.showAward(ItmeType.THREE, page.fishScoreAwards, page.fishScoreAwardReceiveStatus);
  }

  private showAward(kind: ItmeType, awards: readonly Award[], status: number): void {
    const row = this.lay_item_list[kind];
    // The page comes again after a claim, and without this the icons would pile up.
    row.destroyAllChildren();
    for (const award of awards) {
      const cell = row.addChild(this.itemIcon.instantiate());
      cell.scale = kind === ItmeType.ONE ? 1 : GOAL_CELL_SCALE;
      cell.component(ItemIconScript).setData(award);
    }
    // The three faces exclude one another, as each stands for a different status. A status that is
    // none of these hides them all.
    this.btn_go_list[kind].active = status === TaskState.Unfinished;
    this.btn_lq_list[kind].active = status === TaskState.Collectable;
    this.btn_ylq_list[kind].active = status === TaskState.Collected;
  }

  private goToMall(): void {
    GameUtil.openTopUp({ offersFirstCharge: true });
  }

  private goFishing(): void {
    // Without a page the code falls back to 0. A code that has no name ends the press without
    // effect.
    const name = roomNameMap.get(this.mainInfo?.recommendRoomType ?? 0);
    // Checked before closing, so a player who cannot enter the room keeps this view open.
    if (!name || !GameUtil.getRoomInfoForName(name)) return;
    PopDataLayer.of(this, ViewConstantVals.PLAYERRETURN).close(true);
    fishHereOrIn(name);
  }
}
