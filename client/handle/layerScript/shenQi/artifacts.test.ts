/*
 * Plays the artifact features through a running game: views are opened and tapped, and the results
 * are read from texts, nodes, sent messages and the player's wallet. Two table tests at the top
 * check pure functions without a game. The others each start their own game, so no progress passes
 * from one to the next. Within a test the order matters, because a tip or info panel has to go
 * before the next press, and a balance has to be read before the sale it measures.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { Upgrade } from '@game/common/data/artifacts';
import { CANNON_SKINS, skinIdOf } from '@game/common/data/cannons';
import { wingIdOf, WINGS } from '@game/common/data/wings';
import { props } from '@game/common/props/artifacts';
import { buildProto, CmdCode } from '@game/common/proto';
import { grant, mostStarsOf, setStar } from '@game/server/families/wardrobe';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import type { Game } from '@game/tests/harness/Game';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { CombatPowerView } from '../CombatPower/CombatPowerView';
import { SQDATA } from './ShenQiConstanvals';
import { bonusColumns, ShenQiListCell } from './ShenQiListCell';
import { ShenQiMoonView } from './ShenQiMoonView';
import { resultOf } from './ShenQiRightView';

/**
 * A function rather than a shared game, so that each caller gets a fresh one in the artifacts
 * scenario.
 */
const start = () => startInHall({ scenario: 'artifacts' });
const cellsOf = (game: Game) => game.get('ShenQiListView').getComponentsInChildren(ShenQiListCell);

/**
 * Steps the game on after the tap, so that what the touch has set off can appear before the next
 * line looks for it.
 */
async function press(game: Game, target: string) {
  await game.tap(target);
  await game.step(700);
}

// The first text has exactly three lines and keeps them all, losing only its colour tags. In the
// second, a fourth line turns into dots among the names and its amount is dropped.
it.each([
  ['甲<color=#fff>+1%</c>\n乙+2.5%\n丙+3%', ['甲\n乙\n丙', '+1%\n+2.5%\n+3%']],
  ['甲+1%\n乙+2%\n丙+3%\n丁+4%', ['甲\n乙\n丙\n......', '+1%\n+2%\n+3%']],
])('splits %j into names and amounts', (text, columns) => {
  expect(bonusColumns(text)).toEqual(columns);
});

// Types 0, 1 and 2 are a star, a level and an activation. The last row changes neither number and
// isn't an activation, so nothing is announced.
it.each([
  [
    { propId: 0, nowStars: 1, nowLevel: 1 },
    { type: 0, star: 1 },
  ],
  [
    { propId: 7, nowStars: 0, nowLevel: 2 },
    { type: 1, lastLv: 1, currentLv: 2 },
  ],
  [
    { propId: -1, nowStars: 0, nowLevel: 1 },
    { type: 2, star: 0 },
  ],
  [{ propId: 7, nowStars: 0, nowLevel: 1 }, null],
])('announces the upgrade %o as %o', (reply, result) => {
  // Fields left out of the page take their protobuf default, so currStar is 0 and only a nowStars
  // other than 0 counts as a new star.
  expect(resultOf(buildProto.ShenQiPageResp.create({ currLevel: 1 }), reply)).toEqual(result);
});

// The view button of a dormant artifact only brings a message, while its icon activates it. The
// same cell is checked afterwards, which shows that it was redrawn in place. After the change of
// tab the cells are looked up anew, and the third one tells how long it lasts.
it('activates a ready artifact from the list, and refuses to show a dormant one', async () => {
  const game = await start();
  expect(Object.keys(SQDATA.baseInfo)).toHaveLength(10);
  await game.open(Views.SHENQILISTVIEW);
  await game.until('点击激活');
  const [staff] = cellsOf(game);
  await game.tap(staff.node.get('chakanBtn'));
  await game.until('该神器暂未激活');
  await game.tap(staff.node.get('iconBg'));
  await game.until('activated');
  await press(game, 'ShenQiTipsView');
  expect(staff.activityTips.active).toBe(false);
  await press(game, '凡界');
  await game.tap(cellsOf(game)[2].node.get('iconBg'));
  await game.until('7天0时后过期');
  await expectSettled(game);
});

