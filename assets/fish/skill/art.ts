/*
 * Draws the pictures for skills: buttons, aiming marks, laser beams, ice effects, missiles and
 * item packs. Small helpers build glyphs, which the LOOKS table and the export then combine into
 * finished pictures. The export maps resource paths to pictures, with some groups put on sheets of
 * their own. Prefabs refer to these by path, so a changed key breaks its users.
 */
import { adjust, alpha, bubble, canvas, circle, colors, emblem, emoji, fromTable, glow, icon } from '@game/assets/art';
import { layers, lettering, medallion, ownSheet, path, type Picture, plate, rect, sparkle } from '@game/assets/art';
import { sideButton, star, type ToneName, tones, under } from '@game/assets/art';
import { missile, propIcons } from '@game/assets/art/props/looks';
import { PropId } from '@game/common/data/props';
import { SKILL_IDS as ID, SKILL_PROPS } from '@game/common/ids';
import { props } from '@game/common/props/skills';
import { range } from '@game/common/range';

const SIDE = 64;
const ICE = '#bff0ff';

const white = (name: string, size = 40) => emblem(name, size, { fill: ['#ffffff', '#fff3c0'], edge: colors.night });
const lamp = (tone: ToneName, size = 46) => emblem('magic-lamp', size, { tone });
const tilted = (propId: number) => adjust(missile(propId), { rotate: -40, scale: 0.56 });
/**
 * Finds the missile item that belongs to a skill. A skill missing from SKILL_PROPS falls back to
 * item id 0, so a new warhead entry needs its mapping first.
 */
const warhead = (skillId: number) => tilted(SKILL_PROPS.get(skillId) ?? 0);

/** A ray from the lower left that bursts on its target. */
const ray = (color: string) =>
  layers(
    rect(
      [13, 50],
      { across: [alpha(color, 0.3), color, '#ffffff', color, alpha(color, 0.3)] },
      { corner: 6, rotate: -45 },
    ),
    star(30, ['#ffffff', color], { points: 8, inner: 0.42, at: [12, 12], glow: color }),
  );

/**
 * One row per skill id, used twice: the large button takes name, glyph and tone, while the small
 * medallion skips the name. Adding a row therefore creates both pictures.
 */
const LOOKS: Record<number, [name: string, glyph: Picture, tone: ToneName]> = {
  [ID.SKILL_LOCKFISH]: ['锁定', white('crosshair', 44), 'red'],
  [ID.SKILL_LOCKSCREEN]: ['定屏', emoji('snowflake', 42, { outline: '#ffffff' }), 'blue'],
  [ID.SKILL_QUICKBULLET]: ['加速', emoji('rocket', 42), 'go'],
  [ID.SKILL_ATTACKDOUBLE]: ['双倍', emoji('crossed-swords', 42), 'orange'],
  [ID.SKILL_ATTACKFURY]: ['暴击', emoji('fire', 42), 'purple'],
  [ID.SKILL_DOUBLEPOWERFUL]: ['2倍', ray('#5fe6ff'), 'navy'],
  [ID.SKILL_FOURPOWERFUL]: ['4倍', ray('#ffc928'), 'purple'],
  [ID.SKILL_NORMALLAMP]: ['神灯', lamp('gold'), 'teal'],
  [ID.SKILL_ADVANCEDLAMP]: ['高级', layers(lamp('pink'), sparkle(22, '#fff', { at: [14, 14] })), 'purple'],
  [ID.SKILL_BRASSMISSILE]: ['青铜', warhead(ID.SKILL_BRASSMISSILE), 'teal'],
  [ID.SKILL_SILVERMISSILE]: ['白银', warhead(ID.SKILL_SILVERMISSILE), 'frame'],
  [ID.SKILL_GOLDMISSILE]: ['黄金', warhead(ID.SKILL_GOLDMISSILE), 'red'],
  [ID.SKILL_PLATINUMMISSILE]: ['白金', warhead(ID.SKILL_PLATINUMMISSILE), 'purple'],
  [ID.SKILL_NUCLEARMISSILE]: ['核弹', warhead(ID.SKILL_NUCLEARMISSILE), 'go'],
  [ID.SKILL_ROSEFINCHMISSILE]: ['朱雀', warhead(ID.SKILL_ROSEFINCHMISSILE), 'gold'],
};

/**
 * Four separate brackets in a 120 box. Each arm is 26 long, which leaves every side open from 40
 * to 80.
 */
const corners = (color: string) =>
  path(120, 'M14 40V14H40M80 14H106V40M106 80V106H80M40 106H14V80', 'none', {
    stroke: color,
    strokeWidth: 6,
    outline: colors.night,
  });

