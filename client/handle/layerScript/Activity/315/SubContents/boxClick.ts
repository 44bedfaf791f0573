import { ConstantVals } from '@game/client/util/ConstantVals';

/** A touch on a stage box, which is known by the points that it needs: to claim it, or to see what is in it. */
export type BoxClick = { activeCnt: number } | { count: number; bShowBox?: true };

declare module '@game/engine' {
  interface GlobalEvents {
    [ConstantVals.ACT315_ACTIVE_CLICK]: [click: BoxClick];
  }
}
