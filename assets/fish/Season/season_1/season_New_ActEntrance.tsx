/*
 * Lays out the season's hub screen: tabs in a column at the left, a framed sheet with the empty
 * `pages` node over it, and the title and close button along the top. SeasonActEntrance receives
 * the hub's node names together with the path of each tab's red dot. A press on a tab goes to
 * TagList, while the close button goes back to SeasonActEntrance.
 */
import { BACKDROP_SIZE, CloseButton, grown, Icon, RedDot, Tab } from '@game/assets/theme';
import { Figure, HUB_NODES, PAGE_SIZE } from '@game/assets/fish/activity/kit/parts/frames';
import { SeasonActEntrance } from '@game/client/handle/Season/season_1/SeasonActEntrance';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair } from '@game/engine';
import { look } from '../public/parts/look';
import { SeasonAssets } from '../public/parts/SeasonAssets';

/**
 * A tab's position here gives its node name and its red dot's path, so the third is `tab2` and
 * `tab2/rp`. An entry put in the middle renumbers those after it. The first six start visible, the
 * last three hidden.
 */
const TABS = [
  '赛季战令',
  '赛季排行',
  '兑换商城',
  '赛季礼包',
  '赛季挑战',
  '三国奇遇',
  '功勋争霸',
  '三国乱斗',
  '望梅止渴',
];
const TAB_SIZE: Pair = [156, 56];
/**
 * Shared by frame, paper and pages, which keeps them centred on one another.
 */
const PAGE_AT: Pair = [-16, -50];

export default (
  <node name="season_New_ActEntrance">
    <SeasonDress />
    <SeasonActEntrance {...HUB_NODES} actRedPointArray={TABS.map((_, index) => `tab${index}/rp`)} />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <layout name="tagList" type="column" gap={6} anchor={[0.5, 1]} at={[-484, 196]}>
        <TagList />
        {TABS.map((text, index) => (
          <Tab
            name={`tab${index}`}
            text={text}
            spriteFrame={`${look}/look/tab`}
            size={TAB_SIZE}
            active={index < 6}
            onClick={call(TagList, 'clickTag')}
          >
            <RedDot name="rp" at={[14 - TAB_SIZE[0] / 2, TAB_SIZE[1] / 2 - 8]} active={false} />
          </Tab>
        ))}
      </layout>
      <Figure look={look} at={[476, -134]} scale={0.72} />
      <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(PAGE_SIZE, 34)} at={PAGE_AT} />
      <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PAGE_SIZE} at={PAGE_AT} />
      <node name="pages" at={PAGE_AT} />
      <Icon name="title" picture={`${look}/look/title`} size={[380, 84]} at={[-370, 262]} />
      <SeasonAssets at={[-176, 266]} />
      <CloseButton at={[526, 270]} onClick={call(SeasonActEntrance, 'onClickClose')} />
    </blocker>
  </node>
);
