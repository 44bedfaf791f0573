/*
 * Sets up a logged-in game whose room is empty but for a mounted fish layer, and hands out helpers
 * that fill it. `swim` and `standing` put fish straight into the layer under ids counted here,
 * while `pushFish` sends the server's message and so takes the client's own way of receiving fish.
 */
import { buildProto, CmdCode, type Draft, type GameServerFishInfo } from '@game/common/proto';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Point, scenes } from '@game/engine';
import { mount } from '@game/engine/testing';
import { startGame } from '.';
import type { Fish } from '@game/client/handle/Game/fish/Fish';
import { FishLayerScript } from '@game/client/handle/Game/fish/FishLayerScript';
import { Path } from '@game/client/handle/Game/fish/path/Path';

/**
 * The way is 1336 + 200 = 1536 long, which at the default speed of 128 takes 12 seconds.
 */
const ACROSS = Path.through({ x: -200, y: 300 }, { x: 1336, y: 300 });

/** A player in a room that has nothing but its fish layer. */
export async function startSea(chairId = 1) {
  const game = await startGame();
  await game.login();
  await game.enterEmptyRoom();
  // Set before the layer is mounted, so that the layer finds the chair from its start.
  GameUtil.userInfo.chairId = chairId;
  const node = await mount(
    <node>
      <FishLayerScript />
    </node>,
    scenes.current ?? undefined,
  );
  const layer = node.component(FishLayerScript);
  let lastId = 0;

  const fishOf = (id: number): Fish => {
    const fish = layer.getFishForFishId(id);
    if (!fish) throw new Error(`The layer holds no fish ${id}`);
    return fish;
  };

  /** By default the fish crosses the room in 12 seconds. */
  async function swim(kind: number, path: Path | null = ACROSS, speed = 128): Promise<Fish> {
    const id = ++lastId;
    await layer.addFishForPathToUi(id, path, speed, 1, kind, 0);
    await game.step();
    return fishOf(id);
  }

  async function standing(kind: number, at: Point): Promise<Fish> {
    // Null reaches the layer as it is, since a default parameter replaces only undefined.
    const fish = await swim(kind, null);
    fish.node.position = at;
    return fish;
  }

  async function pushFish(...entries: Draft<GameServerFishInfo>[]): Promise<void> {
    // The entry is spread last, so its own type and speed win over these.
    const fishInfo = entries.map(entry => ({ fishType: 1, fishspeed: 100, ...entry }));
    await game.push(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, { fishInfo });
    await game.step(50);
  }

  return { game, layer, fishOf, swim, standing, pushFish, ids: () => layer.fishArray.map(fish => fish.fishId) };
}
