/*
 * Measures what the effects of forty fish caught in the same instant cost in time and memory,
 * without a browser page or a whole room. Loading the module mounts the effect and coin layers
 * once, and all rounds share them. Each round pays out the catches, times the frames around that,
 * times one more frame while coins fly, and then waits before the next. The findings are mostly
 * medians over the rounds, with the first round also given by itself.
 */
import { prepareClient } from '@game/app/prepareClient';
import { registerArt } from '@game/app/registerArt';
import { registerContent } from '@game/app/registerContent';
import { CoinLayer } from '@game/assets/scenes/parts/room/CoinLayer';
import { DeathEffectLayers } from '@game/assets/scenes/parts/room/EffectLayers';
import { Layer } from '@game/assets/scenes/parts/room/Layer';
import { CannonLayer } from '@game/client/handle/Game/cannon/CannonLayer';
import { CoinLayerSprite } from '@game/client/handle/Game/effect/CoinLayerSprite';
import { SpecialEffectLayerScript } from '@game/client/handle/Game/effect/SpecialEffectLayerScript';
import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { GameUtil } from '@game/client/util/GameUtil';
import { speciesOf } from '@game/common/fish/species';
import { assets, DESIGN, log, Node, Prefab, random, stage } from '@game/engine';
import { mount, settle, step } from '@game/engine/testing';
import { readSheets } from '@game/tools/art/readManifest';
import { type Benchmark, median } from './benchmark';

/** What a bomb finds in a full sea. */
const KINDS = [1, 1, 2, 2, 3, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 15, 1, 2, 3, 18];
/**
 * Twice the length of the list of kinds, so each entry is caught twice a round. Kind 1 stands
 * there three times and makes six catches.
 */
const FISH = 40;
const MULTIPLE = 100;
const ROUNDS = 15;

const nextFrame = () => stage.frame(1 / 60);

/**
 * The heap is compared before and after, so a garbage collection during the job lowers the figure
 * and can even make it negative.
 */
function cost(job: () => void): { ms: number; kB: number } {
  const [bytes, start] = [process.memoryUsage().heapUsed, performance.now()];
  job();
  return { ms: performance.now() - start, kB: (process.memoryUsage().heapUsed - bytes) / 1000 };
}

/** The effect layers of a room, with a seats layer that never loads. */
async function effectLayers() {
  log.info = () => {};
  registerContent();
  registerArt(readSheets());
  await prepareClient();
  const room = await mount(Layer({ children: [DeathEffectLayers(), CoinLayer()] }));
  const seats = new Node().addComponent(CannonLayer);
  GameLayerManger.putLayer('CANNONLAYER', seats.node);
  GameLayerManger.putLayer('SPECIALEFFECTLAYER', room.get('specialEffectLayer'));
  return {
    effects: room.get('specialEffectLayer', SpecialEffectLayerScript),
    coins: room.get('coinLayer', CoinLayerSprite),
  };
}

// Loaded here, since nothing can be imported once this module has run.
const { effects, coins } = await effectLayers();
// Loaded ahead, so that the first round's time doesn't include it.
await assets.load('fish/texiao/baozha', Prefab);

export const measure: Benchmark = async () => {
  // The same seed puts the fish in the same places on every run, which keeps results comparable.
  random.seed(1);
  const { chairId } = GameUtil.userInfo;

  function catchForty(): void {
    for (let fish = 0; fish < FISH; fish++) {
      const kind = KINDS[fish % KINDS.length];
      const at = { x: random.between(0, DESIGN.width), y: random.between(0, DESIGN.height) };
      effects.createSameBombEffect(kind, at);
      effects.checkShowEffect(kind, at, chairId);
      const score = speciesOf(kind).worth * MULTIPLE;
      coins.addCoinFuncToList(() => coins.addCoin(kind, score, MULTIPLE, 0, 0, at, chairId), 0);
    }
    nextFrame();
  }

  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    // The catches end with a frame of their own, so these are four frames. With 3, 1, 1 and 2 ms
    // the round counts as 3 ms, while the memory of all four is added up.
    const frames = [catchForty, nextFrame, nextFrame, nextFrame].map(cost);
    const caught = { ms: Math.max(...frames.map(({ ms }) => ms)), kB: frames.reduce((sum, { kB }) => sum + kB, 0) };
    await settle();
    await step(500);
    rounds.push({ caught, flying: cost(nextFrame) });
    // Lets the coins finish before the next round, and before the leftovers are counted after the
    // last one.
    await step(9000);
  }
  const what = 'forty catches at once: the worst frame of their effects';
  // The first round stands apart because it also pays for code that hasn't run before and isn't
  // yet optimised. The last finding counts the nodes still lying in the parts of the coin layer.
  return [
    { what: `${what}, the first time`, value: rounds[0].caught.ms, unit: 'ms', aim: 16 },
    { what, value: median(rounds.map(round => round.caught.ms)), unit: 'ms', aim: 4 },
    { what: 'the four frames that pay them allocate', value: median(rounds.map(round => round.caught.kB)), unit: 'kB' },
    {
      what: 'a frame with all their coins in the air',
      value: median(rounds.map(round => round.flying.ms)),
      unit: 'ms',
      aim: 1,
    },
    { what: 'that frame allocates', value: median(rounds.map(round => round.flying.kB)), unit: 'kB' },
    {
      what: 'coins and labels that never came back to their pools',
      value: coins.node.children.flatMap(part => part.children).length,
      unit: 'nodes',
      aim: 0,
    },
  ];
};
