/*
 * Leads a card game through its stages and books its result. The first stage is added on loading,
 * and two events add the later ones, which take their cards and score from the view's data. The
 * quit and the cached message both hand over the score and close the view, but only the quit
 * message can open a prize view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type UserQuitResp } from '@game/common/proto';
import { bind, events, Prefab } from '@game/engine';
import { restOwnCannon } from '../banOwnFire';
import { views } from '../views';
import { FishPokerFenSanScript } from './FishPokerFenSanScript';
import { FishPokerZhanShiScript } from './FishPokerZhanShiScript';

/** The card game: the cards are gathered, shown, and spread to be turned. The cannon rests meanwhile. */
export class FishPokerHandleScript extends WebsocketComponent {
  pre_jizhong = bind(Prefab);
  pre_zhanshi = bind(Prefab);
  pre_fensan = bind(Prefab);

  private get view() {
    return PopDataLayer.of(this, views.POKERFISHANI);
  }

  override onLoad(): void {
    events.on(ConstantVals.FISHFOKERZHANSHI, this.showCards, this);
    events.on(ConstantVals.FISHFOKERFENSAN, this.spreadCards, this);
    // The server settles a game whose line is lost, and the new seat would fire on under the cards.
    events.on(ConstantVals.CALL_CANNON_ALLDESTORY, () => this.view.close(), this);
    this.listen(CmdCode.CARD_FISH_QUIT, buildProto.UserQuitResp, this.celebrate);
    this.listen(CmdCode.CARD_FISH_CACHED, buildProto.UserQuitResp, this.settle);
    restOwnCannon(this);
    // The first stage comes last, so that the listeners are in place before it can send an event.
    this.node.addChild(this.pre_jizhong.instantiate());
  }

  private showCards(): void {
    const stage = this.pre_zhanshi.instantiate();
    stage.component(FishPokerZhanShiScript).setCardList(this.view.data.cardList);
    this.node.addChild(stage);
  }

  private spreadCards(): void {
    const stage = this.pre_fensan.instantiate();
    // The score is set before the stage joins the tree, because the stage's onLoad already shows
    // it.
    stage.component(FishPokerFenSanScript).userScore = this.view.data.userScore;
    this.node.addChild(stage);
  }

  private celebrate(end: UserQuitResp): void {
    // Settling first closes the card view before the prize view opens.
    this.settle(end);
    const win = { score: PropmultManager.convertNumberByMultRate(end.getScore), fishType: FISHNAMETYPE.LANDGOD };
    // A game that ended without a gain opens no prize view.
    if (win.score > 0) open(views.GOLDFISHBAOJIANG, win);
  }

  private settle({ userScore: score }: UserQuitResp): void {
    // The score handed over is userScore, the player's total, while getScore serves only the prize
    // view.
    BackpackManager.coveredMyGameScore(score);
    this.view.close();
  }
}
