const LAST_FORM = 3;

/** The snowman's idle clip at a level, and the transformation that comes first if it has just reached a new form. */
export function snowmanClips(formLevels: readonly number[], before: number, level: number) {
  const sorted = formLevels.toSorted((a, b) => a - b);
  const isPastAll = sorted.length > 0 && sorted.every(entry => entry < level);
  const reached = isPastAll ? sorted.length - 1 : sorted.filter(entry => entry <= level).length;
  const changes = before < level && sorted.slice(0, -1).includes(level) && reached <= LAST_FORM;
  return { idle: `idle${Math.min(reached, LAST_FORM) + 1}`, change: changes ? `animation${reached}` : undefined };
}
