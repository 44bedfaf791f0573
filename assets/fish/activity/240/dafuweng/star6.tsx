/*
 * Spins the star picture by 540 degrees, one and a half turns, a second.
 */
import { Spin } from '@game/assets/theme/Spin';
import { pictureOf } from '../parts/look';

export default (
  <sprite name="star6" spriteFrame={pictureOf('star')}>
    <Spin degreesPerSecond={540} />
  </sprite>
);
