/*
 * Maps picture paths to the drawings of the feast. eventLook makes the common set from the title,
 * colours and backdrop, and under places the feast's own pictures below the look path.
 */
import { eventLook, lettering, under } from '@game/assets/art';
import { bunSeller } from '@game/assets/fish/fish/drawings/figures/marsh';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { range } from '@game/common/range';
import * as draw from './drawings';
import { DISHES, look, ROOMS } from './parts/look';

/**
 * The numbered names, table0 to table3 and dish0 to dish5, come from ROOMS and DISHES, the same
 * lists from which the view builds its paths.
 */
export default {
  ...eventLook(look, {
    title: '快活林',
    letters: { fill: ['#fffbe0', '#c8f55a', '#5ab82a'], edge: '#0e4a22' },
    backdrop: draw.forest(),
    frame: { top: '#3aa85a', bottom: '#1a5a3a', rim: '#d8ffa0', edge: '#08301c', ink: '#ffffff' },
    paper: '#f8ffe8',
    figure: portrait(bunSeller()),
    token: draw.roast(),
  }),
  ...under(`${look}/`, {
    ...Object.fromEntries(ROOMS.map(({ cloth }, room) => [`table${room}`, draw.table(cloth)])),
    ...Object.fromEntries(range(0, DISHES - 1).map(index => [`dish${index}`, draw.dish(index)])),
    lid: draw.lid(),
    cup: draw.cup(),
    seal: draw.seal(),
    pickDish: lettering('选一道佳肴', 38, { tone: 'gold', outline: '#ffffff' }),
    pickCup: lettering('再选一杯美酒', 38, { tone: 'gold', outline: '#ffffff' }),
  }),
};
