/*
 * Shows the rules of the card game as rich text, with a close button that calls the layer's
 * script.
 */
import { BaiPaoRuleLayer } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoRuleLayer';
import { call } from '@game/engine';
import { PlayRule } from '../../parts/frames';
import { look } from '../parts/look';

/**
 * By rule 3, a hand worth 30 times at cannon 100 pays 30 × 100 × 5 = 15000, or 30000 for the
 * golden seal.
 */
const RULES = [
  '1. 在百炮房捕获<color=#1c6ee0>深蓝海豹</c>或<color=#d2521b>黄金海豹</c>，即可翻开三张牌。',
  '2. 牌面为10（虎）、J（鹿）、Q（熊）、K（猿）、A（鸟）。三张相同最大，对子次之，散牌也有奖励。',
  '3. 幸运豆奖励 = 牌型倍数 × 炮倍 × 5，黄金海豹再翻一倍。赢得越多，积分越高。',
  '4. 日榜按当天<color=#d9342b>单次最高积分</c>排名，周榜按本周<color=#d9342b>累计积分</c>排名。',
  '5. 日榜每日0点结算，周榜每周一0点结算，奖励通过邮件发放。',
  '6. 每天可领取一次惊喜礼物。',
];

export default (
  <node name="ruleLayer">
    <BaiPaoRuleLayer />
    <PlayRule look={look} lines={RULES} onClose={call(BaiPaoRuleLayer, 'clickClose')} />
  </node>
);
