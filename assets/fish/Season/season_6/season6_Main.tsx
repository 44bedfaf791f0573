/*
 * Lays out the march view: a map with four roads that meet in a capital, the ranking of the camps
 * above it, a side column with tasks and rewards, and the march buttons below. MainView on the
 * root is handed the names of the nodes it works with, and it also fills the lists through the
 * render callbacks. Buttons reach it by two callbacks, one for windows and one for marching
 * orders. Camp data is read once when the module loads and shared by the map flags and the
 * ranking.
 */
import {
  BACKDROP_SIZE,
  Bar,
  colors,
  Digits,
  Icon,
  LEFT,
  Outlined,
  Paper,
  pictureFont,
  Row,
  SignButton,
  SquareButton,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { MarchButton, Order, season6MainView as MainView } from '@game/client/handle/Season/season_6/season6MainView';
import { Season6CampCityConfig, Season6DataConfig } from '@game/client/handle/Season/season_6/season6Data';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type NodeProps, type Pair, Skeleton } from '@game/engine';
import { BuffMarker } from './parts/BuffMarker';
import { buildAt, march, ROADS } from './parts/look';
import { TAB_TITLES, TitledTabs } from './parts/TitledTabs';

/**
 * For the buttons that carry a MarchButton id, such as gift, rank, rule and close. Marching has
 * its own callback below.
 */
const press = (button: string) => call(MainView, 'clickBtnCb', button);
/**
 * For the four march buttons, which pass an Order instead of a MarchButton and so must not go
 * through press.
 */
const go = (order: string) => call(MainView, 'clickHelpCb', order);
/**
 * Centre of the map. The camp ranking reuses its x so that it stays centred above the map.
 */
const MAP_AT: Pair = [-188, -6];
/**
 * Centre of the side column. With a width of 368 it runs from 194 to 562, and the two tabs of 181
 * take 362 of that.
 */
const SIDE_X = 378;
const SIDE_WIDTH = 368;

/**
 * Camps have ids from 1 to 4 but sit here from index 0, so camp n is camps[n - 1].
 */
const camps = range(1, 4).map(camp => Season6DataConfig.getCampFlagInfo(camp));

/**
 * Draws the character ~ as a slash, so a progress text written as 3~10 reads 3/10.
 */
const DONE_OF_NEED = pictureFont({ '~': '/' }, 'white');

/**
 * The rise, fall and rocking that both gallops share; runs adds the way forward and the fading.
 */
const CANTER = { y: [0, 16, 0], angle: [0, -5, 0, 5, 0] };
/**
 * Builds a gallop without its name. The horse fades in as it leaves from and fades out before it
 * reaches to, so the jump back on a replay isn't seen. The sound event fires at second 0.
 */
const runs = (seconds: number, from: number, to: number) => ({
  seconds,
  events: [[0, 'playEffect', `${march}/gallop`] as const],
  nodes: { horse: { ...CANTER, x: [from, to], opacity: [0, 255, 255, 0] } },
});
/**
 * Two gaits: the first covers 100 units in 0.6 seconds, the second 180 in 0.42, which is about two
 * and a half times as fast.
 */
const GALLOP: readonly Clip[] = [
  { name: 'animation1', ...runs(0.6, -50, 50) },
  { name: 'animation2', ...runs(0.42, -90, 90) },
];
/**
 * Offsets of the three riders from the flag's node. They sit on the parent of the animated sprite,
 * because the clip sets the sprite's own x and y.
 */
const HORSES: readonly Pair[] = [
  [-10, 26],
  [14, 6],
  [-14, -14],
];

/**
 * Resting points of the boats. The index names the node reach0 or reach1, and SAIL holds a track
 * for each by that name, so another boat stands still until it gets a track there.
 */
const BOATS: readonly Pair[] = [
  [-226, -4],
  [238, 4],
];
/**
 * The tracks end on the values they start with, so the loop closes without a jump. They move the
 * boat inside its reach node: the first swings between -226 - 22 = -248 and -226 + 30 = -196 on
 * the map.
 */
const SAIL: Clip = {
  name: 'sail',
  seconds: 16,
  loop: true,
  nodes: {
    'reach0/boat': { x: [-22, 30, -22], y: [0, -4, 0, -4, 0], angle: [0, 4, 0, -4, 0] },
    'reach1/boat': { x: [26, -26, 26], y: [0, -3, 0, -3, 0], angle: [0, -4, 0, 4, 0] },
  },
};

