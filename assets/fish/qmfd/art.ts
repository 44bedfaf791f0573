/*
 * Collects the pictures of the lucky-bag game into one map: the poster, the event look and the
 * sprites used in play. The sprite folder is built from the same constant as pictureOf, so a name
 * given to pictureOf has to be a key listed here.
 */
import {
  adjust,
  bubble,
  canvas,
  circle,
  emoji,
  eventLook,
  glow,
  layers,
  lettering,
  seascape,
  under,
} from '@game/assets/art';
import { posterArt } from '@game/assets/fish/activity/centre/pageArt';
import { aside, dragonPalace, waterTown } from '@game/assets/art/backgrounds/ruins';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The glow is 2.2 times the lantern's size, 154 for one of 70, and comes first so that it lies
 * behind.
 */
const lantern = (x: number, y: number, size: number) =>
  adjust(layers(glow(size * 2.2, '#ffb347', { opacity: 0.45 }), emoji('red-paper-lantern', size)), { at: [x, y] });

/**
 * The outer lanterns are the larger ones, 70 and 76 against 46 and 50, so the inner ones look
 * farther away.
 */
const harbour = seascape({
  water: ['#7fe8dc', '#25a8c4', '#14629c', '#10285e'],
  light: '#fff3c0',
  seed: 102,
  ruin: aside(dragonPalace, waterTown),
  lamp: '#ffd27a',
  scenery: [lantern(-560, -210, 70), lantern(-250, -246, 46), lantern(300, -250, 50), lantern(570, -200, 76)],
});

/**
 * Later pictures cover earlier ones: the two lesser bags lie behind the fish and the large golden
 * one in front of it.
 */
const feast = canvas(
  [270, 330],
  sized(draw.sack(0), 96, { at: [-84, 96], rotate: 16 }),
  sized(draw.sack(1), 96, { at: [86, 104], rotate: -14 }),
  sized(draw.goldfish('open'), 260, { at: [0, -50] }),
  sized(draw.sack(2), 110, { at: [0, 104] }),
);

/**
 * Everything is spread into one flat object, so if two parts held the same path the later one
 * would win. The fudai names count from 1 but sack counts from 0, which makes fudai1 the small
 * sack(0) and fudai3 the large sack(2).
 */
export default {
  ...posterArt(102, ['town', '全民福袋', '#e0453f', () => draw.goldfish('open'), 'money-bag', 'coin']),
  ...eventLook(look, {
    title: '全民福袋',
    letters: { fill: ['#fffbe0', '#ffd23c', '#ff9a1c'], edge: '#8a1226' },
    backdrop: harbour,
    frame: { top: '#f0604a', bottom: '#a8182c', rim: '#ffe08a', edge: '#5a0a18', ink: '#ffffff' },
    paper: '#fff4dc',
    figure: feast,
    token: draw.sack(2),
  }),
  ...under(`${look}/qmfd_ui/img/`, {
    fishShut: draw.goldfish('shut'),
    fishOpen: draw.goldfish('open'),
    fishHooked: draw.goldfish('hooked'),
    hook: draw.hook(),
    heart: draw.heart(['#ff9aa8', '#f0203e'], '#6a0c1c'),
    heartLost: draw.heart(['#3a4a70', '#1c2848'], '#0c1430'),
    dial: draw.dial(),
    timeRing: draw.ring('#8be95a', 12),
    bubble: bubble(96),
    halo: circle(104, 'none', { stroke: '#ffe680', strokeWidth: 5, glow: '#ffb400' }),
    finger: emoji('backhand-index-pointing-up', 90, { outline: '#ffffff' }),
    allScore: lettering('本场收获', 30, { tone: 'gold' }),
    icon04: emoji('wrapped-gift', 72),
    'newRes/fudai1': draw.sack(0),
    'newRes/fudai2': draw.sack(1),
    'newRes/fudai3': draw.sack(2),
  }),
};
