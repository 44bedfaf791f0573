/*
 * Hangs the PMD_Act322 script on a purple banner of the same name.
 */
import { PMD_Act322 } from '@game/client/handle/hall/marquee/PMD_Act322';
import { Banner } from './parts/Banner';

export default (
  <Banner name="PMD_Act322" tone="purple">
    <PMD_Act322 />
  </Banner>
);
