/*
 * Shows three gift packs in a row, each with its chest picture, two rows of awards, the purchases
 * left today and a price button. Season5PreGift gets the pack's slot as a string when a price is
 * pressed. The packs start hidden, and their awards, counts and prices have no values in this
 * layout.
 */
import { colors, Glow, Icon, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { Season5PreGift } from '@game/client/handle/Season/season_5_pre/Season5PreGift';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { call } from '@game/engine';

const { xiguaCjGift, xiguaZjGift, xiguaGjGift } = SPECIALSHOPICONPATH;
/**
 * The position is the slot: it names the node, `gift0` to `gift2`, and is what `buyGift` receives,
 * so reordering these changes which pack a button buys.
 */
const PACKS = [
  ['乡勇礼包', xiguaCjGift],
  ['精兵礼包', xiguaZjGift],
  ['虎贲礼包', xiguaGjGift],
] as const;

export const GiftPage = () => (
  <node name="warGifts">
    <Season5PreGift />
    <layout name="gifts" gap={14}>
      {PACKS.map(([title, picture], slot) => (
        <Row name={`gift${slot}`} size={[296, 500]} active={false}>
          <Glow size={[290, 230]} at={[0, 128]} />
          <Text text={title} fontSize={32} at={[0, 214]} />
          <Icon picture={picture} side={150} at={[0, 118]} />
          <layout name="awards" type="column" gap={8} at={[0, -46]}>
            <AwardRow name="1" count={2} side={80} />
            <AwardRow name="2" count={2} side={80} />
          </layout>
          <layout name="times" gap={4} at={[0, -152]}>
            <Text text="今日剩余次数：" fontSize={20} color={colors.faded} />
            <Text name="times" fontSize={22} color={colors.good} />
          </layout>
          <CostButton
            name="price"
            icon="theme/ticket"
            autoGrey
            size={[200, 62]}
            at={[0, -204]}
            onClick={call(Season5PreGift, 'buyGift', String(slot))}
          />
        </Row>
      ))}
    </layout>
  </node>
);
