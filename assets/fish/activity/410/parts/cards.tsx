import { Icon, Outlined, RedDot } from '@game/assets/theme';
import type { NodeProps, Pair } from '@game/engine';

const SMALL_CARD: Pair = [84, 102];
const LARGE_CARD: Pair = [150, 206];

/** A card as lists and the team show it, with the button "btn". Its children lie above both. */
export const SmallCard = ({ children, ...props }: NodeProps) => (
  <node name="smallCard" size={SMALL_CARD} {...props}>
    <sprite name="bg" size={[76, 94]} />
    <Icon name="icon" size={[70, 66]} at={[0, 10]} />
    <sprite name="box" size={SMALL_CARD} />
    <Icon name="lv" size={[40, 28]} at={[-28, 42]} />
    <Icon name="name" size={[72, 25]} at={[0, -34]} />
    <node name="score" at={[24, 42]}>
      <Outlined name="score" fontSize={18} />
    </node>
    <button name="btn" size={SMALL_CARD} dips={false} />
    {children}
  </node>
);

/** A place of the team, with its red point. */
export const TeamPlace = (props: NodeProps) => (
  <SmallCard {...props}>
    <RedDot name="rp" at={[38, 48]} active={false} />
  </SmallCard>
);

/** A card as it is dealt. */
export const LargeCard = ({ children, ...props }: NodeProps) => (
  <node name="largeCard" size={LARGE_CARD} {...props}>
    <sprite name="card" size={LARGE_CARD} />
    <Icon name="icon" side={122} at={[0, 14]} />
    <Icon name="lv" size={[76, 44]} at={[-44, 84]} />
    <node name="info" at={[0, -72]}>
      <Icon name="name" size={[122, 38]} />
      <Outlined name="count" fontSize={30} color="#ffe680" at={[46, 156]} />
    </node>
    {children}
  </node>
);
