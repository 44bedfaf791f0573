import type { ScoreHead } from '@game/engine';
import { scores } from './scores';

/** What the page knows of all sounds. A build writes the heads out here: the notes are only for the synthesiser. */
export const scoreHeads: ReadonlyMap<string, ScoreHead> = scores;
