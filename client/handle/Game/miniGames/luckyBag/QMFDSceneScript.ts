/*
 * Plays one round, from the join request to the commit of the winnings. The answer to the join
 * brings the hooks' timing and the lives; from then on dropHooks lowers hooks in a loop, while
 * update compares the fish with hooks and bags each frame. A bite comes back as an event that
 * redraws the lives, and at 0 the scene sets bEndGame and announces the end. The winnings arrive
 * with QMFD_END_GAME, are sent to the server and shown, and enter the backpack when the commit is
 * answered. Lives and round id live in the shared round().
 */
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { stopClaimTimer } from '@game/client/handle/login/manager/luckyBagRound';
import { ShowTipsAni } from '@game/client/handle/NewPlayerGuide/ShowTipsAni';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, CURRROMMTYPE } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { rnd } from '@game/client/util/math/draws';
import { PlayScene } from '@game/client/util/PlayScene';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { newLuckyBagState } from '@game/client/util/records/sessionShapes';
import { open } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { parseJson } from '@game/common/parseJson';
import { buildProto, CmdCode, type FuDaiCommitResp, type FuDaiUserJoinResp, type ToolItem } from '@game/common/proto';
import { act, Animation, bind, contains, DESIGN, events, Node, Prefab, Sprite, type TouchEvent } from '@game/engine';
import { Activity102FishScript, REVIVAL_SECONDS } from './Activity102FishScript';
import { Activity102ItemScript } from './Activity102ItemScript';
import type { Winnings } from './events';
import { HookScript } from './HookScript';
import { QmfdUiLayerScript } from './QmfdUiLayerScript';
import { leaveRound, round } from './round';

type Range = readonly [from: number, to: number];

/**
 * The hooks' settings, as parsed from the join answer. DownSpeed is in units a second; StayTime
 * and Freq are ranges of seconds for rangeOf.
 */
interface HookConfig {
  DownSpeed: number;
  StayTime: string;
  Freq: string;
  fishLife: number;
}

const HOOK = '/fish/qmfd/qmfd_ui/hook';
/** Each holds one hook at a time. The middle one's hangs deep, so that the fish's start is never safe for long. */
const HOOK_AREAS: readonly { across: Range; drop: Range }[] = [
  { across: [53, 174], drop: [150, 600] },
  { across: [227, 454], drop: [150, 600] },
  { across: [507, 681], drop: [500, 600] },
  { across: [734, 908], drop: [150, 600] },
  { across: [961, 1083], drop: [150, 600] },
];
const GUIDE = { type: 2, group: 116, step: 11601, done: -1 };

/** Reads "1.5-4", or a single number. */
function rangeOf(text: string): Range {
  // "1.5-4" gives [1.5, 4], and "3" gives [3, 3] because first and last part are the same.
  // String() also admits a plain number from the JSON.
  const parts = String(text).split('-').map(Number);
  return [parts[0], parts[parts.length - 1]];
}

/**
 * Draws in whole tenths: for 1.5 to 4 it draws from 15 to 40, and a 27 becomes 2.7 seconds.
 */
const secondsWithin = ([from, to]: Range) => rnd(from * 10, to * 10) / 10;

/** Where a step leads along one axis; it is left out if it would end beyond the play area. */
function stepped(place: number, step: number, limit: number): number {
  // A step too far is dropped, not shortened: with a limit of 1000, a step of 20 from 990 leaves
  // the place at 990.
  const next = place + step;
  return place >= 0 && place < limit && next > 0 && next < limit ? next : place;
}

/** The lucky-bag game: the player is the fish, who eats what falls and keeps clear of the hooks. */
export class QMFDSceneScript extends PlayScene {
  fishSp = bind(Sprite);
  p_uiLayer = bind(QmfdUiLayerScript);
  /** Its origin lies at the top edge. */
  hookNode = bind(Node);
  fishBloodNode = bind(Node);
  fishLifePre = bind(Prefab);
  guideNode = bind(Node);
  guideUINode = bind(Node);
  figerNode = bind(Node);
  fishBlinkNode = bind(Node);

  bEndGame = false;

  private isTouching = false;
  /**
   * Whether the join request has gone out, so that later touches don't send it again.
   */
  private hasJoined = false;
  /**
   * Indexes into HOOK_AREAS. addHook takes one, and it is given back when its hook has left.
   */
  private readonly takenAreas = new Set<number>();
  private dropSpeed = 100;
  private stay: Range = [0, 0];

