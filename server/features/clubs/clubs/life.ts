import { Presence, Project } from '@game/common/data/clubs';
import { DAY_MS, dayAt, firstDayOfWeek } from '@game/common/days';
import type { World } from '../../../core/World';
import { type Club, isAwake } from './Club';
import { nextStrikeOf } from './hours';
import { freeAgents, restless, smallTalkIn } from './madeUp';
import { fileRequest } from './replies';

const MOST_WAITING = 4;
/** Made-up players apply only until a club has so many members, and leave the other places to real ones. */
const ENOUGH_MEMBERS = 15;
/** The hour at which most members play. */
const WAR_HOUR = 21;

/** A made-up player asks to join, or simply joins where that is allowed. */
export function knock(world: World, club: Club): void {
  const { admitsAtOnce, applicantIds, turnedAwayIds = [] } = club.record;
  const isStranger = (id: number) => isAwake(id) && !applicantIds.includes(id) && !turnedAwayIds.includes(id);
  const strangers = [freeAgents(world), restless(world)].map(ids => ids.filter(isStranger));
  const willing = strangers.find(ids => ids.length > 0);
  if (!willing || club.isFull) return;
  const userId = world.dice.pick(willing);
  if (admitsAtOnce) return club.admit(userId);
  fileRequest(world, club, userId);
  if (!club.isLedByPlayer) answerRequest(world, club, userId);
}

/** The made-up members who are online. */
export const crewOnline = ({ company }: World, club: Club): number[] =>
  club.record.members
    .filter(member => company.isMadeUp(member.userId) && club.presenceOf(member) === Presence.ONLINE)
    .map(({ userId }) => userId);

function withSomebody(world: World, club: Club, act: (userId: number) => void): void {
  const present = crewOnline(world, club);
  if (present.length > 0) act(world.dice.pick(present));
}

export const chatter = (world: World, club: Club, lines: readonly string[] = smallTalkIn(club)): void =>
  withSomebody(world, club, userId => club.say(userId, world.dice.pick(lines)));

export const donate = (world: World, club: Club): void =>
  withSomebody(world, club, userId => club.receiveDonation(userId, world.dice.pick([10_000, 10_000, 50_000])));

/** Answers for a made-up leader, who takes everybody with the level that his club asks for. */
export function answerRequest({ company }: World, club: Club, userId: number): void {
  const level = company.find(userId)?.level ?? 0;
  if (club.record.applicantIds.includes(userId)) club.decide(userId, !club.isFull && level >= club.levelAsked);
}

/** Whether a summon is due. They are spread over the week, so that players who come on few days meet one, too. */
const isWarDue = ({ record, summonsAWeek }: Club, day: number): boolean =>
  record.summonsThisWeek <= (summonsAWeek * (day - firstDayOfWeek(day))) / 7;

/** A made-up leader upgrades what he can, and keeps a boss war in sight. Once a day he calls for donations. */
function lead({ clock }: World, club: Club): void {
  const { donationCalledAt = 0 } = club.record;
  const warAt = nextStrikeOf(WAR_HOUR, clock.now());
  const project = Object.values(Project).find(id => club.canUpgrade(id));
  const maySummon = club.levelOf(Project.BOSS_WAR) > 0 && !club.war && isWarDue(club, dayAt(warAt));
  if (project) club.upgrade(project);
  else if (maySummon) club.summon(warAt);
  else if (clock.now() - donationCalledAt > DAY_MS && !club.players.some(({ session }) => session?.stay))
    club.callForDonations();
}

/** Has one of the made-up members do something in the club. */
export function stir(world: World, club: Club): void {
  const { members, applicantIds } = club.record;
  const roll = world.dice.between(0, 1);
  if (roll < 0.5) chatter(world, club);
  else if (roll < 0.7) donate(world, club);
  else if (roll < 0.9 && !club.isLedByPlayer) lead(world, club);
  else if (members.length < ENOUGH_MEMBERS && applicantIds.length < MOST_WAITING) knock(world, club);
}
