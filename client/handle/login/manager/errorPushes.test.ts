/*
 * Drives a running game into a room that refuses the player and checks that he ends up in the seat
 * he had. The first test compares server and client after a plain refusal: seat, skill, boss,
 * visible fish and a shot that still gets through. The second cuts the line at several moments
 * after the choice, so the loss can fall before or after the room login.
 */
import { FishLayerScript } from '@game/client/handle/Game/fish/FishLayerScript';
import { layers } from '@game/client/handle/Game/layers';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { BOSS_FISH } from '@game/common/fish/kinds';
import { SKILL_IDS } from '@game/common/ids';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { CmdCode } from '@game/common/proto';
import { isInRoom } from '@game/common/fish/curve';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { LoginManger } from '../LoginManger';

/**
 * Picked by position, the second and fourth kinds, so reordering ROOM_KINDS changes which rooms
 * are tested.
 */
const [, HUNDRED, , TEN_THOUSAND] = ROOM_KINDS;
const CLOSED_ROOM = 999;

it('gives the seat back, with a skill that still runs and the boss of a lamp, when another room is refused', async () => {
  const { game, seat } = await startRoom({
    kind: HUNDRED,
    director: true,
    scenario: { level: 30, score: HUNDRED.minScore, props: [{ id: PropId.LAMP, count: 1 }] },
  });
  const { rooms } = game.world;
  for (const id of [SKILL_IDS.SKILL_ATTACKDOUBLE, SKILL_IDS.SKILL_NORMALLAMP]) rooms.skills.use(seat, id);
  game.player.wallet.take({ id: -1, count: 5000 });
  await game.step(2000);
  LoginManger.sendGameLgin(TEN_THOUSAND.serverId, ConstantVals.GAME_TYPE_SEASON);
  await game.until(`进入${TEN_THOUSAND.name}需要携带100万幸运豆`);
  await game.tap('确定');
  await game.step(5000);

  const back = rooms.seatOf(game.player)!;
  // The refused login asked for the season type, so the normal type here shows that the client's
  // game type was put back too.
  expect([game.scene, back.isPresent, back.room.kind, GameUtil.gameType]).toEqual([
    ConstantVals.GAMESCENENAME,
    true,
    HUNDRED,
    ConstantVals.GAME_TYPE_NORMAL,
  ]);
  // A skill that has ended gives undefined, which fails this comparison as well.
  expect(rooms.skills.running(back, SKILL_IDS.SKILL_ATTACKDOUBLE)?.secondsLeft).toBeLessThan(25);
  const boss = back.room.sea.fish.find(({ species }) => BOSS_FISH.has(species.kind));
  // If the boss has left the server's sea, its id is undefined and no fish on the client can
  // match.
  await game.until(() => game.get(FishLayerScript).livingFish.some(({ fishId }) => fishId === boss?.id));
  const inSight = game.get(FishLayerScript).livingFish.filter(({ node }) => node.active && isInRoom(node));
  // Without this minimum, an empty screen would pass the next check, which looks for visible fish
  // that the server does not have.
  expect(inSight.length).toBeGreaterThan(5);
  expect(inSight.filter(({ fishId }) => !back.room.sea.find(fishId))).toEqual([]);
  await game.until(() => layers.cannons()?.getCannonIsLoadOver(GameUtil.userInfo.chairId));
  // Counted before the tap, so only a new shot can raise the number.
  const shots = game.received(CmdCode.GAMESERVER_FISHFIRE).length;
  await game.tap({ x: 568, y: 320 });
  await game.step(1000);
  expect(game.received(CmdCode.GAMESERVER_FISHFIRE).length).toBeGreaterThan(shots);
  await expectSettled(game);
});

it.each([
  [0, 'room'],
  [34, 'room'],
  [68, 'room'],
  [102, 'room'],
  [34, 'match'],
])('gives it back though the line is lost %i ms after the choice of a %s', async (ms, choice) => {
  const { game } = await startRoom();
  await game.step(2000);
  const { GAME_TYPE_MATCH, GAME_TYPE_NORMAL } = ConstantVals;
  LoginManger.sendGameLgin(CLOSED_ROOM, choice === 'match' ? GAME_TYPE_MATCH : GAME_TYPE_NORMAL);
  if (ms > 0) await game.step(ms);
  // With 0 ms nothing is stepped between the choice and this cut.
  game.cut();
  await game.step(10_000);
  expect([game.scene, game.world.rooms.seatOf(game.player)?.isPresent]).toEqual([ConstantVals.GAMESCENENAME, true]);
  // The room has refused the player only if the login went out before the loss.
  if (game.find('确定')) await game.tap('确定');
  await game.step(1000);
  // Checked again because confirming a refusal leads to the hall when the player counts as
  // seatless.
  expect(game.scene).toBe(ConstantVals.GAMESCENENAME);
});
