/*
 * Shows the player's season grade on an enlarged badge, with rays and a glow added as its
 * children.
 */
import { GradeBadge } from '@game/assets/fish/Season/public/parts/GradeBadge';
import { Glow, Outlined, Rays, typeSizes } from '@game/assets/theme';

export default (
  <GradeBadge name="season5_Level" scale={1.4}>
    <Rays size={[440, 440]} />
    <Glow size={[420, 260]} />
    <Outlined text="我的赛季段位" fontSize={typeSizes.heading} color="#ffe680" at={[0, 96]} />
  </GradeBadge>
);
