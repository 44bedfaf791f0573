import { colors, Glow, Icon, LEFT, Outlined, RIGHT, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity409JqzllbView } from '@game/client/handle/layerScript/Activity/409/Activity409JqzllbView';
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { BELOW_HEAD, EventPanel, PageHead } from '../kit/parts/frames';
import { look } from './parts/look';

const GAP = 8;
const WIDTH = (BELOW_HEAD.size[0] + GAP) / 3 - GAP;
const SLOTS = range(0, 2);
const inSlots = (name: string) => SLOTS.map(slot => `pack${slot}/${name}`);

export default (
  <node name="409JqzllbView">
    <Activity409JqzllbView
      p_awardNodeAry={inSlots('awards')}
      p_priceAry={inSlots('price')}
      p_leftCntAry={inSlots('left')}
      p_buyBtnAry={inSlots('buyBtn')}
      p_leftTime="time"
    />
    <EventPanel look={look} title="金秋助力礼包" onClose={call(Activity409JqzllbView, 'onClose')}>
      <PageHead look={look} text="备好金果槌，多收几担果">
        <Outlined name="time" fontSize={20} anchor={RIGHT} at={[354, 2]} />
      </PageHead>
      <layout gap={GAP} at={BELOW_HEAD.at}>
        {SLOTS.map(slot => (
          <Row name={`pack${slot}`} size={[WIDTH, BELOW_HEAD.size[1] - 4]}>
            <Glow size={[WIDTH, 150]} at={[0, 126]} />
            <Icon picture={chestOf(slot)} side={120} at={[0, 130]} />
            <node name="awards" at={[0, -2]}>
              <AwardRow name="topLy" count={2} side={72} at={[0, 38]} />
              <AwardRow name="bottomLy" count={2} side={72} at={[0, -42]} />
            </node>
            <Text name="price" fontSize={22} at={[0, -98]} />
            <Text text="剩余次数:" fontSize={18} color={colors.faded} anchor={RIGHT} at={[16, -124]} />
            <Text name="left" fontSize={20} color={colors.good} anchor={LEFT} at={[20, -124]} />
            <BuyButton icon="theme/ticket" size={[170, 54]} at={[0, -166]} />
          </Row>
        ))}
      </layout>
    </EventPanel>
  </node>
);
