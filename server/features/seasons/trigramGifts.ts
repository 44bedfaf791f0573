/*
 * Sells three packs whose beans are decided by chance before the purchase. A player has a board
 * for each pack and day, which goes through a fixed cycle: a turn spends a draw and stores its
 * result, and buying pays the result out and clears it for the next turn. The dot, the pages and
 * the commands all work from these boards, so canDraw() and stateOf() must agree on when a turn is
 * open.
 */
import { score } from '@game/common/data/props';
import { Season3BaGuaStateEnum as GiftState } from '@game/common/data/seasonPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const DRAWS_A_DAY = 2;

/** The beans for each ticket of the price. With the multiples, a pack is worth 1.5 times its price. */
const BASES = [1070, 1080, 1090, 1100, 1150];
const FIRST_RATES = [1, 1.1, 1.2, 1.3, 1.5];
const SECOND_RATES = [1, 1.1, 1.2, 1.3, 1.4];

/** The packs by tab. */
const GIFTS = [60, 180, 300].map((price, index) => ({
  price,
  libaoId: `1703${index + 1}`,
  wheels: { showScores: BASES.map(beans => beans * price), showRates1: FIRST_RATES, showRates2: SECOND_RATES },
}));

const RULE = [
  '1. 每个卦盘每日可转动2次，依次转出基础幸运豆和两个倍数。',
  '2. 三者相乘即为礼包总额，使用点券购买即可获得。',
  '3. 购买后才能再次转动。每日0点次数重置，未购买的结果作废。',
].join('<br/>');

interface Drawn {
  score: number;
  rate1: number;
  rate2: number;
  total: number;
  libaoId: string;
}

/** Three wheels of trigrams decide how much a pack pays. */
export const trigramGifts = feature('trigramGifts', owner => {
  const kit = seasonKit(owner, 3);
  const { world, onPlayer, offer } = kit;
  // The boards follow the order of GIFTS, since one index looks up both. A result that wasn't
  // bought is dropped with its day.
  const boardsOf = kit.state(() => GIFTS.map(() => ({ left: DRAWS_A_DAY, res: null as Drawn | null })), { per: 'day' });
  const canDraw = (player: Player) => boardsOf(player).map(({ left, res }) => Number(left > 0 && !res));

  function boardOf(player: Player, type: number) {
    // The client counts packs from 1, so type 0 or 4 finds nothing and is refused.
    const [gift, board] = [GIFTS[type - 1], boardsOf(player)[type - 1]];
    if (!gift || !board) throw new Refusal(Refusal.INVALID);
    return { gift, board };
  }

  function turn({ wheels, libaoId }: (typeof GIFTS)[number]): Drawn {
    const { dice } = world;
    const [base, rate1, rate2] = [wheels.showScores, wheels.showRates1, wheels.showRates2].map(wheel =>
      dice.pick(wheel),
    );
    // In the pack for 60 tickets, a base of 64,800 with rates of 1.1 and 1.2 gives 85,536.
    // Rounding keeps the total whole despite the fractional rates.
    return { score: base, rate1, rate2, total: Math.round(base * rate1 * rate2), libaoId };
  }

  function stateOf({ left, res }: ReturnType<typeof boardsOf>[number]): number {
    // The stored result is checked first: after the day's second turn no draws are left, but the
    // pack can still be bought.
    if (res) return GiftState.BUY;
    return left > 0 ? GiftState.UN_CHOUJIANG : GiftState.FINISH;
  }

  // The catalogue needs these packs only for their price.
  for (const { libaoId: cid, price } of GIFTS) {
    // The awards stay empty because the beans are known only after a turn; the purchase fills them
    // in.
    offer({
      cid,
      name: '八卦礼包',
      price,
      awards: [],
      hasOwnCommand: true,
    });
  }

  kit.dot('bagua', player => canDraw(player).includes(1));
  kit.page(CmdCode.SEASON_BAGUA_MAIN_PAGE, buildProto.BaGuaMainPage, player => ({
    rpList: canDraw(player),
    rule: RULE,
  }));
  onPlayer(
    CmdCode.SEASON_BAGUA_SECOND_PAGE,
    { request: buildProto.BaGuaSecondPageReq, reply: buildProto.BaGuaSecondPageResp },
    ({ player, request, reply }) => {
      const { gift, board } = boardOf(player, request.type);
      reply({ ...gift.wheels, state: stateOf(board), times: board.left, res: board.res ?? undefined });
    },
  );
  onPlayer(
    CmdCode.SEASON_BAGUA_LOTTERY,
    { request: buildProto.BaGuaLotteryReq, reply: buildProto.BaGuaLotteryResp },
    ({ player, request, reply }) => {
      const { gift, board } = boardOf(player, request.type);
      // Also refuses while a result waits to be bought, since another turn would overwrite it.
      if (stateOf(board) !== GiftState.UN_CHOUJIANG) throw new Refusal('现在不能转动');
      board.left--;
      board.res = turn(gift);
      reply({ times: board.left, res: board.res });
    },
  );
  onPlayer(
    CmdCode.SEASON_BAGUA_BUY,
    { request: buildProto.BaGuaBuyReq, reply: buildProto.BaGuaBuyResp },
    ({ player, request, reply }) => {
      const { gift, board } = boardOf(player, request.type);
      if (!board.res) throw new Refusal('请先转动卦盘');
      const pack = { cid: gift.libaoId, price: gift.price };
      const awards = world.mall.sellFilled(player, pack, [score(board.res.total)]);
      // Cleared only after the sale, so a sale that throws leaves the result to be bought later.
      board.res = null;
      reply({ awards });
    },
  );

  kit.scenario('trigrams', {
    ...VETERAN,
    season: 3,
    about: 'In a season room, the wheels wait to be turned',
  });
});
