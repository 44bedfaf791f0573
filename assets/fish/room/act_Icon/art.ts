/*
 * Draws the icons of the side columns in hall and room and gathers them in one table of pictures.
 * Activities listed in FACES go through heroIcon, which takes a face of title, colour, creature
 * and emoji. The three icons that stand for no single type in FACES go through thingIcon.
 */
import { type Art, circle, emoji, type Picture, sideIcon, type Tone, tones, under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { type Face, heroIcon } from '@game/assets/fish/activity/centre/pageArt';
import { goldenTurtle, greenTurtle, jellyfish } from '@game/assets/fish/fish/drawings/creatures';
import { dolphin } from '@game/assets/fish/fish/drawings/hunters';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';
import { angelfish, anglerfish, puffer, tang } from '@game/assets/fish/fish/drawings/reefFish';

/** The events that have no art of their own, by type. */
const FACES: Record<number, Face> = {
  110: ['福利卡', '#1f9a55', goldenTurtle, 'credit-card'],
  220: ['下载有礼', '#1f8fe0', dolphin, 'mobile-phone-with-arrow'],
  221: ['绑定有礼', '#14a085', greenTurtle, 'mobile-phone'],
  223: ['新版有礼', '#7a5cf0', tang, 'rocket'],
  231: ['收藏有礼', '#ef8a1c', anglerfish, 'bookmark'],
  232: ['空间礼包', '#8a4fe0', jellyfish, 'gem-stone'],
  234: ['分享有礼', '#3aa0d8', puffer, 'megaphone'],
  501: ['七日豪礼', '#5a55d6', angelfish, 'glowing-star'],
};

/**
 * The frame's tone also edges the letters, so title and frame match whichever tone is chosen. The
 * letters run from white to pale yellow.
 */
const thingIcon = (name: string, title: string, frame: Tone, figure: Picture): Art =>
  sideIcon(name, { title, figure, frame, letters: { fill: ['#ffffff', '#fff3a0'], edge: frame.edge } });

const firstCharge = chest(skinOf('#8a4fe0'), 3);

/**
 * Object.assign writes everything into the object that under returned, and a later picture
 * replaces an earlier one of the same path. Object.entries turns the numeric types into strings,
 * so 110 reaches heroIcon as "110".
 */
export default Object.assign(
  under('/fish/room/act_Icon/', {
    newYearGround: circle(76, { radial: ['#ff6a4a', '#c41f2a'] }, { stroke: '#ffd65a', strokeWidth: 3 }),
  }),
  thingIcon('10-2', '首充礼包', tones.gold, firstCharge),
  thingIcon('gifts', '特惠礼包', tones.red, emoji('wrapped-gift')),
  thingIcon('more', '更多活动', tones.purple, emoji('circus-tent')),
  ...Object.entries(FACES).map(([type, face]) => heroIcon(type, face)),
) as Art;
