/*
 * Assembles the hub of an exchange bazaar for any of four editions that share one layout. The
 * edition's number picks its scripts, its two goods and its line of text from a table, and also
 * forms the path of its pictures. Four pages are built from these and handed to the hub's script,
 * while a frame supplies the tabs, red dots and rule button. Edition 413 differs in that its tab
 * names are pictures instead of text.
 */
import { buttonSizes, Icon, LEFT, Outlined, TextButton } from '@game/assets/theme';
import * as melon from '@game/client/handle/layerScript/Activity/401/pages';
import * as banana from '@game/client/handle/layerScript/Activity/406/pages';
import * as snow from '@game/client/handle/layerScript/Activity/411/pages';
import * as peach from '@game/client/handle/layerScript/Activity/413/pages';
import { BazaarDesc } from '@game/client/handle/layerScript/Activity/bazaar/BazaarDesc';
import { PACK_OF_SLOT } from '@game/client/handle/layerScript/Activity/bazaar/BazaarGift';
import { BazaarHub } from '@game/client/handle/layerScript/Activity/bazaar/BazaarHub';
import { redTypesOf } from '@game/client/handle/layerScript/Activity/bazaar/Edition';
import type { EnergyType } from '@game/common/data/energyPlays';
import { props } from '@game/common/props/bazaars';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { BarterList } from '../../kit/parts/exchange';
import { HUB_NODES, HubFrame, PageHead, PageScene } from '../../kit/parts/frames';
import { PackSlots } from '../../kit/parts/packs';
import { TaskList } from '../../kit/parts/tasks';
import { BAZAAR_TABS, SPRING } from '../tabs';

/**
 * Looked up by `EnergyType`, so a further type needs an entry here. The order in `goods` matters:
 * the first is the common one, and the second is described as rarer and lies in front on the
 * stall.
 */
const EDITIONS = {
  401: {
    Hub: melon.Activity_401_MainView,
    Desc: melon.Activity_401_desc,
    Market: melon.Activity_401_bazaar,
    Task: melon.Activity_401_task,
    Gift: melon.Activity_401_gift,
    goods: [props.MELON, props.MELON_JUICE],
    treat: '请仓鼠吃西瓜，瓜皮砸晕鱼群',
  },
  406: {
    Hub: banana.Activity_406_MainView,
    Desc: banana.Activity_406_desc,
    Market: banana.Activity_406_bazaar,
    Task: banana.Activity_406_task,
    Gift: banana.Activity_406_gift,
    goods: [props.BANANA, props.COCONUT],
    treat: '请金猴吃香蕉，蕉皮滑倒鱼群',
  },
  411: {
    Hub: snow.Activity_411_MainView,
    Desc: snow.Activity_411_desc,
    Market: snow.Activity_411_bazaar,
    Task: snow.Activity_411_task,
    Gift: snow.Activity_411_gift,
    goods: [props.SNOWBALL, props.CARROT],
    treat: '请雪怪吃刨冰，鱼群变成雪人',
  },
  413: {
    Hub: peach.Activity_413_MainView,
    Desc: peach.Activity_413_desc,
    Market: peach.Activity_413_bazaar,
    Task: peach.Activity_413_task,
    Gift: peach.Activity_413_gift,
    goods: [props.PEACH, props.BLOSSOM],
    treat: '请桃仙子品尝仙桃，赢取幸运豆',
  },
};

/** What lies on the stall: the rare ones in front. */
const HEAP = [
  { good: 0, side: 150, at: [-70, 56], angle: 14 },
  { good: 0, side: 150, at: [72, 60], angle: -12 },
  { good: 0, side: 176, at: [0, -6], angle: 4 },
  { good: 1, side: 120, at: [-104, -62], angle: 10 },
  { good: 1, side: 120, at: [104, -62], angle: -10 },
] as const;

/**
 * The plain pictures come first, then the chosen ones, in one flat list; whoever reads it has to
 * count on that order.
 */
const titles = ['plain', 'chosen'].flatMap(look => range(0, 3).map(tab => `${SPRING}/tabs/${look}${tab}`));

/**
 * The first page: the stall heaped with goods on the left, three lines of guidance and the action
 * buttons on the right.
 */
