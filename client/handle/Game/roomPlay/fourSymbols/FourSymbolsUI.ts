/*
 * Turns the server's pushes about elements, elixirs, boxes, points and the caught boss into
 * animations for the own or the other seat, chosen by chair. Most paths end in `showAnimation`,
 * which hands the data to the component that `handlersOf` found for that kind. The nodes are moved
 * on load into holders inside the room's layers, so this class must destroy them itself.
 * Animations asked for through `getInstance` before the load wait in a static queue, which
 * `onLoad` plays once the handlers are ready.
 */
import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger, type LayerName } from '@game/client/util/GameLayerManger';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { winUntilShown } from '@game/client/handle/Game/effect/coin/winUntilShown';
import { awardsUntilShown } from '@game/client/util/untilShown';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { score as beans } from '@game/common/data/props';
import {
  type Award,
  buildProto,
  CmdCode,
  type ElementComposeElixirResp,
  type ElementListResp,
  type QingLongOpenTreasureBoxResp,
  type UserCatchedQingLongFish,
} from '@game/common/proto';
import { bind, events, Node, WORLD_CENTRE } from '@game/engine';
import {
  AzureDragonAnimation as Kind,
  AzureDragonEvent,
  AzureDragonItemId,
  AzureDragonViewConstantVals,
  AzureElixirNameMap,
} from './azureDragon/AzureDragonConfig';
import {
  AzureDragonDropScoreAndMedal,
  AzureOtherKillAzureDragon,
  AzurePoints,
  AzureTurntableOther,
  AzureTurntableSelf,
} from './azureDragon/AzureDragonUI/AnimationComponents/banners';
import { AzureElementsLayout } from './azureDragon/AzureDragonUI/AnimationComponents/AzureElementsLayout';
import { AzureLuZi } from './azureDragon/AzureDragonUI/AnimationComponents/AzureLuZi';

/**
 * The `newElement` of a reply that lists what a seat already has, rather than adding one to it.
 */
const NO_NEW_ELEMENT = -1;
/** The boss dies this long before its wheel comes. */
const DEATH_SECONDS = 2;

/**
 * Each node must carry the component named here. The inferred result also types `showAnimation`:
 * the arguments for a kind are those of its component's `setData`, so a new kind needs just an
 * entry here.
 */
const handlersOf = (ui: FourSymbolsUI) => ({
  [Kind.Self_Element]: ui.selfElements.component(AzureElementsLayout),
  [Kind.Self_LuZi]: ui.selfTurntableLuZi.component(AzureLuZi),
  [Kind.Self_Kill]: ui.selfTurntableQLCF.component(AzureTurntableSelf),
  [Kind.Self_JiFen]: ui.selfTurntableJiFen.component(AzurePoints),
  [Kind.Self_Drop]: ui.selfDropItem.component(AzureDragonDropScoreAndMedal),
  [Kind.Other_OpenBox]: ui.otherTurnableOpenBox.component(AzureTurntableOther),
  [Kind.Other_Element]: ui.otherElements.component(AzureElementsLayout),
  [Kind.Other_LuZi]: ui.otherTurntableLuZi.component(AzureLuZi),
  [Kind.Other_Kill]: ui.otherTurntableQLCF.component(AzureTurntableSelf),
  [Kind.Other_Lottery]: ui.otherTurntableLottery.component(AzureOtherKillAzureDragon),
  [Kind.Other_JiFen]: ui.otherTurntableJiFen.component(AzurePoints),
});

type Handlers = ReturnType<typeof handlersOf>;
type ShowAnimation = <K extends Kind>(kind: K, ...args: Parameters<Handlers[K]['setData']>) => void;

/** The layer of both four-symbols rooms: it turns the play's pushes into both seats' rows, furnaces and banners. */
export abstract class FourSymbolsUI extends WebsocketComponent {
  static instance: FourSymbolsUI | null = null;
  /** What was asked for before the layer had loaded. */
  private static readonly showQueue: ((ui: FourSymbolsUI) => void)[] = [];

