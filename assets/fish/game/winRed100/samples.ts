import type { Samples } from '@game/assets/Sample';
import { ConstantVals, ViewConstantVals as Views } from '@game/client/handle/Game/winRed100/winRed100InnerUse';
import { winRed100SharedData as shared } from '@game/client/handle/Game/winRed100/winRed100SharedData';
import { assets, Prefab } from '@game/engine';
import { fillRecord } from './parts/sampleRecord';

const IN_ROOM = { scenario: 'winRed100', scene: 'Game', data: () => fillRecord() };
const SHORT_OF_BEANS = { type: '幸运豆', limit: 50_000, countDisplayName: '5万', suffixName: '幸运豆' };

export const samples: Samples = {
  winRedRule: { view: Views.ruleLayer },
  winRedDraw: { ...IN_ROOM, view: Views.drawLayer },
  winRedAward: { view: Views.awardLayer, data: () => 50 },
  winRedExchange: { ...IN_ROOM, view: Views.exchangeLayer },
  winRedProps: { ...IN_ROOM, view: Views.exchangeTipsLayer },
  winRedRefusal: { view: Views.rejectEnterTipLayer, data: () => void (shared.rejectReason = SHORT_OF_BEANS) },
  winRedButton: {
    ...IN_ROOM,
    async show(canvas) {
      fillRecord({ nowScore: 2500 });
      const button = await assets.load(ConstantVals.enterButtonPrefabPath, Prefab);
      if (button) canvas.addChild(button.instantiate()).setPosition(380, 190);
    },
  },
};
