/*
 * Holds what the activity's views share: the registry by which they are opened, with the type of
 * the data for those that take some, the event between the gift page and its choice view, and
 * tables that turn a play's type, a calendar row or a dragon's level into a picture. Apart from
 * the event's signature, which is merged into the engine's types at the end, it is plain data
 * built once on load.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { Option } from '@game/common/data/activity447';
import type { Award, DragonChoice } from '@game/common/proto';
import type { Message } from '../kit/MessageBox';
import type { UnlockLists } from '../kit/UnlockPage';

/**
 * Root for the views and for the pictures below, so moving the folder means changing it here
 * alone.
 */
const FOLDER = 'fish/activity/447';

export interface AwardNotice extends Omit<Message, 'cancel'> {
  award: readonly Award[];
}

/**
 * What the gift page hands to the choice view. The `type` comes back as the first argument of the
 * select event.
 */
export interface GiftChoice {
  /** The pack's place on the page. */
  type: number;
  /**
   * The event reports a position in this list and not an id, so the order must stay as it was
   * given.
   */
  chooseList: readonly DragonChoice[];
}

export const Activity447Config = {
  ACTIVITY_CODE: 447,
  Event: {
    GIFT447CUSTOMSELECT: 'GIFT447CUSTOMSELECT',
    /** Names a switch in the local storage. */
    SKIP447ACT: 'SKIP447ACT',
  },
  OPTID447: Option,
  SubView: {
    ...viewsIn(FOLDER, {
      SIGN: { name: 'Activity_447_SIGN', file: '447Sign' },
      GIFT: { name: 'Activity_447_GIFT', file: '447Gift' },
      GIFTCUSTOMTIPS: typed<GiftChoice>({ name: 'Activity_447_GIFT_CUSTOMTIPS', file: '447GiftCustomTips' }),
      BATTLEPASS: { name: 'Activity_447_BATTLEPASS', file: '447BattlePass' },
      BATTLEPASSGIFT: typed<UnlockLists>({ name: 'Activity_447_BATTLEPASSGIFT', file: '447BattlePassGift' }),
      PLAYER: { name: 'Activity_447_PLAYER', file: '447PlayMethodView' },
      RANK: { name: 'Activity_447_RANK', file: '447Rank' },
      RULE: typed<string>({ name: 'Activity_447_RULE', file: '447Rule' }),
      TIPS: typed<Message>({ name: 'Activity_447_TIPS', file: '447Tips', isNotice: true }),
      AWARDTIPS: typed<AwardNotice>({ name: 'Activity_447_AWARDTIPS', file: '447AwardTips' }),
      TASK: { name: 'Activity_447_TASK', file: '447Task' },
    }),
    /** In the order of the plays' types, which count from 1. */
    PlayerMethod: viewsIn(FOLDER, {
      HLDJ: { name: 'Activity_447_HLDJ', file: '447Draw' },
      MGYL: { name: 'Activity_447_MGYL', file: '447AttackLottery' },
      WLQF: { name: 'Activity_447_WLQF', file: '447Wlqf' },
      HCSL: { name: 'Activity_447_HCSL', file: '447Hcsl' },
      JLHF: { name: 'Activity_447_JLHF', file: '447CollectLottery' },
      LZLX: { name: 'Activity_447_LZLX', file: '447Lzlx' },
      FIRE: { name: 'Activity_447_FIRE', file: '447Fire' },
    }),
  },
} as const;

/** By a play's type: which of the calendar's pictures is its name. */
export const Act447PlayerMethodConfig: Partial<Record<number, { spIndex: number }>> = {
  1: { spIndex: 0 },
  2: { spIndex: 1 },
  3: { spIndex: 2 },
  4: { spIndex: 3 },
  5: { spIndex: 4 },
  6: { spIndex: 5 },
  7: { spIndex: 6 },
};

/**
 * The offsets go with the picture: `dragon('lvlong', 15, -20)` gives the path
 * `fish/activity/447/res/methodSpine/lvlong` with x 15 and y -20.
 */
const dragon = (name: string, x: number, y: number) => ({ path: `${FOLDER}/res/methodSpine/${name}`, x, y });

/** The dragon on each row of the calendar, whichever play the row shows. */
export const Act447DragonSpineConfig = [
  dragon('huilong', 20, 35),
  dragon('huanglong', 15, 0),
  dragon('lvlong', 15, -20),
  dragon('honglong', 0, -25),
  dragon('zilong', 0, -15),
  dragon('bailong', -15, -10),
  dragon('fenlong', -25, -5),
];

/** A dragon's picture by its level, from 1 to 6. */
export const Act447DragonComLvConfig: Partial<Record<number, { icon: string }>> = Object.fromEntries(
  [1, 2, 3, 4, 5, 6].map(level => [level, { icon: `${FOLDER}/res/icon/${level}` }]),
);

declare module '@game/engine' {
  interface GlobalEvents {
    /**
     * Both count from 0. The computed key needs a literal type, which the `as const` on the config
     * provides.
     */
    [Activity447Config.Event.GIFT447CUSTOMSELECT]: [panel: number, slot: number];
  }
}
