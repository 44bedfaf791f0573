/*
 * Registers the collecting views under `fish/collect`. The error view's `roomId` is optional
 * because the limit errors concern no room.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/collect', {
  COLLECTFIGHTVIEW: 'collectFightView',
  COLLECTRULEVIEW: typed<{ strRule: string }>('collectRuleView'),
  COLLECTTIPSERRORVIEW: typed<{ errType: number; roomId?: number }>('collect_tips_error_view'),
  COLLECTTIPSVIEW: typed<{ itemId: number; canComposeCount: number }>('collect_tips_view'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
