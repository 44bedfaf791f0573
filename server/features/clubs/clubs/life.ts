import { Presence, Project } from '@game/common/data/clubs';
import { DAY_MS } from '@game/common/days';
import type { World } from '../../../core/World';
import type { Club } from './Club';
import { freeAgents, smallTalkIn } from './madeUp';
import { fileRequest } from './replies';

const MOST_WAITING = 4;
/** Made-up applicants leave the rest of a club's places to real ones. */
const ENOUGH_MEMBERS = 15;

/** A made-up player asks to join, or simply joins where that is allowed. */
export function knock(world: World, club: Club): void {
  const { admitsAtOnce, applicantIds, turnedAwayIds = [] } = club.record;
  const strangers = freeAgents(world).filter(id => !applicantIds.includes(id) && !turnedAwayIds.includes(id));
  if (strangers.length === 0 || club.isFull) return;
  const userId = world.dice.pick(strangers);
  if (admitsAtOnce) club.admit(userId);
  else fileRequest(world, club, userId);
}

/** Lets one of the made-up members who are online do something. */
function withSomebody({ company, dice }: World, club: Club, act: (userId: number) => void): void {
  const present = club.record.members.filter(
    member => company.isMadeUp(member.userId) && club.presenceOf(member) === Presence.ONLINE,
  );
  if (present.length > 0) act(dice.pick(present).userId);
}

export const chatter = (world: World, club: Club, lines: readonly string[] = smallTalkIn(club)): void =>
  withSomebody(world, club, userId => club.say(userId, world.dice.pick(lines)));

export const donate = (world: World, club: Club): void =>
  withSomebody(world, club, userId => club.receiveDonation(userId, world.dice.pick([10_000, 10_000, 50_000])));

/** A made-up chairman upgrades what he can, keeps a boss war in sight, and once a day calls for donations, when
 * that interrupts nobody's game. */
function lead({ clock }: World, club: Club): void {
  const { summonsThisWeek, donationCalledAt = 0 } = club.record;
  const project = Object.values(Project).find(id => club.canUpgrade(id));
  const maySummon = club.levelOf(Project.BOSS_WAR) > 0 && !club.war && summonsThisWeek < club.summonsAWeek;
  if (project) club.upgrade(project);
  else if (maySummon) club.summon(clock.now() + DAY_MS / 48);
  else if (clock.now() - donationCalledAt > DAY_MS && !club.players.some(({ session }) => session?.stay))
    club.callForDonations();
}

/** One thing that the made-up players do in a club. */
export function stir(world: World, club: Club): void {
  const { chairmanId, members, applicantIds } = club.record;
  const roll = world.dice.between(0, 1);
  if (roll < 0.5) chatter(world, club);
  else if (roll < 0.7) donate(world, club);
  else if (world.company.isMadeUp(chairmanId)) lead(world, club);
  else if (members.length < ENOUGH_MEMBERS && applicantIds.length < MOST_WAITING) knock(world, club);
}
