/*
 * Builds the race track as a tree of nodes: the pool under its scaled-down stadium, the painted
 * distances, four racers and the photo finish. The scripts on the track node are given names and
 * paths such as "camera", "strips" or "../drops", so a renamed or moved node has to be changed in
 * both places. What scrolls hangs under "camera", while "photo" stays outside it and keeps its
 * place on the screen. Positions along the race go through markAt, which turns a distance swum
 * into the x of a fish's nose. Track expects "top" and "drops" beside it, and Drops supplies the
 * latter.
 */
import { BACKDROP_SIZE } from '@game/assets/theme';
import { MatcFishBackGroundLayer, START_X } from '@game/client/handle/fishRace/track/MatcFishBackGroundLayer';
import { MatchFish3dFishView } from '@game/client/handle/fishRace/track/MatchFish3dFishView';
import { MatchCamera } from '@game/client/handle/fishRace/track/MatchCamera';
import { MatchFishFishView } from '@game/client/handle/fishRace/track/MatchFishFishView';
import { MatchFishStartLightView } from '@game/client/handle/fishRace/track/MatchFishStartLightView';
import { RACE_LENGTH, SPRINT_LENGTH } from '@game/common/data/fishRace';
import { range } from '@game/common/range';
import { Animation, type Clip, DESIGN, ease, Particles, SwimMesh } from '@game/engine';
import { LANE_WIDTH, LANES, numberPicture, racerPicture, RES } from './racers';
import { Light, stretch } from './stadium';

/**
 * The index ties everything together: lane, fishId, picture and node name. Both track scripts get
 * this list, so its order has to stay that of LANES.
 */
const FISH = LANES.map((_, index) => `fish${index}`);
/**
 * The lanes run evenly from top to bottom, so the first and last give the middle: (474 + 144) / 2
 * = 309. With a height of 4 * 110 = 440 the pool reaches from 89 to 529, half a lane beyond the
 * outer fish.
 */
const POOL = { y: (LANES[0] + LANES[3]) / 2, height: LANES.length * LANE_WIDTH };
/** The picture of a fish stands so far ahead of its node, and its nose so far. */
const [BODY_X, NOSE_X] = [20, 84];
/**
 * Moves the origin from the middle of the screen to its bottom left, where the lanes and distances
 * are counted from.
 */
const CORNER = [-DESIGN.width / 2, -DESIGN.height / 2] as const;
/** The stadium is a little smaller than the screen, so that its stand shows between the bars. */
const STADIUM = { at: [CORNER[0], CORNER[1] + 12], scale: 0.88 } as const;
/**
 * The x inside the scaled stadium that falls on the middle of the screen. It is divided by the
 * scale because the stadium shrinks it again: half a width of 440 would need 500 here, as 500 *
 * 0.88 = 440.
 */
const CENTRE = DESIGN.width / 2 / STADIUM.scale;

/** Where the nose of a fish is that has come so far. */
const markAt = (distance: number) => distance + START_X + NOSE_X;

/** The fish pause for a second at the line. The frame closes around the winner before the flash hides anything. */
const PHOTO: Clip = {
  name: 'photo',
  seconds: 1.8,
  nodes: {
    '.': {
      opacity: [
        [1.5, 255],
        [1.8, 0],
      ],
    },
    viewfinder: {
      scale: [
        [0, 3],
        [0.2, 1, ease.cubicOut],
      ],
      opacity: [
        [0, 0],
        [0.1, 255],
        [0.85, 255],
        [1, 0],
      ],
    },
    flash: {
      opacity: [
        [0, 0],
        [0.2, 0],
        [0.23, 190],
        [0.6, 0],
      ],
    },
    winner: {
      scale: [
        [0, 0],
        [0.45, 0],
        [0.75, 1, ease.backOut],
      ],
    },
  },
};

/** It rises and dives, as a dolphin does. */
const LEAP: Clip = {
  name: 'Take 001',
  seconds: 12,
  nodes: { body: { y: [0, 9, 0, -9, 0], angle: [7, 0, -7, 0, 7] } },
};
/**
 * An index into the lanes, not a count: the racer in the bottom lane, at y 144, is the one built
 * as a Model.
 */
const DOLPHIN = 3;

/**
 * The node has to be called "body", since the fish view and the LEAP clip both find it by that
 * name. LEAP sets only y and angle, so the offset of BODY_X survives the animation.
 */
const Body = ({ index }: { index: number }) => (
  <node name="body" at={[BODY_X, 0]}>
    <SwimMesh spriteFrame={racerPicture(index)} sway={0.07} />
  </node>
);

/**
 * The body lies directly under RootNode because LEAP's path "body" starts from the node that holds
 * the Animation. Another node in between would leave the dolphin stiff.
 */
const Model = ({ index }: { index: number }) => (
  <node name="RootNode">
    <MatchFish3dFishView p_frame={360} />
    <Animation clips={[LEAP]} />
    <Body index={index} />
  </node>
);

/**
 * One fish with its shadow, wake and body, standing at the start of its lane. The same startPos
 * goes to the node and to the view, so that both agree on where the race begins. The wake blows at
 * 168 to 192 degrees, which is backwards, as the fish swim to the right.
 */
