import { READYSUCC } from '@game/common/frame';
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

/** All that is still handled while the game is in the background. */
export const BACKGROUND_COMMANDS: Commands = new Set([
  // A new connection says so once, and the login waits for it.
  READYSUCC,
  // Another device may take the account over meanwhile, and the server tells it only once.
  CmdCode.SERVER_ERROR,
  CmdCode.GAMESERVER_LOGIN_BYPHONE,
  CmdCode.GAMESERVER_ENTERROOM_BYMOBILE,
  CmdCode.GAME_SERVER_MATCH_SIT_DOWN,
  CmdCode.GAMESERVER_CHAIRREQ,
  CmdCode.GAMESERVER_OTHERENTERROOM,
  CmdCode.VIP_CHANGE,
  CmdCode.REALNAME_ALERT,
  CmdCode.GAMEPAYOK,
  CmdCode.PROP_SHOP_DIAMOND_BUY_GAME,
  CmdCode.PUSH_LEVEL_UP,
  CmdCode.BANK_QUERY,
  CmdCode.BANK_TAKE,
  CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD,
  CmdCode.LOGINSERVER_PUBLIC_SYSMESG,
  CmdCode.GAME_SERVER_MATCH_OVER_SCORE,
  CmdCode.LABOUR_UNION_BOSS_BEGIN,
  CmdCode.LABOUR_UNION_WBOSS_BEGIN,
  CmdCode.GAMESERVER_LIVEROMM,
  CmdCode.GAMESERVER_OTHERSTANDUP,
  CmdCode.GAMESERVER_BANK_TAKE,
  CmdCode.LOGIN_SERVER_ADVISE_CLIENT_MAIL,
  CmdCode.QZONE_COLLECT_AWARD,
  CmdCode.SIGN_MULTIPLE,
  CmdCode.GAMESERVER_BANK_QUERY,
  CmdCode.USER_BOUGHT_GIFT_PACKAGE,
  CmdCode.TICKET_MALL_EXCHANGE,
  CmdCode.LOGINSERVER_LOGIN_BYPHONE,
  CmdCode.INVEST_TREE_PAGE,
  CmdCode.ARMED_CRAB_TIME_OUT,
  CmdCode.LIAN_ZHA_END,
  CmdCode.LOGIN_SERVER_SIDE_ICON_LIST,
  CmdCode.EARTH_GOD_BLESS_DO_DRAW,
  CmdCode.LOGIN_SERVER_CLIENT_NEED,
  // These come with the login and never again: without them the hall has no open rooms, no packs and no guide.
  CmdCode.GAMEROOMTYPE,
  CmdCode.GAMEROOMTYPE_LIST,
  CmdCode.MODULE_UNLOCK_INFO_QUERY,
  CmdCode.TICKET_MALL_QUERY_ARR,
  CmdCode.RED_POINT_QUERY,
  CmdCode.NEWBIE3_GUIDE_OPEN,
  CmdCode.NEWBIE2_GUIDE_MAIN_INFO,
  CmdCode.NEWBIE3_GUIDE_INFO,
  CmdCode.NEWBIE2_MODULE_INFO,
  CmdCode.NEWBIE2_PROPS_INFO,
  // These come with the seat and never again.
  CmdCode.ONLINE_AWARD_PAGE,
  CmdCode.GAME_SERVER_FISH_TIPS,
  CmdCode.GAME_SERVER_FISH_TALK_MESSAGE,
  CmdCode.GAME_SERVER_PUSH_FISH_CONFIG,
  // These come once, for what the player did just before he looked away.
  CmdCode.GAMESERVER_PROPDROP,
  CmdCode.NEWBIE2_GAME_UPDATE,
  CmdCode.GAME_SERVER_JU_BAO_PEN_HIGHLIGHT,
  CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN,
  // Whoever looks away until his match begins has paid for it all the same.
  CmdCode.LOGINSERVER_MATCH_BEGIN,
  CmdCode.LOGINSERVER_MATCH_BEGIN_PULL,
  CmdCode.GAME_MATCH_QUERY_START_TIME,
  // These come once, on top of a payment or a level, or as somebody else decides.
  CmdCode.CHARGE_EXT_ITEMS,
  CmdCode.SEASON_KHL_LIBAO_PUSH,
  CmdCode.SEASON_YABIAO_FORWARD,
  CmdCode.MODULE_UNLOCK_INFO_PUSH,
  CmdCode.LOGIN_SERVER_RED_POINT,
  CmdCode.KICK_OFFLINE,
  CmdCode.LABOUR_UNION_CHECK_RESULT,
  CmdCode.LABOUR_UNION_KICK_PUSH,
  CmdCode.LABOUR_UNION_CHAT_BROADCAST,
  CmdCode.SEND_APPLY_INFO_RESP,
  CmdCode.SEND_RENEW_INFO,
  // The other seat would keep what it had.
  CmdCode.GAMESERVER_FISHCHANGECANNON,
  CmdCode.CANNON_WING_CHANGE,
  // The old fish are gone, and the formation goes on behind the page.
  CmdCode.GAMESERVER_PUSHCHANGESCENE,
  // A boss that has gone meanwhile would stand here for good, and the next prize fish come unannounced.
  CmdCode.MECHA_BOSS_OUT,
  CmdCode.NE_ZHA_DEAD,
  CmdCode.BFISH_DEAD,
  CmdCode.PRIZE_FISH_FISH_DEAD,
  CmdCode.DRILL_FISH_GAME_OVER,
  CmdCode.GAME_SERVER_PUSH_SKILL_END,
  CmdCode.QUERY_USER_SCORE,
  CmdCode.PUSH_EXP_OTHERPLAYER,
  CmdCode.GAMESERVER_FISHCATCHFISHOTHER,
  CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER,
  CmdCode.CANNON_SKIN_DRAW_DO_DRAW,
  CmdCode.GAMESERVER_OTHER_CHANGE_CANNON_SKIN,
  CmdCode.CANNON_SKIN_BUFF,
  CmdCode.CANNON_BOSS_STATUS_CHANGE,
  CmdCode.LOGIN_THIN_PACK_INFO,
  CmdCode.POWER_BOSS_OVER,
  CmdCode.LABOUR_UNION_WBOSS_GAME_OVER,
]);

