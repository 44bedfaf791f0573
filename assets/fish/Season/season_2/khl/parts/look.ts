/**
 * Keeps the view and the art in step on path, rooms and counts.
 */
export const look = 'fish/Season/season_2/khl';

/**
 * A room's index numbers its tab, dot and table picture.
 */
export const ROOMS = [
  { name: '竹雅间', cloth: '#3aa85a' },
  { name: '兰雅间', cloth: '#3a7ad8' },
  { name: '梅雅间', cloth: '#d83a6a' },
  { name: '松雅间', cloth: '#8a4ad8' },
] as const;

export const [DISHES, CUPS] = [6, 4];
