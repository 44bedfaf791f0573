import { CmdCode } from '@game/common/proto';

type Commands = ReadonlySet<number>;

/** Pay, gift, VIP, bank, level and unlock messages, which must outlast a lost connection in both directions. */
export const SPECIAL_COMMANDS: Commands = new Set([
  CmdCode.GAMEPAYOK,
  CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD,
  CmdCode.VIP_CHANGE,
  CmdCode.USER_BOUGHT_GIFT_PACKAGE,
  CmdCode.TICKET_MALL_EXCHANGE,
  CmdCode.PUSH_LEVEL_UP,
  CmdCode.BANK_QUERY,
  CmdCode.BANK_TAKE,
  CmdCode.MODULE_UNLOCK_INFO_PUSH,
  CmdCode.LOGIN_SERVER_VIP_CHARGE,
]);

export const LOGIN_COMMANDS: Commands = new Set([CmdCode.LOGINSERVER_LOGIN_BYPHONE, CmdCode.LOGINSERVER_REGIST]);

export const ROOM_LOGIN_COMMANDS: Commands = new Set([CmdCode.GAMESERVER_LOGIN_BYPHONE, CmdCode.LITTLE_GAME_LOGIN]);

/** Their replies tell that the player sits at a table. */
export const SEAT_COMMANDS: Commands = new Set([
  CmdCode.GAMESERVER_ENTERROOM_BYMOBILE,
  CmdCode.GAME_SERVER_MATCH_SIT_DOWN,
]);

/** Delivered on receipt, ahead of the dispatcher's queue. The protocol fixes the numbers, whatever their names. */
export const IMMEDIATE_COMMANDS: Commands = new Set([868, 849, 8400, 28935, 1110, 28961, 28936, 28938, 28943]);

export const UNLOGGED_COMMANDS: Commands = new Set([3000, 8500]);

export const OTHER_SEAT_CATCHES: Commands = new Set([
  CmdCode.GAMESERVER_FISHCATCHFISHOTHER,
  CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER,
]);

/**
 * What is true only for a moment, and comes a hundred times a minute. Behind a hidden page it would pile up, and after a
 * stall it would show a sea that is long gone. To a player who is back the server shows what swims by then.
 */
export const MOMENTARY_COMMANDS: Commands = new Set([
  CmdCode.GAMESERVER_PUSHFISH,
  CmdCode.GAMESERVER_PUSHFISHONEARRAY,
  CmdCode.GAMESERVER_FISHFIREOTHER,
]);

/** News only for the moment. It would pile up behind a hidden page, and burst over a player who comes back. */
export const PASSING_NEWS: Commands = new Set([
  CmdCode.GAMESERVER_ALARM_CHANGESCENE,
  CmdCode.GOD_FIGHT_NOTICE,
  CmdCode.JI_SHA_HENG_FU,
  CmdCode.NOBLE_NOTICE,
  // What waits in the marquee keeps the server's own announcements out of it.
  CmdCode.PAO_MA_DENG_MESSAGE,
  CmdCode.QING_XIN_CHUN_ALL_SHOW,
  CmdCode.SEASON_JZFYQ_NOTICE,
  CmdCode.SEASON_JZ_ARMY_NOTICE,
  CmdCode.SEASON_WCZB_CAMP_STEP,
  CmdCode.SIMPLE_PAO_MA_DENG,
]);

/** A command that only asks for news has one of these words at the end of its name. */
const NEWS = new Set(
  (
    'PAGE INFO DESC DETAIL CONFIG RULE RULES LIST MEMBERS RANK RANKS RECORD RECORDS LOG LOGS HIST HISTORY MAILS HOME ' +
    'STATUS RP POINT BUFF LIBAO BAO'
  ).split(' '),
);

