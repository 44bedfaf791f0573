/*
 * Checks that whatever comes by itself, such as a level-up view, queued news or an offer, waits
 * for the show, prize, guide or open view that has the player's attention. The tests start a room
 * or the hall, bring about the thing that must not be covered, queue something behind it, and move
 * the game on with `step` or `until`. They look twice: nothing may appear while the way is barred,
 * and it must still appear afterwards, so that news which is lost fails as well as news which is
 * early.
 */
import { KINDS_BY_WHEEL } from '@game/client/handle/Game/effect/wheel/wheelTable';
import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { inTurn, openInTurn } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { FISHNAMETYPE, RED_FISH } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { scenes } from '@game/engine';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { startInHall } from '@game/tests/harness/startInHall';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { OnStage } from './stage';

const AHEAD = { x: 568, y: 330 };

it.each([
  ['win', [...RED_FISH.keys()][0], 'veryGoodName'],
  ['wheel', KINDS_BY_WHEEL['zhuanpan-lv1'][0], 'zhuanPanName'],
  ['great fish without a wheel', FISHNAMETYPE.OCTOPUS, 'coins/coin'],
])('shows a new level after the %s that has brought it', async (_, kind, show) => {
  const { game, place, setLuck } = await startRoom();
  const fish = await place(kind, AHEAD);
  setLuck(true);
  await game.tap(AHEAD);
  await game.until(() => fish.isDie);
  setLuck(false);
  await game.cue('level up');
  await game.until(show);
  // The two views must never overlap, so both moments are looked at: no level view when the show
  // appears, and no show when the level view does.
  expect(game.find('LEVELUPVIEW')).toBeUndefined();
  await game.until('LEVELUPVIEW');
  expect(game.find(show)).toBeUndefined();
});

it('holds news back for five seconds at most, and no answer to the player', async () => {
  const { game } = await startRoom();
  // The component takes the stage without any real show. Nothing here removes it, so only the end
  // of the patience can let the news through.
  scenes.canvas!.addComponent(OnStage);
  const shown: string[] = [];
  const queue = (type: number, name: string) =>
    GameUtil.pushViewToList(type, () => {
      shown.push(name);
      GameUtil.setPopViewListDelayUnLock();
    });
  queue(POPVIEW_MESSAGE_LIST_ENUM.LEVELUP, 'news');
  await game.step(1000);
  queue(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, 'answer');
  await game.step(1000);
  expect(shown).toEqual(['answer']);
  // The news has waited 1000 + 1000 = 2000 ms so far, and 3500 more make 5500, past the 5000 of
  // `PATIENCE_MS`.
  await game.step(3500);
  expect(shown).toEqual(['answer', 'news']);
});

it('lays no news over the words of a guide who began to speak while it loaded', async () => {
  const { game } = await startRoom();
  loadSlowly(900);
  openInTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, ViewConstantVals.CRYSTALTIPSANIMATION);
  await game.step(500);
  // The guide begins at 500, with the view already asked for but its slowed load not yet over. A
  // check made only before loading would miss this.
  GameUtil.globalDataInfo.bShowModuleGuideLayer = true;
  await game.step(3000);
  expect(game.find('太好了')).toBeUndefined();
  GameUtil.globalDataInfo.bShowModuleGuideLayer = false;
  await game.until('太好了');
});

it('opens no offer beneath a prize', async () => {
  const game = await startInHall();
  GameUtil.showAward([{ id: PropId.LOCK, count: 1 }]);
  const prize = await game.until('openAwardLayer');
  let isPrizeGone: boolean | undefined;
  GameUtil.pushAdViewToList(0, () => {
    // Looked up inside the call, since the prize might be gone by the time the test goes on. It
    // stays undefined until the offer has had its turn.
    isPrizeGone = !prize.isValid;
    GameUtil.setPopViewAdListUnLock();
  });
  await game.until(() => isPrizeGone !== undefined, 20_000);
  expect(isPrizeGone).toBe(true);
});

it.each([
  ['an offer', (show: () => unknown) => GameUtil.pushAdViewToList(0, show)],
  ['news', (show: () => unknown) => inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, show)],
])('covers no view with %s, no matter who has opened it', async (_, queue) => {
  const game = await startInHall();
  // Offers that the hall may have queued by itself run out first, so that the list is empty and
  // unlocked when the test adds its own.
  await game.until(
    () => GameUtil.getPopViewAdListUnlock() && GameUtil.globalDataInfo.popViewAdList.length === 0,
    20_000,
  );
  await game.open(ViewConstantVals.MAIL);
  const show = vi.fn(GameUtil.setPopViewAdListUnLock);
  queue(show);
  await game.step(5000);
  expect(show).not.toHaveBeenCalled();
  PopLayerManger.closeView(ViewConstantVals.MAIL);
  await game.until(() => show.mock.calls.length > 0);
});

it.each([
  ['drillingBit', 'drillTips', 'bigWinner'],
  ['armedCrab', 'crabWheel', 'veryGoodName'],
])('opens no sales page over the play %s, nor over its win', async (play, beginning, win) => {
  const { game } = await startRoom();
  await game.cue(`play ${play}`);
  await game.until(beginning);
  const open = vi.fn();
  inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, open);
  await game.until(win, 60_000);
  expect(open).not.toHaveBeenCalled();
  // The win has just left the screen here, and the page must not have used the moment before. Only
  // then may it open.
  await game.until(() => !game.find(win));
  expect(open).not.toHaveBeenCalled();
  await game.until(() => open.mock.calls.length > 0);
});

it('leaves the earth god’s cards to their player, however long he takes', async () => {
  const { game } = await startRoom();
  await game.cue('play earthGod');
  await game.cue('level up');
  await game.push(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg, { newRoomName: '百' });
  await game.until('table', 20_000);
  await game.push(CmdCode.LABOUR_UNION_BOSS_BEGIN, buildProto.BossBeginAlertResp, { tips: '["会长召唤"]' });
  await game.step(10_000);
  // The filter keeps the names of news that was found, so a failure tells which one came too
  // early.
  expect(['LEVELUPVIEW', '立即前往', '会长召唤'].filter(news => game.find(news))).toEqual([]);
  vi.spyOn(game.world.dice, 'pick').mockReturnValue(0);
  await game.until('LEVELUPVIEW', 60_000);
  expect(game.find('table')).toBeUndefined();
  await game.until('会长召唤', 10_000);
  // The recommendation was pushed before the boss's summons but comes after it, and waits until
  // that view is closed.
  expect(game.find('立即前往')).toBeUndefined();
  PopLayerManger.closeView(ViewConstantVals.BOSSWARSTARTTIPS);
  await game.until('立即前往');
});
