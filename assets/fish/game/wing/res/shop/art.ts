/*
 * Draws the shop's pictures: two backdrops, the plates for cards and panels, the pedestal, the
 * flags and the pieces of the upgrade show. The keys are the file names that the pages ask for
 * behind their SHOP prefix, so renaming one breaks the sprites that use it. The backdrops are
 * painted from back to front, with the top bar and its gilt rod last. In these drawings the origin
 * is the centre and y grows downwards, unlike in the node trees.
 */
import {
  adjust,
  beam,
  canvas,
  captioned,
  circle,
  emoji,
  glow,
  icon,
  layers,
  lettering,
  plate,
  rect,
  star,
  toneFrom,
  tones,
  under,
} from '@game/assets/art';
import { around, blossom, gilded, GILT, piece, rod, spiky } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, glints, line, moved, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';
import { BACKDROP_SIZE } from '@game/assets/theme/tokens';
import { wing } from '../wing/drawings';

/**
 * A rectangle of 1386 by 640 around the origin, the first layer of both backdrops. It is written
 * out, so it does not follow a change of BACKDROP_SIZE.
 */
const WHOLE = 'M-693-320H693V320H-693Z';
/**
 * The spread supplies the remaining fields of a tone, and the four named after it replace the
 * derived ones.
 */
const VELVET = { ...toneFrom('#4a3aa8'), top: '#5a4ac8', bottom: '#251a66', rim: '#9a8af0', edge: '#120a3c' };
/**
 * Takes over the edge of VELVET but darkens the plate and gives it a golden rim.
 */
const VAULT = { ...VELVET, top: '#251a66', bottom: '#120c3c', rim: '#e8b84a' };

/**
 * The shaft starts at -250, where the top bar ends, and its foot reaches to 246, past the floor's
 * edge at 236, so that it seems to stand on the floor.
 */
const pillar = (x: number) =>
  at(
    [x, 0],
    piece('M-26-250H26V230H-26Z', '#3c2f96', line('M-12-250V230M0-250V230M12-250V230', '#120a3c44', 3)),
    gilded('M-36 222H36V246H-36Z'),
  );

/**
 * Hangs from the bar's lower edge. The two tails reach 170 down and the notch between them 140.
 * The hall mirrors each banner and pillar, so an x stands for both sides.
 */
const banner = (x: number) =>
  at(
    [x, -250],
    piece('M-40 0H40V170L0 140L-40 170Z', '#8a2a7a', line('M-30 0V148L0 126L30 148V0', GILT, 2)),
    at([0, 66], gilded(spiky(4, 24, 9))),
  );

/** A vaulted hall under the sea, hung with banners. */
const armoury = drawing(
  BACKDROP_SIZE,
  shape(WHOLE, ['#1c1454', '#33268a 0.55', '#1a1250']),
  shape('M-693 236H693V320H-693Z', ['#4a3ab0', '#1a1250']),
  line(times(15, i => `M${(i - 7) * 100} 236L${(i - 7) * 150} 320`) + 'M-693 268H693', '#9a8af033', 2),
  moved('', `<g opacity="0.55">${bothSides(banner(110), banner(350), banner(610), pillar(230), pillar(480))}</g>`),
  shape('M-693-320H693V-250H-693Z', ['#0e0834', '#241a6a']),
  rod('M-700-250H700', GILT, 3),
);

/**
 * A fixed formula instead of random numbers, so the same sky comes out on each run. With i 2, span
 * 1386 and seed 131 it gives 718 - 693 = 25. The result stays from -span / 2 to just below span /
 * 2 as long as i is not negative.
 */
const scattered = (i: number, span: number, seed: number) => ((i * i * seed + i * 97) % span) - span / 2;

