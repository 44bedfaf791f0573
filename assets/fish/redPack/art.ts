/*
 * Draws the red envelope event: the closed and open bag, the seal, the backdrop, the event's look
 * and the icons of its phone props. Small helpers place envelopes and coins, and larger ones stack
 * them into pictures. Within a stack, later layers cover earlier ones.
 */
import {
  adjust,
  BACKDROP_SIZE,
  canvas,
  circle,
  disc,
  emoji,
  eventLook,
  glow,
  icon,
  layers,
  lettering,
  ownSheet,
  path,
  type Picture,
  rays,
  rect,
  sparkle,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';
import { card, propIcons } from '@game/assets/art/props/looks';
import { luckyCat } from '@game/assets/fish/fish/drawings/figures/beasts';
import { drawing } from '@game/assets/fish/fish/drawings/pen';
import { PHONE_CARDS, props } from '@game/common/props/activity300';
import { look } from './parts/look';

const GILT = [tones.gold.top, tones.gold.bottom];
/**
 * Width and height of the bag; the views refer to its two pictures as closedBag and openBag.
 */
const BAG = [380, 500] as const;
/**
 * Picked by position in PHONE_CARDS, so that list must not grow longer than this one.
 */
const CARD_TONES: ToneName[] = ['teal', 'blue', 'purple'];

const envelope = (side: number, at: readonly [number, number] = [0, 0], rotate = 0) =>
  emoji('red-envelope', side, { at, rotate });
const coin = (side: number, x: number, y: number) => emoji('coin', side, { at: [x, y] });

/** A large red envelope, whose flap ends so far below its top. */
function bag(flap: number): Picture {
  const [width, height] = BAG;
  // The curve's lowest point is midway between its ends and its control point, which is exactly
  // flap. For 290 the ends are at 230, the control point at 350 and the dip at 290. The same curve
  // closes the flap and carries the gold edge.
  const rim = `M2 ${flap - 60}Q${width / 2} ${flap + 60} ${width - 2} ${flap - 60}`;
  return layers(
    rect(BAG, ['#e8402f', '#b0141c'], { corner: 30, stroke: '#7a0c12', strokeWidth: 3, shadow: 8 }),
    rect([width - 24, height - 24], 'none', { corner: 22, stroke: '#ffc94a66', strokeWidth: 2 }),
    path(BAG, `${rim}V32Q${width - 2} 2 ${width - 32} 2H32Q2 2 2 32Z`, ['#ff7a58', '#e2342c'], { shadow: 4 }),
    path(BAG, rim, 'none', { stroke: '#ffd75e', strokeWidth: 5 }),
    coin(58, -176, -226),
    coin(42, -134, -240),
    coin(50, 180, -232),
    sparkle(34, '#fff', { at: [-160, 216] }),
  );
}

/** Envelopes and coins that rain through a festive light. */
function redRain(): Picture {
  // Every third piece is a coin, starting with the first: 9 coins and 17 envelopes.
  const falling = Array.from({ length: 26 }, (_, i) => {
    // Remainders scatter the pieces without chance, so the picture is the same on each run. Piece
    // 5 lands at (-635, -125), 68 in size and turned by -10.
    const [x, y] = [((i * 263) % 1300) - 650, ((i * 149) % 580) - 290];
    return adjust(i % 3 ? envelope(54 + (i % 4) * 14, [x, y], ((i * 47) % 70) - 35) : coin(44, x, y), {
      opacity: 0.55,
    });
  });
  return layers(
    rect(BACKDROP_SIZE, { radial: ['#ff9a4a', '#e2342c', '#8a1020'] }),
    adjust(rays(1100, '#ffe680'), { opacity: 0.35, at: [330, 0] }),
    ...falling,
  );
}

function catWithEnvelopes(): Picture {
  const { back, body, head, arm } = luckyCat();
  // The envelopes come first, so the cat covers their inner parts.
  return layers(envelope(80, [-66, 44], 24), envelope(70, [72, -44], -22), drawing([262, 262], back, body, head, arm));
}

export default {
  ...under('/fish/redPack/res/', {
    ...ownSheet('bags', {
      seal: layers(
        glow(170, '#ffe680'),
        disc(124, 'gold'),
        circle(98, 'none', { stroke: '#c9780f', strokeWidth: 2, at: [0, 2] }),
        lettering('开', 66, { fill: '#b0141c', edge: 'none', at: [0, 4] }),
      ),
      title: lettering('福袋', 64, { fill: GILT, edge: '#7a0c12', shadow: 2 }),
      empty: canvas(140, emoji('spiral-shell', 110, { shadow: 3, rotate: 20 })),
    }),
    closedBag: bag(290),
    openBag: bag(110),
  }),
  '/fish/activity/210/zxhb_image': icon('red-envelope'),
  ...eventLook(look, {
    title: '红包来了',
    letters: { fill: ['#fffbe0', '#ffe14a', '#ffa01c'], edge: '#8a1214' },
    backdrop: redRain(),
    frame: { top: '#f0553c', bottom: '#a81220', rim: '#ffd98a', edge: '#6a0a12', ink: '#ffffff' },
    paper: '#fff3dc',
    figure: catWithEnvelopes(),
    sideType: 300,
    token: envelope(90),
  }),
  ...propIcons({
    [props.PHONE_MONEY.id]: icon('red-envelope', '话费'),
    ...Object.fromEntries(PHONE_CARDS.map(({ id, yuan }, i) => [id, card(CARD_TONES[i], 'mobile-phone', `${yuan}元`)])),
  }),
};
