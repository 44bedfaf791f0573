/*
 * Drives the room's button layer through a simulated game: taps and server pushes go in, and sent
 * commands, events, visible nodes and flags are checked. Most cases enter a room through roomOf or
 * startRoom, then advance the game's clock by hand. Covered are the touch behaviour of the
 * buttons, which entrances a room type shows, auto fire with its permission rules, and the prize
 * pool's tip and stage mark.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PropId } from '@game/common/data/props';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, events, host, ProgressBar } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { describe, expect, it } from 'vitest';
import { GameButtonLayer } from './GameButtonLayer';
import { showCountCheck } from './layer/showCountCheck';

const SEA = { x: 500, y: 300 };

/** A room of any game type, with the configuration amended. */
async function roomOf(gameType: number, config: Record<string, string> = {}) {
  const game = await startGame();
  game.player.gainExperience(1000);
  await game.login();
  // Set after login and before the room is entered, so the amended values are in place when the
  // layer is built.
  for (const [key, value] of Object.entries(config)) GameUtil.kvMap.set(key, value);
  await game.enterRoom(undefined, gameType);
  return { game, layer: game.get(GameButtonLayer) };
}

it('answers a touch on each of its buttons, fires no shot for it and leaves nothing in the way', async () => {
  const { game } = await roomOf(ConstantVals.GAME_TYPE_NORMAL, { 'jubaopen.guide.ratePercent': '1' });
  await game.step(1000);
  const switches = ['activityBtn', 'settingBtn'];
  for (const name of switches) await game.tap(name);
  await game.step(1000);
  // The switches have had their tap and a second one would flip them back. autoDoFish is left out
  // because it starts real fire, which would spoil the check for no shots.
  const buttons = ['gameBtnLayer', 'exitRoom']
    .flatMap(layer => game.get(layer).getComponentsInChildren(Button))
    .map(({ node }) => node)
    .filter(node => node.activeInHierarchy && ![...switches, 'autoDoFish'].includes(node.name));
  // Guards the loop below, which would prove nothing if the search came back empty or without the
  // main buttons.
  expect(buttons.map(({ name }) => name)).toEqual(
    expect.arrayContaining(['payBtn', 'onlineBtn', 'everyDayTask', 'prizePoolBtn', 'backBtn', 'yuPuBtn', 'helpBtn']),
  );

  for (const button of buttons) {
    await game.tap(button);
    // Each tap has to bring up a named layer before the loop goes on, so a button that opens
    // nothing is noticed here.
    await game.until(() => GameUtil.globalDataInfo._sCurrLayerName.length > 0);
    await game.step(500);
    // Clears away what the tap opened, so that it cannot cover the next button.
    PopLayerManger.closeAllPopView();
    await game.step(500);
  }
  await game.tap('gameTaskNode');
  await game.step(500);
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toEqual([]);

  // The counterpart of the empty list above: a tap on open sea does fire, so the cannon works and
  // nothing left over swallows the touch.
  await game.tap(SEA);
  await game.until(() => game.sent(CmdCode.GAMESERVER_FISHFIRE).length);
});

it.each([
  ['NORMAL', ['activityNode', 'onlineBtn', 'prizePoolBtn', 'gameTaskNode']],
  ['PRIVATE_HOUSE', ['activityNode', 'onlineBtn', 'prizePoolBtn']],
  ['ARENA', ['activityNode']],
  ['BOSS_WAR', ['activityNode', 'onlineBtn']],
  ['WORLD_BOSS', ['onlineBtn']],
] as const)('shows in a room of type %s only %j', async (type, shown) => {
  const { layer } = await roomOf(ConstantVals[`GAME_TYPE_${type}`]);
  events.emit(ConstantVals.LOCKJBP);
  const { activityNode, onlineBtn, prizePoolBtn, gameTaskNode, hideUiButton } = layer;
  const nodes = [activityNode, onlineBtn.node, prizePoolBtn.node, gameTaskNode, hideUiButton.node];
  // The names come in the order of nodes, so the expected lists must keep that order. The hide
  // button is in none of them and therefore has to be inactive in all five room types.
  expect(nodes.filter(({ active }) => active).map(({ name }) => name)).toEqual(shown);
});

