/*
 * Builds one page for each day from a small table. An entry says what can be made and how many
 * materials there are; the page number adds the helper, the altar and the shows.
 * Activity_339XiaoNian gets lists of node names generated from the same slot numbers as the nodes
 * themselves, so both sides follow the table. The pages are built once, when the module loads.
 */
import { colors, Icon, LEFT, Rich, Text, TextButton, Well } from '@game/assets/theme';
import { Activity_339XiaoNian } from '@game/client/handle/layerScript/Activity/339/Activity_339XiaoNian';
import { call, type Children, type Pair } from '@game/engine';
import { Errands, Helper, Make, Materials, MIDDLE, PACK_NODES, Progress, Scene } from './chores';
import { look } from './look';
import { SHOWN_AT, Shows, showNames } from './shows';

/**
 * The place in the table is part of the meaning, since it becomes the page number.
 */
interface Day {
  /** For each thing that can be made, its button's text and its picture. */
  makes: readonly (readonly [text: string, picture: string])[];
  /**
   * With several makes, each takes the material at its own index, so there must be as many
   * materials as makes. A single make takes them all.
   */
  materials: number;
  /** What the show of the day's make sets in motion. */
  scenery?: Children;
}

/**
 * Completes the path of a picture in the event's texture folder.
 */
const texture = (name: string) => `${look}/texture/${name}`;

/**
 * The milling show turns the crank through the path ../mill/crank. The node names must therefore
 * stay, and the mill must stay a sibling of the show's node. The crank rests at 66, -4, the point
 * where that show's course starts and ends, so it does not jump.
 */
const Mill = () => (
  <node name="mill" at={SHOWN_AT}>
    <sprite spriteFrame={`${look}/millstone`} at={[0, -30]} />
    <sprite name="crank" spriteFrame={`${look}/crank`} at={[66, -4]} />
  </node>
);

/**
 * The order must agree with SHOWS, which is read by the same page number. Page 0 alone has the
 * altar, and later pages load the helper picture with their own number, so inserting a day shifts
 * all of these.
 */
const DAYS: readonly Day[] = [
  {
    materials: 3,
    makes: [
      ['做麻糖', texture('matang')],
      ['做糖饼', texture('tangbing')],
      ['做年糕', texture('niangao')],
    ],
  },
  {
    materials: 3,
    makes: [
      ['扫院子', 'fish/bag/icon/133904'],
      ['擦窗户', 'fish/bag/icon/133905'],
      ['掸灰尘', 'fish/bag/icon/133906'],
    ],
  },
  { materials: 2, makes: [['磨豆腐', texture('doufu')]], scenery: <Mill /> },
  { materials: 1, makes: [['买肉', texture('rou')]] },
  { materials: 1, makes: [['捉鸡', texture('ji')]] },
  { materials: 2, makes: [['贴窗花', `${look}/paperCut`]] },
];

/**
 * For example, range(3) gives 0, 1, 2.
 */
const range = (count: number) => Array.from({ length: count }, (_, index) => index);

/** A cost, and above it the points of the make at the same place. */
const Cost = ({ slot, at, pointsX }: { slot: number; at: Pair; pointsX: number }) => (
  <node at={at}>
    <Text name={`points${slot}`} fontSize={20} color={colors.good} at={[pointsX, 44]} />
    <node name={`cost${slot}`}>
      <node name="price">
        <Icon name="icon" side={48} at={[-18, 0]} />
        <Text name="count" fontSize={24} anchor={LEFT} at={[8, 0]} />
      </node>
    </node>
  </node>
);

/**
 * The order numbers the bless lines from 0 and is the order of the first day's makes.
 */
const SWEETS = ['matang', 'tangbing', 'niangao'];

/** What the kitchen god is to be offered. */
const Altar = () => (
  <Well name="altar" size={[214, 216]} at={[-100, 34]}>
    {SWEETS.map((sweet, index) => (
      <>
        <Icon picture={texture(sweet)} side={48} at={[-66, 78 - index * 46]} />
        <Rich name={`bless${index}`} fontSize={22} anchor={LEFT} at={[-36, 78 - index * 46]} />
      </>
    ))}
    <TextButton
      name="offer"
      tone="gold"
      text="祭灶"
      size={[150, 52]}
      at={[0, -72]}
      onClick={call(Activity_339XiaoNian, 'onClickJs')}
    />
  </Well>
);

/** Materials and what they make on the left, in the day's own scene; its tasks and packs on the right. */
function dayPage({ makes, materials, scenery }: Day, page: number) {
  const hasAltar = page === 0;
  // Tells a day with a single product, which uses up all its materials at once, from a day with a
  // choice.
  const isTogether = makes.length === 1;
  const costs = range(materials);
  // Gives the material slots that a make shows. On page 1, make 2 shows slot 2; on page 2, the
  // single make shows slots 0 and 1. A slot thus appears once on a page, and its names points and
  // cost stay unique.
  const costsOf = (make: number) => (isTogether ? costs : [make]);
  // One wide card has room for costs side by side at 10 and 134, while three narrow ones fit next
  // to each other.
  const width = isTogether ? 420 : 184;
  // Scene comes first to lie behind the rest, and Shows last to play above it. The cards are
  // spread evenly around MIDDLE: three of 184 with a gap of 8 stand at -462, -270 and -78, and a
  // single one stands at -270. On a page without an altar the list of bless lines is empty, as it
  // has no such nodes.
  return (
    <node name={`day${page}`}>
      <Activity_339XiaoNian
        p_list="list"
        p_bg="bg"
        p_myPropLbAry={costs.map(slot => `material${slot}/value`)}
        p_myPropSpAry={costs.map(slot => `material${slot}/icon`)}
        p_blessRich={hasAltar ? SWEETS.map((_, index) => `bless${index}`) : []}
        p_getScoreLb={costs.map(slot => `points${slot}`)}
        p_costLb={costs.map(slot => `cost${slot}/price/count`)}
        p_costSp={costs.map(slot => `cost${slot}/price/icon`)}
        p_myProcess="progress"
        p_animAry={showNames(page)}
        {...PACK_NODES}
      />
      <Scene />
      {scenery}
      {hasAltar ? (
        <Helper picture={`${look}/look/figure`} at={[-410, -98]} />
      ) : (
        <Helper picture={`${look}/helper${page}`} at={[-330, -64]} scale={0.94} />
      )}
      <Materials count={materials} />
      {hasAltar && <Altar />}
      <Progress name="progress" />
      {makes.map(([text, picture], make) => (
        <Make
          text={text}
          picture={picture}
          width={width}
          at={[MIDDLE + (make - (makes.length - 1) / 2) * (width + 8), -218]}
          onClick={call(Activity_339XiaoNian, 'onClickMake', `${make}`)}
        >
          {costsOf(make).map((slot, index) => (
            <Cost slot={slot} at={[isTogether ? 10 + index * 124 : 44, 26]} pointsX={isTogether ? 0 : -16} />
          ))}
        </Make>
      ))}
      <Errands
        buysItself
        chests={[texture('bx_1'), texture('bx_2')]}
        onLook={slot => call(Activity_339XiaoNian, 'onGiftClick', slot)}
      />
      <Shows page={page} />
    </node>
  );
}

/**
 * The array index is passed on as the page number, so dayPages[2] is the node day2.
 */
export const dayPages = DAYS.map(dayPage);
