import {
  GAME_TYPES,
  LEVEL_LIMIT_MIN_CANNON_MULTIPLE,
  SKILL_GROUPS,
  SKILL_IDS,
  SPECIALBULLETID,
  SKILL_LOCKINGTYPE,
} from '@game/common/ids';
import { DESIGN } from '@game/engine';
import { selfNamed } from './selfNamed';

const { width: WIDTH, height: HEIGHT } = DESIGN;
const CANNON_INSET = 24;
const SHOTS_PER_SECOND = 5;

/** The keys under which the room registers its layers. */
export const roomLayers = selfNamed(
  'FISHLAYER',
  'BULLETLAYER',
  'CANNONLAYER',
  'COINLAYER',
  'FALLLAYER',
  'SKILLLAYER',
  'GAMEBUTTONLAYER',
  'SPECIALEFFECTLAYER',
  'TURNTABLELAYER',
  'LIGHTNINGLAYER',
  'ARROWLAYER',
  'BACKGROUNDLAYER',
  'CHANGEBGLAYER',
  'CONTENTLAYER',
  'GAMECHATLAYER',
  'GAMENOTIFYLAYER',
  'SPECIALGAMETYPELAYER',
  'SPECIALPLAYNODE',
  'SPECIALSHOWEFFECTLAYER',
  'WINDOWEFFECTLAYER',
);

/** Collision radii by cannon level (0 serves touches too) or special source. Fish know these values and no others. */
const BulletRadius: Readonly<Record<number, number>> = {
  0: 15,
  1: 20,
  2: 25,
  3: 30,
  78: 170,
  111: 50,
  112: 120,
  113: 150,
  114: 100,
  130: 55,
  211: 60,
  212: 200,
  411: 65,
};

/** The room's geometry, timing, skills and names. */
export const room = {
  ...GAME_TYPES,
  ...SKILL_IDS,
  ...SKILL_GROUPS,
  ...roomLayers,
  ...selfNamed('FISHFOCUSENODE', 'FISHHEADNODE', 'TOP', 'BOTTOM'),

  SCREENWIDTH: WIDTH,
  SCREENHEIGHT: HEIGHT,
  /** The pivots of the lower and the upper cannon. */
  CANNON_BASEPOS: { x: WIDTH / 2, y: CANNON_INSET },
  CANNON_TOPBASEPOS: { x: WIDTH / 2, y: HEIGHT - CANNON_INSET },
  /** Where each seat's prize wheel stands; the effect layer writes its own places here. */
  TURNTABLE_BOTTOMPOS: { x: WIDTH / 2, y: 200 },
  TURNTABLE_TOPPOS: { x: WIDTH / 2, y: HEIGHT - 200 },
  /** The angle between a barrel and its wing. */
  CANNONANGLE: 90,
  /** Pictures of bullets and beams point up. */
  BULLETANGLOFFSET: 90,
  BULLETANGLOFFSET180: 180,
  /** Touches below this height don't fire. */
  CANNONTOUCHPOSYMIM: 40,
  /** Fish below this height can't be locked on to. */
  CANTOUCHPOSYMIM: 40,
  BUBBLE_DEFAULT_SPACE: 6,
  CLUBCHATVIEWZINDEX: 100,
  /** Draws the collision shapes of fish and bullets. */
  DISPLAYFISHBOX: false,
  GAMESPECIALEFFECTSWITCH: true,

  BulletRadius,
  BULLETCOUNTLIMIT: 30,
  /** The cannon layer replaces these two from the server's configuration. */
  CANNONONESECONDBULLETCOUNT: SHOTS_PER_SECOND,
  CANNONNORMALFIRESPEED: 1000 / SHOTS_PER_SECOND,
  LEVEL_LIMIT_MIN_CANNON_MULTIPLE,
  UNLOCK_PRIZE_POOL_LEVEL: 4,

  SKILL_LOCKINGTYPE,
  SPECIALBULLETID,
  SPECIALBULLETTYPE: { WingTaiger: 1 },
  /** Reasons for which a seat may not fire. */
  BANFIRENAME: selfNamed(
    'normal',
    'arena',
    'dragonTreasureLayer',
    'cannonSkill',
    'missile',
    'continueFire',
    'specialPlay',
    'worldBoss',
    'worldBossSkill',
    'bossFightOver',
    'wave',
    'guide',
    'match',
  ),
  TURNTABLE_FISHTYPENAME: { continueFire: '-1' },

  ...selfNamed(
    'GAME_NOTIFY_ICON_ARENA',
    'GAME_NOTIFY_ICON_CHAT',
    'GAME_NOTIFY_ICON_GIFTSHOP',
    'GAME_NOTIFY_ICON_LIMIT',
    'GAME_NOTIFY_ICON_MALL',
    'GAME_NOTIFY_ICON_READPACK',
    'GAME_NOTIFY_ICON_TASK',
  ),
  GAME_CHAT_MESSAGETYPE_TEXT: 0,
  GAME_CHAT_MESSAGETYPE_AUDIO: 2,
};