describe('auto fire', () => {
  it('fires until it is tapped again, whatever a finger does meanwhile', async () => {
    const { game } = await startRoom();
    const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    await game.tap('autoDoFish');
    await game.tap(SEA);
    await game.step(2000);
    // The sea is tapped after the switch, so this many shots in two seconds show that the lifted
    // finger did not end the automatic fire.
    expect(shots()).toBeGreaterThan(7);
    expect(game.get(GameButtonLayer)).toMatchObject({ autoFireOver: false, isLockingCancle: true });

    await game.tap('autoDoFish');
    // Counted after the second tap, so that only shots sent once the switch is off would break the
    // next expectation.
    const fired = shots();
    await game.step(1000);
    expect(shots()).toBe(fired);
    expect(game.find('autoDoFish/Backgrounda')).toBeUndefined();
  });

  it('goes on at the new seat after a lost line', async () => {
    const { game } = await startRoom();
    await game.tap('autoDoFish');
    await game.cut();
    // Leaves time for the connection and the seat to return. Counting starts afterwards, so shots
    // from before the cut cannot pass for new ones.
    await game.step(3000);
    const fired = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    await game.step(1000);
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE).length).toBeGreaterThan(fired + 3);
  });

  // Under rule 0 the card decides: VIP 2 without it stays off, while VIP 0 with it goes on. Under
  // rule 1, VIP 2 is enough without a card.
  it.each([
    { rule: '0', vip: 2, hasCard: false, isOn: false },
    { rule: '0', vip: 0, hasCard: true, isOn: true },
    { rule: '1', vip: 0, hasCard: false, isOn: false },
    { rule: '1', vip: 2, hasCard: false, isOn: true },
    { rule: '', vip: 0, hasCard: false, isOn: true },
  ])('under rule "$rule", VIP $vip, card $hasCard: on is $isOn', async ({ rule, vip, hasCard, isOn }) => {
    const { game, layer } = await roomOf(ConstantVals.GAME_TYPE_NORMAL, { month_card_old_user: rule });
    GameUtil.userInfo.newUserMemberOrder = vip;
    if (hasCard) BackpackManager.setUserItemInfo(PropId.MONTH_CARD, 1);
    const starts = game.heard(ConstantVals.CONTINUOUSFIRE);
    await game.tap('autoDoFish');
    // Event, switch and the player's wish must agree. A refused tap sends no CONTINUOUSFIRE and
    // leaves both flags at their defaults.
    expect([starts.length > 0, !layer.autoFireOver, layer.isLockingCancle]).toEqual([isOn, isOn, isOn]);
  });
});

it('shows the prize pool’s tip six times a day at most', async () => {
  const game = await startGame();
  await game.login();
  const tipsOf = (entries: number) => Array.from({ length: entries }, showCountCheck).filter(Boolean).length;
  expect(tipsOf(60)).toBe(6);
  host.storage.setItem(`prizepool_count_${GameUtil.userInfo.dwUserID}`, '86400');
  GameUtil.kvMap.set('jubaopen.guide.ratePercent', '1');
  // This 0 comes from the configured value and not from a used-up count, as the same storage
  // yields six again once the key is deleted.
  expect(tipsOf(60)).toBe(0);
  GameUtil.kvMap.delete('jubaopen.guide.ratePercent');
  expect(tipsOf(60)).toBe(6);
});

it('marks the highest stage of the pool, and takes the mark away with the stages', async () => {
  const { game } = await roomOf(ConstantVals.GAME_TYPE_NORMAL);
  const light = (stages: string) =>
    game.push(CmdCode.GAME_SERVER_JU_BAO_PEN_HIGHLIGHT, buildProto.JuBaoPenToggleBtnMsg, { currValue: 250, stages });
  await light('1,3');
  // The stages arrive as comma-separated text. Of 1 and 3 the higher one counts, and the awaited
  // label means "third-stage award".
  await game.until('(三阶奖励)');
  expect(game.get('jbpProgressBar').getComponent(ProgressBar)?.progress).toBe(0.5);
  await light('');
  expect(game.find('(三阶奖励)')).toBeUndefined();
});
