/*
 * Shows the card on one position and the list of cards that can go there or be fed to it.
 * `requestPlayerInfoByPos` asks for the page, and `initView` stores it and rebuilds the list, bars
 * and buttons from it. What a click on a listed player card does depends on the page: with a card
 * on the position it marks food, without one it sets the card on. Marks are kept by id in `marked`
 * until an upgrade sends them; a change of position or a reload clears them.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { singles } from '@game/client/util/pure/singles';
import { open } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { TOP_LEVEL } from '@game/common/data/footballCards';
import { type Award, buildProto, CmdCode, type WorldCup22Card, type WorldCup22PlayerPage } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Handler, Label, List, Node, ProgressBar } from '@game/engine';
import {
  Activity410Config,
  cardOption,
  CardOption,
  FootBallErCardConfig,
  FootBallErConfig,
  FootBallErTypeEnum,
  isUniversal,
  PlayerCardUtils,
  WorldCupQualityEnum,
} from './Activity410data';
import { askForCards, showSmallCard } from './cards';

export const ChangeButton = { CLOSE: '1', POSITIONS: '2', UPGRADE: '3', CHOOSE: '4', BREAK_THROUGH: '5' } as const;

const FULL = '已满级';
const FULL_EXP = '经验已满';

const isSuper = ({ quality }: WorldCup22Card) => quality === WorldCupQualityEnum.SUPER;
/** Two of them make an SSR card. */
const isTop = (card: WorldCup22Card) => isSuper(card) && card.level === TOP_LEVEL;

/** A card of the list. */
interface Choice {
  /** A universal card gets one here, since the server only counts them. */
  cardId: string;
  card: WorldCup22Card;
}

/** One position of the team: sets a card on it or takes it off, and feeds it other cards. */
export class Activity410ChangePlayer extends WebsocketComponent {
  posList = bind(Node);
  playerInfoNode = bind(Node);
  lv = bind(Label);
  showName = bind(Label);
  exp = bind(Label);
  playerList = bind(List);
  /** Tells that the list is empty. */
  nothing = bind(Node);
  /** What the card would have after the meal, above what it has. */
  progressBar1 = bind(ProgressBar);
  progressBar2 = bind(ProgressBar);
  posOptions = bind(Node);
  upLv = bind(Button);
  showPlayer = bind(Node);

  private position: number = FootBallErTypeEnum.MENJIANG;
  private page?: WorldCup22PlayerPage;
  private choices: readonly Choice[] = [];
  /** The ids of the cards that are to be fed. */
  private readonly marked = new Set<string>();
  private breakthroughList: readonly WorldCup22Card[] = [];

  set ShowName(position: number) {
    this.showName.string = FootBallErConfig[position]?.name ?? 'Error';
  }

  set UpLvState(isOn: boolean) {
    this.upLv.interactable = isOn;
  }

  override onLoad(): void {
    this.position = PopDataLayer.of(this, ViewConstantVals.ACTIVITY_410_CHANGE).data ?? this.position;
    this.posList.children.forEach((button, index) => {
      button.component(Button).onClick = Handler.of<Activity410ChangePlayer>(this, 'clickPosCb', String(index + 1));
    });
    this.posOptions.active = false;
    this.ShowName = this.position;
    this.listen(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerPage, this.initView);
    this.listen(CmdCode.WORLD_CUP22_CARD_OPT, null, this.reload);
    this.requestPlayerInfoByPos(this.position);
  }