// One upgrade reply is swallowed, so no tip can be waited for. The test watches the mark on the
// cell instead, with a long limit.
it('shows an artifact as active although the reply to its activation was lost', async () => {
  const game = await start();
  await game.open(Views.SHENQILISTVIEW);
  await game.until('点击激活');
  const [staff] = cellsOf(game);
  game.world.faults.add({ kind: 'mute', command: CmdCode.SHEN_QI_UPGRADE, times: 1 });
  await game.tap(staff.node.get('iconBg'));
  await game.until(() => !staff.activityTips.active, 15_000);
  await expectSettled(game);
});

// The button is shown only when something can be activated, so the test waits for it before
// tapping, and then for the node that takes over.
it('activates an artifact from the view of the combat power', async () => {
  const game = await start();
  const [view] = (await game.open(Views.COMBATPOWERVIEW)).getComponentsInChildren(CombatPowerView);
  await game.until(() => view.p_activityBtnNode.activeInHierarchy);
  await game.tap(view.p_activityBtnNode);
  await game.until(() => view.p_yjhNode.activeInHierarchy);
});

// At full stars and level, refreshRightInfo hides the buttons and the slots, so none of the three
// names may be found.
it('offers nothing more for an artifact that has every star and level', async () => {
  const game = await start();
  await game.cue('raise an artifact to the top', 3);
  await game.open(Views.SHENQIMAINVIEW, 3);
  await game.until('神器灵力已满');
  expect(['strengthen', 'upStar', 'prop0'].filter(name => game.find(name))).toEqual([]);
});

// Artifact 8 is activated and then counts as full, so the view offers no button. The second
// upgrade is therefore sent straight to the server, which has to refuse it by itself: the count of
// stones must stay the same.
it('lets nobody feed an artifact that is only lent, since all of it would be lost', async () => {
  const game = await start();
  const upgrade = (propId: number) =>
    WebSocketUtil.sendLoginMsg(
      CmdCode.SHEN_QI_UPGRADE,
      buildProto.ShenQiUpgradeReq.encode(buildProto.ShenQiUpgradeReq.create({ sqId: 8, propId })),
    );
  upgrade(Upgrade.activate);
  await game.quiet();
  await game.open(Views.SHENQIMAINVIEW, 8);
  await game.until('神器灵力已满');
  expect(['strengthen', 'upStar', 'prop0'].filter(name => game.find(name))).toEqual([]);
  const stones = game.player.wallet.count(props.FINE_STONE.id);
  upgrade(props.FINE_STONE.id);
  await game.quiet();
  expect(game.player.wallet.count(props.FINE_STONE.id)).toBe(stones);
});

// Pressing before a stone is picked only brings the hint. The first pick opens the info panel,
// which is removed so that the button can be pressed. The stone lifts level 9 to 10, the top,
// where the star becomes available. After the star the slot reads 60 without a needed count, since
// the artifact is below its top level again.
it('feeds an artifact to its top level, gives it a star, and shows bought stones', async () => {
  const game = await start();
  await game.open(Views.SHENQIMAINVIEW, 3);
  await press(game, '强化');
  expect(game.texts()).toContain('请选择经验道具');
  await press(game, 'prop1');
  game.get('ItemInfo').destroy();
  await press(game, '强化');
  expect(game.texts('ShenQiTipsView')).toEqual(expect.arrayContaining(['9', '10']));
  await press(game, 'ShenQiTipsView');
  await press(game, '升星');
  expect(game.find('starred')).toBeTruthy();
  await press(game, 'ShenQiTipsView');
  expect(game.texts('prop0')).toEqual(['60']);

  // The gift view lies over the panel while the pack is bought. Once it is closed, the slot must
  // have gone from 60 to 70 without the panel being reopened.
  await press(game, '神器礼包');
  await press(game, 'pack0/buyBtnB');
  await press(game, 'pay');
  await game.until(() => game.texts('pack0').join().includes('今日剩余2次'));
  PopLayerManger.closeView(Views.SHENQIGIFTVIEW);
  await game.until(() => game.texts('prop0')[0] === '70');
  await expectSettled(game);
});