  private get fish(): Activity102FishScript {
    return this.fishSp.node.component(Activity102FishScript);
  }

  override onLoad(): void {
    stopClaimTimer();
    // The request that led here may be answered twice, and a game begins only once.
    this.once(CmdCode.FU_DAI_JOIN, buildProto.FuDaiUserJoinResp, this.reciveFuDaiJoin);
    this.once(CmdCode.FU_DAI_COMMIT, buildProto.FuDaiCommitResp, this.reciveFuDaiCommit);
    events.on(ConstantVals.QMFD_END_GAME, this.notifyQmfdEndGame, this);
    events.on(ConstantVals.HOOKAREAIDEVENT, this.deletHookAreaID, this);
    events.on(ConstantVals.QMFDFISHBLOODEVENT, this.onSetFishLife, this);
    events.on(ConstantVals.QMFDFISHDIEEVENT, this.fishDieEvent, this);
  }

  override start(): void {
    super.start();
    GameUtil._currRoomType = CURRROMMTYPE.QMFD;
    MusicManger.playBgById(null, true);
    this.node.takesOneFinger = true;
    this.node.on('touchStart', this.onTouchStart, this);
    this.node.on('touchMove', this.steer, this);
    for (const end of ['touchEnd', 'touchCancel'] as const) this.node.on(end, () => (this.isTouching = false), this);
    this.figerNode.on('touchStart', () => GameUtil.onSendNewPlayerGuideDone(GUIDE.type, GUIDE.step), this);

    const text = this.checkGuide();
    // While the guide shows, the round isn't joined yet; the first touch does that in
    // onTouchStart.
    if (text) return this.guideDeal(text);
    this.showGuide(false);
    this.hasJoined = true;
    this.sendLoginMsg(CmdCode.FU_DAI_JOIN);
  }

  override update(): void {
    const { box } = this.fishSp.node;
    // Hooks are placed from the top edge with negative y, so the height is added to compare them
    // with the fish: -300 becomes the height less 300.
    const hook = this.hookNode.children.find(it => it.isValid && contains(box, { x: it.x, y: it.y + DESIGN.height }));
    if (hook && !this.bEndGame) this.fish.onCollisionEnter(hook.get('yugou'));

    const bag = this.p_uiLayer.itemNode.children.find(it => it.isValid && contains(box, it.position));
    if (bag && !this.bEndGame) this.fish.onCollisionEnter(bag);
    // Comes after the fish has read the bag, because this destroys it. A bag also bursts on a fish
    // that hangs on a hook, which then gains nothing from it.
    bag?.component(Activity102ItemScript).onCollisionEnter();
  }

  checkGuide(): string {
    const group = GameUtil.globalDataInfo._moduleGuideList?.groupList.find(({ groupId }) => groupId === GUIDE.group);
    if (!group || group.currId === GUIDE.done) return '';
    return group.itemList.find(({ modId }) => modId === GUIDE.step)?.text ?? '';
  }

  guideDeal(text: string): void {
    this.showGuide(true);
    const tip = this.guideUINode.get('frame_blue', ShowTipsAni);
    tip.tipsLab.string = text;
    tip.onSetNodeTrue(null, text);
  }

  reciveFuDaiJoin(reply: FuDaiUserJoinResp): void {
    const config = parseJson<HookConfig>(reply.hookConfig);
    if (reply.leftTimeSeconds === 0 || !config) return this.backClick();
    this.dropSpeed = config.DownSpeed;
    this.stay = rangeOf(config.StayTime);
    // Not awaited: the loop runs beside the rest until bEndGame is set.
    void this.dropHooks(rangeOf(config.Freq));
    for (let life = 0; life < config.fishLife; life++) this.fishBloodNode.addChild(this.fishLifePre.instantiate());
    round().id = reply.round;
    // -1 stands for lives not yet set. A player who returns with 1 of 3 lives keeps it and sees
    // three icons, one of them lit.
    if (round().life === -1) round().life = config.fishLife;
    this.onSetFishLife();
    // onSetFishLife has ended the game already if no life was left, and then the clock isn't
    // started.
    if (!this.bEndGame) this.startGame(reply);
  }

  startGame(reply: FuDaiUserJoinResp): void {
    this.p_uiLayer.setLeftTime(reply);
  }

