import { KpLqGameScript } from '@game/client/handle/layerScript/Activity/activity_331/KpLqGameScript';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals, CURRROMMTYPE } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { GAME_TYPES } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Component, Node } from '@game/engine';
import { type SwitchableButton, VisibleBtnSharedData } from '../btn/VisibleBtnSharedData';
import { BannanConfig, PeachConfig, SnowMonsterConfig, XunGuaConfig } from '../energyPlay/configs';
import type { GameSceneHandle } from '../GameSceneHandle';
import { layers } from '../layers';
import type { northSeaMosterMain } from '../northSea/northSeaMosterMain';
import { winRed100GameComponent } from '../winRed100/winRed100GameComponent';
import { offerFreeDraws } from './prompts';

type Buttons = Partial<Record<SwitchableButton, boolean>>;

/** How a game type differs from the plain room. */
interface RoomSetup {
  code?: CURRROMMTYPE;
  /** Button groups that it shows or hides. */
  buttons?: Buttons;
  skills?: 'hidden' | 'leftHidden';
  /** The height from which the side entrances hang. */
  entrancesTop?: number;
  /** A prefab for the background layer, which loads before the overlay. */
  backdrop?: string;
  overlay?: string;
  /** The key under which the server lists the room's free draws, if that isn't its server id. */
  freeDrawKey?: number;
  /** The seat has to wait for the overlay. */
  sitsDownLate?: boolean;
}

const BOSS_BUTTONS = { prizepoll: false, uiVisiblBtn: false };
/** The board of the fighters' ranks lies where the entrances are elsewhere. */
const BOSS_ROOM = { skills: 'leftHidden', entrancesTop: 326 } as const;
const CONTEST = { buttons: { ...BOSS_BUTTONS, onileBtn: false }, skills: 'hidden' } as const;

const SETUPS: Partial<Record<number, RoomSetup>> = {
  [GAME_TYPES.GAME_TYPE_NORMAL]: { buttons: { onileBtn: true, prizepoll: true, uiVisiblBtn: true } },
  [GAME_TYPES.GAME_TYPE_ARENA]: { ...CONTEST, code: CURRROMMTYPE.ARENA, overlay: 'fish/arena/arenaGameView' },
  [GAME_TYPES.GAME_TYPE_MATCH]: {
    ...CONTEST,
    code: CURRROMMTYPE.MATCH,
    overlay: 'fish/match/matchScoringBoard',
    sitsDownLate: true,
  },
  [GAME_TYPES.GAME_TYPE_PRIVATE_HOUSE]: {
    code: CURRROMMTYPE.PERSONAL,
    overlay: 'fish/privateHouse/privateHouseGame',
    freeDrawKey: 40_000,
  },
  [GAME_TYPES.GAME_TYPE_BOSS_WAR]: {
    ...BOSS_ROOM,
    code: CURRROMMTYPE.CLUBBOSS,
    buttons: BOSS_BUTTONS,
    overlay: 'fish/game/boss/bossWarView',
  },
  [GAME_TYPES.GAME_TYPE_WORLD_BOSS]: {
    ...BOSS_ROOM,
    code: CURRROMMTYPE.WORLDBOSS,
    buttons: { ...BOSS_BUTTONS, activityNode: false, discountGfitNode: false, '347GiftNode': false },
    backdrop: 'fish/game/world_boss/worldboss_bg',
    overlay: 'fish/game/world_boss/worldboss_info',
  },
  [GAME_TYPES.GAME_TYPE_NORTHSEAMONSTER]: { code: CURRROMMTYPE.NORTHSEASMONSTER },
  [GAME_TYPES.GAME_TYPE_CLUB_FISHERIES]: {
    code: CURRROMMTYPE.ZHUANSHU,
    overlay: 'fish/clubFisheries/clubFisheriesNode',
    freeDrawKey: 50_000,
  },
  [GAME_TYPES.GAME_TYPE_FOURSYMBOLS]: { code: CURRROMMTYPE.QINGLONG },
};

/** What is special about a room, by the first character of its name. */
const NAMED_ROOMS: Partial<Record<string, { code: CURRROMMTYPE; freeDrawKey: number }>> = {
  新: { code: CURRROMMTYPE.XINSHOU, freeDrawKey: 10 },
  机: { code: CURRROMMTYPE.JIJIA, freeDrawKey: GAME_TYPES.GAME_TYPE_MECHA },
  百: { code: CURRROMMTYPE.BAIPAO, freeDrawKey: 100 },
  千: { code: CURRROMMTYPE.QIANPAO, freeDrawKey: 1000 },
  万: { code: CURRROMMTYPE.WANPAO, freeDrawKey: 10_000 },
};

