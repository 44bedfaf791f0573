import { amountText } from '@game/client/util/amountText';
import { request } from '@game/client/util/Components/turn/request';
import { PureUtils } from '@game/client/util/PureUtils';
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

const UNITS: Partial<Record<string, number>> = { 万: 10_000, 亿: 100_000_000 };

/** The server writes the most that a gift can hold as "12万", in its own units; 0 where there is no number. */
export function mostBeansText(maxScore: string): string {
  const { nums, text: words } = PureUtils.splitNumAndStr(maxScore);
  return amountText(Number(nums[0] ?? 0) * (UNITS[words[1]?.trim().charAt(0)] ?? 1));
}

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
