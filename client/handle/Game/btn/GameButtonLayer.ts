/*
 * Binds the nodes of the room's overlay and passes clicks and global events on to duty objects,
 * each built with the layer as its owner. onLoad registers the listeners and loads the duties;
 * start then sets the first visible state and starts them, so by that time every listed duty has
 * loaded. The state lives in the duties, and the accessors here forward to it, which lets other
 * code use the layer without knowing which duty holds a value. Clicks that belong to no duty open
 * a view or go to GameUtil.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  Animation,
  bind,
  bindAll,
  Button,
  type EventListener,
  events,
  Label,
  Layout,
  Node,
  Prefab,
} from '@game/engine';
import { RichText, ScrollView, Sprite, Toggle } from '@game/engine';
import { GameButtonRightAct } from '../side/GameButtonRightAct';
import { ActivityList } from './activity/ActivityList';
import { listenForListChanges } from './activity/listChanges';
import { AutoFireSwitch } from './AutoFireSwitch';
import { listenForFeatures } from './layer/featureEntrances';
import { LeftColumn } from './layer/LeftColumn';
import { OnlineReward } from './layer/OnlineReward';
import { PrizePoolButton } from './layer/PrizePoolButton';
import { RoomPlayHost } from './layer/RoomPlayHost';
import { listenForSeasons } from './layer/seasonEntrances';
import { TaskChain } from './tasks/TaskChain';
import { VisibleBtnSharedData } from './VisibleBtnSharedData';

/** What the room lays over the sea. It holds the nodes and takes the clicks; each duty is a module of its own. */
export class GameButtonLayer extends WebsocketComponent {
  autoFishToggle = bind(Toggle);

  payBtn = bind(Button);
  payDoubleNode = bind(Node);
  payThreeNode = bind(Node);
  newYearRDNode = bind(Node);
  giftBtnNode = bind(Node);
  hideUiButton = bind(Button);
  /** The fifth is the activity button. */
  hideLeftUiButton = bindAll(Node);
  _vipDailyGiftNode = bind(Node);
  _347GiftNode = bind(Node);
  _act403Node = bind(Node);
  _godwarActLayout = bind(Node);

  activityNode = bind(Node);
  activiytBtnRedPointNode = bind(Node);
  activityScrollView = bind(ScrollView);
  activityItemLay = bind(Layout);
  activityItemPre = bind(Prefab);
  onlineBtn = bind(Button);
  onlineTimeLab = bind(Label);
  everyDayTask = bind(Button);
  honurNoble = bind(Node);

  prizePoolBtn = bind(Button);
  prizePoolAwardNode = bind(Node);
  prizePoolAwardBG = bind(Sprite);
  prizePoolAwardLab = bind(Label);
  prizePoolAddScore = bind(Prefab);
  jbpNode = bind(Node);

  gameTaskNode = bind(Node);
  switchNode = bind(Node);
  gameTaskAwardAniNode = bind(Node);
  gametTaskAwardAniLightNode = bind(Node);
  gameTaskNormalIconBGNode = bind(Node);
  gameTaskAwardIconBGNode = bind(Node);
  taskTitleLab = bind(RichText);
  taskAwardIcon = bind(Sprite);
  taskScoreLab = bind(Label);
  taskStartPosNode = bind(Node);
  taskFixStartPosNode = bind(Node);
  taskEndPosNode = bind(Node);
  taskStatusAni = bind(Animation);
  taskHandNode = bind(Node);
  frameBgSp = bind(Sprite);

  /**
   * Field initialisers run from top to bottom, so each duty receives a layer that is still being
   * built. A constructor that read a later field, such as leftColumn, would find it undefined;
   * AutoFireSwitch just stores the reference.
   */
  readonly autoFire: AutoFireSwitch = new AutoFireSwitch(this);
  readonly tasks: TaskChain = new TaskChain(this);
  readonly roomPlay: RoomPlayHost = new RoomPlayHost(this);
  readonly online: OnlineReward = new OnlineReward(this);
  readonly prizePool: PrizePoolButton = new PrizePoolButton(this);
  readonly activities: ActivityList = new ActivityList(this);
  readonly leftColumn: LeftColumn = new LeftColumn(this);

  get visibleBtn() {
    return VisibleBtnSharedData.visibleBtn;
  }

  get autoFireOver(): boolean {
    return this.autoFire._autoFireOver;
  }

  /**
   * Writes the flag alone: the toggle keeps its look and no fire event goes out.
   * operationAuthFishToggle changes flag and look together.
   */
  set autoFireOver(isOff: boolean) {
    this.autoFire._autoFireOver = isOff;
  }

