/*
 * Builds the egg ladder page: a masked shaft of floors, a side board with prizes and ranks, and a
 * layer of hammers and bursts laid over the eggs. The markup holds no game logic: clicks and list
 * rows go by method name to Act445Ladder, which is given the names of the nodes it works on. The
 * same floors are built twice, ladder1 starting hidden with the climbing clip and ladder2 starting
 * visible. Eggs, buttons and bursts take their places from EGG_XS and EGG_Y, so they line up
 * although they have different parents.
 */
import { Glow, Icon, LEFT, Outlined, SignButton, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Act445EggControl } from '@game/client/handle/layerScript/Activity/445/Act445EggControl';
import { Act445Ladder } from '@game/client/handle/layerScript/Activity/445/Act445Ladder';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { Animation, call, type Clip, Skeleton } from '@game/engine';
import { PageScene, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Centres of the five eggs, 88 apart. The index also becomes the button's name and the argument of
 * its click, "0" to "4", so the order matters.
 */
const EGG_XS = [-176, -88, 0, 88, 176];
const FLOORS = 6;
/**
 * Distance between two floors, and also the length of one climb: floor1 stands at -128 + 124 = -4
 * and ends at -128, where floor0 was.
 */
const PITCH = 124;
/** The middle of the current floor's eggs, in the shaft. */
const EGG_Y = -128;

/**
 * Both keys of a track are equal, so the clip holds a still look instead of fading. It sets all
 * three sprites, so that nothing of the look before it stays visible.
 */
const eggLook = (name: string, [dark, whole, shell]: number[]): Clip => ({
  name,
  seconds: 0.1,
  nodes: { dark: { opacity: [dark, dark] }, whole: { opacity: [whole, whole] }, shell: { opacity: [shell, shell] } },
});

/**
 * The last clip changes only the whole egg, which fades in over the dark one, so it relies on
 * egg_dark having been applied before.
 */
const EGG_CLIPS: Clip[] = [
  eggLook('egg_dark', [255, 0, 0]),
  eggLook('egg_bright', [0, 255, 0]),
  eggLook('egg_break', [0, 0, 255]),
  { name: 'egg_darkTobright', seconds: 0.6, nodes: { whole: { opacity: [0, 255] } } },
];

/**
 * The shares give 0, -18.6, -62, -105.4 and -124: small steps at both ends and larger ones
 * between, so the ladder sinks gently by one floor.
 */
const CLIMB: Clip = {
  name: 'ladder',
  seconds: 0.8,
  nodes: { '.': { y: [0, -0.15, -0.5, -0.85, -1].map(share => share * PITCH) } },
};

/**
 * The head draws back to -45, swings over to 60 and settles at 50. The name is a parameter because
 * the small hammers and the big one play the blow under different names.
 */
const strike = (name: string, seconds: number): Clip => ({
  name,
  seconds,
  nodes: { head: { angle: [0, -25, -40, -45, 60, 50] } },
});

/**
 * Begins and ends at angle 0, so the loop repeats without a jump.
 */
const WAIT: Clip = { name: 'animation2', seconds: 1.6, loop: true, nodes: { head: { angle: [0, -12, 0] } } };

/**
 * How far each shard flies sideways. The index gives the names shard0 to shard5, which the sprites
 * under "bursts" must repeat for the clip to find them.
 */
const SHARDS = [-80, -48, -16, 16, 48, 80];

const BURST: Clip = {
  name: 'animation',
  seconds: 0.6,
  nodes: {
    flash: { scale: [0.4, 1.3, 1.5], opacity: [255, 220, 0] },
    ...Object.fromEntries(
      SHARDS.map((x, index) => {
        // Outer shards rise less and spin more: x = 80 gives a top of 50 and a turn of 400, x = 16
        // gives 82 and 80.
        const top = 90 - Math.abs(x) / 2;
        return [
          `shard${index}`,
          { x: [0, x], y: [10, top * 0.8, top, top * 0.5], angle: [0, x * 5], opacity: [255, 255, 255, 0] },
        ];
      }),
    ),
  },
};

/**
 * Three sprites lie on one spot and only the dark one shows at first. Their names are the targets
 * of EGG_CLIPS.
 */
const Egg = ({ x }: { x: number }) => (
  <node name="egg" at={[x, 0]}>
    <Act445EggControl />
    <Animation clips={EGG_CLIPS} />
    <sprite name="dark" spriteFrame={`${look}/frozenEgg`} />
    <sprite name="whole" spriteFrame={`${look}/egg`} opacity={0} />
    <sprite name="shell" spriteFrame={`${look}/brokenEgg`} opacity={0} />
  </node>
);

/** From the top down to "floor0", the current one. */
const floors = () =>
  Array.from({ length: FLOORS }, (_, index) => FLOORS - 1 - index).map(level => (
    <node name={`floor${level}`} at={[0, EGG_Y + level * PITCH]}>
      <sprite spriteFrame={`${look}/rung`} at={[0, -14]} />
      <node name="eggLayout">
        {EGG_XS.map(x => (
          <Egg x={x} />
        ))}
      </node>
      <sprite name="floor" spriteFrame={`${look}/look/band`} size={[112, 36]} at={[0, -58]}>
        <Outlined name="floor" fontSize={20} size={[96, 26]} at={[0, 2]} />
      </sprite>
    </node>
  ));

/** It turns about the end of its handle. */
const Hammer = ({ side }: { side: number }) => (
  <node name="head">
    <Icon picture={`${look}/hammer`} side={side} at={[-side * 0.3, side * 0.32]} />
  </node>
);

/**
 * The mask reaches 208 above its middle, while floor5 stands at -128 + 5 * 124 = 492, so the upper
 * floors stay cut off until the ladder sinks.
 */
const shaft = (
  <mask name="shaft" size={[540, 416]} at={[-104, 31]}>
    <node name="ladder1" active={false}>
      <Animation clips={[CLIMB]} />
      {floors()}
    </node>
    <node name="ladder2">{floors()}</node>
  </mask>
);

/**
 * Shifted by EGG_Y, so that y = 0 here is the middle of floor0's eggs. The buttons lie outside the
 * ladders and therefore stay in place while a ladder moves.
 */
const blows = (
  <node at={[-104, 31 + EGG_Y]}>
    {/* The page shows the figure itself, also while the little climber is out of sight between two floors. */}
    <FigureRole />
    <Icon name="curFloorTips" picture={`${look}/look/figure`} size={[62, 84]} at={[-238, -2]} />
    <node name="hammerArea">
      {EGG_XS.map((x, position) => (
        <button
          name={`egg${position}`}
          size={[86, 110]}
          at={[x, 0]}
          onClick={call(Act445Ladder, 'clickBreakEggCb', `${position}`)}
        >
          <node name="hammer" at={[46, 16]}>
            <Skeleton clips={[strike('animation1', 0.5), WAIT]} />
            <Hammer side={50} />
          </node>
        </button>
      ))}
    </node>
    <node name="bursts">
      {EGG_XS.map(x => (
        <node at={[x, 0]} active={false}>
          <Skeleton clips={[BURST]} />
          <Glow name="flash" size={[150, 150]} />
          {SHARDS.map((_, index) => (
            <sprite name={`shard${index}`} spriteFrame={`${look}/shard`} />
          ))}
        </node>
      ))}
    </node>
    <node name="maxHammer" at={[150, 50]} active={false}>
      <Skeleton clips={[strike('animation', 0.8)]} />
      <Hammer side={230} />
    </node>
  </node>
);

/**
 * Three cells of 62 with two gaps of 3 fill the list's width of 192 exactly, so a change to one of
 * these numbers needs the others adjusted. The nick and index texts are empty until they are
 * filled at run time.
 */
const side = (
  <sprite spriteFrame={`${look}/board`} size={[204, 466]} at={[270, 0]}>
    <Outlined text="金蛋奖池" fontSize={24} color="#ffe680" at={[0, 208]} />
    <list
      name="awardPool"
      size={[192, 262]}
      at={[0, 56]}
      columns={3}
      lackCenter
      gap={3}
      row={<AwardCell side={62} />}
      render={call(Act445Ladder, 'listCall')}
    />
    <Outlined text="登高榜" fontSize={24} color="#ffe680" at={[0, -98]} />
    <node name="rankInfo">
      {['#ffe680', '#e4f0ff', '#ffc79a'].map((color, place) => (
        <node at={[0, -134 - place * 34]}>
          <Outlined text={`${place + 1}`} fontSize={22} color={color} at={[-84, 0]} />
          <Outlined name="nick" fontSize={20} anchor={LEFT} size={[106, 26]} at={[-70, 0]} />
          <Outlined name="index" fontSize={20} color={color} size={[56, 26]} at={[68, 0]} />
        </node>
      ))}
    </node>
  </sprite>
);

/**
 * The strings given to Act445Ladder must match node names in this tree, such as
 * "ladder2/floor0/eggLayout", "bursts" and "breakAll"; the compiler does not check them. The blows
 * come last so that they lie over the shaft.
 */
export const ladderPage = (
  <node name="ladder">
    <Act445Ladder
      showAwardTrueEggLayout="ladder2/floor0/eggLayout"
      showAwardFalseEggLayout="ladder1/floor0/eggLayout"
      breakEggEffNode="bursts"
      assets="purse"
      poolBgs={[`${look}/plainCell`, `${look}/specialCell`]}
      oneKeyBtn="breakAll"
    />
    <PageScene picture={`${look}/sky`} />
    {shaft}
    {side}
    <Purse at={[-270, -208]} />
    <SignButton name="add" sign="plus" at={[-186, -208]} scale={0.72} onClick={call(Act445Ladder, 'clickAddPropCb')} />
    <TextButton
      name="breakAll"
      text="一键砸蛋"
      autoGrey
      size={[170, 52]}
      at={[60, -208]}
      onClick={call(Act445Ladder, 'clickOneKeyBreak')}
    />
    {blows}
  </node>
);
