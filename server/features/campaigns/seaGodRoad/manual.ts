/*
 * Sells two packs, either of which opens the paid track of a 30-level reward ladder. The level
 * comes from credit that the caller supplies through creditOf, while ownership is asked of the
 * mall, so this code stores no progress of its own. One page shows the packs, another the ladder
 * with its rules, and a claim request is passed on to the ladder. The caller gets back the unlock
 * test and the ladder's test for rewards that are due.
 */
import { type Award, PropId, score } from '@game/common/data/props';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import { merged } from '../../../families/awards';
import { creditLadder, ladderRewards } from '../../../families/creditLadder';
import type { EventKit } from '../../../families/event';
import { diamonds } from '../../../families/goods';
import { costing } from '../../../families/prices';
import { compasses, credit, hearts, sails } from './goods';

const LEVELS = 30;
const CREDIT_A_LEVEL = 100;
/**
 * The cut comes after merging, so it limits the merged entries and not the levels they come from.
 */
const SHOWPIECES = 6;

/**
 * At 100 credit a level, the 300 credit here is worth three levels, and the 1000 in the dearer
 * pack ten.
 */
const PRIMARY = {
  cid: 'DJ_32100',
  name: '初级海神手册',
  ...costing(30),
  awards: [score(300_000), credit(300), compasses(5), hearts(10)],
};
const ADVANCED = {
  cid: 'DJ_32101',
  name: '高级海神手册',
  ...costing(68),
  awards: [score(680_000), credit(1000), compasses(15), hearts(30), sails(5)],
};

const RULES = rulesOf(
  `完成航海任务、探宝与许愿均可获得海神积分，每${CREDIT_A_LEVEL}积分提升1级手册。`,
  '每级都有免费奖励，购买任意一本海神手册即可解锁高级奖励，以及航海任务的高级奖励。',
  '活动结束后手册等级重置，请及时领取奖励。',
);

const REWARDS = ladderRewards(
  [sails(1), compasses(2), score(2000), hearts(2), diamonds(5)],
  [hearts(3), compasses(2), sails(1)],
);

/**
 * Beans get their own notation, while anything else is a plain count, such as x5.
 */
const countText = ({ id, count }: Award) => (id === PropId.SCORE ? markedBeans(count) : `x${count}`);

/** Everything that the paid track holds. */
const SHOWCASE = merged(Array.from({ length: LEVELS }, (_, i) => REWARDS.paidAt(i + 1)).flat())
  .slice(0, SHOWPIECES)
  .map(award => ({ itemId: award.id, desc: countText(award) }));

/** The manual: a ladder of credit with a paid track, which either of two packs opens. */
export function manual(kit: EventKit, creditOf: (player: Player) => number) {
  const { mall } = kit.world;
  const isOwned = (player: Player, { cid }: { cid: string }) => mall.bought(player, cid) > 0;
  // One pack is enough. Buying the second brings its awards but unlocks nothing more.
  const isUnlocked = (player: Player) => [PRIMARY, ADVANCED].some(pack => isOwned(player, pack));
  const ladder = creditLadder(kit, {
    levels: LEVELS,
    creditPerLevel: CREDIT_A_LEVEL,
    credit: creditOf,
    isUnlocked,
    ...REWARDS,
  });
  for (const pack of [PRIMARY, ADVANCED]) kit.offer({ ...pack, limit: { times: 1, per: kit.occasion } });

  const packFor = (player: Player, pack: typeof PRIMARY) => ({
    liBaoId: pack.cid,
    awards: pack.awards,
    isDone: isOwned(player, pack),
  });
  kit.page(CmdCode.HAI_SHEN_SHOU_CE_PAGE, buildProto.HaiShenShouCePageResp, player => ({
    finalAwards: SHOWCASE,
    lv1LiBao: packFor(player, PRIMARY),
    lv2LiBao: packFor(player, ADVANCED),
  }));

  kit.page(CmdCode.HAI_SHEN_SHENG_JI_PAGE, buildProto.HaiShenShengJiPageResp, player => ({
    playRule: RULES,
    myLevel: ladder.levelOf(player),
    currExp: ladder.creditOf(player),
    levelExp: CREDIT_A_LEVEL,
    seniorUnlocked: isUnlocked(player),
    awardList: ladder.rows(player).map(row => ({
      level: row.level,
      freeStatus: row.freeState,
      freeAwards: row.free,
      seniorStatus: row.paidState,
      seniorAwards: row.paid,
    })),
  }));

  const claim = { request: buildProto.HanShenShengJiAwardReq, reply: buildProto.HanShenShengJiAwardResp };
  // A level of 0 claims everything that is due, and isFree is then merely echoed. Any other level
  // claims one reward from the track that isFree selects. The handler doesn't touch the wallet
  // itself; it reports what the ladder returns.
  kit.onPlayer(CmdCode.HAI_SHEN_SHENG_JI_AWARD, claim, ({ player, request: { level, isFree }, reply }) =>
    reply({ level, isFree, addAwards: level ? ladder.claim(player, level, isFree) : ladder.claimAll(player) }),
  );

  return { isUnlocked, isDue: ladder.isDue };
}