/** The pools lie beside the view until their tab is chosen. */
const POOLS: readonly Clip[] = [
  { name: 'pool', seconds: 0.1, nodes: { poolList: { x: [900, 900] } } },
  { name: 'pool2', seconds: 0.25, nodes: { poolList: { x: [60, 0] } } },
];

/**
 * One camp's road with its cities, flag and riders. The index follows the key order of
 * Season6CampCityConfig, not the camp id: if the third key were 4, area2 would fly the flag of
 * camps[3]. The hidden last city keeps its node, so the road still has a node for every step. Flag
 * and riders start on the first city. All riders run the same clips with the same sound event, so
 * ClipSound sits on one of them to keep the gallop from sounding three times.
 */
const Area = ({ road, index }: { road: readonly Pair[]; index: number }) => (
  <node name={`area${index}`}>
    <node name="citys">
      {road.map((at, city) => (
        // The last city of every road is the capital in the middle, which is drawn once.
        <node name={`city${city + 1}`} at={at} opacity={city === road.length - 1 ? 0 : 255}>
          <node name="state">
            <Icon
              name="occupy"
              picture={`${march}/taken/${index}/${buildAt(city)}`}
              side={80}
              at={[0, 2]}
              active={false}
            />
            <Icon name="unoccupy" picture={`${march}/fort/${index}/${buildAt(city)}`} side={72} />
          </node>
          <Icon name="name" size={[78, 26]} at={[0, -32]} />
        </node>
      ))}
    </node>
    <node name="flag" at={road[0]}>
      <Icon name="flag" picture={camps[[...Season6CampCityConfig.keys()][index] - 1].map} side={50} at={[20, 26]} />
      <node name="horse" active={false}>
        {HORSES.map((at, horse) => (
          <node name={`horse${horse}`} at={at}>
            <Skeleton clips={GALLOP} />
            {horse === 0 && <ClipSound />}
            <sprite name="horse" spriteFrame={`${march}/horse`} scale={0.22} />
          </node>
        ))}
      </node>
    </node>
  </node>
);

/**
 * One of four places, centred as a group by index - 1.5: x is -279, -93, 93 and 279. Every place
 * holds the names of all four camps, inactive and named by nameZh, so that a change in the ranking
 * only needs another one switched on.
 */
const RankPlace = ({ index }: { index: number }) => (
  <node name={`place${index}`} at={[(index - 1.5) * 186, 0]}>
    <Icon name="flag" size={[130, 40]} at={[-22, 0]} />
    <node name="maskRank" at={[-22, 1]}>
      <node name="camp">
        {camps.map(({ name, nameZh }) => (
          <Outlined name={nameZh} text={name} fontSize={19} active={false} />
        ))}
      </node>
    </node>
    <Outlined text={`${index + 1}`} fontSize={24} color="#ffe680" at={[-82, 0]} />
    <Outlined name="score" fontSize={20} size={[64, 28]} at={[62, 0]} />
  </node>
);

/**
 * A template for the task list, with alternatives laid over each other: single and team share one
 * spot, and so do the get button and the tick. The award cells and the xjjd label also share a
 * stretch of the lower line. Whoever fills the row has to hide what doesn't apply. The progress
 * digits lie on the bar and must come after it.
 */
const TaskRow = () => (
  <Row name="task" size={[SIDE_WIDTH - 12, 100]}>
    <node name="type" at={[-150, 26]}>
      <Text name="single" text="个人" fontSize={18} color="#3a7ad8" />
      <Text name="team" text="阵营" fontSize={18} color="#d2521b" />
    </node>
    <richText name="task_desc" fontSize={20} anchor={LEFT} size={[280, 28]} at={[-122, 26]} />
    <Bar name="progressBarPlus" size={[164, 26]} at={[-88, -22]} />
    <Digits name="task_progressLab" font={DONE_OF_NEED} fontSize={20} size={[150, 26]} at={[-88, -22]} />
    <AwardRow count={2} side={50} anchor={LEFT} at={[2, -20]} />
    <node name="xjjd" at={[60, -20]}>
      <Text text="阵营前进" fontSize={18} />
      <Text name="jd" fontSize={20} color="#d2521b" anchor={LEFT} at={[42, 0]} />
    </node>
    <node name="state" at={[140, -20]}>
      <TextButton name="get" text="领取" size={[78, 46]} />
      <Icon name="already" picture="theme/tick" side={40} />
    </node>
  </Row>
);

