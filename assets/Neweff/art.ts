/*
 * Draws the pictures for the prize wheels: teeth, rim, ribbon, faces, emblems, name tips and fish.
 * The looks and fish tables decide which faces, emblems and fish exist, and the keys built here
 * are the paths by which the wheel's sprites ask for them.
 */
import {
  canvas,
  circle,
  emoji,
  fromTable,
  layers,
  lettering,
  path,
  plate,
  rays,
  star,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';
import { KINDS_BY_WHEEL } from '@game/client/handle/Game/effect/wheel/wheelTable';
import { SPECIES } from '@game/common/fish/species';
import { BOSS_LOOK, PICTURED_FISH, WHEEL_LOOKS } from './parts/wheelLooks';

const { gold } = tones;
const LAMPS = 16;
/**
 * Looks may share a tone or an emblem; the later entry then simply replaces an equal key.
 */
const LOOKS = [...Object.values(WHEEL_LOOKS), BOSS_LOOK];

/**
 * Sixteen is even, so white and red alternate all the way round. Lamp 4 sits at a quarter turn, at
 * (0, 79), within the rim's radius of 87.
 */
const lamp = (index: number) => {
  const angle = (index / LAMPS) * 2 * Math.PI;
  const at = [Math.cos(angle) * 79, Math.sin(angle) * 79] as const;
  return circle(9, index % 2 ? '#ff5a4a' : '#ffffff', { at, stroke: gold.edge, strokeWidth: 1 });
};

function face(name: ToneName) {
  const { top, bottom, edge, rim } = tones[name];
  return layers(
    circle(144, { radial: [top, `${bottom} 0.75`, edge] }, { stroke: gold.edge }),
    rays(140, rim, { opacity: 0.55 }),
  );
}

/**
 * The tails stand 76 from the middle, just past the plate's half width of 70, and are drawn first
 * so that the plate covers their inner ends.
 */
const tail = (flip: boolean) =>
  path([44, 32], 'M43 1H1L13 16 1 31H43Z', ['#d9342b', '#8a1214'], {
    stroke: gold.top,
    strokeWidth: 1.5,
    flip,
    at: [flip ? 76 : -76, -7],
  });

const tip = (text: string) => lettering(text, 23, { fill: ['#ffffff', '#fff0a8'], edge: '#6b0c0e' });

const TIPS: Record<string, string> = {
  [-1]: '连续开火',
  89: '大奖鱼',
  '89_1': '喜得奖励',
  95: '武装蟹',
  97: '土地公',
  98: '钻头',
};
/**
 * A wheel without a title shows its name as a picture, so each of its kinds needs a tip. Names
 * written by hand above win through ??=, then comes the species' name, then a general one. This
 * has to run before the export below, which turns the table into pictures.
 */
const tippedKinds = Object.entries(WHEEL_LOOKS).flatMap(([name, { title }]) => (title ? [] : KINDS_BY_WHEEL[name]));
for (const kind of tippedKinds) TIPS[kind] ??= SPECIES.get(kind)?.name ?? '大丰收';

export default under('Neweff/', {
  ...under('res/zhuanpan/', {
    teeth: star(
      216,
      { radial: [gold.edge, `${gold.bottom} 0.72`, `${gold.top} 0.9`, gold.rim] },
      { points: 16, inner: 0.8, stroke: gold.edge },
    ),
    rim: canvas(
      176,
      circle(174, [gold.rim, gold.top, gold.bottom], { stroke: gold.edge }),
      ...Array.from({ length: LAMPS }, (_, index) => lamp(index)),
    ),
    ribbon: layers(
      tail(false),
      tail(true),
      plate([140, 36], { ...tones.red, top: '#ff6a5c', bottom: '#c9202a', rim: gold.top }, { corner: 8, foot: 2 }),
    ),
    ...Object.fromEntries(LOOKS.map(({ tone }) => [`face-${tone}`, face(tone)])),
    ...Object.fromEntries(LOOKS.map(({ emblem }) => [`emblem-${emblem}`, emoji(emblem, 104, { shadow: true })])),
    ...under('wz/tip_', fromTable(TIPS, tip)),
  }),
  ...under(
    'specialfish_zhuanpan/fishimg_',
    fromTable(PICTURED_FISH, glyph => emoji(glyph, 110, { shadow: true })),
  ),
});
