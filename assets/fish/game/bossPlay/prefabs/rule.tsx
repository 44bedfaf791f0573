/*
 * Shows the rules of the carnival, whose figures are read from `CARNIVAL`.
 */
import { PlayRule } from '@game/assets/fish/game/roomPlay/parts/frames';
import { HongFuRule } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuRule';
import { CARNIVAL } from '@game/common/data/bossCarnival';
import { call } from '@game/engine';
import { look } from '../parts/look';

/**
 * One line is added for each level, so a changed multiple or chance appears here by itself. The
 * leading spaces indent these lines under rule 3.
 */
const LINES = [
  '1. 本房间所有玩家的炮火都会汇入鸿福奖池。',
  `2. 捕鱼按倍数、弹头按得豆积累进度，满${CARNIVAL.fullBar}倍可抽奖一次。`,
  '3. 奖励按积累进度时的平均炮倍计算：',
  ...CARNIVAL.levels.map(
    ({ name, multiple, weight }) => `      <color=#d2521b>${name} ${multiple}倍</color>，概率${weight}%`,
  ),
  '4. 进度未满时，点击奖池可参与财神福卡。',
];

export default (
  <node name="carnivalRule">
    <HongFuRule />
    <PlayRule look={look} lines={LINES} onClose={call(HongFuRule, 'onCloseClick')} />
  </node>
);
