/** The conveyor of the dungeons. Server and client both keep one, and move it by this rule. */

export const BELT_SLOTS = 12;
const MATCH = 3;

export interface BeltTurn {
  /** The drops that find a free slot, in order. The others only count towards a match, and are gone. */
  placed: readonly number[];
  /** The kinds that burst. */
  matched: ReadonlySet<number>;
  /** The beads that the matches took, those that found no slot included. */
  burst: number;
  /** The belt for the next turn, closed up. A full one without a match is cleared. */
  left: readonly number[];
}

export function dropOnBelt(belt: readonly number[], drop: readonly number[]): BeltTurn {
  const placed = drop.slice(0, BELT_SLOTS - belt.length);
  const lying = [...belt, ...placed];
  const all = [...belt, ...drop];
  const countOf = (kind: number) => all.filter(bead => bead === kind).length;
  const matched = new Set(lying.filter(kind => countOf(kind) >= MATCH));
  const rest = lying.filter(kind => !matched.has(kind));
  return {
    placed,
    matched,
    burst: all.filter(kind => matched.has(kind)).length,
    left: rest.length === BELT_SLOTS ? [] : rest,
  };
}