  static getInstance(): { showAnimation: ShowAnimation } {
    // Stands in for the layer while there is none: it stores the call, and `onLoad` replays it on
    // the real instance. That is why callers get no more than `showAnimation` from here.
    const showAnimation: ShowAnimation = (kind, ...args) =>
      FourSymbolsUI.showQueue.push(ui => ui.showAnimation(kind, ...args));
    return FourSymbolsUI.instance ?? { showAnimation };
  }

  selfElements = bind(Node);
  selfElementsBg = bind(Node);
  selfTurntableLuZi = bind(Node);
  selfTurntableQLCF = bind(Node);
  selfTurntableJiFen = bind(Node);
  selfDropItem = bind(Node);
  otherElements = bind(Node);
  otherElementsBg = bind(Node);
  otherTurntableJiFen = bind(Node);
  otherTurntableLuZi = bind(Node);
  otherTurnableOpenBox = bind(Node);
  otherTurntableLottery = bind(Node);
  otherTurntableQLCF = bind(Node);
  /** Covers the room while the own furnace runs. */
  maskNode = bind(Node);

  /** The seat leaves an elixir's beans out until the furnace has shown them. */
  protected readonly untilSmelted: typeof awardsUntilShown = winUntilShown;

  private readonly gameNodes: Node[] = [];
  private aniHandlerMap!: Handlers;

  /** The button beside the row. */
  abstract onClickTreasureInfo(): void;

  override onLoad(): void {
    this.maskNode.active = this.otherElementsBg.active = false;
    events.on(ConstantVals.OTHER_CHAIR_FREE, ({ value }) => this.setOtherElementsVisible(!value), this);
    events.on(AzureDragonEvent.SetUIMask, isShown => (this.maskNode.active = isShown), this);
    events.emit(ConstantVals.SKILL_SET_LEFT_DURATION_VISIBLE, false);
    // The order matters from here on. The handler map must exist before the listeners, since
    // `onElements` reads it directly, and the listeners before the request whose reply they take.
    // The instance is published last, when `showAnimation` can work.
    this.attachNodeToGame();
    this.initAnimationHandler();
    this.initLisenter();
    this.fetchEnterData();
    FourSymbolsUI.instance = this;
    // `splice(0)` empties the queue as it is read, so a later layer doesn't replay these calls.
    for (const show of FourSymbolsUI.showQueue.splice(0)) show(this);
  }

  override onDestroy(): void {
    // The holders hang in other layers of the room, so they wouldn't go with this node.
    for (const holder of this.gameNodes) holder.destroy();
    FourSymbolsUI.instance = null;
  }

  showAnimation<K extends Kind>(kind: K, ...args: Parameters<Handlers[K]['setData']>): void {
    // The signature has already checked the arguments against the kind. The looser type is needed
    // because TypeScript can't match `args` to one member of the handler map while `K` is open.
    const handler: { setData(...data: unknown[]): unknown } | undefined = this.aniHandlerMap[kind];
    handler?.setData(...args);
  }

  setOtherElementsVisible(isShown: boolean): void {
    this.otherElementsBg.active = isShown;
    // Hiding also empties the row, so that whoever takes the seat next doesn't find the last
    // player's elements there.
    if (!isShown) this.aniHandlerMap[Kind.Other_Element].clearAllElements();
  }

  fetchEnterData(): void {
    // Asks for the own chair only. The answer comes back through `onElements`.
    this.sendGameMsg(CmdCode.ELEMENT_COMPOSE_CURRENT_LIST, buildProto.ElementListReq, {
      chairId: GameUtil.userInfo.chairId,
    });
  }

