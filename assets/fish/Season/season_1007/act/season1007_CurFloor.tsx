/*
 * Shows a narrow column of floors beside the sea. Season1007FloorShow renders the rows through
 * listCall, and each row's Season1007SkyItem has three faces to choose from: the current floor, a
 * passed one and an unlocked one.
 */
import { Outlined } from '@game/assets/theme';
import { Season1007FloorShow } from '@game/client/handle/Season/season_1007/Season1007FloorShow';
import { Season1007SkyItem } from '@game/client/handle/Season/season_1007/Season1007SkyItem';
import { call, type Pair } from '@game/engine';

const ITEM: Pair = [98, 28];
const GAP = 3;
/**
 * Sets the visible height: 10 rows of 28 with a gap of 3 make 310.
 */
const FLOORS = 10;
const FACES = [
  { name: 'cur', plate: 'theme/button-gold', color: '#ffffff' },
  { name: 'pass', plate: 'theme/button-go', color: '#e8ffd8' },
  { name: 'unlock', plate: 'theme/button-navy', color: '#dcecff' },
];

/**
 * Each face is a full plate with its own label named sky, so the paths cur/sky, pass/sky and
 * unlock/sky come from the same table as the nodes. A face added to FACES gets both at once.
 */
const Floor = () => (
  <node name="floor" size={ITEM}>
    <Season1007SkyItem curSky={FACES.map(({ name }) => `${name}/sky`)} stateNode="state" />
    <node name="state">
      {FACES.map(({ name, plate, color }) => (
        <sprite name={name} spriteFrame={plate} size={ITEM}>
          <Outlined name="sky" fontSize={20} color={color} size={[80, 26]} at={[0, 2]} />
        </sprite>
      ))}
    </node>
  </node>
);

/** Along the left side of the sea, whatever the place of its node: the middle of the room. */
export default (
  <node name="season1007_CurFloor">
    <Season1007FloorShow floorList="floors" />
    <list
      name="floors"
      size={[ITEM[0], FLOORS * (ITEM[1] + GAP)]}
      gap={GAP}
      opacity={210}
      at={[-333, -14]}
      row={<Floor />}
      render={call(Season1007FloorShow, 'listCall')}
    />
  </node>
);
