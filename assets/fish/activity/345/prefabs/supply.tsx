/*
 * Lays out the daily supply panel: a grid of day cards under a heading. Activity345Supply gets the
 * list's name and two card backgrounds, and its listCall is the render handler for the cards,
 * whose template holds every state at once with some nodes switched off.
 */
import { Glow, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity345Supply } from '@game/client/handle/layerScript/Activity/345/Activity345Supply';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { call, type Pair } from '@game/engine';
import { BELOW_HEAD, EventPanel, PageHead } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Four cards with gaps of 8 need 4 * 176 + 3 * 8 = 728 in width.
 */
const CARD: Pair = [176, 192];

/**
 * The btn node and getBtn have the same size and place, so only one should show at a time; getBtn
 * and the glow start inactive. The state frames are ordered claim, not yet, claimed, and the order
 * carries the meaning.
 */
const card = (
  <node name="supplyDay" size={CARD}>
    <sprite name="bg" spriteFrame="theme/row" size={CARD} />
    <Glow name="gx" color="#ffc21a" size={[200, 170]} at={[0, 12]} active={false} />
    <Text name="day" fontSize={26} at={[0, 70]} />
    <AwardCell name="award0" side={82} at={[0, 8]} />
    <node name="btn" size={[126, 50]} at={[0, -64]}>
      <TaskStateButton stateSpriteFrames={['widgets/claim', `${look}/notYet`, 'widgets/claimed']} />
      <sprite name="caption" spriteFrame={`${look}/notYet`} />
    </node>
    <TextButton name="getBtn" text="领取" size={[126, 50]} at={[0, -64]} active={false} />
  </node>
);

export default (
  <node name="supply">
    <Activity345Supply p_list="list" p_bgSpf={['theme/row-chosen', 'theme/row']} />
    <EventPanel look={look} title="起航供给" onClose={call(Activity345Supply, 'onClose')}>
      <PageHead look={look} text="每日登岛，领取一份起航供给" />
      <list name="list" {...BELOW_HEAD} columns={4} gap={8} row={card} render={call(Activity345Supply, 'listCall')} />
    </EventPanel>
  </node>
);
