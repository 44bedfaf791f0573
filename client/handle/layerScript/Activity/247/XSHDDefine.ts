/** The novice event. */
export const XSHDRedType = { ACT_TYPE: 247 } as const;

export const XSHDView = {
  MainView: { name: 'XIN_SHOU_HUO_DONG_VIEW', path: '/fish/activity/247/mainview' },
} as const;
