import { settings } from '@game/client/settings';
import { ACTIVITYTYPE_BIGAWARDLOTTERY } from './constants/activities';
import { goods } from './constants/goods';
import { configKeys, storageKeys } from './constants/keys';
import { lobbyEvents } from './constants/lobbyEvents';
import { playEvents } from './constants/playEvents';
import { room } from './constants/room';
import { roomEvents } from './constants/roomEvents';
import { sessionEvents } from './constants/sessionEvents';

export { ActivityChilderList, ActRedFirstShowList, PaoMaDengConfig } from './constants/activities';
export * from './constants/activityIcons';
export * from './constants/enums';
export * from './constants/shopIcons';

/** Names on the global emitter, which they share with the names of views. */
export const eventNames = { ...sessionEvents, ...roomEvents, ...lobbyEvents, ...playEvents };

/**
 * The client's shared vocabulary. Some members are written while the game runs (scene names, money names, build
 * values, fire timing), so read a member where it is needed and never copy it while a module loads.
 */
export const ConstantVals = {
  ...eventNames,
  ...room,
  ...goods,
  ...configKeys,
  ...storageKeys,

  WELCOMESCENE: 'Welcome',
  LONGINSCENENAME: 'Login',
  LONGINSCENENAMENEWYEAR: 'LoginNewYear',
  /** Also the event that shows the hall's season rooms. */
  LOADINGSCENENAME: 'Loading',
  LOADINGSCENENAMENEWYEAR: 'LoadingNewYear',
  HALLSCENENAME: 'Hall',
  GAMESCENENAME: 'Game',
  QMFDSCENE: 'LuckyBag',
  SGJSCENENAME: 'FruitSlot',
  MATCHFISHGAMESCENENAME: 'FishRace',

  ACTIVITYTYPE_BIGAWARDLOTTERY,
  ACTIVITYANDNOTICE: { activity: 0, notice: 1 },
  RULEVIEWTYPE: { rule: 0, probability: 1 },
  /** Points of the way into the game that are reported for analytics. */
  RECODERPOINT_TYPE: { WELCOME: 1, LOGIN: 2, CLICKLOGIN: 3, RESPLOGIN: 4, HALL: 5, SKIPNEWUSERGUIDE: 6 },

  ACTIVITY431ERRORSTR: '不存在对应战将',
  PARSEJSONERROR: '数据解析失败，请稍后再试',

  GAMEID: 1,
  resourceVersion: '1',
  hotVersion: '1.0.0',
  remoteVersionUrl: '',
  FIELMD5: '',
  localManifestPath: '',
  CLEAR_UPDATE_RES: false,
  /** The server's letter, shown before the player's public id. */
  SERVERDES: 'A',
  localHallAdClose: false,

  get version() {
    return settings.version;
  },
  set version(version: string) {
    settings.version = version;
  },
  get channelId() {
    return settings.channel;
  },
  set channelId(channel: string) {
    settings.channel = channel;
  },
  get wwwOssUrl() {
    return settings.ossUrl;
  },
  get wwwCdnUrl() {
    return settings.cdnUrl;
  },
  get realAuthUrl() {
    return settings.realAuthUrl;
  },
  get live800Url() {
    return settings.customerServiceUrl;
  },
  get officialUrlStr() {
    return settings.officialUrl;
  },
};
