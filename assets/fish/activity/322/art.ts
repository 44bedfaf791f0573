/*
 * Maps picture paths to drawings for the event: the common look, the prop icons, the page's own
 * pictures and a separate sheet for the robbing scene. Each helper returns a group of entries that
 * is spread into one object, so on equal keys the later group wins. The shapes come from the
 * drawings module; here they are sized, framed and named.
 */
import { adjust, canvas, emoji, eventLook, glow, icon, lettering, ownSheet, plate, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { props } from '@game/common/props/activity322';
import * as draw from './drawings';
import { look } from './parts/look';

const LETTERS = { fill: ['#ffffff', '#fff0b0', '#ffc23c'], edge: '#3c2488' };
/**
 * The chosen tab spreads this and replaces top, bottom and edge, so the rim and ink stay common to
 * both.
 */
const TAB = { top: '#ffe9e0', bottom: '#e8b8c8', rim: '#fff6f0', edge: '#8a4a6a', ink: '#812424' };

/**
 * Layers are painted in order: the glow at the back, then carrot and shield, with the gift in
 * front covering their lower parts.
 */
const hamper = canvas(
  170,
  glow(170, '#ffe680'),
  sized(draw.carrot(), 96, { at: [36, 36] }),
  sized(draw.shield(), 88, { at: [-38, 30], rotate: 12 }),
  emoji('wrapped-gift', 104, { at: [0, -26], shadow: 3 }),
);

/**
 * The sky is drawn twice: the backdrop has its moon at x -230, the robbing scene in the middle.
 * The carrot and shield also appear twice, as icons under their prop ids and as plain pictures
 * under the event's own path.
 */
export default {
  ...eventLook(look, {
    title: '玉兔保卫战',
    letters: LETTERS,
    backdrop: draw.moonlitSky(-230),
    frame: { top: '#7c6ce0', bottom: '#3c2c94', rim: '#ffe9a8', edge: '#1c1454', ink: '#ffffff' },
    paper: '#fff8ec',
    figure: draw.pounder(),
    token: sized(draw.mooncake(), 96),
  }),
  ...propIcons({ [props.CARROT.id]: icon(draw.carrot()), [props.SHIELD.id]: icon(draw.shield()) }),
  ...under(`${look}/`, {
    yuetu: hamper,
    carrot: draw.carrot(),
    shield: draw.shield(),
    dome: draw.dome(158),
    perch: draw.perch(),
    heart: emoji('red-heart', 44, { outline: '#ffffff' }),
    ranks: icon('trophy'),
    tasks: icon('scroll'),
    tab: plate([150, 52], TAB, { corner: 18 }),
    tabChosen: plate([150, 52], { ...TAB, top: '#fffef0', bottom: '#ffeea8', edge: '#e08a10' }, { corner: 18 }),
    levelUp: lettering('升级啦', 72, { ...LETTERS, outline: '#ffffff', shadow: 3 }),
    ...ownSheet('rob', {
      robSky: draw.moonlitSky(0),
      runnerHead: draw.runnerHead(),
      runnerEar: draw.runnerEar(),
      runnerBody: draw.runnerBody(),
      barrel: draw.barrel(),
      bullet: adjust(draw.mooncake(), { glow: '#ffe680', scale: 0.8 }),
      net: draw.net(),
      over: lettering('掠夺结束', 56, { ...LETTERS, outline: '#ffffff', shadow: 3 }),
    }),
  }),
};
