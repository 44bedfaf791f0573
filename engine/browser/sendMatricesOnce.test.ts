/*
 * Replaces the graphics context by a recorder and checks which of four matrix calls
 * `sendMatricesOnce` lets through: the third, a repeat, is left out.
 */
import { expect, it } from 'vitest';
import { sendMatricesOnce } from './sendMatricesOnce';

it('sends a matrix to each place of a shader at first, and again when it has changed', () => {
  const sent: [place: object, matrix: number[]][] = [];
  // Records a copy, as the test later changes the same array.
  const gl = { uniformMatrix3fv: (place: object, _: boolean, matrix: Float32Array) => sent.push([place, [...matrix]]) };
  sendMatricesOnce(gl as unknown as WebGL2RenderingContext);
  const [window, list] = [{}, {}];
  const matrix = new Float32Array(9);
  gl.uniformMatrix3fv(window, false, matrix);
  gl.uniformMatrix3fv(list, false, matrix);
  gl.uniformMatrix3fv(window, false, matrix);
  // PixiJS writes each matrix into the same list of numbers.
  matrix[8] = 1;
  // Would be held back if the last matrix were remembered by reference, as it would then equal
  // itself.
  gl.uniformMatrix3fv(window, false, matrix);
  const nothing = Array.from({ length: 9 }, () => 0);
  expect(sent).toEqual([
    [window, nothing],
    [list, nothing],
    [window, [...matrix]],
  ]);
});
