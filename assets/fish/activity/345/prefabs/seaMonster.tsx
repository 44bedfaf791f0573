/*
 * Builds the sea monster screen: a storm scene whose monster idles, is struck by harpoons and
 * snaps back, with a prize list and two attack buttons beside it. The tree only places and names
 * nodes; Activity345SeaMonster gets those names as props, and the buttons call its methods. The
 * monster's two clips and the harpoons' two volleys are plain data built above the tree, and their
 * tracks find the sprites by node name. Monster and harpoons hang from the same point, so the
 * flights are aimed in the monster's own coordinates.
 */
import { Glow, grown, Icon, LEFT, Outlined, Rays, SignButton, TextButton } from '@game/assets/theme';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { Activity345SeaMonster } from '@game/client/handle/layerScript/Activity/345/Activity345SeaMonster';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, ease, type HandlerCall, type Key, type Pair, Skeleton } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

const SIZE: Pair = [940, 560];
/**
 * Both masks use this size, the one over the storm and the one over the harpoons, so that harpoons
 * are cut off exactly where the scene ends.
 */
const SCENE = grown([900, 484], -3);
/**
 * Shared by the monster and the harpoons' node. Moving only one of them would make every harpoon
 * miss.
 */
const MONSTER_AT: Pair = [-170, -12];
/**
 * Three cells and two gaps of 10 take 3 * 84 + 2 * 10 = 272, which fits the list's width of 300.
 */
const CELL = 84;

/**
 * Every track ends on the value it starts with, so the loop joins without a jump. The keys are the
 * names of the monster's sprites.
 */
const IDLE: Clip = {
  name: 'monsterclip',
  seconds: 3.2,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    coils: { y: [0, -9, 0] },
    neck: { angle: [0, 3, 0, -3, 0] },
    head: { x: [0, -10, 0, 10, 0], y: [0, 8, 0, 8, 0], angle: [0, 4, 0, -4, 0] },
    foam: { x: [0, 10, 0, -10, 0] },
  },
};

/** It is hit, rears up and snaps. */
const ATTACK: Clip = {
  name: 'monsterattack',
  seconds: 1.7,
  events: [
    [0, 'playEffect', `${look}/strike`],
    [0.5, 'playEffect', `${look}/roar`],
  ],
  nodes: {
    coils: {
      y: [
        [0, 0],
        [0.15, -26],
        [0.8, 12],
        [1.7, 0],
      ],
    },
    neck: {
      angle: [
        [0, 0],
        [0.12, -9],
        [0.5, 0],
        [1.7, 0],
      ],
    },
    head: {
      x: [
        [0, 0],
        [0.12, 34, ease.quadOut],
        [0.5, 0],
        [1.7, 0],
      ],
      y: [
        [0, 0],
        [0.12, 16],
        [0.5, 34, ease.backOut],
        [0.8, -34, ease.quadIn],
        [1.2, -34],
        [1.7, 0],
      ],
      angle: [
        [0, 0],
        [0.12, -16],
        [0.5, 0],
        [1.7, 0],
      ],
      scale: [
        [0, 1],
        [0.5, 0.92],
        [0.8, 1.34, ease.quadIn],
        [1.2, 1.34],
        [1.7, 1],
      ],
    },
    flash: {
      opacity: [
        [0, 255],
        [0.35, 0],
        [1.7, 0],
      ],
      scale: [
        [0, 0.6],
        [0.35, 1.5],
        [1.7, 1.5],
      ],
    },
  },
};

/**
 * The part names serve twice, as node names for the clips' tracks and as the ends of the picture
 * names. The parts get no place of their own, so the pictures themselves must line up around one
 * centre. The flash rests at opacity 0 and has a track only in ATTACK, which leaves it invisible
 * again after 0.35 seconds.
 */
const monster = (
  <node name="monster" at={MONSTER_AT}>
    <ClipSound />
    <Animation clips={[IDLE, ATTACK]} />
    {['coils', 'neck', 'head', 'foam'].map(part => (
      <sprite name={part} spriteFrame={`${look}/monster-${part}`} />
    ))}
    <node name="flash" at={[0, 30]} opacity={0}>
      <Glow color="#fff0a0" size={[300, 300]} blend="add" />
      <Rays size={[280, 280]} degreesPerSecond={0} />
    </node>
  </node>
);

/**
 * Sets both the number of sprites and the tracks of the larger volley, so that no track lacks its
 * sprite.
 */
const HARPOONS = 6;
const FLIGHT_SECONDS = 0.3;
/**
 * Shorter than a flight, so flights overlap: at 0.25 seconds harpoons 0, 1 and 2 are all in the
 * air.
 */
const VOLLEY_STEP = 0.1;

/** How far it comes, both from the left and from below. */
const RANGE = 320;

/** From beyond the scene, each to a place of its own, where it vanishes once it has hit. */
function flightOf(index: number, begins: number) {
  // Harpoon 1 of a volley begins at 0.1 and hits at 0.4, flying from (-303, -277) to (17, 43), and
  // has faded by 0.52.
  const hits = begins + FLIGHT_SECONDS;
  // The second key repeats the first value to hold the harpoon still until its turn. Both axes use
  // the same range, so each flies at 45 degrees.
  const course = (goal: number): Key[] => [
    [0, goal - RANGE],
    [begins, goal - RANGE],
    [hits, goal],
  ];
  // The remainders spread the goals without chance: x stays within -20 to 39 and y within 20 to
  // 69. Full opacity from the start does no harm, because a waiting harpoon is parked outside the
  // mask.
  return {
    x: course(((index * 37) % 60) - 20),
    y: course(((index * 23) % 50) + 20),
    opacity: [
      [0, 255],
      [hits, 255],
      [hits + 0.12, 0],
    ] satisfies Key[],
  };
}

