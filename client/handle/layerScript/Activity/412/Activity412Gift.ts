/*
 * Sells packs for coupons, each with one material that the player picks in a pop-up. A press on a
 * slot opens the chooser with that pack's materials, the chooser answers with `SELECT_RES`, and
 * the choice is stored by slot until `buy` sends its id. Slots follow the order of `packsOf`, not
 * that of the reply, so packs must be looked up through `packInSlot`.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import {
  type Award,
  buildProto,
  CmdCode,
  type TicketMallGoodsInfo,
  type YuanXiaoLibao,
  type YuanXiaoLibaoPage,
} from '@game/common/proto';
import { type ClickEvent, events, Label, Sprite } from '@game/engine';
import { PackRowPage } from '../kit/PackRowPage';
import { Activity412Config, Activity412SubMsgMap, Activity412ViewEnum } from './Activity412Data';

/** Packs that each bring a material of the player's choice too. */
export class Activity412Gift extends PackRowPage<YuanXiaoLibaoPage> {
  protected page = Activity412SubMsgMap[Activity412ViewEnum.GIFT];
  protected override afterTurn = [CmdCode.XQYYNYX_LIBAO_PAGE, CmdCode.XQYYNYX_MAIN_PAGE];

  /** The chosen material, by slot. A page that comes anew, as after the purchase of coupons, keeps it. */
  private _customRes: (Award | undefined)[] = [];
  /**
   * Remembers for which slot the chooser was opened, since `SELECT_RES` carries only a row number.
   */
  private _currentGiftIndex = 0;

  override onLoad(): void {
    super.onLoad();
    events.on(Activity412Config.event.SELECT_RES, this.setSelectRes, this);
  }

  clickSelectRes({ target }: ClickEvent): void {
    this._currentGiftIndex = this.slots.findIndex(slot => target.isInside(slot));
    const pack = this.packInSlot(this._currentGiftIndex);
    if (pack) open(ViewConstantVals.ACTIVITY_412_SELECT, pack.select);
  }

  setSelectRes(row: number): void {
    // The row counts within the same `select` list that was handed to the chooser, so its order
    // must not change in between.
    const choice = this.packInSlot(this._currentGiftIndex)?.select.at(row);
    if (choice) this.showChoice(this._currentGiftIndex, choice);
  }

  /** The last pack comes first. */
  protected packsOf({ libaoInfo }: YuanXiaoLibaoPage): YuanXiaoLibao[] {
    // For packs A, B, C the slots show C, A, B. Both slices copy, so the reply keeps its order,
    // and an empty list stays empty.
    return [...libaoInfo.slice(-1), ...libaoInfo.slice(0, -1)];
  }

  protected limitText({ limit, bought }: YuanXiaoLibao) {
    // Writes what is left: a limit of 3 with 1 bought gives 2, and the result never falls below 0.
    return `${Math.max(0, limit - bought)}次`;
  }

  protected override showSlot(slot: number, pack: TicketMallGoodsInfo, entry: YuanXiaoLibao): void {
    super.showSlot(slot, pack, entry);
    // Drawn again from the stored choice, so that a new page does not bring back the prompt while
    // a material is still chosen.
    this.showChoice(slot, this._customRes[slot]);
  }

  protected override buy({ libaoId }: YuanXiaoLibao, slot: number): void {
    const select = this._customRes[slot]?.id;
    const price = GameUtil.getGiftPackPropInfo(libaoId)?.price ?? 0;
    // Leaves before `play`, so without a material neither the price is checked nor a purchase
    // begun.
    if (select === undefined) return tell('请先选择一种材料');
    void this.play(
      request(CmdCode.XQYYNYX_LIBAO_BUY, buildProto.BuyYuanXiaoLibaoResp, buildProto.BuyYuanXiaoLibaoReq, {
        libaoId,
        select,
      }),
      {
        cost: {
          id: PropId.TICKET,
          count: price,
          held: GameUtil.userInfo.giftCount,
          onShort: () => GameUtil.ticketInsufficientTips(),
        },
      },
    ).then(reply => {
      // Forgets the choices of all slots, not just of the one sold. Without a reply they stay, and
      // the player can press again after getting coupons. The slots change on screen once they are
      // next drawn.
      if (reply) this._customRes = [];
    });
  }

  private packInSlot(slot: number): YuanXiaoLibao | undefined {
    // Undefined before the first page has come, and for a slot beyond the last pack.
    return this.data && this.packsOf(this.data).at(slot);
  }

  /** Without a choice, the slot prompts for one. */
  private showChoice(slot: number, choice?: Award): void {
    this._customRes[slot] = choice;
    const [plus, custom] = ['add', 'custom'].map(name => this.slots[slot].get(`add/${name}`));
    plus.active = !choice;
    custom.active = choice !== undefined;
    if (!choice) return;
    void BackpackManager.setSpriteFrameForItemId(this, choice.id, custom.get('icon', Sprite));
    custom.get('cnt', Label).string = awardCountText(choice.id, choice.count);
  }
}