function Racer({ index }: { index: number }) {
  // A plain fish names its "body" for the view to animate. The dolphin's body is one level deeper,
  // under RootNode, so it passes no name and sets p_is3dFish to 1 instead.
  const isModel = index === DOLPHIN;
  const startPos = { x: START_X, y: LANES[index] };
  return (
    <node name={FISH[index]} size={[150, 100]} at={[startPos.x, startPos.y]}>
      <MatchFishFishView
        fishId={index}
        startPos={startPos}
        p_animation={isModel ? undefined : 'body'}
        p_is3dFish={Number(isModel)}
        hammer="MatchFishGame/chuiziAnimNode"
        miss="MatchFishGame/missNode"
        dizzy="MatchFishGame/xuanzhuanNode"
        ice="MatchFishGame/bingdongNode"
      />
      <sprite
        name="shadow"
        spriteFrame="theme/glow"
        color="#04204a"
        opacity={120}
        size={[150, 34]}
        at={[BODY_X, -46]}
      />
      <node name="wake" size={[10, 40]} at={[-40, 0]}>
        <Particles spriteFrame="theme/bubble" rate={12} speed={[90, 240]} direction={[168, 192]} diameter={[8, 20]} />
      </node>
      {isModel ? <Model index={index} /> : <Body index={index} />}
    </node>
  );
}

/**
 * A stripe across all four lanes, at the spot a nose reaches after that distance: 12 lands at
 * START_X + 96, not at the fish's own node.
 */
const Line = ({ distance, color }: { distance: number; color: string }) => (
  <sprite
    spriteFrame="theme/white"
    color={color}
    opacity={200}
    size={[10, POOL.height]}
    at={[markAt(distance), POOL.y]}
  />
);

const Painted = ({ text, distance }: { text: string; distance: number }) => (
  <label string={text} fontSize={150} opacity={60} at={[markAt(distance), POOL.y]} />
);

/**
 * The signs count down what is left, with ten units to a metre: if RACE_LENGTH were 14000, the
 * sign at 2000 would read 1200m. Six of them stand 2000 apart, so the race has to be longer than
 * 12000 for the last to stay above zero. The arrows follow 700, 1300, 1900 and 2500 after the
 * sprint line. The finish is anchored at its left edge, so a nose touches it exactly at
 * RACE_LENGTH.
 */
const Markings = () => (
  <node name="markings">
    <Line distance={12} color="#ffffff" />
    <Painted text="深海竞速" distance={440} />
    {range(1, 6).map(mark => (
      <Painted text={`${(RACE_LENGTH - mark * 2000) / 10}m`} distance={mark * 2000} />
    ))}
    <Line distance={SPRINT_LENGTH} color="#ffd23c" />
    <Painted text="冲刺" distance={SPRINT_LENGTH + 300} />
    {LANES.map((y, index) => (
      <>
        <sprite spriteFrame={numberPicture(index)} at={[56, y]} />
        {range(1, 4).map(step => (
          <sprite spriteFrame={`${RES}/game/arrows`} at={[markAt(SPRINT_LENGTH + 100 + step * 600), y]} />
        ))}
      </>
    ))}
    <sprite spriteFrame={`${RES}/game/finish`} anchor={[0, 0.5]} at={[markAt(RACE_LENGTH), POOL.y]} />
  </node>
);

/** The track, which counts from the bottom left of the screen. */
export const Track = () => (
  <node name="track" size={BACKDROP_SIZE}>
    <MatcFishBackGroundLayer
      p_camera="camera"
      p_fish={FISH}
      p_smallMapNode="../top/smallMap"
      p_bgNode="strips"
      p_pointNode="dots"
      p_stretchNode="stretches"
      p_lightNode="light"
      p_winNode="photo"
      p_aimNode="viewfinder"
      p_rankLbNode={['first', 'second']}
      strip={<sprite spriteFrame={`${RES}/game/race_bg`} anchor={[0, 0.5]} />}
      dot={<sprite spriteFrame={`${RES}/game/gamebg/saidao_dian`} anchor={[0, 0.5]} />}
      stretch={stretch}
    />
    <MatchCamera p_fish={FISH} p_fallNode="../drops" propIcon="MatchFishGame/propIconNode" />
    <node {...STADIUM}>
      <node name="camera">
        <node name="strips" />
        <node name="stretches" />
        <node name="light">
          <Light at={[CENTRE, POOL.y]} height={POOL.height} />
        </node>
        <Markings />
        <node name="dots" />
        {FISH.map((_, index) => (
          <Racer index={index} />
        ))}
        <sprite name="first" spriteFrame={`${RES}/game/first`} />
        <sprite name="second" spriteFrame={`${RES}/game/second`} />
      </node>
    </node>
    <node name="photo" active={false}>
      <Animation clips={[PHOTO]} />
      <sprite name="viewfinder" spriteFrame={`${RES}/game/viewfinder`} size={[230, 150]} />
      <sprite name="flash" spriteFrame="theme/white" size={BACKDROP_SIZE} />
      <sprite name="winner" spriteFrame={`${RES}/game/winner`} at={[-60, 180]} />
    </node>
  </node>
);

/** What a skill knocks out of a fish flies here, over the bars. */
export const Drops = () => <node name="drops" at={CORNER} />;

/**
 * Both sprites start inactive and without a picture, as the view holds the frames: light0 to
 * light4 for the lamp, then "ready" and "go" in that order for the tip.
 */
export const StartLights = () => (
  <node name="startLights" at={[0, 120]}>
    <MatchFishStartLightView
      p_light="light"
      p_lightFrame={range(0, 4).map(step => `${RES}/game/light${step}`)}
      p_tips="tip"
      p_TipsFrame={[`${RES}/game/ready`, `${RES}/game/go`]}
    />
    <sprite name="light" active={false} />
    <sprite name="tip" active={false} />
  </node>
);
