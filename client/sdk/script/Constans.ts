import { settings } from '@game/client/settings';

/** What this build tells the game when the shell says nothing else. */
export const Constans = {
  get WWWPAYURL() {
    return settings.payUrl;
  },
  get WWWAPIURL() {
    return settings.apiUrl;
  },
  get LOGINURL() {
    return settings.serverUrl;
  },
  get SPERDID() {
    return Number(settings.channel);
  },
  ACC_PREFIX: 'NQ',
  NICK_PREFIX: 'NQ',
  /** Login without registration. */
  LGOINTYPE: 8,
  SERVERTYPE: 'A',
};
