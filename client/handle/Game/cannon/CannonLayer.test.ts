/*
 * Runs the cannon layer inside a simulated room and checks what the player would see, hear about
 * or send. Each test starts its own room, drives it by server pushes, client events or taps, and
 * then steps the game clock so that loading and animations can finish before the checks. The first
 * group covers the other player's seat, including lost connections; the second covers the own
 * cannon's skins, multiples, wings and muzzles, plus a custom base on the other seat. A last test
 * covers entering during a formation.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type Draft, type GameServerEnterRoomResp } from '@game/common/proto';
import { assets, events, type Node, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { type Room, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, vi } from 'vitest';
import { WingDataMap } from '../wing/WingConstanVals';
import { CannonLayer } from './CannonLayer';
import { EXTENDED_MUZZLES } from './assembly/muzzles';
import { CannonNew1 } from './CannonNew1';
import { skinPath } from './skinPaths';

type SeatDraft = Draft<GameServerEnterRoomResp>;

const OTHER = 0;
const layerOf = ({ game }: Room) => game.get(CannonLayer);
const picture = (path: string) => assets.get(path, SpriteFrame);
const frameOf = (node: Node, path: string) => node.get(path, Sprite).spriteFrame;

/**
 * Fields in `reply` override the defaults. The player's fields are merged separately, so a test
 * that sets one of them keeps the chair and the name. A second call replaces the seat, and the
 * returned one is the new one.
 */
async function seatOther(room: Room, reply: SeatDraft = {}, player: SeatDraft['gameserver'] = {}) {
  await room.game.push(CmdCode.GAMESERVER_OTHERENTERROOM, buildProto.GameServerEnterRoomResp, {
    nowCannoon: 10,
    maxCanoon: 100,
    ...reply,
    gameserver: { wChairID: OTHER, szNickName: '海风', ...player },
  });
  await room.game.step(300);
  return layerOf(room).m_pTopCannon!;
}

/**
 * Acts on the player's own chair. The type may be a skin id such as 'PT07' or a bare kind such as
 * 8.
 */
async function changeSkin({ game, chairId }: Room, type: string | number, cannonStage = 1) {
  events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { chairId, type, cannonStage });
  await game.step(300);
}

