/*
 * Runs a paid round of thirty seconds: clickPlayGame pays one prop and passes the dealt items to
 * gameStart, which starts two timers. One counts down, the other releases the items one by one
 * through creatGameAward. Catches add up in `caught`, while isPlaying gates both the release of
 * awards and the movement of the tray. When the countdown ends, the totals are copied and reported
 * before gameOver empties the map.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { whenPagesAreThere } from '@game/client/util/Components/turn/pages';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { rankArray } from '@game/client/util/math/draws';
import { type Award, buildProto, CmdCode, type SmshGameItem, type SmshGamePage } from '@game/common/proto';
import { act, bind, type ClickEvent, events, Label, Node, Prefab, random, type TouchEvent } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity440Config, Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';
import { Activity440GameAward } from './Activity440GameAward';

const SCORE = ConstantVals.PROPDATA_LUCKYSCORE;
const GAME_SECONDS = 30;
const TRAY_HOME = { x: 0, y: -235 };
const TRAY_REACH = 320;

/** An award draws from each list on its own. */
const _awardLinesConfig = {
  starts: [
    [210, 45],
    [210, 30],
    [175, 20],
    [210, 30],
    [175, 20],
  ].map(([x, y]) => ({ x, y })),
  scales: [0.2, 0.23, 0.25, 0.27, 0.3],
  ends: [-280, -120, 45, 200, 45].map(x => ({ x, y: -110 })),
};

/** The catch game: awards float down the stream, and what the tray catches is reported at the end. */
export class Activity440QuShui extends EventPage<SmshGamePage> {
  propNode = bind(AwardIconComponent);
  costNode = bind(AwardIconComponent);
  awardNode1 = bind(Node);
  gameView = bind(Node);
  playGameNode = bind(Node);
  countDownTime = bind(Label);
  tips = bind(Node);
  receiverNode = bind(Node);
  gameAwardPre = bind(Prefab);
  gameAwardNode = bind(Node);
  effPre = bind(Prefab);

  protected page = Activity440SubMsgMap[Activity440ViewEnum.QU_SHUI_MUSIC];
  protected override afterTurn = [CmdCode.SMSH_GAME_PAGE, CmdCode.SMSH_MAIN_PAGE];

  private isPlaying = false;
  /**
   * Totals by award id for the running round. gameOver clears them, so the next round starts from
   * zero.
   */
  private readonly caught = new Map<number, number>();

  override onLoad(): void {
    super.onLoad();
    this.node.on('touchMove', this.onTouchStartCallback, this);
  }

