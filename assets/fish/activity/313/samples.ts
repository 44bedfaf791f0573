/*
 * Made-up data for showing the event's views: an entry names a view and the data it opens on, or
 * brings a `show` of its own. The larger replies are built once and handed out as the same object
 * at each call, so a view that writes to one changes it for the next opening.
 */
import type { Samples } from '@game/assets/Sample';
import {
  ShanHaiRichLabelTips,
  ShanHaiViewConstantVals as Views,
} from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiConstanVals';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/demonHunt';
import { buildProto } from '@game/common/proto';

const scenario = '313';
const awards = [score(1800), { id: props.PILL.id, count: 10 }];

/**
 * The win carries damage and awards and the loss leaves both out, so a view meets both shapes.
 * Three samples share this reply.
 */
const battles = buildProto.ShanHaiBossBattleResp.create({
  battleList: [
    { bossName: '牛魔王', bossImage: 10, win: 1, damageList: [120, 90, 110, 100, 130], battleAward: [score(1800)] },
    { bossName: '野猪精', bossImage: 1, win: 0 },
  ],
});

/**
 * Each value rises by a tenth, such as 200 to 220, which makes a swapped pair easy to spot.
 */
const raise = buildProto.ShanHaiXiuLianUpgradeResp.create({
  beforeLevel: 5,
  afterLevel: 6,
  beforeAttack: 200,
  afterAttack: 220,
  beforeDefense: 60,
  afterDefense: 66,
  beforeHealth: 400,
  afterHealth: 440,
  rewards: awards,
});

/**
 * At index 0 the cost is 80 with 30 owned, and at index 1 it is 6 with 30 owned, so one cost is
 * short and the other is covered.
 */
const skill = {
  id: props.THUNDER_ART.id,
  level: 2,
  canUpgrade: true,
  isMaxLevel: false,
  promoteNeed: [props.POINT, props.PILL].map(({ id }, index) => ({
    itemId: id,
    ownedCount: 30,
    costCount: index ? 6 : 80,
  })),
  currentLevelInfo: [80, 24, 80],
  nextLevelInfo: [120, 36, 120],
  stageNeed: '筑基期',
};

export const samples: Samples = {
  demonHunt: { scenario, view: ViewConstantVals.ACTIVITY_313 },
  demonHuntRule: { view: Views.RuleLayer, data: () => ({ msg: '1. 完成试炼任务可获得试炼积分。' }) },
  demonHuntTip: { view: Views.TipsLayer, data: () => ({ msg: ShanHaiRichLabelTips.challengAttackError }) },
  demonHuntConfirm: {
    view: Views.TrailTaskPopUpLayer,
    data: () => ({ tips: ShanHaiRichLabelTips.trialTaskBuyTips(40, '御剑诀', '试炼积分'), buyTips: true }),
  },
  demonHuntSurplus: { view: Views.ConverExpTips, data: () => ({ name: '御剑诀', count: 10 }) },
  demonHuntPills: { scenario, view: Views.BuyExp },
  demonHuntStrength: {
    scenario,
    view: Views.BuyStength,
    // One of three purchases is done, which puts the view between its first and last.
    data: () => buildProto.ShanHaiBossPageResp.create({ strengthPrice: 30, totalBuyCount: 3, doneBuyCount: 1 }),
  },
  demonHuntRaise: { scenario, view: Views.Practice_LevelUp, data: () => raise },
  demonHuntSkill: { scenario, view: Views.Practice_KongFuInfo, data: () => skill },
  demonHuntSkillUp: {
    view: Views.Practice_KongFuLevelUp,
    // The zero shows how the view treats a value that did not grow.
    data: () => ({ level: 3, attack: 120, defense: 0, health: 120 }),
  },
  demonHuntSeries: { scenario, view: Views.ChallengeAttackQuickLayer, data: () => battles },
  demonHuntWin: { scenario, view: Views.ChallengeWin, data: () => ({ ...battles, allAwards: awards }) },
  demonHuntWish: { view: Views.Wish_DrawAnimation },
  demonHuntFight: {
    scenario,
    // Opens the view directly, because the reply goes in as one field, `resp`, beside the other
    // values.
    show: () =>
      open(Views.ChallengeAttackLayer, { resp: battles, mLv: 12, mHp: 320, oName: '牛魔王', oLv: 14, oHp: 350 }),
  },
};