describe('the other seat', () => {
  it('waits, shows who comes, and keeps nothing of him when he goes', async () => {
    const room = await startRoom();
    const { game } = room;
    expect(game.texts()).toContain('等待玩家加入…');

    const player = { lScore: 777, cbMemberOrder: 2, newCbMemberOrder: 12, dwExperience: 300, wFaceID: 3 };
    const { node } = await seatOther(room, { userStatus: 1 }, { ...player, customFaceIcon: 'theme/coin' });
    expect(game.texts('cannonLayer')).toEqual(expect.arrayContaining(['海风', '777', '3', '正在挑战首领']));
    expect(game.texts()).not.toContain('等待玩家加入…');
    expect(frameOf(node, 'topInfo/vip')).toBe(picture('fish/common2/vip/vip10'));
    // The picture follows wFaceID 3, although customFaceIcon names another one.
    expect(frameOf(node, 'topInfo/head')).toBe(picture('fish/personal_data/res/touxiang_3'));
    expect(['rBtn', 'jifen/skinsHint'].filter(path => node.get(`cannonNode/cannon/${path}`).active)).toEqual([]);
    const figurehead = node.get('cannonNode/cannon/pao/cannon/upright/body/crest');
    // Compares two points along the crest's own y axis in world space, which shows whether it
    // stands upright whatever the rotations of its parents.
    expect(figurehead.toWorld({ x: 0, y: 10 }).y).toBeGreaterThan(figurehead.toWorld().y);

    await game.push(CmdCode.GAMESERVER_OTHERSTANDUP, buildProto.GameServerStandUpResp, { chairid: OTHER });
    await game.step(100);
    expect([node.isValid, GameUtil.userInfo.chairIdOther]).toEqual([false, -1]);
    // With the top seat gone, the layer has no seat left to answer for this chair.
    expect(layerOf(room).getCannonTypeForChairId(OTHER)).toBeUndefined();
    expect(game.texts()).toContain('等待玩家加入…');
    expect(game.texts()).not.toContain('正在挑战首领');
  });

  it('draws a pushed shot mirrored, and once when the seat was just replaced', async () => {
    const room = await startRoom();
    await seatOther(room);
    // Seated twice on purpose: if the replaced seat still listened, the one CALLFIRE below would
    // add two bullets.
    const seat = await seatOther(room);
    const added = vi.spyOn(room.bullets, 'addBullet');
    events.emit(ConstantVals.CALLFIRE, { chairId: OTHER, x: 600, y: 140, radian: 1, bulletId: 5 });
    // Only y is mirrored: 140 from the bottom becomes 640 - 140 = 500. The angle turns from 1
    // radian to about -57.3 degrees.
    expect(added.mock.calls.map(call => call[1])).toEqual([{ x: 600, y: 500 }]);
    expect(seat.mpCannon?.angle).toBeCloseTo(-180 / Math.PI);
  });

  it("changes its own head border and not the player's", async () => {
    const room = await startRoom();
    const { node } = await seatOther(room);
    await room.game.push(CmdCode.HEAD_BORDER_CHANGE, buildProto.HeadBorderEqChangeResp, {
      borderId: 4,
      stage: 2,
      userId: 9,
    });
    await room.game.step(100);
    // The picture's name joins border id and stage, 4 and 2.
    expect(frameOf(node, 'topInfo/border')).toBe(picture('fish/cannon/headBox/4_2'));
    expect(GameUtil.userInfo.headIconBorder.id).toBe(0);
  });

  it('makes its entrance with an upgraded skin, and is shown after it', async () => {
    const room = await startRoom();
    // The row matches the skin and the star with which the seat arrives below, and asks for the
    // show.
    WingDataMap.upgradeConfig = [{ ptId: 'PT07', star: 5, showAct: true }];
    const { node } = await seatOther(room, { cannonSkin: 'PT07', cannonStage: 2, cannonStar: 5 });
    // seatOther has stepped 300 ms by now, so this looks into the middle of the entrance: the
    // seat's parent is transparent while the effect runs.
    expect([node.parent?.opacity, room.game.find('CannonEnterRoomEffLayer/entrance')?.isValid]).toEqual([0, true]);
    await room.game.step(2000);
    expect([node.parent?.opacity, room.game.find('CannonEnterRoomEffLayer/entrance')]).toEqual([255, undefined]);
  });

  it('keeps the lock of the empty chair off a player who is there still after a cut', async () => {
    const { game } = await startRoom({ rivalChair: 0, scenario: { vip: 3 } });
    game.cut();
    // Long enough for the connection to come back and the seats to be restored. The layer asks
    // about the lock only while the top seat is empty, and takes the widget away if somebody sat
    // down while it loaded.
    await game.step(6000);
    expect([game.find('noble_lock_view'), game.get(CannonLayer).m_pTopCannon?.isLoadOver]).toEqual([undefined, true]);
  });

  it.each([
    ['is there still', false, false, [false]],
    ['has left', true, false, [true]],
    ['has made way for somebody else', true, true, [true, false]],
  ])('knows after a cut whether the other player %s', async (_, leaves, isFollowed, told) => {
    const { game, rival, seat } = await startRoom({ rivalChair: 0 });
    // The connection stays down until isDown is cleared, so the client misses the changes made to
    // the room in between and has to find them out afterwards.
    game.cut({ stayDown: true });
    if (leaves) game.world.rooms.leave(rival.player);
    if (isFollowed) seat.room.seatRobot();
    // Recording starts before the connection returns, so the list holds what the client concludes
    // from the new state. A successor must give both values in order: first free, then taken.
    const heard = game.heard(ConstantVals.OTHER_CHAIR_FREE);
    game.network.isDown = false;
    await game.step(6000);
    expect(heard).toEqual(told.map(value => [{ value }]));
  });

  it('sees the skin that a player puts on, if he owns it', async () => {
    const room = await startRoom({ rivalChair: 0 });
    // PT12 is sent last, so it would be the skin on show if ownership were not checked.
    for (const skinId of ['PT03', 'PT12'])
      room.rival.send(CmdCode.CANNON_SKIN_USE, buildProto.UseCannonSkinReq, { skinId });
    await room.game.step(300);
    expect(layerOf(room).m_pTopCannon?.shot._fireCannonType).toBe(3);
    // These are the entries of the player's own list, not of the rival's.
    expect(GameUtil.cannonSkinList?.items.slice(0, 4).map(({ status }) => status)).toEqual([-1, 1, 1, 0]);
  });
});

