/** What the season counts anew after every login. */
export const seasonSession = { LOGIN_GAMEROOM_TIMES: 0 };
