/*
 * Builds the pictures of a festival event: the common look, the icons of its props, and the tab
 * and gift pictures in its own folder. Prop icons are keyed by prop id, the others by name.
 */
import { adjust, emoji, eventLook, fromTable, icon, layers, sparkle, under } from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity309';
import * as draw from './drawings';
import { festive, res } from './parts/look';

/**
 * Pairs rather than an object, because the left side is the prop itself; its `id` is taken out
 * only when the icons are built.
 */
const GLYPHS = [
  [props.MOONCAKE, 'moon-cake'],
  [props.LANTERN, 'red-paper-lantern'],
  [props.OSMANTHUS, 'honey-pot'],
  [props.POMELO, 'tangerine'],
  [props.FIREWORK, 'fireworks'],
  [props.BALLOON, 'balloon'],
  [props.DRUM, 'drum'],
  [props.FLOWERS, 'bouquet'],
] as const;

/** By page. */
const TAB_GLYPHS = { tab0: 'trophy', tab1: 'scroll', tab2: 'wrapped-gift', tab3: 'drum', tab4: 'moon-cake' };

/**
 * The maple leaf is the token, the leaf prop's icon and, at 0.52 over a full moon, part of the
 * credit icon, so a change to that drawing shows in all three.
 */
export default {
  ...eventLook(festive, {
    title: '双节狂欢',
    letters: { fill: ['#fff8c0', '#ffc23c', '#ff6a1c'], edge: '#5a1440' },
    backdrop: draw.moonlitHill(),
    frame: { top: '#e8622e', bottom: '#8a2240', rim: '#ffdc8a', edge: '#4a1030', ink: '#ffffff' },
    paper: '#fff4e0',
    figure: portrait(draw.redPanda()),
    token: draw.mapleLeaf(),
  }),
  ...propIcons({
    ...Object.fromEntries(GLYPHS.map(([{ id }, glyph]) => [id, icon(glyph)])),
    [props.LEAF.id]: icon(draw.mapleLeaf()),
    [props.CREDIT.id]: shiny(layers(emoji('full-moon', 80), adjust(draw.mapleLeaf(), { scale: 0.52 }))),
    [props.TICKET.id]: icon(layers(emoji('admission-tickets', 88), sparkle(24, '#fff', { at: [-24, 26] }))),
    [props.OFFER.id]: shiny(emoji('wrapped-gift', 88)),
  }),
  ...under(res(''), {
    ...fromTable(TAB_GLYPHS, glyph => emoji(glyph, 44, { shadow: 1.5 })),
    dclj: draw.giftBox('#d8342e', '灯'),
    shzl: draw.giftBox('#2a7ac0', '山'),
    drum: draw.drum(),
  }),
};
