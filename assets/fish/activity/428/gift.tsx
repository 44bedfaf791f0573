/*
 * Shows the ore packs of event 428 in priced slots. The slots and the names given to
 * Activity428Gift both come from the shared packs module, which keeps them in step. The slots hold
 * four awards each, and the tilted red tag passed as inSlot has a label named lb that starts
 * without text.
 */
import { Outlined } from '@game/assets/theme';
import { Activity428Gift } from '@game/client/handle/layerScript/Activity/428/Activity428Gift';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { PricedPackSlots, pricedSlotNames } from '../kit/parts/packs';
import { look } from './parts/look';

export default (
  <node name="428Gift">
    <Activity428Gift p_nodeAry={pricedSlotNames()} />
    <EventPanel look={look} title="矿石礼包" onClose={call(Activity428Gift, 'onClose')}>
      <PageHead look={look} text="满箱寒铁，每日限购" />
      <PricedPackSlots
        look={look}
        awards={4}
        inSlot={
          <sprite name="jlbghui" spriteFrame="theme/button-red" size={[132, 34]} at={[46, 28]} angle={-6}>
            <Outlined name="lb" fontSize={20} size={[120, 28]} at={[0, 2]} />
          </sprite>
        }
      />
    </EventPanel>
  </node>
);