  clickPlayGame({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Without `have` there is neither an id nor a count to pay with, so the click does nothing.
    if (!this.data?.have) return;
    const { id, count: held } = this.data.have;
    // A refresh that falls within the running round is skipped. If the start came to nothing,
    // isPlaying is still false and the page does refresh.
    void this.play(request(CmdCode.SMSH_GAME_START, buildProto.SmshGamePlayStartResp), {
      cost: { id, count: 1, held, onShort: () => void ResourceLoadUtil.openTips({ str: '道具不足' }) },
      show: ({ items }) => this.gameStart(items),
      refresh: () => this.isPlaying || this.refresh(),
    });
  }

  clickAddProp(): void {
    events.emit(Activity440Config.Event.CHANGE_VIEW, Activity440ViewEnum.GIFT);
  }

  protected initView({ have }: SmshGamePage): void {
    this.propNode.setIcon(have?.id, have?.count);
    this.costNode.setIconCustomCount(have?.id, 'x1');
    this.showScore();
  }

  /**
   * The state must be set first, as the spawner releases nothing unless isPlaying is true. The
   * reply's list is read-only, so a copy is ranked, from which showGameAward can then shift items.
   */
  private gameStart(items: readonly SmshGameItem[]): void {
    this.setGameViewByState(true);
    this.showScore();
    this.tips.active = true;
    this.scheduleOnce(() => (this.tips.active = false), 2);
    this.playGame();
    this.showGameAward(rankArray([...items]));
  }

  private playGame(): void {
    const timer = this.countDownTime.node.getOrAddComponent(TimerUtile);
    timer.secondCallBack = seconds => (this.countDownTime.string = String(seconds));
    timer.timeOverCallBack = () => {
      this.countDownTime.string = '0';
      // The spread and map build new records, so the clear() in gameOver cannot empty the report.
      // With the two calls swapped, an empty list would be sent.
      void this.reqGetPlayGameAward([...this.caught].map(([id, count]) => ({ id, count })));
      this.gameOver();
    };
    // Time spent away from the app does not count towards the round. The spawner below has the
    // same setting, so that both timers stay in step.
    timer.waitsForPlayer = true;
    timer.startTimerAndRunCall(GAME_SECONDS);
  }

  private showGameAward(waiting: SmshGameItem[]): void {
    // This timer sits on another node than the countdown. On the same node getOrAddComponent would
    // return one timer for both, and their callbacks would overwrite each other.
    const spawner = this.gameAwardNode.getOrAddComponent(TimerUtile);
    spawner.secondCallBack = () => {
      const item = waiting.shift();
      if (item && this.isPlaying) void this.creatGameAward(item);
    };
    spawner.waitsForPlayer = true;
    // Spreads the awards over the whole round: 15 of them come 30 / 15 = 2 seconds apart. The
    // floor of 1 avoids a division by zero when nothing was dealt.
    spawner.startTimer(GAME_SECONDS, GAME_SECONDS / Math.max(1, waiting.length));
  }

  /**
   * Floats one award for 3 seconds, drops it for another 0.5 and only then compares it with the
   * tray. What counts is where the tray stands at that moment, not whether the two met on the way.
   */
  private async creatGameAward(item: SmshGameItem): Promise<void> {
    const { starts, scales, ends } = _awardLinesConfig;
    const node = this.gameAwardNode.addChild(this.gameAwardPre.instantiate());
    const award = node.component(Activity440GameAward);
    award.Award = item;
    node.scale = random.pick(scales);
    node.position = random.pick(starts);
    await node.perform(
      act.sequence(
        act.parallel(act.moveTo(3, random.pick(ends)), act.scaleTo(3, 1)),
        act.moveBy(0.5, { x: 0, y: -100 }),
      ),
    );
    if (overlap(node, this.receiverNode)) this.catchAward(award.getGameAwardInfo());
    node.destroy();
  }

  private catchAward(award: Award): void {
    this.addGameAwardInfo(award);
    const light = this.receiverNode.get('tuopan2');
    const effect = this.receiverNode.addChild(this.effPre.instantiate());
    light.active = true;
    this.scheduleOnce(() => {
      light.active = false;
      effect.destroy();
    }, 1);
  }

  /**
   * Sums by id: catching 2 and then 3 of the same id is reported as one entry of 5. Only the SCORE
   * total appears on the screen.
   */
  private addGameAwardInfo({ id, count }: Award): void {
    this.caught.set(id, (this.caught.get(id) ?? 0) + count);
    this.showScore();
  }

  private showScore(): void {
    this.awardNode1.get('award', AwardIconComponent).setIconNoLimit({ id: SCORE, count: this.caught.get(SCORE) ?? 0 });
  }

  private onTouchStartCallback({ delta }: TouchEvent): void {
    const x = this.receiverNode.x + delta.x;
    // A step beyond the limit is dropped, not shortened: at 310 a drag of 20 would give 330, so
    // the tray stays at 310.
    if (this.isPlaying && Math.abs(x) <= TRAY_REACH) this.receiverNode.x = x;
  }

  /**
   * Reports again what a lost line has swallowed, but not what was refused. The server pays a game once, whenever it
   * hears of it.
   */
  private async reqGetPlayGameAward(awards: Award[]): Promise<void> {
    // Only onLost sets this, so an answered report ends here, whatever the answer was.
    let isLost = false;
    // No button begins this turn, so nobody could press again for it.
    await new Promise<void>(begin => whenPagesAreThere(this, begin));
    await this.play(
      request(CmdCode.SMSH_GAME_PLAY, buildProto.CmGetAwardsResp, buildProto.SmshGamePlayReq, { awards }),
      { onLost: () => (isLost = true) },
    );
    if (!isLost) return;
    // Offline, the next try waits for a login first. The list belongs to this call alone, so a new
    // round cannot change what is sent again.
    const isOnline = WebSocketUtil.getWebSocketUil().isLoggedIn;
    if (!isOnline) await new Promise<void>(resolve => events.once(ConstantVals.LOGINSCUESS, () => resolve(), this));
    await this.wait(1);
    void this.reqGetPlayGameAward(awards);
  }

  private gameOver(): void {
    this.setGameViewByState(false);
    this.caught.clear();
    this.gameAwardNode.destroyAllChildren();
  }

  /**
   * Round and lobby views exclude each other, and the tray goes home on both changes. The mask
   * event keeps the hub's tabs shut during the round.
   */
  private setGameViewByState(isPlaying: boolean): void {
    this.isPlaying = this.gameView.active = isPlaying;
    this.playGameNode.active = !isPlaying;
    this.receiverNode.position = TRAY_HOME;
    events.emit(Activity440Config.Event.SET_MASK, isPlaying);
  }
}

/**
 * Edges that merely touch count: a box ending at x 10 overlaps one that starts at x 10.
 */
const overlap = ({ worldBox: a }: Node, { worldBox: b }: Node) =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
