/*
 * Supplies sample views of the event, so that its dialogs and pages can be shown with made-up
 * data. Each entry names a view; those that need input also have a data function, and some name
 * the scenario to run in. The two task samples share one builder and differ in status and in
 * whether the senior rewards are open.
 */
import type { Samples } from '@game/assets/Sample';
import { SeaGodViewConstantVals as Views } from '@game/client/handle/layerScript/seaGodRoad/SeaGodRoadConstanVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/seaGodRoad';
import { buildProto } from '@game/common/proto';

const scenario = '321';
const awards = [{ id: props.COMPASS.id, count: 3 }, score(24_000)];

/**
 * The free award counts as collected just for status 3. The list has a single task, so itemindex
 * must stay 0. The end time is in seconds, 3725 from now, or 1 hour, 2 minutes and 5 seconds.
 */
const task = (taskStatus: number, seniorOpen: boolean) => ({
  maininfo: buildProto.HaiShenTaskPageResp.create({
    seniorOpen,
    taskList: [
      {
        taskId: 1,
        taskStatus,
        desc: '捕获60条鱼',
        doneCount: 24,
        needCount: 60,
        star: 3,
        timeLimitMins: 120,
        roomId: 2,
        freeAwards: awards,
        freeAwardDone: taskStatus === 3,
        seniorAwards: awards,
      },
    ],
  }),
  itemindex: 0,
  endstamptime: Math.floor(Date.now() / 1000) + 3725,
});

/**
 * Data is given as functions, so the task's end time is counted from the moment of the call and
 * not from when this module loads.
 */
export const samples: Samples = {
  seaGodRoad: { scenario, view: ViewConstantVals.SEAGODROADMAINLAYER },
  seaGodRule: { view: Views.RuleLayer, data: () => '1. 完成航海任务可获得海神积分。' },
  seaGodTask: { view: Views.TaskDetailLayer, data: () => task(1, false) },
  seaGodTaskDone: { view: Views.TaskDetailLayer, data: () => task(3, true) },
  seaGodWishes: { scenario, view: Views.seaGodWishLayer },
  seaGodLottery: { scenario, view: Views.LuckyFuCaiLayer },
  seaGodWinners: { scenario, view: Views.NameListLayer },
};