  requestPlayerInfoByPos(position: number): void {
    this.sendLoginMsg(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerReq, { position });
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === ChangeButton.CLOSE) PopDataLayer.of(this).close();
    else if (button === ChangeButton.POSITIONS) this.posOptions.active = !this.posOptions.active;
    else if (button === ChangeButton.UPGRADE) this.upgrade();
    else if (button === ChangeButton.CHOOSE) this.oneKeyChoose();
    else open(ViewConstantVals.ACTIVITY_410_TP, { pos: this.position, array: this.breakthroughList });
  }

  clickPosCb(_event: ClickEvent, data: string): void {
    this.posOptions.active = false;
    const position = Number(data);
    // Choosing the same position again just closes the options and keeps the marks.
    if (position === this.position) return;
    this.ShowName = this.position = position;
    this.marked.clear();
    this.requestPlayerInfoByPos(position);
  }

  clickPlayerInfoClose(_event: ClickEvent, cardId: string): void {
    this.clickCardCb(CardOption.TAKE_OFF, cardId);
  }

  clickUpCb(_event: ClickEvent, cardId: string): void {
    if (this.page?.currCard) this.toggle(cardId);
    else this.clickCardCb(CardOption.SET_ON, cardId);
  }

  /** A universal card can be fed, but is never set on a position. */
  clickUniverCardCb(_event: ClickEvent, cardId: string): void {
    if (this.page?.currCard) this.toggle(cardId);
  }

  /** Does something with the player's cards. The reply has the view reload. */
  clickCardCb(
    optType: number,
    card1Id: string,
    card2Id: readonly string[] = [],
    costUniversal: readonly Award[] = [],
  ): void {
    const turn = cardOption({ optType, card1Id, card2Id, costUniversal });
    // Without a reply the listener from `onLoad` is not called, so the turn has to reload by
    // itself.
    void playTurn(this, turn, { refresh: wasAnswered => wasAnswered || this.reload() });
  }

  listCall(row: Node, index: number): void {
    const { card, cardId } = this.choices[index];
    showSmallCard(this, row, card);
    row.get('level').active = !isUniversal(card);
    row.get('level/lv', Label).string = `Lv ${card.level}`;
    row.get('shadow').active = this.marked.has(cardId);
    const { shadow } = PlayerCardUtils.getCardInfoByQuality(card.quality);
    void PlayerCardUtils.setTargetByUrl({ url: shadow, target: row.get('shadow') }, this);
    const method = isUniversal(card) ? 'clickUniverCardCb' : 'clickUpCb';
    GameUtil.setButtonClickEvent<Activity410ChangePlayer>(row.get('btn', Button), this, method, cardId);
  }

  private initView(page: WorldCup22PlayerPage): void {
    // A reply for a position the player has left in the meantime is dropped, or it would show the
    // wrong card.
    if (page.position !== this.position) return;
    const { currCard, itemList, universalList } = page;
    this.page = page;
    this.playerInfoNode.active = currCard !== null;
    // The card on the position counts for a breakthrough too. It goes last, and the popup spends
    // from the front.
    this.breakthroughList = [...itemList, ...(currCard ? [currCard] : [])].filter(isTop);
    // Keeps a breakthrough popup that is already open in step with the new page.
    events.emit(Activity410Config.UPDATA_BREAKTHROUGH_VIEW, this.breakthroughList);
    const players = itemList.map(card => ({ cardId: card.cardId, card }));
    // `listCall` reads `choices` by index, so they are replaced before the list gets its new
    // length.
    this.choices = [...players, ...universalList.flatMap(copiesOf)];
    this.playerList.numItems = this.choices.length;
    this.nothing.active = this.choices.length === 0;
    this.initCurrentPosPlayer(page);
  }

  private initCurrentPosPlayer({ currCard, currExp }: WorldCup22PlayerPage): void {
    this.lv.string = `Lv ${currCard?.level ?? 0}`;
    this.progressBar2.progress = this.shareOf(currCard ? currExp : 0);
    showSmallCard(this, this.showPlayer, currCard);
    const close = this.showPlayer.get('close');
    close.active = currCard !== null;
    if (currCard)
      GameUtil.setButtonClickEvent<Activity410ChangePlayer>(
        close.component(Button),
        this,
        'clickPlayerInfoClose',
        currCard.cardId,
      );
    this.showPreview();
  }

  /**
   * Goes through the list in its order, so a mark whose card is no longer listed counts for
   * nothing.
   */
  private get selected(): readonly Choice[] {
    return this.choices.filter(({ cardId }) => this.marked.has(cardId));
  }

  /** The experience that the card would have. */
  private get preview(): number {
    return this.selected.reduce((sum, { card }) => sum + card.giveExp, this.page?.currExp ?? 0);
  }

  /**
   * The filled part of a bar: 30 of 120 gives 0.25, and 150 of 120 is cut to 1. With `nextExp` at
   * 0 there is nothing to divide by, so the bar is full if a card is on the position and empty if
   * not.
   */
  private shareOf(exp: number): number {
    const nextExp = this.page?.nextExp ?? 0;
    return nextExp > 0 ? Math.min(1, exp / nextExp) : Number(Boolean(this.page?.currCard));
  }

  private showPreview(): void {
    const { currCard, nextExp = 0 } = this.page ?? {};
    const { preview } = this;
    this.exp.string = !currCard ? '' : nextExp === 0 ? FULL : `${preview}/${nextExp}`;
    this.progressBar1.progress = this.shareOf(currCard ? preview : 0);
    this.UpLvState = this.selected.length > 0 && nextExp > 0;
  }

  /** Tells whether the card took another one. */
  private toggle(cardId: string): boolean {
    const index = this.choices.findIndex(choice => choice.cardId === cardId);
    if (index < 0 || !this.page) return false;
    // `delete` tells whether the card was marked, so one call both unmarks it and settles the
    // direction. Unmarking skips the limit below.
    const wasMarked = this.marked.delete(cardId);
    // The limit is tested before the card is added, so the last one may go over it: with 100
    // needed and 90 in the preview, a card worth 30 is taken and makes 120, and the next one is
    // refused.
    if (!wasMarked && this.preview >= this.page.fullNeedExp) {
      briefTip(FULL_EXP);
      return false;
    }
    if (!wasMarked) this.marked.add(cardId);
    this.playerList.updateItem(index);
    this.showPreview();
    return true;
  }

  /** Marks the cards in sight, none of them better than the card itself and no top card, until it has enough to eat. */
  private oneKeyChoose(): void {
    if (!this.page) return;
    const { currCard, nextExp } = this.page;
    if (!currCard) return briefTip('请先上阵球员');
    if (nextExp === 0) return briefTip(FULL_EXP);
    const inSight = this.choices.filter((_, index) => this.playerList.getItemByListId(index));
    // A lower number is a better quality, so with a card of quality 3 on the position only 3 and
    // above qualify.
    const isSpare = (card: WorldCup22Card) => card.quality >= currCard.quality && !isTop(card);
    // Marked cards are left out because `toggle` would unmark them.
    const food = inSight.filter(({ card, cardId }) => !this.marked.has(cardId) && isSpare(card));
    // `every` stops at the first refusal, so the tip about full experience comes up once and not
    // for each remaining card.
    food.every(({ cardId }) => this.toggle(cardId));
  }

  private upgrade(): void {
    const { currCard, itemList = [] } = this.page ?? {};
    if (!currCard || this.selected.length === 0) return;
    // The request takes the two sorts apart: players by their ids, universal cards by kind and
    // count.
    const [universal, players] = [true, false].map(isWanted =>
      this.selected.filter(({ card }) => isUniversal(card) === isWanted),
    );
    const send = () =>
      this.clickCardCb(
        CardOption.UPGRADE,
        currCard.cardId,
        players.map(({ cardId }) => cardId),
        countByKind(universal),
      );
    const food = players.map(({ card }) => card);
    // Compares by object, which works because the choices hold the very cards of `itemList`.
    const spared = itemList.filter(card => !food.includes(card));
    const doubt = doubtAbout(currCard, food, spared);
    if (doubt) void ResourceLoadUtil.openTips({ str: doubt, okCall: send });
    else send();
  }

  /** Reloads the cards after the player has done something with them. What was marked may be eaten. */
  private reload(): void {
    this.marked.clear();
    askForCards(this, this.position);
  }
}

