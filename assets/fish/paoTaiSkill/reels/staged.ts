/** The pictures that the skills with a course of their own load by path or place by themselves. */

import {
  actor,
  beam,
  blast,
  bolt,
  burst,
  each,
  every,
  hero,
  light,
  lob,
  MIDDLE,
  named,
  orbit,
  prop,
  rain,
  type Reel,
  reel,
  ripple,
  rise,
  scene,
  sigil,
  slash,
  spot,
  stay,
  stream,
  sunburst,
  thing,
  times,
  WHITE,
} from './acts';

/**
 * The slash in the name matters: pathOf returns a name with a slash as it stands, while a bare
 * name such as 'note' is looked up in the small or large folder by its size.
 */
const SPARK = light('theme/sparkle', 50, WHITE);
/**
 * The side of 130 is the base that the flames' scale works on. In breath the scale runs from 0.4
 * to 1.9, so a flame grows from about 52 to 247.
 */
const FIRE = thing('fish/texiao/fire', 130);
/**
 * At 80 this counts as small for pathOf. The same picture name is used at 260 by ingotBomb('jyb'),
 * which counts as large.
 */
const INGOT = thing('jyb', 80);
const COIN = thing('fish/texiao/coinGold', 50);
/**
 * No size is given, so the default of thing decides it, and with it the folder that pathOf picks.
 */
const NOTE = thing('note');
/**
 * Lies flat at angle 0, 900 wide and 70 high, so a course must turn it by 90 to stand it up. In
 * 'animation2' of skill 118 it has scale 1.6 and is 1440 long; upright about its middle at y 420,
 * it reaches down to 420 - 720 = -300, close to the blast at -280. Change the length, the scale or
 * that y together.
 */
const STAFF = thing('staff', [900, 70]);
/**
 * Shared by the reels that show the head appearing, resting and disappearing. They all draw it at
 * x -30, so the head does not jump when one reel follows another.
 */
const DRAGON_HEAD = thing('dragonHead', [190, 163]);

/**
 * Drops a bell into place, swings it and fades it out. The offset from y is 400 at t = 0, 100 at t
 * = 0.2 and 0 from t = 0.4 on. Math.max holds it there; without it the square would grow again and
 * carry the bell off, to 900 at t = 1. Adding x to the phase puts bells at different places out of
 * step, so the row in skill 123 does not swing as one. Alpha stays at 1 until u = 0.9 and then
 * falls to 0, which takes the last 0.3 of a bell that lasts 3.
 */
const swinging = (size: number, seconds: number, x: number, y: number) =>
  actor(thing('bell', size, [0.5, 0.9]), 0, seconds, (u, t) => ({
    x,
    y: y + 400 * Math.max(0, 1 - 2.5 * t) ** 2,
    angle: 20 * Math.sin(5.2 * t + x),
    alpha: Math.min(1, 10 * (1 - u)),
  }));

/**
 * Builds the one unnamed reel that the three bombs of skill 120 share, with only the picture
 * differing. Each key of the course reads time, x, y, scale. The keys at 0.3 and 0.9 are also the
 * times of the two bursts, so the swelling and the blasts stay together only if both lists change
 * alike. The picture is used at 260 and at 90, which fall on either side of SMALL_SIDE, so by the
 * rule of pathOf a name needs a picture in both the large and the small folder.
 */
const ingotBomb = (name: string) => [
  reel(
    2,
    sunburst(0, 2, MIDDLE),
    prop(thing(name, 260), [
      [0, 0, 0, 0.3],
      [0.3, 0, 0, 1.4],
      [0.9, 0, 0, 1.7],
      [1.1, 0, 0, 2.4],
    ]),
    each([0.3, 0.9], t => [burst(thing(name, 90), t, MIDDLE, 16, 600), blast(t, MIDDLE, 700)]),
  ),
];

/**
 * Closes in on the target: the scale falls from 2.2 to 1 while the mark makes a quarter turn. The
 * cube makes it rush in and then settle, so halfway through the scale is already 1 + 1.2 * 0.125 =
 * 1.15. It ends at scale 1, where 'miaozhun_loop' begins. That loop starts again from angle 0, so
 * the join is smooth only if the picture looks the same after a turn of 90.
 */
