import { Title } from '@game/assets/theme';
import { NewPlayerGuideLayerScript } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideLayerScript';
import { Finger, Stage, STAGE_NODES } from './parts/pieces';

export default (
  <node name="newPlayerGuide">
    <NewPlayerGuideLayerScript {...STAGE_NODES} />
    <Stage>
      <node name="shootNode" at={[0, 50]} active={false}>
        <Title text="点击海面开炮" fontSize={48} at={[0, 40]} />
        <Finger name="shootFinger" scale={1.6} />
      </node>
    </Stage>
  </node>
);