/**
 * The four strokes stop at 30 and resume at 70, keeping the middle clear for the dot. They run out
 * to 3 and 97, past the ring of 76.
 */
const crosshair = (color: string) =>
  layers(
    circle(76, 'none', { stroke: color, strokeWidth: 4, outline: '#ffffff' }),
    path(100, 'M50 3V30M50 70V97M3 50H30M70 50H97', 'none', { stroke: color, strokeWidth: 5, outline: '#ffffff' }),
    circle(10, color, { outline: '#ffffff' }),
  );

/**
 * Shared by the halo and the helix, so the two can be laid over each other without scaling.
 */
const BEAM = [72, 250] as const;
/**
 * Colour runs across the width and mirrors around the middle: clear at both edges, full colour at
 * 0.38 and 0.62, and a white core from 0.46 to 0.54.
 */
const halo = (color: string) =>
  rect(BEAM, {
    across: [
      alpha(color, 0),
      `${alpha(color, 0.55)} 0.26`,
      `${color} 0.38`,
      '#ffffff 0.46',
      '#ffffff 0.54',
      `${color} 0.62`,
      `${alpha(color, 0.55)} 0.74`,
      alpha(color, 0),
    ],
  });
/**
 * The first curve swings left, and each t command mirrors the one before, so the line weaves from
 * side to side. The heights add up to 41.6 + 5 * 41.7 = 250.1, which fills the beam. Six swings
 * are an even number, so the end meets the start in the same phase if copies are stacked.
 */
const helix = path(BEAM, `M36 0q-44 20.8 0 41.6${'t0 41.7'.repeat(5)}`, 'none', {
  stroke: '#ffffff',
  strokeWidth: 2.5,
});

/** Icicles that grow inwards from one edge of the screen; each seed gives others. */
function icicles(width: number, seed: number): Picture {
  // The range includes its end, as the six arms of the crystal below show, so a width of 700 gives
  // indexes 0 to 29.
  const teeth = range(0, Math.floor(width / 24)).map(index => {
    // Lengths stay between 14 and 60, inside the picture height of 64. Cubing the sine keeps many
    // teeth short with a few long ones. The result depends on index and seed alone, so it is the
    // same on every build, and tooth 0 is 14 long for any seed.
    const length = 14 + Math.abs(Math.sin(index * index * seed)) ** 3 * 46;
    // Each tooth starts at y 7 and reaches its tip 12 further along, halfway to the next one.
    return `L${index * 24} 7L${index * 24 + 12} ${length.toFixed()}`;
  });
  // The outline runs along the teeth, then back up to the top edge at the full width, so the ice
  // forms one closed shape.
  return path([width, 64], `M0 0${teeth.join('')}L${width} 7V0Z`, ['#ffffff', `${ICE} 0.4`, '#7fd6ff99'], {
    stroke: '#ffffffcc',
    strokeWidth: 1,
  });
}

/**
 * One arm drawn from the centre of a 160 box straight up, with two pairs of barbs. It has to start
 * at (80, 80) for the rotated copies to meet.
 */
const ARM = 'M80 80V8M80 56 62 42M80 56 98 42M80 34 68 22M80 34 92 22';
/**
 * Six arms at 0, 60 and so on up to 300 degrees, with a star covering the point where they join.
 */
const crystal = layers(
  ...range(0, 5).map(arm => path(160, ARM, 'none', { stroke: '#ffffff', strokeWidth: 5, rotate: arm * 60 })),
  star(50, ['#ffffff', ICE], { points: 6, inner: 0.6 }),
);
const flake = layers(glow(170, ICE, { opacity: 0.6 }), crystal);

const { gold, navy } = tones;
const GILT = [gold.rim, gold.top, gold.bottom];
/**
 * The side pieces come from one outline, flipped for the right side and moved 56 either way. The
 * five dark stripes start 26 apart and are 12 wide; the last reaches 104 + 24 = 128, just inside
 * its 130 box.
 */
const launcher = canvas(
  [190, 130],
  ...[-1, 1].map(side =>
    path([40, 110], 'M30 4 38 12V106H4L16 40Z', [navy.rim, navy.bottom], {
      stroke: gold.top,
      strokeWidth: 3,
      flip: side > 0,
      at: [side * 56, 6],
    }),
  ),
  path([190, 54], 'M4 52 30 4H160L186 52Z', GILT, { stroke: gold.edge, at: [0, -36] }),
  path(
    [130, 24],
    range(0, 4)
      .map(i => `M${i * 26} 24l12 -24h12l-12 24Z`)
      .join(''),
    colors.night,
    { at: [0, -34] },
  ),
);

/**
 * Puts the item's glyph at the upper right of a gift box, so packs differ by glyph alone.
 */
