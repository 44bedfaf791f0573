export const ACTIVITYTYPE_BIGAWARDLOTTERY = 318;

/** Activities with a marquee of their own, and its prefab. */
export const PaoMaDengConfig: Readonly<Partial<Record<number, string>>> = {
  322: '/fish/PaoMaDeng/PMD_Act322',
  323: '/fish/PaoMaDeng/PMD_Act323',
};

/** Activities that show under their parent's icon. */
export const ActivityChilderList: Readonly<Partial<Record<number, { parent: number; child: number }>>> =
  Object.fromEntries([31801, 31802, 31803].map(child => [child, { parent: ACTIVITYTYPE_BIGAWARDLOTTERY, child }]));

const FIRST_SHOW_PAGES = {
  323: ['juguohuanqing', 'gongqinghuadan', 'guoqingrenwu', 'dongfengkuaidi', 'xunzhangduobao', 'guoqingpaihang'],
  329: ['rp1', 'rp2', 'rp3', 'rp4'],
  334: ['rp1', 'rp2', 'rp3', 'rp4', 'rp5'],
  336: ['rp0', 'rp1', 'rp2', 'rp3', 'rp4', 'rp5'],
};

const firstShowKeys = Object.entries(FIRST_SHOW_PAGES).flatMap(([type, pages]) =>
  pages.map(page => `ACT_${type}:${page}`),
);

/** Red points that show until the player has opened their page once in the session. */
export const ActRedFirstShowList: Readonly<Partial<Record<string, boolean>>> = Object.fromEntries(
  ['ACT_323', ...firstShowKeys].map(key => [key, true]),
);
