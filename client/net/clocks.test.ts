/*
 * Checks the two users of the server's time: the schedule, a component of the scene, and the clock
 * view in a room. The tests push a time of their choice with `tellTime`, step the clock, and look
 * at the events, requests and texts that follow. Each start helper waits for quiet first, so that
 * the answers to the opening requests don't mix with the pushed time.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { serverNow } from '@game/client/util/math/serverTime';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, assets, clock, events, host, Prefab, scenes } from '@game/engine';
import { setTime } from '@game/engine/testing';
import { type Game, startGame } from '@game/tests/harness';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { GameTimeSchedule } from './GameTimeSchedule';
import { PingView } from './PingView';
import { WebSocketUtil } from './WebSocketUtil';

/** The server's midnight, wherever the player is. */
const MIDNIGHT = Date.parse('2030-01-02T00:00+08:00');

/**
 * Counts from the start of the game, so a test compares two readings.
 */
const requests = (game: Game) => game.sent(CmdCode.TIME_SYN).length;

/**
 * Sends the current `clock.elapsed()` back as `clinetTime`, so the answer looks as if it had been
 * asked for at this very moment.
 */
function tellTime(game: Game, serverTime: number): Promise<void> {
  return game.push(CmdCode.TIME_SYN, buildProto.TimeSynchronizationResp, { serverTime, clinetTime: clock.elapsed() });
}

describe('the schedule', () => {
  async function startSchedule(): Promise<Game> {
    const game = await startGame();
    await game.login();
    scenes.current?.addComponent(GameTimeSchedule);
    await game.quiet();
    return game;
  }

  it('asks for the time at once, at the 62nd second, on return from the background and after a lost line', async () => {
    // The spy sits on the prototype and comes before the start, because the component asks as soon
    // as it is added. A spy on the instance would miss that call.
    const asked = vi.spyOn(GameTimeSchedule.prototype, 'sendTimeSync');
    onTestFinished(() => asked.mockRestore());
    const game = await startSchedule();
    await game.step(61_500);
    expect(asked).toHaveBeenCalledTimes(1);
    // From 61.5 s to 62.5 s after the start, so the second request has to fall around the 62nd
    // second.
    await game.step(1000);
    expect(asked).toHaveBeenCalledTimes(2);
    appState.hidden = true;
    appState.hidden = false;
    expect(asked).toHaveBeenCalledTimes(3);
    events.emit(ConstantVals.LOGINSCUESS);
    expect(asked).toHaveBeenCalledTimes(4);
  });

  it("retires ended icons and then tells the day's end, by the server's time", async () => {
    const game = await startSchedule();
    const midnight = MIDNIGHT / 1000;
    // Types 0 and 2 end at midnight, type 1 a minute later. The end times are in seconds, while
    // `tellTime` takes milliseconds.
    const icons = [0, 60, 0].map((offset, type) => ({ type, actEndTime: midnight + offset }));
    const left = buildProto.LoginServerSideIconsResp.create({ icons });
    GameUtil.globalDataInfo.leftRightActResp = { left, right: null };
    await tellTime(game, (midnight - 3) * 1000);
    const told: unknown[] = [];
    // The array is also the target of both listeners, so a single `targetOff` removes them.
    events.on(ConstantVals.ACTIVITYICON_TIMEDOWN, type => told.push(type), told);
    events.on(ConstantVals.TODAYEND, () => told.push('a new day'), told);
    onTestFinished(() => events.targetOff(told));
    await game.step(2900);
    expect(told).toEqual([]);
    // The told time was 3 s before midnight. The first step stops 0.1 s short of it, and this one
    // ends 4 s past it: types 2 and 0 are gone, and type 1 has 56 s left.
    await game.step(4100);
    expect([told, left.icons.map(({ type }) => type)]).toEqual([[2, 0, 'a new day'], [1]]);
  });

  it("offers the server's time, whatever the device's clock says", async () => {
    const game = await startSchedule();
    await tellTime(game, MIDNIGHT);
    const start = clock.now();
    setTime(start - 3_600_000);
    expect(serverNow() - MIDNIGHT).toBeLessThan(100);
    setTime(start);
  });

  it('makes up for a midnight that has passed in a hidden page', async () => {
    const game = await startSchedule();
    await tellTime(game, MIDNIGHT - 10_000);
    const dayEnds = game.heard(ConstantVals.TODAYEND);
    // The return to the page sends a time request too. The fault is set before that, so that the
    // news of the passed midnight comes from `tellTime`: 10 s before plus 20 s hidden makes 10 s
    // after.
    game.world.faults.add({ kind: 'mute', command: CmdCode.TIME_SYN });
    appState.hidden = true;
    await game.step(20_000, 1000);
    appState.hidden = false;
    await tellTime(game, MIDNIGHT + 10_000);
    expect(dayEnds).toHaveLength(1);
  });

  it('makes up for a midnight that has passed in a scene without it', async () => {
    const game = await startSchedule();
    await tellTime(game, MIDNIGHT - 10_000);
    const dayEnds = game.heard(ConstantVals.TODAYEND);
    // Marks of the old day, which the late day's end must still clear: 1 becomes 0, and both flags
    // become false.
    GameUtil.userInfo.isReceived = 1;
    GameUtil.globalDataInfo.bShowTomorrowSevenDayGift = true;
    GameUtil.globalDataInfo.backLoginShowAdList.XINSHOUTOMORROW = true;
    game.emptyScene('SmallGame');
    await game.step(20_000, 1000);
    game.emptyScene(ConstantVals.HALLSCENENAME);
    game.world.faults.add({ kind: 'mute', command: CmdCode.TIME_SYN });
    // A new instance, which hasn't seen the time before midnight itself. It must still notice that
    // the day has changed, and tell it just once.
    scenes.current?.addComponent(GameTimeSchedule);
    await tellTime(game, MIDNIGHT + 10_000);
    expect([dayEnds.length, GameUtil.userInfo.isReceived]).toEqual([1, 0]);
    const { bShowTomorrowSevenDayGift, backLoginShowAdList } = GameUtil.globalDataInfo;
    expect([bShowTomorrowSevenDayGift, backLoginShowAdList.XINSHOUTOMORROW]).toEqual([false, false]);
  });
});