  protected initLisenter(): void {
    this.listen(CmdCode.ELEMENT_COMPOSE_CURRENT_LIST, buildProto.ElementListResp, this.onElements);
    this.listen(CmdCode.ELEMENT_COMPOSE_RESULT, buildProto.ElementComposeElixirResp, this.onElixir);
    this.listen(CmdCode.QING_LONG_OPEN_TREASURE_BOX, buildProto.QingLongOpenTreasureBoxResp, this.onBoxOpened);
    this.listen(CmdCode.QING_LONG_FISH_BE_CATCHED, buildProto.UserCatchedQingLongFish, this.onBossCaught);
    this.listen(CmdCode.QING_LONG_USER_GET_POINTS, buildProto.QingLongUserGetPoints, ({ chairId, points }) =>
      this.showAnimation(GameUtil.isMyChair(chairId) ? Kind.Self_JiFen : Kind.Other_JiFen, points),
    );
  }

  /** The furnace queues the elixir until the seat's row has filled on the screen, too. */
  protected onElixir({ chairId, composeType, winScore }: ElementComposeElixirResp): void {
    // The text shows the score times `MultRate`, while `beans` below gets the server's unscaled
    // amount: at a rate of 2, a win of 500 reads 1000 but is noted as 500. An unknown elixir type
    // gets an empty name.
    const text = [AzureElixirNameMap[composeType] ?? '', winScore * PropmultManager.MultRate] as const;
    if (!GameUtil.isMyChair(chairId)) return this.showAnimation(Kind.Other_LuZi, ...text);
    this.showAnimation(Kind.Self_LuZi, ...text, this.untilSmelted(this, [beans(winScore)]));
  }

  protected onBoxOpened({ chairId, awards }: QingLongOpenTreasureBoxResp): void {
    // The beans among the awards, if there are any. Another seat's box without beans shows
    // nothing, while the own box is presented in either case.
    const won = awards.find(({ id }) => id === ConstantVals.PROPDATA_LUCKYSCORE);
    if (GameUtil.isMyChair(chairId)) void presentBox(awards, won);
    else if (won) this.showAnimation(Kind.Other_OpenBox, won.count * PropmultManager.MultRate);
  }

  private attachNodeToGame(): void {
    this.otherElementsBg.opacity = this.otherElements.opacity = 0;
    // The list's order is the order of the children. The mask stands after the banners and before
    // the own furnace, so that it covers them but not the furnace.
    this.hold(ConstantVals.TURNTABLELAYER, 0, [
      this.selfTurntableJiFen,
      this.selfTurntableQLCF,
      this.otherTurntableLottery,
      this.otherTurntableLuZi,
      this.otherTurnableOpenBox,
      this.otherTurntableJiFen,
      this.otherTurntableQLCF,
      this.selfDropItem,
      this.maskNode,
      this.selfTurntableLuZi,
    ]);
    // The z-index of -1 puts the rows behind the layer's children at 0 and above.
    this.hold(ConstantVals.GAMENOTIFYLAYER, -1, [
      this.otherElementsBg,
      this.otherElements,
      this.selfElementsBg,
      this.selfElements,
    ]);
  }

  /** Moves the nodes into a new holder in the middle of a layer of the room. */
  private hold(layerName: LayerName, zIndex: number, nodes: readonly Node[]): void {
    // Falls back to this component's own node where the room lacks the layer.
    const layer = GameLayerManger.getLayerForName(layerName) ?? this.node;
    const holder = layer.addChild(new Node('fourSymbols'), zIndex);
    // The world's centre is converted to the layer's coordinates, so the nodes keep their offsets
    // from the middle of the screen whatever the layer's own origin is.
    holder.position = layer.fromWorld(WORLD_CENTRE);
    for (const node of nodes) holder.addChild(node);
    this.gameNodes.push(holder);
  }

  private initAnimationHandler(): void {
    const handlers = (this.aniHandlerMap = handlersOf(this));
    // Hands the furnace's two steps to the row of the same seat, so that the row decides when its
    // furnace appears and runs. Crossing the pairs would start the wrong seat's furnace.
    const feed = (row: AzureElementsLayout, furnace: AzureLuZi) =>
      row.setLuZiAction(
        () => furnace.runAppear(),
        () => furnace.runRongLian(),
      );
    handlers[Kind.Self_Element].isSelf = true;
    feed(handlers[Kind.Self_Element], handlers[Kind.Self_LuZi]);
    feed(handlers[Kind.Other_Element], handlers[Kind.Other_LuZi]);
  }

