import { PropId, type Award } from './props';
import { LEVEL_TITLES } from './titles';

export interface LevelRow {
  readonly level: number;
  readonly xp: number;
  readonly title: string;
}

export const MAX_LEVEL = 100;

export const titleAt = (level: number): string =>
  LEVEL_TITLES[Math.min(Math.floor(level / 10), LEVEL_TITLES.length - 1)];

/** Indexed by level: what it takes to get to the next. Row 0 takes nothing, so everybody starts at level 1. */
export const LEVELS: readonly LevelRow[] = Array.from({ length: MAX_LEVEL }, (_, level) => ({
  level,
  xp: 100 * level,
  title: titleAt(level),
}));

/** The same steps as players read them: each level, with what it takes to reach it from the one before. */
export const LEVEL_TABLE: readonly LevelRow[] = LEVELS.map(({ level, xp }) => ({
  level: level + 1,
  xp,
  title: titleAt(level + 1),
}));

export interface LevelProgress {
  readonly level: number;
  /** Gathered within the level. */
  readonly xp: number;
  /** What the whole level takes. */
  readonly next: number;
}

export function levelOf(experience: number): LevelProgress {
  let xp = experience;
  for (const { level, xp: next } of LEVELS) {
    if (xp < next) return { level, xp, next };
    xp -= next;
  }
  const next = LEVELS[MAX_LEVEL - 1].xp;
  return { level: MAX_LEVEL, xp: next, next };
}

/** The total experience at which a level begins. */
export const experienceAt = (level: number): number => LEVELS.slice(0, level).reduce((sum, row) => sum + row.xp, 0);

/** What a level pays. With the room tasks, the gold carries a newcomer to the thousand room, but no further. */
export function levelReward(level: number): { gold: number; props: Award[] } {
  const props = [
    { id: PropId.DIAMOND, count: 5 },
    { id: level % 2 ? PropId.FREEZE : PropId.LOCK, count: 2 },
  ];
  return { gold: 400 * level, props };
}
