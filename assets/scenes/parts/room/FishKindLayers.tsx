import { BlackHoleFishScript } from '@game/client/handle/Game/fishKinds/blackHole/BlackHoleFishScript';
import { CardFishScript } from '@game/client/handle/Game/fishKinds/cards/CardFishScript';
import { SunWuKongSkillControl } from '@game/client/handle/Game/fishKinds/monkeyKing/SunWuKongSkillControl';
import { FishTipsScript } from '@game/client/handle/Game/fishKinds/tips/FishTipsScript';
import { GivesWayToGuide } from '@game/client/handle/NewPlayerGuide/GivesWayToGuide';
import { WORLD_CENTRE } from '@game/engine';

/** The announcements of fish that come lie behind the shows of what the player wins meanwhile. */
export const Arrivals = () => (
  <node name="fishTips" at={[WORLD_CENTRE.x, WORLD_CENTRE.y]}>
    <GivesWayToGuide />
    <FishTipsScript />
  </node>
);

/** What special fish set off. Their shows count from the middle of the room. */
export const FishKindLayers = () => (
  <node name="fishKinds" at={[WORLD_CENTRE.x, WORLD_CENTRE.y]}>
    <BlackHoleFishScript />
    <CardFishScript />
    <node name="monkeySkill">
      <SunWuKongSkillControl />
    </node>
  </node>
);
