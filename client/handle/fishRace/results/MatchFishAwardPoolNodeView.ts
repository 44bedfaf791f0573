/*
 * Listens for the start and the result of a race and plays the matching show on its own nodes. A
 * bet-begin message for a jackpot race builds a MatchFishAwardPoolAnimView, whose callback emits
 * NOTIFY_AWARDPOOLWAR at its end. NOTIFY_PLAYSCOREANIMATION sends one reused set of coins between
 * the jackpot's icon and the winner's block, and then passes the winner on with
 * NOTIFY_UPDATEHISTORY.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode, type SaiYuBetBegin, type SaiYuSendAwardResp } from '@game/common/proto';
import { range } from '@game/common/range';
import { act, type Action, bind, ease, events, Label, Node, type Point, Prefab } from '@game/engine';
import { RaceEvent } from '../events';
import { MatchFishData } from '../MatchFishData';
import { playOnce } from '../playOnce';
import { MatchFishAwardPoolAnimView } from './MatchFishAwardPoolAnimView';

const MIDDLE = { x: 0, y: 0 };
const COINS = 5;

const flyTo = (place: Point) => act.moveTo(1, place, ease.sineIn);

/** Shows how a jackpot race begins, and where the money goes at the end of any race. */
export class MatchFishAwardPoolNodeView extends WebsocketComponent {
  /** The x of each fish's block. */
  static readonly _scorePosition = [-431, -148, 139, 419];

  p_animNode = bind(Node);
  p_scoreAnimNode = bind(Node);
  introduction = bind(Prefab);
  success = bind(Prefab);
  failure = bind(Prefab);
  coin = bind(Prefab);

  private readonly _myPos = { x: -211, y: -261 };
  private readonly _awardPoolIconPos = { x: -370, y: 252 };
  private _scoreNodeAry: Node[] = [];

  override onLoad(): void {
    this._scoreNodeAry = range(1, COINS).map(() =>
      Object.assign(this.p_scoreAnimNode.addChild(this.coin.instantiate()), { scale: 0.7, opacity: 0 }),
    );
    this.listen(CmdCode.SAI_YU_PUSH_BET_BEGIN, buildProto.SaiYuBetBegin, this.introduce);
    events.on(RaceEvent.NOTIFY_PLAYSCOREANIMATION, this.showResult, this);
    // An introduction that outlasted a pause would open the betting in the middle of a race.
    events.on(RaceEvent.NOTIFY_EXISTBETINFO, () => this.p_animNode.destroyAllChildren(), this);
  }

  private introduce({ awardPoolInfo: pool }: SaiYuBetBegin): void {
    if (!pool?.isAwardPoolRace) return;
    // One introduction at a time: a second message replaces the one still playing.
    this.p_animNode.destroyAllChildren();
    const show = this.p_animNode.addChild(this.introduction.instantiate()).component(MatchFishAwardPoolAnimView);
    show.awardRate = pool.awardRate;
    // Converted here, because the view prints its numbers as given; awardRate goes in unconverted.
    show.awardScore = PropmultManager.convertNumberByMultRate(pool.awardScore);
    show.poolLeft = PropmultManager.convertNumberByMultRate(pool.awardPoolLeft);
    show.callBack = () => events.emit(RaceEvent.NOTIFY_AWARDPOOLWAR, false);
  }

  private showResult({ winScore, winDiamond, winAwardPoolScore }: SaiYuSendAwardResp): void {
    const { winner, instance } = MatchFishData;
    // Without a winner there is no block to fly to, and the history gets no entry either.
    if (winner === null) return;
    const block = { x: MatchFishAwardPoolNodeView._scorePosition[winner], y: 0 };
    // In an ordinary race the coins go from the winner's block to the jackpot; in the other two
    // cases they leave it.
    if (!instance.isAwardPollRace) this.sendCoins(block, flyTo(this._awardPoolIconPos));
    else if (winScore > 0 || winDiamond > 0) {
      // The coins rest on the block for a second before they go on to the player, so a course
      // takes 1 + 1 + 1 = 3 seconds.
      this.sendCoins(this._awardPoolIconPos, flyTo(block), act.delay(1), flyTo(this._myPos));
      const prize = PropmultManager.convertNumberByMultRate(winAwardPoolScore);
      const showPrize = (popUp: Node) => (popUp.get('Node_1/awardScore', Label).string = `${prize}`);
      void playOnce(this.success, this.p_scoreAnimNode, MIDDLE, showPrize);
    } else {
      this.sendCoins(this._awardPoolIconPos, flyTo(block));
      void playOnce(this.failure, this.p_scoreAnimNode, MIDDLE);
    }
    events.emit(RaceEvent.NOTIFY_UPDATEHISTORY, winner);
  }

  private sendCoins(from: Point, ...course: Action[]): void {
    this._scoreNodeAry.forEach((coin, index) => {
      // Each result uses the same coins, so a flight still under way has to stop before the new
      // one. They start 0.15 s apart: index 2 waits 0.3 s.
      coin.stopAllActions();
      coin.run(act.sequence(act.delay(0.15 * index), act.place(from), act.show(), ...course, act.hide()));
    });
  }
}
