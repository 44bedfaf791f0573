/*
 * Draws the pictures of the missile draw: a harbour backdrop, a missile pilot as figure, a ticket
 * and the plate behind a cell. One missile shape serves both the pilot and the ticket. The default
 * export gathers the drawings under the paths by which the screens ask for them.
 */
import { BACKDROP_SIZE, eventLook, icon, plate } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { CELL } from '@game/assets/fish/DragonTreasure/parts/measures';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  GOLD,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { props } from '@game/common/props/bulletGo';

/**
 * The layer of this game spells out the same path for itself, so both must change together.
 */
const look = 'fish/smallGames/bulletGo';
const STEEL = '#23283c';
const RED = skinOf('#f0503c');
const BRASS = { across: ['#d98a12', '#fff3a0', '#ffc21a', '#c2700a'] };

/**
 * Points upwards, from its tip at -168 to its tail at 122. The fins come first so that the body
 * covers their roots, and the marks come last so that they lie on top.
 */
const missile = (...marks: string[]) =>
  bothSides(shell('M40 30Q92 70 88 128L42 96Z', RED)) +
  solid(
    'M0-168C62-120 74-20 48 104H-48C-74-20-62-120 0-168Z',
    BRASS,
    GOLD.edge,
    shape('M-70-170H70V-96Q0-76-70-96Z', [RED.belly, RED.flank], RED.edge),
    line('M-70 66Q0 84 70 66', RED.flank, 16),
  ) +
  solid('M-36 104H36L42 122H-42Z', ['#8793a1', STEEL], STEEL) +
  marks.join('');

/** A missile with a pilot's goggles, waving. */
export const pilot = drawing(
  [250, 400],
  shape('M-34 120Q-44 160 0 198Q44 160 34 120Z', ['#fff3a0', '#ff7a1c']),
  shape('M-18 120Q-22 146 0 170Q22 146 18 120Z', '#fffbd8'),
  limb('M54 10Q96 10 100-28M-54 10Q-96 20-84 52', STEEL, STEEL, 6),
  solid(oval(100, -38, 17), ['#fff', '#c9d6e2'], STEEL),
  solid(oval(-80, 58, 16), ['#fff', '#c9d6e2'], STEEL),
  missile(
    line('M-58-44H58', STEEL, 13),
    bothSides(shape(oval(25, -44, 25), '#7fd6ff', STEEL, 6), spots('#ff8f6c99', [40, -2, 9])),
    eye(-25, -44, 16),
    eye(25, -44, 16),
    shape('M-22-2Q0 40 22-2Q0 6-22-2Z', '#8a1214', STEEL),
  ),
);

/**
 * Fourteen spokes at 25.7 degrees make 359.8, near enough to a full circle. With r = 80 a spoke
 * runs from 32 to 64 and its dot sits at 80.
 */
const burst = (x: number, y: number, r: number, colour: string) =>
  at(
    [x, y],
    times(14, i =>
      moved(`rotate(${i * 25.7})`, line(`M${r * 0.4} 0H${r * 0.8}`, colour, 3), spots(colour, [r, 0, 3.5])),
    ),
  );

/** A harbour fort at dusk, under fireworks. */
const fort = drawing(
  BACKDROP_SIZE,
  shape('M-693-320H693V320H-693Z', ['#241a56', '#8a3a7c', '#ff9a5a 0.75']),
  glints(
    ...Array.from({ length: 24 }, (_, i): [number, number, number] => [
      ((i * 317) % 1360) - 680,
      ((i * 97) % 260) - 310,
      3 + (i % 3) * 2,
    ]),
  ),
  burst(-610, -130, 80, '#ffd23c') + burst(620, -110, 70, '#7fe8ff') + burst(-20, -290, 60, '#ff8ab0'),
  shape('M-693 150H693V320H-693Z', ['#c2567a', '#2a2460']),
  solid(
    `M-693 320V170${times(12, () => 'h70v36h46v-36')}V320Z`,
    ['#6a6488', '#33304e'],
    '#1a1830',
    line(`M-693 244H693M-693 284H693${times(16, i => `M${i * 92 - 680} 244v40m46 0v40`)}`, '#1a183077', 3),
  ),
);

/**
 * The innermost transform acts first: the shift by 20 centres the missile, whose body then spans
 * -148 to 142, the scale makes it about 46 long, and the turn points it to the right, inside the
 * yellow frame.
 */
const ticket = drawing(
  [96, 96],
  moved(
    'rotate(-14)',
    solid(
      'M-43-26H43V-9a9 9 0 0 0 0 18V26H-43V9a9 9 0 0 0 0-18Z',
      ['#ff9a6a', '#e23a3c'],
      '#8a1214',
      line('M-29-19H29V19H-29Z', '#ffe680'),
    ),
    moved('rotate(90) scale(0.16) translate(0 20)', missile()),
  ),
);

/**
 * The ticket is both the event's token and the icon of the ticket prop, so one drawing keeps them
 * alike.
 */
export default {
  ...eventLook(look, {
    title: '炮弹夺宝',
    letters: { fill: ['#ffffff', '#ffd9a0', '#ff7a3c'], edge: '#3a1450' },
    backdrop: fort,
    frame: { top: '#4a4470', bottom: STEEL, rim: '#ff9a5a', edge: '#120f26', ink: '#ffffff' },
    paper: '#fff1e4',
    figure: pilot,
    sideType: 230,
    token: ticket,
  }),
  [`${look}/cell`]: plate(
    CELL,
    { top: '#e8703c', bottom: '#9c2a3c', rim: '#ffd0a0', edge: '#3a1020', ink: '#ffffff' },
    { corner: 18, rim: 3, gloss: 0.14 },
  ),
  ...propIcons({ [props.TICKET.id]: icon(ticket) }),
};
