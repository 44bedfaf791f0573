/*
 * Announces the fight on a card with a headline and two paragraphs, which the view is given by
 * name. The card's start and close go back to the same view.
 */
import { colors, Paragraph, Title } from '@game/assets/theme';
import { BossWarStartTipsView as View } from '@game/client/handle/Game/bossWar/BossWarStartTipsView';
import { call } from '@game/engine';
import { look } from './parts/places';
import { StartCard } from './parts/views';

/**
 * `second` has no words of its own and stays blank until it's given some. The paragraphs are only
 * 3 apart, so neither box has room to grow.
 */
export default (
  <node name="bossWarStartTips">
    <View p_title="headline" p_contentA="first" p_contentB="second" />
    <StartCard look={look} onStart={call(View, 'startClick')} onClose={call(View, 'closeClick')}>
      <Title name="headline" text="圣兽来袭" fontSize={34} size={[350, 44]} at={[0, 56]} />
      <Paragraph name="first" text="快和伙伴们一起迎战吧！" fontSize={22} color={colors.white} size={[350, 62]} />
      <Paragraph name="second" color={colors.gold} size={[350, 56]} at={[0, -62]} />
    </StartCard>
  </node>
);