/**
 * Keeps its cell and text in the upper half, because a Pool is laid over the lower half. Name and
 * position come in through the spread props, which would also override the size.
 */
const CostRow = (props: NodeProps) => (
  <Row size={[SIDE_WIDTH - 12, 146]} {...props}>
    <AwardCell name="cost" side={58} at={[-138, 36]} />
    <Text name="desc" fontSize={22} anchor={LEFT} at={[-98, 36]} />
  </Row>
);
/**
 * Centres of the two reward rows, used by CostRow and Pool alike. Rows 146 high at 76 and -76
 * leave 6 between them and fill 298 of the 312 of the paper behind.
 */
const COST_ROWS: readonly Pair[] = [
  [0, 76],
  [0, -76],
];

/**
 * The scrolling awards of one row, 34 below that row's centre: y is 42 for the first and -110 for
 * the second. It is not a child of the row, since the pools slide in on their own, so it lines up
 * only while pages and pools stand at the same point.
 */
const Pool = ({ index, onRow }: { index: number; onRow: 'listCallAPool' | 'listCallBPool' }) => (
  <node name={`pool${index}`} at={[0, COST_ROWS[index][1] - 34]}>
    <list
      name="scrollViewList"
      direction="horizontal"
      size={[SIDE_WIDTH - 34, 64]}
      gap={4}
      row={<AwardCell side={60} />}
      render={call(MainView, onRow)}
    />
  </node>
);

/**
 * The string props name nodes of this tree, nested ones too, such as areas inside map. The
 * children of pages follow the order of the tabs, task then cost. Under luoyang the group at index
 * more holds more + 1 flags, centred by flag - more / 2: the third has them at -40, 0 and 40. The
 * bubble's anchor of -0.2 lifts it above its point, with its middle 0.7 * 44, about 31, higher,
 * which is where its text goes. The mask covers the view except for the close button, which comes
 * after it.
 */
