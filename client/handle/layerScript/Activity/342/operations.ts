/*
 * Builds the festival's operation requests and runs them as turns tied to a tab. Pages hand
 * operation to playOnTab, which by default asks for the tab and the main page again; a course with
 * its own refresh replaces that.
 */
import { playTurn, type Course } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { ask } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { type Component, events } from '@game/engine';
import { REQUEST_XLH_MAIN_VIEW, type YXXLHSubContentIndex, YXXLHSubMsgMap } from './Activity_342_data';

export { Operation } from '@game/common/data/activity342';

/**
 * Unused values go out as 0. A reply counts as the answer only if it repeats the optType.
 */
export const operation = (optType: number, optV1 = 0, optV2 = 0) =>
  request(
    CmdCode.XI_LE_HUI_OPT,
    buildProto.XiLeHuiOptResp,
    buildProto.XiLeHuiOptReq,
    { optType, optV1, optV2 },
    { isOwn: reply => reply.optType === optType },
  );

/**
 * Sends both requests without waiting for either.
 */
export function askAgain(tab: YXXLHSubContentIndex): void {
  ask(YXXLHSubMsgMap[tab].cmdCode);
  events.emit(REQUEST_XLH_MAIN_VIEW);
}

/** Afterwards the tab is asked for again. */
export const playOnTab = <Reply>(
  owner: Component,
  tab: YXXLHSubContentIndex,
  wanted: Request<Reply>,
  course: Course<NoInfer<Reply>> = {},
): Promise<Reply | null> => playTurn(owner, wanted, { refresh: () => askAgain(tab), ...course });
