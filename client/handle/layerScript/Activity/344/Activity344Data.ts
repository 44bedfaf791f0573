import { request } from '@game/client/util/Components/turn/request';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { type Award, buildProto, CmdCode, type XingYunBbbTask } from '@game/common/proto';

/** What the task view shows: a part of the event's one page. */
export interface CritTasks {
  task: readonly XingYunBbbTask[];
  welfAward: Award | null;
  welfState: number;
}

export const Act344Config = {
  SubView: viewsIn('fish/activity/344/prefabs', {
    TASK: typed<CritTasks>({ name: 'ACT344_TASK', file: 'act344Task' }),
    RULE: typed<string>({ name: 'ACT344_RULE', file: 'act344Rule' }),
  }),
  Event: { TASK_VIEW: 'act344_task_view' },
} as const;

export const crit = (liBaoId: string) =>
  request(CmdCode.XING_YUN_BBB_CRIT, buildProto.XingYunBbbCritResp, buildProto.XingYunBbbCritReq, { liBaoId });
export const purchase = (liBaoId: string) =>
  request(CmdCode.XING_YUN_BBB_BUY, buildProto.XingYunBbbBuyResp, buildProto.XingYunBbbBuyReq, { liBaoId });
export const taskAward = (taskId: number) =>
  request(CmdCode.XING_YUN_BBB_TASK_AWARD, buildProto.ActAwardResp, buildProto.XingYunBbbTaskAwardReq, { taskId });

declare module '@game/engine' {
  interface GlobalEvents {
    [Act344Config.Event.TASK_VIEW]: [tasks: CritTasks];
  }
}
