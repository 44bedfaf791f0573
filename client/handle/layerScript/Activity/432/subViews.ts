import { typed, viewsIn } from '@game/client/util/views/viewsIn';

/** Apart from the event's other data, since its entrance needs them. */
export const subViews = viewsIn('fish/activity/432', {
  Rule: typed<string>({ file: 'act432Rule', name: 'act432Rule' }),
  TourTask: { file: 'act432TourTask', name: 'act432TourTask' },
  PASSCARD: { file: 'act432PassCard', name: 'act432PassCard' },
  SelectGoType: { file: 'act432SelectGoType', name: 'act432SelectGoType' },
});
