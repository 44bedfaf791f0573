import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/** The prices in tickets, by lane. */
const PRICES = [30, 90, 180];
const RUNS_A_DAY = 2;
const CAMPS_ON_THE_WAY = 4;
/** The beans in a burnt camp for each ticket of the price. Four camps make a run worth about 1.5 times its price. */
const SPOILS = [250, 300, 350, 400, 525];

/** Ships full of straw burn the camps along the river. The player then pays for the beans that they have found. */
export const fireShips = feature('fireShips', owner => {
  const kit = seasonKit(owner, 5);
  const { world, onPlayer } = kit;
  const lanesOf = kit.state(() => PRICES.map(() => ({ left: RUNS_A_DAY, found: [] as number[] })), { per: 'day' });

  function laneOf(player: Player, type: number) {
    const [price, lane] = [PRICES[type - 1], lanesOf(player)[type - 1]];
    if (!price || !lane) throw new Refusal(Refusal.INVALID);
    if (lane.left === 0) throw new Refusal('今日次数已用完');
    return { price, lane };
  }

  kit.dot('fireShip', player => lanesOf(player).some(({ left, found }) => left > 0 && found.length === 0));
  kit.page(CmdCode.SEASON_HSLYC_MAIN_PAGE, buildProto.SeasonHslyMainPageRes, player => ({
    libaos: lanesOf(player).map(({ left, found }, index) => ({
      type: index + 1,
      remainTimes: left,
      scores: found,
      buyCost: { id: PropId.TICKET, count: PRICES[index] },
    })),
  }));
  onPlayer(
    CmdCode.SEASON_HSLYC_RUN,
    { request: buildProto.SeasonHslyTypeReq, reply: buildProto.SeasonHslyRunRes },
    ({ player, request: { type }, reply }) => {
      const { price, lane } = laneOf(player, type);
      if (lane.found.length > 0) throw new Refusal('请先购买上次的战果');
      lane.found = Array.from({ length: CAMPS_ON_THE_WAY }, () => world.dice.pick(SPOILS) * price);
      reply({ score: lane.found });
    },
  );
  onPlayer(
    CmdCode.SEASON_HSLYC_BUY,
    { request: buildProto.SeasonHslyTypeReq, reply: buildProto.SeasonHslyBuyRes },
    ({ player, request: { type }, reply }) => {
      const { price, lane } = laneOf(player, type);
      if (lane.found.length === 0) throw new Refusal('请先派出火船');
      const spoils = score(lane.found.reduce((sum, beans) => sum + beans));
      const awards = world.mall.sellFilled(player, { cid: `fireShip${type}`, price }, [spoils]);
      lane.found = [];
      // The run is counted here, since it can only be bought while there are some left.
      lane.left--;
      reply({ awards });
    },
  );

  kit.scenario('fireShips', {
    ...VETERAN,
    season: 5,
    about: 'In a season room, the fire ships wait for the wind',
  });
});