const pack = (glyph: Picture) =>
  icon(layers(emoji('wrapped-gift', 74, { at: [-8, 6] }), adjust(glyph, { at: [20, -16] })));
/**
 * The order fixes the file names: index + 1 makes brass missile_daodan1 and nuclear
 * missile_daodan5. Insert new entries at the end, or the existing numbers will point to other
 * missiles.
 */
const MISSILES = [
  PropId.BRASS_MISSILE,
  PropId.SILVER_MISSILE,
  PropId.GOLD_MISSILE,
  PropId.PLATINUM_MISSILE,
  PropId.NUCLEAR_MISSILE,
];

/**
 * The prefix given to under is joined directly to each key, so button and small are followed at
 * once by the skill id. These groups are spread into one object, where a repeated path would
 * silently replace the earlier picture. Pack icons are keyed by item id instead, and propIcons
 * turns those into entries.
 */
export default {
  ...under('fish/skill/res/', {
    ...under(
      'button',
      fromTable(LOOKS, ([name, glyph, tone]) => sideButton(glyph, name, tone)),
    ),
    ...under(
      'small',
      fromTable(LOOKS, ([, glyph, tone]) => adjust(medallion(glyph, SIDE, tone), { scale: 0.66 })),
    ),
    missiles: sideButton(tilted(PropId.GOLD_MISSILE), '弹头', 'frame'),
    lamps: sideButton(lamp('gold'), '神灯', 'teal'),
    lasers: sideButton(ray('#5fe6ff'), '狂暴', 'purple'),
    shade: circle(SIDE, '#04102cb8'),
    timeRing: circle(50, 'none', { stroke: tones.go.top, strokeWidth: 5 }),
    sash: rect([74, 20], alpha(colors.night, 0.85), { corner: 6, stroke: tones.gold.bottom, strokeWidth: 1.5 }),
    tag: plate([40, 22], 'navy', { foot: 0, rim: 1.5, corner: 11 }),
    bubble: layers(
      circle(32, { radial: ['#ffffff80', '#ffffffb3 0.6', '#ffffff'] }, { stroke: navy.top, strokeWidth: 2 }),
      bubble(28),
    ),
    sight: crosshair('#ff3d3d'),
    sightFrame: corners(colors.gold),
    otherSight: crosshair('#9a5cff'),
    otherSightFrame: corners('#ddd0ff'),
  }),
  ...ownSheet('laser', under('fish/skill/res/', { beamBlue: halo('#2fd8ff'), beamPurple: halo('#d05cff'), helix })),
  ...ownSheet(
    'ice',
    under('fish/skill/bingdong/res/', {
      frost: rect([173, 80], { radial: ['#bff0ff00', '#bff0ff00 0.5', '#c8f1ff80 0.82'] }),
      frostBeside: rect([4, 4], '#ffffff00'),
      icicles: icicles(700, 1.7),
      flake,
      rime: layers(
        glow(120, ICE, { opacity: 0.55 }),
        ...[
          [-26, 14, 0.24],
          [4, 26, 0.18],
          [24, 2, 0.28],
          [-6, -14, 0.2],
        ].map(([x, y, scale]) => adjust(crystal, { at: [x, y], scale, rotate: 60 * x })),
      ),
    }),
  ),
  ...ownSheet('missiles', {
    'fish/skill/baozha1/res/sight': layers(
      circle(92, 'none', { stroke: '#ff3d3d', strokeWidth: 5, outline: '#ffffff' }),
      ...range(0, 2).map(arm =>
        path(124, 'M50 3H74L62 28Z', [gold.top, gold.bottom], { stroke: gold.ink, rotate: arm * 120 }),
      ),
      circle(12, '#ff3d3d', { outline: '#ffffff' }),
    ),
    ...under('fish/skill/bom/reday/dantoufashe/res/', {
      launcher,
      ...Object.fromEntries(
        MISSILES.map((id, index) => [
          `missile_daodan${index + 1}`,
          adjust(missile(id), { scale: 1.6, outline: '#ffffff' }),
        ]),
      ),
    }),
  }),
  ...ownSheet('shortage', {
    'fish/common1/btn_common187x63': plate([187, 63], 'go'),
    'fish/common2/wz_gm': lettering('购买', 28, { fill: colors.white, edge: tones.go.edge }),
  }),
  ...propIcons({
    [props.SKILL_PACK.id]: pack(emoji('snowflake', 48, { outline: '#ffffff' })),
    [props.LAMP_PACK.id]: pack(lamp('gold', 52)),
    [props.ADVANCED_LAMP_PACK.id]: pack(lamp('purple', 52)),
    [props.LASER_PACK.id]: pack(emoji('high-voltage', 52, { outline: '#ffffff' })),
  }),
};
