/*
 * Turns the server's replies for the activity's pages into the shared data that those pages watch.
 * For each page, pageSources names the command, the reply's message type and the function that
 * stores the reply. The store functions rename and reshape the fields and hand one object to
 * write, which assigns it to DF2020SharedData.data. No two of them write the same field, so the
 * replies may come in any order.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TASK_STATES, TaskState } from '@game/common/data/claims';
import {
  buildProto,
  CmdCode,
  type DkhChargePageResp,
  type DkhFestivalProp,
  type DkhLuckyDrawPageResp,
  type DkhPointsAwardPageResp,
  type DkhReward,
  type DkhSignInPageResp,
  type DkhTaskPageResp,
  type MessageType,
} from '@game/common/proto';
import { levelOf } from '../kit/LadderRows';
import { DF2020ItemId, DF2020SubContent } from './DF2020ConstantVals';
import { DF2020SharedData } from './DF2020SharedData';

/** In the given order, since pages watch what they show. */
const write = (values: Partial<typeof DF2020SharedData.data>): void =>
  void Object.assign(DF2020SharedData.data, values);

/** Whatever else the status is, the award has been claimed. */
const stateOf = (status: number): TaskState => TASK_STATES[status] ?? TaskState.Collected;

/**
 * What remains of a name without this text has to be a bare number: "30元礼包" gives 30. A name that
 * lacks the text gives -1.
 */
const PACK_NAME = '元礼包';
/** A pack called "6元礼包" costs 6. */
const priceIn = (name: string): number => (name.includes(PACK_NAME) ? Number(name.replace(PACK_NAME, '')) : -1);

/**
 * Stands in for a status message that the reply leaves out, so that reading its fields doesn't
 * throw and the row shows as unfinished with no awards.
 */
const NO_REWARD: DkhReward = { receiveAwardStatus: TaskState.Unfinished, awards: [] };

/**
 * The state goes through as it comes, without stateOf, since this status is already a TaskState.
 */
const collectRowOf = ({ itemId, count, rewardAndReceiveStatus }: DkhFestivalProp) => {
  const { receiveAwardStatus, awards } = rewardAndReceiveStatus ?? NO_REWARD;
  return { id: itemId, count, state: receiveAwardStatus, awards };
};

/**
 * The top level is told by the two point values being equal: 300 of 500 is below it, 500 of 500 is
 * at it. The pack's credit is the count of the last credit entry among its awards, or 0 if it has
 * none.
 */
function storeCredit(reply: DkhPointsAwardPageResp): void {
  write({
    level: reply.level,
    credit: reply.points,
    creditToNextLevel: reply.pointsShift,
    maxLevel: reply.points === reply.pointsShift,
    isUpgrade: reply.hasBoughtLiBao,
    upgradePropCode: reply.libaoId,
    upgradePropCredit: reply.liBaoAward.findLast(({ id }) => id === DF2020ItemId.Credit)?.count ?? 0,
    levelDatas: reply.levelAwardAndReceiveStatus.map(levelOf),
  });
}

function storeTasks({ taskList }: DkhTaskPageResp): void {
  const dailyTaskDatas = taskList.map(task => ({
    id: task.taskId,
    info: task.taskName,
    current: task.doneCount,
    need: task.needCount,
    state: stateOf(task.status),
    reward: task.awards,
  }));
  write({ dailyTaskDatas });
}

/**
 * The reply carries no price for the special pack. It is read out of the pack's local name, so
 * renaming that prop changes teHuiPropPrice, too.
 */
function storeCharges(reply: DkhChargePageResp): void {
  const name = BackpackManager.getPropNameForId(reply.teHuiPropId);
  write({
    teHuiPropId: reply.teHuiPropId,
    boughtTeHui: reply.teHuiStatus,
    teHuiPropCode: reply.teHuiPropCode,
    teHuiAwardList: reply.teHuiAwardList,
    teHuiPropDesc: name,
    teHuiPropPrice: priceIn(name),
    rechargeTotalMoney: reply.totalCharge,
    rechargeRewardDatas: reply.chargeList.map(({ price, status, awards }) => ({
      money: price,
      state: stateOf(status),
      reward: awards,
    })),
  });
}

