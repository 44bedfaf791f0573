/*
 * Holds two side controls, the rocker and the record button, each in its own layer with its own
 * script. BossInstanceLayer refers to both layers by name.
 */
import { RECORD_PICTURES, RecordClipLayerScript } from '@game/client/handle/Game/side/RecordClipLayerScript';
import { RockerView } from '@game/client/handle/Game/side/RockerView';
import { call } from '@game/engine';
import { Layer } from './Layer';

/**
 * The knob comes after the track so that it draws on top.
 */
export const RockerLayer = () => (
  <Layer name="RockerLayer">
    <node name="rocker" size={[230, 84]} at={[118, 126]}>
      <RockerView p_pointNode="knob" p_barNode="track" />
      <sprite name="track" spriteFrame="fish/game/rocker/bar" />
      <sprite name="knob" spriteFrame="fish/game/rocker/knob" />
    </node>
  </Layer>
);

/**
 * The first picture comes from the script's own RECORD_PICTURES, so the two cannot drift apart.
 */
export const RecordClipLayer = () => (
  <Layer name="recordClipLayer">
    <RecordClipLayerScript recordBtnNode="recordBtn" />
    <button
      name="recordBtn"
      spriteFrame={RECORD_PICTURES.idle}
      scale={0.8}
      at={[974, 608]}
      onClick={call(RecordClipLayerScript, 'click')}
    />
  </Layer>
);
