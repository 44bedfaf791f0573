/*
 * Builds one table that gives each fish name its collision circles, each written as x, y and
 * radius with y growing upwards. The spreads in CIRCLE_ROWS run from the coarsest source to the
 * finest, and a later spread replaces the whole row of an earlier one, so their order decides
 * which circles win. fish100, for example, first gets a single circle of radius 90 and ends with
 * its three rows from FITTED. Figures of one build share the same array from BY_BUILD, so changing
 * a row in place would change it for all of them.
 */
import { RARE_SPECIES } from '@game/common/fish/rarities';
import { type Build, FIGURE_SPECIES } from '@game/common/fish/figures';
import { BLUE_FISH } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { range } from '@game/common/range';
import type { CircleRow } from './FishInfoConfig';

/**
 * Keys are the word fish and a kind, but a few, such as fish24_1, carry a suffix, so a kind can't
 * always be turned into its key by joining the two. The type promises a row for every string, yet
 * a name that is absent reads as undefined at run time, so whoever looks one up has to allow for
 * that.
 */
type Rows = Record<string, CircleRow[]>;

/** `npm run shot -- fishCircles` draws these over the pictures. */
// oxfmt-ignore
const FITTED: Rows = {
  fish1: [[-9.5, -1.5, 12.042], [10.5, -0.5, 12]],
  fish2: [[-10, 0, 12], [11, 0, 14]],
  fish3: [[-14, 0, 13], [10, 0, 18]],
  fish4: [[-16, -2, 14], [11, 1, 16]],
  fish5: [[-18, 0, 16], [10, 0, 24]],
  fish6: [[5, 0, 31]],
  fish7: [[-24, 0, 15], [7, 0, 31]],
  fish8: [[-18, 0, 23], [14, 0, 30]],
  fish9: [[-28, 0, 20], [2, 0, 19], [29, 0, 22]],
  fish10: [[0, 0, 40]],
  fish11: [[-36, 0, 19], [-4, 0, 23], [30, 0, 32]],
  fish12: [[-6, 0, 43], [46, 0, 17]],
  fish13: [[-42, -8, 20], [10, -8, 42]],
  fish14: [[-52, -2, 22], [-6, -2, 33], [44, 4, 30]],
  fish15: [[-58, 0, 25], [-4, 4, 35], [50, 0, 30]],
  fish16: [[-72, 0, 30], [-4, 2, 42], [62, 0, 36]],
  fish18: [[-84, 0, 34], [-8, 2, 47], [72, 0, 44]],
  fish19: [[-92, 0, 38], [-6, 2, 53], [80, 0, 45]],
  fish21: [[-88, 19, 65], [20, 23, 53], [127, 24, 53]],
  fish24_1: [
    [-138.455, 1.379, 72], [94.879, -1.652, 56], [19.121, -3.167, 20],
    [-14.212, -3.167, 18], [188.818, -0.136, 42], [-49.061, -1.652, 18],
  ],
  fish27: [[-9, 0, 65], [68, 0, 26]],
  fish28: [[-1.5, -20, 122.919]],
  fish29: [[-5, -1, 80.722]],
  fish68: [[25, 10, 88], [-70, -35, 48]],
  fish69: [[0, 0, 108]],
  fish70: [[0, 35, 88], [-70, -62, 64], [70, -62, 64]],
  fish71: [[-47.5, 80, 65], [-187, -15, 65], [130, -14, 65.007]],
  fish72: [[10, 0, 65]],
  fish73: [[0, 5, 100], [-85, -65, 48], [85, -65, 48]],
  fish74: [[-95, 0, 26], [-35, 0, 46], [30, 0, 48], [105, 0, 34]],
  fish75: [[-110, 4, 44], [-15, -4, 58], [90, -4, 64]],
  fish76: [[80, 34, 64], [-18, -76, 58], [-102, 4, 48]],
  fish77: [[0, 0, 62]],
  fish89: [[-62, 0, 42], [2, 0, 46], [62, 0, 40]],
  fish91: [[16, 135, 50], [93, 37, 50], [-105, 15, 50], [-64, -93, 50], [54, -99, 50]],
  fish100: [[-62, -8, 28], [-6, -6, 42], [54, 6, 38]],
  fish101: [[-69, -9, 31], [-7, -7, 46], [60, 7, 42]],
  fish102: [[-66, -12, 42], [10, 4, 60], [88, 14, 32]],
  fish104: [[5.5, -5, 184.133]],
  fish105: [[80.5, 274.5, 180.236], [136.5, -2.5, 109.041], [-78.5, 46.5, 154.013]],
  fish190: [[-72, 0, 42], [2, 0, 52], [64, 0, 42]],
  fish191: [[50, 28, 50], [-44, -46, 56], [42, -52, 52]],
  fish193: [[-24, -14, 72], [70, -4, 44], [-52, 72, 28]],
  ...Object.fromEntries(range(203, 206).map(kind => [`fish${kind}`, [[-44, -8, 42], [14, -8, 44], [68, 16, 42]]])),
  fish202: [[9, -92, 80], [-69, 84, 80], [94, 83, 80], [-134, 3.5, 100], [80, 0, 100]],
  fish9001: [[0, 45, 85], [0, -55, 80]],
  fish9002: [[0, 0, 135]],
};

/** A figure's head, its trunk and what it stands on. The dragon's circles ride on its bones. */
// oxfmt-ignore
const BY_BUILD: Readonly<Partial<Record<Build, CircleRow[]>>> = {
  upright: [[0, 46, 52], [0, -26, 58], [-44, -84, 34], [44, -84, 34]],
  broad: [[0, 28, 72], [-40, -48, 58], [40, -48, 58]],
  mounted: [[0, 42, 54], [-48, -62, 50], [16, -46, 54], [76, -58, 34]],
  long: [[46, 16, 60], [-46, -30, 58], [26, -58, 42]],
  towering: [[0, 62, 76], [0, -34, 84], [-62, -116, 46], [62, -116, 46]],
};

/** A head over two flanks. */
const rowsOfWidth = (width: number): CircleRow[] => [
  [0, 0.17 * width, 0.27 * width],
  [-0.2 * width, -0.14 * width, 0.25 * width],
  [0.2 * width, -0.14 * width, 0.25 * width],
];

/** Kinds that can be hit but have no picture to fit yet, so one circle of middling size serves each. */
const UNFITTED_KINDS = [[67, 84, 85], range(94, 170), range(173, 210), range(212, 222)].flat();

/**
 * Gives each kind one circle about the fish's own origin, with a fresh array for each, and a kind
 * that is listed twice simply keeps its last row. For blue fish the radius is half the width, so a
 * picture 120 wide gets radius 60 and is spanned from edge to edge, while its height plays no
 * part.
 */
const rowsFor = (kinds: number[], radiusOf: (kind: number) => number): Rows =>
  Object.fromEntries(kinds.map(kind => [`fish${kind}`, [[0, 0, radiusOf(kind)]]]));

/** The circles of each row, without the focus circle. */
export const CIRCLE_ROWS: Readonly<Rows> = {
  ...rowsFor(UNFITTED_KINDS, () => 90),
  ...rowsFor([...BLUE_FISH.keys()], kind => speciesOf(kind).size[0] / 2),
  ...Object.fromEntries(
    FIGURE_SPECIES.flatMap(({ kind, build }) => (BY_BUILD[build] ? [[`fish${kind}`, BY_BUILD[build]]] : [])),
  ),
  ...Object.fromEntries(RARE_SPECIES.map(({ kind, size }) => [`fish${kind}`, rowsOfWidth(size[0])])),
  ...FITTED,
};
