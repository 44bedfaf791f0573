import {
  Cell,
  colors,
  Digits,
  Glow,
  Icon,
  Outlined,
  Padlock,
  Rich,
  Shine,
  type SpriteProps,
  Text,
  typeSizes,
  Well,
} from '@game/assets/theme';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { AwardPool, TurnType } from '@game/client/util/Components/awards/AwardPool';
import { AwardScore } from '@game/client/util/Components/awards/AwardScore';
import { LockAward } from '@game/client/util/Components/awards/LockAward';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { ShowAwardBox } from '@game/client/util/Components/awards/ShowAwardBox';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { WordedAwards } from '@game/client/util/Components/awards/WordedAwards';
import { Animation, Button, call, type Children, type Clip, type NodeProps, Sprite, type TagProps } from '@game/engine';
import { TurningLight } from './motion';

export type AwardCellProps = Parameters<typeof Cell>[0];

/** A cell with its `AwardIconComponent`: hidden until it is filled, which may be before it loads. */
export const AwardCell = ({ children, ...props }: AwardCellProps) => (
  <Cell name="award" active={false} {...props}>
    <AwardIconComponent AwardBreak />
    {children}
  </Cell>
);

/** One of the things that a press costs. `showCosts` writes below it what the player has of it, and what it takes. */
export const CostCell = ({ side = 80, ...props }: AwardCellProps) => (
  <AwardCell side={side} dark {...props}>
    <Rich
      name="cnt_richText"
      font="font/display"
      fontSize={22}
      outline={colors.night}
      outlineWidth={2}
      wrap={false}
      at={[0, -side / 2 - 14]}
    />
  </AwardCell>
);

/** What a press costs, on the button's own face: a touch of it presses the button. */
export const ButtonPrice = ({
  side = 46,
  fontSize = 26,
  ...props
}: TagProps<'layout'> & { side?: number; fontSize?: number }) => (
  <layout name="price" gap={4} {...props}>
    <AwardIconComponent AwardBreak isPrice />
    <Icon side={side} />
    <Outlined name="cnt" fontSize={fontSize} />
  </layout>
);

export type AwardRowProps = TagProps<'layout'> &
  Pick<AwardCellProps, 'side' | 'dark'> & {
    count: number;
    /** What else each cell holds. */
    inCell?: Children;
  };

/** The paths of the cells of an `AwardRow`, for a field that binds them all. */
export const awardNames = (count: number) => Array.from({ length: count }, (_, index) => `award${index}`);

/** Cells "award0" …, of which the filled ones close up around the anchor. */
export const AwardRow = ({ count, side, dark, inCell, ...props }: AwardRowProps) => (
  <layout name="awards" gap={8} {...props}>
    {awardNames(count).map(name => (
      <AwardCell name={name} side={side} dark={dark}>
        {inCell}
      </AwardCell>
    ))}
  </layout>
);

type WordedAwardsProps = TagProps<'layout'> & Pick<AwardCellProps, 'side' | 'dark'> & { words: string; count?: number };

/** Cells in the place of the label `words` beside them, while that names nothing but awards, as "锁定x2" does. */
export const WordedAwardRow = ({ words, count = 3, side = 56, dark = true, ...props }: WordedAwardsProps) => (
  <layout name="cells" gap={8} {...props}>
    <WordedAwards words={`../${words}`} slots={awardNames(count)} />
    {awardNames(count).map(name => (
      <Cell name={name} side={side} dark={dark} active={false}>
        <PropSlot count="cnt" />
      </Cell>
    ))}
  </layout>
);

const BREATHE: Clip = { name: 'breathe', seconds: 1.4, loop: true, nodes: { '.': { opacity: [255, 110, 255] } } };

const Breathing = (props: SpriteProps) => (
  <sprite {...props}>
    <Animation clips={[BREATHE]} playOnLoad />
  </sprite>
);

/** Dims what lies beneath, and puts a sign on it. */
const Veil = ({ side, sign, ...props }: NodeProps & { side: number; sign: string }) => (
  <node {...props}>
    <sprite spriteFrame="theme/round" color="#6b3d14" opacity={105} size={[side, side]} />
    <Icon picture={sign} side={side * 0.55} />
  </node>
);

/** A `LockAward`: a pass's cell with the marks "get", "lock" and "already_get". */
export const PassAward = ({
  side = 84,
  dark,
  shinesLocked = false,
  children,
  ...props
}: AwardCellProps & { shinesLocked?: boolean }) => (
  <node name="passAward" size={[side, side]} {...props}>
    <LockAward shinesLocked={shinesLocked} />
    <AwardCell side={side} dark={dark} />
    <node name="state">
      <Breathing name="get" spriteFrame="widgets/highlight" size={[side + 22, side + 22]} active={false} />
      <Padlock on={side} active={false} />
      <Veil name="already_get" side={side} sign="theme/tick" active={false} />
    </node>
    {children}
  </node>
);

/** A `ShowAwardBox`: a gift with the score that it needs below. */
export function StageBox({
  picture = 'widgets/chest',
  dark,
  children,
  ...props
}: TagProps<'button'> & { picture?: string; dark?: boolean }) {
  const Ink = dark ? Outlined : Text;
  return (
    <button name="box" size={[76, 76]} onClick={call(ShowAwardBox, 'onClick')} {...props}>
      <ShowAwardBox p_kljAnim="klj" p_ylj="ylj" p_needScore="needScore" />
      <node name="klj" active={false}>
        <Animation clips={[BREATHE]} playOnLoad />
        <Glow color="#ffb400" size={[140, 140]} />
        <TurningLight side={130} color="#ffb400" />
      </node>
      <Icon picture={picture} side={76} />
      <Shine size={[60, 44]} />
      <Icon name="ylj" picture="theme/tick" side={48} at={[16, -14]} active={false} />
      <Ink name="needScore" fontSize={typeSizes.body} at={[0, -52]} />
      {children}
    </button>
  );
}

/** A `ShowAwardPanel`, as wide as its awards; hidden until `onClickShow`. */
export const AwardPopOver = ({ side = 68, children, ...props }: TagProps<'layout'> & { side?: number }) => (
  <layout name="awardPanel" padding={14} active={false} {...props}>
    <Sprite spriteFrame="theme/row-dark" sizeMode="custom" />
    <Button dips={false} onClick={call(ShowAwardPanel, 'onClick')} />
    <ShowAwardPanel p_lyNode="cells" p_awardIcon={<Cell side={side} />} />
    <layout name="cells" gap={8} />
    {children}
  </layout>
);

/** An `AwardPool` of rolling digits. They must suffice for a hundred times its beans, since some channels multiply those. */
export function PrizePool({
  digits,
  height = 56,
  changType = TurnType.TURN,
  children,
  ...props
}: TagProps<'layout'> & { digits: number; height?: number; changType?: TurnType }) {
  const size = [Math.round(height * 0.74), height] as const;
  return (
    <layout name="pool" gap={4} {...props}>
      <AwardPool changType={changType} />
      {Array.from({ length: digits }, (_, place) => (
        <Well name={`digit${place}`} spriteFrame="theme/cell-dark" size={size}>
          <AwardScore />
          <mask size={[size[0], height - 6]}>
            <Digits name="score" tone="gold" fontSize={Math.round(height * 0.74)} />
          </mask>
        </Well>
      ))}
      {children}
    </layout>
  );
}