const aimMark = (seconds: number) =>
  reel(
    seconds,
    actor(light('sight', 170), 0, seconds, u => ({ scale: 1 + 1.2 * (1 - u) ** 3, angle: 90 * u })),
  );
/**
 * Lets the head breathe by stretching its height by up to 4 percent, with the first peak of 1.04
 * at u = 0.125. The sine makes two whole waves whatever the length, so scaleY is 1 at both ends
 * and the reel can loop or follow '1appear' without a jerk. A shorter reel breathes faster: 0.3
 * seconds holds as many waves as 1 second.
 */
const atRest = (seconds: number) =>
  actor(DRAGON_HEAD, 0, seconds, u => ({ x: -30, scaleY: 1 + 0.04 * Math.sin(4 * Math.PI * u) }));

/** Flames that flow from the dragon's mouth; the loop joins seamlessly. */
const breath = times(18, i =>
  actor(FIRE, 0, 0.6, u => {
    // Each flame runs the same course, one eighteenth ahead of the one before, and starts over
    // when it passes 1. Flame 9 begins at 0.5, wraps to 0 at u = 0.5 and is back at 0.5 at the
    // end, which is why the loop closes. The leap from x 280 back to 50 goes unseen because alpha
    // falls to 0 over the last quarter. The sine depends on i alone, so a flame keeps its own
    // straight line and the lines fan out. The 0.6 must equal the length of '4idle', or the loop
    // would be cut in mid-course.
    const way = (u + i / 18) % 1;
    return {
      x: 50 + 230 * way,
      y: 95 * way * Math.sin(2.4 * i),
      scale: 0.4 + 1.5 * way,
      alpha: Math.min(1, 4 * (1 - way)),
    };
  }),
);

