/*
 * Tests the seat prefabs that the room doesn't use by itself: one stacked from separate parts and
 * one that stands alone. The stacked seat is handed to the layer and comes into being through the
 * usual server reply, while the standalone one is built and attached by hand. Both are then driven
 * by taps and events, as in play.
 */
import { Barrel } from '@game/assets/fish/cannon/parts/Barrel';
import { Base } from '@game/assets/fish/cannon/parts/Base';
import { MultipleNumber, MultiplePanel } from '@game/assets/fish/cannon/parts/multiple';
import { FROM_THE_ANCHOR, Seat, SEAT_FIELDS } from '@game/assets/fish/cannon/parts/Seat';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, Button, events, Label, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { type Room, startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { Cannon } from './Cannon';
import { CannonLayer } from './CannonLayer';
import { CannonMultipleNumber } from './CannonMultipleNumber';
import { CannonNew } from './CannonNew';
import { HeadSkin11 } from './skin/HeadSkin11';
import { LOOKS, skinPath } from './skinPaths';

const [basic] = LOOKS;

/** The room itself seats a `CannonNew1`. These are the prefabs of the other makes. */
const stackedSeat = (
  <Seat standIns={[<Base look={basic} />, <Barrel look={basic} level={1} />, <MultiplePanel />, <MultipleNumber />]}>
    <Cannon
      {...SEAT_FIELDS}
      p_chenghaoNode="title"
      p_defaultCannonBase="dizuo"
      p_defaultcannon="pao"
      p_defaultcannonMultipleBg="multiplePanel"
      p_defaultcannonMultipleNumber="multipleNumber"
    />
  </Seat>
);

const standaloneSeat = (
  <Seat>
    <CannonNew {...SEAT_FIELDS} muzzles={FROM_THE_ANCHOR} />
  </Seat>
);

const layerOf = ({ game }: Room) => game.get(CannonLayer);

/**
 * The prefab has to be exchanged before the reply is pushed, because the reply is what makes the
 * layer instantiate it. The step afterwards gives the seat time to load its parts.
 */
async function sitDown() {
  const room = await startRoom();
  layerOf(room).northSeaMonsterSpecialOp(await Prefab.from(stackedSeat));
  await room.game.push(CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, buildProto.GameServerEnterRoomResp, room.seat.describe());
  await room.game.step(600);
  return { room, seat: layerOf(room).m_pBottomCannon! };
}

it('stacks a cannon from parts, and swaps only the barrel for a multiple', async () => {
  const { room, seat } = await sitDown();
  // Held from before the tap, so that isValid tells whether this very node outlived the change of
  // multiple.
  const base = seat.cannonNode.get('dizuo');
  await room.game.tap('reduce');
  await room.game.step(300);
  expect([seat.cannonNode.get('multipleNumber/label', Label).string, base.isValid]).toEqual(['100', true]);
  const barrel = seat.mpCannon!.get('cannon/upright/body/level2', Sprite);
  expect(barrel.spriteFrame).toBe(assets.get(skinPath(1, 'barrel_2'), SpriteFrame));

  events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { chairId: room.chairId, type: 'PT11', cannonStage: 1 });
  await room.game.step(300);
  expect(seat.node.children.filter(child => child.getComponent(Button))).toHaveLength(2);
  const head = seat.node.getComponentInChildren(HeadSkin11)!.node.get('cap');
  // A shot from the other chair must leave this head at rest; the tap further down fires from the
  // own chair and makes it grow.
  events.emit(ConstantVals.CALLFIRE, { chairId: 1 - room.chairId, x: 0, y: 0, radian: 0, bulletId: 1 });
  await room.game.step(100);
  expect(head.scale).toBe(1);
  await room.game.tap({ x: 500, y: 400 });
  await room.game.step(100);
  expect(head.scale).toBeGreaterThan(1);
  // The score that the client counted down has to match the server's wallet after the shot.
  expect(room.game.player.wallet.score).toBe(GameUtil.userInfo.lUserScore);
});

it('fans out the buttons of a stacked number, and takes no press while they slide home', async () => {
  const { room, seat } = await sitDown();
  const number = seat.node.getComponentInChildren(CannonMultipleNumber)!;
  const place = number.cannonButton.position;
  // The first press opens the fan, the second sends it home, and the third comes during the slide
  // and must be ignored. If it counted, the button would still be out after 400 ms.
  for (let press = 0; press < 3; press++) number.popUpButton();
  expect(number.cannonButton.active).toBe(true);
  await room.game.step(400);
  expect(number.cannonButton.active).toBe(false);
  // The slide has to end exactly where it began, or the buttons would drift with every use.
  expect(number.cannonButton.position).toEqual(place);

  number.popUpButton();
  // Under the ban a tap leaves the fan open and leads nowhere. Once the ban is lifted, the same
  // tap opens the wing view.
  events.emit(ConstantVals.CALL_SET_CANNON_SKIN_BAN, true);
  await room.game.tap(number.cannonButton);
  expect(number.cannonButton.active).toBe(true);
  events.emit(ConstantVals.CALL_SET_CANNON_SKIN_BAN, false);
  await room.game.tap(number.cannonButton);
  await room.game.until('wingMainView');
});

it("stands alone, fires at its skin's pace and steps down to the level's floor", async () => {
  const room = await startRoom();
  events.emit(ConstantVals.CALL_CANNON_ALLDESTORY);
  // Chosen before describe is called below, so that the seat's reply already carries the 50.
  room.seat.chooseMultiple(50);
  const seat = (await Prefab.from(standaloneSeat)).instantiate().component(CannonNew);
  // No layer fills this seat, so its chair and reply are set by hand before it joins the tree.
  seat.chairId = room.chairId;
  seat.enterRoomResp = buildProto.GameServerEnterRoomResp.create(room.seat.describe());
  layerOf(room).node.get('BOTTOM').addChild(seat.node);
  await room.game.step(300);
  // An ordinary shot waits 400 and a quick bullet 100.
  expect([{ ratioTime: 1 }, { isQuickBullet: true }].map(notice => seat.fireInterval(notice))).toEqual([400, 100]);

  // A score of 35 can't pay for a shot at 50, so the tap has to bring the multiple down, here to
  // 10.
  GameUtil.userInfo.lUserScore = 35;
  await room.game.tap({ x: 500, y: 400 });
  await room.game.step(300);
  expect(seat.cannonMultipleLabel?.string).toBe('10');
});
