import { armedCrabScript as ArmedCrab } from '@game/client/handle/Game/miniGames/armedCrab/armedCrabScript';
import { drillingBitFishLayerScript as DrillingBit } from '@game/client/handle/Game/miniGames/drillingBit/drillingBitFishLayerScript';
import { landGodLayerScript as LandGod } from '@game/client/handle/Game/miniGames/landGod/landGodLayerScript';
import { luckyCarpLayerScript as LuckyCarp } from '@game/client/handle/Game/miniGames/luckyCarp/luckyCarpLayerScript';
import { WORLD_CENTRE } from '@game/engine';

/** Beside the upper cannon, clear of the scrolling news. */
const OPPOSITE = [-180, 254] as const;

/** The plays that a catch begins. They count from the middle of the room, and load nothing until then. */
export const CatchPlays = () => (
  <node name="catchPlays" at={[WORLD_CENTRE.x, WORLD_CENTRE.y]}>
    <LandGod p_otherNode="landGodMarker" />
    <LuckyCarp p_otherPlayerNode="carpMarker" />
    <ArmedCrab p_myLotteryNode="myCrabWheel" p_otherLotteryNode="otherCrabWheel" />
    <DrillingBit />
    <node name="landGodMarker" at={OPPOSITE} scale={0.85} />
    <node name="carpMarker" at={OPPOSITE} scale={0.85} />
    <node name="otherCrabWheel" at={[0, 60]} />
    <node name="myCrabWheel" at={[0, -70]} />
  </node>
);
