/*
 * Lays out the carp event: a koi in a pool, a progress bar with five reward boxes, side tabs and a
 * help button. MainView is told the names of the hub, the task dot and the award panel. A
 * still-swimming fish is shown at rest, and a second, hidden group with the clips stands at the
 * same place for the charge and the leap. Sizes and heights used in several places are constants,
 * so that bar and boxes, or clip and sprites, move together.
 */
import {
  BACKDROP_SIZE,
  Bar,
  CloseButton,
  Icon,
  LEFT,
  Outlined,
  RedDot,
  Tab,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { AwardPopOver } from '@game/assets/widgets/parts/awards';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { CarpJumpDoorMainView as MainView } from '@game/client/handle/layerScript/Activity/343/CarpJumpDoorMainView';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { ActivityMsgBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Clip, ease, type Pair, Skeleton, SwimMesh } from '@game/engine';
import { look } from './parts/look';

/**
 * The keys become node names and the values the tab texts, in order from top to bottom. The key
 * "main" also picks the click handler and "task" gets the red dot, so these two cannot be renamed
 * alone.
 */
const TABS = { main: '跃龙门', award: '奖励', task: '任务', rank: '排行', rule: '规则' };
const TAB: Pair = [150, 62];

/**
 * The width also places the boxes, so they follow when it changes.
 */
const BAR: Pair = [640, 30];
/** How far along the bar each box stands. */
const BOXES = [10, 30, 50, 70, 100];

/**
 * Used by both the resting fish and the animated group, so swapping one for the other does not
 * shift the koi.
 */
const POOL: Pair = [0, -70];
/**
 * Height of the leap, counted from POOL: in the hub it lies at -70 + 226 = 156. The halo and the
 * dragon stand there too, so the dragon appears where the koi vanishes.
 */
const TOP = 226;

/**
 * Keys under nodes name the children of the carp node. In xuli the koi hops to 104 and is back at
 * 0 by 1.5 s; the splash shows as it leaves and again as it lands, and its scale shrinks while its
 * opacity is 0, so that is not seen. It ends at height and angle 0, where fei starts. In fei the
 * koi reaches TOP at 1.7 s and fades out by 1.8 s, just as the dragon becomes fully visible; halo
 * and dragon fade to 0 by the end.
 */
const CLIPS: Clip[] = [
  {
    name: 'xuli',
    seconds: 2,
    events: [[0, 'playEffect', `${look}/gather`]],
    nodes: {
      koi: {
        y: [
          [0, 0],
          [0.5, -22, ease.quadOut],
          [1, 104, ease.quadOut],
          [1.5, 0, ease.quadIn],
          [2, 0],
        ],
        angle: [
          [0, 0],
          [0.5, -8],
          [0.75, 48],
          [1.25, -40],
          [1.6, 0],
          [2, 0],
        ],
      },
      splash: {
        scale: [
          [0.45, 0.3],
          [0.8, 1],
          [1.4, 0.5],
          [1.8, 1.15],
        ],
        opacity: [
          [0.45, 0],
          [0.55, 255],
          [1.1, 0],
          [1.4, 0],
          [1.5, 255],
          [2, 0],
        ],
      },
    },
  },
  {
    name: 'fei',
    seconds: 4,
    events: [[0, 'playEffect', `${look}/leap`]],
    nodes: {
      koi: {
        y: [
          [0, 0],
          [0.6, -30, ease.quadOut],
          [1.7, TOP, ease.quadOut],
        ],
        angle: [
          [0, 0],
          [0.6, -10],
          [0.9, 76],
          [1.7, 40],
        ],
        scale: [
          [0, 1],
          [1.4, 1],
          [1.8, 0.5],
        ],
        opacity: [
          [1.5, 255],
          [1.8, 0],
        ],
      },
      splash: {
        scale: [
          [0.55, 0.3],
          [1, 1.5],
        ],
        opacity: [
          [0.55, 0],
          [0.65, 255],
          [1.3, 0],
        ],
      },
      halo: {
        scale: [
          [1.5, 0.2],
          [2.1, 1.6, ease.backOut],
          [4, 1.9],
        ],
        opacity: [
          [1.5, 0],
          [1.8, 255],
          [3.4, 255],
          [4, 0],
        ],
        angle: [
          [1.5, 0],
          [4, 120],
        ],
      },
      dragon: {
        scale: [
          [1.6, 0.2],
          [2.2, 1.15, ease.backOut],
          [4, 1.25],
        ],
        opacity: [
          [1.6, 0],
          [1.8, 255],
          [3.5, 255],
          [4, 0],
        ],
        y: [
          [1.6, TOP - 20],
          [2.8, TOP + 14, ease.sineInOut],
          [4, TOP - 4, ease.sineInOut],
        ],
      },
    },
  },
];

/**
 * The clips move a wrapper node named koi, so the swimming of the mesh goes on inside whatever
 * motion they add.
 */
const Koi = () => (
  <node size={[216, 141]}>
    <SwimMesh spriteFrame={`${look}/koi`} rate={0.9} sway={0.08} />
  </node>
);

/**
 * Tabs are 62 high at steps of 72, running from 160 down to -128. Only the main tab calls
 * clickTag; the other four call clickTagUnInteractable.
 */
const tabs = (
  <node name="tagList">
    <TagList />
    {Object.entries(TABS).map(([name, text], index) => (
      <Tab
        name={name}
        text={text}
        spriteFrame={`${look}/look/tab`}
        size={TAB}
        at={[-484, 160 - index * 72]}
        onClick={call(TagList, name === 'main' ? 'clickTag' : 'clickTagUnInteractable')}
      >
        {name === 'task' && <RedDot name="redpoint" at={[-62, 22]} active={false} />}
      </Tab>
    ))}
  </node>
);

/**
 * The position is measured from the middle of the bar: 10 percent gives 640 * (0.1 - 0.5) = -256
 * and 100 percent gives 320, the right end. This holds because the parent of the boxes has the
 * same x as the bar, -40. Pictures are numbered from 1, hence index + 1. The light and the tick
 * start hidden.
 */
const Box = ({ percent, index }: { percent: number; index: number }) => (
  <node name={`box${index}`} at={[BAR[0] * (percent / 100 - 0.5), 0]}>
    <TurningLight name="LightAnimation" side={130} active={false} />
    <button name="icon" size={[84, 80]} onClick={call(MainView, 'clickBoxCb')}>
      <Icon picture={`${look}/box/${index + 1}`} side={80} />
    </button>
    <Icon name="ylq" picture="theme/tick" side={48} at={[16, -8]} active={false} />
    <Outlined text={`${percent}%`} fontSize={20} at={[0, -58]} />
  </node>
);

/**
 * Halo, splash and dragon start at opacity 0 because xuli has no track for the halo or the dragon,
 * which must stay unseen during it. The help and leap buttons share one place and one callback,
 * and only the help button starts active. The mask comes last, after the close button, so once
 * active it covers that button as well.
 */
export default (
  <node name="CarpJumpDoorMainView">
    <MainView subContentContainer="hub" taskDot="redpoint" awardPanel="awardShowPanel" />
    <DestroyUnLockPopViewList />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <node name="fish" at={POOL}>
        <Koi />
      </node>
      <node name="carp" at={POOL} active={false}>
        <Skeleton clips={CLIPS} />
        <ClipSound />
        <sprite name="halo" spriteFrame="theme/rays" color="#ffe06a" at={[0, TOP]} size={[420, 420]} opacity={0} />
        <node name="koi">
          <Koi />
        </node>
        <sprite name="splash" spriteFrame={`${look}/splash`} at={[0, -34]} opacity={0} />
        <sprite name="dragon" spriteFrame={`${look}/dragon`} at={[0, TOP]} opacity={0} />
      </node>
      <Icon name="title" picture={`${look}/look/title`} size={[430, 92]} at={[-340, 262]} />
      <Toast size={[330, 40]} at={[270, 282]}>
        <layout gap={4}>
          <Outlined text="活动时间:" fontSize={20} />
          <Outlined name="activityTime" fontSize={20} />
        </layout>
      </Toast>
      {tabs}
      <Bar name="myProgress" tone="gold" dark size={BAR} at={[-40, -216]} />
      <node name="boxs" at={[-40, -206]}>
        {BOXES.map((percent, index) => (
          <Box percent={percent} index={index} />
        ))}
      </node>
      <Outlined text="(进度奖励只可领取-次,领取之后进行助力仍可获得随机助力奖励)" fontSize={20} at={[-40, -298]} />
      <sprite spriteFrame="theme/pill" size={[170, 42]} at={[440, -112]}>
        <Icon picture={`${look}/look/token`} side={52} at={[-66, 0]} />
        <Outlined name="myCarp" fontSize={24} anchor={LEFT} at={[-32, 1]} />
      </sprite>
      <node name="btns" at={[440, -186]}>
        <TextButton name="oneKeyHelp" text="助力鲤鱼" size={[210, 82]} onClick={call(MainView, 'clickOneKeyCb')} />
        <TextButton
          name="yuelongmen"
          tone="gold"
          text="跃龙门"
          size={[210, 82]}
          active={false}
          onClick={call(MainView, 'clickOneKeyCb')}
        />
      </node>
      <Outlined name="howMany" text="(每10个锦鲤可助力1次)" fontSize={20} at={[440, -246]} />
      <AwardPopOver name="awardShowPanel" type="column" at={[0, -112]}>
        <node name="arrow" size={[0, 0]}>
          <sprite spriteFrame={`${look}/arrow`} at={[0, -22]} />
        </node>
      </AwardPopOver>
    </blocker>
    <CloseButton at={[520, 272]} onClick={call(ActivityMsgBaseLayerComponent, 'onClickClose')} />
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
  </node>
);
