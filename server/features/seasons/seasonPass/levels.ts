/*
 * Tells what each level of the season pass brings on its free, elite and vip lines. A level is
 * looked up by its last digit in a table of nine, while tenth levels have awards of their own, so
 * the tables need no tenth entry.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/seasons';
import {
  brassMissiles,
  chests,
  diamonds,
  freezes,
  goldMissiles,
  lamps,
  lasers,
  locks,
  silverMissiles,
} from '../../../families/goods';

export const LEVELS = 50;
export const EXP_PER_LEVEL = 100;

export const coins = amountOf(props.COIN.id);
const [keys, horns] = [props.WEEK_KEY, props.HORN].map(({ id }) => amountOf(id));

/** The awards of ten levels, which repeat. Each tenth level brings more. */
const FREE = [score(2000), coins(20), locks(2), score(3000), freezes(2), coins(20), lamps(1), score(3000), diamonds(5)];
const ELITE = [
  score(12_000),
  coins(50),
  diamonds(20),
  score(15_000),
  lasers(1),
  coins(50),
  lamps(2),
  horns(1),
  score(15_000),
];
const VIP: Award[][] = [
  [score(30_000)],
  [diamonds(40), coins(50)],
  [brassMissiles(1)],
  [score(30_000), locks(5)],
  [coins(150)],
  [chests(1)],
  [score(40_000), horns(1)],
  [brassMissiles(1)],
  [diamonds(60), lamps(2)],
];
const isTenth = (level: number) => level % 10 === 0;
/** The awards of a level, by the pass's line. */
export const LINES = {
  // Levels count from 1, so level 13 takes index 13 % 10 - 1 = 2, which is locks(2), and level 20
  // is caught by `isTenth` before the index could become -1.
  free: (level: number) => [isTenth(level) ? brassMissiles(1) : FREE[(level % 10) - 1]],
  elite: (level: number) => [isTenth(level) ? silverMissiles(1) : ELITE[(level % 10) - 1]],
  vip: (level: number) => (isTenth(level) ? [goldMissiles(1), keys(1)] : VIP[(level % 10) - 1]),
};