/** By skill, and by path below the skills' folder. */
// oxfmt-ignore
export const LOADED: Record<number, Record<string, Reel[]>> = {
  112: {
    'lingguangjijia/lingguangjijia_2': [scene(7, '#04163a', sigil(0, 7, [0, -40]), beam(0.4, 3.6, [-70, -20], [200, 20]), beam(0.4, 3.6, [70, -20], [-20, 160]), times(6, i => beam(3.8, 6.6, [0, -40], [60 * i, 60 * i + 150], 110)), hero([[0, 0, -480], [0.5, 0, -40, 1.2], [6.5, 0, -40, 1.2], [7, 0, 480]], [0.4, 3.8]))],
    'lingguangjijia/lgjj2_bombeff': [reel(1.1, blast(0, MIDDLE, 420), burst(COIN, 0, MIDDLE, 10, 220))],
  },
  113: {
    'juwuzhili/jwzl_2': [scene(3.5, '#4a1400', sunburst(0, 3.5, MIDDLE), orbit(thing('sun-with-face', 120), 0, 3.5, 9, [80, 520]), rain(thing('feather'), 0.5, 3.5, 20, { sway: 50 }), hero([[0, -600, -300, 0.6], [0.7, 0, 0, 1.4], [2.8, 0, 20, 1.4], [3.5, 600, 360, 0.6]], [0.7, 1.7]))],
    'juwuzhili/jwzl_bomb': [reel(1.1, burst(FIRE, 0, MIDDLE, 8, 160, 0), blast(0, MIDDLE), burst(COIN, 0, MIDDLE, 8, 240))],
  },
  114: {
    'haiguyouhun/hgyh2': [scene(5, '#14042e', prop(light('swirl', 1000), stay(0, 5, MIDDLE), -120), orbit(thing('ghost', 90), 0.3, 3.2, 9, [560, 120], 1.5), burst(thing('ghost', 90), 3.2, MIDDLE, 14, 620, -120), blast(3.2, MIDDLE, 800), hero([[0, 0, -60, 0.3], [1, 0, 0, 1.1], [3, 0, 0, 1.1], [3.4, 0, 20, 1.6], [5, 0, 60, 1.2]], [3.2]))],
  },
  115: {
    'leishenzhiguang/lszg_2': [scene(4.5, '#0a0a30', times(7, i => prop(thing('cloud-with-lightning', 240), stay(0.1 * i, 4.5, [190 * (i - 3), 270]))), each(every(0.5, 0.24, 15), (t, i) => bolt(t, spot(i))), hero([[0, -620, 150], [0.6, -300, 120], [4, 300, 120], [4.5, 620, 200]], every(0.6, 0.9, 4)))],
    'leishenzhiguang/lszg_coin': [reel(1.2, bolt(0, MIDDLE), burst(COIN, 0.1, MIDDLE, 12, 260))],
    'leishenzhiguang/miaozhun': [aimMark(0.6)],
    'leishenzhiguang/miaozhun_loop': [reel(1.2, actor(light('sight', 170), 0, 1.2, u => ({ scale: 1 + 0.08 * Math.sin(2 * Math.PI * u), angle: 90 * u })))],
    'leishenzhiguang/lszg_cui': [
      named('animation2', reel(0.9, bolt(0, MIDDLE), actor(thing('high-voltage', 110), 0.2, 0.7, u => ({ scale: u })))),
      named('animation1', reel(0.4, actor(light('theme/glow', 240), 0, 0.4, () => ({})), actor(thing('high-voltage', 110), 0, 0.4, u => ({ angle: 360 * u })))),
    ],
    'leishenzhiguang/lszg_3_role': [
      named('animation1', reel(1, hero([[0, -50, 400], [0.6, -50, -90, 1.3], [1.3, -50, -90, 1.3]]))),
      named('animation2', reel(2, sunburst(0, 2, [-50, -90]), each(every(0.3, 0.12, 10), (t, i) => bolt(t, [110 * i - 550, -380])), hero([[-0.3, -50, -90, 1.3], [0.4, -50, -110, 1.6], [2, -50, -90, 1.3]], [0.3, 1.1]))),
    ],
  },
  116: {
    'yunhainulong/yhnl2': [reel(1, actor(light('theme/glow', 320, '#ff9a2a'), 0, 1, () => ({})), times(8, i => actor(FIRE, 0, 1, u => ({ x: 46 * Math.cos(6.283 * (u + i / 8)), y: 46 * Math.sin(6.283 * (u + i / 8)) }))))],
    'yunhainulong/yhnl3': [scene(6, '#02283a', stream(thing('cloud', 220), 0, 6, 12, { flight: 2.4, angle: 0 }), rain(FIRE, 1.6, 5.4, 36, { slant: -300, flight: 0.9 }), each(every(2, 0.5, 6), (t, i) => blast(t, spot(i), 380, '#ff8a2a')), hero([[0, -700, -200], [1.2, 300, 140, 1.2], [2.4, -320, 60, 1.3], [3.6, 0, 0, 1.7], [5.2, 0, 20, 1.7], [6, 500, 460]], [2, 3.6, 4.5]))],
  },
  118: {
    'qitiandasheng/qitiandasheng2': [
      named('animation1', scene(6, '#3a1400', orbit(thing('hero', 190), 0.6, 5.6, 7, [60, 480], 1.2), each(every(1, 0.7, 6), (t, i) => slash(t, spot(i), 70 * i)), hero(stay(0, 6, MIDDLE, 1.2), every(1, 0.7, 6)))),
      named('animation2', scene(7, '#3a0a00', sunburst(0, 7, MIDDLE), each([1.5, 3.3, 5.1], (t, i) => [prop(STAFF, [[t - 0.6, 380 * (i - 1), 900, 1.6, 90], [t, 380 * (i - 1), 420, 1.6, 90], [t + 1.2, 380 * (i - 1), 420, 1.6, 90]]), blast(t, [380 * (i - 1), -280], 800), burst(thing('peach'), t, [380 * (i - 1), -240], 12, 520)]), hero([[0, -700, 0], [1.2, -220, 120], [3, 160, 140, 1, -360], [4.8, 240, 120, 1, -720], [6, 0, 0, 1.5, -720], [7, 0, 0, 1.5, -720]], [1.5, 3.3, 5.1]))),
    ],
  },
  120: {
    'huanxicaishen/hxcs2': [scene(7, '#4a0808', rain(thing('red-envelope', 76), 0, 7, 44, { sway: 40, flight: 1.8 }), stream(COIN, 0.5, 6.5, 30), hero([[0, -680, 40], [2.2, 380, 100], [4.4, -380, -40], [7, 680, 60]], every(1, 1, 6)))],
    'huanxicaishen/hxcs3': [scene(3, '#4a1c00', sunburst(0, 3, MIDDLE), orbit(INGOT, 0, 3, 14, [620, 260], 1.4), hero([[0, 0, 460], [0.6, 0, 0, 1.5], [3.3, 0, 0, 1.6]], [1.2, 2.2]))],
    'huanxicaishen/jyb': ingotBomb('jyb'),
    'huanxicaishen/yyb': ingotBomb('yyb'),
    'huanxicaishen/cyb': ingotBomb('cyb'),
  },
  122: {
    'zhanshenxingtian/zsxt2': [reel(4, prop(thing('battleAxe', [300, 520], [0.5, 0.05]), [[0, 0, -500], [0.5, 0, 0, 1, 8], [0.75, 0, 0, 1, 20], [1, 0, 0, 1.15, -62], [1.6, 0, 0, 1, 20], [2, 0, 0, 1.25, -74], [3.4, 0, 0, 1.25, -72], [4, 0, -300, 1, -72]]), each([1, 2], t => [slash(t - 0.15, [240, 300], -35), blast(t, [420, 120], 700), burst(thing('rock'), t, [420, 100], 10, 460)]))],
  },
  123: {
    'donghuangtaiyi/dhty2': [reel(3, sunburst(0, 3, MIDDLE), times(5, i => [swinging(170, 3, 230 * (i - 2), 290 - 40 * Math.abs(i - 2)), ripple(0.6 + 0.3 * i, [230 * (i - 2), 170], 900)]), rise(NOTE, 0, 3, 20, { sway: 40, angle: 0 }), hero([[0, -640, -160], [1.5, 0, -80, 1.2], [3, 640, -120]], [1.8]))],
  },
};

