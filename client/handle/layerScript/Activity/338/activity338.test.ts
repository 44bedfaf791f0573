/*
 * Plays the Nian beast's event through client and server in the '338' scenario, on a clock the
 * tests can move. The first test brings the beast on time, wounds it and opens the damage chest;
 * the second catches it while a rival has a room too; the third watches the list of coming visits.
 * They share only `start`, so no state passes from one to the next.
 */
import { FishLayerScript } from '@game/client/handle/Game/fish/FishLayerScript';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Activity_338_main } from './Activity_338_main';

const BEAST = 107;
const HALF_HOUR = 30 * 60_000;

const start = () => startInHall({ scenario: '338' });

it('comes on the half hour, and its damage opens the chest once', async () => {
  const game = await start();
  // Leaps to 30 seconds before the next half hour: at ten minutes past, that is 30 minutes less 10
  // less half a minute, or 19:30. So the beast isn't there yet, and a wait of 60 seconds covers
  // its coming.
  game.world.clock.leap(HALF_HOUR - (game.world.clock.now() % HALF_HOUR) - 30_000);
  await game.enterRoom();
  const beast = () => game.get(FishLayerScript).getFishForFishType(BEAST);
  expect(beast()).toBeFalsy();
  await game.until(beast, 60_000);

  const seat = game.world.rooms.seatOf(game.player)!;
  const [boss] = seat.room.sea.fish.filter(({ species }) => species.kind === BEAST);
  const hit = (multiple: number) => boss.onHit!(seat, { bullet: { id: 0, multiple, power: 1 }, fish: boss, luck: 0 });
  // The chest is expected to read 75% after 150,000, which puts the full mark at 200,000. The
  // later 60,000 makes 210,000 and passes it.
  hit(150_000);
  await game.open(ViewConstantVals.ACTIVITY_338);
  const view = game.get(Activity_338_main);
  await game.tap(view.giftIcon);
  expect(game.texts(view.node)).toEqual(expect.arrayContaining(['未达成', '年兽宝箱（今日75%）']));
  expect(game.sent(CmdCode.ZHUI_JI_ZHAN_TAKE_AWARD)).toEqual([]);

  hit(60_000);
  PopLayerManger.closeAllPopView();
  await game.open(ViewConstantVals.ACTIVITY_338);
  const chest = game.get(Activity_338_main).giftIcon;
  await game.tap(chest);
  await game.step(3000);
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  // A second click on a chest that has been taken must send no further request.
  game.get(Activity_338_main).clickGiftCb();
  expect(game.sent(CmdCode.ZHUI_JI_ZHAN_TAKE_AWARD)).toHaveLength(1);
  await expectSettled(game);
});

it('falls in every room to the last shot, which pays its catcher', async () => {
  const game = await start();
  const rival = new ScriptedPeer(game.server).register('rival').logIn('rival').enterRoom();
  rival.seat.room.lock(rival.player);
  await game.enterRoom();
  await game.cue('call the Nian beast');
  const beast = await game.until(() => game.get(FishLayerScript).getFishForFishType(BEAST));
  const theirs = () => rival.seat.room.sea.fish.some(({ species }) => species.kind === BEAST);
  expect(theirs()).toBe(true);
  await game.step(5000);
  // Serialised, so that the snapshot keeps its value even if the record is changed in place.
  const holdings = () => JSON.stringify(game.player.record.props);
  const before = holdings();
  await game.cue('catch the Nian beast');
  await game.until(() => !beast.isValid, 10_000);
  expect({ isTheirs: theirs(), isUnchanged: holdings() === before }).toEqual({ isTheirs: false, isUnchanged: false });
  expect(game.received(CmdCode.BFISH_DEAD)).toEqual([]);
  await game.step(8000);
  await expectSettled(game);
});

it('tells of the next visits as soon as one has passed', async () => {
  const game = await start();
  await game.open(ViewConstantVals.ACTIVITY_338);
  const visits = () => game.texts(game.get(Activity_338_main).appearLayout);
  const [first] = await game.until(() => (visits().length > 0 ? visits() : null));
  await game.cue('go on an hour');
  // By then the client has asked for the time.
  await game.step(70_000);
  expect(visits()).not.toContain(first);
});