/**
 * The length leaves room for the last one to fade. With six, the last begins at 0.5, hits at 0.8
 * and is gone by 0.92, while the clip runs for 1 second; with one, the fade ends at 0.42 of 0.5.
 */
const volley = (name: string, count: number): Clip => ({
  name,
  seconds: FLIGHT_SECONDS + count * VOLLEY_STEP + 0.1,
  nodes: Object.fromEntries(
    Array.from({ length: count }, (_, index) => [`harpoon${index}`, flightOf(index, index * VOLLEY_STEP)]),
  ),
});

/**
 * The mask stays centred on the scene and only the node inside it moves to the monster, so the
 * clipping edge matches the storm's. The node starts inactive, and the second volley has a track
 * for harpoon0 alone.
 */
const harpoons = (
  <mask size={SCENE} radius={20}>
    <node name="harpoons" at={MONSTER_AT} active={false}>
      <Skeleton clips={[volley('animation01', HARPOONS), volley('animation02', 1)]} />
      {Array.from({ length: HARPOONS }, (_, index) => (
        <sprite name={`harpoon${index}`} spriteFrame={`${look}/harpoon`} opacity={0} />
      ))}
    </node>
  </mask>
);

/**
 * The row template of the list. It starts with loot0, the first of the three frames that the tree
 * passes as p_iconSpf.
 */
const prize = (
  <sprite name="prize" spriteFrame={`${look}/loot0`} size={[CELL, CELL]}>
    <AwardIconComponent AwardBreak />
    <Icon side={56} at={[0, 8]} />
    <Outlined name="cnt" fontSize={20} size={[CELL - 8, 24]} at={[0, -28]} />
  </sprite>
);

/**
 * The name does double duty: it names the button and, with "Cost" added, the price label. "one"
 * gives "oneCost", which p_oneLb looks for, so renaming a button means changing that prop too.
 */
interface StrikeProps {
  name: string;
  text: string;
  tone: 'go' | 'gold';
  x: number;
  onClick: HandlerCall;
}

/**
 * Only x varies, so both buttons stand on one line. The cost label is anchored at its left edge
 * and grows away from the harpoon icon when the number gets longer.
 */
const Strike = ({ name, text, tone, x, onClick }: StrikeProps) => (
  <TextButton name={name} tone={tone} size={[210, 68]} at={[x, -216]} onClick={onClick}>
    <Outlined text={text} fontSize={26} at={[-46, 4]} />
    <Icon picture={`${look}/harpoon`} side={40} at={[18, 4]} />
    <Outlined name={`${name}Cost`} fontSize={22} anchor={LEFT} at={[38, 4]} />
  </TextButton>
);

/**
 * The string props must match node names further down: "held" is the label in the purse, "tenCost"
 * and "oneCost" come from the Strike buttons, and "monster" and "harpoons" are the nodes that
 * carry the clips.
 */
export default (
  <node name="seaMonster">
    <Activity345SeaMonster
      p_list="list"
      p_iconSpf={[0, 1, 2].map(special => `${look}/loot${special}`)}
      p_tenLb="tenCost"
      p_oneLb="oneCost"
      p_myCounLb="held"
      p_monsterAnim="monster"
      p_spine="harpoons"
    />
    <EventPanel look={look} title="海怪来袭" size={SIZE} onClose={call(Activity345SeaMonster, 'onClose')}>
      <mask name="scene" size={SCENE} radius={20}>
        <sprite spriteFrame={`${look}/storm`} />
      </mask>
      {monster}
      {harpoons}
    </EventPanel>
    <sprite spriteFrame={`${look}/look/band`} size={[300, 46]} at={[286, 176]}>
      <Outlined text="击中必得" fontSize={24} at={[0, 2]} />
    </sprite>
    <list
      name="list"
      size={[300, 380]}
      at={[286, -44]}
      columns={3}
      gap={10}
      row={prize}
      render={call(Activity345SeaMonster, 'listCall')}
    />
    <sprite name="purse" spriteFrame="theme/pill" size={[130, 38]} at={[-350, 186]}>
      <Icon picture={`${look}/harpoon`} side={46} at={[-48, 0]} />
      <Outlined name="held" anchor={LEFT} at={[-18, 0]} />
    </sprite>
    <SignButton name="buy" sign="plus" side={48} at={[-262, 186]} onClick={call(Activity345SeaMonster, 'onClickBuy')} />
    <SignButton
      name="chances"
      sign="help"
      side={48}
      at={[-204, 186]}
      onClick={call(Activity345SeaMonster, 'onClickPlayRule')}
    />
    <Strike name="one" text="攻击" tone="go" x={-284} onClick={call(Activity345SeaMonster, 'onClickOne')} />
    <Strike name="ten" text="十连" tone="gold" x={-62} onClick={call(Activity345SeaMonster, 'onClikTen')} />
  </node>
);
