/*
 * Fills a panel for each pack and keeps the id of the award chosen in it. A tap on the open slot
 * shows the choice view, which answers with an event that carries panel and slot, and the choice
 * is stored by panel. Buying without a choice leads to that same view. With one, payment comes
 * first and then the order, after which the slot is open again.
 */
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { isInTurn } from '@game/client/util/views/turns';
import {
  buildProto,
  CmdCode,
  type DragonChoice,
  type DragonLibaoPage,
  type TicketMallGoodsInfo,
} from '@game/common/proto';
import { bindAll, type ClickEvent, events, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { payWithCoupons } from '../kit/payWithCoupons';
import { Activity447Config } from './Activity447Data';

const PICTURE = SPECIALSHOPICONPATH.activity447;

/** Packs with one award that the player chooses. They are bought by a command of their own, without a confirmation. */
export class Activity447Gift extends EventPage<DragonLibaoPage> {
  p_node = bindAll(Node);

  protected page = { cmdCode: CmdCode.DRAGON_LIBAO_PAGE, resp: buildProto.DragonLibaoPage };

  /** Both by panel. */
  private _chooseIdAry: (number | undefined)[] = [];
  private _customNodeAry: Node[] = [];
  /** As the view for the choice shows them. A page that comes meanwhile may list fewer. */
  private shownChoices: readonly DragonChoice[] = [];

  override onLoad(): void {
    // Kept from the start because `initView` may move the node out of `bottomLy`, and this path
    // would then no longer find it.
    this._customNodeAry = this.p_node.map(panel => panel.get('bottomLy/custom'));
    events.on(Activity447Config.Event.GIFT447CUSTOMSELECT, this.notifyCustomSelect, this);
    super.onLoad();
  }

  onCustomAward({ target }: ClickEvent): void {
    // A target in none of the panels gives -1, for which `offerChoice` finds no pack and does
    // nothing.
    this.offerChoice(this.p_node.findIndex(panel => target.isInside(panel)));
  }

  protected initView({ lbInfo }: DragonLibaoPage): void {
    // Packs beyond the last panel are dropped. One without goods info leaves its panel as it was.
    lbInfo.slice(0, this.p_node.length).forEach(({ lbId, total, remain }, index) => {
      const [panel, custom] = [this.p_node[index], this._customNodeAry[index]];
      const pack = GameUtil.getGiftPackPropInfo(lbId);
      if (!pack) return;
      const [top, bottom] = [panel.get('topLy'), panel.get('bottomLy')];
      // The open slot is left out of the fixed awards, in whichever row it is now.
      // `setCustomAward` fills it.
      GameUtil.setAwardIconComponent(
        [...top.children, ...bottom.children].filter(cell => cell !== custom),
        pack.awards,
      );
      // With fewer than two fixed awards the open slot joins the upper row. The check on the
      // parent keeps a later page from adding it there again.
      if (pack.awards.length < 2 && custom.parent !== top) top.addChild(custom).y = 0;
      panel.get('title', Label).string = pack.name;
      // Bought out of allowed: a total of 5 with 3 remaining reads 2/5.
      panel.get('xiangou/lb', Label).string = `${total - remain}/${total}`;
      GameUtil.setBuyPackgeGiftBtnB(panel.get('btn'), pack.cid, {
        currentBuyCnt: total - remain,
        maxBuyCnt: total,
        img: PICTURE,
        call: () => this.buy(pack, index),
      });
    });
  }

  private offerChoice(panel: number): void {
    const chooseList = this.data?.lbInfo[panel]?.chooseList;
    if (!chooseList) return;
    this.shownChoices = chooseList;
    open(Activity447Config.SubView.GIFTCUSTOMTIPS, { type: panel, chooseList });
  }

  private notifyCustomSelect(panel: number, slot: number): void {
    // Looked up in the list that was shown, since the page may have been replaced while the view
    // was open. A slot outside it clears the choice.
    this.setCustomAward(panel, this.shownChoices[slot]);
  }

  /** Without a choice, the slot prompts for one again. */
  private setCustomAward(panel: number, choice?: DragonChoice): void {
    const custom = this._customNodeAry[panel];
    this._chooseIdAry[panel] = choice?.id;
    custom.get('btn').active = !choice;
    GameUtil.setAwardIconPrefixComponent([custom.get('award')], choice?.award ? [choice.award] : [], {
      showTips: false,
    });
  }

  private buy(pack: TicketMallGoodsInfo, panel: number): void {
    // The second touch of a double tap finds the choice spent.
    if (isInTurn(this)) return;
    // Compared with `undefined`, so that an id of 0 still counts as a choice.
    if (this._chooseIdAry[panel] === undefined) this.offerChoice(panel);
    else payWithCoupons(this, pack, PICTURE, () => this.sendBuyGift(pack.cid, panel));
  }

  private sendBuyGift(cid: string, panel: number): void {
    // Takes the id before `setCustomAward` clears it below, so the two steps can't change places.
    // The clearing doesn't wait for the reply, so each further purchase needs a new choice.
    const order = { lbId: Number(cid), chooseId: this._chooseIdAry[panel] };
    void this.play(
      request(CmdCode.DRAGON_BUY_LIBAO, buildProto.DragonLibaoBuyRes, buildProto.DragonLibaoBuyReq, order),
    );
    this.setCustomAward(panel);
  }
}
