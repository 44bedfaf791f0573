import { feature } from '../../feature';

const ADULT_AGE = 18;
/** The age that the client sends when the channel gave none. */
const UNKNOWN_AGE = 120;

/** Judges the real-name data of channels that know their players. Without an age the game has to ask by itself. */
export const ageService = feature('ageService', ({ web, when }) => {
  when('configure', config => (config.feature_third_realname = 1));

  web('/realname', ({ field }) => {
    const age = Number(field('age'));
    if (age < ADULT_AGE) return { can_game: 0, msg: '未成年人无法进入游戏' };
    return { can_game: 1, game_req: Number(age === UNKNOWN_AGE) };
  });
});
