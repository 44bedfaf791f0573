/*
 * Lays out the gift packs as a row of like cards with chest, awards, price, remaining count and
 * buy button. One list of slots drives both the cards and the path arrays handed to the
 * controller, so an index means the same card in each array.
 */
import { colors, Glow, LEFT, Outlined, RIGHT, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity409JqzllbView } from '@game/client/handle/layerScript/Activity/409/Activity409JqzllbView';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { CARD_ROW, CARD_SIZE, PackCard } from '../kit/parts/packs';
import { look } from './parts/look';

const SLOTS = range(0, 2);
/**
 * Card parts repeat their names, so the card's own name must lead the path: for slot 0, price
 * becomes pack0/price.
 */
const inSlots = (name: string) => SLOTS.map(slot => `pack${slot}/${name}`);

/**
 * The caption ends at x 16 and the count starts at x 20, so the gap between them stays 4 however
 * many digits the count has. Price and count have no text here; the controller gets their paths.
 */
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
      <layout {...CARD_ROW}>
        {SLOTS.map(slot => (
          <PackCard name={`pack${slot}`} isDearest={slot === 2} size={CARD_SIZE}>
            <Glow size={[CARD_SIZE[0], 150]} at={[0, 126]} />
            <Chest picture={`${look}/look/chest${slot}`} side={132} at={[0, 130]} />
            <node name="awards" at={[0, -2]}>
              <AwardRow name="topLy" count={2} side={72} at={[0, 38]} />
              <AwardRow name="bottomLy" count={2} side={72} at={[0, -42]} />
            </node>
            <Text name="price" fontSize={22} at={[0, -98]} />
            <Text text="剩余次数:" fontSize={20} color={colors.faded} anchor={RIGHT} at={[16, -124]} />
            <Text name="left" fontSize={20} color={colors.good} anchor={LEFT} at={[20, -124]} />
            <BuyButton icon="theme/ticket" size={[170, 54]} at={[0, -166]} />
          </PackCard>
        ))}
      </layout>
    </EventPanel>
  </node>
);