function storeDraw(reply: DkhLuckyDrawPageResp): void {
  write({
    paidDrawTimesLeft: reply.leftDrawTimes,
    freeDrawTimesLeft: reply.freeDrawCount,
    drawTimesCost: reply.oneTimesCost,
    drawRewardItemDatas: reply.prizeList.map(({ itemId, minCount, maxCount }) => ({
      id: itemId,
      min: minCount,
      max: maxCount,
    })),
    drawProbabilityTips: reply.propDesc,
  });
}

/** The costs come before the leaves, with which the boxes' buttons are compared. */
function storeFestivals(reply: DkhSignInPageResp): void {
  // The three final awards are optional in the reply, and each falls back on its own.
  const both = reply.finalRewardAndReceiveStatus ?? NO_REWARD;
  const midAutumn = reply.midAutumnFinalRewardAndReceiveStatus ?? NO_REWARD;
  const nationalDay = reply.nationalDayFinalRewardAndReceiveStatus ?? NO_REWARD;
  // Object.assign sets the keys in the order written here. With leaves above the two counts, a
  // watcher could compare the new leaves with the old costs.
  write({
    doubleFestivalRuleString: reply.rules,
    dcljNeedCount: reply.dcljNeedCount,
    shzlNeedCount: reply.shzlNeedCount,
    leaves: reply.currentMapleLeaves,
    dfState: both.receiveAwardStatus,
    dfReward: both.awards,
    zqState: midAutumn.receiveAwardStatus,
    zqReward: midAutumn.awards,
    gqState: nationalDay.receiveAwardStatus,
    gqReward: nationalDay.awards,
    zqCollectRewardList: reply.midAutumnPropRewardAndReceiveStatus.map(collectRowOf),
    gqCollectRewardList: reply.nationalDayPropRewardAndReceiveStatus.map(collectRowOf),
  });
}

/** What fills a page, and where its reply goes. */
interface PageSource<Reply = unknown> {
  cmdCode: number;
  resp: MessageType<Reply>;
  store(reply: Reply): void;
}

/**
 * Checks at each call that the message type and the store function agree on the reply. The cast
 * then drops that type, so that entries for different replies fit into one record.
 */
const source = <Reply>(cmdCode: number, resp: MessageType<Reply>, store: (reply: Reply) => void) =>
  ({ cmdCode, resp, store }) as PageSource;

/**
 * The record's type demands an entry for each member of DF2020SubContent. A reply must go to the
 * store of the entry whose resp decoded it, as the compiler no longer checks this here.
 */
export const pageSources: Readonly<Record<DF2020SubContent, PageSource>> = {
  [DF2020SubContent.CreditReward]: source(
    CmdCode.DKH_POINTS_AWARD_PAGE_INFO,
    buildProto.DkhPointsAwardPageResp,
    storeCredit,
  ),
  [DF2020SubContent.DailyTask]: source(CmdCode.DKH_DAILY_TASK_PAGE_INFO, buildProto.DkhTaskPageResp, storeTasks),
  [DF2020SubContent.Recharge]: source(
    CmdCode.DKH_CUMULATIVE_RECHARGE_PAGE_INFO,
    buildProto.DkhChargePageResp,
    storeCharges,
  ),
  [DF2020SubContent.LuckyDraw]: source(CmdCode.DKH_LUCK_DRAW_PAGE_INFO, buildProto.DkhLuckyDrawPageResp, storeDraw),
  [DF2020SubContent.DoubleFestival]: source(
    CmdCode.DKH_SIGN_IN_PAGE_INFO,
    buildProto.DkhSignInPageResp,
    storeFestivals,
  ),
};
