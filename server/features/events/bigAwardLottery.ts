/*
 * Runs a set of cannon lotteries that share one kind of token, one list of goods and one pair of
 * gift packs. The feature declares an activity for each cannon and hands it to `declareLottery`,
 * which registers the page and the draw for it. All of them listen to the same two commands, and
 * the activity type in the request decides which one answers. A draw takes the tokens first, then
 * picks and pays the prizes one by one, and replies with the merged list.
 */
import { CANNON_SKINS, skinIdOf } from '@game/common/data/cannons';
import { voucherFor } from '@game/common/data/gear';
import { LOTTERY_CANNONS } from '@game/common/data/lotteryCannons';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/bigAwardLottery';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Activity } from '../../calendar/Occasion';
import { awardName, itemOf, merged, multiplied } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { brassMissiles, chests, diamonds, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { COMPENSATION, withoutDoubles } from '../../families/wardrobe';
import { feature, type Kit, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const tokens = amountOf(props.TOKEN.id);

const TOKENS_PER_DRAW = 10;
/**
 * The numbers of draws that a request may ask for; the page quotes a price for just these two.
 */
const DRAWS = [1, 10];
const OVER = '该活动已结束!';

/** The cannon's chance per mille. The goods' weights make up the rest. */
const CANNON_WEIGHT = 5;
/**
 * These weights add up to 995, so with the cannon's 5 the pool comes to 1000. A change to one of
 * them needs a change to another, or the chance of 0.5% in the rules text is no longer true.
 */
const GOODS: readonly (Award & { weight: number })[] = [
  { ...goldMissiles(1), weight: 10 },
  { ...score(50_000), weight: 30 },
  { ...silverMissiles(1), weight: 40 },
  { ...diamonds(30), weight: 145 },
  { ...chests(1), weight: 120 },
  { ...brassMissiles(1), weight: 120 },
  { ...score(10_000), weight: 200 },
  { ...lamps(3), weight: 160 },
  { ...locks(5), weight: 170 },
];

/**
 * The tokens match the draws: 10 pay for one, 100 for ten. The next statement takes the packs
 * apart by position, so their order matters.
 */
const PACKS = [
  { cid: 'DJ_31801', name: '海神礼包', price: 30, awards: [tokens(10), score(30_000)] },
  { cid: 'DJ_31802', name: '海神豪华礼包', price: 300, awards: [tokens(100), score(300_000), brassMissiles(2)] },
];
const [packForOne, packForTen] = PACKS.map(({ cid, price, name, awards }) => ({
  liBaoId: cid,
  liBaoPrice: price,
  liBaoName: name,
  liBaoAward: awards,
}));

const rulesOf = (cannon: string) =>
  [
    `1. 每次抽取消耗${TOKENS_PER_DRAW}枚海神令，有机会获得永久炮台${cannon}，概率为${CANNON_WEIGHT / 10}%。`,
    '2. 捕鱼有机会掉落海神令，商城和海神礼包中也有。',
    '3. 获得的炮台以道具形式发放，使用后即可永久装备。',
    `4. 重复获得永久炮台时，自动折算为${COMPENSATION.count}绿钻。`,
    '5. 活动结束后，剩余的海神令可在下次活动中使用。',
  ].join('<br/>');

const hasTokens = (player: Player) => player.wallet.count(props.TOKEN.id) >= TOKENS_PER_DRAW;

/** Three lotteries that run side by side under one icon, each for a cannon. */
export const bigAwardLottery = feature('bigAwardLottery', kit => {
  const lotteries: Activity[] = [];
  for (const cannon of LOTTERY_CANNONS) {
    // On the first pass the list is empty and `runs` is 'turns'; the later lotteries get the type
    // of the first instead, which ties their runs to it.
    const lottery = kit.activity({
      type: cannon.type,
      name: cannon.name,
      runs: lotteries[0]?.type ?? 'turns',
      side: 'right',
      centre: true,
      overText: OVER,
      // The tokens are good for any of the lotteries, so a lottery's own dot and the one they
      // share give the same answer.
      redPoints: player => ({ [`ACT_${cannon.type}`]: hasTokens(player), ACT_318: hasTokens(player) }),
      scenario: { props: [tokens(200)] },
    });
    lotteries.push(lottery);
    declareLottery(kit, lottery, cannon);
  }

  kit.offer(...PACKS);
  // Tied to the first lottery alone, as they run together; a drop for each would multiply the
  // tokens that fish bring.
  kit.drop({ during: lotteries[0], chance: byWorth(0.0005), awards: [tokens(1)] });
  kit.when('oneMore', (answer, player, propId) => {
    // Leaves other props alone, and tokens too as long as one lottery is open for the player.
    if (propId === props.TOKEN.id && !lotteries.some(lottery => lottery.isOpen(player))) answer.obstacle = OVER;
  });

  kit.onPlayer(
    CmdCode.CANNON_SKIN_DRAW_MAIN_PAGE_INFO,
    { reply: buildProto.CannonSkinDrawMainPageInfoResp },
    ({ player: { wallet }, reply }) =>
      reply({
        currentScore: wallet.score,
        currentTicket: wallet.tickets,
        poseidonTokenCount: wallet.count(props.TOKEN.id),
      }),
  );

  kit.scenario('318', {
    ...VETERAN,
    about: 'All three lotteries of cannons, and tokens for twenty draws',
    activities: LOTTERY_CANNONS.map(({ type }) => type),
    props: [tokens(200)],
  });
});

function declareLottery(owner: Kit, lottery: Activity, { kind }: (typeof LOTTERY_CANNONS)[number]): void {
  const name = CANNON_SKINS.find(skin => skin.kind === kind)?.name ?? '';
  const kit = owner.during(lottery);
  const { dice } = kit.world;
  const cannon = voucherFor(skinIdOf(kind));
  const pool = [{ ...cannon, weight: CANNON_WEIGHT }, ...GOODS];
  // The key holds the type, so a sure win in one lottery doesn't carry over to another.
  const luckOf = kit.state(() => ({ isSure: false }), { key: `luck${lottery.type}` });
  const isMeant = ({ actType }: { actType: number }) => actType === lottery.type;

  kit.onPlayer(
    CmdCode.CANNON_SKIN_DRAW_PAGE_INFO,
    {
      request: buildProto.CannonSkinDrawPageInfoReq,
      reply: buildProto.CannonSkinDrawPageInfoResp,
      only: isMeant,
    },
    ({ player, reply }) =>
      reply({
        actLeftMinutes: Math.floor(lottery.secondsLeft(player) / 60),
        oneTimesCost: TOKENS_PER_DRAW,
        tenTimesCost: 10 * TOKENS_PER_DRAW,
        exchangeDiamondCount: COMPENSATION.count,
        prizeList: [
          { itemId: cannon.id, itemName: '永久炮台' },
          ...GOODS.map(prize => ({ itemId: prize.id, itemName: awardName(prize) })),
        ],
        hslLiBao: packForOne,
        hslhhLiBao: packForTen,
        rules: rulesOf(name),
      }),
  );

  function drawOnce(player: Player): Award {
    const luck = luckOf(player);
    // Takes just the id and the count, which leaves the weight out of the award.
    const { id, count } = luck.isSure ? cannon : dice.weighted(pool);
    luck.isSure = false;
    const [won] = withoutDoubles(kit.world, player, [{ id, count }]);
    // Paying inside each draw means that a second cannon in the same batch of ten is checked when
    // the wallet already has the first.
    player.wallet.give(won);
    return won;
  }

  kit.onPlayer(
    CmdCode.CANNON_SKIN_DRAW_DO_DRAW,
    { request: buildProto.CannonSkinDrawDoDrawReq, reply: buildProto.CannonSkinDrawDoDrawResp, only: isMeant },
    ({ player, request: { drawTimes }, reply }) => {
      // Checked before anything is taken, so a request for 3 draws costs no tokens.
      if (!DRAWS.includes(drawTimes)) throw new Refusal(Refusal.INVALID);
      player.wallet.take(...multiplied(tokens(TOKENS_PER_DRAW), drawTimes));
      // The prizes are in the wallet by now; merging only shortens the list that the client shows.
      const won = merged(Array.from({ length: drawTimes }, () => drawOnce(player)));
      reply({ awards: won.map(itemOf) });
    },
  );

  kit.cue(`win the cannon of lottery ${lottery.type}`, player => (luckOf(player).isSure = true));
}
