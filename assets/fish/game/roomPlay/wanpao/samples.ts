/*
 * Lists sample states of the play for display: the room alone, both main panels, the rules and a
 * notice.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { ChangeTips } from '@game/client/handle/Game/roomPlay/wanpao/newSkin/ChangeData';
import { WanPaoViewConstantVals } from '@game/client/handle/Game/roomPlay/wanpao/WanPaoData';

const { MainLayer, RuleLayer } = WanPaoViewConstantVals;
const inRoom: Sample = { scenario: 'bowPlay', scene: 'Game', room: 104 };

/**
 * The plain panel keeps the view settings of MainLayer; its `path` comes after the spread and
 * therefore wins.
 */
export const samples: Samples = {
  bowRoom: inRoom,
  bowMain: { ...inRoom, view: MainLayer },
  bowPlainMain: { ...inRoom, view: { ...MainLayer, path: 'fish/game/roomPlay/wanpao/prefabs/playLayer' } },
  bowRule: { view: RuleLayer },
  bowTips: { view: ChangeTips, data: () => '太阳精火数量不足' },
};
