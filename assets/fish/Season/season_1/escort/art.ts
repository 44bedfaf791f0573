/*
 * Collects the pictures of the escort event into one table, keyed by path. The event's common
 * look, the prop's icon, the road's fixtures and the carts come from the drawings beside it, while
 * the city names are lettered onto a sheet of their own. Carts and cities are read from the same
 * tables that give their order, so a new entry there gets its pictures here.
 */
import { eventLook, lettering, ownSheet, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { archer } from '@game/assets/fish/fish/drawings/figures/outlaws';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/seasonPlays';
import * as draw from './drawings';
import { CARTS, CITIES, look } from './parts/look';

/**
 * Grades count from 1 but the index from 0: the red cart, at index 3, is drawn as grade 4.
 */
export default {
  ...eventLook(look, {
    title: '押镖天下',
    letters: { fill: ['#fff8d8', '#ffd24a', '#f08a1c'], edge: '#6a1c10' },
    backdrop: draw.country(),
    frame: { top: '#b8482a', bottom: '#6a2018', rim: '#ffd08a', edge: '#3a1008', ink: '#ffffff' },
    paper: '#fff3d8',
    figure: portrait(archer()),
    token: draw.token(),
  }),
  ...propIcons({ [props.ESCORT_ORDER.id]: draw.token() }),
  ...under(`${look}/`, {
    city: draw.city(false),
    capital: draw.city(true),
    leg: draw.leg(true),
    legAhead: draw.leg(false),
    wheel: draw.wheel(),
    box: draw.strongbox(false),
    openBox: draw.strongbox(true),
  }),
  ...Object.fromEntries(
    CARTS.flatMap(({ skin, colour }, index) => [
      [`/${look}/cart-${skin}`, draw.cart(colour, index + 1)],
      [`/${look}/wayside-${skin}`, draw.wayside(colour)],
      [`/${look}/flag-${skin}`, draw.flag(colour)],
    ]),
  ),
  ...ownSheet(
    'cities',
    Object.fromEntries(
      CITIES.map(({ name }, index) => [
        `/${look}/site${index}`,
        lettering(name, 26, { fill: '#fff6d8', edge: '#5a1c10' }),
      ]),
    ),
  ),
};
