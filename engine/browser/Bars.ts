import { Buffer, BufferUsage, Container, GlProgram, Mesh, MeshGeometry, Shader, Texture } from 'pixi.js';
import { DESIGN, mapRect, type Point, type Rect } from '../core/geometry';
import type { Node } from '../core/Node';
import { type Cover, growthOf, hidesAllBeneath, opacityOf } from '../widgets/backdrops';
import { fragment, vertex } from './barsShader';

/** How many units beyond the stage's edge the scenery fades away, if the backdrop itself reaches that far. */
const FADE = 70;
/**
 * How deep the strip along the stage's edge is that counts: a backdrop shows in the bar as far as it fills the strip.
 * So a backdrop that slides in fades in there.
 */
const RIM = 100;
const DEEP_SEA = 0x082b5e;

const STAGE: Rect = { x: 0, y: 0, ...DESIGN };

interface Side {
  rim: Rect;
  /** How far a box sticks out of the stage there. */
  reach(box: Rect): number;
}

/** Clockwise, like the corners. */
const SIDES: Side[] = [
  { rim: { ...STAGE, width: RIM }, reach: ({ x }) => -x },
  { rim: { ...STAGE, y: DESIGN.height - RIM, height: RIM }, reach: ({ y, height }) => y + height - DESIGN.height },
  { rim: { ...STAGE, x: DESIGN.width - RIM, width: RIM }, reach: ({ x, width }) => x + width - DESIGN.width },
  { rim: { ...STAGE, height: RIM }, reach: ({ y }) => -y },
];

/** Red, green, blue and opacity from 0 to 1, the colours multiplied by the opacity. */
type Veil = [number, number, number, number];

/** A backdrop beneath all the sheets of colour that lie over it. */
interface Scenery {
  texture: Texture;
  size: [number, number];
  color: number[];
  opacity: number;
  box: Rect;
  /** The place in the picture, from 0 to 1, at the world's origin, and how it changes with each unit. */
  place: Point;
  pace: Point;
  veil: Veil;
}

/**
 * The bars beside the stage, where the window has another shape. They hide what waits there for its entrance, and carry
 * the scenery on.
 */
export class Bars {
  /** A mesh for each backdrop in sight. It covers all bars at once, since a slow phone takes its time for each mesh. */
  readonly container = new Container<Mesh<MeshGeometry, Shader>>();
  private bars: Bar[] = [];

  /** `view` is the window in world units. */
  fit(view: Rect): void {
    for (const mesh of this.container.removeChildren()) mesh.destroy();
    const [inner, outer] = [cornersOf(STAGE), cornersOf(view)];
    this.bars = SIDES.map((side, index) => {
      const next = (index + 1) % SIDES.length;
      return { side, depth: side.reach(view), corners: [inner[index], inner[next], outer[next], outer[index]] };
    }).filter(({ depth }) => depth > 0.5);
  }

  /** `covers` are those that can be seen, from back to front. */
  follow(covers: Cover[]): void {
    if (this.bars.length === 0) return;
    const sceneries: Scenery[] = [];
    let veil: Veil = [0, 0, 0, 0];
    for (const cover of covers.toReversed()) {
      if (cover.spriteFrame?.isBackdrop) sceneries.unshift(sceneryOf(cover.node, cover.spriteFrame.texture, veil));
      else veil = lay(veil, cover.node.color, opacityOf(cover.node));
    }
    if (!covers[0] || !hidesAllBeneath(covers[0])) sceneries.unshift({ ...WATER, veil: lay(veil, DEEP_SEA, 1) });
    const { children } = this.container;
    while (children.length < sceneries.length) this.container.addChild(makeMesh(this.bars));
    children.forEach((mesh, index) => {
      mesh.visible = index < sceneries.length;
      if (mesh.visible) this.paint(mesh, sceneries[index]);
    });
  }

  private paint({ shader, geometry }: Mesh<MeshGeometry, Shader>, scenery: Scenery): void {
    const { box, place, pace } = scenery;
    const { resources } = shader!;
    resources.uTexture = scenery.texture.source;
    Object.assign(resources.scenery.uniforms, {
      uSize: scenery.size,
      uVeil: scenery.veil,
      uTint: [...scenery.color, scenery.opacity],
    });
    const placeOf = ({ x, y }: Point) => [place.x + x * pace.x, place.y + y * pace.y];
    write(
      geometry,
      'aUV',
      this.bars.flatMap(({ corners }) => corners.flatMap(placeOf)),
    );
    const edgeOf = ({ rim, reach }: Side) => [shareOf(rim, box), Math.min(FADE, Math.max(0.01, reach(box)))];
    write(
      geometry,
      'aEdge',
      this.bars.flatMap(({ side, corners }) => corners.flatMap(() => edgeOf(side))),
    );
  }
}

