import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export interface MallEntry {
  /** The first tab, a `MALLVIEWNAME`. */
  type?: number | string;
  /** The price of the bean pack to scroll to. Only a text counts. */
  jumpGift?: number | string;
  /** The gift that the player lacks. */
  jumpPropId?: number;
}

export const views = viewsIn('fish/mall', { MALL: typed<MallEntry | undefined>('mall') });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
