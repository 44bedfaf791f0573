/*
 * Builds the straw boat view, which has one scene and one pair of order buttons for each side.
 * Season5Ccjj receives the node names and the clicks. In the wushu scene the boats sail out while
 * volleys cross the screen and leave arrows in their straw; in the wei scene a fleet passes the
 * moored ships. The clips find their nodes by name, so the names in both places have to agree.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  Icon,
  Outlined,
  SignButton,
  SquareButton,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BoatButton, Season5Ccjj } from '@game/client/handle/Season/season_5/Season5Ccjj';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { call, type Clip, Skeleton } from '@game/engine';
import { look } from './boats/parts/look';

/**
 * All buttons go through one callback and differ in the string they pass, which is why Orders can
 * take plain strings instead of handlers.
 */
const press = (button: string) => call(Season5Ccjj, 'clickBtnCb', button);

/**
 * The wushu boats use place and scale, the moored ships take x alone, and the fleet takes y and
 * scale. The last entry is the lowest and largest, so it is drawn over the others as the nearest
 * one.
 */
const BOATS = [
  { at: [-250, -30], scale: 0.8 },
  { at: [250, -16], scale: 0.74 },
  { at: [0, -110], scale: 1.1 },
] as const;

/**
 * This is both the length of the volley clip and the interval between the hauls in the raid.
 * Sharing it keeps later hauls in time with a volley that repeats without a pause.
 */
const VOLLEY_SECONDS = 0.75;
/** When the first volley reaches the boats. */
const STRIKE = 0.4;
/** Where each volley leaves its arrows in a boat. */
const HAULS = [{ at: [0, 0] }, { at: [7, -7] }, { at: [-6, 8] }, { at: [12, 5] }] as const;

/** Rocking on the river. */
const ROCK: Clip = {
  name: 'animation1',
  seconds: 3,
  nodes: { boat: { y: [0, 7, 0, -4, 0], angle: [0, 1.5, 0, -1.5, 0] } },
};
/** Out among the arrows, of which each volley leaves some in the straw. */
const RAID: Clip = {
  name: 'animation2',
  seconds: 3.1,
  nodes: {
    boat: { x: [0, 50, 70, 60, 0], angle: [0, -4, 3, -3, 2, -2, 0] },
    ...Object.fromEntries(
      HAULS.map((_, volley) => {
        // The hauls appear at 0.4, 1.15, 1.9 and 2.65. The last is fully visible at 2.69, within
        // the raid's 3.1 seconds; another volley would need a longer clip.
        const struck = STRIKE + volley * VOLLEY_SECONDS;
        // The path starts at the place node, which holds the skeleton, and reaches the sprite
        // inside the boat, so the arrows move along with it. The pairs are time and opacity, and
        // 0.04 seconds make the arrows appear almost at once.
        return [
          `boat/haul${volley}`,
          {
            opacity: [
              [struck, 0],
              [struck + 0.04, 255],
            ],
          },
        ];
      }),
    ),
  },
};
/**
 * The curves begin where the two sprites are placed, at 620, 280 and 760, 180, so nothing jumps
 * when the clip starts. The second group starts farther out and trails the first. The sound event
 * needs the ClipSound beside the skeleton.
 */
const VOLLEY: Clip = {
  name: 'animation3',
  seconds: VOLLEY_SECONDS,
  events: [[0, 'playEffect', `${look}/arrows`]],
  nodes: {
    first: { x: [620, -560], y: [280, -220] },
    second: { x: [760, -300], y: [180, -280] },
  },
};
/**
 * Later ships start farther back and stop sooner: ship0 runs from -860 to 900, ship2 from -1080 to
 * 780. The curves leave y alone, so the sprites keep the height that BOATS gives them.
 */
const FLEET: Clip = {
  name: 'animation4',
  seconds: 3,
  events: [[0, 'playEffect', `${look}/fleet`]],
  nodes: Object.fromEntries(
    BOATS.map((_, ship) => [`ship${ship}`, { x: [-860 - ship * 110, 900 - ship * 60], angle: [0, 2, -2, 2, -2, 0] }]),
  ),
};

