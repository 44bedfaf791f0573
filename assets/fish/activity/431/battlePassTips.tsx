/*
 * Lays out the popup that offers the pass for sale, with one row of awards for what comes at once
 * on purchase and one for what the whole run can add up to. Both rows share one layout but are
 * filled by different methods of the same component.
 */
import { Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity431BattlePassTips } from '@game/client/handle/layerScript/Activity/431/Activity431BattlePassTips';
import { call, type HandlerCall } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * The heading sits 68 above the centre of its list: with y 116 the text is at 184 and the list,
 * 100 high, covers 66 to 166.
 */
const Awards = ({ name, text, y, render }: { name: string; text: string; y: number; render: HandlerCall }) => (
  <>
    <Text text={text} fontSize={26} at={[0, y + 68]} />
    <list
      name={name}
      direction="horizontal"
      size={[600, 100]}
      at={[0, y]}
      gap={12}
      lackCenter
      row={<AwardCell side={92} />}
      render={render}
    />
  </>
);

/**
 * The names contents and awards appear twice, as props and on the lists, and must be changed
 * together.
 */
export default (
  <node name="battlePassTips">
    <Activity431BattlePassTips p_list="contents" p_list1="awards" p_buyBtn="buyBtn" />
    <EventPanel look={look} title="解锁宝典" size={[700, 520]} onClose={call(Activity431BattlePassTips, 'onClose')}>
      <Awards name="contents" text="购买后立即获得" y={116} render={call(Activity431BattlePassTips, 'listCall')} />
      <Awards name="awards" text="全程累计可得" y={-42} render={call(Activity431BattlePassTips, 'listCall1')} />
      <BuyButton icon="theme/ticket" at={[0, -162]} />
    </EventPanel>
  </node>
);
