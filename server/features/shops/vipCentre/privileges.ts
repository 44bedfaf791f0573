/*
 * Gathers from the other modules what each VIP level brings and turns it into pairs of a label and
 * a value. Things that open once and stay open are collected in one table when the module loads;
 * amounts that change with the level are worked out at each call. Both exported functions join
 * these two sources: one gives everything up to a level, the other gives what is new at it,
 * followed by the amounts that haven't changed. The numbers come from the modules that apply them,
 * so the text follows a change there.
 */
import { ARTIFACT_NAMES } from '@game/common/data/artifacts';
import { CANNON_SKINS } from '@game/common/data/cannons';
import { propNameOf } from '@game/common/data/catalogue';
import { freeCountOf } from '@game/common/data/giftShop';
import { reliefAt } from '@game/common/data/relief';
import { EXPERIENCE_PER_MINUTE, HIGHEST_VIP } from '@game/common/data/vip';
import { wingIdOf, WINGS } from '@game/common/data/wings';
import { markedBeans } from '@game/common/markedBeans';
import { ARTIFACTS } from '../../../families/artifactKinds';
import { AZURE_ROOM, FINCH_ROOM } from '../../../families/symbolRooms';
import { VIP_WINGS } from '../../../families/wardrobe';
import { vipHeadsAt } from '../../accounts/profile';
import { FOUNDING } from '../../clubs/clubs';
import { arenaBonusAt } from '../../contests/arena';
import { cardPurchasesAt } from '../../games/dragonTreasure';
import { FURY_VIP } from '../../gear/skills';
import { NEWSWORTHY_VIP } from '../../hall/hallNews';
import { signInTimesAt } from '../../hall/signIn';
import { CARNIVAL_ROOM } from '../../room/bossCarnival';
import { GOODS } from '../fragmentMall';
import { DAILY_PACKS } from '../giftPacks';
import { thanksAt } from '../giving';
import { GIFTS } from '../mall';
import { OFFERS } from '../nobleGear';

/**
 * Compared as text further down, where String joins both parts with a comma. A line is therefore
 * the same only if label and value both agree.
 */
type Line = [what: string, value: string];

/** What each level opens for good. */
const OPENED = [
  ...CANNON_SKINS.map(({ name, vip = 0 }) => ({ what: '专属炮台', name, vip })),
  ...WINGS.map(({ kind, name }) => ({ what: '专属翅膀', name, vip: VIP_WINGS[wingIdOf(kind)] ?? 0 })),
  { what: '专属技能', name: '三倍攻击', vip: FURY_VIP },
  ...ARTIFACTS.map(({ sqId, goal }) => ({ what: '专属神器', name: ARTIFACT_NAMES[sqId - 1], vip: goal.vip ?? 0 })),
  ...[AZURE_ROOM, FINCH_ROOM, CARNIVAL_ROOM].map(({ name, minVip }) => ({ what: '专属渔场', name, vip: minVip })),
  { what: '俱乐部', name: '可创建', vip: FOUNDING.vip },
  { what: '大厅播报', name: '贵宾驾到', vip: NEWSWORTHY_VIP },
  ...GIFTS.map(({ propId, vip }) => ({ what: '商城道具', name: propNameOf(propId), vip })),
  ...DAILY_PACKS.map(({ name, vip }) => ({ what: '每日特供', name, vip })),
  ...GOODS.map(({ name, buyMinVip }) => ({ what: '礼品兑换', name, vip: buyMinVip })),
].filter(({ vip }) => vip > 0 && vip <= HIGHEST_VIP);

/** What grows with the level. */
function amountsAt(vip: number): Line[] {
  const relief = reliefAt(vip);
  // Adds up the free exchanges of all goods at this level, so the line shows one total and not a
  // number for each good.
  const freeExchanges = GOODS.reduce((sum, good) => sum + freeCountOf(good, vip), 0);
  // Counts the offers open at this level, those of lower levels included.
  const nobleOffers = OFFERS.filter(offer => offer.vip <= vip).length;
  // A row whose condition fails becomes false and is dropped below, so the player doesn't read of
  // a privilege with a zero. At level 0, for one, the arena's bonus is left out, while the growth
  // plan is shown as not open.
  const lines: (Line | false)[] = [
    ['每分钟经验', `${EXPERIENCE_PER_MINUTE[vip]}点`],
    ['每日救济金', `${relief.takes}次×${markedBeans(relief.gold)}`],
    ['每日特惠礼包', `${vip}档`],
    ['成长计划', vip > 0 ? '已开启' : '未开启'],
    signInTimesAt(vip) > 1 && ['每三日签到', `${signInTimesAt(vip)}倍`],
    vipHeadsAt(vip) > 0 && ['专属头像', `${vipHeadsAt(vip)}款`],
    ['每日答谢好友', `${thanksAt(vip)}次`],
    ['每日购买夺宝卡', `${cardPurchasesAt(vip)}次`],
    ['每日免券兑换', `${freeExchanges}次`],
    nobleOffers > 0 && ['贵族装备兑换', `${nobleOffers}种`],
    vip > 0 && ['竞技场积分', `+${arenaBonusAt(vip)}%`],
  ];
  return lines.filter(line => line !== false);
}

/**
 * The caller's test picks the levels: up to the given one for the full list, exactly that one for
 * the news.
 */
const openedBy = (isMeant: (vip: number) => boolean): Line[] =>
  OPENED.filter(({ vip }) => isMeant(vip)).map(({ what, name }) => [what, name]);

/** Everything that a level brings. */
export const privilegesAt = (vip: number): Line[] => [...openedBy(level => level <= vip), ...amountsAt(vip)];

/** The privileges for the level-up, which shows the first four. Those that the level before didn't bring come first. */
export function newsAt(vip: number): Line[] {
  // For level 0 this asks for the amounts at -1, so the functions called in amountsAt must bear a
  // negative level.
  const before = amountsAt(vip - 1).map(String);
  const isOld = (line: Line) => before.includes(String(line));
  // False counts as 0, so changed amounts move to the front, and the stable sort keeps the order
  // otherwise. The growth plan's line is new at level 1, where it changes to open, and old from
  // level 2 on. The number of daily packs is new at every level.
  const amounts = amountsAt(vip).sort((a, b) => Number(isOld(a)) - Number(isOld(b)));
  return [...openedBy(level => level === vip), ...amounts];
}
