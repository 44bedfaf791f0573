import { sessionState } from '@game/client/util/sessionState';
import type { ChengJiuCompleted } from '@game/common/proto';

/** What the player has reached and has yet to be told. A login reaches some before there is a scene to tell it. */
export const reached = sessionState(() => ({ untold: [] as ChengJiuCompleted[] }));
