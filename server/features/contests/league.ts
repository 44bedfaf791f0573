/*
 * Sets up the monthly league and ties its plays together. The assistants are built first, because
 * the battle, stages, trials and supply all receive the staff object they return. The plays share
 * one kit, and four of them, with the staff's own canHire, feed the dots shown on the main page.
 * What remains here is the random drop and that page.
 */
import { HIRE_DAYS } from '@game/common/data/league';
import { ROOM_NAMES } from '@game/common/data/rooms';
import { props } from '@game/common/props/league';
import { buildProto, CmdCode } from '@game/common/proto';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { assistants } from './league/assistants';
import { battle } from './league/battle';
import { balls, held, jade, writs } from './league/goods';
import { shop } from './league/shop';
import { stages } from './league/stages';
import { supply } from './league/supply';
import { trials } from './league/trials';

const LOWEST_LEVEL = 10;

/**
 * Room names and the days of a hire come from shared data. The rest is plain text, such as the
 * four weeks or the ban on upgrades on the last day, and has to be edited by hand when the code
 * changes.
 */
const RULE = [
  `1. 联赛每期四周。在${ROOM_NAMES.join('、')}捕鱼可获得战功，房间越高级，战功越多。`,
  '2. 战阶：战功榜每天结算，名次靠前者晋阶；每天可领取所在战阶的军饷。',
  '3. 争霸：各房间本期战功最高且达到要求者成为霸主，排行奖励在联赛结束后通过邮件发放。',
  '4. 试炼与补给挑战可获得仙玉、招贤令与灵蹴球，捕鱼也有机会掉落。',
  `5. 消耗招贤令可雇佣、升级助理，每次雇佣${HIRE_DAYS}天，期间获得额外助力。联赛结束时助理离开，等级清零，因此最后一天不能升级；未用完的雇期折算为招贤令，通过邮件返还。`,
].join('<br/>');

/** The league of immortals. Its plays lie in `league/`. */
export const league = event(
  {
    type: 427,
    name: '修仙联赛',
    runs: 'monthly',
    side: 'right',
    // Level 10 itself is admitted.
    isFor: player => player.level >= LOWEST_LEVEL,
    scenario: { day: 9, props: [jade(600), writs(30), balls(12)] },
  },
  kit => {
    const staff = assistants(kit, RULE);
    battle(kit, staff, RULE);
    const flagsOf = kit.dots([staff.canHire, stages(kit, staff), trials(kit, staff), supply(kit, staff), shop(kit)]);

    kit.drop({
      chance: byWorth(0.002),
      awards: [
        { ...jade(5), weight: 30 },
        { ...writs(1), weight: 3 },
        { ...balls(1), weight: 1 },
      ],
    });
    kit.page(CmdCode.XXLS_MAIN_PAGE, buildProto.LeagueMainPage, player => ({
      actTime: kit.occasion.timeText(player),
      items: held(player, props.JADE),
      assistantId: staff.onShow(player),
      rpList: flagsOf(player),
      rule: RULE,
    }));
  },
);
