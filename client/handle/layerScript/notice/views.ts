/*
 * Registers the notice view under 'fish/notice', openable with or without centre data, in the
 * shared table of views.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { CentreData } from '../Activity/centre/ActivityLayerScript';

export const views = viewsIn('fish/notice', { NOTICEVIEW: typed<CentreData | undefined>('noticeView') });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
