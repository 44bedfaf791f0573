/*
 * Seats a player in a simulated room and checks how the seat behaves when other features act on
 * it. Every test enters through sitDown, then drives the seat with server pushes, global events,
 * taps or direct calls, and looks at nodes or sent commands afterwards. Simulated time moves only
 * when a test steps or waits, so the steps between an action and its check are part of the test.
 */
import { SEAT_FIELDS, Seat } from '@game/assets/fish/cannon/parts/Seat';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { OnStage } from '@game/client/util/views/stage';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, Prefab, scenes } from '@game/engine';
import { JiBanBuffScript } from '@game/client/handle/Game/paoTaiSkill/JiBanBuffScript';
import { NobleLockRoom } from '@game/client/handle/layerScript/HonourNoble/NobleLockRoom';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { CannonLayer } from '../CannonLayer';
import { CannonNew1 } from '../CannonNew1';
import { ChengHaoGameAnim } from '../ChengHaoGameAnim';

/** What the seats do for other features. */

async function sitDown(prepare?: (layer: CannonLayer) => Promise<unknown>) {
  // The callback runs before the enter-room push, so whatever it sets on the layer is in place
  // when the seat is built. The own seat is read after the step because it comes with that push.
  const room = await startRoom();
  const { game } = room;
  const layer = game.get(CannonLayer);
  await prepare?.(layer);
  await game.push(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, buildProto.GameServerEnterRoomResp, room.seat.describe());
  await game.step(500);
  return { ...room, layer, own: layer.m_pBottomCannon! };
}

it('lets a derived seat overrule the score check, the panel, the stepping and the wing', async () => {
  const overruled = new Set<string>();
  class BattleSeat extends CannonNew1 {
    /**
     * These overrides are instance fields, assigned after the base constructor has run. They call
     * nothing in the base class, so each one replaces the original behaviour completely.
     */
    override checkScore = () => void overruled.add('score');
    override setUserInfo = () => void overruled.add('panel');
    override addOrReduceMultiple = () => void overruled.add('step');
    override addWing = () => void overruled.add('wing');
  }
  const battleSeat = (
    <Seat>
      <BattleSeat {...SEAT_FIELDS} />
    </Seat>
  );
  const { game, chairId } = await sitDown(async layer => layer.northSeaMonsterSpecialOp(await Prefab.from(battleSeat)));
  await game.tap({ x: 500, y: 400 });
  await game.tap('rBtn');
  events.emit(ConstantVals.CALL_ADD_OR_REDUCE_MULTIPLE, { addORReduce: true });
  events.emit(ConstantVals.CALL_WING_CHANGE_WING, { chairId, type: 'CB32' });
  await game.quiet();
  // A set keeps the order of first insertion and drops repeats, so this checks when each override
  // was first reached, however often it was called.
  expect([...overruled]).toEqual(['panel', 'score', 'step', 'wing']);
  expect([...game.sent(CmdCode.GAMESERVER_FISHFIRE), ...game.sent(CmdCode.GAMESERVER_FISHCHANGECANNON)]).toEqual([]);
});

it('keeps the smallest multiple when the level rises, as the player has chosen it', async () => {
  const { game, own } = await sitDown();
  own.enterRoomResp.nowCannoon = 10;
  // The level-up step goes first and must send nothing, so the one request counted after the
  // second step is the player's own.
  const asked = [true, false].map(levelUpChangeCannon => {
    events.emit(ConstantVals.CALL_ADD_OR_REDUCE_MULTIPLE, { addORReduce: true, levelUpChangeCannon });
    return game.sent(CmdCode.GAMESERVER_FISHCHANGECANNON).length;
  });
  expect(asked).toEqual([0, 1]);
});

it('pops the bond buff up in the middle of the screen, where it outlasts a change of skin', async () => {
  const setData = vi.spyOn(JiBanBuffScript.prototype, 'setData');
  const { game, own, chairId } = await sitDown();
  await game.push(CmdCode.CANNON_SKIN_BUFF, buildProto.CannonSkinBuffResp, { buffId: 1, buffStatus: 1, gain: 5 });
  await game.quiet();
  events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { chairId, type: 3 });
  await game.step(300);
  const popUp = own.cannonNode.get('jiban', JiBanBuffScript);
  // A single call shows that the change of skin did not set the buff up a second time.
  expect(setData.mock.calls).toEqual([[{ buffid: 1, gain: 5 }]]);
  // The pop-up's y is relative to the cannon, so the seat's anchor is added to get its height on
  // the stage.
  expect(popUp.node.position.y + own.anchorPosition.y).toBe(320);
});

it('flies a new title to its panel, and puts a historic one there at once', async () => {
  const { game, own } = await sitDown();
  const title = own.p_chenghaoNode!;
  await title.setTitleId(3, true);
  const flight = title.node.get('title/plate', ChengHaoGameAnim);
  // The particle has to appear before its absence means anything: waiting only for it to be gone
  // could succeed before the flight has begun.
  await game.until('particle');
  await game.until(() => !game.find('particle'));
  expect(flight.node.position).toEqual({ x: -415.1, y: -239.3 });
  expect(title.p_bChBox.children).toHaveLength(1);

  // The third argument is the historic title. Only 50 ms pass before the check, so a plate that
  // was still flying would fail it.
  await title.setTitleId(0, false, 3);
  await game.step(50);
  expect(title.node.get('title/plate').position).toEqual({ x: 400, y: 238 });
});

it('brings no title that was taken off while it waited for a show', async () => {
  const { game, own } = await sitDown();
  const show = scenes.canvas!.addComponent(OnStage);
  // Not awaited, since the title is held back by the show and time moves only in the steps below.
  void own.p_chenghaoNode!.setTitleId(3, true);
  await game.step(1000);
  expect(game.find('title/plate')).toBeUndefined();
  // The title comes off before the show ends, so the end of the wait must find nothing left to
  // bring.
  own.p_chenghaoNode!.takeOff();
  show.destroy();
  await game.step(1000);
  expect(game.find('title/plate')).toBeUndefined();
});

it("shows a noble's lock once, and only while the other chair is free", async () => {
  const { game, layer, chairIdOther: wChairID } = await sitDown();
  const locksAfterOffer = async () => {
    await game.push(CmdCode.NOBLE_QUERY_BAN_INFO, buildProto.NobleBanInfoRes, { showLock: true });
    await game.step(100);
    return layer.node.getComponentsInChildren(NobleLockRoom).length;
  };
  // The second offer must find the lock already there and add no other.
  expect([await locksAfterOffer(), await locksAfterOffer()]).toEqual([1, 1]);
  await game.push(CmdCode.GAMESERVER_OTHERENTERROOM, buildProto.GameServerEnterRoomResp, { gameserver: { wChairID } });
  expect(await locksAfterOffer()).toBe(0);
});

it('opens and closes the box of head borders, once the server has opened it', async () => {
  const { game } = await sitDown();
  const isShownAfterTap = async () => {
    await game.tap('bottomInfo/border');
    await game.step(300);
    return game.find('headBorderBox') !== undefined;
  };
  expect(await isShownAfterTap()).toBe(false);
  await game.push(CmdCode.HEAD_BORDER_GAME_RP, buildProto.HeadBorderRp, { open: true });
  // The elements are evaluated from left to right, so the three taps open, close and reopen the
  // box.
  expect([await isShownAfterTap(), await isShownAfterTap(), await isShownAfterTap()]).toEqual([true, false, true]);
});
