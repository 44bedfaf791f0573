/*
 * Sets up general starting states and lets a tester move time or a player's level forward. The
 * time cues leap the world's clock, either by a fixed span or through leapTo to a given moment.
 */
import { experienceAt, MAX_LEVEL } from '@game/common/data/levels';
import { DAY_MS, HOUR_MS, startOfDay } from '@game/common/days';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/** The scenarios and cues that belong to no single feature. */
export const everyday = feature('everyday', ({ scenario, cue, world }) => {
  // A moment already past gives a leap of 0, so the clock never goes back.
  const leapTo = (time: number) => world.clock.leap(Math.max(0, time - world.clock.now()));

  scenario('newcomer', {
    about: 'A first visit, with the guides and today’s calendar',
    guides: true,
    activities: 'calendar',
  });
  scenario('veteran', { ...VETERAN, about: 'Every room open, with today’s calendar', activities: 'calendar' });
  scenario('quiet', { about: 'A newcomer with nothing listed, as tests begin' });
  scenario('broke', { about: 'Not a bean and not a ticket', level: 5, score: 0, tickets: 0 });

  cue('go on an hour', () => world.clock.leap(HOUR_MS));
  cue('go on a day', () => world.clock.leap(DAY_MS));
  cue('go on a week', () => world.clock.leap(7 * DAY_MS));
  cue('go on a month', () => world.clock.leap(31 * DAY_MS));
  cue('end the day', () => leapTo(startOfDay(world.today() + 1)));

  cue('end the event', player => {
    // Occasions without a finite number of days, or with no run for this player, are left out.
    const ending = world.calendar.occasions.filter(occasion => Number.isFinite(occasion.runOf(player)?.days));
    if (ending.length === 0) throw new Refusal('Nothing runs that has an end');
    // The leap goes to the earliest end, so later ones are still running afterwards.
    leapTo(Math.min(...ending.map(occasion => occasion.endsAt(player))));
  });

  cue('level up', player => {
    if (player.level === MAX_LEVEL) throw new Refusal('This is the highest level');
    // Exactly the missing experience is given, so the player lands on the threshold of the next
    // level. The check above is needed as the highest level has no next one.
    player.gainExperience(experienceAt(player.level + 1) - player.record.experience);
  });
});
