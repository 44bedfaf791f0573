/** What the pictures of a figure and its prefabs agree on. */

/** Every layer is a square of this side. */
export const PUPPET_SIDE = 300;
/** The light around the figure needs more room. */
export const PUPPET_GLOW_SIDE = 360;

export type PuppetPicture =
  | 'back'
  | 'body'
  | 'head'
  | 'asleep'
  | 'caught'
  | 'arm'
  | 'glow'
  | 'shadow'
  | 'token'
  | 'title';

export const FIGURE_PICTURES = 'fish/fish/species/res/';

/** A kind's pictures share a sheet of their own. */
export const pictureOf = (kind: number, picture: PuppetPicture): string => `${FIGURE_PICTURES}${kind}/${picture}`;

/** A figure fills this much of its square. */
export const FIGURE_SIDE = 280;

export const soundOf = (name: string | number): string => `fish/fish/species/${name}`;
