import type { CmSignDay } from '@game/common/proto';
import { DayState } from './rows/SignDayRow';

/** How a day is signed, as the option commands number it. */
const KINDS: Partial<Record<number, number>> = { [DayState.TODAY]: 1, [DayState.MISSED]: 2, [DayState.AHEAD]: 3 };

export const signKindOf = ({ state }: CmSignDay): number => KINDS[state] ?? 0;

export const chancesText = (count: number): string => `提示:当前可补签或先签${count}次`;
