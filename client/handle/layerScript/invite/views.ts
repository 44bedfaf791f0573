/*
 * Names the invitation popups below 'fish/invite' and merges their types into ViewTable, which
 * tells callers what data a view takes, such as `{ ruleStr }` for INVITEGIFTRULE.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/invite', {
  INVITEGIFT: 'inviteGift',
  INVITEGIFTCONT: 'inviteGiftCont',
  INVITEGIFTDETAIL: 'inviteGiftDetail',
  INVITEGIFTINVITERDETAIL: typed<Record<'name' | 'id' | 'code', string>>('inviteGiftInviterDetail'),
  INVITEGIFTRECORD: 'inviteGiftRecord',
  INVITEGIFTRULE: typed<{ ruleStr: string }>('inviteGiftRule'),
  SHAREGIFT: 'shareGift',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
