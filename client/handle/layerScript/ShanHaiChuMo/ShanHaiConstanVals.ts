/*
 * Collects what the hunt's views share: the views with the type of their data, the tabs with their
 * page requests, the events and the texts. A view entry ties a name and a prefab file to the data
 * that its component reads through PopDataLayer.of, so opener and component agree on one type. A
 * tab number picks its command and decoder from ShanHaiSubMsgMap, which the hub hands to its base
 * class.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import {
  buildProto,
  CmdCode,
  type ShanHaiBossBattleResp,
  type ShanHaiBossPageResp,
  type ShanHaiCost,
  type ShanHaiXiuLianGongFaUpgradeResp,
  type ShanHaiXiuLianUpgradeResp,
} from '@game/common/proto';
import { conversionView } from './conversionView';

export interface Confirmation {
  tips: string;
  /** Shows the caption "buy". */
  buyTips?: boolean;
  callBack?(): void;
}

/** A fight with the levels and lives that it began with: "m" is the hunter, "o" his opponent. */
export interface Duel {
  resp: ShanHaiBossBattleResp;
  mLv: number;
  mHp: number;
  oName: string;
  oLv: number;
  oHp: number;
}

/**
 * All three places are plain numbers, so the compiler does not notice two that are swapped; the
 * order has to be kept by hand.
 */
export type Attributes = readonly [attack: number, defence: number, life: number];

/**
 * The data with which the skill's information view is opened, holding the present level beside the
 * next one for comparison.
 */
export interface SkillRecord {
  id: number;
  level: number;
  /** The hunter's stage allows the next level. */
  canUpgrade: boolean;
  isMaxLevel: boolean;
  promoteNeed: readonly ShanHaiCost[];
  currentLevelInfo: Attributes;
  nextLevelInfo: Attributes;
  stageNeed: string;
}

/**
 * The type given to typed is the data that must come with the view. Entries without it declare
 * none: the experience shop, for one, asks the server for its offer itself. ConverExpTips is not
 * listed here but comes in with conversionView, which is spread last and would win over an equal
 * key.
 */
export const ShanHaiViewConstantVals = {
  ...viewsIn('fish/activity/313/prefabs', {
    TrailTaskPopUpLayer: typed<Confirmation>({ name: 'SHANHAI_TRIALTASK_POPUP_LAYER', file: 'trialTaskTipsLayer' }),
    TipsLayer: typed<{ msg: string }>({
      name: 'SHANHAI_CHUMO_PRACTICE_TIPS_LAYER',
      file: 'tipsLayer',
      isNotice: true,
    }),
    RuleLayer: typed<{ msg: string }>({ name: 'SHANHAI_CHUMO_PRACTICE_RULE_LAYER', file: 'ruleLayer' }),
    ChallengeAttackLayer: typed<Duel>({ name: 'SHANHAI_CHALLENGE_ATTACK_LAYER', file: 'challengeAttackView' }),
    ChallengeAttackQuickLayer: typed<ShanHaiBossBattleResp>({
      name: 'SHANHAI_CHALLENGE_ATTACKQUICK_LAYER',
      file: 'challengeAttackQuickView',
    }),
    ChallengeWin: typed<ShanHaiBossBattleResp>({ name: 'SHANHAI_CHALLENGE_WIN_LAYER', file: 'ChallengSuccessLayer' }),
    BuyStength: typed<ShanHaiBossPageResp>({ name: 'SHANHAI_CHUMO_PRACTICE_BUY_STRENGTH_TIPS', file: 'buyStrength' }),
    Practice_KongFuInfo: typed<SkillRecord>({
      name: 'SHANHAI_CHUMO_PRACTICE_KONGFU_INFO_TIPS',
      file: 'practice/kongfuInfoTips',
    }),
    Practice_KongFuLevelUp: typed<ShanHaiXiuLianGongFaUpgradeResp>({
      name: 'SHANHAI_CHUMO_PRACTICE_KONGFU_LEVELUP_TIPS',
      file: 'practice/kongfuLevelUp',
    }),
    Practice_LevelUp: typed<ShanHaiXiuLianUpgradeResp>({
      name: 'SHANHAI_CHUMO_PRACTICE_LEVELUP_TIPS',
      file: 'practice/levelUp',
    }),
    BuyExp: { name: 'SHANHAI_CHUMO_PRACTICE_BUY_EXP_TIPS', file: 'buyExp' },
    Wish_DrawAnimation: { name: 'SHANHAI_CHUMO_WISH_DRAWANIMATION', file: 'wish/drawAnimation' },
  }),
  ...conversionView,
};

