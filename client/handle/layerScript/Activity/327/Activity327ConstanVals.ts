import { typed, viewsIn } from '@game/client/util/views/viewsIn';

/** The views of the double-eleven shop. */
export const Activity327ConstanVals = viewsIn('fish/activity/327/prefabs', {
  FESTIVAL11: 'festival11',
  /** Its data is the text of the rules. */
  FESTIVAL11RULE: typed<string>('ruleView'),
});

/** Both carry the id of goods. */
export const Activity327NotifyEvent = {
  ACTIVITY327_ADDSHOPPINGCART: 'ACTIVITY327_ADDSHOPPINGCART',
  ACTIVITY327_REMOVESHOPPINGCART: 'ACTIVITY327_REMOVESHOPPINGCART',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity327NotifyEvent.ACTIVITY327_ADDSHOPPINGCART]: [shopId: number];
    [Activity327NotifyEvent.ACTIVITY327_REMOVESHOPPINGCART]: [shopId: number];
  }
}