function descPage(type: EnergyType) {
  const { Desc, goods, treat } = EDITIONS[type];
  const look = `fish/activity/${type}`;
  // The first two steps take name and icon from the edition's goods, so they follow a change of
  // props. The third shows no prop, and has its own icon and the edition's text.
  const steps = [
    { text: `在活动渔场捕鱼，收集${goods[0].fullname}`, icon: goods[0].displayid },
    { text: `${goods[1].fullname}更珍贵，一起去集市兑换`, icon: goods[1].displayid },
    { text: treat, icon: '-1' },
  ];
  // The heap is painted after the stall, in list order. The bands stand at y = 148, 52 and -44.
  // `open` and `goto` share one place and both start inactive, so just one should be switched on
  // at a time.
  return (
    <node name="desc">
      <Desc state="state" />
      <PageScene picture={`${look}/look/backdrop`} />
      <node at={[-220, 10]} scale={0.86}>
        <sprite spriteFrame={`${look}/stall`} at={[0, -10]} />
        {HEAP.map(({ good, ...place }) => (
          <Icon picture={`fish/bag/icon/${goods[good].displayid}`} {...place} />
        ))}
      </node>
      {steps.map(({ text, icon }, index) => (
        <sprite spriteFrame={`${look}/look/band`} size={[430, 78]} at={[144, 148 - index * 96]}>
          <Icon picture={`fish/bag/icon/${icon}`} side={70} at={[-168, 4]} />
          <Outlined text={text} fontSize={24} anchor={LEFT} size={[322, 34]} at={[-122, 2]} />
        </sprite>
      ))}
      <node name="state" at={[144, -164]}>
        <TextButton
          name="open"
          text="开启活动"
          size={buttonSizes.large}
          active={false}
          onClick={call(BazaarDesc, 'clickOpenActivity')}
        />
        <TextButton
          name="goto"
          tone="gold"
          text="前往活动渔场"
          size={buttonSizes.large}
          active={false}
          onClick={call(BazaarDesc, 'clickGoTo')}
        />
      </node>
    </node>
  );
}

/**
 * The order of the pages has to agree with `BAZAAR_TABS`, since tabs and pages are separate lists.
 */
function pagesOf(type: EnergyType) {
  const { Market, Task, Gift } = EDITIONS[type];
  const look = `fish/activity/${type}`;
  // `list` and `gifts` are not named here; they have to exist inside the list and slot parts
  // placed beside the scripts. A page's script comes before its visible parts.
  return [
    descPage(type),
    <node name="bazaar">
      <Market p_list="list" />
      <PageHead look={look} text="用渔场的收获，换取心仪的奖励" />
      <BarterList counts="已兑/上限" doneText="不可兑换" />
    </node>,
    <node name="task">
      <Task p_list="list" />
      <PageHead look={look} text="悬赏任务每日0点重置" />
      <TaskList />
    </node>,
    <node name="gift">
      <Gift gifts="gifts" />
      <PageHead look={look} text="整篮整筐，活动期间限量供应" />
      <PackSlots look={look} limitCaption="剩余次数" chests={PACK_OF_SLOT} marksSoldOut />
    </node>,
  ];
}

/** The hub of an exchange bazaar. */
export function bazaar(type: EnergyType) {
  // This is the same class that the spring branch below names directly; it is named there because
  // `titles` goes to that class alone.
  const { Hub } = EDITIONS[type];
  // Given alike to both branches below, so a node added for the hubs belongs here.
  const bindings = { ...HUB_NODES, subContentPrefabs: pagesOf(type), actTime: 'actTime' };
  // Switches two things that go together: the hub gets the list of title pictures, and the tabs
  // get an empty `title` sprite to show them in.
  const isSpring = type === 413;
  return (
    <node name="bazaarHub">
      {isSpring ? <peach.Activity_413_MainView {...bindings} titles={titles} /> : <Hub {...bindings} />}
      <HubFrame
        look={`fish/activity/${type}`}
        tabs={BAZAAR_TABS}
        inTab={isSpring ? () => <sprite name="title" /> : undefined}
        dotKeys={redTypesOf(type)}
        onRule={call(BazaarHub, 'clickRuleCb')}
      />
    </node>
  );
}
