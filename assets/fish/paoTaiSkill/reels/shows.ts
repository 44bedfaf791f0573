/** The shows that fill the room with one picture. Their blows fall where their scripts lay the coins. */

import {
  type Act,
  beam,
  blast,
  bloom,
  bolt,
  burst,
  dart,
  each,
  every,
  hero,
  light,
  lob,
  MIDDLE,
  named,
  orbit,
  pillar,
  prop,
  rain,
  type Reel,
  ripple,
  rise,
  scene,
  sigil,
  slash,
  type Spot,
  spot,
  type Station,
  stay,
  stream,
  sunburst,
  thing,
  times,
  WHITE,
} from './acts';

/**
 * Skill 149 takes one colour for each of its six beams by plain index, while 158 wraps eleven
 * fireworks round with i % 6, so its seventh has the first colour again. That 6 is written out and
 * doesn't follow the length of the list. An index past the end would give undefined, and a light
 * without a colour silently falls back to the skill's own.
 */
const RAINBOW = ['#ff5a5a', '#ffa53a', '#ffe84a', '#5ae07a', '#4ab8ff', '#a86aff'];
/**
 * It is no light, so it keeps the colours of its picture. Equal looks become one prefab within a
 * reel, so the 22 flames that circle in 133 need just one, while the pillars of 154, flames of 300
 * by 300, are a second one beside it.
 */
const FIRE = thing('flame', 110);
/**
 * Has the default size of 64 that thing gives. In 163 the stars in orbit share one prefab, but
 * those thrown as darts are 110 wide and have another. Skill 162 spells this same look out, so a
 * change here doesn't reach it.
 */
const STAR = thing('glowing-star');
/**
 * The size at scale 1; 117 shows it at 0.8, which is 416 by 304, and 129 at 1.2, which is 624 by
 * 456. Waves start and end with part of the picture inside the room, and the fade of prop, 0.2 s
 * at either end, softens their coming and going. In 117 the last of ten starts at 3.6 and takes
 * 2.4 s, so it ends with the scene at 6.
 */
const WAVE = thing('wave', [520, 380]);
/**
 * Frames at 24 a second, so the arrows strike at about 1.92, 3.88 and 5.88 s. The rest is counted
 * from a strike: the heart opens 1.2 s before, onAnimCall fires 1 s before, the arrow leaves 0.4 s
 * before, and the burst lasts 1.1 s after. A shot must therefore lie between 1.2 and 5.9 to fit
 * into the reel's 7 s. The index sets the height: 150, 0 and -150.
 */
const CUPIDS_SHOTS = [46, 93, 141].map(frame => frame / 24);
/**
 * Seconds 3.7 to 8.7, one apart. The same list times the waves, the blasts, the hero's later blows
 * and the events of 129, which keeps them in step. Each wave sets out 0.6 s before its tide and is
 * gone 0.8 s after, so the last ends at 9.5 with the scene. The swirl's end at 3.7 is written out
 * there and must be moved along with the first tide.
 */
const TIDES = every(3.7, 1, 6);
/**
 * Skills 159 and 160 share these halts. procession keeps the hero at one place from 0.6 s before
 * each to 0.6 s after, first from 2.05 to 3.25. So halts must be more than 1.2 s apart and the
 * last must come before 11.9, or the stations would no longer run forward in time up to 12.5.
 */
const STOPS = [2.65, 5.65, 8.55, 11.55];
/**
 * The place of each halt, paired with STOPS by index, so both lists need the same length. The hero
 * stands 150 to the left, at -230, -40, 140 and 350, which leaves the crown or the treasure in
 * front of it. The values should rise, since a figure turns round when its next station lies more
 * than 150 to the left.
 */
const STOP_XS = [-80, 110, 290, 500];
/**
 * The seconds at which the ball lands in the goal. It is kicked 0.7 s earlier, at 1.9, 6.1 and
 * 10.1, where the resting ball ends, the thrown one begins and the hero swings. The hero's
 * stations run from 1.6 s before to 0.6 s after, so kicks need more than 2.2 s between them. The
 * trophy stays 1.5 s, after the last kick until 12.3 of 12.5. The index picks where each ball
 * lands and how high it flies.
 */
