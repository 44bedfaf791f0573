/*
 * Plays through the spring event's tabs against a simulated server, from the advert into the hub.
 * The main concern is when awards appear: after a show, at once if the show is cut short, and for
 * the super firework not until its notice is gone. Helpers close the award windows and check at
 * the end that the game has settled. Lost replies, changes of tab and scene, and a broken line are
 * each tried along the way.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/activity341';
import { buildProto, CmdCode } from '@game/common/proto';
import { scenes } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

/**
 * The amounts matter: 23 firecrackers are no multiple of a prayer's price of 5, and two fireworks
 * of a kind allow a second draw but not a third.
 */
const HELD = [
  amountOf(props.FIRECRACKER.id)(23),
  amountOf(props.SMALL_FIREWORK.id)(2),
  amountOf(props.SUPER_FIREWORK.id)(2),
];
/**
 * Destroyed notices are left out, even if they should still be among the canvas's children.
 */
const notices = () => scenes.canvas!.children.filter(({ name, isValid }) => isValid && name === 'notify_yh');

/** From the advert into the hub, which opens on its fireworks. */
async function inHub() {
  const event = await startEvent(341, HELD);
  await event.press('立即参与');
  return event;
}

it('lights one prayer or all that the firecrackers pay for, and shows the whole pool', async () => {
  const { game, press, count, isOpen } = await inHub();
  await press('爆竹祈愿');
  // At 5 firecrackers a prayer, 23 pay for 4 prayers and leave 3 over.
  expect(game.texts('hope')).toEqual(expect.arrayContaining(['x23', 'x5', 'x4']));
  await press('pray1');
  expect(isOpen(ViewConstantVals.OPENAWARDLAYER), 'before the show is over').toBe(false);
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  expect(count(props.FIRECRACKER)).toBe(18);
  await closeAwards(game);
  await press('pray2');
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  // The second button spends all it can: 18 firecrackers pay for 3 prayers, which take 15 and
  // leave 3.
  expect(count(props.FIRECRACKER)).toBe(3);
  await closeAwards(game);
  await press('全部奖励');
  expect(game.texts('panel/body/list')).toHaveLength(11);
  await press('close');
  await expectSettled(game);
});

it('shows a small firework’s awards after its last burst, and catches up when the reply was lost', async () => {
  const { game, press, count, isOpen } = await inHub();
  // The first draw loses its reply, and the row of the firework has to show the new stock all the
  // same.
  await expectCatchUp(game, 'firework0/fire', CmdCode.QING_XIN_CHUN_DRAW, () => game.texts('firework0').join());
  await closeAwards(game);
  await press('firework0/fire');
  expect(game.find('effBg')).toBeDefined();
  // The ground of the show is up, so the awards still have to wait.
  expect(isOpen(ViewConstantVals.OPENAWARDLAYER)).toBe(false);
  await closeAwards(game);
  expect(game.find('effBg')).toBeUndefined();
  await press('firework0/fire');
  // Both small fireworks are spent by now, so the third press sends nothing and it stays at two
  // draws.
  expect([count(props.SMALL_FIREWORK), game.sent(CmdCode.QING_XIN_CHUN_DRAW).length]).toEqual([0, 2]);
  await expectSettled(game);
});

it('pays at once for fireworks that a change of tabs cuts short, and leaves none of them behind', async () => {
  const { game, press } = await inHub();
  await press('firework0/fire');
  // Leaves the tab in the middle of the bursts. The awards have to come without the rest of the
  // show.
  await press('新春任务');
  await closeAwards(game);
  await press('烟花许愿');
  expect(game.find('effBg')).toBeUndefined();
  // A show that was cut short must not keep the next one from starting.
  await press('firework0/fire');
  expect(game.find('effBg')).toBeDefined();
  await closeAwards(game);
  await expectSettled(game);
});

it('bursts a super firework over everything, and hands its awards out once it has faded', async () => {
  const { game, press, isOpen } = await inHub();
  await press('firework2/fire');
  const [notice] = notices();
  expect(game.texts(notice)).toContain(GameUtil.userInfo.szNickName);
  // The mark is on because the notice carries the player's own nickname.
  expect(notice.get('pz').active).toBe(true);
  // Closing the hub must not take the notice along, since it hangs on the canvas and still holds
  // the awards.
  await press('close');
  expect(isOpen(ViewConstantVals.OPENAWARDLAYER)).toBe(false);
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  // The awards are handed out as the notice is destroyed, so none may be left once their window is
  // open.
  expect(notices()).toEqual([]);
  await closeAwards(game);
  await expectSettled(game);
});

