import { panelSizes, Text } from '@game/assets/theme';
import type { HandlerCall } from '@game/engine';
import { EventPanel, Figure } from '../../kit/parts/frames';
import { look } from './look';

/** What a side view shows that has nothing to show yet. */
export const ComingSoon = ({ title, onClose }: { title: string; onClose: HandlerCall }) => (
  <EventPanel look={look} title={title} size={panelSizes.small} onClose={onClose}>
    <Figure look={look} scale={0.6} at={[-160, 0]} />
    <Text text="敬请期待" fontSize={40} at={[90, 0]} />
  </EventPanel>
);
