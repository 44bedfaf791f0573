/*
 * Builds the rule page of the phone-card event, with one section on how to get the money and one
 * on exchanging it. The Rule script gets the names of the two rich texts, which hold no words
 * here.
 */
import { tones } from '@game/assets/art';
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Outlined, Rich } from '@game/assets/theme';
import { RedPackComingRuleLayer as Rule } from '@game/client/handle/layerScript/redPack/phoneBill/RedPackComingRuleLayer';
import { call } from '@game/engine';
import { look } from './parts/look';

/**
 * The text hangs from its top left corner, 34 below the middle of its band, and runs downward.
 * With y = 158 it starts at 124, and the next band, centred at -2 and 46 high, begins at 21: that
 * leaves 103, room for three lines of 34.
 */
const Section = ({ name, title, y }: { name: string; title: string; y: number }) => (
  <>
    <sprite spriteFrame={`${look}/look/band`} size={[170, 46]} at={[-240, y]}>
      <Outlined text={title} fontSize={24} outline={tones.red.edge} at={[0, 2]} />
    </sprite>
    <Rich name={name} fontSize={22} lineHeight={34} size={[640, 0]} anchor={[0, 1]} at={[-320, y - 34]} />
  </>
);

/**
 * The button named anywhere has no picture and comes after both sections, so a tap on the texts
 * calls the same click as the panel's close button.
 */
export default (
  <node name="redPackComingRule">
    <Rule getWayRich="getWay" ruleRich="rules" />
    <EventPanel look={look} title="活动规则" size={[740, 480]} onClose={call(Rule, 'click')}>
      <Section name="getWay" title="获取方式" y={158} />
      <Section name="rules" title="兑换须知" y={-2} />
      <button name="anywhere" size={[700, 400]} dips={false} onClick={call(Rule, 'click')} />
    </EventPanel>
  </node>
);