  get isLockingCancle(): boolean {
    return this.autoFire._isLockingCancle;
  }

  set isLockingCancle(isWanted: boolean) {
    this.autoFire._isLockingCancle = isWanted;
  }

  get _onlineAwardArray() {
    return this.online._onlineAwardArray;
  }

  get _onlineAwardTime(): number {
    return this.online._onlineAwardTime;
  }

  get OnLineAwardTimes(): number {
    return this._onlineAwardTime;
  }

  /**
   * Differs from onlineTime only in its capitals, yet reads another field: _onLineTime here,
   * _onlineTime there.
   */
  get OnLineTime(): number {
    return this.online._onLineTime;
  }

  get onlineTime() {
    return this.online._onlineTime;
  }

  get onlineTimeHideUseLab(): string {
    return this.online._onlineTimeHideUseLab;
  }

  get prizePoolData() {
    return this.prizePool.prizePoolData;
  }

  /**
   * Looked up by name at each read instead of being bound, so callers have to deal with null when
   * there is no such child.
   */
  get roomPlayNode(): Node | null {
    return this.node.child('roomPlayNode');
  }

  override onLoad(): void {
    this.hear(ConstantVals.CONTINUOUSFIRE, fire => this.autoFire.continuousFire(fire));
    this.hear(ConstantVals.GAME_USER_ME_SITE_DOWN, () => this.autoFire.instructSeat());
    // Passed as a bare method, which works because hear registers the layer as the listener's
    // target and so supplies its this.
    this.hear(ConstantVals.PUREMODE, this.setNodeActiveByState);
    // autoFire is not in the list because it has no load; the first two listeners above do that
    // work for it.
    for (const duty of [this.tasks, this.online, this.prizePool, this.activities, this.leftColumn, this.roomPlay]) {
      duty.load();
    }
    listenForListChanges(this);
    listenForFeatures(this);
    listenForSeasons(this);
    const sideEntrances = this.node.getOrAddComponent(GameButtonRightAct);
    // The content node is handed over first, so that it is known when initActEntrance runs.
    sideEntrances.setContentNode(this._godwarActLayout);
    sideEntrances.initActEntrance();
  }

  override start(): void {
    // A PUREMODE event sent before this layer existed went unheard, so the stored value decides
    // the first state.
    this.setNodeActiveByState(LocalDataManager.PureMode);
    // Brings flag and look into line with fire being off: the flag is true, Backgrounda is hidden
    // and checkmarka is shown.
    this.autoFire.operationAuthFishToggle(false);
    // The order differs from that in onLoad, and roomPlay is loaded there but not started here.
    for (const duty of [this.prizePool, this.online, this.leftColumn, this.activities, this.tasks]) duty.start();
  }

  /** A global event, for as long as the layer lives. */
  hear<Name extends string>(event: Name, listener: EventListener<Name>): void {
    events.on(event, listener, this);
  }

  setNodeActiveByState(isShown: boolean): void {
    this.node.active = isShown;
  }

  addJBPScore(score: number): void {
    this.prizePool.showGain(score);
  }

  autFish(_event: unknown, tag?: string): void {
    // The check comes first because it flips the switch, whatever the tag. A permitted click that
    // turns fire on leaves autoFireOver false, so isLockingCancle becomes true; the next click
    // reverses both. A refused click, or a call with another tag, leaves the player's wish as it
    // was.
    if (this.autoFire.checkAutoFishToggle() && tag === 'click') this.isLockingCancle = !this.autoFireOver;
  }

  gameTaskArchive(): void {
    this.tasks.claim();
  }

  clickSwitchRoomPlayAndNewPlayerTask(): void {
    this.roomPlay.switchState();
  }

  onlineEvent(): void {
    this.online.claimOrOpen();
  }

  prizePoolEvent(): void {
    this.prizePool.open();
  }

  onClickPrizePoolAwardAni(): void {
    this.prizePool.open();
  }

  prizPollClick(): void {
    this.prizePool.notifyPrizePoolVisible();
  }

  onClickActivity(): void {
    this.activities.toggle();
  }

  payBtnEvent(): void {
    GameUtil.openMall();
  }

  everyDayTaskClick(): void {
    // The promise is not awaited, here and in the two handlers below, so the click returns without
    // waiting for the view.
    void PopLayerManger.popView(ViewConstantVals.TASK);
  }

  clickNobleIconCb(): void {
    void PopLayerManger.popView(ViewConstantVals.HONOUR_NOBLE);
  }

  clickBtnCb(): void {
    void PopLayerManger.popView(ViewConstantVals.GODWAR_MAINVIEW);
  }

  allPeopleGiftClick(): void {
    GameUtil.gotoQMFD();
  }
}
