/*
 * Draws the cards, frames, tags, title and hostess of the seven-day gift window. The keys become
 * the picture paths that the prefab and its scripts ask for.
 */
import { adjust, canvas, lettering, plate, rect, tones, under } from '@game/assets/art';
import { face, tresses, hairpin } from '../fish/drawings/figures/faces';
import { blossom } from '../fish/drawings/figures/strokes';
import { gown, person, streamer, surf } from '../fish/drawings/figures/wardrobe';
import { portrait } from '../fish/species/puppetArt';

const CARD = [190, 310] as const;
const HAIR = '#1f8ad0';

const hostess = person({
  outfit: gown('#5fe0c8', '#fff6fa', '#ff6aa8'),
  head: [
    tresses(HAIR),
    face({ hair: HAIR, fringe: 'bangs', eyes: 'lashes', iris: '#14857f', mouth: 'laugh' }),
    hairpin('#ffe680'),
    blossom(-36, -40, 14, '#ff8ab0'),
  ],
  back: [streamer('#ffb3dc')],
  standsOn: surf(),
});

/**
 * Gives two pictures for one look: the card under the name itself and an 80-unit award tile under
 * the name with "-bg". The pale field is offset by -22, like the award grid in the day card, which
 * leaves 59 units at one end for the day's name and 15 at the other.
 */
const dayLook = (name: string, tone: 'purple' | 'gold' | 'red', pale: string) => ({
  [name]: canvas([198, 318], plate(CARD, tone, { corner: 22 }), rect([170, 236], pale, { corner: 14, at: [0, -22] })),
  [`${name}-bg`]: canvas(80, rect(76, ['#ffffff', pale], { corner: 14, stroke: tones[tone].bottom, strokeWidth: 2 })),
});

/**
 * Two units larger than the card on each side, so the glowing line runs around its edge.
 */
const frame = (color: string) => rect([194, 314], 'none', { corner: 24, stroke: color, strokeWidth: 5, glow: color });

export default under('fish/xinshoulibao/', {
  ...dayLook('purple', 'purple', '#f1e6ff'),
  ...dayLook('yellow', 'gold', '#fff3c8'),
  ...dayLook('red', 'red', '#ffe4dc'),
  yellowFrame: frame('#fff3a0'),
  redFrame: frame('#ffb46a'),
  veil: rect(CARD, '#101838', { corner: 22, opacity: 0.55 }),
  today: plate([120, 34], 'go', { corner: 16, foot: 2 }),
  tomorrow: plate([120, 34], 'blue', { corner: 16, foot: 2 }),
  title: lettering('新手七日好礼', 54, { tone: 'gold', shadow: 3 }),
  hostess: adjust(portrait(hostess), { scale: 1.1 }),
});
