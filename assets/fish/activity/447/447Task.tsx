/*
 * Lays out the event's tasks: a column of tabs on the left, the list of tasks on a paper in the
 * middle, and two fish to leaf through on the right. Pressing a tab goes to TagList, pressing a
 * lock to Activity447Task, and the rows come through ListPage's listCall. Tabs, locks and red dots
 * are three separate sets of nodes that share tabAt, so they stay aligned only while all of them
 * use it.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  Glow,
  grown,
  Icon,
  Outlined,
  RedDot,
  SignButton,
  Tab,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { TaskRow } from '@game/assets/widgets/parts/taskRows';
import { Activity447Task } from '@game/client/handle/layerScript/Activity/447/Activity447Task';
import { ListPage } from '@game/client/handle/layerScript/Activity/kit/ListPage';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair } from '@game/engine';
import { look, PLAY_NAMES } from './parts/look';

/**
 * Counted from 1, since the pictures in art.ts are numbered so: the first play has normal1,
 * chosen1, tab1 and dot1.
 */
const GROUPS = PLAY_NAMES.map((_, index) => index + 1);
/**
 * A lock has the same size as its tab, so while shown it covers the whole tab and takes the press.
 */
const TAB: Pair = [156, 60];
/**
 * Tabs run downwards: index 0 is at y 186, index 2 at 50. The step of 68 leaves a gap of 8 between
 * tabs 60 high.
 */
const tabAt = (index: number): Pair => [-480, 186 - index * 68];
/**
 * The list is cut from this size, 608 by 468, and its rows are 600 wide, so both stay within the
 * paper.
 */
const PAPER: Pair = [620, 484];
/**
 * Puts the paper's left edge at -396, just right of the tabs, which end at -402.
 */
const PAPER_AT: Pair = [-86, -42];
/**
 * The middle of the right column, shared by the carousel and the button below it.
 */
const STAGE_X = 398;

/** The event's two fish, of which one is in sight. */
const Carousel = () => (
  <node name="carousel" at={[STAGE_X, -10]}>
    <mask name="window" size={[296, 380]} radius={20}>
      <node at={[0, -20]}>
        <node name="fish1" at={[0, 33]}>
          <Glow color="#ffd070" size={[300, 300]} />
          <node name="beast" scale={0.8} at={[0, -20]} />
        </node>
        <node name="fish2" at={[296, 33]}>
          <sprite name="dragon" spriteFrame={`${look}/look/figure`} scale={0.9} />
        </node>
      </node>
    </mask>
    <SignButton sign="left" side={48} at={[-126, -170]} onClick={call(Activity447Task, 'onClickLeft')} />
    <Toast size={[170, 44]} at={[0, -170]}>
      <Outlined name="fishName" text="年兽" fontSize={26} color="#ffe9a0" />
    </Toast>
    <SignButton sign="right" side={48} at={[126, -170]} onClick={call(Activity447Task, 'onClickRight')} />
  </node>
);

/**
 * The locks all bear one name, so only their order tells which tab they belong to. The dots come
 * after tabs and locks so as to lie over both, and are direct children of the root, where p_rpAry
 * names them. In the carousel, fish2 waits at x 296, the very width of the mask, and so begins out
 * of sight.
 */
export default (
  <node name="447Task">
    <Activity447Task
      p_list="list"
      p_tagList="tabs"
      p_rpAry={GROUPS.map(group => `dot${group}`)}
      p_lockNodeAry="locks"
      p_lb="reset"
      p_fish1Node="fish1"
      p_fishNode2="fish2"
      p_name="fishName"
    />
    <blocker name="ground" spriteFrame={`${look}/street`} size={BACKDROP_SIZE} />
    <node name="tabs">
      <TagList
        hasIcon
        iconNormalSpriteFrame={GROUPS.map(group => `${look}/task/normal${group}`)}
        iconDisabledSpriteFrame={GROUPS.map(group => `${look}/task/chosen${group}`)}
      />
      {GROUPS.map((group, index) => (
        <Tab
          name={`tab${group}`}
          spriteFrame={`${look}/look/tab`}
          size={TAB}
          at={tabAt(index)}
          onClick={call(TagList, 'clickTag')}
        >
          <sprite name="icon" />
        </Tab>
      ))}
    </node>
    <node name="locks">
      {GROUPS.map((_, index) => (
        <button name="lock" size={TAB} at={tabAt(index)} active={false} onClick={call(Activity447Task, 'onClickLock')}>
          <Icon picture="theme/lock" side={36} at={[-50, 0]} />
        </button>
      ))}
    </node>
    {GROUPS.map((group, index) => (
      <RedDot name={`dot${group}`} at={[tabAt(index)[0] - 64, tabAt(index)[1] + 20]} active={false} />
    ))}
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(PAPER, 34)} at={PAPER_AT} />
    <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PAPER} at={PAPER_AT} />
    <list
      name="list"
      size={[PAPER[0] - 12, PAPER[1] - 16]}
      at={PAPER_AT}
      gap={6}
      row={<TaskRow width={PAPER[0] - 20} awards={2} />}
      render={call(ListPage<unknown, unknown>, 'listCall')}
    />
    <Carousel />
    <TextButton
      name="more"
      tone="gold"
      text="新春礼包"
      at={[STAGE_X, -248]}
      onClick={call(Activity447Task, 'onMore')}
    />
    <Icon name="title" picture={`${look}/chores`} size={[380, 84]} at={[-330, 266]} />
    <Toast size={[360, 40]} at={[120, 268]}>
      <Outlined name="reset" fontSize={20} size={[340, 30]} />
    </Toast>
    <CloseButton at={[520, 272]} onClick={call(Activity447Task, 'onClose')} />
  </node>
);
