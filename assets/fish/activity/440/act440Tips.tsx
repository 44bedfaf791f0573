/*
 * Shows one result message with room for five awards under a success or failure title; the title
 * node is named "titles" here but "title" in the record panel, so the names are not
 * interchangeable.
 */
import { Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity440Tips } from '@game/client/handle/layerScript/Activity/440/Activity440Tips';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';
import { Verdict } from './parts/Verdict';

export default (
  <node name="act440Tips">
    <Activity440Tips />
    <EventPanel look={look} size={[600, 300]}>
      <Text name="tips" fontSize={28} at={[0, 62]} />
      <AwardRow count={5} side={92} at={[0, -28]} />
    </EventPanel>
    <Verdict name="titles" at={[0, 132]} />
  </node>
);
