/*
 * Puts the demon hunt event together: it sets up the plays, gathers their due checks under tab
 * names and serves the main and ranking pages. Strength is created first because practice needs
 * it, and the challenge needs both. The same due checks feed the general red points and the main
 * page, under different prefixes.
 */
import { props } from '@game/common/props/demonHunt';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { rulesOf } from '../../core/markup';
import { challenge } from './demonHunt/challenge';
import { drawTickets, pills, points, stones } from './demonHunt/goods';
import { lottery } from './demonHunt/lottery';
import { practice } from './demonHunt/practice';
import { strength } from './demonHunt/strength';
import { treasure } from './demonHunt/treasure';
import { trials } from './demonHunt/trials';
import { wishes } from './demonHunt/wishes';
import { servesOnly } from '../../families/ofUse';
import { contest } from '../../families/contest';
import { event } from '../../families/event';
import { diamonds } from '../../families/goods';

const RANK_RULES = rulesOf(
  '按活动期间累计获得的试炼积分排名，消耗积分不影响排名。',
  '排行奖励在活动结束后通过邮件发放。',
);

const FIRST_SKILLS = [props.BELL_ART, props.FLAME_ART].map(({ id }) => ({ id, count: 1 }));

/** The mountain-sea demon hunt. Its plays lie in `server/features/campaigns/demonHunt/`. */
export const demonHunt = event(
  {
    type: 313,
    name: '山海除魔',
    runs: 'headline',
    side: 'left',
    overText: '山海除魔活动未开启或已结束',
    scenario: { props: [pills(40), points(300), stones(3), drawTickets(30), diamonds(500), ...FIRST_SKILLS] },
  },
  kit => {
    const { occasion, world } = kit;
    servesOnly(kit, ...Object.values(props));
    const vigour = strength(kit);
    const hunter = practice(kit, vigour);
    const trial = trials(kit);
    // Ranks by points gained, not by points held, so spending them costs no place.
    const ranking = contest(kit, {
      points: player => world.tally.count(player, occasion, 'gained', { kinds: [props.POINT.id] }),
      rivals: { count: 40, best: 4800, least: 150 },
    });

    // The keys are parts of names that the client reads: Task becomes rpTask on the main page and
    // ACT_313:ShanHaiTask among the red points. Renaming one breaks both. The calls in this table
    // also set up their plays, so dropping an entry removes the play along with its dot.
    const dots = Object.entries({
      Task: trial.isDue,
      XiuLian: hunter.isDue,
      ShiLian: challenge(kit, hunter, vigour),
      BaoZang: treasure(kit),
      DuoBao: lottery(kit),
      QiFu: wishes(kit),
    });
    const flagsOf = (player: Player, prefix: string) =>
      Object.fromEntries(dots.map(([tab, isDue]) => [prefix + tab, isDue(player)]));

    kit.when('redPoints', (redPoints, player) => {
      // While the event is closed for the player, its flags are not added at all.
      if (occasion.isOpen(player)) Object.assign(redPoints, flagsOf(player, 'ACT_313:ShanHai'));
    });

    kit.page(CmdCode.SHAN_HAI_MAIN_PAGE, buildProto.ShanHaiMainPageResp, player => ({
      actLeftMinutes: Math.floor(occasion.secondsLeft(player) / 60),
      task: trial.page(player),
      ...flagsOf(player, 'rp'),
    }));

    kit.page(CmdCode.SHAN_HAI_RANK_PAGE, buildProto.ShanHaiRankingListResp, player => {
      const { rankList, myRank } = ranking.page(player);
      // The reply wants the points of a row under the name score, and the player's own rank and
      // points as separate fields.
      return {
        rankingList: rankList.map(row => ({ ...row, score: row.points })),
        myRank: myRank.rank,
        score: myRank.points,
        rules: RANK_RULES,
      };
    });
  },
);
