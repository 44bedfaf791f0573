/*
 * Gathers the rose finch pictures under the paths by which the views ask for them. One portrait of
 * the bird serves as the large figure and, at 0.3 scale, as the emblem on the timer panel.
 */
import { adjust, eventLook, lettering, ownSheet, path, under } from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { roseFinch } from '@game/assets/fish/fish/drawings/figures/monsters';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/roseFinch';
import { lacquer, spark } from '@game/assets/fish/activity/kit/place';
import * as draw from './drawings';
import { look, res } from './parts/look';

/**
 * Shared by the event title and both kill captions, which spread it and add a white outline of
 * their own.
 */
const letters = { fill: ['#fffbe0', '#ffc83a', '#ff6a1c'], edge: '#6a0a14' };
const bird = portrait(roseFinch());

/**
 * Keys inside under() are joined to the res path, so `meteorite` answers to `${res}/meteorite` in
 * the end animation. The prop icons are keyed by item id instead, since they belong to the items
 * and not to this event.
 */
export default {
  ...eventLook(look, {
    title: '天命玄鸟',
    letters,
    backdrop: draw.volcano(),
    ground: draw.lavaEdge(),
    drift: spark('#ff8a3c'),
    stuff: lacquer,
    frame: { top: '#d8481c', bottom: '#7a1420', rim: '#ffd86a', edge: '#4a0810', ink: '#ffffff' },
    paper: '#fff1dc',
    figure: bird,
    token: draw.fireFeather(),
  }),
  ...under(`${res}/`, {
    ...ownSheet('emblem', { emblem: adjust(bird, { scale: 0.3 }) }),
    ring: draw.forgeRing(),
    arrow: path([72, 56], 'M4 18H38V4L68 28L38 52V38H4Z', ['#ffe680', '#f7901c'], {
      stroke: '#a85a08',
      strokeWidth: 3,
    }),
    ...ownSheet('kill', {
      meteorite: draw.meteorite(),
      blessing: lettering('朱雀赐福', 88, { ...letters, outline: '#ffffff', shadow: 3 }),
      combo: lettering('连击', 48, { ...letters, outline: '#ffffff' }),
    }),
  }),
  ...propIcons({
    [props.SOUL_PEARL.id]: shiny(draw.soulPearl()),
    [props.FIRE_FEATHER.id]: shiny(draw.fireFeather()),
    [props.GOD_BOMB.id]: shiny(draw.godBomb()),
  }),
};
