/*
 * Shows the ranking rules as one left-aligned paragraph in a panel with a close button.
 */
import { Panel, panelSizes, Paragraph } from '@game/assets/theme';
import { RankRuleScript } from '@game/client/handle/layerScript/rank/RankRuleScript';
import { call } from '@game/engine';

/**
 * The numbers are part of the text, so adding or moving a rule means renumbering the others by
 * hand.
 */
const RULES = [
  '1. 排行榜按当日的成绩排名，每日0点结算并重新开始。',
  '2. 结算后，名次奖励通过邮件发放。',
  '3. 每天可为榜上的其他玩家点赞，点赞可获得幸运豆。',
  '4. 收到的赞计入人气榜。',
  '5. 俱乐部榜按累计活跃度排名，没有名次奖励。',
];

export default (
  <node name="rankRule">
    <RankRuleScript />
    <Panel title="排行规则" size={panelSizes.medium} onClose={call(RankRuleScript, 'onClickClose')} />
    <Paragraph text={RULES.join('\n')} fontSize={24} lineHeight={60} align="left" size={[640, 0]} at={[0, -10]} />
  </node>
);
