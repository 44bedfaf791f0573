/*
 * Hangs the PMD_Act323 script on a red banner of the same name.
 */
import { PMD_Act323 } from '@game/client/handle/hall/marquee/PMD_Act323';
import { Banner } from './parts/Banner';

export default (
  <Banner name="PMD_Act323" tone="red">
    <PMD_Act323 />
  </Banner>
);
