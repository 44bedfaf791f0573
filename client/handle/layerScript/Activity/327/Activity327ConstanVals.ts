/** The views of the double-eleven shop. */
export const Activity327ConstanVals = {
  FESTIVAL11: { name: 'FESTIVAL11', path: '/fish/activity/327/prefabs/festival11', singleton: true },
} as const;
