import { sessionState } from '@game/client/util/sessionState';

/** What the season counts anew after every login. */
export const seasonSession = sessionState(() => ({ LOGIN_GAMEROOM_TIMES: 0 }));
