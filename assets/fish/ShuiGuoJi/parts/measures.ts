/** What the machine's pictures and its prefabs both go by. */

export const RES = 'fish/ShuiGuoJi/res';
export const CELL = [150, 110] as const;
export const WINDOW = [5 * CELL[0], 3 * CELL[1]] as const;

/** Evenly spaced places, clockwise around a frame of that size. */
export function around([width, height]: readonly [number, number], across: number, down: number) {
  const side = (count: number, place: (share: number) => [number, number]) =>
    Array.from({ length: count }, (_, index) => place(index / count - 0.5));
  const half = [
    ...side(across, share => [share * width, height / 2]),
    ...side(down, share => [width / 2, -share * height]),
  ];
  return [...half, ...half.map(([x, y]): [number, number] => [-x, -y])];
}
