/*
 * Lays out a page where watering a tree yields plums of four grades, which are gathered in bags.
 * The buttons send a PlumButton value to SeasonWmzk, which gets the purse, the bags, the "flying"
 * layer, the mask and the plum template as props. The animations are declared here as clips and
 * attached to the nodes that they move: the pouring gourd, the bursting bag, the plum and the
 * round counter. Each clip addresses children by name, so renaming a node means renaming its key
 * in the clip.
 */
import { LEFT, Outlined, RIGHT, Row, SignButton, Text, TextButton, Toast } from '@game/assets/theme';
import { PAGE_SIZE, PageHead, PageScene, Purse } from '@game/assets/fish/activity/kit/parts/frames';
import { PlumButton, SeasonWmzk } from '@game/client/handle/Season/season_1/SeasonWmzk';
import { SeasonWmzkPlumItem } from '@game/client/handle/Season/season_1/SeasonWmzkPlumItem';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Children, type Clip, ease, Skeleton } from '@game/engine';
import { look } from '../../wmzk/parts/look';

/**
 * Sorted by grade from 1, so grade g is at index g - 1. The bags read it that way and the plum
 * template receives the whole list.
 */
const PLUMS = [1, 2, 3, 4].map(grade => `${look}/plum${grade}`);

/**
 * The clips share the nodes "icon" and "light" of the plum template. eff1 keeps the light dark,
 * eff2 pops the icon from 0.3 over 1.2 to its full size while the light spreads and fades, and
 * eff3 shakes the icon while the light comes up and stays at 220.
 */
const PLUM_CLIPS: Clip[] = [
  { name: 'eff1', seconds: 0.2, nodes: { light: { opacity: [0, 0] } } },
  {
    name: 'eff2',
    seconds: 0.5,
    nodes: {
      icon: {
        scale: [
          [0, 0.3],
          [0.25, 1.2, ease.backOut],
          [0.5, 1],
        ],
      },
      light: { opacity: [200, 0], scale: [0.6, 1.3] },
    },
  },
  {
    name: 'eff3',
    seconds: 0.5,
    nodes: { icon: { angle: [0, 16, -16, 12, -8, 0] }, light: { opacity: [0, 220], scale: [0.4, 1] } },
  },
];

/**
 * Template handed to SeasonWmzk as plumPre. The light comes before the icon so that it glows
 * behind it, and it starts transparent. The icon has no picture of its own here, as the grade
 * decides which of plumSps it needs.
 */
const plum = (
  <node name="plum">
    <SeasonWmzkPlumItem plumIcon="icon" eff="." plumSps={PLUMS} />
    <Animation clips={PLUM_CLIPS} />
    <sprite name="light" spriteFrame={`${look}/light`} opacity={0} />
    <sprite name="icon" />
  </node>
);

/**
 * Ends where it began, with the bag at scale 1 and angle 0 and the rays transparent, so it can be
 * played again without a jump. The text "desc" is active just for the clip's 1.1 seconds and rises
 * from 60, its place in the layout, to 104.
 */
const BURST: Clip = {
  name: 'burst',
  events: [[0, 'playEffect', `${look}/harvest`]],
  seconds: 1.1,
  nodes: {
    bag: {
      scale: [
        [0, 1],
        [0.3, 1.25, ease.backOut],
        [0.5, 0.9],
        [0.8, 1.08],
        [1.1, 1],
      ],
      angle: [0, -8, 8, -5, 0],
    },
    rays: { opacity: [0, 255, 255, 0], angle: [0, 90] },
    desc: {
      active: [
        [0, 1],
        [1.1, 0],
      ],
      y: [
        [0, 60],
        [0.4, 96, ease.backOut],
        [1.1, 104],
      ],
    },
  },
};

/**
 * Plums that a bag can show at once, all hidden at the start. The offsets in Bag are centred for
 * five: slots 0 to 4 stand at x -40, -20, 0, 20 and 40, with the odd ones 7 higher.
 */
const SLOTS = 5;

/**
 * The grade picks the node's name, the bag's picture and the plums inside, so bag4 shows PLUMS[3].
 * The page lists the grades from 4 down to 1, 120 apart, which puts the highest on the left.
 */
const Bag = ({ grade, x }: { grade: number; x: number }) => (
  <node name={`bag${grade}`} at={[x, 0]}>
    <Animation clips={[BURST]} />
    <ClipSound />
    <sprite name="rays" spriteFrame="theme/rays" color="#ffe680" size={[170, 170]} opacity={0} />
    <sprite name="bag" spriteFrame={`${look}/bag${grade}`} />
    <node name="show" at={[0, 36]}>
      {Array.from({ length: SLOTS }, (_, slot) => (
        <sprite spriteFrame={PLUMS[grade - 1]} scale={0.52} at={[(slot - 2) * 20, slot % 2 ? 3 : -4]} active={false} />
      ))}
    </node>
    <Outlined name="coin" fontSize={20} color="#ffe680" size={[112, 28]} at={[0, -26]} />
    <Outlined name="desc" fontSize={22} color="#ffe680" at={[0, 60]} active={false} />
  </node>
);

