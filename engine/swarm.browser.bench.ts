/*
 * Times a frame of this engine against a frame of bare PixiJS that moves equally many things along
 * the same paths. Both scenes compute place and angle from a thing's index and its elapsed time,
 * and both advance by DT a frame. The result is the engine's time in milliseconds and its ratio to
 * the bare one.
 */
import { type BrowserBenchmark, timeFramesSideBySide } from '@game/tests/benchmark';
import { Container, Mesh, PlaneGeometry, Sprite as BareSprite, Texture } from 'pixi.js';
import { Component, DESIGN, Node, Sprite, SpriteFrame, stage, SwimMesh } from './index';

const FISH = 200;
const BULLETS = 60;
const [LENGTH, HEIGHT, COLUMNS] = [120, 60, 8];
const DT = 1 / 60;
/** So few pixels that drawing them in software doesn't drown the time of the script. */
const TINY_RESOLUTION = 1 / 16;

/** The way of the nth thing at a time; both scenes use it. */
const xAt = (n: number, time: number) => (n * 97 + time * 80) % DESIGN.width;
const yAt = (n: number, time: number) => ((n * 53) % DESIGN.height) + Math.sin(time + n) * 20;
const angleAt = (n: number, time: number) => Math.cos(time + n) * 14;

class Traveller extends Component {
  n = 0;
  private time = 0;

  override update(dt: number): void {
    const time = (this.time += dt);
    this.node.setPosition(xAt(this.n, time), yAt(this.n, time));
    this.node.angle = angleAt(this.n, time);
  }
}

function fillStage(): void {
  const spriteFrame = new SpriteFrame(LENGTH, HEIGHT, Texture.WHITE);
  const layer = stage.root.addChild(new Node());
  for (let n = 0; n < FISH + BULLETS; n++) {
    const node = new Node();
    if (n < FISH) node.addComponent(SwimMesh, { spriteFrame });
    else node.addComponent(Sprite, { spriteFrame });
    node.addComponent(Traveller, { n });
    layer.addChild(node);
  }
}

function bareScene(): { root: Container; move(): void } {
  const texture = Texture.WHITE;
  // Each fish needs a geometry of its own: bend writes into the vertices, so a shared one would
  // give all fish the same shape.
  const strip = () => new PlaneGeometry({ width: LENGTH, height: HEIGHT, verticesX: COLUMNS, verticesY: 2 });
  const fish = Array.from({ length: FISH }, () => new Mesh({ geometry: strip(), texture }));
  // Fish come first, as in fillStage, so an index below FISH finds the same thing in both lists.
  const things = [...fish, ...Array.from({ length: BULLETS }, () => new BareSprite(texture))];
  let time = 0;
  return {
    root: new Container({ children: things }),
    move() {
      time += DT;
      for (let n = 0; n < things.length; n++) {
        things[n].position.set(xAt(n, time), yAt(n, time));
        things[n].angle = angleAt(n, time);
        if (n < FISH) bend(fish[n].geometry, time * 10 + n);
      }
    },
  };
}

/**
 * Vertices lie row by row as x, y pairs, so column 3 has its y values at 7 in the first row and 23
 * in the second. The swing shrinks from at most 8 at column 0 to at most 1 at column 7.
 */
function bend({ positions, attributes }: PlaneGeometry, phase: number): void {
  for (let column = 0; column < COLUMNS; column++) {
    const swing = Math.sin(phase + column / 2) * (COLUMNS - column);
    positions[2 * column + 1] = swing;
    positions[2 * (column + COLUMNS) + 1] = swing + HEIGHT;
  }
  // The positions were changed in place, so the buffer must be told to upload them again.
  attributes.aPosition.buffer.update();
}

export const measure: BrowserBenchmark = display => {
  const { renderer } = display;
  renderer.resolution = TINY_RESOLUTION;
  fillStage();
  const scene = bareScene();
  const ourFrame = () => {
    stage.frame(DT);
    renderer.render(stage.world);
  };
  const bareFrame = () => {
    scene.move();
    renderer.render(scene.root);
  };
  // Both frames include moving and rendering; here 3 ms against 2 ms would give the ratio 1.5,
  // just the aim.
  const [ours, bare] = timeFramesSideBySide(display, [ourFrame, bareFrame]);
  return [
    { what: `a frame of ${FISH} swimming fish and ${BULLETS} bullets, moved and submitted`, value: ours, unit: 'ms' },
    { what: '  against the same pictures in bare PixiJS', value: ours / bare, unit: '×', aim: 1.5 },
  ];
};