const OTHER_QUESTIONS: Commands = new Set([
  CmdCode.AISHEN_BAG,
  CmdCode.CAI_SHEN_XXL_SCORE,
  CmdCode.CANNON_PLAY_STATE,
  CmdCode.DA_TAN_XIAN_HAI_GUAI,
  CmdCode.DA_TAN_XIAN_HEI_SHI,
  CmdCode.DA_TAN_XIAN_JI_SI,
  CmdCode.DA_TAN_XIAN_WU_ZI,
  CmdCode.DA_TAN_XIAN_YUAN_HANG,
  CmdCode.DEFEND_RABBIT_SEARCH,
  CmdCode.GET_LABOUR_UNION,
  CmdCode.GAMESERVER_ARENAPRIZE,
  CmdCode.GIFT_SHOP_ISOPEN,
  CmdCode.GOD_FIGHT_GAME_REFRESH_OPT,
  CmdCode.GOD_FIGHT_OFFICER,
  CmdCode.GOD_FIGHT_SHEN_QI,
  CmdCode.GUI_XIANG_TIME,
  CmdCode.ITEM_DROPPING,
  CmdCode.JQCZ_CUZHI_FIGHT_STATE,
  CmdCode.JU_BAO_PEN_STATIC,
  CmdCode.LABOUR_DAY_AWARDS,
  CmdCode.LABOUR_UNION_DIVIDENDS,
  CmdCode.LABOUR_UNION_UPGRADE_CONDITION,
  CmdCode.LGOIN_SERVER_VIP_ALL_SHOW,
  CmdCode.LOGINSERVER_MATCH_FETCH_TYPES,
  CmdCode.LOGIN_FESTIVAL_PRIZE_CHECK,
  CmdCode.LOGIN_PACK_ITEM_RELOAD,
  CmdCode.LOGIN_SERVER_ARENA_README,
  CmdCode.LOGIN_SERVER_SUPER_CHARGE,
  CmdCode.LOGIN_SERVER_VIP_CHARGE,
  CmdCode.NEW_USER_TOMORROW_TREASURE,
  // This command brings the newcomer's gift, but only once, and leads on to his guide in any case.
  CmdCode.NEW_USER_TREASURE,
  CmdCode.PRIVATE_ROOM_GETROOMRULE,
  CmdCode.PRIVATE_ROOM_TIME_IS_END,
  CmdCode.PROMOTION_TODAY_INVITE,
  CmdCode.REALNAME_ALERT,
  CmdCode.SEASON_JSJCT_GAME_LEVEL,
  CmdCode.TICKET_MALL2_SCORE,
  CmdCode.TICKET_MALL2_TICKET,
  CmdCode.TU_FU_QIU_POOL,
  CmdCode.USERINFO_GETCOMMONINFO,
  CmdCode.USERINFO_RANK_SHOW,
  CmdCode.VIP_DAILY_GIFT_PRIVILEGE,
  CmdCode.VIP_DAILY_GIFT_RICH,
  CmdCode.WECLIENT_ENTRY,
  CmdCode.WU_FU_ALL_REWARD,
  CmdCode.XXLS_SUPPLY_GIFT,
  CmdCode.YAO_KU_DUO_BAO_RED_PACK,
  CmdCode.ZHUAN_YUN_JIN_CHAN_ALERT,
]);

/** The server pays something out on these questions, though the player has pressed nothing. */
export const PAYS_UNASKED: Commands = new Set([
  CmdCode.BIRTHDAY_BENEFITS,
  CmdCode.LOGIN_AWARD,
  CmdCode.NEWBIE_WELFARE_MAIN_PAGE,
  CmdCode.NEW_USER_TREASURE,
  CmdCode.SEASON_ZHANLING_LEVEL_UP,
  CmdCode.SHEN_QI_SUPPLY,
]);

/** By their names these only ask. But the first is never answered, and the answer to the second opens the bank. */
const NO_QUESTIONS: Commands = new Set([CmdCode.CLIENT_SAVE_LOG, CmdCode.GAMESERVER_BANK_QUERY]);

/** Claims for a share. Claimed twice, it is paid once. The line is often lost while the player is in the other app. */
const SHARE_CLAIMS: Commands = new Set([CmdCode.INVITEORSHARE, CmdCode.SHARE_FROM_RELIEF, CmdCode.SHARING_GIFTS_AWARD]);

/** What the player has settled, or played. To say it twice changes nothing, so it is sent again after a lost line. */
const CHOICES: Commands = new Set([
  CmdCode.AGREE_OR_REFUSE_JOIN_TEAM,
  CmdCode.BING_XUE_PK_BEGIN,
  CmdCode.CANNON_SKIN_USE,
  CmdCode.CANNON_WING_ONOFF,
  CmdCode.CHANGE_LABOUR_UNION_JOIN_TYPE,
  CmdCode.CHENG_JIU_SET_TITLE,
  CmdCode.DISABLE_CHARGE_RED_PACK,
  CmdCode.FU_DAI_COMMIT,
  CmdCode.GAME_SERVER_SEND_RED_PACK,
  CmdCode.HEAD_IMAGE_UPDATE,
  CmdCode.JQCZ_CUZHI_UPDATE_TEAM,
  CmdCode.REFUSE_INVITE,
  // The player has watched his beads to their end.
  CmdCode.SEASON_ROOM_LZS_AWARD,
]);

/**
 * Commands that count each press: a blow of the hammer, a step of the bet, a training of the hero. Every button that
 * may be pressed again within half a second has its command here, unless it plays a turn.
 */
const COUNTED_PRESSES: Commands = new Set([CmdCode.QIAO_QIAO_LE_HIT, CmdCode.FRUIT_CHANGE, CmdCode.SEASON_JSJCT_OPT]);

/** Whether a double tap may not send the command twice, since it would take or give something again. */
export const goesOnce = (cmd: number): boolean => !isQuestion(cmd) && !COUNTED_PRESSES.has(cmd);

export const isChoice = (cmd: number): boolean => CHOICES.has(cmd);

/** Whether the command goes out once more if a lost line has left it without an answer. */
export const isAskedAgain = (cmd: number): boolean => isQuestion(cmd) || isChoice(cmd) || SHARE_CLAIMS.has(cmd);

/** Whether the command only asks. Any other may take or give something. */
export function isQuestion(cmd: number): boolean {
  if (NO_QUESTIONS.has(cmd)) return false;
  const words = (CmdCode[cmd] ?? '').replace(/(_NEW|_?V?\d)$/, '').split('_');
  // BUY_LIBAO takes the pack, while BUY_PELLET_PAGE only shows the offer.
  const isNews = NEWS.has(words.at(-1)!) && words.at(-2) !== 'BUY';
  return OTHER_QUESTIONS.has(cmd) || words.includes('QUERY') || isNews;
}
