/*
 * Registers the guide's views under fish/guide and merges their types into ViewTable, so that
 * ViewConstantVals knows their keys.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/guide', {
  NEWPLAYERGUIDESTIPONE: typed<{ desc?: string } | undefined>('newPlayerGuideTipOne'),
  UNLOCKMODULEVIEW: { file: 'unlockModuleView', stacks: true },
  GUIDETESTNODE: 'guideTestNode',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
