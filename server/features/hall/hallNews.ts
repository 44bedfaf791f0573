/*
 * Collects short reports of what players do in a queue that the whole hall shares, and sends one
 * line to everybody in the hall at a steady interval. Event handlers put the reports in, and the
 * timer takes out the oldest. When none waits, each player gets a tip that suits his level
 * instead.
 */
import { levelForRoom, ROOM_KINDS } from '@game/common/data/rooms';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { gold } from '../../core/markup';
import { feature } from '../../feature';

/** A little longer than the hall shows a line, so that lines don't pile up. */
const EVERY_MS = 20_000;
const NEWSWORTHY_WORTH = 50;
/** The marquee welcomes players from this VIP level on. */
export const NEWSWORTHY_VIP = 5;
const MOST_KEPT = 5;

const nameOf = ({ record }: Player) => gold(record.nickname);

const TIPS = [
  `鱼越大，奖励越多！${gold('BOSS')}出现时别忘了集中火力。`,
  `${gold('战力')}越高，能讨伐的北海巨兽越多！`,
  `暂时不用的幸运豆可以存入${gold('银行')}。`,
];
/**
 * A room's tip is left out as soon as the player's level reaches that of the room, so the list
 * differs in length between players.
 */
const tipsFor = ({ level }: Player) => [
  ...TIPS,
  ...ROOM_KINDS.filter(kind => levelForRoom(kind) > level).map(
    kind => `达到${gold(`${levelForRoom(kind)}级`)}即可解锁${gold(kind.name)}，炮倍更高，收获更大！`,
  ),
];

/** Feeds the hall's marquee: what players have achieved lately, and tips in between. */
export const hallNews = feature('hallNews', ({ when, world }) => {
  const feats: string[] = [];
  let tipsTold = 0;

  function report(feat: string): void {
    // The push returns the new length, so a sixth report drops the oldest one.
    if (feats.push(feat) > MOST_KEPT) feats.shift();
  }

  when('caught', ({ player }, { fish: [first] }) => {
    // Only the first fish of a catch is looked at, and one that brought no score makes no news.
    if (!first?.score || first.fish.species.worth < NEWSWORTHY_WORTH) return;
    report(
      `恭喜玩家 ${nameOf(player)} 捕获 ${gold(first.fish.species.name)}，获得 ${gold(markedBeans(first.score))} 幸运豆！`,
    );
  });

  when('levelUp', (player, level) => {
    const opened = ROOM_KINDS.find(kind => levelForRoom(kind) === level);
    if (opened) report(`恭喜玩家 ${nameOf(player)} 升到 ${gold(`${level}级`)}，解锁${gold(opened.name)}！`);
  });

  when('comesOnline', player => {
    const { vip } = player.record;
    if (vip >= NEWSWORTHY_VIP) report(`欢迎 ${gold(`VIP${vip}`)} 贵宾 ${nameOf(player)} 驾到！`);
  });

  when('exchanged', (player, good) => report(`恭喜玩家 ${nameOf(player)} 在兑换商城换得 ${gold(good)}！`));

  world.timers.every(EVERY_MS, () => {
    const audience = world.accounts.online.filter(player => !world.rooms.seatOf(player));
    // Leaving before the shift keeps the reports waiting until somebody is in the hall to read
    // them.
    if (audience.length === 0) return;
    const feat = feats.shift();
    for (const player of audience) {
      const tips = tipsFor(player);
      // The shared counter is wrapped to each player's own list: at 5, a player with three tips
      // gets the third, and one with six gets the sixth.
      const msgContent = feat ?? tips[tipsTold % tips.length];
      player.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, { msgContent });
    }
    // Rounds that told a feat don't count, so no tip is skipped because of them.
    if (!feat) tipsTold++;
  });
});
