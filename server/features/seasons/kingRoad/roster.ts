import { OWN_HEROES, PLACES } from '@game/common/data/kingRoad';
import { range } from '@game/common/range';
import { Refusal } from '../../../feature';
import { type Fighter, fighter, type Strength, strengthOf } from './army';

export interface OwnHero {
  id: number;
  lv: number;
  /** The hero's place, or 0 outside the formation. */
  pos: number;
}

/** A player's heroes in the order in which they came, and the souls that raise them, by hero id. */
export interface Roster {
  heroes: OwnHero[];
  souls: Record<number, number>;
}

/** The souls that each level costs. */
const SOULS = [3, 3, 6, 6, 9, 9, 12, 12, 15];
const HIGHEST_LEVEL = SOULS.length + 1;
const scaleAt = (level: number) => 1 + 0.25 * (level - 1);

const propertiesOf = ({ attack, defence, life }: Strength) =>
  [attack, defence, life].map((count, index) => ({ id: index + 1, count }));

const isHighest = ({ lv }: OwnHero) => lv === HIGHEST_LEVEL;
const priceOf = ({ lv }: OwnHero) => SOULS[lv - 1] ?? 0;
const soulsOf = ({ souls }: Roster, id: number) => souls[id] ?? 0;
export const canRise = (roster: Roster, hero: OwnHero): boolean =>
  !isHighest(hero) && soulsOf(roster, hero.id) >= priceOf(hero);

const heroAt = ({ heroes }: Roster, place: number) => heroes.find(({ pos }) => pos === place);
const idle = ({ heroes }: Roster) => heroes.filter(({ pos }) => pos === 0);
const byLevel = (heroes: readonly OwnHero[]) => heroes.toSorted((a, b) => b.lv - a.lv);

export const armyOf = ({ heroes }: Roster): Fighter[] =>
  heroes.filter(({ pos }) => pos > 0).map(({ id, lv, pos }) => fighter(id, lv, pos, scaleAt(lv)));

/** Whether the player can send a hero to the place, or raise the one who is there. */
export function isPlaceDue(roster: Roster, place: number): boolean {
  const hero = heroAt(roster, place);
  return hero ? canRise(roster, hero) : idle(roster).length > 0;
}

/** Whether the player can use another card of this hero. He can't once he has all souls for the highest level. */
export function wants(roster: Roster, id: number): boolean {
  const hero = roster.heroes.find(it => it.id === id);
  if (!hero) return true;
  const needed = SOULS.slice(hero.lv - 1).reduce((sum, souls) => sum + souls, 0);
  return soulsOf(roster, id) < needed;
}

/** Adds a hero's card. The first one brings the hero himself, and the others are souls. */
export function welcome(roster: Roster, id: number): void {
  if (roster.heroes.some(hero => hero.id === id)) roster.souls[id] = soulsOf(roster, id) + 1;
  else roster.heroes.push({ id, lv: 1, pos: 0 });
}

function heroOf({ heroes }: Roster, id: number): OwnHero {
  const hero = heroes.find(it => it.id === id);
  if (!hero) throw new Refusal('尚未拥有该武将');
  return hero;
}

/** Sends a hero to a place. A hero who stands there changes places with him. Place 0 takes the hero out. */
export function station(roster: Roster, id: number, place: number): void {
  const hero = heroOf(roster, id);
  if (place !== 0 && !PLACES.includes(place)) throw new Refusal('请选择阵位');
  const other = heroAt(roster, place);
  if (place > 0 && other) other.pos = hero.pos;
  hero.pos = place;
}

export function raise(roster: Roster, id: number): void {
  const hero = heroOf(roster, id);
  if (isHighest(hero)) throw new Refusal('该武将已满级');
  if (!canRise(roster, hero)) throw new Refusal('将魂不足');
  roster.souls[id] = soulsOf(roster, id) - priceOf(hero);
  hero.lv++;
}

/** Sends the strongest idle heroes to the free places. */
export function fill(roster: Roster): void {
  if (roster.heroes.length === 0) throw new Refusal('尚未拥有武将');
  const free = PLACES.filter(place => !heroAt(roster, place));
  byLevel(idle(roster)).forEach((hero, index) => (hero.pos = free[index] ?? 0));
}

/** The list page. Without a chosen hero it describes the strongest idle one, or else the strongest of all. */
export function listPage(roster: Roster, chosen: number) {
  const hero = roster.heroes.find(({ id }) => id === chosen) ?? byLevel(idle(roster))[0] ?? byLevel(roster.heroes)[0];
  if (!hero) return {};
  const { id, lv } = hero;
  return {
    heros: roster.heroes,
    soul: OWN_HEROES.filter(it => soulsOf(roster, it) > 0).map(it => ({ id: it, count: soulsOf(roster, it) })),
    selectId: id,
    upgradeNeed: priceOf(hero),
    maxLv: isHighest(hero),
    properties: propertiesOf(strengthOf(id, scaleAt(lv))),
    nextProperties: isHighest(hero) ? [] : propertiesOf(strengthOf(id, scaleAt(lv + 1))),
  };
}

/** All heroes at that level, in their places. A scenario begins with them. */
export const veterans = (level: number): Roster => ({
  heroes: OWN_HEROES.map((id, index) => ({ id, lv: level, pos: PLACES[index] })),
  souls: Object.fromEntries(range(1, 3).map(id => [id, id])),
});
