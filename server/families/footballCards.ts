import {
  FootBallErTypeEnum,
  TEAM_SIZE,
  TOP_LEVEL,
  WorldCupQualityEnum as Quality,
} from '@game/common/data/footballCards';
import { type Award, PropId } from '@game/common/data/props';
import type { WorldCup22Card } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../accounts/Player';
import { type Kit, Refusal } from '../feature';
import { mailParts } from './leftovers';

type FieldQuality = Exclude<Quality, Quality.UNIVER>;

/** One owned card. */
interface Card {
  cardId: string;
  quality: FieldQuality;
  position: number;
  level: number;
  /** The experience since the card's last level. */
  exp: number;
}

/** What a box, a goal or a fish brings: a player card for some position, or a universal card of that kind. */
export type NewCard = { quality: FieldQuality; position?: number } | { universal: number };

/** A card as replies carry it. */
export type CardRecord = Omit<WorldCup22Card, 'cardId'> & { cardId?: string };

interface Grade {
  score: number;
  scorePerLevel: number;
  expPerLevel: number;
  /** What a new card gives when it is fed to another. */
  food: number;
}

const GRADES: Record<FieldQuality, Grade> = {
  [Quality.SSR]: { score: 500, scorePerLevel: 60, expPerLevel: 150, food: 900 },
  [Quality.SUPER]: { score: 150, scorePerLevel: 25, expPerLevel: 40, food: 120 },
  [Quality.GOOD]: { score: 60, scorePerLevel: 10, expPerLevel: 25, food: 40 },
  [Quality.NORMAL]: { score: 20, scorePerLevel: 5, expPerLevel: 15, food: 15 },
};

/** The kinds of universal cards, with what each gives. */
export const UNIVERSAL = { TRAINING: 501, COACH: 502 };
const UNIVERSAL_FOOD: Record<number, number> = { [UNIVERSAL.TRAINING]: 50, [UNIVERSAL.COACH]: 200 };
/** The beans for a card when the event ends. A scout's cards are then worth about as much as the scout sells for. */
const BEANS_PER_FOOD = 2;

const scoreOf = ({ quality, level }: Card) => GRADES[quality].score + GRADES[quality].scorePerLevel * (level - 1);
/** What a card gives when it is fed to another: also all that it was fed itself. */
const foodOf = ({ quality, level, exp }: Card) =>
  GRADES[quality].food + GRADES[quality].expPerLevel * (level - 1) + exp;
const foodIn = (cards: readonly Card[], universals: readonly Award[]) =>
  cards.reduce((sum, card) => sum + foodOf(card), 0) +
  universals.reduce((sum, { id, count }) => sum + count * UNIVERSAL_FOOD[id], 0);
const isTop = ({ quality, level }: Card) => quality === Quality.SUPER && level === TOP_LEVEL;

const recordOf = (card: Card): CardRecord => ({
  cardId: card.cardId,
  id: 100 * (card.quality + 1) + card.position,
  quality: card.quality,
  level: card.level,
  position: card.position,
  count: 1,
  cardScore: scoreOf(card),
  giveExp: foodOf(card),
});

const universalRecord = (id: number, count: number): CardRecord => ({
  id,
  count,
  quality: Quality.UNIVER,
  level: 1,
  position: FootBallErTypeEnum.UNIVER,
  cardScore: UNIVERSAL_FOOD[id],
  giveExp: UNIVERSAL_FOOD[id],
});

/** A prize as it looks before it is won. */
export const previewOf = (card: { quality: FieldQuality; position: number } | { universal: number }) =>
  'universal' in card ? universalRecord(card.universal, 1) : recordOf({ ...card, cardId: '', level: 1, exp: 0 });

/** Puts equal cards together in one record. */
function cardsTogether(records: readonly CardRecord[]): CardRecord[] {
  const byKind = new Map<number, CardRecord>();
  for (const record of records) {
    const { id, count } = record;
    byKind.set(id, { ...record, count: count + (byKind.get(id)?.count ?? 0) });
  }
  return [...byKind.values()];
}

