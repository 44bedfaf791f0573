import { ConstantVals } from '@game/client/util/ConstantVals';

/** A look into a stage box, which is known by the points that it needs. */
export type Peek = { count: number; bShowBox?: true };

/** A touch on such a box: to claim it, or to see what is in it. */
export type BoxClick = { activeCnt: number } | Peek;

declare module '@game/engine' {
  interface GlobalEvents {
    [ConstantVals.ACT315_ACTIVE_CLICK]: [click: BoxClick];
  }
}
