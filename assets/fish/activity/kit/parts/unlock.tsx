/*
 * Builds the panel that sells a pass's unlock as three packs side by side. `UnlockPacks` passes
 * its options on to every pack, so one choice of look, cell or button holds for all three. In each
 * pack an `UnlockPanel` is told the names of the nodes beside it, and its `topListCall` and
 * `bottomListCall` render the two award lists.
 */
import { colors, Outlined, panelSizes, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton, CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { UnlockPanel } from '@game/client/handle/layerScript/Activity/kit/rows/UnlockPanel';
import { call, type Element, type HandlerCall, type NodeProps } from '@game/engine';
import { EventPanel, type Looks } from './frames';
import { PackCard } from './packs';

/**
 * Three packs and two gaps of 8 take 766 of the panel's 830.
 */
const WIDTH = 250;

/** The "state" of a pack that unlocks a pass: "buy", "unbuy" or "already". */
export const UnlockFaces = ({ onBuy, size = [170, 58], ...props }: NodeProps & { onBuy?: HandlerCall }) => (
  <node name="state" {...props}>
    <CostButton name="buy" icon="theme/ticket" size={size} active={false} onClick={onBuy} />
    <CostButton name="unbuy" tone="grey" icon="theme/ticket" size={size} active={false} />
    <DoneMark name="already" text="已解锁" active={false} />
  </node>
);

/**
 * `classic` and `terse` are independent: the first changes only the button, the second only the
 * two lines and the chest.
 */
interface UnlockOptions extends Looks {
  /** For a `PanelUnlockPage`: a `BuyBtn` in the place of the faces. */
  classic?: boolean;
  /** Without the server's two lines about each pack. */
  terse?: boolean;
  /** A cell of the lists, for an edition that draws its own. */
  cell?: Element;
}

/**
 * `index` picks the node's name and the chest's picture, and marks pack 2 as the dearest.
 */
function Pack({ look, classic, terse, index, cell = <AwardCell side={58} /> }: UnlockOptions & { index: number }) {
  // Shared by both lists, which add their own place and render call. Four default cells of 58 with
  // gaps of 2 fill the 238 exactly, so a larger `cell` shows fewer at once and must stay within
  // the height of 64.
  const list = { direction: 'horizontal', size: [WIDTH - 12, 64], gap: 2, lackCenter: true, row: cell } as const;
  // Starts inactive, as do its faces. `terse` has to drop the two names from `UnlockPanel`
  // together with their texts. The chest then grows from 76 to 116 and its middle moves from 142
  // to 122, which keeps its top at 180 and fills the room that the lines leave.
  return (
    <PackCard name={`pack${index}`} isDearest={index === 2} size={[WIDTH, 460]} active={false}>
      <UnlockPanel
        title="title"
        topAward="topAward"
        bottomAward="bottomAward"
        {...(!terse && { priceDesc: 'priceDesc', awardDesc: 'awardDesc' })}
      />
      <sprite spriteFrame={`${look}/look/band`} size={[WIDTH - 12, 48]} at={[0, 200]} />
      <Outlined name="title" fontSize={26} at={[0, 202]} />
      <Chest picture={`${look}/look/chest${index}`} side={terse ? 116 : 76} at={[0, terse ? 122 : 142]} />
      {!terse && <Text name="priceDesc" fontSize={20} size={[WIDTH - 20, 26]} at={[0, 98]} />}
      {!terse && <Text name="awardDesc" fontSize={20} size={[WIDTH - 20, 26]} at={[0, 74]} />}
      <Text text="购买立得" fontSize={20} color={colors.faded} at={[0, 48]} />
      <list name="topAward" {...list} at={[0, 2]} render={call(UnlockPanel, 'topListCall')} />
      <Text text="升级累计可得" fontSize={20} color={colors.faded} at={[0, -56]} />
      <list name="bottomAward" {...list} at={[0, -102]} render={call(UnlockPanel, 'bottomListCall')} />
      {classic ? <BuyButton name="btn" icon="theme/ticket" at={[0, -184]} /> : <UnlockFaces at={[0, -184]} />}
    </PackCard>
  );
}

/** The panel of either unlock view, with "pack0" to "pack2" in "gifts". */
export const UnlockPacks = ({ onClose, ...options }: UnlockOptions & { onClose: HandlerCall }) => (
  <EventPanel look={options.look} title="解锁战令" size={[830, panelSizes.large[1]]} onClose={onClose}>
    <layout name="gifts" gap={8}>
      {[0, 1, 2].map(index => (
        <Pack {...options} index={index} />
      ))}
    </layout>
  </EventPanel>
);
