import type { Award } from '@game/common/data/props';
import type { Kit } from '../feature';
import { periodOf } from './awards';
import { claims } from './claims';

/** An award for each day on which the player logs in. He may claim it later, too, unlike that of a sign-in. */
export const loginDays = (kit: Kit, days: readonly (readonly Award[])[]) =>
  claims(kit, {
    key: 'loginDays',
    goals: days.map((awards, index) => ({ id: index + 1, day: index + 1, need: index + 1, awards })),
    progress: player => kit.world.tally.count(player, periodOf(kit), 'loginDays'),
  });
