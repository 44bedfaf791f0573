import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';

export const WanPaoViewConstantVals = { WanPaoPauseTimeDown: 'WanPaoPauseTimeDown' } as const;

/** What the bow play shares with the Jade Emperor. */
export const WanPaoSharedData = new TwoWayBindingData({ bowCount: 0, hasYuDi: false });

declare module '@game/engine' {
  interface GlobalEvents {
    [WanPaoViewConstantVals.WanPaoPauseTimeDown]: [isPaused: boolean];
  }
}
