/*
 * Checks the ways from a running room into other features: the column of activity entrances, the
 * gift icon and the advice to change rooms. Server pushes and client events set up each case, and
 * the tests then read the node tree, the shared GameUtil state or the simulated world. Several
 * cases depend on the order of the pushes, because a later one must neither duplicate nor undo
 * what an earlier one has put up.
 */
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { skinIdOf } from '@game/common/data/cannons';
import { experienceAt } from '@game/common/data/levels';
import { score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, Prefab } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { configured } from '@game/tests/harness/configured';
import { startRoom } from '@game/tests/harness/room';
import { describe, expect, it, vi } from 'vitest';
import { GameButtonLayer } from '../btn/GameButtonLayer';
import { DiscountGiftNodeView } from './DiscountGiftNodeView';
import { GameButtonRightAct } from './GameButtonRightAct';
import { SeniorRoomTipsView } from './SeniorRoomTipsView';

describe('the entrance column', () => {
  it('asks for what may be open, and holds each entrance once and in order', async () => {
    const { game } = await startRoom();
    // The client asks for the cannon play once on entering. The league is not asked for and has to
    // come as a push.
    const asked = [CmdCode.CANNON_PLAY_STATE, CmdCode.XXLS_FIGHT_OPEN].map(cmd => game.sent(cmd).length);
    expect(asked).toEqual([1, 0]);

    // The entrances' own prefabs belong to their features.
    const standIn = (path: string) => Prefab.from(<node name={path.split('/').at(-1)} />);
    vi.spyOn(game.get(GameButtonRightAct), 'load').mockImplementation(standIn);
    const column = game.get('godwarActEntrance');
    const names = () => column.drawOrder.filter(node => node.isValid).map(node => node.name);
    const play = (state: number) =>
      game.push(CmdCode.CANNON_PLAY_STATE, buildProto.CannonPlayStateResp, { state, cannon: skinIdOf(10) });
    // The second round repeats the pushes with another league type, so an entrance that was added
    // twice would show up in the list.
    for (const type of [3, 4]) {
      await game.push(CmdCode.HEAD_BORDER_GAME_RP, buildProto.HeadBorderRp, { open: true });
      await game.push(CmdCode.XXLS_FIGHT_OPEN, buildProto.LeagueFightOpen, { type });
      await play(0);
    }
    // The pushes came as border, league, play, yet the column reads the other way round. Its order
    // therefore does not follow arrival.
    expect(names()).toEqual(['entrancePT10', 'entranceMatchBattleRank', 'entranceHeadBorder']);
    // The league's entrance still reads 3 after the push of type 4.
    expect(column.child('entranceMatchBattleRank')).toHaveProperty('_ROOMTYPE_', 3);
    // State -1 takes the play's entrance away, where state 0 had put it up.
    await play(-1);
    expect(names()).not.toContain('entrancePT10');

    // No league runs on the new day.
    events.emit(ConstantVals.TODAYEND);
    await game.until(() => !names().includes('entranceMatchBattleRank'));
  });
});

