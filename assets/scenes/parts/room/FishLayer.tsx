/*
 * Gives FishLayerScript a room-sized node to work in.
 */
import { FishLayerScript } from '@game/client/handle/Game/fish/FishLayerScript';
import { Layer } from './Layer';

export const FishLayer = () => (
  <Layer name="fishLayer">
    <FishLayerScript />
  </Layer>
);
