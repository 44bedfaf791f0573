/*
 * Draws the pictures of the red packet event. Small shapes are combined into a packet, which
 * serves both as the event's token and as a picture of its own. The results are spread into one
 * table under two path prefixes, which the event's prefabs use to look them up.
 */
import {
  adjust,
  canvas,
  circle,
  emoji,
  eventLook,
  layers,
  lettering,
  path,
  rays,
  rect,
  sliced,
  type Tone,
  under,
} from '@game/assets/art';
import { luckyCat } from '@game/assets/fish/fish/drawings/figures/beasts';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';

const LACQUER: Tone = { top: '#f0483c', bottom: '#9c1020', rim: '#ffd98a', edge: '#4a0610', ink: '#ffffff' };
const GILDED = { fill: ['#fffbe0', '#ffd84a', '#f7a01c'], edge: '#7a1410' };
const RIM = { stroke: '#ffd98a', strokeWidth: 3 };

const pouch = rect([128, 176], ['#ff5a48', '#c81826'], { corner: 16, ...RIM, shadow: 4 });
/**
 * Kept apart from the pouch so that the packet's opening clip can fold it.
 */
const flap = canvas(
  [136, 110],
  path([128, 70], 'M17 2H111q15 0 15 15V40Q64 92 2 40V17Q2 2 17 2Z', ['#ff8468', '#e8302c'], { ...RIM, at: [0, 20] }),
  circle(50, ['#fff0a0', '#f7a01c'], { stroke: '#a85a08', strokeWidth: 2, at: [0, -10] }),
  lettering('福', 30, { fill: '#c81826', edge: '#fff0a0', at: [0, -10] }),
);
/**
 * The flap's canvas is 110 high, so a centre at 33 puts its top at 33 + 55 = 88, level with the
 * top of the 176 high pouch.
 */
const packet = layers(pouch, adjust(flap, { at: [0, 33] }));

export default {
  ...eventLook('fish/game/winRed100', {
    title: '捕鱼赢红包',
    letters: GILDED,
    frame: LACQUER,
    backdrop: null,
    paper: '#fff3dc',
    figure: portrait(luckyCat()),
    token: packet,
  }),
  ...under('fish/game/winRed100/res/', {
    pouch,
    flap,
    packet,
    coins: layers(emoji('coin', 54, { at: [-28, -8] }), emoji('coin', 54, { at: [28, -8] }), emoji('coin', 64)),
    table: sliced(rect(80, ['#6a0a18', '#8c1420'], { corner: 22, stroke: '#ffb86a', strokeWidth: 2 }), 24),
    jubilee: rays(300, '#ffd84a'),
  }),
};