/** What to ask the player before the card eats `food` and leaves `spared`, if he may miss one of the eaten. */
function doubtAbout(
  eater: WorldCup22Card,
  food: readonly WorldCup22Card[],
  spared: readonly WorldCup22Card[],
): string | undefined {
  // Food may be universal cards only, which leaves this list empty: `Math.min` then gives
  // Infinity, no test below holds and nothing is asked. Otherwise the smallest number is the best
  // card: an eater of quality 3 that is fed a 2 and a 4 raises the question because of the 2.
  const best = Math.min(...food.map(card => card.quality)) as WorldCupQualityEnum;
  if (best < eater.quality) return `确定消耗更高品质的${FootBallErCardConfig[best].quality}卡?`;
  if (food.some(isTop)) return `确定消耗${TOP_LEVEL}级的S卡?`;
  // With two lower S cards in the list, feeding one to an S card asks nothing, since the other is
  // spared; feeding both leaves the eater without a partner for a breakthrough, and so asks.
  const isLastPair = isSuper(eater) && food.some(isSuper) && !spared.some(isSuper);
  return isLastPair ? '突破SSR卡需要两张S卡，确定消耗其中一张?' : undefined;
}

/**
 * Splits a stack into single choices, so that each copy can be marked on its own. For id 7 the
 * keys are `univer_7_0`, `univer_7_1` and so on; they serve the marks alone, and the request
 * carries the plain id.
 */
const copiesOf = (card: WorldCup22Card): Choice[] =>
  singles(card).map((single, copy) => ({ cardId: `univer_${card.id}_${copy}`, card: single }));

/**
 * Turns single copies back into counts: ids 7, 7 and 9 become 7 with count 2 and 9 with count 1.
 * With no universal cards the result is empty.
 */
function countByKind(choices: readonly Choice[]): Award[] {
  const kinds = [...new Set(choices.map(({ card }) => card.id))];
  return kinds.map(id => ({ id, count: choices.filter(({ card }) => card.id === id).length }));
}
