/** What achievements, combat power and the room share. */
export const ChengJiuConstanVals = {
  getTitleSpPath: (titleId: number): string => `fish/achievement/res/title/${titleId}`,
  mainViewType: { title: 0, task: 1 },
  zhanliIcon: 'fish/achievement/res/zlname',
  zhanliName: '战力',
} as const;
