/*
 * Supplies made-up data for looking at the views of both bosses without a fight. The lists of
 * fighters and clubs are built once, and small functions wrap them in the protocol messages that
 * the views expect. Each sample names its view and, where needed, the data to open it with.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';
import { buildProto } from '@game/common/proto';

const AWARDS = [score(200_000), { id: PropId.DIAMOND, count: 50 }, { id: PropId.LAMP, count: 2 }];
/**
 * The damage halves with each rank: 420000, 210000, 105000, 52500, 26250. The awards thin out as
 * well: the first two fighters get all three, the next two get two and one, and the last gets
 * none, which shows a row without awards.
 */
const FIGHTERS = ['深海猎人', '浪里白条', '一网打尽', '小小船长', '珊瑚公主'].map((nickname, index) => ({
  rank: index + 1,
  nickname,
  headIcon: `${index + 1}`,
  damageScore: 420_000 >> index,
  totalDamage: 420_000 >> index,
  awards: AWARDS.slice(0, Math.max(0, 4 - index)),
}));
/**
 * The fund falls from 400000 over 200000 to 0, so the last club shows the case of an empty fund.
 */
const CLUBS = ['深海远征军', '黄金舰队', '珊瑚之家'].map((clubName, index) => ({
  rank: index + 1,
  clubName,
  clubLv: 5 - index,
  totalDamage: 1_500_000 >> index,
  clubFund: 200_000 * (2 - index),
}));

const alert = () => buildProto.BossBeginAlertResp.create({ serverId: 802 });
/**
 * The own award is the second fighter's entry itself, so the own row repeats a line of the list.
 */
const warEnd = (success: number) =>
  buildProto.GameOverResp.create({ success, rankAwards: FIGHTERS, myAward: FIGHTERS[1] });

/**
 * The views for a won and a lost war take the message wrapped in `resp`, while the award view
 * takes the message itself.
 */
export const samples: Samples = {
  bossWarStart: { view: Views.BOSSWARSTARTTIPS, data: alert },
  bossWarAwards: { scenario: 'clubMember', view: Views.BOSSWARAWARD },
  bossWarWon: { loggedIn: true, view: Views.BOSSWARENDANIMATION, data: () => ({ resp: warEnd(1) }) },
  bossWarLost: { loggedIn: true, view: Views.BOSSWARENDANIMATION, data: () => ({ resp: warEnd(0) }) },
  bossWarEnd: { loggedIn: true, view: Views.BOSSWARENDAWARD, data: () => warEnd(1) },
  worldBossStart: { view: Views.WORLDBOSSSTARTTIPS, data: alert },
  worldBossRules: { loggedIn: true, view: Views.WORLDBOSSRULE },
  worldBossEnd: {
    loggedIn: true,
    view: Views.WORLDBOSSSENDAWARD,
    data: () =>
      buildProto.WBossGameOverResp.create({
        userRank: FIGHTERS,
        myRank: FIGHTERS[1],
        clubRank: CLUBS,
        myClubRank: CLUBS[0],
      }),
  },
};
