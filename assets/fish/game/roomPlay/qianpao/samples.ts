/*
 * Registers preview samples of the cave: views opened in its room, popups without a room, and a
 * sheet of bosses.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { QianPaoViewConstantVals } from '@game/client/handle/Game/roomPlay/qianpao/QianPaoConfig';
import { QIANPAO_GAILV } from '@game/client/handle/Game/roomPlay/qianpao/QianPaoFudaiView';
import { range } from '@game/common/range';
import { assets, Prefab } from '@game/engine';

const { MainLayer, RuleLayer, GIFT_JIAN, GIFT_TILI } = QianPaoViewConstantVals;
/**
 * Spread into the samples that need the room around their view.
 */
const inRoom: Sample = { scenario: 'caveTreasure', scene: 'Game', room: 103 };

const caveBosses: Sample = {
  async show(canvas) {
    // Loading one after another keeps the children in index order.
    for (const index of range(0, 9)) {
      const boss = (await assets.load(`fish/common3/boss/${index + 1}`, Prefab))?.instantiate();
      // Five columns by two rows: index 7 is prefab 8, at (0, -160). A boss that fails to load
      // leaves its place empty.
      const position = { x: ((index % 5) - 2) * 224, y: index < 5 ? 140 : -160 };
      if (boss) Object.assign(canvas.addChild(boss), { position, scale: 0.8 });
    }
  },
};

export const samples: Samples = {
  caveRoom: inRoom,
  cave: { ...inRoom, view: MainLayer },
  caveRule: { view: RuleLayer },
  caveSwordPacks: { ...inRoom, view: GIFT_JIAN },
  caveStaminaPacks: { ...inRoom, view: GIFT_TILI },
  caveChances: { view: QIANPAO_GAILV, data: () => '黄金弹头 x1：<div fontcolor=#d9342b>0.5%</div>' },
  caveBosses,
};
