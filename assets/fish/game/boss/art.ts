/*
 * Draws the pictures of the beast's fight. `fightArt` makes the shared frame and overlay from the
 * colours, title and figure given here, and the alarm and the two verdicts are added beside them.
 * Both sets go into the same `res` folder, so their names must differ.
 */
import {
  adjust,
  emblem,
  emoji,
  layers,
  lettering,
  oneByOne,
  path,
  rect,
  sliced,
  type Tone,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';
import { portrait as headOf } from '@game/assets/fish/club/drawings';
import { lionKing } from '@game/assets/fish/fish/drawings/figures/monsters';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { fightArt } from './fightArt';

/**
 * More than the frame hangs on this tone: `fightArt` also mixes the backdrop, the rows and the
 * board's rim from it.
 */
const LAVA: Tone = { top: '#c8432c', bottom: '#5a1224', rim: '#ffc46a', edge: '#2a0610', ink: '#ffffff' };
const FIRE = { fill: ['#fffbe0', '#ffc83a', '#ff5a1c'], edge: '#4a0a0c' };
/**
 * Drawn for a picture of 560 by 116: x runs from 4 to 556, which leaves room for the outline at
 * both ends.
 */
const RIBBON = 'M4 30H60V14Q280-6 500 14V30H556L530 70L556 110H470V96Q280 78 90 96V110H4L30 70Z';

/** A word on a ribbon, below its sign. */
const verdict = (glyph: string, text: string, ribbon: ToneName, letters: ToneName) =>
  layers(
    emoji(glyph, 190, { at: [0, 80], shadow: 4, saturate: letters === 'gold' ? 1 : 0.25 }),
    path([560, 116], RIBBON, [tones[ribbon].top, tones[ribbon].bottom], {
      stroke: tones[ribbon].edge,
      strokeWidth: 4,
      at: [0, -64],
    }),
    lettering(text, 74, { tone: letters, shadow: 3, at: [0, -52] }),
  );

/**
 * One figure serves the title, the token and the head beside the blood bar. The middle star sits
 * at 16 and its neighbours at -6, which makes an arch. A verdict's sign keeps its full colour only
 * with gold letters; the silver of a failure drains it to a quarter.
 */
export default {
  ...fightArt(
    'fish/game/boss',
    {
      title: '圣兽之战',
      letters: FIRE,
      frame: LAVA,
      paper: '#2a0c1a',
      figure: portrait(lionKing()),
      token: headOf(lionKing(), 96),
    },
    {
      head: headOf(lionKing(), 84),
      blood: sliced(rect([40, 26], ['#ffb08a', '#f0362c 0.45', '#a8101c'], { corner: 12 }), 12),
      weak: lettering('圣兽虚弱，瞄准弱点！', 36, { ...FIRE, shadow: 3 }),
      stars: layers(
        ...[-1, 0, 1].map(i => adjust(emoji('star', 44), { at: [i * 74, i === 0 ? 16 : -6], glow: '#ffe680' })),
      ),
      crit: lettering('暴击', 34, FIRE),
      award: emblem('open-treasure-chest', 38, { tone: 'gold' }),
    },
  ),
  ...under(
    'fish/game/boss/res/',
    oneByOne({
      alarm: rect([174, 80], { radial: ['#ff201000 0.55', '#ff2010aa'] }),
      success: verdict('trophy', '挑战成功', 'red', 'gold'),
      fail: verdict('hourglass-done', '挑战失败', 'navy', 'silver'),
    }),
  ),
};
