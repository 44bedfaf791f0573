import { Title } from '@game/assets/theme';
import { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import { Finger, Stage, STAGE_NODES } from './parts/pieces';

export default (
  <node name="newPlayerGuide">
    <NewPlayerGuideLayerScript {...STAGE_NODES} />
    <Stage>
      {/* Below the banners of fish that come, above the words at the bottom, and right of an event's progress. */}
      <node name="shootNode" at={[115, -30]} active={false}>
        <Title text="点击海面开炮" fontSize={48} at={[-90, -30]} />
        <Finger name="shootFinger" scale={1.6} at={[110, 20]} />
      </node>
    </Stage>
  </node>
);