// The third stone gives more than the top level can take. After the star, the progress label shows
// what remains of it: 50 of the 60 needed for the next level.
it('turns what an artifact has learned beyond its top level into levels of the next star', async () => {
  const game = await start();
  await game.open(Views.SHENQIMAINVIEW, 3);
  await press(game, 'prop2');
  game.get('ItemInfo').destroy();
  await press(game, '强化');
  await press(game, 'ShenQiTipsView');
  await press(game, '升星');
  await press(game, 'ShenQiTipsView');
  await game.until('50/60');
});

// With gift tickets switched off, the purchase goes through without the pay button that the other
// tests press. The host is installed and the SDK reset in a hook handed to the start, and the
// count left for today falls to 2.
it('counts a pack of stones that is paid with money', async () => {
  const before = () => {
    StandInHost.install({});
    MySdk.reset();
  };
  const game = await startInHall({ scenario: { ...VETERAN, config: { feature_isShowGiftTicket: 0 } }, before });
  await game.open(Views.SHENQIGIFTVIEW);
  await game.until('原价:4');
  await game.tap('pack0/buyBtnB');
  await closeAwards(game);
  await game.until(() => game.texts('pack0').join().includes('今日剩余2次'));
  await expectSettled(game);
});

// Yellow lines are reached bonuses and the grey third one isn't. Entry 3 of the list must stand
// for CANNON_SKINS[3]: the first page request sent afterwards has to carry its skin id.
it('lists the cannons of a moon artifact, and lights the bonuses that their stars reach', async () => {
  const game = await start();
  await game.open(Views.SHENQIMOONVIEW, 9);
  await press(game, '展开');
  const colours = game.get('buffMax/lines/view/content').children.map(line => line.get('text').color);
  expect(colours.slice(0, 3)).toEqual([0xffff4c, 0xffff4c, 0xafa498]);
  await game.tap(game.get(ShenQiMoonView).cannonList.getItemByListId(3)!);
  await game.tap('炮台升星');
  await game.until('wingMainView');
  await game.quiet();
  const [{ id }] = game.sent(CmdCode.CANNON_WING_UPGRADE_PAGE, buildProto.CannonWingIdReq);
  expect(id).toBe(skinIdOf(CANNON_SKINS[3].kind));
});

// Everything is granted at its most stars before the view opens. Gathering the colours into a set
// checks every line at once, and an empty list would fail as well.
it.each([
  [9, CANNON_SKINS.map(({ kind }) => skinIdOf(kind))],
  [10, WINGS.map(({ kind }) => wingIdOf(kind))],
])('gives every bonus of artifact %i to a player who has all that counts for it', async (sqId, ids) => {
  const game = await start();
  for (const id of ids) {
    grant(game.world, game.player, id);
    setStar(game.player, id, mostStarsOf(id));
  }
  await game.open(Views.SHENQIMOONVIEW, sqId);
  await press(game, '展开');
  const colours = game.get('buffMax/lines/view/content').children.map(line => line.get('text').color);
  expect(new Set(colours)).toEqual(new Set([0xffff4c]));
});

