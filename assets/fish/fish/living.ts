/** What moves by itself on a body. The drawings and the prefabs share these places, so there is no drawing code here. */

import type { Size } from '@game/assets/art';

/** A body has a little air around it, as a share of its length. */
export const AIR = 1.04;

/** The middle and the size of what a part shows of its drawing, whose y points down. */
export type Box = readonly [x: number, y: number, width: number, height: number];

/** Puts a sprite whose picture is as large as the drawing to a place of it, as the point about which it turns. */
export const hungAt = ([x, y]: readonly [x: number, y: number], [width, height]: Size, length: number) =>
  ({
    at: [(x * length * AIR) / width, (-y * length * AIR) / width],
    anchor: [0.5 + x / width, 0.5 - y / height],
  }) as const;

export interface Life {
  /** The size of the drawing. */
  drawn: Size;
  lids: Box;
  jaws?: Box;
  /** Where the fin or the wing on the near side grows. */
  shoulder?: readonly [x: number, y: number];
}
export type LivingPart = 'lids' | 'jaws' | 'paddle';

export const livingPictureOf = (kind: number, part: LivingPart): string => `fish${kind}_${part}`;

/** The light of a hit on such a part. */
export const partGlowOf = (picture: string): string => `${picture}_glow`;

const GAMBLER: Life = { drawn: [224, 150], lids: [57, -24, 66, 28] };

export const LIVES: Readonly<Record<number, Life | undefined>> = {
  13: { drawn: [144, 124], lids: [24, -14, 26, 24] },
  14: { drawn: [156, 96], lids: [51, -14, 19, 19], shoulder: [16, 13] },
  15: { drawn: [180, 108], lids: [52, -7, 20, 20], jaws: [71, 14, 42, 32], shoulder: [24, 13] },
  16: { drawn: [224, 132], lids: [72, -11, 22, 22], jaws: [78, 23, 64, 50], shoulder: [14, 15] },
  18: { drawn: [256, 146], lids: [90, -9, 32, 116], jaws: [78, 28, 58, 46], shoulder: [2, 19] },
  19: { drawn: [280, 160], lids: [90, -14, 28, 28], jaws: [98, 30, 74, 58], shoulder: [12, 25] },
  21: { drawn: [372, 220], lids: [108, -28, 30, 30], jaws: [135, 4, 102, 46], shoulder: [38, 6] },
  23: { drawn: [472, 190], lids: [168, -40, 60, 30], jaws: [168, -22, 34, 24] },
  24: { drawn: [484, 184], lids: [178, -14, 30, 30], jaws: [194, 26, 90, 72] },
  27: { drawn: [136, 124], lids: [54, 0, 16, 36] },
  68: { drawn: [256, 240], lids: [27, -41, 66, 32] },
  69: { drawn: [288, 252], lids: [-28, 8, 44, 40] },
  70: { drawn: [312, 300], lids: [0, -4, 110, 50] },
  72: { drawn: [108, 108], lids: [26, -9, 26, 26] },
  73: { drawn: [292, 256], lids: [0, -68, 142, 46] },
  74: { drawn: [304, 148], lids: [90, -31, 24, 24], jaws: [110, 18, 94, 64] },
  // The golden one is drawn 22 lower.
  75: {
    drawn: [372, 220],
    lids: [108, -6, 30, 30],
    jaws: [135, 26, 102, 46],
    shoulder: [38, 28],
  },
  77: { drawn: [144, 136], lids: [1, -27, 68, 30], jaws: [0, 28, 144, 78] },
  89: { drawn: [236, 156], lids: [80, -9, 30, 30] },
  100: GAMBLER,
  101: GAMBLER,
  102: { drawn: [340, 250], lids: [109, -29, 24, 20], shoulder: [24, 28] },
};

/** Where the parts of a galloping beast hang, and how far each leg swings: at the height of the leap, and gathered. */
export const JOINTS = {
  tail: [-92, -16, 0, 14],
  farHind: [-50, 14, 34, -46],
  farFore: [46, 16, -62, 30],
  nearHind: [-64, 12, 58, -30],
  nearFore: [30, 20, -38, 48],
  head: [76, -26, 0, 0],
} as const;
export type Joint = keyof typeof JOINTS;

export const BEAST_SIZE: Size = [304, 224];
/** The joints' own units lie in the drawing's like this. */
export const BEAST_PLACE = [0, 10, 0.94] as const;
export type BeastPart = Joint | 'trunk' | 'core' | 'asleep';

export const beastPictureOf = (kind: number, part: BeastPart): string => `fish${kind}_${part}`;
