/*
 * Measures what the script of a busy sea costs, in two ways: the time to push fish into empty
 * pools and give them their first step, and the time of a frame with fish and bullets. The second
 * is set against a copy in bare PixiJS, which takes its sizes and textures from the real fish and
 * finds their paths by their ids. The real school must therefore be in the layer before the copy
 * is built. Both sides then advance by the same time step and are timed side by side.
 */
import { ROUTES, trackOfPath } from '@game/common/fish/paths';
import { ORDINARY_SPECIES } from '@game/common/fish/species';
import { DESIGN, Node, Sprite, SpriteFrame, stage, SwimMesh } from '@game/engine';
import { type BrowserBenchmark, timeFramesSideBySide } from '@game/tests/benchmark';
import { Container, Mesh, PlaneGeometry, Sprite as BareSprite, Texture } from 'pixi.js';
import type { Fish } from './Fish';
import { FishLayerScript } from './FishLayerScript';
import { fishPools } from './factory/fishPools';
import { FishPath } from './path/FishPath';

const BUSY = { fish: 200, bullets: 60 };
const PUSH = 100;
const DT = 1 / 60;
/** Slow enough that no fish reaches the end of its path during the measurement, by the clock that they keep to. */
const SPEED = 10;
const COLUMNS = 8;
/** So few pixels that drawing them in software doesn't drown the time of the script. */
const TINY_RESOLUTION = 1 / 16;

/** Mostly small fry, as in a formation. */
const kindOf = (n: number) => ORDINARY_SPECIES[n % 4 ? n % 5 : (n / 4) % ORDINARY_SPECIES.length].kind;
/**
 * A fish's number alone picks its route and lane, so bareSea can find the same path again from the
 * id.
 */
const pathOf = (n: number) => ROUTES[n % ROUTES.length].lanes[n % 5];
/**
 * Bullets start 97 apart, move 1000 a second and wrap at the right edge: number 2 after 0.1
 * seconds is at 194 + 100 = 294.
 */
const bulletX = (n: number, time: number) => (n * 97 + time * 1000) % DESIGN.width;

/**
 * The adds all start together. Those that yield null are dropped, so the result can be shorter
 * than `count`.
 */
async function push(layer: FishLayerScript, count: number): Promise<Fish[]> {
  const add = (n: number) => layer.addFishForPathToUi(n, FishPath.getPath(pathOf(n)), SPEED, 1, kindOf(n), 0);
  return (await Promise.all(Array.from({ length: count }, (_, n) => add(n)))).filter(fish => fish !== null);
}

/** From the push until its fish have taken their first step, without the drawing. */
async function timePush(layer: FishLayerScript, frame: () => void): Promise<number> {
  const times = [];
  for (let round = 0; round < 15; round++) {
    const start = performance.now();
    await push(layer, PUSH);
    stage.frame(DT);
    times.push(performance.now() - start);
    frame();
    // Outside the measured time. The pools go as well as the fish, or the next round would not
    // start from empty ones.
    layer.clearAllFish();
    fishPools.destroyAll();
    frame();
  }
  // The median: of 15 sorted times the one at index 15 >> 1 = 7 is the middle, so a single slow
  // round doesn't move the result.
  return times.toSorted((a, b) => a - b)[times.length >> 1];
}

/** The same bodies and shadows on the same paths, with nothing but PixiJS. */
function bareSea(school: Fish[]): { root: Container; move(time: number): void } {
  const swimmers = school.map(({ node, fishId }) => {
    const textureOf = (frame?: SpriteFrame | null) => frame?.texture ?? Texture.WHITE;
    const geometry = new PlaneGeometry({ width: node.width, height: node.height, verticesX: COLUMNS, verticesY: 2 });
    const body = new Mesh({ geometry, texture: textureOf(node.getComponentInChildren(SwimMesh)?.spriteFrame) });
    const shadow = new BareSprite(textureOf(node.getComponentInChildren(Sprite)?.spriteFrame));
    shadow.setSize(node.width, node.height);
    return { body, shadow, geometry, height: node.height, track: trackOfPath(pathOf(fishId)) };
  });
  const bullets = Array.from({ length: BUSY.bullets }, () => new BareSprite(Texture.WHITE));
  return {
    root: new Container({ children: [...swimmers.flatMap(({ shadow, body }) => [shadow, body]), ...bullets] }),
    move(time) {
      bullets.forEach((bullet, n) => bullet.position.set(bulletX(n, time), n * 10));
      swimmers.forEach(({ body, shadow, geometry, height, track }, n) => {
        const { x, y } = track.at((time * SPEED) / track.length);
        // The heading runs from the last place to the new one, so it has to be taken before the
        // position is set.
        body.rotation = shadow.rotation = Math.atan2(y - body.y, x - body.x);
        body.position.set(x, y);
        shadow.position.set(x + 14, y + 40);
        for (let column = 0; column < COLUMNS; column++) {
          // The swing reaches up to 8 at column 0 and shrinks to 1 at column 7.
          const swing = Math.sin(time * 10 + n + column / 2) * (COLUMNS - column);
          // Positions are pairs of x and y, row after row: column 3 has its y at index 7 in the
          // first row and at 2 × 11 + 1 = 23 in the second.
          geometry.positions[2 * column + 1] = swing;
          geometry.positions[2 * (column + COLUMNS) + 1] = swing + height;
        }
        geometry.attributes.aPosition.buffer.update();
      });
    },
  };
}

export const measure: BrowserBenchmark = async display => {
  const { renderer } = display;
  renderer.resolution = TINY_RESOLUTION;
  const layer = stage.root.addChild(new Node()).addComponent(FishLayerScript);
  const frame = () => {
    stage.frame(DT);
    renderer.render(stage.world);
  };
  // Comes before the busy sea is filled, since each round clears the layer and destroys the pools.
  const pushMs = await timePush(layer, frame);

  const bare = bareSea(await push(layer, BUSY.fish));
  const spriteFrame = new SpriteFrame(16, 16, Texture.WHITE);
  const bullets = Array.from({ length: BUSY.bullets }, () => stage.root.addChild(new Node()));
  for (const bullet of bullets) bullet.addComponent(Sprite, { spriteFrame });
  // Each side keeps its own clock, so both move on by DT a frame in whatever order the frames are
  // run.
  let [ourTime, bareTime] = [0, 0];
  const ourFrame = () => {
    ourTime += DT;
    bullets.forEach((bullet, n) => bullet.setPosition(bulletX(n, ourTime), n * 10));
    frame();
  };
  const bareFrame = () => {
    bare.move((bareTime += DT));
    renderer.render(bare.root);
  };
  const [ours, theirs] = timeFramesSideBySide(display, [ourFrame, bareFrame]);
  return [
    { what: `a push of ${PUSH} fish into empty pools, with their first step`, value: pushMs, unit: 'ms' },
    { what: `a frame of ${layer.fishArray.length} real fish and ${BUSY.bullets} bullets`, value: ours, unit: 'ms' },
    { what: '  against the same pictures in bare PixiJS', value: ours / theirs, unit: '×', aim: 1.5 },
  ];
};
