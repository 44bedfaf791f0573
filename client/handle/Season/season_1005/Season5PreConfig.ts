/** The contest for the nine provinces, which comes before the fifth season. */
export const Season5PreConfig = {
  CAMP_NOTIFY: 'camp_notify',
  subViewConfig: { NOTIFY: { name: 'SEASON_5_PRE_NOTIFY', path: 'fish/Season/season_1005/season5PreNotify' } },
} as const;
