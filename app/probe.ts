import { services } from '@game/client/util/services';
import * as engine from '@game/engine';
import { clock, DESIGN, type Node, type Point, stage, TextWidget } from '@game/engine';
import type { Display } from '@game/engine/browser/Display';

const MOST_FRAMES_TO_REST = 60;

/** A window into the running game for browser tests, and for developers in the console. */
export class Probe {
  readonly engine = engine;
  readonly services = services;

  constructor(readonly display: Display) {}

  /** The topmost shown node with that name, that end of its path, or that text. */
  find(target: string): Node | undefined {
    const nodes = shownNodes(stage.root).filter(isOnScreen);
    return (
      nodes.findLast(node => `/${node.path}`.endsWith(`/${target}`)) ?? nodes.findLast(node => textOf(node) === target)
    );
  }

  /** The target's middle in the window, once it has stopped moving or a second has passed. */
  async restingPlaceOf(target: string): Promise<Point | undefined> {
    let place: Point | undefined;
    for (let frames = 0; frames < MOST_FRAMES_TO_REST; frames += 3) {
      const [before, node] = [place, this.find(target)];
      place = node && middleOf(node);
      if (before && place && Math.hypot(place.x - before.x, place.y - before.y) < 0.5) break;
      await clock.frames(3);
    }
    return place && this.display.fromWorld(place);
  }

  texts(): string[] {
    return shownNodes(stage.root).map(textOf).filter(Boolean);
  }

  /** The shown nodes as an outline: name, components, middle from the top left, size, text. */
  tree(node = stage.root, indent = ''): string {
    const { x, y } = middleOf(node);
    const types = node.components.map(component => component.constructor.name).join(', ');
    const box = `${Math.round(x)},${Math.round(DESIGN.height - y)} ${Math.round(node.width)}×${Math.round(node.height)}`;
    const below = node.drawOrder.filter(isShown).map(child => this.tree(child, `${indent}  `));
    return [`${indent}${node.name} <${types}> ${box} ${textOf(node)}`.trimEnd(), ...below].join('\n');
  }
}

const isShown = (node: Node) => node.active && node.isValid;

/** From back to front. */
function shownNodes(node: Node): Node[] {
  return [node, ...node.drawOrder.filter(isShown).flatMap(shownNodes)];
}

function middleOf({ worldBox: { x, y, width, height } }: Node): Point {
  return { x: x + width / 2, y: y + height / 2 };
}

function isOnScreen(node: Node): boolean {
  const { x, y } = middleOf(node);
  return x >= 0 && x <= DESIGN.width && y >= 0 && y <= DESIGN.height;
}

function textOf(node: Node): string {
  return node.getComponent(TextWidget)?.string.replace(/<[^>]*>/g, '') ?? '';
}
