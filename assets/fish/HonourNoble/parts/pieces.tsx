/*
 * Shared building blocks for the feature's pages and windows. The components set names and sizes,
 * then spread the caller's props where these may override them. Inner names such as "award",
 * "cnt", "lv_icon" and "price" are fixed here, so renaming one affects the code that looks it up.
 * `Holding` measures from its edges: at width 330 with a plus sign, the digits begin at -121 and
 * are 254 wide, ending at 133, exactly where the button of side 44 centred at 155 begins.
 */
import { tones } from '@game/assets/art';
import {
  Caption,
  Card,
  colors,
  Digits,
  Glow,
  Icon,
  LEFT,
  Outlined,
  SignButton,
  type SpriteProps,
  Text,
  type TextProps,
  type ToneName,
} from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { NOBLE_NAMES } from '@game/common/data/nobles';
import { HandlerCall, type NodeProps, type Pair, type TagProps } from '@game/engine';

/**
 * Ends in a slash, so picture names are appended directly.
 */
export const ART = 'fish/HonourNoble/image/';
/**
 * Size of each tab page; the main window derives its velvet panel from it, so the two grow
 * together.
 */
export const PAGE: Pair = [880, 470];
/** The pictures of the ranks' names, from the knight on. */
export const RANK_NAMES = NOBLE_NAMES.map((_, rank) => `${ART}lv${rank}`).slice(1);

/**
 * The caller's props come last and may replace the default name, as the cards do with "knight" and
 * "viscount".
 */
export const Velvet = (props: SpriteProps) => <sprite name="velvet" spriteFrame={`${ART}velvet`} {...props} />;

/** The children "lv_icon" and "lv_name". */
export const RankMark = (props: NodeProps) => (
  <node name="lv" {...props}>
    <Icon name="lv_icon" side={54} />
    <sprite name="lv_name" anchor={LEFT} at={[30, 0]} />
  </node>
);

/** An amount that the player holds, as the award cell "award". */
export const Holding = ({
  icon,
  width = 170,
  onAdd,
  ...props
}: NodeProps & { icon?: string; width?: number; onAdd?: HandlerCall }) => (
  <sprite spriteFrame="theme/pill" size={[width, 36]} {...props}>
    <node name="award">
      <AwardIconComponent AwardBreak />
      <Icon picture={icon} side={38} at={[20 - width / 2, 0]} />
      <Digits name="cnt" anchor={LEFT} at={[44 - width / 2, 0]} size={[width - (onAdd ? 76 : 56), 30]} />
    </node>
    {onAdd && <SignButton sign="plus" side={44} at={[width / 2 - 10, 0]} onClick={onAdd} />}
  </sprite>
);

/** A row for `setPrivilegeDesc`, whose lines are written large. */
export const PrivilegeLine = ({ width }: { width: number }) => (
  <node size={[width, 33]}>
    <Icon picture="theme/tick" side={20} at={[12 - width / 2, 0]} />
    <richText name="desc" fontSize={36} lineHeight={44} scale={0.52} anchor={LEFT} at={[26 - width / 2, 0]} />
  </node>
);

/** The lines of cells "1" and "2". */
export const AwardGrid = ({ side, dark, ...props }: TagProps<'layout'> & { side: number; dark?: boolean }) => (
  <layout name="awards" type="column" gap={6} {...props}>
    <AwardRow name="1" count={2} side={side} dark={dark} gap={6} />
    <AwardRow name="2" count={2} side={side} dark={dark} gap={6} />
  </layout>
);

/**
 * `onBuy` is optional because some cards are placed without a handler of their own; the remaining
 * node props go to the card itself, so `name` and `at` apply to it.
 */
type OfferProps = NodeProps & { title: string; tone: ToneName; picture: string; onBuy?: HandlerCall };

/** A pack's card: "awards", "exSend", "times" and "price". */
export const PackCard = ({ title, tone, picture, onBuy, ...props }: OfferProps) => (
  <Card tone={tone} size={[208, 390]} {...props}>
    <Caption tone={tone} text={title} fontSize={26} at={[0, 164]} />
    <Glow size={[170, 130]} at={[0, 100]} />
    <Icon picture={picture} side={96} at={[0, 100]} />
    <AwardGrid side={68} at={[0, -22]} />
    <node name="exSend" at={[64, 92]} active={false}>
      <AwardCell name="awardPlus" side={60} />
      <sprite spriteFrame={`${ART}ribbon`} size={[110, 40]} scale={0.6} at={[0, 36]} />
      <Outlined text="返利" fontSize={18} outline={tones.red.edge} at={[0, 37]} />
    </node>
    <Caption name="times" tone={tone} fontSize={20} at={[0, -110]} />
    <CostButton name="price" icon="theme/ticket" size={[160, 52]} at={[0, -154]} onClick={onBuy} />
  </Card>
);

/**
 * Read by index together with `PACK_TONES`: pack 0 is the first chest in blue, pack 2 the last in
 * red. Both lists need an entry for each pack shown.
 */
export const CHESTS = [
  SPECIALSHOPICONPATH.xiguaCjGift,
  SPECIALSHOPICONPATH.xiguaZjGift,
  SPECIALSHOPICONPATH.xiguaGjGift,
];
/**
 * `as const` keeps the literal names, which lets an entry pass as a `ToneName`; plain strings
 * would not.
 */
export const PACK_TONES = ['blue', 'purple', 'red'] as const;

/**
 * Faded text of size 20 for side remarks; both are defaults that a caller can override, as the
 * "no" mark does with 24.
 */
export const PageText = (props: TextProps) => <Text color={colors.faded} fontSize={20} {...props} />;
