/*
 * A soft glow with sparkles streaming from it.
 */
import { Glow } from '@game/assets/theme';
import { Particles } from '@game/engine';

export default (
  <Glow name="particle" size={[240, 140]}>
    <Particles spriteFrame="theme/sparkle" rate={70} />
  </Glow>
);
