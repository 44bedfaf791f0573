import { AimedSkill } from './cannonSkills';
import { type Point, ROOM_HEIGHT, ROOM_WIDTH } from '../fish/curve';

// The text in which a use of a cannon skin's skill says where it goes.

type Draw = (from: number, to: number) => number;

/** How many random angles or points a skill sends, and the radius of the bodies that stand at its points. */
const _parmCount: Partial<Record<number, number>> = {
  [AimedSkill.SUNS]: 2,
  [AimedSkill.WHIRLPOOLS]: 4,
  [AimedSkill.DRAGON]: 2,
};
const _bodyR: Partial<Record<number, number>> = {
  [AimedSkill.WHIRLPOOLS]: 100,
  [AimedSkill.DRAGON]: 200,
};

/** The random part of a skill's aim. It is empty for a skill that leaves nothing to chance. */
export function randomAims(skillId: number, rnd: Draw): string {
  const r = _bodyR[skillId] ?? 0;
  const point = (shift: number) =>
    `${rnd(r + 50 + shift, ROOM_WIDTH - r - 50)}_${rnd(r + 100 + shift, ROOM_HEIGHT - r - 50)}`;
  const aim = (n: number) =>
    skillId === AimedSkill.SUNS
      ? rnd(30 + 80 * n, 70 + 80 * n)
      : point(skillId === AimedSkill.WHIRLPOOLS ? 20 * (n - 1) : 0);
  return Array.from({ length: _parmCount[skillId] ?? 0 }, (_, n) => `${aim(n)}/`).join('');
}

export const textOfPoints = (points: readonly Point[]): string =>
  points.map(({ x, y }) => `(${x.toFixed(2)}, ${y.toFixed(2)})`).join(',');

/** The three points in a text. Missing ones lie at the origin, and an empty text has none. */
export function parseParm(text: string): Point[] {
  const numbers = text.split(',').map(piece => Math.floor(parseFloat(piece.replace('(', ''))));
  const at = (index: number) => (Number.isFinite(numbers[index]) ? numbers[index] : 0);
  return text ? [0, 2, 4].map(index => ({ x: at(index), y: at(index + 1) })) : [];
}

/** The entries of "47/123/" or "300_200/…" that consist of so many numbers. */
export const entriesOf = (text: string, numbers: number): number[][] =>
  text
    .split('/')
    .map(entry => entry.split('_').map(it => parseInt(it, 10)))
    .filter(entry => entry.length === numbers && entry.every(Number.isFinite));
