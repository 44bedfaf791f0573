import { FEATURE_SWITCHES } from '@game/common/featureSwitches';
import { selfNamed } from './selfNamed';

/** Keys of the server's configuration. */
export const configKeys = selfNamed(
  ...FEATURE_SWITCHES,
  'WWWAPI',
  'WWWPAY',
  'WWWOSS',
  'WWWCDN',
  'REALAUTHURL',
  'LIVE800URL',
  'OFFICIALURL',
  'ROOMBROADCAST_MESSAGESTRING',
  'ROOMBROADCAST_MESSAGETIMEINTERVAL',
  'ROOMBROADCASTMESSAGEMSGLISTLENLIMIT',
  'NEWROOMGAMES',
  'NEWYEARSKINSWITCHNAME',
);

/** Keys of local storage. The wheel's key, `CORONA`, stands among the events: it is one too. */
export const storageKeys = selfNamed(
  'MUSICSET',
  'EFFECTSET',
  'ZHENPINGSET',
  'TEXIAOSET',
  'ONEKEYCONTROL',
  'NEWUSERFIRSTLOGIN',
  'ACTIVITY_318_BREAKANIM_SWITCH',
);
