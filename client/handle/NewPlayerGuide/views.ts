import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/guide', {
  NEWPLAYERGUIDESTIPONE: typed<{ desc?: string } | undefined>({ file: 'newPlayerGuideTipOne', singleton: true }),
  UNLOCKMODULEVIEW: 'unlockModuleView',
  GUIDETESTNODE: 'guideTestNode',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
