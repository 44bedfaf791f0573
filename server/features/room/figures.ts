/*
 * Adds the visiting figures to the rooms' guests and gives testers two aids, a scenario that makes
 * figures fall quickly and a cue that releases them one by one. Both use the same state for a
 * player.
 */
import { FIGURE_KINDS, FIGURE_SPECIES, VISITING_FIGURES } from '@game/common/fish/figures';
import { feature } from '../../feature';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const HITS_ON_PARADE = 4;

/** The figures of tales and feasts visit the hall's rooms. */
export const figures = feature('figures', ({ world, state, when, scenario, cue }) => {
  const paradeOf = state(() => ({ isOn: false, called: 0 }));

  world.rooms.guests.add({ kinds: VISITING_FIGURES.map(({ kind }) => kind) });

  scenario('figures', {
    ...VETERAN,
    about: 'Every figure falls after a few hits',
    arrange: player => (paradeOf(player).isOn = true),
  });
  when('hitting', ({ player }, hit) => {
    const { kind, worth } = hit.fish.species;
    // A figure worth 200 has its luck multiplied by 50.
    if (FIGURE_KINDS.has(kind) && paradeOf(player).isOn) hit.luck *= worth / HITS_ON_PARADE;
  });
  cue('call the next figure', player => {
    const { room } = seatForCue(world, player);
    // The count goes up with each call, and the remainder leads back to the first figure after the
    // last.
    world.rooms.guests.release(room, FIGURE_SPECIES[paradeOf(player).called++ % FIGURE_SPECIES.length].kind);
  });
});
