import { GodWarDataConfig } from '@game/client/handle/layerScript/GodWar/GodWarData';
import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { openInTurn } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { act, Sprite, WORLD_CENTRE } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';
import type { GodWarTaskEntrance } from '@game/client/handle/layerScript/GodWar/GodWarTaskEntrance';
import type { GodWarWinnerTips } from '@game/client/handle/layerScript/GodWar/GodWarWinnerTips';
import type { JuwuTanBaoEntrance } from '@game/client/handle/Game/roomPlay/jwtb/JuwuTanBaoEntrance';

/** The world cup's cards were won in a room, not drawn in its view. */
const WON_IN_ROOM = 1;
const HUNT_NODE = 'jwtbEntrance';
const HUNT_SCRIPT = 'JuwuTanBaoEntrance';

/** Nobles, the god war, the treasure hunt and the world cup reach into the room: their messages place their entrances. */
export function listenForFeatures(layer: GameButtonLayer): void {
  layer.listen(CmdCode.NOBLE_QUERY_INFO, buildProto.NobleInfoRes, noble => showNoble(layer, noble));
  layer.sendLoginMsg(CmdCode.NOBLE_QUERY_INFO);
  layer.listen(CmdCode.JU_WU_TAN_BAO_INFO, buildProto.JuWuTanBaoInfoResp, hunt => void showHunt(layer, hunt));
  listenForWorldCup(layer);
  listenForGodWar(layer);
}

function showNoble(layer: GameButtonLayer, { show, lv, rp }: Proto.NobleInfoRes): void {
  const { honurNoble: entrance } = layer;
  entrance.active = HonourNobleUtil.NobleEntranceState = show;
  RedPointManager.setNodeVisibleByKey('nobleRp', rp);
  if (show) void layer.loadSpriteFrame(HonourNobleUtil.getNobleInfoByLv(lv).icon, entrance.get('icon', Sprite));
}

/**
 * The cards come with the catch, and show when the fish has finished dying. Those of a fish that had left the screen by
 * then show with the next, or when the player has left the room.
 */
function listenForWorldCup(layer: GameButtonLayer): void {
  const won: Proto.WorldCup22Card[] = [];
  layer.listen(CmdCode.WORLD_CUP22_GET_CARDS, buildProto.WorldCup22AwardCardsResp, ({ scene, awards }) => {
    if (scene === WON_IN_ROOM) won.push(...awards);
  });
  layer.hear(ConstantVals.WORLDCUPPLAYERCARD, function showFootBallPlayerCard() {
    const cards = won.splice(0);
    if (cards.length > 0) void PopLayerManger.popView(ViewConstantVals.ACTIVITY_410_CARD, { cards, isOverlay: true });
  });
  layer.whenDestroyed(() => {
    if (won.length > 0)
      openInTurn(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, ViewConstantVals.ACTIVITY_410_CARD, { cards: won });
  });
}

function listenForGodWar(layer: GameButtonLayer): void {
  layer.hear(GodWarDataConfig.event.WinnerLoginOrEnterRoom, winner => showWinnerTips(layer, winner));
  if (GameUtil._gameRoomName !== '诸') return;
  layer.listen(CmdCode.GOD_FIGHT_NOTICE, buildProto.GodFightWinnerLoginResp, winner => showWinnerTips(layer, winner));
  layer.listen(CmdCode.GOD_FIGHT_TRIGGER_TASK, buildProto.GodFightQueryTaskResp, task =>
    showGodWarTaskEntrance(layer, task),
  );
  layer.sendGameMsg(CmdCode.GOD_FIGHT_TRIGGER_TASK);
}

function showWinnerTips(layer: GameButtonLayer, winner: Proto.GodFightWinnerLoginResp): void {
  const { ONLINE, ENTER_ROOM } = GodWarDataConfig.winnerTips;
  const path = [ONLINE, ENTER_ROOM][winner.type - 1];
  if (path) void layer.spawnScript<GodWarWinnerTips>(path, 'GodWarWinnerTips', { setup: it => it.initView(winner) });
}

/** The entrance clears the flag when it goes. */
async function showGodWarTaskEntrance(layer: GameButtonLayer, task: Proto.GodFightQueryTaskResp): Promise<void> {
  if (GodWarDataConfig.taskEntranceState) return;
  GodWarDataConfig.taskEntranceState = true;
  const entrance = await layer.spawnScript<GodWarTaskEntrance>(
    GodWarDataConfig.getTaskEntrancePath(),
    'GodWarTaskEntrance',
    {
      parent: layer._godwarActLayout,
      setup: it => it.initEntranceData(task),
    },
  );
  if (!entrance) GodWarDataConfig.taskEntranceState = false;
}

/** A large copy whirls from the middle of the screen to the entrance's place, and gives way to it there. */
async function showHunt(layer: GameButtonLayer, hunt: Proto.JuWuTanBaoInfoResp): Promise<void> {
  const { path } = ViewConstantVals.JUWUTANBAO_ENTRANCE;
  const entrance = await layer.spawnScript<JuwuTanBaoEntrance>(path, HUNT_SCRIPT, {
    parent: layer._godwarActLayout,
    name: HUNT_NODE,
    sameName: 'keep',
    setup: ({ node }) => (node.opacity = 0),
  });
  if (!entrance) return;
  entrance.initData(hunt);
  const copy = await layer.spawnScript<JuwuTanBaoEntrance>(path, HUNT_SCRIPT, { at: WORLD_CENTRE });
  if (copy) {
    copy.EntranceBtn = false;
    copy.node.scale = 2;
    // The holder lays the entrance out at the end of the frame.
    await layer.wait(0);
    const place = layer.node.fromWorld(entrance.node.worldPosition);
    await copy.node.perform(act.parallel(act.moveTo(1, place), act.scaleTo(1, 1), act.rotateBy(1, -720)));
    copy.node.destroy();
  }
  entrance.node.opacity = 255;
}
