/*
 * Plays the province war from the entrance panel to attacks, orders, gifts and rankings. The tests
 * tap the views like a player, while cues, pushes, wallet changes and faults supply what happens
 * elsewhere. Each one starts its own room through war(), then opens the map, or goes through the
 * choice of a camp where none is joined yet. They check the texts on show as well as the wallet
 * and the requests sent, so that a view that looks right but sends twice still fails.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { WarMove } from '@game/common/data/provinces';
import { props } from '@game/common/props/provinceWar';
import { buildProto, CmdCode } from '@game/common/proto';
import { Label, RichText } from '@game/engine';
import { SEASON_ROOMS } from '@game/server/families/season';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { moveRequest } from './provinceMoves';
import { Season5PreCityStateEnum, Season5PreMapEnum } from './Season5PreData';
import { Season5PreMapItem } from './Season5PreMapItem';

const PANEL = 'provinceWarEntrance/big';

/**
 * Waits for the panel but doesn't open it, so that a test can change the wallet or choose a camp
 * first. The troops are counted anew at each call, never remembered.
 */
async function war(scenario = 'provinceWar') {
  const { game } = await startRoom({ scenario, kind: SEASON_ROOMS[0] });
  await game.until(PANEL);
  const troops = () => game.player.wallet.count(props.TROOPS.id);
  async function openMap() {
    await game.tap(PANEL);
    await game.until('我方');
  }
  return { game, troops, openMap };
}

it('leads from the choice of a camp to the conquest of a province', async () => {
  const { game, troops } = await war('season1005');
  expect(game.texts(PANEL)).toContain('未开启');
  expect(game.find('provinceWarEntrance/redPoint')).toBeDefined();
  await game.tap(PANEL);
  await game.until('season5SelectCamp');
  await game.tap('加入阵营');
  // Joining with no shield chosen must end in this hint, as the view's camp is still 0.
  await game.until('请先选择一个阵营');
  await game.tap('确定');
  await game.step(1000);
  await game.tap('shields/shu');
  await game.tap('加入阵营');
  await game.until('season5preMain');
  await game.until('我方');
  expect(game.texts(PANEL)).toContain('二州');
  expect(game.find('provinceWarEntrance/redPoint')).toBeUndefined();

  // The slider offers 1000 of these 1200, and the attack sends what it shows, which leaves the 200
  // checked below.
  game.player.wallet.give({ id: props.TROOPS.id, count: 1200 });
  await game.tap('cityMap/荆州');
  await game.until(() => game.texts('curCity').includes('荆州'));
  await game.tap('进攻');
  await game.until('season5CityInfo');
  expect(game.get('countSlider').component(SlidePlus).DisplayProgress).toBe(1000);
  await game.tap('出兵进攻');
  await closeAwards(game);
  // One conquest takes the panel from two provinces to three.
  await game.until(() => game.texts(PANEL).includes('三州'));
  expect(troops()).toBe(200);
  // The view that was opened to attack now offers defence, since the province has changed hands
  // under it.
  expect(game.texts('season5CityInfo')).toContain('防守');
  await game.tap('知道了');
  PopLayerManger.closeAllPopView();
  await game.step(1000);
  expect(game.texts()).not.toContain('知道了');
  await expectSettled(game);
});

it('leads on a player who joined a camp without hearing of it', async () => {
  const { game } = await war('season1005');
  await game.tap(PANEL);
  await game.until('season5SelectCamp');
  await game.tap('shields/shu');
  // Mutes the answer alone: the server still records the camp, as the panel shows two provinces
  // afterwards.
  game.world.faults.add({ kind: 'mute', command: CmdCode.SEASON_JZFYQ_CAMP_CHOOSE });
  await game.tap('加入阵营');
  // The view asks for the panel's page only after its own request has given up, hence the long
  // wait.
  await game.until(() => game.texts(PANEL).includes('二州'), 15_000);
  // No shield is tapped again: the view has stayed open with its choice, and this second answer
  // leads on to the main view.
  await game.tap('加入阵营');
  await game.until('season5preMain');
});

