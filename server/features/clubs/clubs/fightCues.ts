import { TOP_CLUB_LEVEL } from '@game/common/data/clubs';
import type { Player } from '../../../accounts/Player';
import type { World } from '../../../core/World';
import type { Kit } from '../../../feature';
import type { Battlefield } from './Battlefield';
import type { Club } from './Club';

/** A scenario's fight begins this long after the login, so that its start alert finds the player in the hall. */
export const ALERT_WAIT_MS = 6000;

export function joinTopClub({ clubs }: World, player: Player): Club {
  clubs.all.find(club => club.level === TOP_CLUB_LEVEL)?.admit(player.id);
  return clubs.require(player);
}

/** The cues that end a fight either way. `boss` is its name in them. */
export function declareFightCues({ cue }: Kit, field: Battlefield, boss: string): void {
  cue(
    `wound ${boss}`,
    (player, percent = 100) => {
      const fight = field.fightForCue(player);
      fight.blood.release();
      fight.wound(player.id, (fight.totalBlood * percent) / 100);
    },
    'percent of its blood',
  );
  cue(`let ${boss} escape`, player => field.end(field.fightForCue(player)));
}
