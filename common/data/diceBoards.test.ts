/*
 * Checks each board's drawn map against the road that is traced from it.
 */
import { expect, it } from 'vitest';
import { besideRoad, BOARDS, roadOf, signAt } from './diceBoards';

it.each(BOARDS)('$name is one loop, with room for its awards and a plain first square', board => {
  const road = roadOf(board);
  expect(road).toHaveLength(board.rows.join('').replaceAll('.', '').length);
  // The trace lists the start last, so ending there shows that the loop closes.
  expect(road.at(-1)).toMatchObject(board._getRoadstartPos);
  expect(signAt(board, road[board._roadStartPos])).toBe('#');
  for (const { row, column } of road.filter(tile => signAt(board, tile) === 'A').map(besideRoad))
    expect(board.rows[row]?.[column]).toBe('.');
});
