/*
 * Builds the room's entry icon for activity 247. A click goes to ActIcon247Script, while the red
 * dot, named ACT_247, carries an ActivityFlagScript of its own.
 */
import { IconFace } from '@game/assets/fish/room/parts/ActivityIcon';
import { RedDot } from '@game/assets/theme';
import { ActIcon247Script } from '@game/client/handle/layerScript/Activity/247/ActIcon247Script';
import { ActivityFlagScript } from '@game/client/handle/layerScript/Activity/ActivityFlagScript';
import { call } from '@game/engine';

export default (
  <node name="icon247" size={[88, 88]}>
    <ActIcon247Script />
    <IconFace picture="fish/room/act_Icon/act_247" onClick={call(ActIcon247Script, 'btnClick')} />
    <RedDot name="ACT_247" at={[28, 32]}>
      <ActivityFlagScript />
    </RedDot>
  </node>
);
