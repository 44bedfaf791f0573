/*
 * Sets up the treasure ladder, on which credit lifts a player by levels and a paid card adds
 * further rewards. The settings here go into the shared card ladder, which supplies the page, the
 * claims and the due check, and this code only connects them to the campaign's commands.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { rulesOf } from '../../../core/markup';
import { cardLadder, ladderRewards } from '../../../families/creditLadder';
import type { EventKit } from '../../../families/event';
import { diamonds } from '../../../families/goods';
import { costing } from '../../../families/prices';
import { credit, drawTickets, pills, stones } from './goods';

const CREDIT_A_LEVEL = 100;
/**
 * The card's 300 credit is worth three levels at 100 each.
 */
const CARD = { cid: 'DJ_31300', name: '豪华版积分卡', ...costing(30), awards: [credit(300)] };

const RULES = rulesOf(
  `完成试炼任务可获得宝藏积分，每${CREDIT_A_LEVEL}积分提升1级，每级都有奖励。`,
  '购买豪华版积分卡可立即获得积分，并解锁全部已达成等级的豪华奖励。',
  '活动结束后等级重置，请及时领取奖励。',
);

const REWARDS = ladderRewards(
  [drawTickets(1), pills(5), score(2000), stones(1), diamonds(5)],
  [drawTickets(2), pills(10), stones(1)],
);

/** The ladder of credit and its card. The result tells whether a player has something to claim. */
export function treasure(kit: EventKit) {
  // The ladder gets the same credit builder that makes the card's award and the task wages, so all
  // of them deal in one prop.
  const ladder = cardLadder(kit, {
    credit,
    creditPerLevel: CREDIT_A_LEVEL,
    card: CARD,
    cue: 'earn treasure credit',
    ...REWARDS,
  });

  kit.page(CmdCode.SHAN_HAI_BAO_ZANG_PAGE_INFO, buildProto.ShanHaiBaoZangPageResp, player => ({
    rules: RULES,
    ...ladder.page(player),
  }));
  const messages = { request: buildProto.ShanHaiBaoZangGetAwardReq, reply: buildProto.ShanHaiBaoZangGetAwardResp };
  kit.onPlayer(CmdCode.SHAN_HAI_BAO_ZANG_GET_AWARD, messages, ({ player, request, reply }) =>
    reply(ladder.claim(player, request)),
  );
  kit.page(CmdCode.SHAN_HAI_BAO_ZANG_GET_ALL_AWARD, buildProto.ShanHaiBaoZangGetAllAwardResp, player => ({
    awards: ladder.claimAll(player),
  }));

  return ladder.isDue;
}
