/*
 * Builds the hall's main area for the New Year, with two floating lanterns behind the same entries
 * that the plain one shows.
 */
import { Icon } from '@game/assets/theme';
import { HallPrefabHandleNewYear } from '@game/client/handle/hall/screen/HallPrefabHandleNewYear';
import { Middle } from './parts/Middle';
import { Float } from './parts/motion';

const LANTERN = 'fish/room/btn/lantern';
/**
 * The keys name the lantern nodes and are also handed to the script, so both lists agree; the
 * values are their x, mirrored about the middle.
 */
const LANTERNS = { leftLantern: -432, rightLantern: 432 };

/** The lanterns hang behind the entries. */
export default (
  <node name="middleNewYear">
    <node name="lanterns">
      <HallPrefabHandleNewYear p_spNodeAry={Object.keys(LANTERNS)} p_spfAry={[LANTERN]} />
      {Object.entries(LANTERNS).map(([name, x]) => (
        <Icon name={name} picture={LANTERN} side={60} at={[x, 10]}>
          <Float y={10} />
        </Icon>
      ))}
    </node>
    <Middle name="middle" />
  </node>
);
