import { Declarations } from '@game/common/Declarations';
import type { ViewDescriptor } from './viewsIn';

export type { ViewDescriptor };

/** Each feature's `views.ts` adds its keys to this interface. */
export interface ViewTable {}

const tables = import.meta.glob<Record<string, ViewDescriptor>>('/client/**/views.ts', {
  import: 'views',
  eager: true,
});
const declared = Declarations.of('view', tables);

/** The descriptors of all features, by key. */
export const ViewConstantVals: ViewTable = Object.assign({}, ...Object.values(tables));

/** Finds a descriptor by a computed key, such as "ACTIVITY_" and an activity's type. */
export function viewForKey(key: string): ViewDescriptor | undefined {
  return declared.find(key);
}
