/*
 * Gathers the art of the cannon skills into one map from path to picture. The things on stage come
 * from the show tables, the titles from CANNON_SKILLS, and the heroes and sceneries from their own
 * tables.
 */
import { type Art, emoji, lettering, oneByOne, ownSheet, toneFrom, under } from '@game/assets/art';
import { CANNON_SKILLS } from '@game/common/data/cannonSkills';
import { drawing } from '../fish/drawings/pen';
import { PUPPET_SIDE } from '../fish/species/puppet';
import { DRAWINGS, HEROES } from './heroes';
import { SHOWS } from './reels/shows';
import { HELD, LOADED } from './reels/staged';
import { colorOf, isLarge, pathOf, RES, SCENERY, SMALL_SIDE, titlePath } from './reels/themes';
import { SCENERIES } from './sceneries';

/**
 * Heroes and sceneries are left out because they are added separately below, and a name with a
 * slash is already a path.
 */
const things = [SHOWS, HELD, ...Object.values(LOADED)]
  .flatMap(table => Object.values(table).flat())
  .flatMap(({ actors }) => actors)
  .filter(({ picture }) => picture !== 'hero' && picture !== 'scenery' && !picture.includes('/'));

/**
 * Keyed by path, so a thing used in several shows is drawn once, from its last look. Names without
 * a drawing fall back to an emoji.
 */
const pictures = [...new Map(things.map(look => [pathOf(look), look]))].map(([path, look]) => [
  path,
  DRAWINGS[look.picture] ?? emoji(look.picture, isLarge(look) ? 2 * SMALL_SIDE : 0.75 * SMALL_SIDE),
]);

const titles = CANNON_SKILLS.map(({ id, title }) => [
  titlePath(id),
  lettering(title, 88, {
    fill: ['#ffffff', '#fff3b0 0.35', colorOf(id)],
    edge: toneFrom(colorOf(id)).edge,
    outline: '#fff',
    shadow: 4,
  }),
]);

/**
 * Each hero gets a sheet of its own, with a picture per layer.
 */
const heroes = Object.entries(HEROES).map(([name, figure]) => {
  const layers = Object.entries(figure).map(([layer, ink]) => [layer, drawing([PUPPET_SIDE, PUPPET_SIDE], ink)]);
  return ownSheet(name, under(`${RES}${name}/`, Object.fromEntries(layers)));
});

export default Object.assign(
  oneByOne(Object.fromEntries([...pictures, ...titles])),
  oneByOne(under(SCENERY, SCENERIES)),
  ...heroes,
) as Art;
