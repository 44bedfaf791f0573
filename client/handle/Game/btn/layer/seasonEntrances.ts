/*
 * Keeps the season icons of a room in step with what the server reports. Each status message
 * passes through addEntrances, which turns its entries into icon paths and sorts them by slot;
 * both slots end in addOrMark, which spawns an icon or finds the one that stands there, then sets
 * its red point. When a status names another season than the remembered one, the old icons are
 * destroyed before the new ones are added. Floor levels, fish drops and camp notices come by
 * messages of their own.
 */
import { layers } from '@game/client/handle/Game/layers';
import { Season3DataConfig } from '@game/client/handle/Season/season_3/season3Data';
import { Season5PreConfig } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import { Season1007Config } from '@game/client/handle/Season/season_1007/Season1007Config';
import { SeasonNames } from '@game/client/handle/Season/seasonNames';
import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, openInTurn } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { type Component, events, type Node, WORLD_CENTRE } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';
import type { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import type { SeasonExpressEntrance } from '@game/client/handle/Season/SeasonExpressEntrance';
import { keepAsking } from '@game/client/util/views/whenInDoubt';

/**
 * An rp of -1 adds nothing, while 0 still brings the icon, with its red point set to 0.
 */
const NO_ICON = -1;
const HEAVEN_SEASON = 1007;
const FLOOR_NODE = 'season1007_CurFloor';
const Slot = { roomPlay: 1, specialRow: 2 };

/** What the running season shows in a room. At midnight the next one may begin. */
export function listenForSeasons(layer: GameButtonLayer): void {
  // Zero stands for no season seen yet, so the first status never counts as a change.
  let running = 0;
  layer.listen(CmdCode.SEASON_FUNCTION_STATUS, buildProto.SeasonFunctionStatus, status => {
    const { seasonId } = status;
    // This has to precede addEntrances, or the clearing would also reach the icons of the new
    // season.
    if (running && seasonId && seasonId !== running) changeSeason(layer, seasonId);
    // A status with season 0 keeps the last season: after 1006, 0, 1007 the change is still
    // noticed.
    running = seasonId || running;
    addEntrances(layer, status);
  });
  keepAsking(layer, CmdCode.SEASON_FUNCTION_STATUS);
  layer.listen(CmdCode.SEASON_BAGUA_ROOM_RP, buildProto.BaGuaRpResp, ({ rp }) => {
    if (rp !== NO_ICON) void addToSpecialRow(layer, Season3DataConfig.Season3BaGuaIcon, rp);
  });
  keepAsking(layer, CmdCode.SEASON_BAGUA_ROOM_RP);
  layer.listen(CmdCode.SEASON_QIYU_AWARD_CARD, buildProto.SeasonQiYuFishDieResp, dropHeroCards);
  layer.listen(CmdCode.SEASON_JZFYQ_NOTICE, buildProto.SeasonJiuZhouOwnerNotice, notice => {
    const { NOTIFY } = Season5PreConfig.subViewConfig;
    // A player who looks at the map is told at once. If the news waited, he would hear all that he has seen again.
    if (PopLayerManger.getPopView(ViewConstantVals.SEASON_5_PRE)) open(NOTIFY, notice);
    else openInTurn(POPVIEW_MESSAGE_LIST_ENUM.REDPACK, NOTIFY, notice);
    events.emit(Season5PreConfig.event.CAMP_NOTIFY);
  });

  // Covers a room entered while season 1007 already runs; a later start is caught by changeSeason.
  if (GameUtil.globalDataInfo.seasonResp?.seasonId === HEAVEN_SEASON && GameUtil._gameRoomName === '赛')
    followFloor(layer);
}

function changeSeason(layer: GameButtonLayer, seasonId: number): void {
  // The components are looked up by name, as their classes are imported as types only and do not
  // exist here at run time.
  for (const type of ['RoomPlayEntrance', 'SeasonExpressEntrance'])
    for (const { node } of layer.node.getComponentsInChildren<Component>(type)) node.destroy();
  layer.node.child(FLOOR_NODE)?.destroy();
  layer.sendLoginMsg(CmdCode.SEASON_ROOM_INFO);
  if (seasonId === HEAVEN_SEASON) followFloor(layer);
}

function followFloor(layer: GameButtonLayer): void {
  // The listener stands before the request goes out, so the answer cannot miss it.
  layer.listen(CmdCode.SEASON_JSJCT_GAME_LEVEL, buildProto.SeasonJsjctLevel, ({ level }) => showFloor(layer, level));
  layer.sendGameMsg(CmdCode.SEASON_JSJCT_GAME_LEVEL);
}

function addToSpecialRow(layer: GameButtonLayer, path: string, redPoint: number): Promise<void> {
  return addOrMark<SeasonExpressEntrance>(layer, layer._act403Node, path, 'SeasonExpressEntrance', redPoint);
}

function addToRoomPlay(layer: GameButtonLayer, path: string, redPoint: boolean): Promise<void> {
  return addOrMark<RoomPlayEntrance>(layer, layer.roomPlay.initRoomPlayeNode(), path, 'RoomPlayEntrance', redPoint);
}

/** The server is asked again when a red point may have changed. */
async function addOrMark<Entrance extends Component & { RedPoint: unknown }>(
  layer: GameButtonLayer,
  parent: Node,
  path: string,
  type: string,
  redPoint: Entrance['RedPoint'],
): Promise<void> {
  const added = await layer.spawn(path, { parent, sameName: 'keep' });
  // If the spawn yields no node, or one without the component, the entrance already under the
  // parent gets the red point.
  const entrance = added?.getComponent<Entrance>(type) ?? parent.getComponentInChildren<Entrance>(type);
  if (entrance) entrance.RedPoint = redPoint;
}

function addEntrances(layer: GameButtonLayer, { seasonId, data }: Proto.SeasonFunctionStatus): void {
  for (const { id, pos, rp } of data) {
    // For season 1007 and id 3 the path ends in "1007/entrance_3".
    const path = `${SeasonNames.SeasonEntranceIcon}${seasonId}/entrance_${id}`;
    if (pos === Slot.roomPlay) void addToRoomPlay(layer, path, rp);
    // This slot takes a number, so true becomes 1 and false 0. An entry with any other pos is
    // passed over.
    if (pos === Slot.specialRow) void addToSpecialRow(layer, path, Number(rp));
  }
}

async function showFloor(layer: GameButtonLayer, level: number): Promise<void> {
  // Awaited, since the lookup below needs the node. A later level finds it by the same name and
  // only sets the new floor.
  await layer.spawn(Season1007Config.SubViewConfig.FLOOR_SHOW.path, {
    name: FLOOR_NODE,
    sameName: 'keep',
    at: WORLD_CENTRE,
  });
  layer.node.child(FLOOR_NODE)?.getComponent('Season1007FloorShow')?.initCurFloor(level);
}

function dropHeroCards({ fishId, cards }: Proto.SeasonQiYuFishDieResp): void {
  const sea = layers.fish();
  const fish = sea?.takePlaceOf(fishId, sea.virtPropFishAry);
  const drops = layers.drops();
  // Without the sea, the fish or the drop layer there is no place to drop from, and the cards are
  // not shown.
  if (!fish || !drops) return;
  for (const { id, count } of cards) {
    const { url, name } = Season3DataConfig.getHeroInfoByID(id);
    drops.showDropPropByImgPath({ path: url, name }, count, fish.fishPos, { delayTime: 1 });
  }
}
