/*
 * Sells packs that bring experience besides their goods. The page's data fill one panel for each
 * pack in the catalogue; a press on a panel's button goes through the purchase dialog to buy, and
 * the reply's awards and experience are shown together by showGains. A pack is known by its
 * position in the server's list, which links the panel, the click's argument and the purchase
 * request. Once no listed pack is on sale, the event's icons are taken away.
 */
import { amountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import {
  type Award,
  buildProto,
  CmdCode,
  type NewbieExpLibao,
  type NewbieExpLibaoPage,
  type TicketMallGoodsInfo,
} from '@game/common/proto';
import { bindAll, Button, events, Label, Node, RichText } from '@game/engine';
import { EventPage } from '../kit/EventPage';

const ACTIVITY_CODE = 451;
/**
 * Any other state greys the button, blocks it and shows the ygm node.
 */
const ON_SALE = 1;
const SCORE = ConstantVals.PROPDATA_LUCKYSCORE;

/** Packs for newcomers, which bring experience too. */
export class Activity451MainView extends EventPage<NewbieExpLibaoPage> {
  /**
   * Reached by the same index as the server's libaos, so the panels must stand in that order.
   */
  p_nodeAry = bindAll(Node);

  protected page = { cmdCode: CmdCode.NEWBIE_EXP_LIBAO_PAGE, resp: buildProto.NewbieExpLibaoPage };
  protected override present = (awards: readonly Award[], reply: unknown) =>
    showGains(awards, (reply as { i1: number }).i1);

  /**
   * The index arrives as text, as showButton has handed it over. Without data or an entry at that
   * place the press does nothing.
   */
  onGetGift(_event: unknown, index: string): void {
    const entry = this.data?.libaos[Number(index)];
    if (!entry) return;
    GameUtil.buyTicketPackageCustomSendMsg(entry.libaoId, SPECIALSHOPICONPATH.activity451, {
      page: this,
      // The page may be gone by the time the player confirms, and then nothing is bought.
      okCallBack: () => this.isValid && this.buy(Number(index)),
    });
  }

  protected initView({ libaos }: NewbieExpLibaoPage): void {
    // The filter also draws the panels, so it has to run through the whole list before the state
    // is looked at. A pack missing from the catalogue can't keep the icons alive, even if its
    // state says that it is on sale.
    const listed = libaos.filter((entry, index) => this.refrehInfo(entry, index));
    if (listed.some(({ state }) => state === ON_SALE)) return;
    // The first takes the room's icon away, the second the hall's.
    events.emit(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA, ACTIVITY_CODE);
    events.emit(ConstantVals.ACTIVITYICON_TIMEDOWN, ACTIVITY_CODE);
  }

  /** Tells whether the pack is in the catalogue. */
  private refrehInfo(entry: NewbieExpLibao, index: number): boolean {
    const pack = GameUtil.getGiftPackPropInfo(entry.libaoId);
    if (pack) {
      showContents(this.p_nodeAry[index], pack, entry.exp);
      this.showButton(this.p_nodeAry[index].get('getBtn', Button), entry, index);
    }
    return pack !== null;
  }

  private showButton(button: Button, { desc, state }: NewbieExpLibao, index: number): void {
    const isOnSale = state === ON_SALE;
    button.node.get('ly/lb', Label).string = desc;
    button.interactable = isOnSale;
    GameUtil.setButtonAllChilderGray(button.node, !isOnSale);
    button.node.get('ygm').active = !isOnSale;
    GameUtil.setButtonClickEvent<Activity451MainView>(button, this, 'onGetGift', `${index}`);
  }

  /**
   * The request carries the pack's position in the list, not its libaoId.
   */
  private buy(param: number): void {
    void this.play(
      request(CmdCode.NEWBIE_EXP_LIBAO_BUY, buildProto.CmGetAwardsResp, buildProto.CmOneIntParamReq, { param }),
    );
  }
}

function showContents(panel: Node, { awards, price }: TicketMallGoodsInfo, exp: number): void {
  // Coins have a label of their own and are left out of the icons; a pack without them shows 0.
  const score = awards.find(({ id }) => id === SCORE)?.count ?? 0;
  if (exp > 0)
    panel.get('awardLy/l1').getComponentsInChildren(AwardIconComponent)[0].AwardName = getNumStrKeepPointTwo(exp);
  GameUtil.setAwardIconComponent(
    panel.get('awardLy/l2').children,
    awards.filter(({ id }) => id !== SCORE),
  );
  panel.get('tips/ly/lb', RichText).string = `仅需<color=#e0302c>${price}</c>点券`;
  panel.get('ly/daoshou', Label).string = amountText(score);
}

/** The list of gains waits for its turn among the pop-ups, also when the view has closed meanwhile. */
function showGains(awards: readonly Award[], exp: number): void {
  const items = awards.map(({ id, count }): { id: number | string; cnt: number } => ({ id, cnt: count }));
  // Experience isn't among the reply's awards, so it joins the list as an extra entry with its own
  // picture and name.
  const experience = { id: `${ConstantVals.PROPDATA_451ACT_EXP}`, cnt: exp, img: 'fish/common1/exp', name: '经验' };
  GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.PROPPAY, () => {
    GameUtil.onShowAwardLayer([...items, experience], null, true);
    GameUtil.queryUserScore();
    GameUtil.sendQueryThinPackInfo();
  });
}
