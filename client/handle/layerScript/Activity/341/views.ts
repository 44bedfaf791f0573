/*
 * Registers the event's three views under one folder and adds their keys to the shared view table.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { QingXinChunAwardList } from '@game/common/proto';

export const views = viewsIn('fish/activity/341', {
  ACTIVITY_341: { file: 'bzqxc_MainView', name: 'BaoZhuQingXinChun' },
  ACTIVITY_341AD: { file: 'adNode', name: 'BaoZhuQingXinChunAD' },
  ACTIVITY_341_AWARD_PREVIEW: typed<readonly QingXinChunAwardList[]>({
    file: 'bzqxc_AwardView',
    name: 'BaoZhuQingXinChunPreview',
  }),
});

type Views = typeof views;
/**
 * Merges at type level only; the preview's key carries the award list type.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
