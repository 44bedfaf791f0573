import { Title } from '@game/assets/theme';
import { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import { Finger, Stage, STAGE_NODES } from './parts/pieces';

export default (
  <node name="newPlayerGuide">
    <NewPlayerGuideLayerScript {...STAGE_NODES} />
    <Stage>
      {/* Below the banners of fish that come. */}
      <node name="shootNode" at={[0, -20]} active={false}>
        <Title text="点击海面开炮" fontSize={48} />
        <Finger name="shootFinger" scale={1.6} at={[0, -50]} />
      </node>
    </Stage>
  </node>
);