const KICKS = [2.6, 6.8, 10.8];

/**
 * Pairs each second with each name, in the order given: TIDES with 'attack' and 'skake' gives 12
 * events, [3.7, 'attack'], [3.7, 'skake'], [4.7, 'attack'] and so on. The copy's events are
 * replaced, not added to, so a second call would drop those of the first. A blast and its event
 * fall together only because both are given the same numbers.
 */
const withEvents = (it: Reel, seconds: number[], ...names: string[]): Reel => ({
  ...it,
  events: seconds.flatMap(t => names.map(name => [t, name] as const)),
});

/**
 * scene leaves every reel named 'animation', so the two must be renamed to be told apart. Each
 * part counts its seconds from 0 and has a reel node of its own, so the first's pictures are gone
 * when the second plays. What should seem to go on must be drawn again where it stood: in 146 the
 * hero ends the first part at [0, 200] with scale 0.8, and the second starts it there.
 */
const inTwoParts = (first: Reel, second: Reel) => [named('animation1', first), named('animation2', second)];

/** From left to right, halting at each stop. */
const procession = (y: number): Station[] => [
  [0, -700, y],
  ...STOPS.flatMap((t, i): Station[] => [
    [t - 0.6, STOP_XS[i] - 150, y],
    [t + 0.6, STOP_XS[i] - 150, y, 1.2],
  ]),
  [12.5, 700, y],
];

/**
 * Climbs for 0.6 s from the floor at half of the final x, opens at second t and is gone 1 s later.
 * The first in 158 has t = 1.2 and the place [-182.4, 70.1], so its spark leaves [-91.2, -340] at
 * 0.6 and its bloom ends at 2.2. Hence t must be at least 0.6 and a second short of the reel's
 * end; the last, at 6.45, ends at 7.45 of 7.5.
 */
const firework = (t: number, at: Spot, color: string): Act => [
  prop(light('theme/sparkle', 60, color), [
    [t - 0.6, at[0] / 2, -340],
    [t, ...at],
  ]),
  prop(light('fish/fish/species/res/rocket', 400, color), [
    [t, ...at, 0.1],
    [t + 0.5, ...at],
    [t + 1, at[0], at[1] - 30, 1.1],
  ]),
  ripple(t, at, 380, color),
];

/**
 * Places 16 birds on a parabola, with 7.5 as the middle of 0 to 15, so another count needs another
 * middle. x runs from -540 to 540 in steps of 72; y is -168.75 at both ends and 88.85 for birds 7
 * and 8. bloom brings them on by index, so the arch grows from left to right, the last bird
 * starting at about 2.74 s of 4.5. The hero ends above it, at 200.
 */
const onArch = (i: number): Spot => [72 * (i - 7.5), 90 - 4.6 * (i - 7.5) ** 2];