it('keeps the troops that were chosen while others fight there too, and pushes one camp back', async () => {
  const { game, openMap } = await war();
  await openMap();
  for (const _ of [1, 2]) await game.cue('send an enemy against the capital');
  await game.tap('actions/defence');
  await game.until('season5CityInfo');
  const slider = game.get('countSlider').component(SlidePlus);
  expect(slider.DisplayProgress).toBe(800);
  slider.SlideProgressValue(100);
  // Another attack refreshes the open view. The maximum stands at 1200 afterwards, but the 100 set
  // by hand must not jump back to a proposal such as the 800 above.
  await game.cue('send an enemy against the capital');
  await game.step(100);
  expect([slider.maxValue, slider.DisplayProgress]).toEqual([1200, 100]);

  await game.tap('加固城墙');
  await game.tap('筑城');
  // Walls can't be built while enemies attack, so the view has to say so instead of building.
  await game.until('敌方势力正在攻城，无法筑城！');
  await game.tap('确定');
  await game.tap('tagList/tab0');
  await game.tap('season5CityInfo/actions/defence');
  await closeAwards(game);
  // The brackets belong to the tags around the number. They keep a value such as 100 from passing
  // for 0.
  await game.until(() => game.get('bar1/progress').component(RichText).string.includes('>0<'));

  // The next enemy is the second of the list, and the one to push back.
  await game.push(CmdCode.SEASON_JZFYQ_PROGRESS_CHANGE, buildProto.SeasonJiuZhouProgressResp, {
    placeId: 5,
    progressInfo: [{ i1: 1 }, { i1: 2 }, { i1: 3, i2: 300 }],
  });
  // The 300 is the i2 of the pushed entry whose i1 is 3, and it replaces what the slider showed
  // before.
  await game.until(() => slider.DisplayProgress === 300);
  expect(game.find('p2/light2')).toBeDefined();
  await expectSettled(game);
});

it('sends troops to the province that was chosen last, though its page is still to come', async () => {
  const { game, openMap } = await war();
  await openMap();
  // Set after the map has opened, so that only the page of the next province is slow.
  game.network.latencyMs = 400;
  await game.tap('cityMap/青州');
  // At 200 ms the page, with its 400 ms of latency, can't have arrived, so the view for the troops
  // opens ahead of it.
  await game.step(200);
  await game.tap('actions/defence');
  await game.until('season5CityInfo');
  expect(game.texts('season5CityInfo')).toContain('青州');
  await game.step(1000);
  await game.tap('出兵进攻');
  // The list holds one entry, which proves both the right province and a single request.
  expect(game.sent(CmdCode.SEASON_JZFYQ_OPT, buildProto.SeasonJiuZhouOptReq).map(({ placeId }) => placeId)).toEqual([
    Season5PreMapEnum.QINGZHOU,
  ]);
});

it('stays with the province that it opened on, though the camp has come further elsewhere', async () => {
  const { game, openMap } = await war();
  await openMap();
  const [shown] = game.texts('curCity');
  const { cmd, body } = moveRequest(WarMove.ATTACK, Season5PreMapEnum.QINGZHOU, 300);
  // Sent past the views, so the open map has no part in this attack and can learn of it only from
  // the pages that follow.
  WebSocketUtil.sendGameMsg(cmd, body);
  noteGain();
  await game.step(3000);
  expect(game.texts('curCity')).toEqual([shown]);
  // Shows that fresh pages did arrive. Without this, an unchanged title could simply mean that
  // nothing was refreshed.
  expect(game.received(CmdCode.SEASON_JZFYQ_MAIN_PAGE).length).toBeGreaterThan(2);
});

it('shows at once whose a province is that others have conquered', async () => {
  const { game, openMap } = await war();
  await openMap();
  // Looks the province up at each call, so the second check sees the owner after the attacks.
  const owner = () => game.get('cityMap/冀州').component(Season5PreMapItem).Camp;
  expect(owner()).toBe(Season5PreCityStateEnum.WEI);
  for (let blows = 0; blows < 5; blows++) await game.cue('send an enemy against the capital');
  // Read straight after the last attack, with no wait in between: the new owner has to be on the
  // map already.
  expect(owner()).toBe(Season5PreCityStateEnum.SHU);
});

