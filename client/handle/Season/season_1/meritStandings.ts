import type { SeasonZhsgCamp } from '@game/common/proto';

/** The three camps of the merit war, from 1: their nodes' name, and the colour that lights their card. */
export const CAMPS = [
  { name: 'wei', colour: 'lan' },
  { name: 'shu', colour: 'lv' },
  { name: 'wu', colour: 'hong' },
] as const;

/** For a look-up of a child node. There is no camp 0. */
export const campName = (camp: number): string | undefined => CAMPS[camp - 1]?.name;

export interface Duel {
  /** Camp numbers. */
  leader: number;
  rival: number;
  /** How ten points are split between them. */
  split: readonly [number, number];
}

const POINTS = 10;

/** A lead between 6 and 7 points counts as 6 only, so that nobody is called ahead before he is. */
function pointsOf(merit: number, both: number): number {
  const exact = (POINTS * merit) / both;
  return exact > 6 && exact < 7 ? 6 : Math.round(exact);
}

export function splitOf(leader: number, rival: number): [number, number] {
  const both = leader + rival;
  if (both === 0) return [POINTS / 2, POINTS / 2];
  const [ahead, behind] = [pointsOf(leader, both), pointsOf(rival, both)];
  return ahead > behind ? [ahead, POINTS - ahead] : [POINTS - behind, behind];
}

/** How many of ten points one camp has against another, whichever of them leads. */
export const shareOf = (own: number, other: number): number =>
  own + other === 0 ? POINTS / 2 : Math.round((POINTS * own) / (own + other));

/** By camp number. A camp that the server left out has no merit. */
export const meritOf = (camps: readonly SeasonZhsgCamp[], camp: number): number =>
  camps.find(it => it.camp === camp)?.gongXun ?? 0;

/** The leader against the second and against the third. Of equal camps the lower number comes first. */
export function duelsOf(camps: readonly SeasonZhsgCamp[]): [Duel, Duel] {
  const [leader, ...rivals] = CAMPS.map((_, index) => ({ camp: index + 1, merit: meritOf(camps, index + 1) })).sort(
    (a, b) => b.merit - a.merit,
  );
  const [second, third] = rivals.map(rival => ({
    leader: leader.camp,
    rival: rival.camp,
    split: splitOf(leader.merit, rival.merit),
  }));
  return [second, third];
}

/** The points from which a leader counts as ahead. */
export const pointsToLead = (probLimit: number): number => Math.round(POINTS * probLimit);