/** A player's cards: collected, set on the eleven positions of a team, fed to each other and broken through. */
export function footballCards(kit: Kit) {
  const albumOf = kit.state(
    () => ({
      cards: [] as Card[],
      universal: {} as Record<number, number>,
      /** By position, the id of the card that is set on it. */
      team: {} as Record<number, string>,
      made: 0,
    }),
    { key: 'cards' },
  );

  // The cards stay in the album, since the ranking is settled later.
  mailParts(kit, undefined, player => {
    const { cards, universal } = albumOf(player);
    const universals = Object.entries(universal).map(([id, count]) => ({ id: Number(id), count }));
    const food = foodIn(cards, universals);
    return food > 0 ? [{ id: PropId.SCORE, count: food * BEANS_PER_FOOD }] : [];
  });

  const cardOn = (player: Player, position: number) =>
    albumOf(player).cards.find(({ cardId }) => cardId === albumOf(player).team[position]);
  const reservesFor = (player: Player, position: number) =>
    albumOf(player).cards.filter(card => card.position === position && card.cardId !== albumOf(player).team[position]);

  function find(player: Player, cardId: string): Card {
    const card = albumOf(player).cards.find(it => it.cardId === cardId);
    if (!card) throw new Refusal('球员卡不存在');
    return card;
  }

  function add(player: Player, quality: FieldQuality, position: number): Card {
    const album = albumOf(player);
    const card = { cardId: String(++album.made), quality, position, level: 1, exp: 0 };
    album.cards.push(card);
    return card;
  }

  function discard(player: Player, cards: readonly Card[]): void {
    const album = albumOf(player);
    album.cards = album.cards.filter(card => !cards.includes(card));
  }

  function give(player: Player, cards: readonly NewCard[]): CardRecord[] {
    const records = cards.map(card => {
      if ('universal' in card) {
        const { universal } = albumOf(player);
        universal[card.universal] = (universal[card.universal] ?? 0) + 1;
        return universalRecord(card.universal, 1);
      }
      return recordOf(add(player, card.quality, card.position ?? kit.world.dice.integer(1, TEAM_SIZE)));
    });
    return cardsTogether(records);
  }

  function setOn(player: Player, cardId: string): void {
    const card = find(player, cardId);
    albumOf(player).team[card.position] = cardId;
  }

  function takeOff(player: Player, cardId: string): void {
    const { position } = find(player, cardId);
    if (albumOf(player).team[position] !== cardId) throw new Refusal('该球员未上阵');
    delete albumOf(player).team[position];
  }

  /** Feeds cards to another card. If a part of the food is missing, nothing is used up. */
  function upgrade(player: Player, cardId: string, foodIds: readonly string[], universals: readonly Award[]): void {
    const card = find(player, cardId);
    const { universal } = albumOf(player);
    const food = [...new Set(foodIds)].map(id => find(player, id));
    const isFood = (it: Card) => it !== card && it.position === card.position;
    const isHeld = ({ id, count }: Award) => count > 0 && count <= (universal[id] ?? 0);
    const kinds = new Set(universals.map(({ id }) => id));
    if (card.level === TOP_LEVEL) throw new Refusal('已满级');
    if (food.length + universals.length === 0) throw new Refusal('请选择球员卡');
    if (!food.every(isFood) || !universals.every(isHeld) || kinds.size < universals.length)
      throw new Refusal('球员卡不足');

    for (const { id, count } of universals) universal[id] -= count;
    discard(player, food);
    card.exp += foodIn(food, universals);
    const { expPerLevel } = GRADES[card.quality];
    const levels = Math.min(TOP_LEVEL - card.level, Math.floor(card.exp / expPerLevel));
    card.level += levels;
    card.exp = card.level === TOP_LEVEL ? 0 : card.exp - levels * expPerLevel;
  }

  /** Makes a new card out of two. If one of them was on the team, the new card takes its place. */
  function breakThrough(player: Player, cardIds: readonly string[]): void {
    const pair = [...new Set(cardIds)].map(id => find(player, id));
    if (pair.length !== 2 || !pair.every(isTop) || pair[0].position !== pair[1].position)
      throw new Refusal('需要两张同位置的10级S卡');
    const { position } = pair[0];
    const wasPlaying = pair.some(({ cardId }) => cardId === albumOf(player).team[position]);
    discard(player, pair);
    const card = add(player, Quality.SSR, position);
    if (wasPlaying) setOn(player, card.cardId);
  }

  /** Whether a better card waits, or two cards that can be broken through. */
  function canImprove(player: Player, position: number): boolean {
    const playing = cardOn(player, position);
    const reserves = reservesFor(player, position);
    const score = playing ? scoreOf(playing) : 0;
    return (
      reserves.some(card => scoreOf(card) > score) ||
      [...reserves, ...(playing ? [playing] : [])].filter(isTop).length > 1
    );
  }

  const positions = range(1, TEAM_SIZE);
  const teamOf = (player: Player) => positions.flatMap(position => cardOn(player, position) ?? []);
  const score = (player: Player) => teamOf(player).reduce((sum, card) => sum + scoreOf(card), 0);
  const improvable = (player: Player) => positions.filter(position => canImprove(player, position));

  /** The page of one position. It offers an empty position the best cards first, and a card the cheapest food. */
  function positionPage(player: Player, position: number) {
    if (!positions.includes(position)) throw new Refusal(Refusal.INVALID);
    const card = cardOn(player, position);
    const { universal } = albumOf(player);
    const expPerLevel = card && card.level < TOP_LEVEL ? GRADES[card.quality].expPerLevel : 0;
    return {
      position,
      currCard: card && recordOf(card),
      itemList: reservesFor(player, position)
        .sort((a, b) => (card ? foodOf(a) - foodOf(b) : scoreOf(b) - scoreOf(a)))
        .map(recordOf),
      universalList: Object.entries(universal)
        .filter(([, count]) => count > 0)
        .map(([id, count]) => universalRecord(Number(id), count)),
      currExp: card?.exp ?? 0,
      nextExp: expPerLevel,
      fullNeedExp: card ? expPerLevel * (TOP_LEVEL - card.level) : 0,
    };
  }

  return {
    give,
    setOn,
    takeOff,
    upgrade,
    breakThrough,
    score,
    improvable,
    positionPage,
    teamPage: (player: Player) => ({
      myScore: score(player),
      itemList: teamOf(player).map(recordOf),
      rp: improvable(player),
    }),
    /** A cue calls this. */
    raiseToTop(player: Player, position: number): void {
      for (let made = 0; made < 2; made++) add(player, Quality.SUPER, position).level = TOP_LEVEL;
    },
  };
}

export type FootballCards = ReturnType<typeof footballCards>;
