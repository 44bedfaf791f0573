import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/privateHouse', {
  PRIVATEHOUSCREATESUCESSTIPS: 'privateHouseCreateSuccessTips',
  PRIVATEHOUSEAPPLYJOIN: 'privateHouseApplyJoin',
  PRIVATEHOUSEINVITEDVIEW: 'privateHouseInvitedView',
  PRIVATEHOUSEINVITEDVIEWCOPY: 'privateHouseInvitedViewCopy',
  PRIVATEHOUSEPOPAPPLAY: 'privateHousePopApply',
  PRIVATEHOUSETIPSCARDNUM: 'privateHouseTipsCardNum',
  PRIVATEHOUSEVIEW: 'privateHouseView',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
