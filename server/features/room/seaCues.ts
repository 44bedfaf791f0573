/*
 * Lets a tester release a fish, call the boss or change the scene at will, in the room of the seat
 * that seatForCue finds for the player.
 */
import { SPECIES } from '@game/common/fish/species';
import type { Player } from '../../accounts/Player';
import { feature, Refusal } from '../../feature';
import { seatForCue } from '../../scenarios/Scenario';

/** What the director would do in his own time. */
export const seaCues = feature('seaCues', ({ cue, world }) => {
  const roomOf = (player: Player) => seatForCue(world, player).room;

  // A cue without a number leaves NaN, which is no species and so is refused.
  function releaseFish(player: Player, kind = NaN): void {
    if (!SPECIES.has(kind)) throw new Refusal(`There is no fish of kind ${kind}`);
    world.rooms.guests.release(roomOf(player), kind);
  }

  cue('release a fish', releaseFish, 'Its kind');
  cue('call the boss', player => roomOf(player).director.callBoss());
  cue('change the scene', player => roomOf(player).director.changeScene());
});