interface Bar {
  side: Side;
  depth: number;
  /** The inner two are the stage's, the outer two the window's. */
  corners: Point[];
}

function write(geometry: MeshGeometry, attribute: string, values: number[]): void {
  const buffer = geometry.getBuffer(attribute);
  const data = Float32Array.from(values);
  if (data.some((value, index) => value !== buffer.data[index])) buffer.data = data;
}

function makeMesh(bars: Bar[]): Mesh<MeshGeometry, Shader> {
  const positions = bars.flatMap(({ corners }) => corners.flatMap(({ x, y }) => [x, -y]));
  const indices = bars.flatMap((_, bar) => [0, 1, 2, 0, 2, 3].map(corner => 4 * bar + corner));
  const geometry = new MeshGeometry({ positions: new Float32Array(positions), indices: new Uint32Array(indices) });
  const usage = BufferUsage.VERTEX | BufferUsage.COPY_DST;
  const depths = new Float32Array(bars.flatMap(({ depth }) => [0, 0, depth, depth]));
  geometry.addAttribute('aDepth', new Buffer({ data: depths, usage }));
  geometry.addAttribute('aEdge', new Buffer({ data: new Float32Array(positions.length), usage }));
  const scenery = {
    uSize: { type: 'vec2<f32>', value: [1, 1] },
    uVeil: { type: 'vec4<f32>', value: [0, 0, 0, 0] },
    uTint: { type: 'vec4<f32>', value: [1, 1, 1, 1] },
  };
  const shader = new Shader({
    glProgram: GlProgram.from({ vertex, fragment }),
    resources: { uTexture: Texture.WHITE.source, scenery },
  });
  return new Mesh({ geometry, shader });
}

/** What shows where no backdrop is. */
const WATER: Omit<Scenery, 'veil'> = {
  texture: Texture.WHITE,
  size: [1, 1],
  color: [1, 1, 1],
  opacity: 1,
  box: STAGE,
  place: { x: 0.5, y: 0.5 },
  pace: { x: 0, y: 0 },
};

function sceneryOf(node: Node, texture: Texture, veil: Veil): Scenery {
  const { x, y, width, height } = drawnBoxOf(node);
  const placeOf = (point: Point) => {
    const own = node.fromWorld(point);
    return { x: (own.x - x) / width, y: 1 - (own.y - y) / height };
  };
  const place = placeOf({ x: 0, y: 0 });
  const next = placeOf({ x: 1, y: 1 });
  return {
    texture,
    size: [width, height],
    color: channelsOf(node.color),
    opacity: opacityOf(node),
    box: mapRect({ x, y, width, height }, corner => node.toWorld(corner)),
    place,
    pace: { x: next.x - place.x, y: next.y - place.y },
    veil,
  };
}

/** Where a backdrop is drawn, in its node's own space. */
function drawnBoxOf({ localBox }: Node): Rect {
  const { x, y, width, height } = localBox;
  const growth = growthOf(localBox);
  return {
    x: x - ((growth - 1) * width) / 2,
    y: y - ((growth - 1) * height) / 2,
    width: growth * width,
    height: growth * height,
  };
}

function cornersOf({ x, y, width, height }: Rect): Point[] {
  const [right, top] = [x + width, y + height];
  return [
    { x, y },
    { x, y: top },
    { x: right, y: top },
    { x: right, y },
  ];
}

/** How much of the strip the box covers. */
function shareOf(strip: Rect, box: Rect): number {
  const width = Math.min(strip.x + strip.width, box.x + box.width) - Math.max(strip.x, box.x);
  const height = Math.min(strip.y + strip.height, box.y + box.height) - Math.max(strip.y, box.y);
  return (Math.max(0, width) * Math.max(0, height)) / (strip.width * strip.height);
}

/** The veil with a sheet of colour beneath it. */
function lay([red, green, blue, alpha]: Veil, color: number, opacity: number): Veil {
  const seen = opacity * (1 - alpha);
  const [r, g, b] = channelsOf(color);
  return [red + r * seen, green + g * seen, blue + b * seen, alpha + seen];
}

const channelsOf = (color: number) => [color >> 16, (color >> 8) & 255, color & 255].map(value => value / 255);
