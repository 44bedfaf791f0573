/*
 * Sells hunting orders for three kinds of fish, one per tab, and pays out what each hunt earns.
 * Buying an order notes the current catch tally, and progress is the tally minus that mark.
 * Claiming reached stages gives their free awards and moves a counter in the order; the pool is
 * worked out from that counter when it is paid. Taking the pool ends the order and either empties
 * the tab for another purchase or marks the order closed. The leftover mail pays open orders
 * through the same method.
 */
import { type Award, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { ClaimStatus } from '../../families/claims';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, lasers, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { Refusal } from '../../feature';

/**
 * `need` counts catches since the purchase, not since the stage before: 8 and then 18 means ten
 * more fish. `free` is handed over when the stage is claimed, while `poured` reaches the player
 * only with the pool.
 */
interface Stage {
  need: number;
  free: Award;
  poured: Award;
}

/** An order that a player has bought, and how far he has come with it. */
interface Order {
  /** What the tally had counted when the order was bought. */
  from: number;
  /** How many stages are claimed. They are claimed one after another. */
  claimed: number;
  /** Whether the pool was paid out and no further order is for sale. */
  isClosed: boolean;
}

const ORDERS_A_RUN = 3;

const stage = (need: number, poured: number, free: Award): Stage => ({ need, free, poured: score(poured) });

/**
 * The index is the tab, which also picks the slot in a player's list of orders. Stages must stand
 * in rising order of `need`, because claims are counted from the front and the last `need` caps
 * the progress. A pack's first award must be its score, since the page adds that count to the
 * pool.
 */
const BOUNTIES = [
  {
    fishId: 15,
    pack: { id: 44901, name: '海豚赏金令', price: 60, awards: [score(60_000), lamps(5)] },
    stages: [
      stage(8, 3000, locks(1)),
      stage(18, 6000, freezes(1)),
      stage(32, 9000, diamonds(5)),
      stage(50, 12_000, lamps(2)),
    ],
  },
  {
    fishId: 16,
    pack: { id: 44902, name: '蓝鲨赏金令', price: 300, awards: [score(300_000), brassMissiles(2)] },
    stages: [
      stage(4, 15_000, locks(3)),
      stage(10, 30_000, freezes(3)),
      stage(18, 45_000, diamonds(20)),
      stage(28, 60_000, brassMissiles(1)),
    ],
  },
  {
    fishId: 19,
    pack: { id: 44903, name: '金鲨赏金令', price: 680, awards: [score(680_000), silverMissiles(2)] },
    stages: [
      stage(3, 34_000, lasers(1)),
      stage(7, 68_000, diamonds(40)),
      stage(12, 102_000, brassMissiles(2)),
      stage(18, 136_000, silverMissiles(1)),
    ],
  },
];
type Bounty = (typeof BOUNTIES)[number];

const pouredBy = (stages: readonly Stage[]) => stages.reduce((sum, { poured }) => sum + poured.count, 0);

const RULE = [
  '1. 购买赏金令后开始狩猎，捕获目标鱼可提升赏金进度。',
  '2. 每完成一个阶段可领取免费奖励，并为赏金奖池注入幸运豆。',
  '3. 完成全部阶段后即可领取奖池；提前领取奖池后，本张赏金令作废，需重新购买。',
  `4. 活动期间每种赏金令限购${ORDERS_A_RUN}次，领取奖池后方可再次购买。`,
].join('<br/>');

/** A bounty on three kinds of fish. An order fills its own pool, stage by stage. */
export const activity449 = event(
  {
    type: 449,
    name: '猎人赏金令',
    runs: 'turns',
    side: 'right',
    scenario: { about: 'Buy an order, then let the cue catch its fish' },
  },
  kit => {
    const { tally, mall } = kit.world;
    const ordersOf = kit.state((): (Order | null)[] => BOUNTIES.map(() => null));
    const caught = (player: Player, { fishId }: Bounty) =>
      tally.count(player, kit.occasion, 'catches', { kinds: [fishId] });
    const isSoldOut = (player: Player, { pack }: Bounty) => mall.left(player, `${pack.id}`) === 0;

    BOUNTIES.forEach((bounty, tab) => {
      const { id, ...pack } = bounty.pack;
      kit.offer({
        ...pack,
        cid: `${id}`,
        limit: { times: ORDERS_A_RUN, per: kit.occasion },
        check(player, times) {
          // A tab has room for a single order, so a second one would overwrite the first. A closed
          // order still fills the slot and blocks the purchase too.
          if (times > 1 || ordersOf(player)[tab]) throw new Refusal('请先完成当前的赏金令');
        },
        onBought: player => (ordersOf(player)[tab] = { from: caught(player, bounty), claimed: 0, isClosed: false }),
      });
    });

    function progressOf(player: Player, tab: number): number {
      const bounty = BOUNTIES[tab];
      const order = ordersOf(player)[tab];
      if (!order) return 0;
      // A closed order stays at its last claimed stage, however many fish are caught later.
      // `claimed` is at least 1 here, because takePool doesn't close an order without a stage.
      if (order.isClosed) return bounty.stages[order.claimed - 1].need;
      // Bought at a tally of 100 and now at 160, the first bounty shows 50 rather than 60.
      return Math.min(caught(player, bounty) - order.from, bounty.stages[bounty.stages.length - 1].need);
    }

    /** The stages that are reached and not yet claimed. */
    function dueStages(player: Player, tab: number): Stage[] {
      const progress = progressOf(player, tab);
      // Without an order the slice keeps all stages, but progress is 0 and each `need` is above
      // that, so the list is empty.
      return BOUNTIES[tab].stages.slice(ordersOf(player)[tab]?.claimed).filter(({ need }) => need <= progress);
    }

    // Marks the due stages as claimed and returns them; handing over their awards is left to the
    // caller.
    function takeStages(player: Player, tab: number, order: Order): Stage[] {
      const due = dueStages(player, tab);
      order.claimed += due.length;
      return due;
    }

    function orderFor(player: Player, tab: number): Order {
      const order = ordersOf(player).at(tab);
      if (!order || order.isClosed) throw new Refusal('请先购买赏金令');
      return order;
    }

    /** Ends the order and pays its pool for all stages reached, claimed or not. Before the first there is nothing. */
    function takePool(player: Player, tab: number, order: Order): Award[] {
      const bounty = BOUNTIES[tab];
      // Has to come before the pool is summed, so that stages just reached count too. On the first
      // bounty with one stage claimed and 20 catches this adds the second: the pool is 3000 + 6000
      // = 9000, and only the second stage's free award comes with it.
      const due = takeStages(player, tab, order);
      if (order.claimed === 0) return [];
      const pool = score(pouredBy(bounty.stages.slice(0, order.claimed)));
      // After the last permitted purchase the order is kept as closed, so the page can show it as
      // done. Otherwise the slot is emptied, which lets `check` accept the next purchase.
      if (isSoldOut(player, bounty)) order.isClosed = true;
      else ordersOf(player)[tab] = null;
      return merged([pool, ...due.map(({ free }) => free)]);
    }

    function claimPool(player: Player, tab: number): Award[] {
      const awards = takePool(player, tab, orderFor(player, tab));
      if (awards.length === 0) throw new Refusal('当前奖池为空，无法领取');
      player.wallet.give(...awards);
      return awards;
    }

    // Closed orders are left out because their `claimed` is still set, and takePool would pay the
    // same pool again.
    mailLeftovers(kit, undefined, player =>
      ordersOf(player).flatMap((order, tab) => (order && !order.isClosed ? takePool(player, tab, order) : [])),
    );

    function isDue(player: Player, tab: number): boolean {
      const order = ordersOf(player)[tab];
      // With all stages claimed no stage is due any more, yet the pool still waits, so this case
      // needs its own test.
      const isComplete = order?.claimed === BOUNTIES[tab].stages.length && !order.isClosed;
      return isComplete || (order !== null && dueStages(player, tab).length > 0);
    }

    function stateOfStage(order: Order | null, index: number, { need }: Stage, progress: number) {
      if (order && index < order.claimed) return ClaimStatus.CLAIMED;
      return order && need <= progress ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED;
    }

    function pageOf(player: Player, tab: number) {
      const bounty = BOUNTIES.at(tab);
      if (!bounty) throw new Refusal(Refusal.INVALID);
      const { stages, pack, fishId } = bounty;
      const order = ordersOf(player)[tab];
      const curId = progressOf(player, tab);
      const maxScore = pouredBy(stages);
      // `curScore` sums claimed stages only, so it can be lower than what takePool would pay. For
      // the first bounty `finalScore` is 60,000 from the pack plus a full pool of 30,000, which
      // makes 90,000.
      return {
        finalScore: pack.awards[0].count + maxScore,
        curScore: order?.isClosed ? 0 : pouredBy(stages.slice(0, order?.claimed ?? 0)),
        maxScore,
        libaoId: pack.id,
        limit: ORDERS_A_RUN,
        bought: mall.bought(player, `${pack.id}`),
        libaoState: Number(!order),
        sjState: order ? (order.isClosed ? ClaimStatus.CLAIMED : ClaimStatus.CLAIMABLE) : ClaimStatus.UNFINISHED,
        curId,
        taskInfo: stages.map((one, index) => ({
          id: one.need,
          state: stateOfStage(order, index, one, curId),
          freeAward: one.free,
          scoreAward: one.poured,
        })),
        fishId,
      };
    }

    kit.mainPage(CmdCode.LRSJL_MAIN_PAGE, { rule: RULE, dots: BOUNTIES.map((_, tab) => player => isDue(player, tab)) });
    kit.onPlayer(
      CmdCode.LRSJL_TASK_PAGE,
      { request: buildProto.CmOneIntParamReq, reply: buildProto.SjlLoongTaskPage },
      ({ player, request, reply }) => reply(pageOf(player, request.param)),
    );
    kit.onPlayer(
      CmdCode.LRSJL_TASK_OPT,
      { request: buildProto.CmOneIntParamReq, reply: buildProto.SjlLoongChallengeAward },
      ({ player, request: { param: tab }, reply }) => {
        const stages = takeStages(player, tab, orderFor(player, tab));
        if (stages.length === 0) throw new Refusal(Refusal.NOT_DUE);
        player.wallet.give(...stages.map(({ free }) => free));
        reply({
          ids: stages.map(({ need }) => need),
          param: pouredBy(stages),
          awards: merged(stages.map(({ free }) => free)),
        });
      },
    );
    kit.claim(CmdCode.LRSJL_SHANG_OPT, claimPool);

    // The order must be bought first, as earlier catches don't count. The default of 10 then
    // reaches one stage on the first tab and two on each of the others.
    kit.cue(
      'catch the bounty’s fish',
      (player, count = 10) => BOUNTIES.forEach(({ fishId }) => tally.add(player, 'catches', count, { kind: fishId })),
      'how many',
    );
  },
);
