/*
 * Lays out the dialog where common fragments are exchanged for a chosen piece. The slots only show
 * things; a second layer of bare buttons over them takes the choice, and `exchange` confirms it.
 * The component receives the two layers and the count labels by name, and the hint with the needed
 * amount starts hidden.
 */
import { BACKDROP_SIZE, colors, Icon, LEFT, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { Activity416ChipExchange } from '@game/client/handle/layerScript/Activity/416/Activity416ChipExchange';
import { props } from '@game/common/props/activity416';
import { call, type Clip, ease, type Pair, Skeleton, Sprite } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { look } from '../parts/look';

const SLOTS = [0, 1, 2, 3];
/**
 * Shared by a slot, its highlight and the button over it, so that all three cover the same area.
 */
const SLOT: Pair = [172, 210];
/**
 * Centres four slots on 0: x is -273, -91, 91 and 273. The step of 182 leaves 10 between slots 172
 * wide.
 */
const xOf = (slot: number) => (slot - 1.5) * 182;
const FRAGMENT = `fish/bag/icon/${props.FRAGMENT.id}`;

/**
 * The fragment swells until 0.5 and is gone at 0.7, while the burst fades to 0 at the end, so
 * nothing is left visible when the clip stops.
 */
const SWAP: Clip = {
  name: 'animation',
  seconds: 1.1,
  nodes: {
    burst: { scale: [0.2, 1.3, 1.5], opacity: [255, 255, 0], angle: [0, 180] },
    fragment: {
      scale: [
        [0, 1.6],
        [0.5, 2.2, ease.backIn],
        [0.7, 0],
      ],
      angle: [0, 540],
    },
  },
};

/**
 * This `eff` is the slot's highlight, not the `eff` node at the root that plays SWAP.
 */
const Slot = ({ slot }: { slot: number }) => (
  <Row name={`piece${slot}`} size={SLOT} at={[xOf(slot), 44]}>
    <Row name="eff" look="chosen" size={SLOT} active={false} />
    <sprite spriteFrame={`${look}/ball`} size={[124, 124]} at={[0, 24]} />
    <button name="icon" size={[80, 80]} at={[0, 25]} autoGrey>
      <Sprite sizeMode="contain" />
    </button>
    <Text text="拥有" fontSize={20} color={colors.faded} at={[-24, -74]} />
    <Text name="count" fontSize={26} anchor={LEFT} at={[6, -74]} />
  </Row>
);

/**
 * The count paths start at `piece0`, without the `pieces` part that the guess page puts in front.
 * The `buttons` node follows `pieces` so that its buttons lie on top, and each passes its slot as
 * a string. The root `eff` follows the blocker, so the swap is drawn above it.
 */
export default (
  <node name="JokerChipExchange">
    <Activity416ChipExchange
      plazzItems="pieces"
      plazzCounts={SLOTS.map(slot => `piece${slot}/count`)}
      plazzBtns="buttons"
      exchangeBtn="exchange"
    />
    <EventPanel look={look} title="兑换碎片" onClose={call(Activity416ChipExchange, 'clickCloseCb')}>
      <PageHead look={look} text="选择一件行头，用通用碎片兑换">
        <Icon picture={FRAGMENT} side={46} at={[262, 2]} />
        <Outlined name="curCount" fontSize={26} anchor={LEFT} at={[292, 2]} />
      </PageHead>
      <node name="pieces">
        {SLOTS.map(slot => (
          <Slot slot={slot} />
        ))}
      </node>
      <node name="buttons">
        {SLOTS.map(slot => (
          <button
            name={`choose${slot}`}
            size={SLOT}
            at={[xOf(slot), 44]}
            onClick={call(Activity416ChipExchange, 'clickPropCb', String(slot))}
          />
        ))}
      </node>
      <layout name="tips" gap={6} at={[0, -104]} active={false}>
        <Text text="需要" />
        <Icon picture={FRAGMENT} side={40} />
        <Text name="needCount" fontSize={26} color="#d2521b" />
      </layout>
      <TextButton
        name="exchange"
        text="兑换"
        autoGrey
        at={[0, -176]}
        onClick={call(Activity416ChipExchange, 'clickExchangeCb')}
      />
    </EventPanel>
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
    <node name="eff" active={false}>
      <Skeleton clips={[SWAP]} />
      <sprite name="burst" spriteFrame={`${look}/burst`} />
      <sprite name="fragment" spriteFrame={FRAGMENT} />
    </node>
  </node>
);
