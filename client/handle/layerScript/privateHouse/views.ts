/*
 * Names the private house's views with their files and, where a view is opened with data, the type
 * of that data. The augmentation at the end adds the same names to `ViewTable`, so the two can't
 * drift apart.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { PrivApplyInfo, PrivCreateTeamResp, PrivInviteJoinInfoResp } from '@game/common/proto';

/** An invitation to this player, or an application to his room. */
export type JoinQuestion = { flag: 1; resp: PrivInviteJoinInfoResp } | { flag: 2; resp: PrivApplyInfo };

export const views = viewsIn('fish/privateHouse', {
  PRIVATEHOUSCREATESUCESSTIPS: typed<PrivCreateTeamResp>('privateHouseCreateSuccessTips'),
  PRIVATEHOUSEAPPLYJOIN: 'privateHouseApplyJoin',
  PRIVATEHOUSEINVITEDVIEW: 'privateHouseInvitedView',
  PRIVATEHOUSEINVITEDVIEWCOPY: typed<{ roomId: string; multiple: string; time: string }>('privateHouseInvitedViewCopy'),
  PRIVATEHOUSEPOPAPPLAY: typed<JoinQuestion>({ file: 'privateHousePopApply', stacks: true }),
  PRIVATEHOUSETIPSCARDNUM: 'privateHouseTipsCardNum',
  PRIVATEHOUSEVIEW: { file: 'privateHouseView', noPopAni: true },
});

/**
 * An interface can extend a named type but not a `typeof` expression, hence the alias.
 */
type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
