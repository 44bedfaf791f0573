import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { viewsIn, typed } from '@game/client/util/views/viewsIn';
import { STAGES, type WorshipCommands } from '@game/common/data/worship';
import { range } from '@game/common/range';

/** What an edition's main view and tribute panel tell its small gift. */
export interface WorshipConfig {
  /** The activity type of its stages. That of its packs is the next. */
  readonly ACTIVITY_CODE: number;
  /** 1: the event's own bag. 0: the bag `FUDAI_ID`, which a refused offering has named. */
  AiShenFuDaiType: number;
  FUDAI_ID: string;
}

/** All in which the five editions of the worship stages differ. */
export interface Edition {
  readonly config: WorshipConfig;
  /** The key of each stage's red point. */
  readonly redTypes: readonly string[];
  readonly commands: WorshipCommands;
  readonly levelView: ViewDescriptor;
  readonly giftView: ViewDescriptor;
  readonly ruleView: ViewDescriptor<string>;
  readonly smallGiftView?: ViewDescriptor;
  readonly allPassedTip: string;
  /** The colours of the love that was gathered, the slash, and the love that is needed. */
  readonly loveColours: readonly [string, string, string];
  /** The colour of the chosen tab's name, and that of the others'. */
  readonly tabColours?: readonly [string, string];
}

export const configOf = (ACTIVITY_CODE: number): WorshipConfig => ({ ACTIVITY_CODE, AiShenFuDaiType: 1, FUDAI_ID: '' });

export const redTypesOf = (code: number): string[] => range(0, STAGES - 1).map(stage => `ACT_${code}:rp${stage}`);

export const subViewsOf = (edition: number) =>
  viewsIn(`fish/activity/${edition}`, {
    rule: typed<string>({ name: `ACTIVITY_${edition}_rule`, file: 'worshipRule' }),
    smallGift: { name: `ACTIVITY_${edition}_smallGift`, file: 'worshipGiftSmall' },
  });

export const clearedTip = (stages: string) => `恭喜您！您已完成全部的${stages}关卡！\n请领取左侧通关奖励`;
