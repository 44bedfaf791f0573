/*
 * Draws the gift shop's own pictures: title, tags, bubble, emoji signs, stall roofs and glowing
 * treasures. The roofs and the treasures come from functions, so the two colours of roof share one
 * shape and both treasures share one arrangement of light, coins and sparkles.
 */
import {
  adjust,
  canvas,
  emoji,
  glow,
  layers,
  lettering,
  path,
  type Picture,
  plate,
  rect,
  sliced,
  sparkle,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';

const STRIPE = 56;
/**
 * Twenty stripes of 56 make a roof 1120 wide.
 */
const STRIPES = 20;

/** The scalloped roof of a market stall. */
function awning(tone: ToneName): Picture {
  const { top, bottom, edge } = tones[tone];
  // The stripes are centred on zero: index 0 stands at -532 and index 19 at 532. Odd ones are
  // white and even ones take the tone. The 28 in the arc is half of STRIPE written out by hand, so
  // it has to follow if STRIPE changes.
  const stripes = Array.from({ length: STRIPES }, (_, index) =>
    path([STRIPE, 54], `M0 0H${STRIPE}V26A28 24 0 0 1 0 26Z`, index % 2 ? ['#dbe6f0', '#ffffff'] : [bottom, top], {
      stroke: edge,
      strokeWidth: 1.5,
      at: [(index + 0.5 - STRIPES / 2) * STRIPE, 0],
    }),
  );
  // Four units longer than the stripes at either end, and layered after them so that it covers
  // their top edge.
  const beam = rect([STRIPE * STRIPES + 8, 14], [tones.gold.top, tones.gold.bottom], {
    corner: 7,
    stroke: tones.gold.edge,
    at: [0, 26],
  });
  // The stripes are joined before the shadow is added, so the roof casts one shadow and no stripe
  // darkens its neighbour.
  return layers(adjust(layers(...stripes), { shadow: 3 }), beam);
}

const coin = (x: number, y: number, side: number) => emoji('coin', side, { at: [x, y] });

/** A thing in a pool of light, with coins at its foot. */
const treasure = (glyph: string) =>
  layers(
    glow(220, '#ffe680'),
    emoji(glyph, 150, { shadow: 3, rotate: 6 }),
    coin(-70, -52, 48),
    coin(66, -58, 44),
    coin(88, -30, 32),
    sparkle(34, '#fff', { at: [70, 60] }),
    sparkle(22, '#fff', { at: [-76, 34] }),
  );

export default under('/fish/giftShop/res/', {
  title: lettering('晶石商城', 44, { tone: 'gold', shadow: 2 }),
  tag: plate([150, 62], { ...tones.blue, top: '#f2fbff', bottom: '#a9dcff' }, { corner: 16 }),
  tagChosen: plate([150, 62], 'gold', { corner: 16 }),
  bubble: sliced(rect(64, ['#1d62a6', '#0d376c'], { corner: 16, stroke: '#7fd6ff' }), 20),
  nothing: canvas(130, emoji('scroll', 110, { shadow: 2 })),
  closed: canvas(130, emoji('convenience-store', 110, { shadow: 2 })),
  card: canvas(90, emoji('credit-card', 80, { rotate: 10, shadow: 2 })),
  awningTeal: awning('teal'),
  awningPink: awning('pink'),
  giftBox: treasure('wrapped-gift'),
  redPacket: treasure('red-envelope'),
});
