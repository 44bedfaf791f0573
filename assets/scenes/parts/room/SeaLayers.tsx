import { BackgroundLayerScript } from '@game/client/handle/Game/scene/BackgroundLayerScript';
import { ChangeBgLayerScript } from '@game/client/handle/Game/scene/ChangeBgLayerScript';
import { Shore } from '@game/client/handle/Game/scene/Shore';
import { DESIGN } from '@game/engine';
import { Layer } from './Layer';

/** The sea shines through the treasures a little, so that they don't vie with the fish. */
const IN_WATER = 190;

/** A little larger than the room, so that a shake shows no edge. Its layer gives it the picture. */
export const SeaPicture = ({ y }: { y: number }) => (
  <sprite name="bg" at={[DESIGN.width / 2, y]} size={[1386, 640]} scale={1.04}>
    <Shore heaps={['near', 'far']} />
    <sprite name="near" at={[-236, -162]} opacity={IN_WATER} />
    <sprite name="far" at={[282, -174]} scale={[-0.86, 0.86]} opacity={IN_WATER} />
  </sprite>
);

export const BackgroundLayer = () => (
  <Layer name="backgroundLayer">
    <BackgroundLayerScript bgSprite="bg" />
    <SeaPicture y={DESIGN.height / 2} />
  </Layer>
);

export const ChangeBgLayer = () => (
  <Layer name="changeBgLayer">
    <ChangeBgLayerScript />
  </Layer>
);
