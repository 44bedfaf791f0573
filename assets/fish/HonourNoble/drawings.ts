/*
 * Composes the art of this feature as strings: three character portraits and a wide hall. For a
 * portrait, outfit, head, back and held items are drawn first, handed to `person` and then framed
 * by `portrait`. The hall is built directly as markup, its windows and curtain repeated across
 * nine equal bays. The colours are chosen here, while the shapes of the figures come from the
 * shared drawing helpers.
 */
import { type Picture, svg } from '@game/assets/art';
import { coronet, face, helmet, plume, SKINS } from '../fish/drawings/figures/faces';
import { ball, GILT, RED, SNOW, STEEL } from '../fish/drawings/figures/strokes';
import { armour, cape, person, robe, shaft, shield, sword } from '../fish/drawings/figures/wardrobe';
import { portrait } from '../fish/species/puppetArt';

export const knight = () =>
  portrait(
    person({
      outfit: armour(STEEL, '#1fa89a'),
      head: [plume('#1fd0b8'), face({ eyes: 'keen', iris: '#1f8ad0', mouth: 'smirk' }), helmet(STEEL)],
      back: [cape('#14857f')],
      holds: sword(STEEL),
      carries: shield('#1fa89a', ball(0, 0, 9, GILT)),
    }),
  );

export const viscount = () =>
  portrait(
    person({
      outfit: robe('#3a78e0', SNOW, GILT),
      head: [face({ hair: '#e8b040', fringe: 'swept', eyes: 'proud', iris: '#2a9ad0' }), coronet(GILT, '#3a78e0')],
      back: [cape('#28409a')],
      holds: sword(GILT, '#3a78e0'),
    }),
  );

/**
 * The skin tone goes to both `person` and `face`; changing one alone would leave head and body in
 * different tones. The staff is two strings joined, so the ball comes after the shaft in the
 * markup.
 */
export const king = () =>
  portrait(
    person({
      outfit: robe(RED, SNOW, GILT),
      girth: 1.2,
      skin: SKINS.warm,
      head: [
        face({
          skin: SKINS.warm,
          jaw: 'plump',
          hair: SNOW,
          fringe: 'parted',
          beard: 'full',
          eyes: 'smiling',
          mouth: 'laugh',
        }),
        coronet(GILT, RED),
      ],
      back: [cape('#8a1a4a')],
      holds: shaft(GILT, -70, 40) + ball(0, -78, 15, '#5fe0ff'),
    }),
  );

/** A hall of velvet, with tall windows under a scalloped curtain. */
export function throneHall([width, height]: readonly [number, number]): Picture {
  // Passes the left edge of each bay to `draw`. At a width of 900 the edges are 0, 100 and so on
  // up to 800, so the last bay ends exactly at 900.
  const bays = (draw: (x: number) => string) => Array.from({ length: 9 }, (_, bay) => draw((bay * width) / 9)).join('');
  // Windows are inset by 30 on both sides, so a bay must be wider than 60. With a bay of 100, the
  // one starting at 200 has its window from 230 to 270, peaking at 250.
  const bay = width / 9;
  return svg(
    [width, height],
    `<linearGradient id="velvet" x2="0" y2="1"><stop stop-color="#2a0f56"/><stop offset=".55" stop-color="#5a2aa0"/><stop offset="1" stop-color="#24103f"/></linearGradient>
    <rect width="${width}" height="${height}" fill="url(#velvet)"/>
    ${bays(x => `<path d="M${x + 30} 540V210Q${x + 30} 150 ${x + bay / 2} 124Q${x + bay - 30} 150 ${x + bay - 30} 210V540Z" fill="#c8a8ff" fill-opacity=".13" stroke="#ffd866" stroke-opacity=".3" stroke-width="3"/>`)}
    <rect y="560" width="${width}" height="80" fill="#7a1440"/><rect y="556" width="${width}" height="6" fill="#e8a828"/>
    ${bays(x => `<path d="M${x} -4V6Q${x + bay / 2} 34 ${x + bay} 6V-4Z" fill="#a01c4c" stroke="#f0b838" stroke-width="3"/>`)}`,
  );
}
