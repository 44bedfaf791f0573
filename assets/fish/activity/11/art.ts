/*
 * Draws the art for the returning player's welcome: the side icon, and the title, fisher and tag
 * used in its window.
 */
import { adjust, lettering, plate, sideIcon, tones, under } from '@game/assets/art';
import { face, headband, SKINS } from '../../fish/drawings/figures/faces';
import { RED, SNOW } from '../../fish/drawings/figures/strokes';
import { leafPoint, person, raft, spear, tunic } from '../../fish/drawings/figures/wardrobe';
import { portrait } from '../../fish/species/puppetArt';

/**
 * One description serves both the icon and the window, so a change to his looks shows up in both.
 */
const oldFisher = person({
  outfit: tunic('#ff9a3c', '#28609a', SNOW),
  skin: SKINS.tanned,
  head: [
    face({
      skin: SKINS.tanned,
      jaw: 'square',
      hair: SNOW,
      fringe: 'wild',
      beard: 'full',
      eyes: 'smiling',
      mouth: 'laugh',
    }),
    headband(RED),
  ],
  holds: spear('#a8642c', leafPoint('#d4e2f4')),
  standsOn: raft(),
});

/**
 * The window builds its picture paths from the same folder and the names `title`, `fisher` and
 * `tag`; rename them in both places.
 */
export default {
  ...sideIcon(11, {
    title: '回归有礼',
    letters: { fill: ['#ffffff', '#fff3a0'], edge: tones.blue.edge },
    frame: tones.blue,
    figure: portrait(oldFisher),
  }),
  ...under('fish/activity/11/', {
    title: lettering('欢迎回家', 58, { tone: 'gold', shadow: 3 }),
    fisher: adjust(portrait(oldFisher), { scale: 1.15 }),
    tag: plate([140, 34], 'red', { corner: 16, foot: 2 }),
  }),
};