it('sends out the troops that fish drop under the open view', async () => {
  const { game, troops, openMap } = await war();
  // Starts from none, so that whatever the slider shows later comes from the drop.
  game.player.wallet.take({ id: props.TROOPS.id, count: troops() });
  await openMap();
  await game.tap('cityMap/青州');
  await game.until(() => game.texts('curCity').includes('青州'));
  await game.tap('进攻');
  await game.until('season5CityInfo');
  game.player.wallet.give({ id: props.TROOPS.id, count: 40 });
  // Goes out after the wallet has its 40, so that the view finds them when it looks.
  await game.push(CmdCode.GAMESERVER_PROPDROP);
  await game.until(() => game.get('countSlider').component(SlidePlus).DisplayProgress === 40);
  await game.tap('出兵进攻');
  await game.until(() => troops() === 0);
});

it('catches up after an attack whose reply was lost, and sends no troops twice', async () => {
  const { game, troops, openMap } = await war();
  await openMap();
  await game.tap('cityMap/青州');
  await game.until(() => game.texts('curCity').includes('青州'));
  await game.tap('进攻');
  await game.until('season5CityInfo');
  game.get('countSlider').component(SlidePlus).SlideProgressValue(300);
  game.world.faults.add({ kind: 'mute', command: CmdCode.SEASON_JZFYQ_OPT });
  await game.tap('出兵进攻');
  await game.until(() => game.get('ownBar/progress').component(RichText).string.includes('>300<'), 15_000);
  // 2700 left after one attack of 300 means a start of 3000. A repeated request would leave 2400
  // and count 2.
  expect([troops(), game.sent(CmdCode.SEASON_JZFYQ_OPT).length]).toEqual([2700, 1]);
  await expectSettled(game);
});

it('acts only within reach, and shows an army order until it has run out', async () => {
  const { game, openMap } = await war();
  await openMap();
  await game.tap('cityMap/交州');
  await game.until(() => game.texts('curCity').includes('交州'));
  await game.tap('发布军令');
  await game.until('不能进攻非势力范围接壤的州');
  await game.tap('确定');
  // The client turns the order down by itself: nothing has gone to the server for a province out
  // of reach.
  expect(game.sent(CmdCode.SEASON_JZFYQ_OPT)).toEqual([]);

  await game.tap('cityMap/青州');
  await game.until(() => game.texts('curCity').includes('青州'));
  await game.step(1000);
  await game.tap('发布军令');
  await game.until('4/1');
  expect(game.texts('orders')).toContain('00:59:59');
  await game.until(() => game.texts('barrage').some(text => text.includes(game.player.record.nickname)), 60_000);
  await expectSettled(game);
});

it('stays on the tab that was chosen last, though the page of the one before comes later', async () => {
  const { game, openMap } = await war();
  await openMap();
  game.network.latencyMs = 400;
  await game.tap('礼包');
  // The ranking is chosen after 200 ms, while the page of the gifts is still under way.
  await game.step(200);
  await game.tap('排行');
  await game.until('未上榜');
  // Gives the late page time to arrive. It must not disturb the tabs, and the gifts have to open
  // normally afterwards.
  await game.step(1000);
  await game.tap('礼包');
  await game.until('乡勇礼包');
});

it('ranks the players who have fought, and counts the packs that are left', async () => {
  const { game, troops, openMap } = await war();
  await openMap();
  // Taken before the purchase, so the check holds whatever stock the scenario begins with.
  const before = troops();
  await game.tap('礼包');
  await game.tap('gift0/price');
  await game.tap('pay');
  await closeAwards(game);
  await game.until(() => game.texts('gift0/times').includes('2'));
  expect(troops()).toBe(before + 300);

  await game.tap('排行');
  await game.until('未上榜');
  await game.tap('camp2');
  await game.until('加入该阵营的玩家才能参与此排行');
  await game.tap('九州');
  await game.tap('功勋榜');
  await game.until('州牧');
  await game.push(CmdCode.SEASON_JZFYQ_RANK_PAGE, buildProto.SeasonRankPageRes, {
    params: 5,
    myRank: { rank: -2, nickname: '我' },
  });
  // A page with a rank of -2 removes the player's own row; the next tab has to bring it back, with
  // the text for players without a rank.
  expect(game.find('own/myRank')).toBeUndefined();
  await game.tap('season5MoreRank/tagList/tab1');
  await game.until(() => game.find('own/myRank/lv')?.component(Label).string === '未上榜');
});