export default (
  <blocker name="campMarch" spriteFrame={`${march}/look/backdrop`} size={BACKDROP_SIZE}>
    <MainView
      mapNode="areas"
      rankNode="campRank"
      poolNode="poolList"
      myInfoNode="own"
      assetsA="heldA"
      assetsB="heldB"
      centerCityFlag="luoyang"
      buffPre={<BuffMarker />}
      curDesc="present"
      actTagList="tagList"
      tagView="pages"
      tagSps={TAB_TITLES}
      bufferIcon="buffIcon"
      bufferDescBox="buffBox"
      bufferDesc="buffText"
      awardPool="pools"
      buffDescNode="bubble"
      maskNode="mask"
    />
    <Icon name="title" picture={`${march}/look/title`} size={[330, 74]} at={[-400, 280]} />
    <Toast name="own" size={[390, 52]} at={[10, 282]}>
      <node name="camp" at={[-150, 0]}>
        <Icon name="flag" side={48} />
        <Text name="my_camp" fontSize={26} outline="#fff6dc" outlineWidth={3} at={[70, 0]} />
      </node>
      <node name="score">
        <Outlined text="我的功劳" fontSize={20} at={[46, 0]} />
        <Outlined name="my_score" fontSize={24} color="#ffe680" size={[92, 32]} at={[140, 0]} />
      </node>
    </Toast>
    <SquareButton
      name="gift"
      icon={`${march}/look/token`}
      side={64}
      at={[296, 280]}
      onClick={press(MarchButton.gift)}
    />
    <SquareButton name="rank" icon="theme/rank-1" side={64} at={[370, 280]} onClick={press(MarchButton.rank)} />
    <SignButton sign="help" side={64} at={[444, 280]} onClick={press(MarchButton.rule)} />
    <node name="campRank" at={[MAP_AT[0], 226]}>
      {range(0, 3).map(index => (
        <RankPlace index={index} />
      ))}
    </node>
    <sprite name="map" spriteFrame={`${march}/map`} at={MAP_AT}>
      <node name="river">
        <Animation clips={[SAIL]} playOnLoad />
        {BOATS.map((at, index) => (
          <node name={`reach${index}`} at={at}>
            <sprite name="boat" spriteFrame={`${march}/boat`} scale={0.8} />
          </node>
        ))}
      </node>
      <sprite spriteFrame={`${march}/capital`} scale={0.8} at={[0, 8]} />
      <Icon picture="fish/Season/season_6/image/citys/ly" size={[84, 30]} at={[0, -52]} />
      <node name="areas">
        {ROADS.map((road, index) => (
          <Area road={road} index={index} />
        ))}
      </node>
      <node name="luoyang" at={[0, 20]}>
        {['one', 'two', 'three', 'four'].map((name, more) => (
          <node name={name} active={false}>
            {range(0, more).map(flag => (
              <Icon name={`flag${flag}`} side={54} at={[(flag - more / 2) * 40, 40]} />
            ))}
          </node>
        ))}
      </node>
      <Toast name="bubble" size={[190, 44]} anchor={[0.5, -0.2]} active={false}>
        <Outlined text="抵达后可获得增益" fontSize={18} at={[0, 31]} />
      </Toast>
    </sprite>
    <Paper name="present" size={[SIDE_WIDTH, 92]} at={[SIDE_X, 194]}>
      <node name="curPlace">
        <Text text="当前城池" fontSize={18} color={colors.faded} anchor={LEFT} at={[-168, 22]} />
        <Text name="city" fontSize={28} anchor={LEFT} at={[-88, 22]} />
      </node>
      <node name="curProgress">
        <Bar name="progressBarPlus" size={[262, 24]} at={[-38, -18]} />
      </node>
      <Outlined name="progressLab" fontSize={18} outline="#4a2a00" at={[-38, -18]} />
      <button name="buffIcon" size={[72, 72]} at={[138, 2]} onClick={call(MainView, 'clickBufferCb')}>
        <Icon name="icon" side={60} />
      </button>
    </Paper>
    <TitledTabs texts={['城池任务', '进军所得']} size={[181, 50]} at={[SIDE_X, 118]} />
    <Paper size={[SIDE_WIDTH, 312]} at={[SIDE_X, -62]} />
    <node name="pages" at={[SIDE_X, -62]}>
      <list
        name="task"
        size={[SIDE_WIDTH - 8, 300]}
        gap={4}
        row={<TaskRow />}
        render={call(MainView, 'listCallTask')}
      />
      <node name="cost" active={false}>
        {COST_ROWS.map((at, index) => (
          <CostRow name={`row${index}`} at={at} />
        ))}
      </node>
    </node>
    <node name="pools" at={[SIDE_X, -62]}>
      <Animation clips={POOLS} />
      <node name="poolList" at={[900, 0]}>
        <Pool index={0} onRow="listCallAPool" />
        <Pool index={1} onRow="listCallBPool" />
      </node>
    </node>
    <Toast name="buffBox" size={[360, 54]} at={[SIDE_X, 120]} active={false}>
      <Outlined name="buffText" fontSize={20} size={[340, 30]} />
    </Toast>
    <node name="marches" at={[0, -268]}>
      <AwardCell name="heldA" side={76} dark at={[-512, 0]} />
      <TextButton name="march" text="进军" size={[168, 66]} at={[-376, 0]} onClick={go(Order.march)} />
      <TextButton
        name="marchAll"
        text="全军进军"
        tone="gold"
        size={[168, 66]}
        at={[-196, 0]}
        onClick={go(Order.marchAll)}
      />
      <AwardCell name="heldB" side={76} dark at={[24, 0]} />
      <TextButton name="ride" text="急行军" tone="orange" size={[168, 66]} at={[160, 0]} onClick={go(Order.ride)} />
      <TextButton
        name="rideAll"
        text="全军疾驰"
        tone="red"
        size={[168, 66]}
        at={[340, 0]}
        onClick={go(Order.rideAll)}
      />
    </node>
    <node name="mask">
      <blocker size={BACKDROP_SIZE} />
    </node>
    <SignButton sign="close" side={64} at={[520, 280]} onClick={press(MarchButton.close)} />
  </blocker>
);
