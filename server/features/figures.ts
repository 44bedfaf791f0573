import { FIGURE_SPECIES } from '@game/common/fish/figures';
import { feature } from '../feature';

/** The gods who stand in the middle of a room would stay for a whole scene, so they come only when they are called. */
const WANDERERS = FIGURE_SPECIES.filter(({ build }) => build !== 'towering').map(({ kind }) => kind);

/** The figures of tales and feasts visit the hall's rooms. */
export const figures = feature('figures', ({ world }) => {
  world.rooms.guests.add({ kinds: WANDERERS });
});
