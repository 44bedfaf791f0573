/*
 * Adds to the shared layer what follows the death of the rose finch. A kill from another seat only
 * sends out the query event, on which the room's panel asks for the boss's status again. The
 * player's own kill puts the feathers into the backpack at once and starts the show after a delay.
 * An elixir's score is taken over as soon as its result arrives.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { awardsUntilShown } from '@game/client/util/untilShown';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/roseFinch';
import { buildProto, CmdCode, type ElementComposeElixirResp, type ZhuQueDeadResp } from '@game/common/proto';
import { bind, events, Node } from '@game/engine';
import { FourSymbolsUI } from '../FourSymbolsUI';
import { RoseFinchBossEndAnim } from './RoseFinchBossEndAnim';
import { ROSEFINCH_FOLDER, RoseFinchConstanVals, RoseFinchSubContentIndex } from './RoseFinchConstanVals';

/** The boss dies this long before its show begins. */
const DEATH_SECONDS = 1.8;

/** The play's layer in the rose finch's room, which adds the show of the player's own kill. */
export class RosefinchUI extends FourSymbolsUI {
  endAnimNode = bind(Node);

  private _endAnimPath = `${ROSEFINCH_FOLDER}/anim/rosefinchEndAnim`;

  notifyRosefinchDieFish(score: number, featherNumber: number): void {
    void this.spawnScript(this._endAnimPath, RoseFinchBossEndAnim, {
      parent: this.endAnimNode,
      // The values go in during setup, because the show's `onLoad` reads both straight away for
      // its labels.
      setup: show => Object.assign(show, { score, featherNumber }),
    });
  }

  onClickTreasureInfo(): void {
    open(RoseFinchConstanVals.MainLayer, RoseFinchSubContentIndex.Messenger);
  }

  protected override initLisenter(): void {
    super.initLisenter();
    this.listen(CmdCode.ZHU_QUE_DEAD, buildProto.ZhuQueDeadResp, this.onBossDead);
    events.on(RoseFinchConstanVals.RosefinchDieFish, this.notifyRosefinchDieFish, this);
  }

  /** Here, unlike in the dragon's room, the elixir's score shows at once. */
  protected override readonly untilSmelted = awardsUntilShown;

  protected override onElixir(elixir: ElementComposeElixirResp): void {
    super.onElixir(elixir);
    const { chairId, totalScore: score } = elixir;
    // Only a result for the player's own seat may change his score. The event below goes out for
    // any seat and carries the chair, so that its listeners can tell whose score it is.
    if (GameUtil.isMyChair(chairId)) GameUtil.userInfo.lUserScore = score;
    events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score, chairId });
  }

  private onBossDead({ chairId, winScore, huoYuCount }: ZhuQueDeadResp): void {
    // Another player's kill ends here, with neither feathers nor a show.
    if (!GameUtil.isMyChair(chairId)) return void events.emit(RoseFinchConstanVals.RosefinchQueryFishTime);
    // Counted now and not with the show, so the backpack does not lag behind by the delay.
    BackpackManager.addBackPackCountAndRefresh(props.FIRE_FEATHER.id, huoYuCount);
    const noteShown = awardsUntilShown(this, [score(winScore), { id: props.FIRE_FEATHER.id, count: huoYuCount }]);
    // `noteShown` was made before the wait, and is called just before the show starts to count up
    // the same winnings.
    this.scheduleOnce(() => {
      noteShown();
      this.notifyRosefinchDieFish(winScore, huoYuCount);
    }, DEATH_SECONDS);
  }
}
