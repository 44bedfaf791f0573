import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';
import { TaskState } from '@game/client/util/ConstantVals';
import type { Award, DkhOfferAward } from '@game/common/proto';
import type { LadderLevel } from '../kit/LadderRows';
import { DF2020Config } from './DF2020ConstantVals';

interface Claimable {
  state: TaskState;
}

export interface FestivalTask extends Claimable {
  id: number;
  info: string;
  current: number;
  need: number;
  reward: readonly Award[];
}

export interface ChargeStep extends Claimable {
  money: number;
  reward: readonly Award[];
}

/** A festival's prop, and what finding it pays. */
export interface CollectRow extends Claimable {
  id: number;
  count: number;
  awards: readonly Award[];
}

export interface Prize {
  id: number;
  min: number;
  max: number;
}

/** What the pages show. The hub writes it from the replies, and pages write what they have claimed. */
export const DF2020SharedData = new TwoWayBindingData({
  actLeftTimeInMins: 0,
  playRuleString: '',
  doubleFestivalRuleString: '',
  currentRuleString: '',

  credit: 0,
  creditToNextLevel: 0,
  level: 0,
  maxLevel: false,
  isUpgrade: false,
  upgradePropCode: '',
  upgradePropPrice: DF2020Config.upgradePropPrice,
  upgradePropCredit: 0,
  upgradePropDesc: DF2020Config.upgradePropDesc,
  levelDatas: [] as LadderLevel[],

  freeDrawTimesLeft: 0,
  paidDrawTimesLeft: 0,
  drawTimesCost: -1,
  drawRewardItemDatas: [] as Prize[],
  drawProbabilityTips: '',

  dailyTaskDatas: [] as FestivalTask[],

  boughtTeHui: false,
  teHuiPropId: -1,
  /** In money; -1 if the pack's name doesn't tell. */
  teHuiPropPrice: 0,
  teHuiPropCode: '',
  teHuiPropDesc: '',
  teHuiAwardList: [] as DkhOfferAward[],
  rechargeTotalMoney: -1,
  rechargeRewardDatas: [] as ChargeStep[],

  leaves: 0,
  dcljNeedCount: 0,
  shzlNeedCount: 0,
  /** The double festival's final reward, and below those of mid-autumn ("zq") and the national day ("gq"). */
  dfState: TaskState.Unfinished as TaskState,
  dfReward: [] as readonly Award[],
  zqState: TaskState.Unfinished as TaskState,
  zqReward: [] as readonly Award[],
  zqCollectRewardList: [] as CollectRow[],
  gqState: TaskState.Unfinished as TaskState,
  gqReward: [] as readonly Award[],
  gqCollectRewardList: [] as CollectRow[],
});