describe('the gift icon', () => {
  const list = async (game: Game, types: number[], left = true) => {
    // Each id is its type plus one, so a test can tell whether the id or the type was stored.
    const icons = types.map(type => ({ type, id: type + 1 }));
    await game.push(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, { left, icons });
    await game.quiet();
  };

  it('stays away while its switch is off', async () => {
    const { game } = await startRoom();
    await list(game, [346]);
    expect(game.find('giftBtn')).toBeFalsy();
  });

  it('follows the left list, and sums up the red points of its gifts', async () => {
    // Turns on the switch that the test before leaves off.
    const { game } = await startRoom(configured({ game_notify_limitsatch: 1 }));
    expect(game.find('giftBtn')).toBeFalsy();
    GameUtil.userInfo.firstChargeDone = 0;
    await list(game, [346, 347, 113]);
    // An empty right list must not clear what the left list has brought.
    await list(game, [], false);
    const { p_redPoint, p_expandNode } = game.get(DiscountGiftNodeView);
    expect(p_redPoint.active).toBe(false);
    // The event carries the type as a string, while the list has it as a number. The red point
    // must match them all the same.
    events.emit(ConstantVals.CHANGEACTRP, { type: '347', rp: true });
    expect(p_redPoint.active).toBe(true);

    await game.tap('giftBtn');
    await game.until('groupPanel');
    await game.until('firstRecharge');
    // Of the three listed types, only 347 appears as an ordinary activity icon in the panel.
    expect(p_expandNode.getComponentsInChildren(HallActIconListScript).map(icon => icon.actType)).toEqual([347]);
    // The stored value is the id from the list, 347 + 1.
    expect(GameUtil.globalDataInfo.leftActTypeId.get(347)).toBe(348);
    // Type 347 alone does not keep the gift button up.
    await list(game, [347]);
    expect(game.find('giftBtn')).toBeFalsy();
  });

  it('leaves the red points of other icons alone', async () => {
    const { game } = await startRoom(configured({ game_notify_limitsatch: 1 }));
    GameUtil._activityIconList = [buildProto.LoginServerSideIcon.create({ type: 403, extroinfo: '新' })];
    game.get(GameButtonLayer).activities.activityIconInfoResp();
    // The red point is stored before the list arrives, so the gift node has to pick it up when it
    // is made, with no event to tell it.
    GameUtil.globalDataInfo.getActRedPoint().set(347, true);
    await list(game, [346, 347]);
    expect(game.get(DiscountGiftNodeView).p_redPoint.active).toBe(true);
    // Fetching the icon first makes sure that it exists. Otherwise a missing icon would also pass
    // as one without a red dot.
    game.get('act_403/btnNode');
    expect(game.find('act_403/btnNode/redDot')).toBeFalsy();
  });
});

describe('the room advice', () => {
  it('leads a player who has outgrown his room into a better one', async () => {
    const game = await startGame();
    // Level and score are given before login, so that the room entered is already below what the
    // player could use.
    game.player.record.experience = experienceAt(6);
    game.player.wallet.give(score(500_000));
    await game.login();
    await game.enterRoom();
    await game.step(170_000);
    await game.tap({ x: 568, y: 300 }); // A player who never fires is sent back to the hall.
    await game.until('立即前往', 20_000);
    await game.tap('立即前往');
    // Both the client's room name and the scene must have changed. The next check asks the
    // simulated server where the player sits.
    await game.until(() => GameUtil._gameRoomName === '百' && game.find('100'));
    expect(game.world.rooms.seatOf(game.player)?.room.kind.typeId).toBe(2);
    expect(game.find('立即前往')).toBeFalsy();
  });

  it.each([
    ['to a cheaper room lapses', '新', 0],
    ['to a better room stays', '千', 1],
  ])('%s if the player buys something before its turn comes', async (_, newRoomName, shown) => {
    const { game } = await startRoom({ scenario: { level: 10 }, kind: ROOM_KINDS[1] });
    // The open mail holds the advice back, which leaves time for the purchase to arrive before the
    // advice is shown.
    await game.open(ViewConstantVals.MAIL);
    await game.push(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg, { newRoomName });
    await game.push(CmdCode.GAMEPAYOK);
    PopLayerManger.closeView(ViewConstantVals.MAIL);
    await game.step(5000);
    // Counting the button's text covers both rows: 0 when the advice has lapsed and 1 when it has
    // been shown once.
    expect(game.texts().filter(text => text === '立即前往')).toHaveLength(shown);
  });

  it('parts its lines, and says so when the room is unknown', async () => {
    const { game } = await startRoom();
    const advice = { tips: '["<div fontcolor=#ff0000>一</div>","二"]', newRoomName: '无' };
    await game.push(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg, advice);
    await game.until('立即前往');
    // Each line is followed by two breaks, the last one included, and the div's colour becomes a
    // colour tag.
    expect(game.get(SeniorRoomTipsView).p_label.string).toBe('<color=#ff0000>一</c><br/><br/>二<br/><br/>');
    await game.tap('立即前往');
    await game.until('房间尚未开启,请稍后重试!');
    // The popup goes away even though no room was found.
    expect(game.find('立即前往')).toBeFalsy();
  });
});