// The badge shows 1440, which is 4% of 36,000. Its detail leads to the list, where a second
// artifact is activated; back in the detail the amount must be 2160, or 6%, without the detail
// being reopened.
it('tells in the detail of a bonus what an artifact adds that the player has just raised', async () => {
  const game = await start();
  await game.open(Views.BANKRUPTCYVIEW, { liBaoId: 'DJ_104', price: 3, items: [{ id: -1, count: 36_000 }] });
  await game.until('+1440');
  await press(game, '+1440');
  await press(game, '提升');
  await game.until('点击激活');
  await game.tap(cellsOf(game)[1].node.get('iconBg'));
  await game.until('activated');
  await press(game, 'ShenQiTipsView');
  PopLayerManger.closeView(Views.SHENQILISTVIEW);
  await game.until('*2160');
});

// The score is read once the badge is visible and before paying, so the difference is the sale
// alone: 36,000 + 1440 = 37,440.
it('pays for a pack what its badge has promised', async () => {
  const game = await start();
  await game.open(Views.BANKRUPTCYVIEW, { liBaoId: 'DJ_104', price: 3, items: [{ id: -1, count: 36_000 }] });
  await game.until('+1440');
  const before = game.player.wallet.score;
  GameUtil.buyTicketPackage('DJ_104', '');
  await game.until('pay');
  await game.tap('pay');
  await game.until('月轮加成');
  expect(game.player.wallet.score - before).toBe(36_000 + 1440);
  await expectSettled(game);
});

// Doubling applies to the pack and not to the artifact bonus: 2 × 36,000 + 1440 = 73,440. A touch
// near the edge must leave the pop-up open, whereas closing it through the layer manager works,
// and the sum must have been paid once.
it('pays a doubled pack once, whose pop-up no touch closes while the lines fly, but the back key', async () => {
  const game = await start();
  const before = game.player.wallet.score;
  GameUtil.buyTicketPackage('DJ_104', '');
  await game.until('pay');
  // The dice are forced only just before the payment, so everything earlier has used its own
  // rolls.
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  await game.tap('pay');
  await game.until('multipleLine');
  await game.step(700);
  await game.tap({ x: 568, y: 20 });
  await game.step(500);
  expect(game.find('openAwardLayer')).toBeDefined();
  PopLayerManger.closeView(Views.OPENAWARDLAYER);
  expect(game.player.wallet.score - before).toBe(2 * 36_000 + 1440);
  await expectSettled(game);
});

// Sells straight through the mall without any view. The sum matches the doubled pack above, so
// switching off the tickets takes away neither the doubling nor the bonus.
it('may also double the beans of a player who is offered no coupons', async () => {
  const game = await startInHall({ scenario: 'artifacts', config: { feature_isShowGiftTicket: 0 } });
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  const { player, world } = game;
  const before = player.wallet.score;
  world.mall.sellForMoney(player, world.mall.get('DJ_104'), 3);
  expect(player.wallet.score - before).toBe(2 * 36_000 + 1440);
});

// Artifact 3 alone allows the doubling but adds no bonus, so the sum is exactly 72,000, without
// the 1440 of the tests above.
it('may double a relief pack for a player who has nothing but the bell', async () => {
  const game = await startInHall({ scenario: { vip: 3 } });
  const { player, world } = game;
  WebSocketUtil.sendLoginMsg(
    CmdCode.SHEN_QI_UPGRADE,
    buildProto.ShenQiUpgradeReq.encode(buildProto.ShenQiUpgradeReq.create({ sqId: 3, propId: Upgrade.activate })),
  );
  // The activation has to be through before the sale, or the mall would find a player without the
  // artifact.
  await game.quiet();
  vi.spyOn(world.dice, 'chance').mockReturnValue(true);
  const before = player.wallet.score;
  world.mall.sellForMoney(player, world.mall.get('DJ_104'), 3);
  expect(player.wallet.score - before).toBe(2 * 36_000);
});

// The top-up is offered by itself after the login, hence the long wait. The final score is
// compared as a whole, not as a gain.
it('tops a poor player up after his login, once a day', async () => {
  const game = await startInHall({ scenario: 'artifactSupply' });
  await game.until('收下', 30_000);
  await game.tap('收下');
  await expectSettled(game);
  expect(game.player.wallet.score).toBe(20_000);
});
