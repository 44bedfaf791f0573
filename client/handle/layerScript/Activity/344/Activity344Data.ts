import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Award, XingYunBbbTask } from '@game/common/proto';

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

declare module '@game/engine' {
  interface GlobalEvents {
    [Act344Config.Event.TASK_VIEW]: [tasks: CritTasks];
  }
}
