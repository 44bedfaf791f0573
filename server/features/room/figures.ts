import { FIGURE_KINDS, FIGURE_SPECIES } from '@game/common/fish/figures';
import { feature } from '../../feature';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

/** The gods who stand in the middle of a room would stay for a whole scene, so they come only when they are called. */
const WANDERERS = FIGURE_SPECIES.filter(({ build }) => build !== 'towering').map(({ kind }) => kind);
const HITS_ON_PARADE = 4;

/** The figures of tales and feasts visit the hall's rooms. */
export const figures = feature('figures', ({ world, state, when, scenario, cue }) => {
  const paradeOf = state(() => ({ isOn: false, called: 0 }));

  world.rooms.guests.add({ kinds: WANDERERS });

  scenario('figures', {
    ...VETERAN,
    about: 'Every figure falls after a few hits',
    arrange: player => (paradeOf(player).isOn = true),
  });
  when('hitting', ({ player }, hit) => {
    const { kind, worth } = hit.fish.species;
    if (FIGURE_KINDS.has(kind) && paradeOf(player).isOn) hit.luck *= worth / HITS_ON_PARADE;
  });
  cue('call the next figure', player => {
    const { room } = seatForCue(world, player);
    world.rooms.guests.release(room, FIGURE_SPECIES[paradeOf(player).called++ % FIGURE_SPECIES.length].kind);
  });
});
