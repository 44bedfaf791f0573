import { SignKind, SignState } from '@game/common/data/claims';
import type { CmSignDay } from '@game/common/proto';

/** How a day is signed, as the option commands number it. */
const KINDS: Partial<Record<number, number>> = {
  [SignState.CLAIMABLE]: SignKind.ON_TIME,
  [SignState.MISSED]: SignKind.LATE,
  [SignState.AHEAD]: SignKind.EARLY,
};

export const signKindOf = ({ state }: CmSignDay): number => KINDS[state] ?? 0;

export const chancesText = (count: number): string => `提示:当前可补签或先签${count}次`;
