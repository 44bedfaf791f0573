import { adjust, type Art, canvas, eventLook, type EventLook, mix, numbered, ownSheet, under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';

type Heap = readonly (readonly [x: number, y: number, side: number, rotate: number])[];

/** How the event's tokens lie in the small, the middle and the large chest. */
const HEAPS: readonly Heap[] = [
  [[0, 12, 40, 8]],
  [
    [-20, 16, 44, 14],
    [21, 14, 42, -12],
  ],
  [
    [-29, 16, 46, 22],
    [30, 16, 46, -20],
    [0, 26, 56, 0],
  ],
];
const SCALES = [0.9, 1.02, 1.14];

function packChest({ frame, token }: EventLook, tier: number) {
  const longest = Math.max(...token.size);
  const heap = HEAPS[tier].map(([x, y, side, rotate]) => adjust(token, { scale: side / longest, at: [x, y], rotate }));
  const colour = mix(frame.top, frame.bottom, 0.35);
  const skin = skinOf(colour, { belly: mix(colour, '#fff', 0.4) });
  return canvas([150, 142], adjust(chest(skin, tier + 1, canvas(0, ...heap)), { scale: SCALES[tier] }));
}

/** The face of an event that sells packs, with a chest for each: in its colours, and the dearer the fuller of its tokens. */
export const packLook = (folder: string, look: EventLook): Art => ({
  ...eventLook(folder, look),
  ...ownSheet(
    `${folder}/chests`,
    under(
      `${folder}/look/chest`,
      numbered(0, 2, tier => packChest(look, tier)),
    ),
  ),
});
