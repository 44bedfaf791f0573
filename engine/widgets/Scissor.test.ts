/*
 * Runs the pipe against a fake renderer whose `gl` writes down its calls, so cuts can be compared
 * as plain numbers. Pushes and pops only queue instructions; the cuts come about when these are
 * executed.
 */
import '@game/engine/testing';
import { Container, Matrix, Rectangle, type WebGLRenderer } from 'pixi.js';
import { expect, it } from 'vitest';
import { Scissor, ScissorPipe } from './Scissor';

it('cuts to a box in pixels, counted from the lower left, and inside another only to what both share', () => {
  const cuts: unknown[] = [];
  const instructions: never[] = [];
  const renderer = {
    gl: { enable() {}, disable: () => cuts.push('none'), scissor: (...cut: number[]) => cuts.push(cut) },
    runners: { prerender: { add() {} } },
    renderPipes: { batch: { break() {} } },
    renderTarget: { viewport: new Rectangle(0, 0, 200, 100) },
    // A window of 100 x 50 units, whose y points down.
    globalUniforms: {
      globalUniformData: {
        projectionMatrix: new Matrix(2 / 100, 0, 0, -2 / 50, -1, 1),
        worldTransformMatrix: new Matrix(),
      },
    },
  };
  const pipe = new ScissorPipe(renderer as unknown as WebGLRenderer);
  const list = { add: (cut: never) => instructions.push(cut) } as never;
  const container = new Container();
  const [outer, inner] = [new Scissor(new Rectangle(10, 0, 40, 20)), new Scissor(new Rectangle(30, 10, 40, 40))];
  pipe.push(outer, container, list);
  pipe.push(inner, container, list);
  pipe.pop(inner, container, list);
  pipe.pop(outer, container, list);
  for (const cut of instructions) pipe.execute(cut);
  // A unit is two pixels and y turns over, so the outer box, from 0 to 20 down, spans 60 to 100
  // from below.
  expect(cuts).toEqual([[20, 60, 80, 40], [60, 60, 40, 20], [20, 60, 80, 40], 'none']);

  // This push is run without its pop, like a drawing that broke off. After `prerender` the inner
  // box is cut alone, not to the outer one.
  pipe.execute(instructions[0]);
  pipe.prerender();
  pipe.execute(instructions[1]);
  expect(cuts.slice(4)).toEqual([[20, 60, 80, 40], 'none', [60, 0, 80, 80]]);
});
