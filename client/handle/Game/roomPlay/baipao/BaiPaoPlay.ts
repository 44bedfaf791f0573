/*
 * Shows the poker play's main page and keeps it current. It draws the detail that the view was
 * opened with, then asks for a new one, which redraws every part through the same `showDetail`.
 * After that only the day's feed is asked for on a timer. Hands are converted to the client's
 * values before they are drawn, because the tables of names and pictures are indexed by them. The
 * ranks in the page's red-point reply go out as an event, which the room's entrance keeps for its
 * own badge poll.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import type { FlopWinPointsDetailResp, FlopWinPokerTypeDesc, FlopWinTodayPokerType } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { fillChildren } from '../fillChildren';
import { HIDE_SURPRISE_GIFT, RANK_CHANGE_EVENT } from '../RoomPlayConfig';
import { BaiPaoViewConstantVals, CardsTypeToDisplay, FishTypeToDisplay, type Hand } from './BaiPaoConfig';
import { BaiPaoUtils } from './BaiPaoUtils';
import { CardList } from './CardList';
import { ranksOf, storedRanks } from './rankRequest';

const { MainLayer, RankLayer, RuleLayer } = BaiPaoViewConstantVals;
const FEED_SECONDS = 2;

/**
 * Changes the hands in place and returns the same array, so a list should pass through here once,
 * before it is drawn.
 */
function converted<T extends Hand>(hands: T[]): T[] {
  for (const hand of hands) BaiPaoUtils.transferCardsToClientUse(hand);
  return hands;
}

/** The poker's main view: the player's best hand, the day's feed and what each kind of hand pays. */
export class BaiPaoPlay extends WebsocketComponent {
  /** The hands' pictures, by `ClientCardsType`. */
  ClientCardType = bindAll(SpriteFrame);
  /**
   * Its rows need "cardList", "cardsType", "playerNameLabel", "killInfoLabel" and
   * "cardsRateLabel".
   */
  todayCardPrefab = bind(Prefab);
  todayCardTypeContent = bind(Node);
  /**
   * Its rows need "cardList", "cardType", "countLabel" and "rewardItemLayout/maxLabel".
   */
  cardTypeInfoPrefab = bind(Prefab);
  cardTypeInfoContent = bind(Node);
  rankRedPoint = bind(Node);
  surpriseGift = bind(Node);
  typeLabel = bind(Label);
  rankLabel = bind(Label);
  todayBestLabel = bind(Label);
  cardList = bind(CardList);

  set RankRedPoint(isShown: boolean) {
    this.rankRedPoint.active = isShown;
  }

  set SurpriseGift(isShown: boolean) {
    this.surpriseGift.active = isShown;
  }

  /**
   * Each listener is set before its request is sent, so that no reply can come unheard.
   */
  override onLoad(): void {
    this.showDetail(PopDataLayer.of(this, MainLayer).data);
    this.listen(CmdCode.FLOP_WIN_POINTS_DETAIL, buildProto.FlopWinPointsDetailResp, this.showDetail);
    this.sendGameMsg(CmdCode.FLOP_WIN_POINTS_DETAIL);

    this.listen(CmdCode.FLOP_WIN_POINTS_PAGE_RP, buildProto.FlopWinPageRpInfoResp, reply => {
      this.RankRedPoint = reply.rankRp !== 0;
      events.emit(RANK_CHANGE_EVENT, ranksOf(reply));
    });
    this.getRankRedPointInfo();
    this.listen(CmdCode.FLOP_WIN_POINTS_TODAY_POKER_TYPE, buildProto.FlopWinPointsTodayPokerTypeResp, feed =>
      this.setTodayCards(converted(feed.todayPokerTypes)),
    );
    this.schedule(() => this.sendGameMsg(CmdCode.FLOP_WIN_POINTS_TODAY_POKER_TYPE), FEED_SECONDS);
    PlatformAPI.instance.fixUIOnStart(MainLayer.name, this);
    // The event carries the new state, so false hides the gift and true shows it.
    events.on(HIDE_SURPRISE_GIFT, this.setSurGift, this);
  }

  setSurGift(isShown: boolean): void {
    this.SurpriseGift = isShown;
  }

  /**
   * The defaults are worked out at each call, so a call without arguments sends the ranks stored
   * at that moment.
   */
  getRankRedPointInfo(drank = storedRanks().drank, wrank = storedRanks().wrank): void {
    this.sendGameMsg(CmdCode.FLOP_WIN_POINTS_PAGE_RP, buildProto.FlopWinPageRpInfoReq, { drank, wrank });
  }

  setInfo({ pokers, pokerType, myRank, myMaxPoints }: FlopWinPointsDetailResp): void {
    // A type outside the table, such as -1 for no hand, shows the word for none.
    this.typeLabel.string = CardsTypeToDisplay[pokerType] ?? '无';
    // A negative rank is a lower bound: -100 shows as "100+", while 7 shows as "7".
    this.rankLabel.string = myRank < 0 ? `${-myRank}+` : String(myRank);
    this.todayBestLabel.string = String(myMaxPoints);
    this.cardList.setCards(pokers);
  }

  setTodayCards(hands: readonly FlopWinTodayPokerType[]): void {
    fillChildren(
      this.todayCardTypeContent,
      hands,
      () => this.todayCardPrefab.instantiate(),
      (row, hand) => {
        this.showHand(row, 'cardsType', hand);
        row.get('playerNameLabel', Label).string = hand.nickname;
        // A fish type without a name leaves the quotes empty.
        row.get('killInfoLabel', Label).string = `击杀 "${FishTypeToDisplay[hand.fishType] ?? ''}" 获得牌型`;
        row.get('cardsRateLabel', Label).string = `x${hand.count}`;
      },
    );
  }

  setCardTypeInfo(hands: readonly FlopWinPokerTypeDesc[]): void {
    fillChildren(
      this.cardTypeInfoContent,
      hands,
      () => this.cardTypeInfoPrefab.instantiate(),
      (row, hand) => {
        this.showHand(row, 'cardType', hand);
        row.get('countLabel', Label).string = hand.pointsRewardDesc;
        row.get('rewardItemLayout/maxLabel', Label).string = hand.scoreRewardDesc;
      },
    );
  }

  clickClose(): void {
    closeViews(MainLayer);
  }

  clickRank(): void {
    this.getRankRedPointInfo();
    open(RankLayer);
  }

  clickRule(): void {
    open(RuleLayer);
  }

  /**
   * The detail is itself a hand, the player's best, and carries two more lists of hands. All three
   * need converting before they are shown.
   */
  private showDetail(detail: FlopWinPointsDetailResp): void {
    BaiPaoUtils.transferCardsToClientUse(detail);
    this.setInfo(detail);
    this.setTodayCards(converted(detail.todayPokerTypes));
    this.setCardTypeInfo(converted(detail.pokerTypeDesc));
    this.SurpriseGift = detail.giftRp !== 0;
  }

  /**
   * The two kinds of row name their picture node differently, so the caller passes the name. A
   * type without a picture clears the sprite.
   */
  private showHand(row: Node, picture: string, { pokers, pokerType }: Hand): void {
    row.get('cardList', CardList).setCards(pokers);
    row.get(picture, Sprite).spriteFrame = this.ClientCardType[pokerType] ?? null;
  }
}
