/*
 * Plays through the list of cannon skins in a simulated room: opens it, taps its items and checks
 * their buttons, the tips, the views they lead to and the cannon on its seat. Tests of the normal
 * course use openList and the simulated server's own list, while those that need special skins use
 * listOf, which suppresses that list and pushes another.
 */
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CANNON_SKINS } from '@game/common/data/cannons';
import { WINGS } from '@game/common/data/wings';
import { buildProto, type CannonSkinItem, CmdCode, type Draft } from '@game/common/proto';
import { type Game, startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { CannonLayer } from '../CannonLayer';
import { CannonSelect } from './CannonSelect';
import { CannonSelectItem } from './CannonSelectItem';

async function openList(game: Game): Promise<CannonSelectItem[]> {
  await game.tap('skinsHint');
  await game.tap(await game.until('allSkins'));
  return shownItems(game);
}

async function shownItems(game: Game): Promise<CannonSelectItem[]> {
  // The items exist before they can be seen: the list stays transparent for 0.1 s while it is laid
  // out. The 200 ms step covers that.
  await game.until('skin');
  await game.step(200);
  return game.get(CannonSelect).node.getComponentsInChildren(CannonSelectItem);
}

/** A list of skins in place of the server's own. */
async function listOf(...skins: Draft<CannonSkinItem>[]) {
  // The given skin is spread last, so it overrides these defaults: a listed skin without a time
  // limit.
  const items = skins.map(skin => ({ skinId: 'PT02', show: 1, cannonRemainTime: -1, ...skin }));
  const { game } = await startRoom();
  // Must be in place before the view opens, because the view asks for its list by itself shortly
  // after its start. The server's answer would otherwise fill the items too.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.CANNON_SKIN_LIST });
  await game.open(ViewConstantVals.CANNONSELECT);
  await game.tap(await game.until('allSkins'));
  await game.until('cannonSelect');
  await game.push(CmdCode.CANNON_SKIN_LIST, buildProto.CannonSkinListResp, { items });
  return { game, items: await shownItems(game) };
}

// The spies sit on objects that all tests share, so one left in place would change the tests after
// it.
afterEach(() => void vi.restoreAllMocks());

describe('the skin list', () => {
  it('opens from the own cannon, names every condition, and changes the cannon for both players', async () => {
    const { game, rival } = await startRoom({ rivalChair: 0 });
    const items = await openList(game);
    expect(items.map(item => item.cannonName.string)).toEqual(CANNON_SKINS.map(skin => skin.name));
    expect(game.texts(items[3].node)).toContain('3级解锁');
    expect(items.filter(item => item.hasbuff)).toHaveLength(WINGS.length);

    await game.tap(items[1].button.node);
    await game.step(300);
    // The skin just put on takes over 'setOk', and the one worn before falls back to 'set'. The
    // fourth stays locked.
    expect(items.slice(0, 4).map(item => item.buttonState)).toEqual(['set', 'setOk', 'set', 'get']);
    expect(game.get(CannonLayer).m_pBottomCannon?.shot._fireCannonType).toBe(2);
    expect(rival.take(CmdCode.GAMESERVER_OTHER_CHANGE_CANNON_SKIN, buildProto.OtherUseCannonSkinResp).skinId).toBe(
      'PT02',
    );

    // The wait layer would take this touch.
    await game.tap('close');
    expect(game.find('cannonSelect')).toBeUndefined();
  });

  it('is offered in a room only, since the hall never hears what is in it', async () => {
    const game = await startGame();
    await game.login();
    await game.open(ViewConstantVals.CANNONSELECT);
    await game.until('cannonPage');
    expect(game.find('allSkins')).toBeUndefined();
  });

  it('lets the player try again after a refusal', async () => {
    const { game } = await startRoom();
    const items = await openList(game);
    game.world.faults.add({ kind: 'refuse', command: CmdCode.CANNON_SKIN_USE });
    const states = () => items.slice(0, 2).map(item => item.buttonState);
    await game.tap(items[1].button.node);
    await game.step(5000);
    // The buttons are as before the tap, because an item changes its state on the server's answer
    // and not on the press.
    expect(states()).toEqual(['setOk', 'set']);
    await game.tap('确定');
    await game.tap(items[1].button.node);
    await game.step(300);
    expect(states()).toEqual(['set', 'setOk']);
  });

  it('reaches the cannon though the line breaks at the press', async () => {
    const { game } = await startRoom();
    const items = await openList(game);
    // With this latency the request is still on its way when the line is cut right after the tap.
    // The ten seconds below leave time to reconnect and deliver it.
    game.network.latencyMs = 100;
    await game.tap(items[1].button.node);
    game.cut();
    await game.step(10_000);
    expect(game.get(CannonLayer).m_pBottomCannon?.shot._fireCannonType).toBe(2);
  });

  it('shows the skin in use, wherever it lies', async () => {
    const { game } = await startRoom();
    // Changed before the list is opened, so the list that the server sends already names this skin
    // as the one in use.
    game.player.record.cannonSkin = 'PT12';
    const items = await openList(game);
    expect(items.find(item => item.buttonState === 'setOk')?.node.worldPosition.x).toBeCloseTo(568);
  });

  it('marks what is new and what runs out, and leaves out what it cannot show', async () => {
    const { game, items } = await listOf(
      { cannonRemainTime: 90_000, status: 1, tag: 1 },
      { cannonRemainTime: 1800, status: 1 },
      { tag: 1 },
      { show: 0 },
      { skinId: 'PT99' },
    );
    const timeOf = ({ p_Remain }: CannonSelectItem) => (p_Remain.active ? game.texts(p_Remain)[0] : '');
    // 90,000 s are 25 hours, shown as one day and one hour, and 1,800 s are less than an hour,
    // shown as 0 hours. The first skin is tagged new but owned, so it bears no mark. The last two
    // are missing: one is not to be shown, the other has no icon.
    expect(items.map(item => [timeOf(item), item.pNew.node.active])).toEqual([
      ['1天1小时', false],
      ['0小时', false],
      ['', true],
    ]);
  });

  it('leads to where a skin can be had', async () => {
    const { game, items } = await listOf(
      { srcType: 1, vip: 3 },
      { srcType: 2, srcActivityType: 318, srcTips: '尚未开启' },
    );
    // Records the calls without opening a view, which would cover the list and take the next taps.
    const popView = vi.spyOn(PopLayerManger, 'popView').mockResolvedValue(undefined);
    for (const { button } of items) await game.tap(button.node);
    await game.until('OPENTIPSSML');
    expect(game.texts('OPENTIPSSML')).toEqual(['尚未开启']);
    // The second item was tapped once while its activity was closed and gave only a tip. Now the
    // same tap has to open the view.
    vi.spyOn(GameUtil, 'getActIsOpen').mockReturnValue(true);
    await game.tap(items[1].button.node);
    expect(popView.mock.calls).toEqual([
      [ViewConstantVals.MALL, { type: MALLVIEWNAME.Gift }],
      [ViewConstantVals.BIGAWARDLOTTERY, { type: 318 }],
    ]);
  });

  it('unlocks what a payment has brought meanwhile, and stays where it was scrolled', async () => {
    const { game } = await startRoom();
    const items = await openList(game);
    const blade = items.find(({ getNeedVip }) => getNeedVip === 3)!;
    const { scrollView } = game.get(CannonSelect);
    scrollView.scrollToOffset({ x: 900 });
    game.player.record.vip = 3;
    // Announces the gain, upon which the list is filled again. The items are reused, so the one
    // found above is still the one on show.
    noteGain();
    await game.until(() => blade.buttonState === 'set');
    await game.step(500);
    expect(scrollView.offset.x).toBe(900);
    // Drawing the item again must not put a second icon on top of the first.
    expect(blade.cannon.children).toHaveLength(1);
  });

  it('explains a skill and a bond for two seconds', async () => {
    const { game } = await listOf({ skill: '1', skillId: 7, hasBuff: 1, buffDesc: '金币加成' });
    // The description is looked up at the tap, so it can be set after the list has been filled.
    // The id is a string here and a number in the skin.
    GameUtil.cannonSkillList = buildProto.SkillListResp.create({ items: [{ id: '7', describe: '雷霆一击' }] });
    await game.tap('picture/skill');
    expect(game.texts('skillTip')).toEqual(['雷霆一击']);
    await game.tap('picture/buff');
    expect(game.texts('buffTip')).toEqual(['金币加成']);
    // Just over the two seconds after which a tip hides itself.
    await game.step(2100);
    expect([game.find('skillTip'), game.find('buffTip')]).toEqual([undefined, undefined]);
  });

  it("passes on the server's word about the activity's skin, once", async () => {
    const { game } = await listOf({ skinId: 'PT02' }, { skinId: 'PT08' });
    await game.push(CmdCode.QUERY_CANNON_INFO, buildProto.CannonSkinTipResp, { open: false, msg: '活动尚未开始' });
    await game.step(500);
    // Both items hear the push, but only the one with the activity's skin may pass it on.
    expect(game.texts().filter(text => text === '活动尚未开始')).toHaveLength(1);
  });
});
