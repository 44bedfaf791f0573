import { BulletLayer } from '@game/client/handle/Game/bullet/BulletLayer';
import type { Fish } from '@game/client/handle/Game/fish/Fish';
import { FishLayerScript } from '@game/client/handle/Game/fish/FishLayerScript';
import { layers } from '@game/client/handle/Game/layers';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { RoomKind } from '@game/common/data/rooms';
import type { Point } from '@game/engine';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { vi } from 'vitest';
import { type Game, startGame, type StartOptions } from '.';

export interface RoomOptions extends StartOptions {
  /** The chair of a second player without a screen. The one who sits down first gets chair 1. */
  rivalChair?: 0 | 1;
  /** Another room than the newbies', for a player who sits there alone. */
  kind?: RoomKind;
}

/** A player seated in the newbie room. Its sea is empty unless the options ask for the director. */
export async function startRoom({ rivalChair, kind, ...options }: RoomOptions = {}) {
  const game = await startGame(options);
  const rival = new ScriptedPeer(game.server);
  const seatRival = () => rival.register('rival').logIn('rival').enterRoom();
  await game.login();
  if (rivalChair === 1) seatRival();
  await game.enterRoom(kind);
  if (rivalChair === 0) seatRival();
  const { chairId } = GameUtil.userInfo;
  const chairIdOther = 1 - chairId;
  const chairs = rivalChair === undefined ? [chairId] : [chairId, chairIdOther];
  await game.until(() => chairs.every(chair => layers.cannons()?.getCannonIsLoadOver(chair)));
  // A new cannon is ready for its first shot one interval later.
  await game.step(ConstantVals.CANNONNORMALFIRESPEED);
  return { game, rival, chairId, chairIdOther, bullets: game.get(BulletLayer), ...seaOf(game) };
}

export type Room = Awaited<ReturnType<typeof startRoom>>;

export function seaOf(game: Game) {
  const seat = game.world.rooms.seatOf(game.player);
  if (!seat) throw new Error('The player has no seat');
  const fishLayer = game.get(FishLayerScript);

  /** A fish of the server's, on a path of the table. */
  function release(kind: number, pathId = 0): Promise<Fish> {
    const [{ id }] = seat?.room.spawner.release(kind, [pathId], 30) ?? [];
    return game.until(() => fishLayer.getFishForFishId(id));
  }

  /** Releases a fish and holds it still at a place on this player's screen. */
  async function place(kind: number, at: Point): Promise<Fish> {
    const fish = await release(kind);
    await game.step();
    fish.operationFishMove(true);
    fish.resetPosCenter(at);
    return fish;
  }

  /** From now on every hit kills, or none. */
  const setLuck = (isLucky: boolean) => void vi.spyOn(game.world.dice, 'chance').mockReturnValue(isLucky);

  return { seat, fishLayer, release, place, setLuck };
}