/**
 * The numbers run from 0 for TrialTask to 6 for Rank in the order written. They serve as keys of
 * ShanHaiSubMsgMap and as the argument of ShanHaiSwitchToTag, so a tab inserted in the middle
 * shifts all those after it.
 */
export enum ShanHaiSubContentIndex {
  TrialTask,
  Practice,
  Challenge,
  Treasure,
  Lottery,
  Wish,
  Rank,
}

const Tab = ShanHaiSubContentIndex;

/**
 * Command and decoder must belong together, as the answer is read with the type named beside its
 * command. The first tab uses the main page, the same message that the hub's setData takes.
 */
export const ShanHaiSubMsgMap = {
  [Tab.TrialTask]: { cmdCode: CmdCode.SHAN_HAI_MAIN_PAGE, resp: buildProto.ShanHaiMainPageResp },
  [Tab.Practice]: { cmdCode: CmdCode.SHAN_HAI_XIU_LIAN_PAGE, resp: buildProto.ShanHaiXiuLianPageResp },
  [Tab.Challenge]: { cmdCode: CmdCode.SHAN_HAI_SHI_LIAN_PAGE, resp: buildProto.ShanHaiBossPageResp },
  [Tab.Treasure]: { cmdCode: CmdCode.SHAN_HAI_BAO_ZANG_PAGE_INFO, resp: buildProto.ShanHaiBaoZangPageResp },
  [Tab.Lottery]: { cmdCode: CmdCode.SHAN_HAI_DUO_BAO_PAGE_INFO, resp: buildProto.ShanHaiDuoBaoPageInfoResp },
  [Tab.Wish]: { cmdCode: CmdCode.SHAN_HAI_QI_FU_PAGE, resp: buildProto.ShanHaiQiFuPageResp },
  [Tab.Rank]: { cmdCode: CmdCode.SHAN_HAI_RANK_PAGE, resp: buildProto.ShanHaiRankingListResp },
};

/**
 * "as const" keeps each name as a literal type, so that an event sent through this table is
 * matched with its arguments in GlobalEvents.
 */
export const ShanHaiNotifyEvent = {
  ShanHaiMaskOpen: 'ShanHaiMaskOpen',
  ShanHaiMaskClose: 'ShanHaiMaskClose',
  ShanHaiSwitchToTag: 'ShanHaiSwitchToTag',
  ShanHaiChallengeContinueAtkNotify: 'ShanHaiChallengeContinueAtkNotify',
} as const;

/**
 * Gives the arguments of the two events that carry a number, so that senders and listeners are
 * checked against them.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    ShanHaiSwitchToTag: [tab: number];
    ShanHaiChallengeContinueAtkNotify: [battleType: number];
  }
}

/**
 * A line break and eight spaces, which indent the continued lines of the purchase question.
 */
const NEXT_LINE = `\n${' '.repeat(8)}`;

export const ShanHaiRichLabelTips = {
  // Price and currency are joined without a space, and the line breaks inside the word "购买". Every
  // colour tag opened here is closed in the same text, which a change must preserve.
  trialTaskBuyTips: (price: number, itemName: string, costName: string) =>
    `<color=#943810>亲，您确定使用<color=#0077ca>${price}${costName}购${NEXT_LINE}` +
    `买<color=#ff0000>【${itemName}】</c>吗？</c>${NEXT_LINE}</c>`,
  trialTaskByError: '购买所需道具不足，购买失败',
  // Only a win of 0 counts as defeat. awardText is appended in both cases, after a defeat as well.
  challengeAttackQuickTalk: (bossName: string, win: number, awardText: string) =>
    `您挑战了${bossName}，${win === 0 ? '挑战失败，请提高实力再来挑战。' : '挑战胜利，获得了'}${awardText}`,
  challengAttackError:
    '亲，挑战失败了，您可以升级人物或功法，提高自己的实力哦，每日完成试炼任务可获得大量的经验丹和积分。',
  challengStrengthErr: '<color=#943810>亲，您的体力不足了，是否补充体力？</c>',
  converExpTips: (name: string) => `<color=#943810>您已拥有<color=#ff0000>【${name}】</c>，为您转化为经验</c>`,
  lotteryCountError: '您剩余的秘境夺宝券数量不足，请补充后再来！',
  lotteryNumberError: '剩余秘境夺宝次数不足，请明日再来！',
};

export const ShanHaiConfig = { upgradePropPrice: 30, upgradePropDesc: '豪华版积分卡' } as const;
export const ShanHaiItemId = { Credit: 100638 } as const;
export const ShanHaiRedPoints = { Practice_LevelUp: 'rpLevelUp' } as const;

/**
 * Red for true, when something is short, and green otherwise.
 */
export const ShanHaiGetColor = (short: boolean): string => (short ? '#FF0000' : '#60ff00');