describe('the room clock', () => {
  async function startClock(charge = -1): Promise<Game> {
    const game = await startGame();
    // Set before the view exists, so that its first reading already gives this charge.
    host.batteryLevel = () => charge;
    await game.login();
    await game.enterEmptyRoom();
    const prefab = await assets.load('fish/gameButton/res/ping/pingView', Prefab);
    scenes.canvas?.addChild(prefab!.instantiate());
    await game.quiet();
    return game;
  }

  it("shows and offers the server's time, and stops with the stay", async () => {
    const game = await startClock();
    const before = requests(game);
    const serverTime = new Date(2030, 0, 1, 9, 4, 58).getTime();
    const start = clock.now();
    await tellTime(game, serverTime);
    // From 09:04:58 to a little past 09:05:01, so the shown minute has to change on the way.
    await game.step(3100);
    expect(game.texts('pingView')).toEqual(['09:05']);
    expect(GameUtil.globalDataInfo.timerSyncer?.timestamp()).toBe((serverTime + clock.now() - start) / 1000);
    await game.step(10_000);
    expect(requests(game) - before).toBe(2);
    WebSocketUtil.closeGameSocket();
    const shown = game.texts('pingView');
    // Longer than a minute, so a clock that still ran would show another text.
    await game.step(61_000);
    expect(game.texts('pingView')).toEqual(shown);
  });

  it('adds no time twice that has passed behind a hidden page', async () => {
    const game = await startClock();
    appState.hidden = true;
    await game.step(600_000, 1000);
    appState.hidden = false;
    await tellTime(game, clock.now());
    const shown = new Set(game.texts('pingView'));
    for (let tick = 0; tick < 30; tick++) {
      await game.step(100);
      for (const text of game.texts('pingView')) shown.add(text);
    }
    // A set keeps the order of arrival: first the text from before the correction, then the one
    // that stays. Adding the ten hidden minutes to the server's time again would bring in a
    // further text.
    expect([...shown]).toEqual([expect.any(String), ...game.texts('pingView')]);
  });

  it.each([
    [0.81, 'mandian'],
    [0.8, 'yiban'],
    [0.4, 'meidian'],
  ])('shows a charge of %f as %s', async (charge, sign) => {
    const game = await startClock(charge);
    // The limits belong to the lower picture: 0.81 gives `mandian`, but exactly 0.8 is already
    // `yiban`, and exactly 0.4 is `meidian`.
    expect(game.get(PingView).batterySp.spriteFrame?.path).toContain(sign);
  });
});
