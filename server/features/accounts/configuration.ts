import { CATALOGUE } from '@game/common/data/catalogue';
import { LEVEL_TABLE } from '@game/common/data/levels';
import { PropId } from '@game/common/data/props';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { FEATURE_SWITCHES } from '@game/common/featureSwitches';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

/** The switches that are on for everybody. Features turn on their own in a `configure` hook; the rest lead nowhere. */
const SWITCHED_ON: readonly (typeof FEATURE_SWITCHES)[number][] = [
  'feature_game_liaotianyincang',
  'feature_game_prize_pool',
  'feature_isShowGiftTicket',
  'feature_roomshortcut_left',
  'feature_roomshortcut_right',
  'game_notify_icons',
  'feature_relse',
];

const DEFAULTS = {
  ...Object.fromEntries(FEATURE_SWITCHES.map(key => [key, Number(SWITCHED_ON.includes(key))])),
  ...Object.fromEntries(CATALOGUE.map(prop => [`i_${prop.id}`, prop])),
  'xp.csv': LEVEL_TABLE,
  numeric_bigger: { itemBigger: { [PropId.SCORE]: 1 } },
  baseBulletInterval: SHOTS_PER_SECOND,
  // The daily gift is among a room's offers unless this is 1.
  everyDayLimit: { default: 0 },
  hit_effect_config: { open: 1, closeChannel: '' },
  auto_fire_limit: { items: `${PropId.TRIAL_MONTH_CARD},${PropId.MONTH_CARD}` },
  // Automatic fire needs a month card at 0, a month card or a VIP level at 1, and nothing otherwise.
  month_card_old_user: 2,
  chatVipLimit: { desk: 0, room: 0 },
  ROOMBROADCAST_MESSAGESTRING: '欢迎来到《深海捕鱼》！适度游戏益脑，沉迷游戏伤身。',
  ROOMBROADCAST_MESSAGETIMEINTERVAL: 120_000,
  ROOMBROADCASTMESSAGEMSGLISTLENLIMIT: 10,
};

/** The values that every client gets, unless a feature sets its own. */
export const configuration = feature('configuration', ({ when, onPlayer, world }) => {
  const tableOf = (name: string) => world.systemConfigs.find(name);

  when('configure', config => Object.assign(config, { ...DEFAULTS, ...config }));

  onPlayer(
    CmdCode.GET_SYSTEM_CONFIG,
    { request: buildProto.SystemConfigReq, reply: buildProto.SystemConfigResp },
    ({ request, reply }) =>
      reply({
        itemList: request.nameList
          .filter(tableOf)
          .map(configName => ({ configName, configJson: JSON.stringify(tableOf(configName)) })),
      }),
  );
});
