/*
 * Holds the parts shared by the 342 pages: the name pictures, a reward cell with its name below,
 * and the show played while something is made. NamedCell spreads the caller's props last, so a
 * caller can replace its default node name "award", and iconTag swaps the icon part. MakeShow
 * draws as many balls as TOSSES has rows, and the MAKE clip builds its tracks from the same rows.
 */
import { BACKDROP_SIZE, Dim, Glow, Icon, Text, typeSizes } from '@game/assets/theme';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, type Clip, ease, type NodeProps, type TagProps } from '@game/engine';
import { look } from './look';

/**
 * Gives paths ending in 0 to 4. Pages also take the number of kinds from its length.
 */
export const PIE_NAMES = Array.from({ length: 5 }, (_, kind) => `${look}/name/${kind}`);

/** An award cell whose text, a name, stands below it. */
export const NamedCell = ({
  side = 84,
  width = side + 26,
  iconTag: IconTag = Icon,
  children,
  ...props
}: TagProps<'sprite'> & { side?: number; width?: number; iconTag?: typeof Icon }) => (
  <sprite name="award" spriteFrame="theme/cell" size={[side, side]} {...props}>
    <AwardIconComponent AwardBreak />
    <IconTag side={side * 0.8} />
    <Text name="cnt" fontSize={typeSizes.small} size={[width, 26]} at={[0, -side / 2 - 15]} />
    {children}
  </sprite>
);

/** How each ball is tossed from side to side. */
const TOSSES = [
  [-74, 30, -40, 64, -84],
  [0, -64, 66, -20, 0],
  [74, 70, -70, 10, 84],
];

/**
 * Ball tracks are named by their index in TOSSES, matching the icons in MakeShow. The heights
 * differ in the middle, so ball 1 runs through 20, 84, 32, 74, 92, but all start at 20 and end at
 * 92.
 */
const MAKE: Clip = {
  name: 'make',
  seconds: 1.8,
  events: [[0, 'playEffect', `${look}/make`]],
  nodes: {
    bowl: { angle: [0, -7, 7, -7, 7, -5, 0], scale: [0.8, 1, 1, 1, 1, 1, 1.06] },
    ...Object.fromEntries(
      TOSSES.map((x, ball) => [
        `ball${ball}`,
        {
          x,
          y: [20, 70 + ball * 14, 24 + ball * 8, 90 - ball * 16, 92],
          angle: [0, 360],
          scale: [
            [0, 0.5],
            [1.4, 1],
            [1.8, 1.25, ease.backOut],
          ],
        },
      ]),
    ),
  },
};

/** What is seen while something is made. It takes all touches. */
export const MakeShow = ({ picture, ...props }: NodeProps & { picture: string }) => (
  <node name="makeAnimate" active={false} {...props}>
    <Animation clips={[MAKE]} />
    <ClipSound />
    <Dim size={BACKDROP_SIZE} />
    <Glow color="#ffe08a" size={[560, 460]} />
    {TOSSES.map((_, ball) => (
      <Icon name={`ball${ball}`} picture={picture} side={90} />
    ))}
    <sprite name="bowl" spriteFrame={`${look}/bowl`} at={[0, -30]} />
  </node>
);
