/*
 * Lays out the gift page: one sentence of heading and a set of pack slots inside the shared page
 * panel, with Activity431Gift attached as its script.
 */
import { Activity431Gift } from '@game/client/handle/layerScript/Activity/431/Activity431Gift';
import { PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { PagePanel } from './parts/frames';
import { look } from './parts/look';

export default (
  <node name="gift">
    <Activity431Gift />
    <PagePanel title="促织礼包">
      <PageHead look={look} text="超值礼包，每日限购" />
      <PackSlots look={look} marksSoldOut />
    </PagePanel>
  </node>
);
