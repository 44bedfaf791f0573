/*
 * Gathers the views of activities 420 to 431 into one table, grouped by the folder they load from,
 * and adds the table's type to the shared ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = {
  ...viewsIn('fish/activity/420', { ACTIVITY_420: 'multSendMainView' }),
  ...viewsIn('fish/activity/421', { ACTIVITY_421: '421Main', ACTIVITY_421RUEL: 'rule' }),
  ...viewsIn('fish/activity/422', { ACTIVITY_422: '422Main', ACTIVITY_422RUEL: '422Rule', ACTIVITY_422AD: 'adNode' }),
  ...viewsIn('fish/activity/423', { ACTIVITY_423: 'ShenQiGiftSanXiao' }),
  ...viewsIn('fish/activity/426', { ACTIVITY_426: 'callbackAward', ACTIVITY_426_EXCHANGE: 'callbackExchange' }),
  ...viewsIn('fish/activity/428', { ACTIVITY_428: '428Main' }),
  ...viewsIn('fish/activity/429', { ACTIVITY_429: '429Main' }),
  ...viewsIn('fish/activity/431', {
    ACTIVITY_431: '431Main',
    ACTIVITY_431GETTIPS: 'getTips',
    ACTIVITY_431AD: 'adNode',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  // Merges into the existing interface for the type checker alone. Since Views is taken from the
  // table itself, a key added above is known here without a second edit.
  interface ViewTable extends Views {}
}
