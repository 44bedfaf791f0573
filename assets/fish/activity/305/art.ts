/*
 * Builds the event's picture table: `eventLook` makes the common set from colours and drawings,
 * and the rest goes under `res/`. The keys are the file names that the layout asks for, so they
 * must keep their spelling.
 */
import { BACKDROP_SIZE, captioned, colors, eventLook, plate, sliced, under } from '@game/assets/art';
import { stamp } from '../centre/pageArt';
import { ember, forge, furnace } from './drawings';
import { look } from './parts/look';

const FLAG_SIZE = [84, 34] as const;
const BUTTON_SIZE = [120, 60] as const;
const FLAGS = { xsf: '新手房', bpf: '百炮房', qpf: '千炮房', wpf: '万炮房' };
const MARKS = { ywc: ['已完成', colors.good], ygq: ['已过期', '#5c6a8a'], yfq: ['已放弃', colors.bad] };

/**
 * Each room gives two pictures, gold with suffix 1 and grey with suffix 2: `xsf` becomes
 * `label_xsf1` and `label_xsf2`.
 */
const flags = Object.entries(FLAGS).flatMap(([code, name]) => [
  [`label_${code}1`, captioned(name, FLAG_SIZE, 'gold', { corner: 12, foot: 0 })],
  [`label_${code}2`, captioned(name, FLAG_SIZE, 'grey', { corner: 12, foot: 0 })],
]);

const marks = Object.entries(MARKS).map(([code, [text, color]]) => [`tip_${code}`, stamp(text, color, '#ffffff')]);

/**
 * The slice border of 24 is wider than the corner of 18, so the round corners keep their shape
 * when the layout stretches the 120 by 60 plate to 196 by 108.
 */
const face = (tone: Parameters<typeof plate>[1]) => sliced(plate(BUTTON_SIZE, tone, { corner: 18 }), 24);

export default {
  ...eventLook(look, {
    title: '试炼夺宝',
    letters: { fill: ['#ffffff', '#ffe9a0 0.5', '#ff9a2c'], edge: '#5c1c08' },
    backdrop: forge(BACKDROP_SIZE),
    frame: { top: '#3c6ab8', bottom: '#16285c', rim: '#ffb85c', edge: '#080e2c', ink: '#ffffff' },
    paper: '#fdf1de',
    figure: furnace(),
    token: ember(),
    sideType: 305,
  }),
  ...under(`${look}/res/`, {
    ...Object.fromEntries([...flags, ...marks]),
    task: face('blue'),
    chosen: face('gold'),
    over: face('grey'),
  }),
};
