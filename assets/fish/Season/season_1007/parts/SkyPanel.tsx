import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { panelSizes, SignButton } from '@game/assets/theme';
import type { Children, HandlerCall, Pair } from '@game/engine';
import { look } from './look';

const SIZE: Pair = [900, panelSizes.large[1]];

interface SkyPanelProps {
  title: string;
  onClose: HandlerCall;
  onRule?: HandlerCall;
  children?: Children;
}

/** The season's views: a panel as wide as the clouds, with its rule beside the title. */
export const SkyPanel = ({ title, onClose, onRule, children }: SkyPanelProps) => (
  <EventPanel look={look} title={title} size={SIZE} onClose={onClose}>
    {children}
    {onRule && <SignButton sign="help" side={54} at={[-330, 256]} onClick={onRule} />}
  </EventPanel>
);
