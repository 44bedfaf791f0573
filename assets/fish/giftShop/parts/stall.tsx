import { BACKDROP_SIZE, colors, grown, Icon, Paper, Sea, Text } from '@game/assets/theme';
import { PropId } from '@game/common/data/props';
import type { NodeProps, Pair } from '@game/engine';

export const ART = 'fish/giftShop/res/';

const iconOf = (propId: number) => `fish/bag/icon/${propId}`;
export const ICONS = {
  score: iconOf(PropId.SCORE),
  crystals: iconOf(PropId.CRYSTAL),
  fragments: iconOf(PropId.SPAR),
  tokens: iconOf(PropId.GIFT_COUPON),
};

/** The height of the bar above the stall, and the middle of its column of tabs. */
export const BAR_Y = 284;
export const COLUMN_X = -452;

/** The stall's paper, over its whole width or beside the column. */
export const WIDE_PAPER: { at: Pair; size: Pair } = { at: [0, -56], size: [1056, 476] };
export const NARROW_PAPER: { at: Pair; size: Pair } = { at: [82, -56], size: [892, 476] };

/** A market stall on the sea floor, which fills the screen. */
export const Stall = ({ awning }: { awning: 'Teal' | 'Pink' }) => (
  <blocker name="stall" size={BACKDROP_SIZE}>
    <Sea />
    <sprite spriteFrame="theme/frame" size={grown([1096, 540], 20)} at={[0, -44]} />
    <sprite spriteFrame={`${ART}awning${awning}`} at={[0, 214]} />
  </blocker>
);

/** A sheet of the stall's paper. Its children count from its middle. */
export const Sheet = (props: NodeProps) => <Paper {...WIDE_PAPER} {...props} />;

/** Says that there is nothing to show. It is hidden at first. */
export const Nothing = ({ text, picture = 'nothing', ...props }: NodeProps & { text: string; picture?: string }) => (
  <node name="nothing" active={false} {...props}>
    <Icon picture={ART + picture} side={130} at={[0, 30]} />
    <Text text={text} fontSize={26} color={colors.faded} at={[0, -60]} />
  </node>
);