/** By skill. */
// oxfmt-ignore
export const SHOWS: Record<number, Reel[]> = {
  117: [scene(6, '#03284a', prop(thing('gate', [460, 380]), stay(0.2, 6, [0, -110])), each(every(0, 0.4, 10), (t, i) => prop(WAVE, [[t, -860, -190 - 50 * (i % 2), 0.8], [t + 2.4, 860, -190 - 50 * (i % 2), 0.8]])), blast(2.5, [0, 150], 900), burst(thing('cherry-blossom'), 2.5, [0, 150], 18, 620), rain(thing('cherry-blossom', 44), 2.5, 6, 26, { sway: 50, flight: 2 }), hero([[0, -640, -300, 0.8, 30], [1.3, -380, -160, 1, 10], [2.5, 0, 170, 1.5, 20], [3.8, 360, -120, 1.2, -40], [6, 700, -60]], [2.5]))],
  124: [scene(5, '#3a1c08', sunburst(0, 5, MIDDLE), bloom(thing('paw', 120), 0.2, 5, 16, i => [68 * (i - 7.5), (i % 2 ? 150 : -170) + 40 * Math.sin(i)]), each(every(0.4, 1, 4), t => burst(thing('coin', 56), t, [90, 60], 10, 520)), hero(stay(0, 5, MIDDLE, 1.3), every(0.4, 1, 5)))],
  126: [withEvents(scene(7, '#4a0a34', rise(thing('sparkling-heart', 50), 0, 7, 24, { flight: 2.5, angle: 0, sway: 30 }), each(CUPIDS_SHOTS, (t, i) => [prop(thing('red-heart', 220), stay(t - 1.2, t + 0.1, [260, 150 * (1 - i)])), dart(thing('arrow', [220, 44]), t, [-300, 0], [260, 150 * (1 - i)]), burst(thing('red-heart'), t, [260, 150 * (1 - i)], 14, 560)]), hero(stay(0, 7, [-360, 0], 1.2), CUPIDS_SHOTS.map(t => t - 0.4))), CUPIDS_SHOTS.map(t => t - 1), 'onAnimCall')],
  129: [withEvents(scene(9.5, '#021c44', prop(light('swirl', 900), stay(0, 3.7, [0, -40]), -200), each(TIDES, (t, i) => [times(3, row => prop(WAVE, [[t - 0.6, -800 - 90 * row, 150 - 190 * row, 1.2], [t + 0.8, 800 - 90 * row, 150 - 190 * row, 1.2]])), blast(t, spot(i), 500)]), hero([[0, 0, -460], [1.6, 0, -20, 1.5], [2.8, 0, -20, 1.5], [3.4, -380, 60, 1.2], [9.5, -380, 60, 1.2]], [2, ...TIDES])), TIDES, 'attack', 'skake')],
  130: [withEvents(scene(6, '#2a2450', sigil(0.6, 6, [0, -160], 700), beam(2.05, 4.8, [0, -200], [90, 90], 420), dart(thing('sword', [560, 160]), 2.05, [0, 700], [0, 20], 3.4), each([3.2, 4.2], t => times(4, i => dart(thing('sword', [240, 70]), t + 0.08 * i, [300 * i - 450, 500], [300 * i - 450, -120], 0.7))), rain(thing('feather'), 2, 6, 22, { flight: 2, sway: 60 }), hero([[0, 0, 460], [0.8, 0, 120, 1.2], [1.6, -330, 150], [6, -330, 150]], [1.8, 3, 4])), [2.05, 3.2, 4.2], 'attack', 'skake')],
  132: [scene(2, '#3a2400', stream(thing('maple-leaf'), 0, 2, 30, { flight: 0.8 }), times(3, i => slash(1, [60 * (i - 1), 60 * (i - 1)], -40)), blast(1.1, [100, -80], 700), hero([[0, -680, -160], [0.7, -160, 140, 1.3, 14], [1.1, 100, -80, 1.5, -16], [2, 700, 0]], [1]))],
  133: inTwoParts(
    scene(2.5, '#400a04', sigil(0, 2.5, MIDDLE), orbit(thing('wheel', 130), 0, 2.5, 2, [120, 260], 3), hero([[0, 0, -420], [0.6, 0, 0, 1.2], [2.5, 0, 0, 1.2]], [1.2, 2.2])),
    scene(3.5, '#400a04', orbit(FIRE, 0, 3.5, 22, [160, 620], 2), orbit(thing('wheel', 170), 0, 3.5, 5, [260, 520], 2.5), each([0, 1.2, 2.4], t => ripple(t, MIDDLE)), hero([[0, 0, 0, 1.2], [3.5, 0, 0, 1.5, -720]]))),
  134: inTwoParts(
    scene(1.6, '#480408', bloom(thing('red-paper-lantern', 120), 0, 1.6, 7, i => [170 * (i - 3), 240]), hero([[0, 700, -80], [1, 0, -60, 1.3], [1.6, 0, -60, 1.3]], [1.2])),
    scene(1.8, '#480408', times(7, i => [prop(thing('firecracker', 110), stay(0, 0.6 + 0.05 * i, spot(i))), blast(0.6 + 0.05 * i, spot(i)), burst(thing('red-envelope', 36), 0.6 + 0.02 * i, spot(i), 5, 150)]), hero([[0, 0, -60, 1.3], [0.4, 0, 110, 1.3], [0.6, 0, -70, 1.4], [1.8, 0, -60, 1.3]], [0.6]))),
  135: [scene(5, '#022a1a', prop(thing('crescent-moon', 300), stay(0, 5, [330, 140])), each(every(0.5, 0.4, 8), (t, i) => [slash(t, spot(i), i % 2 ? 150 : -30), burst(thing('leaf-fluttering-in-wind', 56), t, spot(i), 6, 240)]), times(8, i => slash(4, MIDDLE, 45 * i, WHITE)), blast(4, MIDDLE, 900), hero([[0, -600, 0], [0.5, -300, -40], [1.5, 320, -100], [2.5, -280, 100], [3.6, 0, 0, 1.4], [5, 0, 0, 1.4]], [0.5, 1.5, 2.5, 4]))],
  136: [scene(6, '#141c34', prop(thing('taiji', 420), stay(0, 6, [-340, 0]), 60), rain(thing('arrow', [190, 38]), 0.4, 6, 130, { slant: 420, angle: -62, flight: 0.7 }), hero(stay(0, 6, [-340, -20], 1.15), every(0.5, 1.3, 4)))],
  138: [scene(9, '#1c0434', rise(thing('bubbles'), 0, 9, 18, { flight: 2.5, angle: 0 }), each([3.9, 5.9, 7.7], (t, i) => [[-460, -250, 250, 460].map(x => pillar(thing('tentacle', [200, 480 + 50 * i]), t - 0.6, x, 1.8)), ripple(t, MIDDLE)]), hero([[0, 0, -520, 1.6], [2.6, 0, -60, 1.7], [8.2, 0, -60, 1.7], [9, 0, -520, 1.6]], [3.9, 5.9, 7.7]))],
  139: [scene(10, '#02204a', orbit(thing('droplet'), 0, 4.2, 16, [560, 140], 2, [0, 80]), rain(thing('droplet', 34), 3, 10, 110, { angle: 0, flight: 0.8 }), each(every(4.5, 0.5, 10), (t, i) => pillar(thing('spout', [240, 600]), t - 0.4, -500 + 200 * (i % 5), 1.3)), hero([[0, -640, 160], [1.5, 0, 80, 1.4], [3.8, 0, 80, 1.4], [4.6, 0, 170], [10, 0, 170]], [3.8, 6.5, 9]))],
  140: [scene(8.5, '#0a3420', ['hibiscus', 'sunflower', 'tulip', 'cherry-blossom'].map((flower, row) => bloom(thing(flower, 110), 0.6 + 0.7 * row, 8.5, 8, i => spot(8 * row + i))), stream(thing('butterfly'), 3, 8.5, 10, { flight: 3, sway: 60, angle: -30 }), hero([[0, -620, -60], [4, 0, 20, 1.3], [6, 0, 20, 1.3], [8.5, 640, 100]], every(1, 1.5, 5)))],
  141: [scene(6, '#24063c', beam(0, 6, [-560, 340], [-60, -20], 260), beam(0, 6, [560, 340], [240, 200], 260), each(every(1.5, 1, 4), (t, i) => burst(thing(['joker', 'heart-suit', 'dove', 'balloon'][i], 84), t, [120, -60], 14, 600)), prop(thing('top-hat', 240), [[0, 120, 400], [0.8, 120, -150, 1, 180], [6, 120, -150, 1, 180]]), hero([[0, -640, 0, 1, 360], [1, -180, -30, 1.2], [6, -180, -30, 1.2]], every(1.5, 1, 4)))],
  142: [scene(7.5, '#0c1430', orbit(thing('blackbird', 84), 0, 4.5, 8, [520, 240], 2), sigil(1.5, 7.5, [180, -160], 620), dart(thing('spear', [760, 90]), 4.5, [-500, 640], [20, 40], 2.6), each(every(4.5, 0.5, 5), t => ripple(t, [180, -160])), burst(thing('gem-stone'), 4.5, [180, -160], 14, 560), hero([[0, -360, -420], [1, -360, 0, 1.3], [7.5, -360, 0, 1.3]], [1.5, 4.1]))],
  143: [scene(6, '#083a48', each(every(0.6, 0.8, 6), t => ripple(t, [0, 20], 1100)), orbit(thing('note'), 0.4, 3.2, 10, [120, 480]), orbit(thing('pearl', 56), 2.8, 6, 18, [480, 300], -1), rise(thing('pearl', 44), 3, 6, 20, { sway: 30 }), hero([[0, 0, -440], [0.8, 0, -20, 1.3, -6], [3, 0, 0, 1.3, 6], [6, 0, -20, 1.3, -6]], [1, 3]))],
  144: inTwoParts(
    scene(5, '#340a04', rise(thing('rocket', 110), 1.6, 5, 18, { angle: 45, flight: 0.9 }), each([3.5, 3.85, 4.2], (t, i) => blast(t, spot(i), 500)), hero([[0, 0, 480], [0.7, 0, -110, 1.3], [4.4, 0, -110, 1.3], [5, 0, 480]], [0.7, 2, 3]), blast(0.7, [0, -240], 600)),
    scene(6, '#340a04', each(every(0.8, 0.3, 12), (t, i) => [prop(thing('rocket', 120), [[t - 0.5, spot(i)[0], 420, 1, 225], [t, ...spot(i), 1, 225]]), blast(t, spot(i), 420), burst(FIRE, t, spot(i), 4, 110)]), prop(thing('collision', 620), stay(4.5, 5.8, MIDDLE)), hero([[0, -560, 180], [2.2, 340, 160], [4.2, 0, 170], [6, 0, 170, 1.2]], every(0.5, 0.9, 5)))),
  145: inTwoParts(
    scene(4.6, '#24200a', orbit(thing('gear', 90), 0, 4.6, 8, [520, 230], 1.5), each(every(1, 0.42, 8), (t, i) => bolt(t, [i % 2 ? 150 : -150, -40])), hero([[0, 700, 0], [0.7, 0, 0], [4.6, 0, 0, 1.5]], [3.5])),
    scene(4.4, '#24200a', beam(0.3, 2.3, [-420, 0], [50, -50], 220), beam(2.3, 4, [-420, 0], [-50, 40], 300), stream(thing('high-voltage', 80), 0.3, 4.2, 22, { flight: 0.6, angle: 90 }), hero([[0, 0, 0, 1.5], [0.3, -420, 0, 1.3], [4.4, -440, 0, 1.3]], [0.4, 2.3]))),
  146: inTwoParts(
    scene(4.5, '#0c0838', prop(thing('full-moon', 280), stay(0, 4.5, [340, 170])), bloom(thing('bird', 84), 0, 4.5, 16, onArch), hero([[0, -600, -40, 0.8], [1.6, -400, 80, 0.8], [4.5, 0, 200, 0.8]], [2.5])),
    scene(5, '#0c0838', rain(thing('comet', 130), 0, 5, 54, { slant: -700, angle: 0 }), prop(thing('sparkling-heart', 420), stay(2.6, 5, [0, 30])), burst(STAR, 3.5, MIDDLE, 16, 620), hero([[0, 0, 200, 0.8], [1.4, 0, 0, 1.2], [5, 0, 0, 1.2]], [3.5]))),
  147: inTwoParts(
    scene(1.5, '#380408', bloom(thing('triangular-flag', 130), 0, 1.5, 8, i => [150 * (i - 3.5), -200]), hero([[0, 0, 0, 0.3], [0.5, 0, 0, 1.5, 18], [1.5, 0, 0, 1.5]], [0.6])),
    scene(2.5, '#380408', stream(thing('spear', [380, 45]), 0, 2.5, 26, { flight: 0.7, angle: 0 }), times(8, i => prop(FIRE, stay(0.3 + 0.1 * i, 1.6, [150 * i - 520, -190]))), slash(0.6, [0, -60], 0), slash(1.7, [0, 130], 180), hero([[0, -620, -90, 1.4], [1.2, 440, -90, 1.4], [1.3, 440, 60, 1.2], [2.5, -620, 130, 1.2]], [0.6, 1.7]))),
  148: inTwoParts(
    scene(2.5, '#0a2410', orbit(thing('snake', 96), 0, 2.5, 8, [560, 260]), hero([[0, 0, -400], [1, 0, 0, 1.4], [2.5, 0, 0, 1.6]], [1.8])),
    scene(5, '#20242a', [-1, 1].map(side => [beam(0.3, 2.5, [24 * side, 190], [270 + 80 * side, 270 - 60 * side], 90), beam(2.5, 4.6, [24 * side, 190], [270 - 60 * side, 270 + 80 * side], 90)]), hero([[0, 0, 0, 1.6], [0.3, 0, 150, 1.1], [5, 0, 150, 1.1]], [0.4, 2.5, 3.9]), bloom(thing('moai', 110), 0.5, 4.4, 9, i => [125 * (i - 4), -150 + 60 * (i % 2)]), times(3, i => burst(thing('rock'), 3.9, [380 * (i - 1), -130], 8, 260)))),
  149: [withEvents(scene(7, '#1c2458', prop(thing('rainbow', 420), stay(1, 7, [-440, 130])), each(every(1, 0.9, 6), (t, i) => [beam(t, 6.8, [150 * i - 230, -300], [90, 90], 170, RAINBOW[i]), ripple(t, [-300, -40], 700, RAINBOW[i])]), hero(stay(0, 7, [-400, -80], 1.1), every(1, 0.9, 6))), every(1, 0.9, 6), 'horn')],
  150: [named('animation1', scene(7.5, '#081c3c', stream(thing('cloud', 200), 0, 7.5, 8, { flight: 3.5, angle: 0 }), hero([[0, 0, 460], [1, 0, 60, 1.3], [7.5, 0, 60, 1.3]], [2, 5]), ripple(1.4, [0, 150]), beam(2, 7, [0, 150], [-90, 630], 110), each(every(3, 0.5, 8), (t, i) => blast(t, spot(i)))))],
  151: [scene(7.5, '#e8e4d8', bloom(thing('blot', 260), 0.5, 7.5, 10), bloom(thing('lotus', 130), 3, 7.5, 10), orbit(thing('hero', 280), 0, 7.5, 2, [460, 170], 2))],
  152: [scene(2.5, '#1c3408', times(6, i => [lob(thing('carrot', 120), 0.9 + 0.2 * i, [200 * i - 560, 170], [190 * i - 460, -60 - 70 * (i % 3)], 60)]), bloom(thing('seedling', 80), 1, 2.5, 6, i => [190 * i - 460, -60 - 70 * (i % 3)]), hero([[0, -700, 140], [1.2, 0, 200, 1, 8], [2.5, 700, 140]], [0.6, 1.4]))],
  153: [scene(7, '#24406a', rain(thing('snowflake', 40), 0, 7, 90, { slant: -400, flight: 1.6 }), prop(thing('snowball', 300), [[0.6, -340, -160, 0.3], [2.4, 460, -130, 0.7], [4.2, -420, 0, 1.2], [5.5, 0, 0, 1.9]], -300), blast(5.5, MIDDLE, 1000), burst(thing('snowball', 90), 5.5, MIDDLE, 20, 680), hero([[0, -640, -120], [0.6, -480, -120], [2.4, 260, -110], [4.2, -200, -150], [5.4, -380, -120], [7, -380, -120, 1.2]], [0.6, 2.4, 4.2, 5.5]))],
  154: [scene(5, '#3c0c00', stream(thing('fireShip', [230, 210]), 0.2, 4.4, 9, { flight: 2, angle: 0 }), stream(FIRE, 0.6, 5, 30, { flight: 1.2, sway: 30 }), times(7, i => pillar(thing('flame', [300, 300]), 1.8 + 0.2 * i, 180 * (i - 3), 1.9)), hero([[0, -680, 120], [0.8, -380, 120, 1.1], [5, -320, 120, 1.1]], [0.8, 2]))],
  155: [scene(4, '#300a24', rise(thing('red-paper-lantern', 96), 0, 4, 24, { flight: 2.2, sway: 24, angle: 0 }), each(every(1.25, 0.35, 5), (t, i) => lob(thing('snowball', 60), t, [0, -60], spot(i))), hero([[0, 0, -400], [0.5, 0, -60, 1.2], [1.2, -80, 20, 1.2, 12], [2, 80, -60, 1.2, -12], [2.8, 0, 20, 1.2], [4, 0, -60, 1.2]], [1, 2]))],
  156: [scene(8.5, '#04183c', times(3, i => prop(light('beam', [1500, 220], ['#2a9a70', '#2a70a0', '#6a3aa0'][i]), [[0.3, 0, 110 + 80 * i, 1, 8 - 6 * i], [8.2, 0, 110 + 80 * i, 1, 5 * i - 8]])), times(9, i => pillar(thing('icicle', [130, 240 + 70 * (i % 3)]), 1.4 + 0.1 * i, 135 * (i - 4), 6)), prop(thing('snowflake', 480), [[3.5, 0, 40, 0.1], [7.25, 0, 40, 1.2]], 40), burst(thing('snowflake', 84), 7.25, [0, 40], 20, 680), blast(7.25, [0, 40], 900), hero(stay(0, 8.5, [0, 30], 1.1), [2, 4, 7.25]))],
  157: [scene(13, '#06281c', rain(thing('snowflake', 30), 0, 13, 80, { flight: 3, sway: 40 }), bloom(thing('christmas-tree', 170), 0.4, 13, 6, i => [210 * (i - 2.5), -230]), rain(thing('wrapped-gift', 76), 1.5, 9, 44, { flight: 1.6 }), prop(thing('wrapped-gift', 340), [[8.8, 0, 520], [10, 0, -40], [11, 0, -40, 1.1, 8], [12.1, 0, -40, 1.4, -8]]), each([10, 12], t => [blast(t, MIDDLE, 800), burst(thing('candy'), t, MIDDLE, 16, 620)]), hero([[0, -700, 60], [3, 480, 180], [6, -480, 120], [9, 380, 160], [13, 380, 120]], [3, 6, 9, 12]))],
  158: [scene(7.5, '#080424', each([1.2, 2, 2.8, 4, 4.05, 4.1, 5.1, 5.15, 5.2, 6.4, 6.45], (t, i) => firework(t, [spot(i)[0], 110 + spot(i)[1] / 2], RAINBOW[i % 6])), hero([[0, 0, -440], [0.6, 0, -170, 0.9], [7.5, 0, -170, 0.9]], [0.7, 3.4, 4.5, 5.8]))],
  159: [scene(12.5, '#3a2000', sunburst(0, 12.5, [0, 170]), prop(thing('sun', 300), stay(0, 12.5, [0, 170]), 12), bloom(thing('palm-tree', 230), 0, 12.5, 6, i => [215 * (i - 2.5), -200]), each(STOPS, (t, i) => [each([0, 0.2, 0.4], late => ripple(t + late, [STOP_XS[i] - 100, -20])), burst(thing('crown'), t, [STOP_XS[i], -110], 10, 460)]), hero(procession(-60), STOPS))],
  160: [scene(12.5, '#04303a', prop(thing('world-map', 240), stay(0.2, 12.5, [-400, 170])), each(STOPS, (t, i) => [prop(thing('cross-mark', 80), stay(0.4 + 0.2 * i, t, [STOP_XS[i], -110])), prop(thing('pick', 110), [[t - 0.9, STOP_XS[i], -30, 1, -40], [t - 0.6, STOP_XS[i], -70, 1, 40], [t - 0.3, STOP_XS[i], -30, 1, -40], [t, STOP_XS[i], -70, 1, 40]]), prop(thing(['money-bag', 'amphora', 'ring', 'trophy'][i], 150), stay(t, 12.5, [STOP_XS[i], -130])), burst(thing('gem-stone', 54), t, [STOP_XS[i], -110], 12, 420)]), hero(procession(60), STOPS))],
  161: [scene(7.5, '#301408', each([2.5, 4.5, 6.5], (t, round) => times(5, i => [prop(light('sight', 130, '#ff4a3a'), stay(t - 1.3, t, spot(5 * round + i)), 90), lob(thing('bomb', 76), t + 0.06 * i, [[-300, 300, 0][round], -170], spot(5 * round + i), 260)])), hero([[0, -700, -190], [1.5, -300, -190], [2.4, -300, -190], [3.6, 300, -190], [4.4, 300, -190], [5.6, 0, -190], [7.5, 0, -190]], [1.8, 3.8, 5.8]))],
  162: [scene(12.5, '#0a4a1c', prop(thing('goal', [440, 220]), stay(0, 12.5, [-90, -60])), each(KICKS, (t, i) => [prop(thing('soccer-ball', 70), stay(t - 2.2, t - 0.7, [300, -200])), lob(thing('soccer-ball', 70), t, [300, -200], [[-178, -50, -45][i], -95], 120 + 110 * i), burst(thing('glowing-star'), t, [-90, -60], 12, 520), prop(thing('trophy', 150), stay(t, t + 1.5, [-90, 120]))]), hero([[0, 680, -100], ...KICKS.flatMap((t): Station[] => [[t - 1.6, 520, -110], [t - 0.7, 360, -120, 1, 16], [t + 0.6, 400, 20, 1.1, -8]]), [12.5, 680, -100]], KICKS.map(t => t - 0.7)))],
  163: [scene(13.5, '#281c4a', sunburst(2, 13.5, [0, 40], 1400), prop(thing('gate', [700, 580]), stay(0.3, 13.5, [0, -10])), [-1, 1].map(side => prop(thing('cloud', 520), [[0, 150 * side, -40], [1, 150 * side, -40], [3, 480 * side, -220], [13.5, 500 * side, -230]])), orbit(STAR, 3, 13.5, 14, [240, 520], 2), each(every(4, 1.2, 8), (t, i) => [dart(thing('glowing-star', 110), t, [0, 60], spot(i))]), hero([[1.6, 0, 60, 0.2], [3.4, 0, 0, 1.3], [13.5, 0, 0, 1.3]], every(3.6, 1.2, 8)))],
  164: [scene(9, '#0a1430', [-1, 1].map(side => prop(thing('gear', 260), [[0.3, 640 * side, 160], [1.6, 250 * side, 40], [2.4, 250 * side, 40], [3.2, 30 * side, 0, 0.4]])), orbit(thing('gear', 90), 0.4, 3.2, 10, [420, 210], 1.5), burst(STAR, 3.2, MIDDLE, 18, 620), blast(3.2, MIDDLE, 900), beam(4.4, 8.2, [0, 20], [-60, 620], 240), each(every(4.6, 0.5, 7), (t, i) => [blast(t, spot(i), 480), bolt(t, [spot(i)[0], 40])]), hero([[0, 0, -460], [1, 0, -30, 1.1], [3.2, 0, -30, 1.1], [3.6, 0, -10, 1.7], [8.4, 0, -10, 1.7], [9, 0, 480]], [1.2, 3.4, 4.6, 6.4]))],
};