/** The night sky, with the rings of an orrery around the altar. */
const firmament = drawing(
  BACKDROP_SIZE,
  shape(WHOLE, ['#050a2c', '#12246a 0.6', '#2a3f9c']),
  shape(oval(-260, 120, 460, 200), { radial: ['#b04ae055', '#b04ae000'] }),
  shape(oval(380, -80, 420, 220), { radial: ['#2ad0e044', '#2ad0e000'] }),
  times(70, i => glints([scattered(i, 1386, 131), scattered(i, 640, 53), 2 + (i % 4) * 1.4])),
  at(
    [60, -30],
    line(oval(0, 0, 176) + oval(0, 0, 236), '#ffe68033', 2),
    around(24, line('M0-176V-190', '#ffe68044', 2)),
  ),
  shape('M-693-320H693V-250H-693Z', ['#03061c', '#0c1850']),
  rod('M-700-250H700', GILT, 3),
);

/**
 * The lit top has a radius of 100 inside a golden disc of 112, which leaves a rim of 12 at the
 * sides.
 */
const pedestal = drawing(
  [240, 76],
  piece('M-112-6V12C-100 42 100 42 112 12V-6Z', '#3c2f96', line('M-112 6C-100 36 100 36 112 6', GILT, 3)),
  gilded(oval(0, -6, 112, 26)),
  shape(oval(0, -7, 100, 20), { radial: ['#d8f4ff', '#6a8aff 0.6', '#3c2f96'] }),
);

/**
 * Already moved to the right, so flipping the finished picture puts its twin on the left of the
 * title.
 */
const titleWing = adjust(wing(32), { scale: 0.42, at: [108, 2] });
/**
 * Lit and unlit stars share one shape and size, so swapping them on a node changes only the
 * colours.
 */
const starOf = (fill: string[], stroke: string) => star(50, fill, { inner: 0.5, stroke, strokeWidth: 2.5 });

/**
 * The chosen card has the same size and corner as the plain one, because CardGround lays it
 * exactly on top. Its rim is twice as wide, 4 against 2.
 */
export default under('/fish/game/wing/res/shop/', {
  armoury: canvas(BACKDROP_SIZE, armoury),
  firmament: canvas(BACKDROP_SIZE, firmament),
  title: canvas([300, 76], titleWing, adjust(titleWing, { flip: true }), lettering('炮台商城', 42, { tone: 'gold' })),
  card: plate([90, 90], VELVET, { corner: 16, rim: 2, gloss: 0.08 }),
  cardChosen: plate(
    [90, 90],
    { ...VELVET, top: '#9a6af0', bottom: '#4a2ab0', rim: '#ffe680', edge: '#a85a08' },
    { corner: 16, rim: 4, gloss: 0.12 },
  ),
  vault: plate([90, 90], VAULT, { corner: 20, rim: 2, foot: 0, gloss: 0 }),
  pedestal,
  risingLight: beam([184, 320], '#bcd8ff', { head: 0.8, rotate: 180 }),
  flag1: captioned('新品', [62, 32], 'go'),
  flag2: captioned('热卖', [62, 32], 'red'),
  flag3: captioned('稀有', [62, 32], 'orange'),
  star: starOf(['#fff6c4', '#ffc21a', '#f08c0a'], tones.gold.edge),
  unStar: starOf(['#2a3468', '#161c48'], '#6a78b8'),
  upgrade: icon(
    layers(
      circle(66, [tones.blue.top, tones.blue.bottom], { stroke: '#fff', strokeWidth: 2 }),
      emoji('glowing-star', 52),
    ),
    '升星',
    84,
  ),
  gift: icon('wrapped-gift', '升星礼包'),
  crest: drawing(
    [120, 120],
    around(12, gilded('M0-58L10-36H-10Z')),
    piece(oval(0, 0, 42), '#8a2a7a'),
    blossom(0, 0, 34, '#a83a94'),
  ),
  ring: layers(glow(170, '#ffe680'), circle(150, 'none', { stroke: '#fff6c4', strokeWidth: 5 })),
  shard: rect([14, 22], ['#c8d2e8', '#5a6688'], { corner: 2, stroke: '#2a3050' }),
  gained: lettering('升星成功', 64, { tone: 'gold' }),
  lost: lettering('升星失败', 56, { tone: 'grey' }),
});
