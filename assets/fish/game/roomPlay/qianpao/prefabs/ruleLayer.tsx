/*
 * Shows the rules of the cave in the shared rule frame, closed through QianpaoRuleLayer.
 */
import { QianpaoRuleLayer } from '@game/client/handle/Game/roomPlay/qianpao/QianpaoRuleLayer';
import { call } from '@game/engine';
import { PlayRule } from '../../parts/frames';
import { look } from '../parts/look';

/**
 * Numbers are typed into the strings, so inserting a rule means renumbering those after it. A
 * colour span opens and closes within one string.
 */
const RULES = [
  '1. 在千炮房捕鱼会掉落<color=#8a3ad0>诛邪剑</c>，鱼越大、炮倍越高，掉落越多。',
  '2. 每次攻击消耗一把诛邪剑，有机会暴击。击败首领可得幸运豆、道具和<color=#8a3ad0>化妖令</c>。',
  '3. 每造成10点伤害得1积分。日榜按今日积分排名，周榜按本周在妖窟和镇妖塔造成的伤害排名。',
  '4. 化妖令可开启妖窟福袋。',
  '5. 镇妖塔每关先消耗<color=#d9342b>体力</c>挑战，再用诛邪剑攻击，直到通关。两者也可从每日惊喜、首领和福袋获得。',
  '6. 关卡进度每日0点重置，诛邪剑保留。排行奖励通过邮件发放。',
];

export default (
  <node name="ruleLayer">
    <QianpaoRuleLayer p_richText="text" />
    <PlayRule look={look} lines={RULES} onClose={call(QianpaoRuleLayer, 'onCloseClick')} />
  </node>
);
