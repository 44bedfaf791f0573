/*
 * Lists picture file names by quality and by position, without folder or address. PlayerCardUtils
 * looks the rows up and adds the event's folder. The quality table must have a row for every
 * quality, while the position table is partial, so a lookup there can come back empty and has to
 * be checked.
 */
import { FootBallErTypeEnum, WorldCupQualityEnum } from '@game/common/data/footballCards';

/** The picture files of each quality. The shadow marks a chosen card. */
export const FootBallErCardConfig: Readonly<
  Record<WorldCupQualityEnum, { quality: string; card: string; box: string; bg: string; shadow: string }>
> = {
  [WorldCupQualityEnum.SSR]: { quality: 'SSR', card: 'ka0', box: 'h0', bg: 'h03', shadow: 'yinying' },
  [WorldCupQualityEnum.SUPER]: { quality: 'S', card: 'ka1', box: 'h1', bg: 'h3', shadow: 'yinying' },
  [WorldCupQualityEnum.GOOD]: { quality: 'A', card: 'ka2', box: 'zi1', bg: 'zi3', shadow: 'yinying2' },
  [WorldCupQualityEnum.NORMAL]: { quality: 'B', card: 'ka3', box: 'lv1', bg: 'lv3', shadow: 'yinying3' },
  [WorldCupQualityEnum.UNIVER]: { quality: '', card: 'ka4', box: 'univer', bg: '', shadow: 'yinying3' },
};

/**
 * Derives the three name pictures from the icon: "mj" gives ka1_mj, ka2_mj and ka3_mj. The
 * prefixes are the card files of S, A and B above, so renaming those files means renaming here
 * too.
 */
const position = (name: string, icon: string) => ({
  name,
  icon,
  display: { super: `ka1_${icon}`, good: `ka2_${icon}`, normal: `ka3_${icon}` },
});

/** By position. A universal card has no row. */
export const FootBallErConfig: Readonly<Partial<Record<number, ReturnType<typeof position>>>> = {
  [FootBallErTypeEnum.MENJIANG]: position('门将', 'mj'),
  [FootBallErTypeEnum.ZUO_HOUWEI]: position('左后卫', 'zhw'),
  [FootBallErTypeEnum.ZUO_ZHONGWEI]: position('左中卫', 'zzw'),
  [FootBallErTypeEnum.YOU_ZHONGWEI]: position('右中卫', 'yzw'),
  [FootBallErTypeEnum.YOU_HOUWEI]: position('右后卫', 'yhw'),
  [FootBallErTypeEnum.ZUO_ZHONGCHANG]: position('左中场', 'zzc'),
  [FootBallErTypeEnum.ZHONGCHANG]: position('中场', 'zc'),
  [FootBallErTypeEnum.YOU_ZHONGCHANG]: position('右中场', 'yzc'),
  [FootBallErTypeEnum.ZUO_BIANFENG]: position('左边锋', 'zbf'),
  [FootBallErTypeEnum.ZHONGFENG]: position('中锋', 'zf'),
  [FootBallErTypeEnum.YOU_BIANFEGN]: position('右边锋', 'ybf'),
};