/** Those that a skill's prefab holds. */
// oxfmt-ignore
export const HELD = {
  beam: [reel(4, beam(0, 4, [110, 0], [0, 0], 240), times(24, i => actor(light('fish/texiao/ring', [60, 230]), 0.14 * i, 0.7, u => ({ x: 110 + 1000 * u, alpha: 1 - u }))))],
  sun: [reel(2, actor(light('theme/rays', 420), 0, 2, u => ({ angle: 360 * u })), actor(light('theme/glow', 380), 0, 2, () => ({})), actor(thing('sun-with-face', 200), 0, 2, u => ({ angle: 14 * Math.sin(4 * Math.PI * u) })))],
  whirlpool: [reel(2, actor({ ...thing('swirl', 290), color: '#7a3ae0' }, 0, 2, u => ({ angle: -720 * u })), actor(light('swirl', 220), 0, 2, u => ({ angle: 60 - 1080 * u })), actor(thing('hero', 130), 0, 2, u => ({ y: 20 + 12 * Math.sin(2 * Math.PI * u) })))],
  storm: [scene(3.5, '#0a0a30', hero(stay(0, 3.5, [0, 190], 0.85), every(0.1, 0.5, 4)))],
  mark: [aimMark(0.7)],
  strike: [reel(2, sigil(0, 2, MIDDLE, 300), each([0, 0.5, 1, 1.4], t => bolt(t, MIDDLE)))],
  dragonHead: [
    named('1appear', reel(0.4, actor(DRAGON_HEAD, 0, 0.4, u => ({ x: -30, scale: u })), blast(0, MIDDLE))),
    named('2idle', reel(1, atRest(1))),
    named('3appear', reel(0.3, actor(FIRE, 0, 0.3, u => ({ x: 60, scale: u })), atRest(0.3))),
    named('4idle', reel(0.6, breath, atRest(0.6))),
    named('5disappear', reel(0.5, actor(DRAGON_HEAD, 0, 0.5, u => ({ x: -30, scale: 1 - u })))),
  ],
  staff: [scene(5, '#3a2000', prop(light('swirl', 900), stay(0.3, 5, MIDDLE), -300), prop(STAFF, stay(0.3, 5, MIDDLE), -420), each(every(1, 1, 4), t => ripple(t, MIDDLE)), hero([[0, 0, 440, 1, 360], [0.6, 0, 0], [5, 0, 0]], every(1, 1, 4)))],
  god: [
    named('appear', reel(0.6, blast(0.1, MIDDLE, 600), hero([[0, 0, 0, 0.2], [0.5, 0, 0, 1.25], [0.9, 0, 0, 1.25]]))),
    named('idle', reel(Math.PI / 2, actor(light('theme/rays', 760), 0, Math.PI / 2, () => ({})), hero([[-1, 0, 0, 1.25], [3, 0, 0, 1.25]], [0.8]))),
    named('disappear', reel(0.5, hero([[-0.3, 0, 0, 1.25], [0.5, 0, 300, 0.3]]))),
  ],
  ingots: [reel(1.1, blast(0, MIDDLE, 240), burst(INGOT, 0, MIDDLE, 7, 190))],
  warrior: [reel(Math.PI / 2, hero([[-1, 0, 0, 1.2], [3, 0, 0, 1.2]], [0.6]))],
  axe: [reel(1.5, prop(thing('battleAxe', [150, 260]), [[0, -260, 460, 1, 500], [0.3, 0, 60, 1, -110], [1.4, 0, 60, 1, -110]]), blast(0.3, MIDDLE, 460), burst(thing('rock', 48), 0.3, MIDDLE, 8, 220))],
  bell: [reel(3, sigil(0, 3, [0, 380], 640), swinging(330, 3, 0, 540), each([1.2, 1.7, 2.1], t => [ripple(t, [0, 350]), burst(NOTE, t - 0.2, [0, 350], 8, 520)]), hero(stay(0, 3, [-320, 300]), [1.2, 2]))],
  ship: [
    named('animation1', reel(1.2, hero([[0, -760, -60, 1.5, 8], [1.2, 0, -60, 1.5], [1.5, 0, -60, 1.5]]))),
    named('animation2', reel(Math.PI / 2, times(6, i => lob(thing('bomb'), 0.7 + 0.05 * i, [0, -60], [(i % 2 ? 1 : -1) * (260 + 45 * i), 200 - 75 * i], 90)), hero([[-1, 0, -60, 1.5], [3, 0, -60, 1.5]], [0.35]), blast(0, [-170, -110]), blast(0, [170, -110]))),
  ],
  lightStrike: [reel(0.6, beam(0, 0.6, [0, -330], [90, 90], 80))],
  twinSwords: [scene(1.8, '#1a0a30', beam(0.5, 1.8, [-60, 0], [150, 100], 150, '#5ad0ff'), beam(0.5, 1.8, [60, 0], [30, 80], 150, '#ff6a24'), hero(stay(0, 1.8, MIDDLE, 1.3), [0.5]))],
  meteor: [reel(1, actor({ ...light('beam', [260, 70], WHITE), anchor: [0, 0.5] }, 0, 1, () => ({ angle: 90 })), actor(thing('rock', 76), 0, 1, u => ({ angle: 360 * u })))],
  ice: [reel(0.7, blast(0, MIDDLE, 340, '#5ad0ff'), prop(thing('snowflake', 200), stay(0, 0.7, MIDDLE), 90), burst(SPARK, -0.3, MIDDLE, 6, 150))],
  fire: [reel(0.7, blast(0, MIDDLE, 340, '#ff6a24'), prop(thing('fire', 200), stay(0, 0.7, [0, 30])), burst(thing('flame'), -0.4, MIDDLE, 6, 150))],
} satisfies Record<string, Reel[]>;
