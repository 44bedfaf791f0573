/*
 * Shows the offers of two boxes and plays a draw from them. Each offer's button carries its id and
 * box as one string, which `clickBuyGiftCb` takes apart to send the draw and to pick the box that
 * bursts. The turn gets the mask as its shield, the burst to show and the cards of the reply to
 * deal.
 */
import { awardCountText } from '@game/client/util/amountText';
import { request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { CardScene } from '@game/common/data/activity410';
import {
  buildProto,
  CmdCode,
  type WorldCup22AwardCardsResp,
  type WorldCup22DrawCardPage,
  type WorldCup22DrawItem,
} from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Node, Skeleton, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { playSound, WorldCupSubContentIndex, WorldCupSubMsgMap } from './Activity410data';
import { dealing } from './cards';

/**
 * The numbers match `bType` in the page and the second part of an offer's string; ADVANCED is 2.
 */
enum Box {
  PRIMARY = 1,
  ADVANCED,
}

/** How each box bursts, and how it rests afterwards. */
export const BOX_CLIPS = {
  [Box.PRIMARY]: { burst: 'bx_lv_bz', idle: 'bx_lv_idle' },
  [Box.ADVANCED]: { burst: 'bz_zi_bz', idle: 'bx_zi_idle' },
} as const;

/** The two boxes that cards are drawn from. */
export class Activity410Gift extends EventPage<WorldCup22DrawCardPage> {
  primaryGift = bind(Node);
  advancedGift = bind(Node);
  boxGreen = bind(Skeleton);
  boxPurple = bind(Skeleton);
  mask = bind(Node);
  cost = bind(Node);

  protected page = WorldCupSubMsgMap[WorldCupSubContentIndex.GIFT];
  protected override afterTurn = [CmdCode.WORLD_CIP22_DRAW_CARD_PAGE, CmdCode.WORLD_CUP22_PAGE];

  /** The data is the offer's id and its box, joined by "/". */
  clickBuyGiftCb({ target }: ClickEvent, offer: string): void {
    GameUtil.unMadClick(target);
    // `12/2` gives draw 12 from box 2.
    const [drawId, box] = offer.split('/').map(Number);
    const draw = request(
      CmdCode.WORLD_CUP22_GET_CARDS,
      buildProto.WorldCup22AwardCardsResp,
      buildProto.WorldCup22DrawCardReq,
      { drawId },
      // What is drawn are cards, which no backpack holds.
      { isOwn: ({ scene }) => scene === CardScene.DRAWN, awardsOf: () => [] },
    );
    void this.play(draw, {
      shield: this.mask,
      show: () => this.burst(box),
      ...dealing(({ awards }: WorldCup22AwardCardsResp) => awards),
    });
  }

  protected initView(page: WorldCup22DrawCardPage): void {
    this.initGiftView(page);
  }

  private initGiftView({ items, costItems }: WorldCup22DrawCardPage): void {
    for (const item of items) this.showOffer(item);
    // Sorted in a copy, so the page's own list keeps its order; lower ids come first.
    GameUtil.setAwardIconComponent(
      this.cost.children,
      [...costItems].sort((a, b) => a.id - b.id),
    );
  }

  private showOffer({ id, bType, drawTimes, costItems: [price] }: WorldCup22DrawItem): void {
    // A box type other than the two gives no panel, and an offer without a price is passed over as
    // well.
    const panel = { [Box.PRIMARY]: this.primaryGift, [Box.ADVANCED]: this.advancedGift }[bType];
    if (!panel || !price) return;
    // Ten draws use `btn_10`; any other number, such as 1 or 5, falls to `btn_1`.
    const button = panel.get(`btn_${drawTimes === 10 ? 10 : 1}`);
    button.get('area/award/cnt', Label).string = awardCountText(price.id, price.count);
    void BackpackManager.setSpriteFrameForItemId(this, price.id, button.get('area/award/icon', Sprite));
    GameUtil.setButtonClickEvent<Activity410Gift>(button.component(Button), this, 'clickBuyGiftCb', `${id}/${bType}`);
  }

  private async burst(box: Box): Promise<void> {
    this.refresh();
    const skeleton = box === Box.PRIMARY ? this.boxGreen : this.boxPurple;
    const { burst, idle } = BOX_CLIPS[box];
    playSound('box');
    // The idle clip loops in place of the burst, so it has to wait until the burst has ended or it
    // would cut it off.
    await skeleton.perform(burst);
    skeleton.setAnimation(0, idle, true);
  }
}
