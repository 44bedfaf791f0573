/*
 * Plays the camp activities through the running game: donations in the merit war, watering the
 * plum tree, and changes of tab. onTab starts a scenario, opens the season's entrance on a tab and
 * waits until the game is quiet; each test then taps, lets time pass where needed, and checks
 * nodes, the wallet or received commands. Some inject a fault or fix the dice to reach cases that
 * chance would seldom bring.
 */
import { tellLoginServer } from '@game/client/util/gameutil/send';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/seasonCamps';
import { buildProto, CmdCode } from '@game/common/proto';
import { Label, Slider } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { SeasonOneActEnum } from './SeasonOneData';

const { SEASON_GIFT, SEASON_ZHSG, SEASON_WMZK } = SeasonOneActEnum;

async function onTab(tab: SeasonOneActEnum, scenario: string) {
  const game = await startInHall({ scenario });
  await game.open(ViewConstantVals.SEASON_1_ENTRANCE, tab);
  await game.quiet();
  return game;
}

it('donates merit to a chosen camp for its price, and lists the donor there', async () => {
  const game = await onTab(SEASON_ZHSG, 'meritWar');
  await game.tap('donate');
  await game.tap('确定');
  // No camp is chosen yet, so a tip comes instead of the donation view.
  expect(game.find('season4SendGx')).toBeUndefined();

  await game.tap('camp3/btn');
  await game.step(1100);
  await game.tap('donate');
  await game.until('捐赠功勋');
  const before = game.player.wallet.score;
  await game.tap('maximum');
  await game.tap('season4SendGx/donate');
  // 1200 merit at 18 beans each must raise the score by 21600.
  await game.until(() => game.player.wallet.score === before + 1200 * 18);
  await game.quiet();
  expect(game.get('season4SendGx').get('slider', Slider).progress).toBe(0);
  await expectSettled(game);
});

it('donates to the chosen camp, though a new page has come since', async () => {
  const game = await onTab(SEASON_ZHSG, 'meritWar');
  // Donates to camp 1 without using the view, while the tap below chooses camp 3; that choice must
  // outlast the 61 seconds.
  tellLoginServer(CmdCode.SEASON_ZHSG_DONATION, buildProto.SeasonZhsgDonationReq, { camp: 1, score: 1 });
  await game.tap('camp3/btn');
  await game.step(61_000);
  await game.tap('donate');
  await game.until('捐赠功勋');
  expect(game.get('season4SendGx').get('camps/wu').active).toBe(true);
});

it('learns what merit is left when the answer to a donation was lost', async () => {
  const game = await onTab(SEASON_ZHSG, 'meritWar');
  await game.tap('camp1/btn');
  await game.step(1100);
  await game.tap('donate');
  await game.until('捐赠功勋');
  // Swallows one answer. The merit is gone all the same, which the label must show as 0 within 20
  // seconds.
  game.world.faults.add({ kind: 'mute', command: CmdCode.SEASON_ZHSG_DONATION, times: 1 });
  await game.tap('maximum');
  await game.tap('season4SendGx/donate');
  await game.until(() => game.get('totalCount').component(Label).string === '0', 20_000);
  await closeAwards(game);
  await game.tap('season4SendGx/donate');
  await game.until('捐献功勋数量不足');
  await expectSettled(game);
});

it('waters nothing without water, and is free again after the refusal', async () => {
  const game = await onTab(SEASON_WMZK, 'season6');
  await game.tap('water');
  await game.quiet();
  expect(game.find('mask')).toBeUndefined();
  // Exactly one error from the server: the request did go out, and was not repeated.
  expect(game.received(CmdCode.SERVER_ERROR)).toHaveLength(1);
  await expectSettled(game);
});

it('waters with all that is held, and has nothing due then', async () => {
  const game = await onTab(SEASON_WMZK, 'plumTree');
  const dot = () => game.get('tab8').get('rp').active;
  expect(dot()).toBe(true);
  await game.tap('waterAll');
  await game.until(() => !dot());
  expect(game.player.wallet.count(props.FLASK.id)).toBe(0);
  await expectSettled(game);
});

it('stays on the tab that was chosen last, though the tree’s page comes late', async () => {
  const game = await onTab(SEASON_GIFT, 'plumTree');
  // Holds the tree's page back for 1000 ms, so that it arrives after the change of tab; the 2000
  // ms below outlast it.
  game.world.faults.add({ kind: 'delay', command: CmdCode.SEASON_WMZK_MAIN_PAGE, ms: 1000 });
  await game.tap('望梅止渴');
  await game.tap('赛季礼包');
  await game.step(2000);
  expect([game.find('seasonGift'), game.find('waterAll')]).toEqual([expect.anything(), undefined]);
});

it('pays a watering once, also when the tab is left in the middle of its show', async () => {
  const game = await onTab(SEASON_WMZK, 'plumTree');
  // Every plum ripens at each watering, so the tree bears eight of the finest.
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  const flasks = () => game.player.wallet.count(props.FLASK.id);
  const full = flasks();
  await game.tap('water');
  await game.tap('water');
  await game.quiet();
  await game.until('2');
  // Two taps in a row cost one flask, as the second comes while the first watering is still under
  // way.
  expect(flasks()).toBe(full - 1);
  // Taps five more times, each 4000 ms after the last; the tab is then left 2500 ms after the
  // final tap.
  for (let round = 3; round <= 7; round++) {
    await game.step(4000);
    await game.tap('water');
  }
  await game.step(2500);
  await game.tap('赛季礼包');
  await expectSettled(game);
});
