/*
 * Maps a sign day's state to its kind, 0 where the table has none, and words the hint on remaining
 * chances.
 */
import { SIGN_KINDS } from '@game/common/data/claims';
import type { CmSignDay } from '@game/common/proto';

export const signKindOf = ({ state }: CmSignDay): number => SIGN_KINDS[state] ?? 0;

export const chancesText = (count: number): string => `提示:当前可补签或先签${count}次`;