/** One side's buttons: a single fight, and one with all that he holds. */
const Orders = ({ name, one, all, onOne, onAll }: Record<'name' | 'one' | 'all' | 'onOne' | 'onAll', string>) => (
  <node name={name} active={name === 'wushu'}>
    <TextButton name="one" text={one} size={[230, 76]} at={[-30, -254]} onClick={press(onOne)} />
    <TextButton name="all" text={all} tone="gold" size={[230, 76]} at={[224, -254]} onClick={press(onAll)} />
  </node>
);

/**
 * The scenes and orders nodes both have children called wushu and wei, with wushu active at first,
 * so one side's name can select in both. The boats move inside their place nodes, which lets one
 * clip serve three positions. The mask comes last and covers the whole view, so while active it
 * also keeps clicks from the orders and the close button.
 */
export default (
  <blocker name="strawBoats" size={BACKDROP_SIZE}>
    <Season5Ccjj
      prop="held"
      stateNode="orders"
      bgStateNode="scenes"
      wsShips="boats"
      wsEnemyArrow="volley"
      cwShips="fleet"
    />
    <node name="scenes">
      <sprite name="wushu" spriteFrame={`${look}/look/backdrop`}>
        <node name="boats">
          {BOATS.map(({ at, scale }) => (
            <node name="place" at={at} scale={scale}>
              <Skeleton clips={[ROCK, RAID]} defaultAnimation="animation1" />
              <sprite name="boat" spriteFrame={`${look}/strawBoat`}>
                {HAULS.map(({ at }, volley) => (
                  <sprite name={`haul${volley}`} spriteFrame={`${look}/borrowedArrows`} at={at} opacity={0} />
                ))}
              </sprite>
            </node>
          ))}
        </node>
        <node name="volley" active={false}>
          <Skeleton clips={[VOLLEY]} />
          <ClipSound />
          <sprite name="first" spriteFrame={`${look}/volley`} at={[620, 280]} />
          <sprite name="second" spriteFrame={`${look}/volley`} at={[760, 180]} />
        </node>
        <sprite spriteFrame={`${look}/look/figure`} scale={0.72} at={[-450, -140]} />
      </sprite>
      <sprite name="wei" spriteFrame={`${look}/guardedRiver`} active={false}>
        {BOATS.map(({ at: [x] }) => (
          <node name="mooring" at={[x * 1.3 + 60, -34]} scale={0.45}>
            <Skeleton clips={[ROCK]} defaultAnimation="animation1" />
            <sprite name="boat" spriteFrame={`${look}/warship`} />
          </node>
        ))}
        <node name="fleet" active={false}>
          <Skeleton clips={[FLEET]} />
          <ClipSound />
          {BOATS.map(({ at, scale }, ship) => (
            <sprite name={`ship${ship}`} spriteFrame={`${look}/warship`} scale={scale} at={[-860, at[1]]} />
          ))}
        </node>
        <sprite spriteFrame={`${look}/commander`} scale={0.82} at={[-446, -138]} />
      </sprite>
    </node>
    <Icon name="title" picture={`${look}/look/title`} size={[380, 86]} at={[-350, 270]} />
    <Toast size={[300, 42]} at={[10, 276]}>
      <Outlined name="actTime" fontSize={20} size={[280, 32]} />
    </Toast>
    <node name="orders">
      <Orders name="wushu" one="派一艘草船" all="草船齐发" onOne={BoatButton.oneBoat} onAll={BoatButton.allBoats} />
      <Orders name="wei" one="派一队水师" all="水师尽出" onOne={BoatButton.oneSquadron} onAll={BoatButton.wholeFleet} />
    </node>
    <AwardCell name="held" side={92} dark at={[-240, -254]} />
    <SquareButton name="rank" icon="theme/rank-1" side={68} at={[360, 274]} onClick={press(BoatButton.rank)} />
    <SignButton sign="help" at={[440, 274]} onClick={press(BoatButton.rule)} />
    <CloseButton at={[520, 274]} onClick={press(BoatButton.close)} />
    <node name="mask" active={false}>
      <blocker size={BACKDROP_SIZE} />
    </node>
  </blocker>
);
