/*
 * Tests the tour at three levels: the table of places and the arithmetic of a leg by themselves,
 * the client as a player taps through it, and the server alone through a peer. The client tests
 * about driving share onTheWay, which brings a player to the map with a run ready to claim. They
 * judge the map by which names have lost their grey, where the vehicle stands and how many dashes
 * lie on the route.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { TestServer } from '@game/server/testing/TestServer';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { Activity432Config } from './Activity432Data';
import { Activity432Tour } from './Activity432Tour';
import { legBetween } from './route';

it('knows the places of the table, and no others', () => {
  const { getCityInfoByID, getTotalCityInfo } = Activity432Config;
  expect([1, 34].map(getCityInfoByID)).toEqual([
    { id: 1, name: '新疆', placeName: 'xj' },
    { id: 34, name: '北京', placeName: 'bj' },
  ]);
  // The ids 0 and 35 lie just outside the table, and -1 is the nextCity of a finished tour.
  for (const id of [0, -1, 35]) expect(getCityInfoByID(id)).toEqual({ id: -1, name: '', placeName: '' });
  expect(getTotalCityInfo().map(({ id }) => id)).toEqual(Array.from({ length: 34 }, (_, index) => index + 1));
});

// The first leg lays a dash every 0.4 seconds. The second is too short for a single dash and
// therefore takes no time.
it.each([
  [200, 13, 5.2],
  [14, 0, 0],
])('a leg of %i units has %i dashes and takes %d seconds', (length, dashes, seconds) => {
  // The leg runs straight to the right, for which the angle is -90.
  const { points, ...leg } = legBetween({ x: 10, y: 10 }, { x: 10 + length, y: 10 });
  expect([points.length, leg.seconds, leg.angle]).toEqual([dashes, expect.closeTo(seconds), -90]);
  // The last dash lies on the stop itself.
  if (dashes > 0) expect(points.at(-1)).toEqual({ x: 10 + length, y: 10 });
});

describe('the tour', () => {
  const awardsShown = () => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER);

  async function onTheWay() {
    const game = await startInHall({ scenario: '432' });
    await game.cue('earn experience for the tour', 3);
    await game.until('立即参与');
    await game.tap('act432AD/close');
    await game.open(ViewConstantVals.ACTIVITY_432);
    await game.tap('环游神州');
    await game.tap('云南');
    // Choosing the starting place pays awards too. Their view is closed here, so that an award
    // view seen later can only come from the run.
    await game.until(awardsShown);
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.step(1000);
    const tour = game.get(Activity432Tour);
    // Reads the flag that colourName clears, so a name counts as coloured once the vehicle has
    // been there.
    const coloured = () =>
      tour.mapNames.children.filter(name => !name.component(Button).autoGrey).map(({ name }) => name);
    return { game, tour, coloured };
  }

  it('begins with the choice of a vehicle, and opens at once from then on', async () => {
    const game = await startInHall({ scenario: '432' });
    await game.tap(await game.until('立即参与'));
    await game.tap(await game.until('骑行'));
    await game.until('环游神州');
    await game.tap('hub/close');
    await game.tap('entrance432');
    await game.until('环游神州');
    // The second entry finds a vehicle already chosen, so the view for choosing one must not come
    // up.
    expect(game.find('act432SelectGoType')).toBeUndefined();
    await expectSettled(game);
  });

  it('drives from place to place, colours their names and then pays', async () => {
    const { game, tour, coloured } = await onTheWay();
    expect(coloured()).toEqual(['yn']);
    await game.tap('出发');
    await game.step(500);
    // Half a second into the drive the mask still blocks the page and nothing has been paid.
    expect([tour.mask.active, awardsShown()]).toEqual([true, null]);
    // The run covers three legs, hence the long limit.
    await game.until(awardsShown, 30_000);
    // Sorted because the names come in the order of the nodes and not of the route.
    expect(coloured().toSorted()).toEqual(['gd', 'gx', 'hn1', 'yn']);
    expect(game.texts('curCity')).toEqual(['广东']);
    await expectSettled(game);
  });

  // Leaving the tab cuts the drive short while isRouteDrawn is false. Coming back asks for the
  // page again, and its reply has to draw the whole route.
  it('pays a drive that the player turns away from, and shows the whole way afterwards', async () => {
    const { game, tour, coloured } = await onTheWay();
    await game.tap('出发');
    await game.step(500);
    await game.tap('旅行礼包');
    await game.until(awardsShown);
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.tap('环游神州');
    await game.quiet();
    expect(coloured().toSorted()).toEqual(['gd', 'gx', 'hn1', 'yn']);
    // The count covers all three legs. Dashes left over from the broken drive would raise it.
    expect(tour.lineNode.children).toHaveLength(10);
    const stop = tour.car.position;
    // Three more seconds show that nothing of the broken drive still moves the vehicle.
    await game.step(3000);
    expect(tour.car.position).toEqual(stop);
    await expectSettled(game);
  });

  it('shows the map as it is after a lost reply', async () => {
    const { game, coloured } = await onTheWay();
    // The server makes the run but its reply never arrives, so the client learns of the new places
    // only from the refresh.
    game.world.faults.add({ kind: 'mute', command: CmdCode.LFT_RUN_AWARD });
    await game.tap('出发');
    await game.step(12_000);
    // The start and the three places of the run, though no drive was shown.
    expect(coloured()).toHaveLength(4);
    await expectSettled(game);
  });
});

it('leads through all places to the last, and makes up for the luxury gifts of those passed', () => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: [432] } });
  const peer = server.guest();
  const setOut = (params: number) => peer.send(CmdCode.LFT_OPT, buildProto.LeFanTianOptReq, { opt: 2, params });
  // Place 34 is the last one, so no tour can begin there.
  expect(setOut(34).refusal().msg).toBe('不能从该地出发');
  setOut(17);
  server.game.world.tally.add(peer.player, 'activity432.exp', 5000);
  // With this much experience seven runs are enough to reach the end.
  for (let run = 0; run < 7; run++) peer.send(CmdCode.LFT_RUN_AWARD);
  const places = peer.takeAll(CmdCode.LFT_RUN_AWARD, buildProto.LeFanTianRunRes).flatMap(({ runCity }) => runCity);
  // The start is not among the places of the runs: 33 of them and place 17 make all 34, none
  // visited twice.
  expect([places.length, new Set([17, ...places]).size, places.at(-1)]).toEqual([33, 34, 34]);

  const { cityAward, libaoId } = peer
    .send(CmdCode.LFT_TOKEN_PAGE)
    .take(CmdCode.LFT_TOKEN_PAGE, buildProto.LeFanTianTokenPage);
  const { awards } = peer
    .send(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeReq, { cid: `${libaoId}`, exchangeCount: 1 })
    .take(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeResp);
  const missed = cityAward.flatMap(({ superAward }) => superAward?.awards ?? []);
  for (const { id } of missed) {
    // Several places can give the same item, so their counts are added up: gifts of 2 and 3 make
    // at least 5 owed. The pack may bring more than that.
    const owed = missed.filter(award => award.id === id).reduce((sum, { count }) => sum + count, 0);
    expect(awards.find(award => award.id === id)?.count).toBeGreaterThanOrEqual(owed);
  }
});
