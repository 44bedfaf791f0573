/*
 * Names the event's views under one folder and adds their types to the shared view table.
 */
import type { QueueFlags } from '@game/client/util/views/DestroyUnLockPopViewList';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { JqczQuQuInfo } from '@game/common/proto';

export const views = viewsIn('fish/activity/431', {
  ACTIVITY_431: '431Main',
  ACTIVITY_431GETTIPS: typed<{ datas: readonly JqczQuQuInfo[] } & QueueFlags>({ file: 'getTips', stacks: true }),
  ACTIVITY_431AD: 'adNode',
});

type Views = typeof views;
/**
 * Merges types alone and does nothing at run time.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
