/*
 * Runs a game room's scene from load to teardown. onLoad clears state that outlives a scene,
 * registers the layer nodes by name, and then hands the scene to the guide, shake, prompt, push
 * and game-type helpers. start resets session flags, sets up the room kind and sends the first
 * requests. onDestroy ends open plays and resets the shared counters and lists, so the next room
 * doesn't inherit them. The layers must be registered before the helpers run, because the helpers
 * receive the scene itself.
 */
import { ActivityJumpScript } from '@game/client/handle/layerScript/Activity/ActivityJumpScript';
import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { GameTimeSchedule } from '@game/client/net/GameTimeSchedule';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { Preload } from '@game/client/Preload/Preload';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger, type LayerName } from '@game/client/util/GameLayerManger';
import { GameUtil } from '@game/client/util/GameUtil';
import { abandonPlays } from '@game/client/util/lostAnswers';
import { PlayScene } from '@game/client/util/PlayScene';
import { CmdCode } from '@game/common/proto';
import { Animation, bind, bindAll, events, Label, Node, scenes } from '@game/engine';
import { AssetRelease } from './fish/factory/AssetRelease';
import { CurrentRoomRankValue } from './roomPlay/RoomPlayConfig';
import { listenForGuides, offerCannonGuide, resumeGuide } from './scene/guides';
import { listenForPrompts, queueBindPhonePrompt } from './scene/prompts';
import { listenForRoomPushes } from './scene/roomPushes';
import { setUpGameType, setUpRoomKind } from './scene/roomSetups';
import { listenForShakes } from './scene/shakes';

/** The room: it registers the layers, fits them to the game type, and asks for a seat. */
export class GameSceneHandle extends PlayScene {
  /**
   * From here to SpecialShowEffectLayer, each node is also registered under a LayerName in
   * registerLayers. A new layer needs both a field here and an entry there.
   */
  changeBgLayer = bind(Node);
  backgroundLayer = bind(Node);
  bulletLayer = bind(Node);
  fishLayer = bind(Node);
  cannonLayer = bind(Node);
  coinLayer = bind(Node);
  skillLayer = bind(Node);
  specialEffectLayer = bind(Node);
  gameBtnLayer = bind(Node);
  fallLayer = bind(Node);
  specileGameTypeLayer = bind(Node);
  contentLayer = bind(Node);
  gameNotifyLayer = bind(Node);
  gameChatLayer = bind(Node);
  turnTabletLayer = bind(Node);
  LightningLayer = bind(Node);
  WindowEffectLayer = bind(Node);
  ArrowLayer = bind(Node);
  SpecialPlayNode = bind(Node);
  SpecialShowEffectLayer = bind(Node);

  /**
   * This node and the ones below aren't put into GameLayerManger, so code that needs them has to
   * hold the scene and read the field.
   */
  rockerLayer = bind(Node);
  guideNode = bind(Node);
  prizePoolTipNode = bind(Node);
  prizePoolTipArr = bindAll(Label);
  /** The first also has the named clips. */
  p_sceneShake = bindAll(Animation);

  override onLoad(): void {
    // These lists and names live outside the scene, so a second room would otherwise open with the
    // views, messages and fish of the first.
    GameUtil.clearViewList();
    NobleNotifyManager.cleanMessage();
    AssetRelease.instance.clearFishList();
    GameUtil.globalDataInfo.sCurrPopViewName = '';
    this.registerLayers();

    listenForGuides(this);
    listenForShakes(this);
    listenForPrompts(this);
    listenForRoomPushes(this);
    setUpGameType(this);

    // Emitted after the layers are registered and the game type is set up, so a handler that gets
    // the scene from this event can rely on both.
    events.emit(ConstantVals.ENTERGAMESCENEEVENT, this);
    this.node.addComponent(GameTimeSchedule);
    this.node.addComponent(ActivityJumpScript);
  }

  override start(): void {
    super.start();
    queueBindPhonePrompt();
    const session = GameUtil.globalDataInfo;
    // The session object outlives the scene, so these values are reset at each start instead of
    // relying on field defaults.
    session.bShowModuleGuideLayer = false;
    session.nShowGameDragonTreasureLv = 0;
    if (scenes.current) scenes.current.name = ConstantVals.GAMESCENENAME;
    GameUtil._inDOVA = 0;

    offerCannonGuide(this);
    setUpRoomKind(this);
    Preload.preloadOnGame();
    resumeGuide();
    GameUtil.sendQueryThinPackInfo();
    // Asked once directly, because the listener below is added only afterwards and can't answer
    // for an event that has already passed.
    this.askForFireSpeed();
    // A new seat, as after a reconnection, begins without the player's fire speed.
    events.on(ConstantVals.GAME_USER_ME_SITE_DOWN, this.askForFireSpeed, this);
  }

  override onDestroy(): void {
    // A player who leaves on a dead line hasn't ended his plays yet.
    abandonPlays();
    GameUtil.resetAddScoreAnimId();
    AssetRelease.instance.clearFishList();
    // The rank entries are shared module state, so their counters are zeroed in place and the
    // objects themselves stay.
    for (const rank of Object.values(CurrentRoomRankValue)) rank.enterIntoRoomTimes = 0;
    // A player who goes straight to another room has that room's name by now.
    if (!WebSocketUtil.getWebSocketUil().hasStay) GameUtil._gameRoomFullName = '';
  }

  /**
   * Does nothing outside the season game type, so start and the seat event can both call it
   * without a check of their own.
   */
  private askForFireSpeed(): void {
    if (GameUtil.gameType === ConstantVals.GAME_TYPE_SEASON) this.sendGameMsg(CmdCode.SEASON_YUMIAO_SPEED_BUFF);
  }

  /**
   * The Record type makes the compiler demand a node for each LayerName and reject a name that
   * isn't one. Object.entries widens the keys to string, and the cast in the loop is sound because
   * the literal holds no other keys.
   */
  private registerLayers(): void {
    const nodes: Record<LayerName, Node> = {
      CHANGEBGLAYER: this.changeBgLayer,
      BACKGROUNDLAYER: this.backgroundLayer,
      BULLETLAYER: this.bulletLayer,
      FISHLAYER: this.fishLayer,
      CANNONLAYER: this.cannonLayer,
      COINLAYER: this.coinLayer,
      SKILLLAYER: this.skillLayer,
      SPECIALEFFECTLAYER: this.specialEffectLayer,
      GAMEBUTTONLAYER: this.gameBtnLayer,
      FALLLAYER: this.fallLayer,
      SPECIALGAMETYPELAYER: this.specileGameTypeLayer,
      CONTENTLAYER: this.contentLayer,
      GAMENOTIFYLAYER: this.gameNotifyLayer,
      GAMECHATLAYER: this.gameChatLayer,
      TURNTABLELAYER: this.turnTabletLayer,
      LIGHTNINGLAYER: this.LightningLayer,
      WINDOWEFFECTLAYER: this.WindowEffectLayer,
      ARROWLAYER: this.ArrowLayer,
      SPECIALPLAYNODE: this.SpecialPlayNode,
      SPECIALSHOWEFFECTLAYER: this.SpecialShowEffectLayer,
    };
    for (const [name, node] of Object.entries(nodes)) GameLayerManger.putLayer(name as LayerName, node);
  }
}
