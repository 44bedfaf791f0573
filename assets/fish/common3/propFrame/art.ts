/*
 * Draws the cell backgrounds and the small badges of the prop cell, keyed by picture path. The
 * nested prefixes join up, so the hollow ends as /fish/common3/propFrame/icon_animation/gray, the
 * path the cell asks for.
 */
import { adjust, canvas, captioned, emoji, fromTable, glow, layers, lettering, plate, rect } from '@game/assets/art';
import { tones, type ToneName, under } from '@game/assets/art';

const SIDE = 114;
/**
 * Picture names on the left, theme tones on the right; yellow is drawn in the tone called gold.
 */
const QUALITIES = { green: 'go', purple: 'purple', yellow: 'gold' } as const;

/**
 * The glow is 8 smaller than the cell, so it keeps 4 clear of every edge.
 */
const frame = (tone: ToneName) =>
  canvas(SIDE, plate([SIDE, SIDE], tone, { corner: 22, rim: 4, foot: 0, gloss: 0 }), glow(SIDE - 8, tones[tone].rim));

/** Only what lies in a cell may shine: an empty one is a hollow. */
const hollow = canvas(
  SIDE,
  rect([SIDE - 4, SIDE - 4], ['#0a2c58', '#12457f 0.3', '#1a5796'], { corner: 22, stroke: '#3f84bd', strokeWidth: 3 }),
);

export default under('/fish/common3/propFrame/', {
  ...under('icon_animation/', { gray: hollow, ...fromTable(QUALITIES, frame) }),
  ...under('res/', {
    ksy: captioned('可使用', [72, 28], 'go'),
    new: captioned('新', [36, 28], 'red'),
    time: captioned('限时', [52, 28], 'orange'),
    luck: emoji('four-leaf-clover', 34, { outline: '#ffffff' }),
    yiguoqi: canvas(
      SIDE,
      layers(rect(SIDE, '#04204aaa', { corner: 22 }), adjust(lettering('已过期', 30, { tone: 'red' }), { rotate: 18 })),
    ),
  }),
});
