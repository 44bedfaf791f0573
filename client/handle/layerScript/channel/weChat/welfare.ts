/** What the welfare view can tell of. */
export const Welfare = { collect: 3, follow: 4, freeDraw: 5, authorize: 8 } as const;
export type WelfarePage = (typeof Welfare)[keyof typeof Welfare];