/** The energy plays, by activity type. */
const ENERGY_PLAYS: Partial<Record<number, new () => Component>> = {
  401: XunGuaConfig,
  406: BannanConfig,
  411: SnowMonsterConfig,
  413: PeachConfig,
};

/** Fits the room to its game type and asks for a seat. */
export function setUpGameType(scene: GameSceneHandle): void {
  const { gameType } = GameUtil;
  const setup = SETUPS[gameType] ?? {};
  GameUtil._currRoomType = setup.code ?? GameUtil._currRoomType;
  showButtons({ activityNode: true, ...setup.buttons });
  if (setup.skills === 'hidden') scene.skillLayer.active = false;
  if (setup.skills === 'leftHidden') layers.skills()?.hideLeftSkillNode(false);
  const entrances = layers.buttons()?._godwarActLayout;
  if (entrances) entrances.y = setup.entrancesTop ?? entrances.y;
  if (gameType === ConstantVals.GAME_TYPE_NORMAL) attachSidePlays(scene);
  if (gameType === ConstantVals.GAME_TYPE_NORTHSEAMONSTER) return void enterNorthSea(scene);

  void addOverlays(scene, setup);
  if (!setup.sitsDownLate) askForSeat();
}

/** Ordinary rooms share a game type and are told apart by their names. */
export function setUpRoomKind(scene: GameSceneHandle): void {
  const room = NAMED_ROOMS[GameUtil._gameRoomName ?? ''];
  if (room) GameUtil._currRoomType = room.code;
  const { freeDrawKey = LoginManger.lastServerid } = room ?? SETUPS[GameUtil.gameType] ?? {};
  offerFreeDraws(scene, freeDrawKey);
}

/** The button layer reads this when it starts. */
function showButtons(groups: Buttons): void {
  VisibleBtnSharedData.resetState();
  for (const [group, isShown] of Object.entries(groups))
    VisibleBtnSharedData.visibleBtn.set(group as SwitchableButton, isShown);
}

const askForSeat = () => ConnectionManger.instance.loginToLoginAndGame();

function attachSidePlays(scene: GameSceneHandle): void {
  scene.node.addComponent(winRed100GameComponent);
  scene.node.addComponent(KpLqGameScript);
  attachEnergyPlays(scene, GameUtil._activityIconList);
  // Some events begin with a new day, of which a new list tells.
  scene.listen(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, ({ icons }) =>
    attachEnergyPlays(scene, icons),
  );
}

function attachEnergyPlays({ node }: GameSceneHandle, icons: readonly { type: number }[]): void {
  for (const play of icons.flatMap(({ type }) => ENERGY_PLAYS[type] ?? [])) node.getOrAddComponent(play);
}

async function addOverlays(scene: GameSceneHandle, { backdrop, overlay, sitsDownLate }: RoomSetup): Promise<void> {
  if (backdrop) await scene.spawn(backdrop, { parent: scene.backgroundLayer });
  if (overlay) await scene.spawn(overlay, { parent: scene.specileGameTypeLayer });
  if (sitsDownLate && scene.isValid) askForSeat();
}

/** This battle brings its own cannon, bullets and buttons, and can't be played without them. */
async function enterNorthSea(scene: GameSceneHandle): Promise<void> {
  layers.skills()?.northSeaBossOperation();
  for (const node of [scene.gameBtnLayer.parent as Node, scene.rockerLayer]) node.active = false;
  const overlay = await scene.spawnScript<northSeaMosterMain>('fish/northSea/northSeaGame', 'northSeaMosterMain', {
    parent: scene.specileGameTypeLayer,
    setup: ({ cannon }) => layers.cannons()?.northSeaMonsterSpecialOp(cannon),
  });
  if (!scene.isValid) return;
  if (!overlay) return turnBack();
  const bulletLayer = layers.bullets();
  if (bulletLayer) bulletLayer.bulletPrefab = overlay.bulletPre;
  askForSeat();
}

function turnBack(): void {
  const leave = () => GameUtil.gameBackHall();
  void ResourceLoadUtil.openTips({ str: '房间加载失败，请稍后再试', okCall: leave, cannel: leave });
}
