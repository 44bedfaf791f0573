/** What special fish swim in, and the bomb. */

import { alpha, mix, type Picture } from '@game/assets/art';
import { skull } from './bosses';
import {
  at,
  drawing,
  fan,
  fierceEye,
  fin,
  gem,
  glints,
  GOLD,
  limb,
  line,
  moved,
  oval,
  shape,
  skinOf,
  solid,
  teeth,
  times,
} from './pen';

/** A wheel of gold with a net in it: its catch takes every fish of its kind along. */
export function netWheel(): Picture {
  // Its base lies on the ring's radius of 64 and its tip at 82, just within the 84 that half the
  // picture allows.
  const spike = shape('M-11-64L0-82L11-64Z', [GOLD.belly, GOLD.fin], GOLD.edge);
  // Twelve spikes stand 30 degrees apart. The ring is drawn after them to cover their bases, and a
  // gem sits on every second one.
  return drawing(
    [168, 168],
    shape(oval(0, 0, 66), { radial: ['#fff8d0cc', '#ff9a3c88 0.7', '#f0402ccc'] }),
    line(fan(0, 0, 64, 12) + oval(0, 0, 46) + oval(0, 0, 26), '#fff6c0aa', 1.6),
    times(12, i => moved(`rotate(${i * 30})`, spike)),
    limb(oval(0, 0, 64), GOLD.flank, GOLD.edge, 8) + line(oval(0, 0, 65.5), GOLD.belly, 2),
    times(6, i => moved(`rotate(${i * 60})`, gem(0, -64, 6, '#ff3d5e'))),
  );
}

export function chargedBubble(colour: string): Picture {
  const pale = mix(colour, '#fff', 0.7);
  // The middle is almost clear, so whatever is inside stays visible. One spark is drawn and turned
  // to 50, 170 and 290 degrees.
  return drawing(
    [124, 124],
    shape(
      oval(0, 0, 58),
      { radial: [alpha(colour, 0.08), `${alpha(colour, 0.3)} 0.7`, alpha(colour, 0.9)] },
      pale,
      2.6,
    ),
    times(3, i => moved(`rotate(${i * 120 + 50})`, line('M-22-46l10-6l4 7l11-8l4 7l13-3', '#fff', 1.8))),
    line('M-46-18A50 50 0 0 1-18-46', '#ffffffdd', 5) + line('M44 24A50 50 0 0 1 26 43', '#ffffff88', 3),
  );
}

/** Its body hangs below the origin, where its circle is. */
export function bombFish(): Picture {
  const skin = skinOf('#4a4f7a', { fin: '#ff5030', edge: '#0c0c26' });
  // The base is at y -84, inside the body's radius of 92, so the body drawn later hides it.
  const horn = solid('M-11-84L-7-106Q0-112 7-106L11-84Z', [GOLD.belly, GOLD.fin], GOLD.edge);
  // The shift down by 18 makes room for the burning fuse: its glow reaches y -153, which becomes
  // -135, inside the 136 of half the picture. The warning band is one path stroked twice, yellow
  // and then dashed in the dark edge colour. The butt caps matter, since round ones at this width
  // would close the gaps of 14.
  return drawing(
    [272, 272],
    at(
      [4, 18],
      fin(
        'M-78 0C-94-22-112-48-132-46C-126-24-120-10-114 0C-120 10-126 24-132 46C-112 48-94 22-78 0Z',
        skin,
        fan(-76, 0),
      ),
      [-50, 42, 140, 180, 222].map(angle => moved(`rotate(${angle})`, horn)).join(''),
      limb('M0-100C0-124-18-118-28-128', '#f0d8a0', '#6a4a20', 5) +
        solid('M-18-84V-104H18V-84Z', ['#c8d0e8', '#6a7098'], skin.edge),
      shape(oval(-31, -131, 22), { radial: ['#fff', '#ffe040 0.3', '#ff602000'] }) + glints([-31, -131, 17]),
      solid(
        oval(0, 0, 92),
        ['#7a80b4', `${skin.flank} 0.35`, '#1c1c40'],
        skin.edge,
        line('M-52-90Q-84 0-52 90', '#ffd21f', 20),
        `<g stroke-dasharray="12 14" stroke-linecap="butt">${line('M-52-90Q-84 0-52 90', skin.edge, 20)}</g>`,
        shape(oval(-4, -62, 34, 13), '#ffffff44'),
      ),
      skull(-14, 12, 1.5),
      shape('M88 22C76 62 42 62 28 34C48 38 70 32 88 22Z', '#c01830', skin.edge) + teeth(32, 36, 5, 11, 11, -2.4),
      fierceEye(50, -20, 18, skin.fin, '#fff3a0'),
    ),
  );
}
