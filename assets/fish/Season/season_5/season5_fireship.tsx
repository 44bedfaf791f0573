/*
 * Builds the screen on which fire ships sail past enemy camps, with one lane for each entry of
 * LANES. A lane holds the ship, four camps with their prizes, the sum won and a button.
 * Season5FireShip runs the view: it gets the name of the node with the lanes, and two ready
 * elements, a coin label and a burning camp, which this layout does not place itself.
 */
import { BACKDROP_SIZE, CloseButton, Icon, Outlined, TextButton, Title, Toast } from '@game/assets/theme';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { Season5FireShip } from '@game/client/handle/Season/season_5/Season5FireShip';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { range } from '@game/common/range';
import { Animation, call, type Clip, ease, type Pair } from '@game/engine';
import { LANES, look } from './fire/parts/look';

/**
 * The keys "camp" and "flames" are the names of the children of burningCamp, and must change
 * together with them. The flames shoot up to 1.25 of their height within 0.15 seconds, flicker
 * between 0.9 and 1.2, and are gone at 1.2, the end of the clip, when the camp has faded to 0 as
 * well.
 */
const BURN: Clip = {
  name: 'burn',
  seconds: 1.2,
  events: [[0, 'playEffect', `${look}/burn`]],
  nodes: {
    camp: { scaleY: [1, 1, 0.7, 0.2], opacity: [255, 255, 200, 0] },
    flames: {
      scaleX: [
        [0, 0.3],
        [0.15, 1.1, ease.backOut],
        [0.8, 0.9],
        [1.2, 0.2],
      ],
      scaleY: [
        [0, 0.2],
        [0.15, 1.25, ease.backOut],
        [0.35, 0.9],
        [0.55, 1.2],
        [0.8, 0.8],
        [1.2, 0],
      ],
    },
  },
};

/**
 * Both sprites are anchored at or near their foot, so that the clip's scaleY makes them sink to
 * the ground and not shrink towards their middle. The flames come second and so lie over the camp.
 */
const burningCamp = (
  <node name="burningCamp">
    <Animation clips={[BURN]} />
    <ClipSound />
    <sprite name="camp" spriteFrame={`${look}/camp`} color="#7a4038" anchor={[0.5, 0.1]} at={[0, -38]} />
    <sprite name="flames" spriteFrame={`${look}/flames`} anchor={[0.5, 0]} at={[0, -42]} />
  </node>
);

/** Where the ship comes by, each a moment after the last. */
const CAMPS = [-193, -77, 40, 157];
/**
 * One size for both buttons of a lane. They lie on the same spot, and the buy button starts
 * hidden, so one can take the place of the other without a jump.
 */
const BUTTON: Pair = [170, 64];

/**
 * Lanes go down the screen by 146: lane 0 lies at 128, lane 1 at -18. The band is 136 high, which
 * leaves a gap of 10. Its own 16 to the right undoes the lane's -16 and centres it again. The ship
 * waits at -310, to the left of the first camp at -193.
 */
const Lane = ({ index }: { index: number }) => (
  <node name={`lane${index}`} at={[-16, 128 - index * 146]}>
    <sprite spriteFrame={`${look}/look/band`} size={[1108, 136]} opacity={200} at={[16, 0]} />
    <sprite spriteFrame={`${look}/water`} at={[-60, 0]} />
    <Title text={LANES[index]} fontSize={34} at={[-452, 20]} />
    <node name="times">
      <Outlined name="times" fontSize={20} size={[130, 30]} at={[-452, -24]} />
    </node>
    <node name="awards">
      {CAMPS.map((x, camp) => (
        <node name={`camp${camp}`} size={[88, 88]} at={[x, 4]}>
          <sprite spriteFrame={`${look}/camp`} />
          <Icon name="icon" side={40} at={[0, -18]} />
        </node>
      ))}
    </node>
    <sprite name="chuan" spriteFrame={`${look}/ship${index}`} scale={0.56} at={[-310, 6]} />
    <node name="all">
      <Outlined text="战果" fontSize={20} color="#ffd8a0" at={[308, 28]} />
      <Outlined name="cnt" fontSize={28} color="#ffe680" size={[112, 40]} at={[308, -8]} />
    </node>
    <node name="state" at={[450, 0]}>
      <TextButton name="goto" text="点火出航" tone="orange" size={BUTTON} />
      <CostButton name="buyBtnPlus" text="0" icon="theme/ticket" inCoupons size={BUTTON} active={false} />
    </node>
  </node>
);

/**
 * The range includes both its ends, hence the length less one.
 */
export default (
  <blocker name="fireShips" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Season5FireShip gifts="lanes" coin={<Outlined fontSize={26} color="#ffe680" />} fire={burningCamp} />
    <Icon name="title" picture={`${look}/look/title`} size={[380, 86]} at={[-350, 262]} />
    <Toast size={[620, 46]} at={[148, 262]}>
      <Outlined text="火船每经过一座营寨，战果便多一分；付点券即可带回全部战果" fontSize={20} />
    </Toast>
    <node name="lanes">
      {range(0, LANES.length - 1).map(index => (
        <Lane index={index} />
      ))}
    </node>
    <CloseButton at={[520, 268]} onClick={call(Season5FireShip, 'clickCloseCb')} />
  </blocker>
);
