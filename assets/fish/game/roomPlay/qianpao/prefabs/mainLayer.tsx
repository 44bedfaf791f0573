/*
 * Assembles the cave's main window from five pages, their tabs, a shared rank panel and two red
 * dots. PAGES drives the tabs, the page nodes and the name list handed to QianpaoMainLayer, so a
 * position in it is the index that links them. The first page starts active and the others hidden.
 */
import { BACKDROP_SIZE, CloseButton, colors, Icon, Outlined, RedDot, SignButton, Tab } from '@game/assets/theme';
import { QianPaoTag } from '@game/client/handle/Game/roomPlay/qianpao/QianPaoConfig';
import { QianpaoMainLayer } from '@game/client/handle/Game/roomPlay/qianpao/QianpaoMainLayer';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair } from '@game/engine';
import { BagPage } from '../parts/BagPage';
import { BossPage } from '../parts/BossPage';
import { look } from '../parts/look';
import { RankPanel, TowerRankPage, WeekPage } from '../parts/ranks';
import { TowerPage } from '../parts/TowerPage';

/** The middle of a page beside the rank panel, and of one without it. */
const [NARROW, WIDE] = [-124, 84];

/**
 * Order matters: QianPaoTag values are used as indexes into this order when the red dots are
 * placed. The wide pages reach into the rank panel's area, so the panel has to be hidden while one
 * of them shows.
 */
const PAGES = [
  { tab: '妖窟之战', x: NARROW, content: <BossPage /> },
  { tab: '本周排行', x: NARROW, content: <WeekPage /> },
  { tab: '妖窟福袋', x: WIDE, content: <BagPage /> },
  { tab: '镇妖塔', x: WIDE, content: <TowerPage /> },
  { tab: '镇妖榜', x: WIDE, content: <TowerRankPage /> },
];

/**
 * Tabs stand 78 apart: index 0 lies at y 170 and index 4 at -142. With the offsets -66 and 26, a
 * dot for index 2 lands at (-548, 40), on the tab's upper left.
 */
const tabAt = (index: number, dx = 0, dy = 0): Pair => [-482 + dx, 170 - index * 78 + dy];

/**
 * The dots stay outside "tagList", so its children are just the tabs, and they come later in order
 * to be drawn over them.
 */
export default (
  <blocker name="mainLayer" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <QianpaoMainLayer
      p_tipsLb="tips"
      p_tagList="tagList"
      p_leftNodeAry={PAGES.map((_, index) => `page${index}`)}
      redpoint="bagDot"
      rankRedPoint="rankDot"
      rankPanel="rightNode"
    />
    <Icon name="title" picture={`${look}/look/title`} size={[400, 92]} at={[-352, 268]} />
    <node name="tagList">
      <TagList />
      {PAGES.map(({ tab }, index) => (
        <Tab
          name={`tab${index}`}
          text={tab}
          spriteFrame={`${look}/look/tab`}
          size={[150, 68]}
          at={tabAt(index)}
          onClick={call(TagList, 'clickTag')}
        />
      ))}
    </node>
    <RedDot name="rankDot" at={tabAt(QianPaoTag.WEEK_RANK, -66, 26)} active={false} />
    <RedDot name="bagDot" at={tabAt(QianPaoTag.YAOKU_FUDAI, -66, 26)} active={false} />
    <Outlined
      name="tips"
      text="小提示：攻击一次消耗一个诛邪剑，每日0点重置进度，奖励通过邮件发放"
      fontSize={20}
      color={colors.foam}
      at={[40, -296]}
    />
    <SignButton sign="help" at={[436, 272]} onClick={call(QianpaoMainLayer, 'onClickRule')} />
    <CloseButton at={[520, 272]} onClick={call(QianpaoMainLayer, 'onClickClose')} />
    <RankPanel at={[354, -22]} />
    {PAGES.map(({ x, content }, index) => (
      <node name={`page${index}`} at={[x, 0]} active={index === 0}>
        {content}
      </node>
    ))}
  </blocker>
);
