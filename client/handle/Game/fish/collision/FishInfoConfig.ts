/**
 * Supplies, by row name, the focus circle that a fish's box takes as its last, before turning and
 * mirroring.
 */
export type CircleRow = readonly [x: number, y: number, r: number];

const CENTRED: CircleRow = [0, 0, 15];

const FISHFOCUSECIRCLE: Readonly<Record<string, CircleRow>> = {
  fish21: [10, 23, 15],
  fish28: [-25, -69, 15],
  fish71: [-50, 73, 15],
  fish74: [12, -5, 15],
  fish75: [35, -13, 15],
};

/** Where locked bullets aim on a fish. */
export const FishInfoConfig = {
  FISHFOCUSECIRCLE,
  // Without an entry, as for `fish29`, it answers [0, 0, 15], never undefined.
  focusCircleOf: (rowName: string): CircleRow => FISHFOCUSECIRCLE[rowName] ?? CENTRED,
};
