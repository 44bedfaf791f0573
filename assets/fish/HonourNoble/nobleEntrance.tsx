/*
 * Puts the feature's controller on an icon button, together with a red dot that starts inactive; a
 * click goes to the controller.
 */
import { IconButton, RedDot } from '@game/assets/theme';
import { HonourNobleEntrance } from '@game/client/handle/layerScript/HonourNoble/HonourNobleEntrance';
import { call } from '@game/engine';
import { ART } from './parts/pieces';

export default (
  <IconButton
    name="nobleEntrance"
    icon={`${ART}icon1`}
    text="贵族"
    onClick={call(HonourNobleEntrance, 'clickNobleIconCb')}
  >
    <HonourNobleEntrance nobleNode="." rpNode="redDot" />
    <RedDot at={[24, 28]} active={false} />
  </IconButton>
);