  async addHook(): Promise<void> {
    const prefab = await this.load(HOOK, Prefab);
    // Looked up after the load, so that it reflects the areas as they are now. If all are taken,
    // no hook comes this time.
    const free = [...HOOK_AREAS.keys()].filter(area => !this.takenAreas.has(area));
    if (!prefab || !this.isValid || free.length === 0) return;
    const areaID = free[rnd(0, free.length - 1)];
    this.takenAreas.add(areaID);

    const hook = this.hookNode.addChild(prefab.instantiate()).component(HookScript);
    const drop = rnd(...HOOK_AREAS[areaID].drop);
    hook.areaID = areaID;
    hook.node.x = rnd(...HOOK_AREAS[areaID].across);
    const stay = act.call(() => hook.runOut(secondsWithin(this.stay)));
    // A drop of 300 at a speed of 100 takes 3 seconds; the stay is counted only from the moment
    // the hook hangs still.
    hook.node.run(act.sequence(act.moveBy(drop / this.dropSpeed, { x: 0, y: -drop }), stay));
  }

  deletHookAreaID({ areaID }: { areaID: number }): void {
    this.takenAreas.delete(areaID);
  }

  onSetFishLife(): void {
    const { life } = round();
    this.p_uiLayer.showScore();
    // With 2 lives of 3, icons 0 and 1 are lit and icon 2 is dark.
    this.fishBloodNode.children.forEach((icon, index) => (icon.get('xin').active = index < life));
    if (life > 0) return;
    this.bEndGame = true;
    events.emit(ConstantVals.QMFDENDGAMEEVENT);
  }

  fishDieEvent(): void {
    this.fishBlinkNode.active = true;
    this.fishBlinkNode.component(Animation).play();
    // Blinks for as long as the fish takes to come back.
    this.scheduleOnce(() => (this.fishBlinkNode.active = false), REVIVAL_SECONDS);
  }

  notifyQmfdEndGame({ normalGetScore, vipBuffGetScore, allGetScore, propGetList }: Winnings): void {
    const { MultRate } = PropmultManager;
    this.isTouching = false;
    this.bEndGame = true;
    // The server gets the plain scores; only the view below gets them times MultRate.
    this.sendGameScore(normalGetScore, vipBuffGetScore, propGetList);
    // The hall claims what a round has left behind.
    round().data = newLuckyBagState().data;
    open(ViewConstantVals.QMFDNEWENDVIEW, {
      normalGetScore: normalGetScore * MultRate,
      vipBuffGetScore: vipBuffGetScore * MultRate,
      allGetScore: allGetScore * MultRate,
      propGetList,
    });
  }

  sendGameScore(originScore: number, additionScore: number, itemList: ToolItem[]): void {
    const body = { originScore, additionScore, itemList, round: round().id };
    this.sendLoginMsg(CmdCode.FU_DAI_COMMIT, buildProto.FuDaiCommitReq, body);
  }

  reciveFuDaiCommit({ totalGetScore, itemList }: FuDaiCommitResp): void {
    BackpackManager.addBackPackCountAndRefresh(ConstantVals.PROPDATA_LUCKYSCORE, totalGetScore);
    for (const { id, count } of itemList) BackpackManager.addBackPackCountAndRefresh(id, count);
    // Starts a fresh state but carries over the time left, with life at 0 instead of a new supply.
    GameUtil.globalDataInfo._qmfdInfo = { ...newLuckyBagState(), leftTime: round().leftTime, life: 0 };
  }

  backClick(): void {
    leaveRound();
  }

  private async dropHooks(pause: Range): Promise<void> {
    while (!this.bEndGame) {
      // The pause comes first, so no hook falls right at the start. The end is checked once a
      // turn, so one more hook may still come after it.
      await this.wait(secondsWithin(pause));
      await this.addHook();
    }
  }

  private showGuide(isShown: boolean): void {
    this.guideNode.active = this.guideUINode.active = isShown;
  }

  private onTouchStart(): void {
    this.isTouching = true;
    this.showGuide(false);
    // Without a guide the request went out in start, and the touch only begins the steering.
    if (this.hasJoined) return;
    this.hasJoined = true;
    waitForAnswer(CmdCode.FU_DAI_JOIN);
    this.sendLoginMsg(CmdCode.FU_DAI_JOIN);
  }

  private steer({ delta }: TouchEvent): void {
    if (!this.isTouching || this.fish.bGet || this.bEndGame) return;
    const { node } = this.fishSp;
    // Each axis is tried by itself, so a fish stopped at one edge can still slide along it. The
    // fish's own size is taken off the limit.
    node.x = stepped(node.x, delta.x, DESIGN.width - node.width);
    node.y = stepped(node.y, delta.y, DESIGN.height - node.height);
  }
}
