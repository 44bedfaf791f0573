/*
 * Runs the popup that turns two ready cards into one SSR card of the same position. Its opener
 * passes the position and the ready cards, and an event replaces those cards while the popup stays
 * open. A click on go sends the ids of the first two, and the turn is given the effect to show and
 * the new card to present. The button and the click handler both test for a full pair.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, type WorldCup22Card } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, events, Label, Node, Skeleton } from '@game/engine';
import { Activity410Config, cardOption, CardOption, PlayerCardUtils, WorldCupQualityEnum } from './Activity410data';
import { askForCards, dealCards, loadPictures } from './cards';

export const BreakthroughButton = { CLOSE: '1', GO: '2' } as const;

const PAIR = 2;
const CLIP = 'animation';

/** Makes an SSR card out of two S cards of the highest level. */
export class Activity410Breakthrough extends WebsocketComponent {
  tpBtn = bind(Button);
  view = bind(Node);
  posNameAry = bindAll(Node);
  haveCounts = bindAll(Label);
  eff = bind(Node);

  private ready: readonly WorldCup22Card[] = [];
  private position = 0;

  override onLoad(): void {
    const { pos, array } = PopDataLayer.of(this, ViewConstantVals.ACTIVITY_410_TP).data;
    events.on(Activity410Config.UPDATA_BREAKTHROUGH_VIEW, this.initHaveCount, this);
    this.view.active = true;
    this.eff.active = false;
    this.initHaveCount(array);
    this.initViewByPos(pos);
  }

  initHaveCount(ready: readonly WorldCup22Card[]): void {
    this.ready = ready;
    for (const label of this.haveCounts) label.string = `${ready.length}/1`;
    this.tpBtn.interactable = ready.length >= PAIR;
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === BreakthroughButton.CLOSE) PopDataLayer.of(this).close();
    else if (this.ready.length >= PAIR) this.breakThrough();
  }

  private initViewByPos(position: number): void {
    this.position = position;
    const { icon, display } = PlayerCardUtils.getPlayerInfoByPosition(position);
    for (const node of this.posNameAry)
      void loadPictures(this, node, { 'minPlayerItem/icon': icon, 'minPlayerItem/name': display.super });
  }

  private breakThrough(): void {
    // With three ready cards the first two are spent. Activity410ChangePlayer puts the card set on
    // the position last in this list, so it is spent only when fewer than two others are ready.
    const card2Id = this.ready.slice(0, PAIR).map(({ cardId }) => cardId);
    const turn = cardOption({ optType: CardOption.BREAK_THROUGH, card2Id });
    void playTurn(this, turn, {
      show: () => this.celebrate(),
      present: () => dealCards([brokenThrough(this.position)]),
      refresh: wasAnswered => wasAnswered || askForCards(this, this.position),
    });
  }

  private async celebrate(): Promise<void> {
    this.eff.active = true;
    const scenes = [this.eff.get('light'), this.eff.get('spine')];
    for (const scene of scenes) {
      // One scene hides the other, and the wait below keeps the second from starting before the
      // first has ended.
      for (const each of scenes) each.active = each === scene;
      await scene.component(Skeleton).perform(CLIP);
    }
    this.eff.active = false;
  }
}

/**
 * Made on the client from the position alone, just to be shown; the reply is not read for it.
 */
const brokenThrough = (position: number): WorldCup22Card =>
  buildProto.WorldCup22Card.create({ id: 1, quality: WorldCupQualityEnum.SSR, level: 1, position, count: 1 });
