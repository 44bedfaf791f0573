import { score } from '@game/common/data/props';
import { TableState } from '@game/common/data/seasonPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { beanGainOf, isDoubled } from '../../families/beanPacks';
import { seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/** The packs' prices in tickets, by room. */
const PRICES = [30, 60, 180, 300];
/** The beans in the dishes for each ticket of the price. With the cups, a pack is worth 1.5 times its price. */
const DISHES = [540, 550, 560, 580, 600, 620];
const CUPS = [
  { rate: 2, weight: 60 },
  { rate: 3, weight: 30 },
  { rate: 5, weight: 10 },
];
const DONE = { state: 1 };

const packIdOf = (room: number) => `1702${room}`;

interface Table {
  state: number;
  /** The beans of the dishes. The one that the player has picked is negative. */
  scores: number[];
  rates: number[];
}

/** Each day there is a dish and a cup in four rooms. Together they make the sum that the room's pack pays. */
export const happyForest = feature('happyForest', owner => {
  const kit = seasonKit(owner, 2);
  const { world, onPlayer, state, offer } = kit;
  const tablesOf = state((): Table[] => PRICES.map(price => lay(price)), { per: 'day' });

  function lay(price: number): Table {
    const { dice } = world;
    return {
      state: TableState.LAID,
      scores: dice.shuffled(DISHES).map(beans => beans * price),
      rates: Array.from({ length: 4 }, () => dice.weighted(CUPS).rate),
    };
  }

  function tableOf(player: Player, room: number, expected?: number): Table {
    const table = tablesOf(player).at(room - 1);
    if (room < 1 || !table) throw new Refusal(Refusal.INVALID);
    if (expected !== undefined && table.state !== expected) throw new Refusal('现在不能选择');
    return table;
  }

  /** What the room's pack pays, with the player's own gain. */
  function totalOf(player: Player, room: number): number {
    const { state, scores, rates } = tableOf(player, room);
    if (state < TableState.DRUNK) return 0;
    return Math.round(Math.min(...scores) * Math.min(...rates) * (1 + beanGainOf(world, player, packIdOf(room))));
  }

  function pick(table: Table, from: number[], index: number): void {
    if (!(index in from)) throw new Refusal(Refusal.INVALID);
    from[index] *= -1;
    table.state++;
  }

  PRICES.forEach((price, index) => {
    const room = index + 1;
    offer({
      cid: packIdOf(room),
      name: '快活林礼包',
      price,
      // The award differs from player to player, and goes out in a push of its own.
      awards: [],
      limit: { times: 1, per: 'day' },
      check: player => void tableOf(player, room, TableState.DRUNK),
      onBought(player, purchase) {
        const awards = [score(totalOf(player, room) * (isDoubled(world, player, purchase) ? 2 : 1))];
        tableOf(player, room).state = TableState.BOUGHT;
        player.wallet.give(...awards);
        player.push(CmdCode.SEASON_KHL_LIBAO_PUSH, buildProto.KuaiHuoLinLbPush, { awards });
      },
    });
  });

  const dotsOf = (player: Player) => tablesOf(player).map(({ state }) => Number(state < TableState.DRUNK));
  kit.dot('dishes', player => dotsOf(player).includes(1));
  kit.page(CmdCode.SEASON_KHL_MAIN_PAGE, buildProto.KuaiHuoLinMainPage, player => ({ rpList: dotsOf(player) }));
  onPlayer(
    CmdCode.SEASON_KHL_SECOND_PAGE,
    { request: buildProto.KuaiHuoLinSecondPageReq, reply: buildProto.KuaiHuoLinSecondPageResp },
    ({ player, request: { type }, reply }) =>
      reply({ ...tableOf(player, type), total: totalOf(player, type), lbId: packIdOf(type) }),
  );
  onPlayer(
    CmdCode.SEASON_KHL_DISHES,
    { request: buildProto.KuaiHuoLinDishesReq, reply: buildProto.KuoHuoLinOptResp },
    ({ player, request: { type, index }, reply }) => {
      const table = tableOf(player, type, TableState.LAID);
      pick(table, table.scores, index);
      reply(DONE);
    },
  );
  onPlayer(
    CmdCode.SEASON_KHL_WINE,
    { request: buildProto.KuoHuoLinWineReq, reply: buildProto.KuoHuoLinOptResp },
    ({ player, request: { type, index }, reply }) => {
      const table = tableOf(player, type, TableState.EATEN);
      pick(table, table.rates, index);
      reply(DONE);
    },
  );

  kit.scenario('feast', {
    ...VETERAN,
    season: 2,
    about: 'In a season room, the four tables are laid',
  });
});