/** What a question brings, as the end of its name. */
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
  CmdCode.GET_LABOUR_UNION,
  CmdCode.GUI_XIANG_TIME,
  CmdCode.LABOUR_UNION_DIVIDENDS,
  CmdCode.LGOIN_SERVER_VIP_ALL_SHOW,
  CmdCode.LOGIN_PACK_ITEM_RELOAD,
  CmdCode.LOGIN_SERVER_ARENA_README,
  CmdCode.LOGIN_SERVER_VIP_CHARGE,
  CmdCode.NEW_USER_TOMORROW_TREASURE,
  // It brings the newcomer's gift, but only once, and leads on to his guide in any case.
  CmdCode.NEW_USER_TREASURE,
  CmdCode.PRIVATE_ROOM_GETROOMRULE,
  CmdCode.PROMOTION_TODAY_INVITE,
  CmdCode.REALNAME_ALERT,
  CmdCode.SEASON_JSJCT_GAME_LEVEL,
  CmdCode.TICKET_MALL2_SCORE,
  CmdCode.TICKET_MALL2_TICKET,
  CmdCode.TU_FU_QIU_POOL,
  CmdCode.VIP_DAILY_GIFT_PRIVILEGE,
  CmdCode.WU_FU_ALL_REWARD,
  CmdCode.ZHUAN_YUN_JIN_CHAN_ALERT,
]);

/** The first is never answered, and the answer to the second opens the bank. */
const NO_QUESTIONS: Commands = new Set([CmdCode.CLIENT_SAVE_LOG, CmdCode.GAMESERVER_BANK_QUERY]);

/** Whether the command only asks. Any other may take or give something, and must not do so twice. */
export function isQuestion(cmd: number): boolean {
  if (NO_QUESTIONS.has(cmd)) return false;
  const words = (CmdCode[cmd] ?? '').replace(/(_NEW|_?V?\d)$/, '').split('_');
  return OTHER_QUESTIONS.has(cmd) || words.includes('QUERY') || (NEWS.has(words.at(-1)!) && !words.includes('BUY'));
}