it('credits a super firework’s awards also when another scene ends the notice', async () => {
  const { game, press } = await inHub();
  await press('firework2/fire');
  await press('close');
  // The change of scene removes the notice before it has faded, and its awards have to be credited
  // even so.
  await game.enterRoom();
  expect(notices()).toEqual([]);
  await expectSettled(game);
});

it('tells everybody else of a super firework, without awards', async () => {
  const { game, press, isOpen } = await inHub();
  await press('close');
  await game.cue('let another player set off a super firework');
  await game.until(() => notices().length === 1);
  // The firework is somebody else's, so the notice lacks the mark, and no award window may follow
  // its end.
  expect(notices()[0].get('pz').active).toBe(false);
  await game.until(() => notices().length === 0);
  expect(isOpen(ViewConstantVals.OPENAWARDLAYER)).toBe(false);
  await expectSettled(game);
});

it('pays one login day a day, by its place', async () => {
  const { game, press, count } = await inHub();
  await press('登录好礼');
  await press('day2/state');
  // The second day isn't due yet, so pressing it sends no claim.
  expect(game.sent(CmdCode.QING_XIN_CHUN_AWARD)).toEqual([]);
  await expectCatchUp(game, 'day1/state', CmdCode.QING_XIN_CHUN_AWARD, () => count(props.FIRECRACKER));
  await closeAwards(game);
  expect(game.get('day1/already_get_icon').active).toBe(true);
  await game.cue('go on a day');
  // Leaves the login tab and comes back, so that it shows the new day.
  await press('爆竹祈愿');
  await press('登录好礼');
  await press('day2/state');
  // The value claimed is the day's place, counted from one.
  expect(game.sent(CmdCode.QING_XIN_CHUN_AWARD, buildProto.QingXinChunAwardReq).at(-1)).toMatchObject({
    awardType: 2,
    awardValue: 2,
  });
  await closeAwards(game);
  await expectSettled(game);
});

it('pays the seventh day from a place of its own', async () => {
  const { game, press, count } = await inHub();
  // Claims the first six days in turn, going on a day after each, so that the seventh is due when
  // the loop ends.
  for (let day = 1; day < 7; day++) {
    await press('爆竹祈愿');
    await press('登录好礼');
    await press(`day${day}/state`);
    await closeAwards(game);
    await game.cue('go on a day');
  }
  await press('爆竹祈愿');
  await press('登录好礼');
  const before = count(props.SUPER_FIREWORK);
  // The seventh day has its own button, outside the row of numbered days, and brings one super
  // firework.
  await press('get_btn');
  await closeAwards(game);
  expect(count(props.SUPER_FIREWORK)).toBe(before + 1);
  expect(game.find('already_get_btn')).toBeDefined();
  await expectSettled(game);
});

it('keeps the awards of two super fireworks through a cut', async () => {
  const { game, press } = await inHub();
  await press('firework2/fire');
  await game.step(1500);
  await press('firework2/fire');
  // The second notice doesn't replace the first. Each holds the awards of its own draw, and both
  // have to survive the cut.
  expect(notices()).toHaveLength(2);
  game.cut();
  await game.until(() => notices().length === 0);
  await closeAwards(game);
  await expectSettled(game);
});

it('bursts over an ordinary room, but not over the north-sea battle', async () => {
  const { game } = await inHub();
  await game.enterRoom();
  // Pushes the notice as the server would for another player, so no draw of this player's is
  // involved.
  const tell = () => game.push(CmdCode.QING_XIN_CHUN_ALL_SHOW, buildProto.QingXinChunNotice, { nickname: '小鱼' });
  await tell();
  await game.until(() => notices().length === 1);
  await game.until(() => notices().length === 0);
  GameUtil.gameType = ConstantVals.GAME_TYPE_NORTHSEAMONSTER;
  await tell();
  // Nothing is expected to appear, so the test can't wait for an event and lets half a second pass
  // instead.
  await game.step(500);
  expect(notices()).toEqual([]);
});
