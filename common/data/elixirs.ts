/** What four elements are smelted into, by the kind that the server reports. */
export const ELIXIRS = {
  1: { name: '杂色丹', recipe: '单同元素', score: 150_000 },
  2: { name: '双灵丹', recipe: '双同元素', score: 300_000 },
  3: { name: '先天丹', recipe: '三同元素', score: 500_000 },
  4: { name: '金灵丹', recipe: '四相同元素', score: 1_500_000 },
  5: { name: '四象丹', recipe: '四不同元素', score: 3_000_000 },
} as const;

export type ElixirKind = keyof typeof ELIXIRS;

export const ELEMENTS_PER_ELIXIR = 4;

/**
 * The size of the largest group of equal elements decides the kind. It expects four elements; an
 * empty list makes the maximum -Infinity and ends in kind 4.
 */
export function elixirOf(elements: readonly number[]): ElixirKind {
  const mostAlike = Math.max(...elements.map(element => elements.filter(other => other === element).length));
  // Two pairs such as 1,1,2,2 have two distinct values; a single pair such as 1,1,2,3 has three.
  if (mostAlike === 2) return new Set(elements).size === 2 ? 2 : 1;
  if (mostAlike === 1) return 5;
  return mostAlike === 3 ? 3 : 4;
}
