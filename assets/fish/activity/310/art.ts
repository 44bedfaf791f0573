/*
 * Draws the pictures of activity 310 and exports them as one table keyed by picture path. The
 * market stall is composed first, from the background up to the lettering, and the poster then
 * cuts it to a rounded frame. The entries from centreRow are spread in before the activity's own,
 * so a key that occurred in both would take the later picture.
 */
import {
  adjust,
  canvas,
  clip,
  eventBand,
  glow,
  lettering,
  path,
  rect,
  sparkle,
  toneFrom,
  under,
} from '@game/assets/art';
import { clam } from '@game/assets/fish/fish/drawings/creatures';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { PAGE_SIZE } from '../centre/measures';
import { centreRow } from '../centre/rowArt';

const [WIDTH, HEIGHT] = PAGE_SIZE;
const STRIPES = 12;
const EDGE = '#7a1c3c';
/**
 * Shared by the clip and by the rim drawn over it, so the stroke follows the same corners the
 * stall is cut to.
 */
const frame = { corner: 22 };

/** A market stall's striped awning. */
const awning = Array.from({ length: STRIPES }, (_, index) => {
  const width = WIDTH / STRIPES;
  // The sides run straight down to 92, then two mirrored curves dip to 114 at mid stripe and climb
  // back, which gives the scalloped hem.
  const outline = `M${index * width} 0v92q0 22 ${width / 2} 22t${width / 2}-22V0Z`;
  return path(PAGE_SIZE, outline, index % 2 ? ['#ffe6d8', '#fffaf0'] : ['#d8386a', '#ff7a94'], {
    stroke: EDGE,
    strokeWidth: 1.5,
  });
});

const stall = canvas(
  PAGE_SIZE,
  rect(PAGE_SIZE, ['#b8703a', '#f2cf96 0.3', '#e2ac68']),
  ...awning,
  glow(220, '#ffffff', { at: [-280, HEIGHT / 2 - 58] }),
  adjust(sized(clam(), 112), { outline: '#ffffff', shadow: 3, at: [-290, HEIGHT / 2 - 58] }),
  lettering('福利兑换', 60, {
    fill: ['#ffffff', '#fff0a0', '#ffb43c'],
    edge: EDGE,
    outline: '#ffffff',
    shadow: 3,
    at: [-100, 190],
  }),
  sparkle(30, '#fff', { at: [30, 214] }),
);

export default {
  ...centreRow(310, 'shopping-bags', '福利兑换'),
  ...under('/fish/activity/310/', {
    'poster/ground': canvas(
      PAGE_SIZE,
      clip(stall, rect(PAGE_SIZE, '#fff', frame)),
      rect(PAGE_SIZE, 'none', { ...frame, stroke: '#ffe2b8', strokeWidth: 3 }),
    ),
    'poster/band': eventBand(toneFrom('#d8386a')),
    'poster/figure': sized(clam(), 240),
    arrow: path([44, 36], 'M2 12H22V2L42 18L22 34V24H2Z', ['#ffe680', '#f7a01c'], {
      stroke: '#a85a08',
      strokeWidth: 2,
    }),
  }),
};
