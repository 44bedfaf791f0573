/*
 * Brings the entrance of a room's side play onto the button layer and decides whether it or the
 * newbie task has their common corner. Two seconds after load, initRoomPlay looks up the
 * entrance's path and spawns it under a host node. The GameRoomPlayAndTaskState on that node holds
 * the current form, and the other methods work through it; until the node exists they do little or
 * nothing.
 */
import { RoomPlayConfig, RoomPlayMainLayerPath } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { GodWarCampEnum } from '@game/client/handle/layerScript/GodWar/GodWarData';
import { Preload } from '@game/client/Preload/Preload';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events, log, Node, Prefab } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';
import { GameRoomPlayAndTaskState, RoomPlayAndTaskState } from './GameRoomPlayAndTaskState';

const SET_UP_AFTER_SECONDS = 2;
const LONG_SCREEN_SHIFT = 80;
const GAME_TYPES_WITH_PLAYS: number[] = [
  ConstantVals.GAME_TYPE_SEASON,
  ConstantVals.GAME_TYPE_NORMAL,
  ConstantVals.GAME_TYPE_FOURSYMBOLS,
  ConstantVals.GAME_TYPE_BOSSPLAY,
  ConstantVals.GAME_TYPE_GODWAR,
  ConstantVals.GAME_TYPE_MECHA,
];

/** Nothing where the room has no play, or the server has switched it off. */
function entrancePathOf(room: string): string | undefined {
  // A setting or room that is missing gives undefined, which isn't 0, so the play counts as
  // switched on.
  const isOff = GameUtil.getClientNeedJson('NEWROOMGAMES')?.[room] === 0;
  if (isOff || !GameUtil.getFeatureShow('feature_playerRankList')) return undefined;
  if (!GAME_TYPES_WITH_PLAYS.includes(GameUtil.gameType)) {
    return void log.info(`只有普通房间才或者圣兽房间才会有房间玩法 GameUtil.gameType: ${GameUtil.gameType}`);
  }
  if (!RoomPlayConfig[room]) return void log.info(`此房间没有特殊玩法 : ${room}`);
  // A season's entrances come with its status.
  if (room === '赛') return undefined;
  // In this room the entrance depends on the player's camp; the other camps get the one from
  // RoomPlayConfig.
  const isZeus = room === '诸' && GameUtil.userInfo.Camp === GodWarCampEnum.ZHOUSHI;
  return (isZeus ? ViewConstantVals.GODWAR_ROOMENTRANCE_2 : RoomPlayConfig[room]).path;
}

/** Hosts the entrance of the room's side play. */
export class RoomPlayHost {
  constructor(private readonly layer: GameButtonLayer) {}

  /** The play is in its big form, and so in the place of the newbie task. */
  get isShown(): boolean {
    return this.state?.roomPlayShow ?? false;
  }

  /**
   * Looked up at each use, because the host node is made late. Null means that there is no play to
   * switch.
   */
  private get state(): GameRoomPlayAndTaskState | null {
    return this.layer.roomPlayNode?.getComponent(GameRoomPlayAndTaskState) ?? null;
  }

  load(): void {
    this.layer.switchNode.active = false;
    // The delay leaves time for the room's name, type and settings, which are read only when
    // initRoomPlay runs.
    this.layer.scheduleOnce(() => this.initRoomPlay(), SET_UP_AFTER_SECONDS);
  }

  switchState(): void {
    if (this.state) this.state.switchState();
    else this.layer.switchNode.active = false;
  }

  /** On a slow line the newbie's tasks come when the play has already taken their common corner for itself. */
  makeWay(): void {
    if (this.state?.isAlone) void this.show();
  }

  /** The host node, made when it is first needed. */
  initRoomPlayeNode(): Node {
    const { layer } = this;
    if (layer.roomPlayNode) return layer.roomPlayNode;
    const host = new Node('roomPlayNode');
    // The state gets its nodes before the host joins the layer. The task's start position is
    // passed along as the place it returns to.
    host.addComponent(GameRoomPlayAndTaskState).init(layer.switchNode, layer.gameTaskNode, layer.taskStartPosNode.x);
    return layer.node.addChild(host);
  }

  private async initRoomPlay(): Promise<void> {
    const room = GameUtil._gameRoomName ?? '';
    const path = entrancePathOf(room);
    if (!path) return;
    const entrance = await this.layer.spawn(path, {
      parent: this.initRoomPlayeNode(),
      setup: node => (node.x += GameUtil.getWinSizeIsIphoneX() ? LONG_SCREEN_SHIFT : 0),
    });
    if (!entrance) return;

    // During the new-player guide of such a room the play stays hidden until the guide's end is
    // announced.
    const isGuided = GameUtil.globalDataInfo.bNewPlayerGuide && GameUtil.checkGameRoomTypeGuide();
    if (isGuided) this.state?.setRoomPlayState(RoomPlayAndTaskState.NoRoomPlay);
    else void this.show();
    // Registered only once the entrance is there, so show has something to work on when the event
    // comes.
    events.on(ConstantVals.NEWPLAYERGUIDEOVER, () => this.show(), this.layer);

    const mainLayer = RoomPlayMainLayerPath[room];
    if (mainLayer && !GameUtil.isOpenRes()) Preload.putToPreloadQueue({ path: mainLayer, type: Prefab });
  }

  private async show(): Promise<void> {
    // Whether there is a task is read after this wait, not at the call, so changes made in the
    // meantime count.
    await this.layer.wait(0);
    const { DisplayNewPlayerTask, RoomPlayOnly } = RoomPlayAndTaskState;
    this.state?.setRoomPlayState(this.layer.tasks._hasTask ? DisplayNewPlayerTask : RoomPlayOnly);
  }
}
