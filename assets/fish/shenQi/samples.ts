/*
 * Sample entries that open each artifact screen with made-up data. Most name a view and a data
 * function; artifactLines calls the award layer directly through show. The figures agree with one
 * another, so change them together.
 */
import type { Samples } from '@game/assets/Sample';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { buildProto } from '@game/common/proto';

const scenario = 'artifacts';
/**
 * The top-up fills the gap to the configured amount: 7,000 + 13,000 = 20,000.
 */
const supply = { sqId: 4, sqName: '聚财金鼎', configSupplyScore: 20_000, score: 7000, addScore: 13_000 };
const gains = (gain: number) => ({ props: [{ itemId: -1, gain }] });
/**
 * The final gain is the sum of the two parts, 0.051 + 0.1 = 0.151. It takes the bare props list,
 * while the others keep the wrapping object.
 */
const resp = { sqGains: [gains(0.051)], pvGains: gains(0.1), finalGains: gains(0.151).props };
const purchase = {
  cid: 'SC_60',
  originAwards: [score(60_000)],
  sqGainAwards: [score(1800)],
  pvGainiAwards: [score(2400)],
};

export const samples: Samples = {
  artifacts: { scenario, view: Views.SHENQILISTVIEW },
  artifactPage: { scenario, view: Views.SHENQIMAINVIEW, data: () => 3 },
  artifactCannons: { scenario, view: Views.SHENQIMOONVIEW, data: () => 9 },
  artifactWings: { scenario, view: Views.SHENQIMOONVIEW, data: () => 10 },
  artifactPacks: { scenario, view: Views.SHENQIGIFTVIEW },
  artifactMall: { scenario, view: Views.MALL, data: () => ({ type: MALLVIEWNAME.Score }) },
  artifactStar: { view: Views.SHENQITIPSVIEW, data: () => ({ type: 0, star: 2 }) },
  artifactLevel: { view: Views.SHENQITIPSVIEW, data: () => ({ type: 1, lastLv: 3, currentLv: 4 }) },
  artifactSupply: {
    loggedIn: true,
    view: Views.SHENQILOGINVIEW,
    data: () => buildProto.ShenQiSupplyPage.create(supply),
  },
  artifactBonus: {
    view: Views.SHENQIBONUSVIEW,
    // The bonus follows from the rate above: 3,000 * 0.151 = 453.
    data: () => ({ baseCount: 3000, bonusCount: 453, type: 0, resp: buildProto.ShenQiGainQueryResp.create(resp) }),
  },
  artifactLines: {
    loggedIn: true,
    show() {
      // The extra 61,800 repeats the 60,000 bought plus the 1,800 artifact gain. Adding it to
      // 60,000 + 1,800 + 2,400 gives the 126,000 shown as the total.
      const sqBonus = { ...purchase, sqMulScore: { id: 2, count: 61_800 } };
      GameUtil.onShowAwardLayer([{ id: -1, cnt: 126_000 }], null, false, true, { sqBonus });
    },
  },
};
