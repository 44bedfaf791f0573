export const look = 'fish/activity/339';

/** What the days and the dinner are called, by page. */
export const DAYS = [
  ['廿三', '过小年'],
  ['廿四', '扫房子'],
  ['廿五', '磨豆腐'],
  ['廿六', '去买肉'],
  ['廿七', '捉只鸡'],
  ['廿八', '贴花花'],
  ['廿九', '去打酒'],
  ['除夕', '年夜饭'],
] as const;
