/*
 * Shows a card list in two halves, with ways to open boxes, claim a card, claim the end award and
 * reach the card exchange. A page reply goes through `initView`, which draws the rows and the
 * counters; choosing a half runs `initView` again on the reply already held, with no new request.
 * Boxes and claims go out through `play`, while `rowsOf` and `showRow` give the base class its
 * rows and their look.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals, GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { YouMingAwardGetType } from '@game/common/data/activity336';
import { props } from '@game/common/props/activity336';
import { buildProto, CmdCode, type YouMingCard, type YouMingTuJianPageResp } from '@game/common/proto';
import { Animation, bind, type ClickEvent, Label, type Node, Sprite } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { HalfTabs } from './HalfTabs';
import { MONSTERS } from './monsters';
import {
  claimOf,
  YouMiingShengDiSubMsgMap,
  YouMingShengDiConstanVals,
  YouMingShengDiSubContentIndex,
} from './YouMingShengDiConstanVals';

const { ExchangeLayer, MonsterPath } = YouMingShengDiConstanVals;
const { KLJ, WWC, YLJ } = GameTaskCommonState;

/**
 * Card ids start at 1 and `MONSTERS` at 0, so card 1 takes the name `MONSTERS[0]`.
 */
const awardItemOf = (cardId: number) => ({
  id: `${ConstantVals.PROPDATA_336MONSTER}${cardId}`,
  cnt: 1,
  img: MonsterPath(cardId),
  name: MONSTERS[cardId - 1],
});

/** The book of monster cards, which boxes hold. */
export class YouMingCollect extends ListPage<YouMingTuJianPageResp, YouMingCard> {
  halves = bind(HalfTabs);
  p_myPropCount = bind(Label);
  p_drawNeedCount = bind(Label);
  p_currentLb = bind(Label);
  p_showAwardPanel = bind(ShowAwardPanel);

  protected page = YouMiingShengDiSubMsgMap[YouMingShengDiSubContentIndex.Collect];
  /**
   * The main page is listed beside the book because its reply carries the `rpList` that sets the
   * red points of the tabs.
   */
  protected override afterTurn = [CmdCode.YOU_MING_TU_JIAN_PAGE, CmdCode.YOU_MING_MAIN_PAGE];

  override onLoad(): void {
    super.onLoad();
    // The first half is chosen at once, which can be before a page has arrived, so nothing is
    // drawn without `data`.
    this.halves.listen(() => this.data && this.initView(this.data));
  }

  /** Opens so many boxes. Whether the keys suffice for all is the server's to say. */
  onClickDraw(_event: unknown, boxCount: string): void {
    if (!this.data) return;
    const { myPropCount: held, drawNeedCount: count } = this.data;
    const body = { boxCount: Number(boxCount) };
    const boxes = request(CmdCode.YOU_MING_TU_JIAN_BOX, buildProto.YouMingBoxResp, buildProto.YouMingBoxReq, body);
    // The cost is the need as the page gives it, not multiplied by `boxCount`: with a need of 1, a
    // touch for ten boxes still passes 1.
    void this.play(boxes, {
      cost: { id: props.KEY.id, count, held },
      present: (_awards, { cardList }) => GameUtil.onShowAwardLayer(cardList.map(awardItemOf)),
    });
  }

  onClickExchange(): void {
    if (this.data) open(ExchangeLayer, { data: this.data.exList, type: YouMingAwardGetType.collectExchange });
  }

  /**
   * Claims the end award when it is ready; in any other state the same touch just shows what the
   * award holds.
   */
  onClickBigAward(): void {
    if (!this.data) return;
    if (this.data.finalStatus === KLJ) return void this.play(claimOf(YouMingAwardGetType.collectEndAward, 0));
    this.p_showAwardPanel.setData(this.data.finalAward);
    this.p_showAwardPanel.onClickShow();
  }

  onItemClick(event: ClickEvent): void {
    const { status, cardId } = this.rowAt(event);
    if (status === KLJ) void this.play(claimOf(YouMingAwardGetType.collectGetOne, cardId));
  }

  /**
   * Both halves go to `pick`, though one comes back, because it also sets the dot of each half.
   */
  protected rowsOf({ tag1, tag2 }: YouMingTuJianPageResp) {
    return this.halves.pick(tag1, tag2);
  }

  protected override initView(data: YouMingTuJianPageResp): void {
    super.initView(data);
    const { tag1, tag2, myPropCount, drawNeedCount, finalStatus } = data;
    const cards = [...tag1, ...tag2];
    this.p_myPropCount.string = `x${myPropCount}`;
    this.p_drawNeedCount.string = `x${drawNeedCount}`;
    // Counts over both halves, and a card counts once claimed: with 3 claimed and 2 claimable of
    // 16, the label reads 3/16.
    this.p_currentLb.string = `${cards.filter(({ status }) => status === YLJ).length}/${cards.length}`;
    const clip = finalStatus === KLJ ? 'claimable' : 'normal';
    const casket = this.node.component(Animation);
    // This runs on every page and tab change, so a clip that is already playing is left alone
    // rather than begun again.
    if (!casket.isPlaying(clip)) casket.play(clip);
  }

  protected showRow(node: Node, { cardId, status, awards }: YouMingCard): void {
    // The row shows the first award; the check keeps `awards[0]` from being read on an empty list.
    if (awards.length > 0) {
      node.get('ly/lb', Label).string = `x${awardCountText(awards[0].id, awards[0].count)}`;
      void BackpackManager.setSpriteFrameForItemId(this, awards[0].id, node.get('ly/sp', Sprite));
    }
    void this.loadSpriteFrame(MonsterPath(cardId), node.get('icon', Sprite));
    // The lock, `ylq` and `klq` each follow a different status, so at most one of them is on.
    node.get('icon/lock').active = status === WWC;
    node.get('title', Label).string = MONSTERS[cardId - 1];
    node.get('ylq').active = status === YLJ;
    node.get('klq').active = status === KLJ;
  }
}