  private onElements({ chairId, elements, newElement, fishId }: ElementListResp): void {
    const row = GameUtil.isMyChair(chairId) ? Kind.Self_Element : Kind.Other_Element;
    if (row === Kind.Other_Element) this.setOtherElementsVisible(true);
    // With -1 the whole list is set on the row at once. Any other value, 0 included, is a newly
    // won element and is animated, with the id of the fish it came from.
    if (newElement === NO_NEW_ELEMENT) this.aniHandlerMap[row].setAlreadyHaveElements(elements);
    else this.showAnimation(row, newElement, fishId);
  }

  private async onBossCaught(caught: UserCatchedQingLongFish): Promise<void> {
    // Both seats get their new total at once and then wait for the boss's death. After that the
    // own seat gets the wheel, while the other gets a banner followed by flying medals.
    const { chairId, currentTotalScore, medalCountList, selectedIndex: index } = caught;
    const isMine = GameUtil.isMyChair(chairId);
    if (isMine) BackpackManager.refreshHallAllScore(currentTotalScore);
    else events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score: currentTotalScore, chairId });
    // The medals of the winning block: counts of 5, 10 and 20 with index 1 give 10. An index
    // outside the list gives 0.
    const medals = { id: AzureDragonItemId.Medal, count: medalCountList[index] ?? 0 };
    // Made before the wait, not after it, so the win is registered as not yet shown while the boss
    // is still dying. The own seat's callback calls the result later.
    const noteShown = isMine ? awardsUntilShown(this, [beans(caught.winScore), medals]) : undefined;
    await this.wait(DEATH_SECONDS);
    // Sent for either seat's catch. The room's entrance panel answers it by asking for the boss's
    // state again.
    events.emit(AzureDragonEvent.AzureDragonBeCatched);
    const [score, medal] = [caught.winScore * PropmultManager.MultRate, medals.count];
    if (!isMine) return this.showAnimation(Kind.Other_Lottery, score, () => void this.showOthersWin(score, medal));

    // One block for each count in the server's order, so `index` still points at the winning one.
    const items = medalCountList.map(count => ({ count, id: AzureDragonItemId.Medal }));
    // The wheel's view runs this when it is destroyed, which can also happen while the room is
    // being torn down; hence the check of `isValid`. The points and the drop start together, and
    // the kill banner waits for the drop's own callback.
    const callback = () => {
      if (!this.isValid) return;
      noteShown?.();
      this.showAnimation(Kind.Self_JiFen, caught.winPoints);
      this.showAnimation(Kind.Self_Drop, { score, medal, callback: () => this.showAnimation(Kind.Self_Kill, score) });
    };
    open(AzureDragonViewConstantVals.Lottery, { items, index, score, callback });
  }

  private async showOthersWin(score: number, medals: number): Promise<void> {
    const drops = layers.drops();
    // Without the drops layer the kill banner is left out as well.
    if (!drops) return;
    const { x, y } = drops.getMoveEndPosCopy().other;
    drops.dropItemAtPointToPoint(AzureDragonItemId.Medal, medals, WORLD_CENTRE.x, WORLD_CENTRE.y, x, y, false);
    // Gives the medals a second of flight from the centre to the other seat before the banner
    // comes.
    await this.wait(1);
    this.showAnimation(Kind.Other_Kill, score);
  }
}

async function presentBox(awards: readonly Award[], won?: Award): Promise<void> {
  const callback = () => GameUtil.GetReward(awards);
  // Waits for the view to finish before asking for the balance below. In the other branch the
  // requests go out as soon as the awards are shown. The view gets the unscaled count.
  if (won) await PopLayerManger.popView(AzureDragonViewConstantVals.OpenBox, { score: won.count, callback });
  else GameUtil.showAward(awards);
  // No reply tells of the medals that were spent, and a view that is closed early credits nothing.
  GameUtil.sendQueryThinPackInfo();
  GameUtil.queryUserScore();
}