describe('a cannon of one prefab', () => {
  it('takes the last of two multiples in one frame, and keeps its buttons meanwhile', async () => {
    const room = await startRoom();
    const seat = layerOf(room).m_pBottomCannon!;
    const plus = room.game.get('rBtn');
    // No step lies between the two events, so the second change arrives before the first can
    // finish loading. Level 1 with 50 has to win over level 2 with 90.
    for (const [level, cannonmultiple] of [
      [2, 90],
      [1, 50],
    ]) {
      events.emit(ConstantVals.CANNONCHANGEMULTIPLE, { chairId: room.chairId, level, cannonmultiple });
    }
    await room.game.step(100);
    // `plus` was fetched before the changes, so its validity proves that the button was kept and
    // not built anew.
    expect([seat.nCannonmultiple, seat.cannonMultipleLabel?.string, plus.isValid]).toEqual([50, '50', true]);
    expect(seat.mpCannon?.get('cannon', Skeleton).animation).toBe('bIdle');
  });

  // A stage counts only for a kind that has stages: 7 at stage 3 becomes '7_3', while 8 at stage 3
  // stays '8'. Type 99 is drawn with the look of skin 1.
  it.each([
    ['PT07', 3, '7_3'],
    [8, 3, '8'],
    [99, 1, '1'],
  ])('draws the skin %s at stage %d as %s, and carries its wing over', async (type, stage, id) => {
    const room = await startRoom();
    const seat = layerOf(room).m_pBottomCannon!;
    events.emit(ConstantVals.CALL_WING_CHANGE_WING, { chairId: room.chairId, type: 'CB32' });
    const wing = await room.game.until(() => seat.wingNode);
    await changeSkin(room, type, stage);
    expect(frameOf(seat.cannonNode, 'cannon/jifen')).toBe(picture(skinPath(id, 'plate')));
    // Identity matters here: the wing must be the same node as before the skin change, not a
    // reloaded copy.
    expect(seat.cannonNode.get('cannon/wingNode/32')).toBe(wing);
    events.emit(ConstantVals.CALL_WING_CHANGE_WING, { chairId: room.chairId, type: '' });
    // Checked without a step, so taking the wing off has to work at once.
    expect([wing.isValid, layerOf(room).getWingType(room.chairId)]).toEqual([false, 0]);
  });

  it("shows the god of wealth's base of each barrel level", async () => {
    const room = await startRoom();
    const { cannonNode } = layerOf(room).m_pBottomCannon!;
    await changeSkin(room, 10);
    // A change of multiple has to reach the base too, not just the barrel: level 2 calls for
    // 'base_2'.
    events.emit(ConstantVals.CANNONCHANGEMULTIPLE, { chairId: room.chairId, level: 2, cannonmultiple: 90 });
    await room.game.step(100);
    expect(frameOf(cannonNode, 'cannon/dizuo/plate')).toBe(picture(skinPath(10, 'base_2')));
  });

  it('fires on with the old skin when the new one fails to load', async () => {
    const room = await startRoom();
    // A null result stands for a failed load. The tap must still send exactly one shot, so the
    // failure may not leave the cannon blocked.
    vi.spyOn(layerOf(room).m_pBottomCannon!, 'loadPreToNode').mockResolvedValue(null);
    await changeSkin(room, 5);
    await room.game.tap({ x: 500, y: 400 });
    expect(room.game.sent(CmdCode.GAMESERVER_FISHFIRE)).toHaveLength(1);
  });

  it('fires from the muzzle that its tables name', async () => {
    const room = await startRoom();
    // Set before the skin changes, so that the cannon that fires is built with these tables in
    // place.
    room.game.get('BOTTOM').get('seat', CannonNew1).muzzles = EXTENDED_MUZZLES;
    await changeSkin(room, 8);
    await room.game.tap({ x: 568, y: 400 });
    expect(room.game.sent(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireReq)[0].bullety).toBeCloseTo(138);
  });

  it('stands on the base that its builder chose', async () => {
    const room = await startRoom();
    const { cannonNode } = await seatOther(room, { cannonSkin: 'PT42', customSkins: ['1', '6'] });
    // The base belongs to skin 44, not to the worn PT42: it follows from the customSkins sent with
    // the seat.
    expect(frameOf(cannonNode, 'cannon/dizuo/dizuo/plate')).toBe(picture(skinPath(44, 'base')));
  });
});

it('sits down into a formation without firing', async () => {
  const { game, seat } = await startRoom();
  await game.push(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, buildProto.GameServerEnterRoomResp, {
    ...seat.describe(),
    fishScene: 1,
  });
  await game.step(500);
  // Cleared by hand, so that the silence checked below can't be put down to this flag.
  GameUtil.globalDataInfo.bFishArrayIng = false;
  events.emit(ConstantVals.CONTINUOUSFIRE, { x: 500, y: 400 });
  await game.step(500);
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toEqual([]);
});
