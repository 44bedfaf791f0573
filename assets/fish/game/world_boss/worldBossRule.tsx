/*
 * Lays out the rules panel, a scrolling text with a title and a close button.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Rich } from '@game/assets/theme';
import { WorldBossRuleView } from '@game/client/handle/Game/worldboss/WorldBossRuleView';
import { call } from '@game/engine';
import { look } from './parts/places';

/**
 * The view finds its label by the node name `rules`, so both must change together. The placeholder
 * text shows until it is replaced.
 */
export default (
  <node name="worldBossRule">
    <WorldBossRuleView rich_lb_rule="rules" />
    <EventPanel look={look} title="玩法规则" size={[780, 500]} onClose={call(WorldBossRuleView, 'onClickBtnClose')}>
      <scrollView size={[690, 392]}>
        <layout name="content" type="column">
          <Rich name="rules" text="正在读取…" color={colors.foam} lineHeight={42} align="left" size={[690, 0]} />
        </layout>
      </scrollView>
    </EventPanel>
  </node>
);
