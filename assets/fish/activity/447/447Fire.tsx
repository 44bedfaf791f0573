/*
 * Lays out three firework lanes, each with a rocket, seven lanterns holding awards, a price, a
 * fire button and a choice of count. Firing goes to the main handler with the lane's index,
 * whereas the count buttons call the RocketLane component on the lane. LANES drives the names,
 * heights, colours and pictures, and a beckoning finger starts at the first lane.
 */
import { Icon, Outlined, TextButton, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447Fire } from '@game/client/handle/layerScript/Activity/447/Activity447Fire';
import { RocketLane } from '@game/client/handle/layerScript/Activity/447/RocketLane';
import { Animation, call, type Clip, Particles, Skeleton } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { look } from './parts/look';
import { PlayScene } from './parts/PlayScene';

/**
 * The order is significant: a lane's position here is the index sent to onFire and the number in
 * its rocket's picture.
 */
const LANES = [
  { name: 'one', colour: 'lan', y: 138 },
  { name: 'two', colour: 'zi', y: -36 },
  { name: 'three', colour: 'hong', y: -210 },
];
/**
 * Lanterns stand 106 apart. From FIRST_X, the first is at -352 + 52 = -300 and the seventh at -352
 * + 52 + 636 = 336, short of the buttons at 488.
 */
const LANTERNS = 7;
/** The height at which a rocket flies, over its lane's foot. */
const FLIGHT_Y = 123.283;
/** The lanterns' places count from here, so that each is lit when the rocket's nose is at it. */
const FIRST_X = -352;
const BUTTONS_X = 488;
/**
 * Each key is a button's name, followed by its caption and the count passed on; "全部" (all) passes
 * '0'. The keys aren't numeric, so Object.entries keeps them in this order, at -138, 0 and 138.
 */
const COUNTS = { btn: ['1次', '1'], btn1: ['10次', '10'], btn2: ['全部', '0'] };

/**
 * The clip's name is built in the same way as RocketLane's flameClip, for example "animation_lan".
 * If the two differ, the lane asks for a clip that its flame lacks.
 */
const blaze = (name: string): Clip => ({
  name,
  seconds: 0.24,
  loop: true,
  nodes: { blaze: { scaleX: [1, 1.08, 0.96, 1], scaleY: [0.94, 1.06, 0.94] } },
});

/**
 * "." is the node that carries the animation. The clip sets x and y outright, so it sits on a
 * sprite inside "finger"; put on "finger" itself, it would overwrite that node's place.
 */
const BECKON: Clip = { name: 'beckon', seconds: 0.9, loop: true, nodes: { '.': { x: [0, 10, 0], y: [0, -10, 0] } } };

const Lantern = ({ index }: { index: number }) => (
  <node name={`lantern${index}`} at={[52 + index * 106, 0]}>
    <sprite spriteFrame={`${look}/party/lampion`} />
    <sprite name="light" spriteFrame={`${look}/party/lampionLight`} opacity={0} />
    <AwardCell side={62} />
  </node>
);

/**
 * The lane's node is lowered by FLIGHT_Y and its contents raised by it again, so they end up
 * around y. Lane one stands at 138 - 123.283 = 14.717, and its rocket flies at 138.
 */
const Lane = ({ name, colour, y }: (typeof LANES)[number]) => {
  // Looked up by name, as the lane's data carries no index. The lantern callback below has an
  // index of its own that hides this one.
  const index = LANES.findIndex(lane => lane.name === name);
  return (
    <node name={name} at={[0, y - FLIGHT_Y]}>
      <RocketLane flameClip={`animation_${colour}`} />
      <Toast size={[1150, 150]} at={[0, FLIGHT_Y]} />
      <node name="list" at={[FIRST_X, FLIGHT_Y]}>
        {Array.from({ length: LANTERNS }, (_, index) => (
          <Lantern index={index} />
        ))}
      </node>
      <Purse name="useNode" width={110} at={[BUTTONS_X, FLIGHT_Y + 52]} />
      <TextButton
        name="fireBtn"
        text="发射"
        size={[136, 52]}
        at={[BUTTONS_X, FLIGHT_Y + 4]}
        onClick={call(Activity447Fire, 'onFire', String(index))}
      />
      <TextButton
        name="selectBtn"
        tone="blue"
        size={[136, 44]}
        at={[BUTTONS_X, FLIGHT_Y - 48]}
        onClick={call(RocketLane, 'onSelectCountBtn')}
      >
        <Outlined name="lb" text="1次" fontSize={22} at={[-12, 2]} />
        <Icon name="triangles" picture="widgets/arrow" side={22} at={[44, 2]} />
      </TextButton>
      <Toast name="countPanel" size={[430, 76]} at={[190, FLIGHT_Y - 32]} active={false}>
        {Object.entries(COUNTS).map(([button, [text, count]], place) => (
          <TextButton
            name={button}
            tone="gold"
            text={text}
            size={[126, 52]}
            at={[(place - 1) * 138, 0]}
            onClick={call(RocketLane, 'onSelectCount', count)}
          />
        ))}
      </Toast>
      <node name="hj" at={[-429.693, FLIGHT_Y]}>
        <node name="fPartical" at={[-60, 0]} active={false}>
          <Particles
            spriteFrame="theme/sparkle"
            rate={120}
            life={[0.3, 0.8]}
            direction={[150, 210]}
            speed={[80, 260]}
            diameter={[16, 42]}
            growth={0.2}
          />
        </node>
        <node name="flame" active={false}>
          <Skeleton clips={[blaze(`animation_${colour}`)]} />
          <sprite name="blaze" spriteFrame={`${look}/party/trail-${colour}`} at={[-84, 0]} />
        </node>
        <sprite name="rocket" spriteFrame={`${look}/party/rocket${index}`} />
      </node>
    </node>
  );
};

/**
 * The finger is placed at 488 + 40 = 528 and 138 - 26 = 112, by the lower right of the first
 * lane's fire button.
 */
export default (
  <node name="447Fire">
    <Activity447Fire p_node={LANES.map(({ name }) => name)} p_useNode="stock" p_fingerNode="finger" />
    <PlayScene scene="harbour">
      {LANES.map(lane => (
        <Lane {...lane} />
      ))}
      <node name="finger" at={[BUTTONS_X + 40, LANES[0].y - 26]}>
        <sprite spriteFrame={`${look}/party/finger`} scale={0.8}>
          <Animation clips={[BECKON]} playOnLoad />
        </sprite>
      </node>
    </PlayScene>
  </node>
);
