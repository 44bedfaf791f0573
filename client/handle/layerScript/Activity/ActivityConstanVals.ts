import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const ActivityConstanVals = {
  /** Views by activity type. */
  jumpList: { 347: ViewConstantVals.ACTIVITY_347 },
} as const;
