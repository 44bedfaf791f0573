/** The views of the triple gift. */
export const Activity329ViewConstantVals = {
  MAIN: { name: 'ACTIVITY_329_MAIN', path: '/fish/activity/329/prefabs/activity329' },
} as const;
