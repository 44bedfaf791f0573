import { BulletLayer } from '@game/client/handle/Game/bullet/BulletLayer';
import { Bullets } from '@game/client/handle/Game/bullet/Bullets';
import { FishNetLayer } from '@game/client/handle/Game/bullet/FishNetLayer';
import { Glow } from '@game/assets/theme';
import { Layer } from './Layer';

/** A bullet. Its picture comes from the cannon that fires it, and points up. */
const bullet = (
  <sprite name="bullet">
    <Bullets bullet="." core="core" />
    <Glow name="core" size={[28, 28]} color="#ff1400" active={false} />
  </sprite>
);

export const BulletsLayer = () => (
  <Layer name="bulletLayer">
    <BulletLayer bulletPrefab={bullet} />
  </Layer>
);

export const NetLayer = () => (
  <Layer name="netLayer">
    <FishNetLayer />
  </Layer>
);
