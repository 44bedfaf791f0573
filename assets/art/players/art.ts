/*
 * Maps asset paths to the pictures that surround a player: heads, borders, VIP badges, rank medals
 * and chat faces. Small drawing functions take a number, choose a tone from a table by it, and are
 * run over a range of numbers. Those numbers end up in the paths, so the order of the tables and
 * lists is part of the result.
 */
import {
  canvas,
  circle,
  clip,
  emblem,
  emoji,
  lettering,
  numbered,
  oneByOne,
  ownSheet,
  plate,
  star,
  tones,
  under,
} from '@game/assets/art';
import type { Art, Picture, ToneName } from '@game/assets/art';
import { HEADS } from '@game/common/data/heads';
import { medal } from './medal';

const HEAD_TONES: ToneName[] = ['blue', 'teal', 'purple', 'orange', 'pink', 'go', 'gold'];

function head(number: number): Picture {
  // Tones repeat after seven heads: number 8 gets index 1, teal.
  const { rim, top, bottom } = tones[HEAD_TONES[number % HEAD_TONES.length]];
  const [glyph] = HEADS[number];
  return canvas(96, circle(96, { radial: [rim, top, bottom] }), emoji(glyph, 70, { shadow: 2 }));
}

/**
 * The index is the border's id, so append new tones; inserting one recolours the ids after it.
 */
const BORDER_TONES: ToneName[] = ['gold', 'gold', 'blue', 'teal', 'purple', 'red', 'pink', 'silver', 'orange'];
const BORDER_STAGES = 3;
/**
 * The line covers radii 50 to 80, so as a mask it keeps the laurels clear of the head, whose
 * radius is 48.
 */
const outsideHead = circle(160, 'none', { stroke: '#fff', strokeWidth: 30 });

/** A ring around a head of 96; each stage adds an ornament. */
function border(id: number, stage: number): Picture {
  // Stages 0 and 1 look alike. The dark ring covers radii 44 to 53 and the bright one 45.5 to
  // 51.5, leaving 1.5 dark on both sides.
  const { rim, top, bottom, edge } = tones[BORDER_TONES[id]];
  return canvas(
    132,
    stage >= 2 && clip(emblem('laurels', 140, { tone: BORDER_TONES[id], at: [0, -1] }), outsideHead),
    circle(106, 'none', { stroke: edge, strokeWidth: 9 }),
    circle(103, 'none', { stroke: [rim, top, bottom], strokeWidth: 6 }),
    id > 1 && star(24, [rim, top], { stroke: edge, at: [0, -50] }),
    stage >= 3 && emoji('crown', 38, { at: [0, 49] }),
  );
}

/**
 * The id in the prefix keeps the borders' equal stage numbers from overwriting each other in the
 * merge.
 */
const borders: Art = Object.assign(
  {},
  ...BORDER_TONES.map((_, id) =>
    under(
      `${id}_`,
      numbered(0, BORDER_STAGES, stage => border(id, stage)),
    ),
  ),
);

const VIP_TONES: ToneName[] = ['grey', 'bronze', 'blue', 'purple', 'gold', 'red'];
const TOP_VIP_LEVEL = 15;

function vipBadge(level: number): Picture {
  // Two levels share a tone: 1 and 2 are bronze, 3 and 4 blue. Level 0 alone is grey, and from 9
  // on it stays red.
  const tone = VIP_TONES[Math.min(Math.ceil(level / 2), VIP_TONES.length - 1)];
  return canvas(
    [80, 34],
    plate([72, 28], tone, { corner: 12, foot: 2, rim: 1.5, at: [4, -1] }),
    emoji('crown', 26, { at: [-26, 3], rotate: 14, saturate: Math.min(level, 1) }),
    lettering(`VIP${level}`, level > 9 ? 17 : 19, { edge: tones[tone].edge, at: [12, 0] }),
  );
}

/**
 * A name's place sets its number, starting at 01, so a new face belongs at the end.
 */
const CHAT_FACES = `grinning-face face-with-tears-of-joy smiling-face-with-heart-eyes smiling-face-with-sunglasses
  winking-face-with-tongue face-blowing-a-kiss star-struck money-mouth-face partying-face thinking-face smirking-face
  flushed-face grinning-face-with-sweat pleading-face loudly-crying-face face-screaming-in-fear pouting-face
  face-with-spiral-eyes sleeping-face face-with-rolling-eyes thumbs-up clapping-hands red-heart rose`.split(/\s+/);

const vipBadges = numbered(0, TOP_VIP_LEVEL, vipBadge);

export default {
  ...oneByOne(under('/fish/personal_data/res/touxiang_', numbered(0, HEADS.length - 1, head))),
  ...oneByOne(under('/fish/cannon/headBox/', borders)),
  ...under('/fish/common2/vip/vip', vipBadges),
  ...under('/fish/common2/vip_new/', vipBadges),
  ...under('/fish/cannon/cannonplis/gamevip_', vipBadges),
  ...ownSheet('ranks', under('/theme/rank-', numbered(1, 3, medal))),
  ...Object.fromEntries(
    CHAT_FACES.map((name, index) => [`/fish/chat/emoji/emoji_${String(index + 1).padStart(2, '0')}`, emoji(name, 48)]),
  ),
};
