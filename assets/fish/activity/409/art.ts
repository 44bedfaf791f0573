/*
 * Assembles the harvest event's pictures into one table keyed by sprite path. The shared pack look
 * is made from a title, colours and a few drawings, then the prop icons and the event's own
 * sprites are added. The views ask for these sprites by the same prefix, so a renamed key must be
 * renamed there too.
 */
import { adjust, BACKDROP_SIZE, emoji, icon, plate, toneFrom, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity409';
import { packLook } from '../kit/packLook';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Later spreads win where keys coincide. The apple serves as token, prop icon and falling fruit,
 * so redrawing it changes all three.
 */
export default {
  ...packLook(look, {
    title: '金秋丰收',
    letters: { fill: ['#fff8c8', '#ffc63a', '#f0701c'], edge: '#6a200c' },
    backdrop: draw.orchard(BACKDROP_SIZE),
    frame: { top: '#e8883a', bottom: '#a8441c', rim: '#ffe08a', edge: '#5a1c0c', ink: '#ffffff' },
    paper: '#fff6e0',
    figure: portrait(draw.squirrel()),
    token: draw.fruit(),
  }),
  ...propIcons({
    [props.MALLET.id]: icon(adjust(draw.mallet(), { scale: 0.6 })),
    [props.APPLE.id]: icon(draw.fruit()),
    [props.PEAR.id]: icon(draw.pear()),
    [props.CHESTNUT.id]: icon('chestnut'),
  }),
  ...under(`${look}/`, {
    jqshj: emoji('wrapped-gift', 96),
    board: draw.board(),
    special: plate(72, { ...toneFrom('#d8344c'), rim: '#ffd84a' }, { corner: 14, foot: 0, gloss: 0.2 }),
    mallet: draw.mallet(),
    trunk: draw.trunk(),
    crown: draw.crown(),
    fruit: draw.fruit(),
    harvest: emoji('spiral-calendar', 92),
    weather: emoji('sun-behind-rain-cloud', 96),
    farmers: emoji('sheaf-of-rice', 92),
  }),
};
