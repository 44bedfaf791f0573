import type { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { ActivityAnimationLeftList } from '@game/client/util/constants/activityIcons';
import { GameUtil } from '@game/client/util/GameUtil';
import { openInTurn } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type GuiXiangTimeResp } from '@game/common/proto';
import { GameButtonRightAct } from '../../side/GameButtonRightAct';
import type { GameButtonLayer } from '../GameButtonLayer';

/** The discount gift with a count-down. */
const TIMED_OFFER = 417;
/** The server takes a moment to update the lists after a purchase. */
const PURCHASE_SECONDS = 1;

/** Keeps the activity lists in step with purchases and with activities that begin or end while the player fishes. */
export function listenForListChanges(layer: GameButtonLayer): void {
  layer.listen(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, list =>
    layer.activities.takeList(list),
  );
  layer.listen(CmdCode.GUI_XIANG_TIME, buildProto.GuiXiangTimeResp, offer => showDragonTeasureEntrance(layer, offer));
  layer.listen(CmdCode.GUI_XIANG_PUSH, buildProto.GuiXiangLibaoPageResp, offer => {
    void showDragonTeasureEntrance(layer, offer);
    openInTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, ViewConstantVals.ACTIVITY_417);
  });
  askForTimedOffer(layer);

  layer.listen(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, buildProto.Item, ({ isBuyProp, itemId }) => {
    if (isBuyProp && itemId === ConstantVals.PROPDATA_GIFTID) void notifyRefreshGameActivityIcon(layer);
  });
  layer.hear(ConstantVals.NOTIFY_REFRESHGAMEACTIVITYICONA, async (endedType, options) => {
    await notifyRefreshGameActivityIconA(layer, endedType);
    options?.callBack?.();
  });
  // Some activities end with the day, and others begin.
  layer.hear(ConstantVals.TODAYEND, () => void beginDay(layer));
}

function askForTimedOffer(layer: GameButtonLayer): void {
  if (GameUtil.getActIsOpen(TIMED_OFFER)) layer.sendLoginMsg(CmdCode.GUI_XIANG_TIME);
}

async function showDragonTeasureEntrance(
  layer: GameButtonLayer,
  offer: Pick<GuiXiangTimeResp, 'showTime'>,
): Promise<void> {
  const row = ActivityAnimationLeftList[TIMED_OFFER];
  if (!row || offer.showTime <= 0) return;
  // The next room learns from the activity list that the offer runs.
  if (!GameUtil.getActIsOpen(TIMED_OFFER)) GameUtil.queryActIconList(true);
  const icon = await layer.spawn(row.icon, { parent: layer._act403Node, name: `${TIMED_OFFER}`, sameName: 'replace' });
  icon?.getComponent('Activity417Entrance')?.initEntranceData(offer);
  const entrance = icon?.getComponent<HallActIconListScript>('HallActIconListScript');
  if (entrance) entrance.actType = TIMED_OFFER;
}

/** Ends when the layer has taken that side's list anew. Each call listens for its own reply, so that two can overlap. */
function renewList(layer: GameButtonLayer, left: boolean): Promise<void> {
  const dispatcher = HandleMsgPack.getHandleMsgPack();
  const listener = {};
  const stop = () => dispatcher.popRegCmdForTarget(listener);
  layer.whenDestroyed(stop);
  GameUtil.queryActIconList(left);
  return new Promise(resolve =>
    dispatcher.regCmd(listener, CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, (_cmd, bytes) => {
      if (buildProto.LoginServerSideIconsResp.decode(bytes).left !== left) return;
      stop();
      resolve();
    }),
  );
}

const renewLists = (layer: GameButtonLayer) => Promise.all([renewList(layer, true), renewList(layer, false)]);

async function beginDay(layer: GameButtonLayer): Promise<void> {
  layer.sendLoginMsg(CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS);
  await renewLists(layer);
  layer.activities.activityIconInfoResp();
  layer.node.component(GameButtonRightAct).followLeague();
}

async function notifyRefreshGameActivityIcon(layer: GameButtonLayer): Promise<void> {
  await layer.wait(PURCHASE_SECONDS);
  await renewList(layer, true);
  askForTimedOffer(layer);
}

/** Rebuilds the icons without the activity that has ended, though the server may list it for a moment more. */
async function notifyRefreshGameActivityIconA(layer: GameButtonLayer, endedType?: number | null): Promise<void> {
  await renewLists(layer);
  GameUtil._activityIconList = GameUtil._activityIconList.filter(({ type }) => type !== endedType);
  layer.activities.activityIconInfoResp();
}
