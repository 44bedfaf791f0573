/*
 * Gathers the pictures of the wing skills into one sheet per group: banners, assist, tiger, lotus
 * and queens. The shapes come from the drawings module, while the banners are composed here from a
 * streak, a pair of wings and the skill's name.
 */
import {
  adjust,
  alpha,
  canvas,
  glow,
  layers,
  lettering,
  ownSheet,
  type Picture,
  rect,
  star,
  tones,
  type ToneName,
  under,
} from '@game/assets/art';
import { tiger } from '@game/assets/fish/fish/drawings/figures/beasts';
import { layersOf } from '@game/assets/fish/fish/species/puppetArt';
import { wing } from '../wing/drawings';
import * as drawn from './drawings';

/** A skill's name on a streak of its colour, between its wings. */
function banner(text: string, tone: ToneName, wingKind: number): Picture {
  const { bottom } = tones[tone];
  const right = adjust(wing(wingKind), { scale: 0.56, at: [116, 8] });
  // Transparent at both ends and strongest in the middle, so the streak has no visible edge under
  // the wings.
  const streak = rect([330, 46], { across: [alpha(bottom, 0), alpha(bottom, 0.85), alpha(bottom, 0)] });
  // The lettering comes last so that neither the streak nor the wings cover it.
  return canvas(
    [330, 96],
    streak,
    right,
    adjust(right, { flip: true }),
    lettering(text, 42, { fill: ['#fff', tones[tone].rim], edge: tones[tone].edge }),
  );
}

const sheet = (name: string, art: Record<string, Picture>) =>
  ownSheet(name, under('/fish/game/wing/res/skill/res/', art));

/**
 * These names become the pictures' keys through shorthand properties below, so renaming a constant
 * renames its asset too.
 */
const { birdBody, birdWing, lotusPad, lotusOuter, lotusInner, loosePetal } = drawn;
const { iceQueen, fireQueen, iceBurst, fireBurst, iceStrike, fireStrike } = drawn;

export default {
  ...sheet('banners', {
    lsz: banner('免费一击', 'gold', 32),
    lsz2: banner('免费一击', 'pink', 6),
    hsz: banner('灵鸟助战', 'red', 33),
    menghu: banner('猛虎下山', 'orange', 7),
    binghuo_b: banner('寒冰女皇', 'blue', 34),
    binghuo_h: banner('烈焰女皇', 'red', 34),
  }),
  ...sheet('assist', {
    birdBody,
    birdWing,
    dart: adjust(drawn.fireDart, { glow: '#ffd23c' }),
    burst: layers(glow(150, '#ff7a24'), star(120, { radial: ['#fff', '#ffb02e'] }, { points: 9, inner: 0.45 })),
  }),
  ...sheet('tiger', layersOf('tiger', tiger())),
  ...sheet('lotus', { lotusPad, lotusOuter, lotusInner, loosePetal, lotusName: banner('步步生莲', 'teal', 8) }),
  ...sheet('queens', { iceQueen, fireQueen, iceBurst, fireBurst, iceStrike, fireStrike }),
};
