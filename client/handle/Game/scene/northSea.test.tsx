/*
 * Logs in to the north-sea game type and fires one shot, with a small overlay prefab that brings
 * its own cannon and bullet. The node named `harpoon` comes from that bullet alone, so finding it
 * proves which bullet was fired.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { assets, bind, Component, moduleSource, Prefab } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { Bullets } from '../bullet/Bullets';
import { CannonLayer } from '../cannon/CannonLayer';

/** The battle's overlay, as far as the room knows it. */
class northSeaMosterMain extends Component {
  cannon = bind(Prefab);
  bulletPre = bind(Prefab);
}
/**
 * JSX takes a tag in lower case for a built-in element, so the class needs a capitalised alias.
 */
const Battle = northSeaMosterMain;

const harpoon = (
  <sprite name="harpoon">
    <Bullets bullet="." />
  </sprite>
);
const overlay = async () => (
  <node>
    <Battle cannon="fish/cannon/stackedSeat" bulletPre={harpoon} />
  </node>
);
assets.addSource(moduleSource(Prefab, { 'fish/northSea/northSeaGame': overlay }, Prefab.from));

it('fights the north-sea battle with its own cannon and bullets, and without the room’s buttons', async () => {
  const game = await startGame();
  await game.login();
  LoginManger.sendGameLgin(ROOM_KINDS[0].serverId, ConstantVals.GAME_TYPE_NORTHSEAMONSTER);
  // The server must have given the player a seat before a tap can fire.
  await game.until(() => game.world.rooms.seatOf(game.player));
  await game.step(1500);
  await game.tap({ x: 568, y: 330 });
  await game.until('harpoon');
  expect(game.find('gameBtnLayer')).toBeUndefined();
  // `toBe` asks for the very same prefab, not an equal one.
  expect(game.get(CannonLayer).cannon).toBe(game.get(Battle).cannon);
});