/** The gourd tips over the tree and rains. */
const POUR: Clip = {
  name: 'animation',
  events: [[0.2, 'playEffect', `${look}/pour`]],
  seconds: 1.3,
  nodes: {
    gourd: {
      angle: [
        [0, 0],
        [0.3, 62, ease.sineInOut],
        [1.1, 62],
        [1.3, 0],
      ],
      opacity: [0, 255, 255, 255, 0],
    },
    ...Object.fromEntries(
      Array.from({ length: 9 }, (_, drop) => {
        // The drops fall in three waves: drops 0, 3 and 6 start at 0.3, when the gourd has tipped,
        // the next three at 0.46 and the last at 0.62. The last wave ends at 1.12, within the
        // clip's 1.3 seconds.
        const start = 0.3 + (drop % 3) * 0.16;
        // The repeated first value holds the drop in place until its start; without it the drop
        // would begin to sink at time 0.
        const keys = (from: number, to: number): [number, number][] => [
          [0, from],
          [start, from],
          [start + 0.5, to],
        ];
        // A pair of node name and tracks, which Object.fromEntries turns into an entry of `nodes`.
        // The names have to match the nine drop sprites under "warter", so both counts must change
        // together.
        return [
          `drop${drop}`,
          {
            y: keys(-20, -190),
            opacity: [
              [0, 0],
              [start, 255],
              [start + 0.5, 0],
            ],
          },
        ];
      }),
    ),
  },
};

/**
 * The "." stands for the animated node itself, so the count and its "/7次" jump as one and end at
 * scale 1 and angle 0.
 */
const TURN: Clip = { name: 'turn', seconds: 0.4, nodes: { '.': { scale: [1, 1.35, 1], angle: [0, -10, 8, 0] } } };

/**
 * All buttons of the page share one handler, which tells them apart by this argument.
 */
const press = (button: string) => call(SeasonWmzk, 'clickBtnCb', button);

/**
 * The children are placed from the middle of the row, whose label starts at -102. The amount in
 * 本轮获得 ends at 102, which gives both the same margin.
 */
const Line = ({ text, y, children }: { text: string; y: number; children: Children }) => (
  <Row size={[226, 50]} at={[0, y]}>
    <Text text={text} fontSize={20} anchor={LEFT} at={[-102, 0]} />
    {children}
  </Row>
);

/**
 * Anchored right so that more digits grow to the left. In the round counter this keeps the number
 * against "/7次", which starts 2 further right.
 */
const amount = { fontSize: 24, color: '#d2521b', anchor: RIGHT } as const;

/** The watering of the plum tree. */
export default (
  <node name="plumTree">
    <SeasonWmzk totalProp="purse" totalItemInfo="bags" treeTemp="flying" plumPre={plum} maskNode="mask" />
    <PageScene picture={`${look}/grove`} />
    <PageHead look={look} text="每浇水7次，收获一次梅子">
      <Purse at={[206, 2]} />
      <SignButton sign="plus" side={48} at={[290, 1]} onClick={press(PlumButton.GIFTS)} />
      <SignButton sign="help" side={48} at={[342, 1]} onClick={press(PlumButton.RULE)} />
    </PageHead>
    <sprite spriteFrame={`${look}/tree`} at={[-80, 6]} scale={0.94} />
    <node name="tree" at={[-116, -36]} scale={0.94} />
    <node name="bags" at={[-312, -176]}>
      {[4, 3, 2, 1].map((grade, index) => (
        <Bag grade={grade} x={index * 120} />
      ))}
    </node>
    <node name="flying" />
    <node name="warter" at={[-80, 150]} active={false}>
      <Skeleton clips={[POUR]} />
      <ClipSound />
      {Array.from({ length: 9 }, (_, drop) => (
        <sprite name={`drop${drop}`} spriteFrame={`${look}/drop`} at={[(drop - 4) * 24, -20]} opacity={0} />
      ))}
      <sprite name="gourd" spriteFrame={`${look}/gourd`} />
    </node>
    <node name="turns" at={[256, 0]}>
      <Line text="本轮浇水" y={138}>
        <node name="roundNode" at={[62, 0]}>
          <Animation clips={[TURN]} />
          <Text name="curRound" {...amount} />
          <Text text="/7次" fontSize={20} anchor={LEFT} at={[2, 0]} />
        </node>
      </Line>
      <Line text="本轮消耗" y={82}>
        <Purse name="curCostTotal" width={104} at={[54, 0]} />
      </Line>
      <Line text="本轮获得" y={26}>
        <Text name="curGetTotal" {...amount} at={[102, 0]} />
      </Line>
      <Toast size={[226, 44]} at={[0, -44]}>
        <Outlined text="每次消耗" fontSize={20} anchor={LEFT} at={[-96, 0]} />
        <Purse name="onceCost" width={100} at={[52, 0]} />
      </Toast>
      <TextButton name="water" text="浇水" size={[216, 62]} at={[0, -112]} onClick={press(PlumButton.WATER)} />
      <TextButton
        name="waterAll"
        tone="gold"
        text="全部浇完"
        size={[216, 62]}
        at={[0, -186]}
        onClick={press(PlumButton.WATER_ALL)}
      />
    </node>
    <blocker name="mask" size={PAGE_SIZE} active={false} />
  </node>
);
