/*
 * Shows the rules of the play: the lines go to the shared rule panel, and WanPaoRuleLayer takes
 * its close click.
 */
import { WanPaoRuleLayer } from '@game/client/handle/Game/roomPlay/wanpao/WanPaoRuleLayer';
import { call } from '@game/engine';
import { PlayRule } from '../../parts/frames';
import { look } from '../parts/look';

/**
 * The numbers are part of the texts, so inserting a rule means renumbering those after it.
 */
const RULES = [
  '1. 在万炮房捕获<color=#d2521b>天火凤凰</c>可获得精火。每次锻造点亮一处火种，五火齐燃即成一把后羿神弓。',
  '2. <color=#d9342b>玉皇大帝</c>定时降临，普通炮弹会穿身而过，装备神弓才能射中他。',
  '3. 每次装备消耗一把神弓，玉帝被捕获或离开后换回原来的炮台。',
  '4. 捕获玉帝可得真君腰牌和一块藏宝图。腰牌用于刷新天宫宝库，集齐九块藏宝图即可瓜分天宫宝藏。宝藏每日0点重新累积，集齐未用的藏宝图届时自动瓜分，奖励通过邮件发放。',
  '5. 日榜每日0点结算，周榜每周一0点结算，奖励通过邮件发放。',
];

export default (
  <node name="ruleLayer">
    <WanPaoRuleLayer />
    <PlayRule look={look} lines={RULES} onClose={call(WanPaoRuleLayer, 'clickClose')} />
  </node>
);
