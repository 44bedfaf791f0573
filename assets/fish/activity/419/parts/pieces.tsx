import { BACKDROP_SIZE, Icon, LEFT, Outlined, SignButton } from '@game/assets/theme';
import type { HandlerCall, Pair } from '@game/engine';

interface HeldProps {
  name: string;
  icon: string;
  at: Pair;
  onMore: HandlerCall;
}

/** What the player has of a prop, with a button that leads to more. The name is the label's. */
export const Held = ({ name, icon, at, onMore }: HeldProps) => (
  <sprite spriteFrame="theme/pill" size={[190, 42]} at={at}>
    <Icon picture={icon} side={52} at={[-82, 0]} />
    <Outlined name={name} text="0" fontSize={26} anchor={LEFT} size={[92, 34]} at={[-50, 1]} />
    <SignButton sign="plus" side={44} at={[78, 0]} onClick={onMore} />
  </sprite>
);

/** Takes the touches while something flies. */
export const ThrowMask = () => <blocker name="mask" size={BACKDROP_SIZE} zIndex={1} active={false} />;
