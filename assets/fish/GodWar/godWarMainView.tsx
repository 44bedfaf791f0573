/*
 * Builds the god war's main window: two camp versions of the hall under "view", with the red dots,
 * the help and close buttons and the page container beside them. The pages go to GodWarMainView as
 * prefabs, along with the name of their container, so they hang under neither camp's hall. Pages,
 * tabs and dots are generated from the same list, and their shared index ties them together.
 */
import { Figure, PAGE_SIZE } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, CloseButton, grown, Icon, RedDot, SignButton, Text } from '@game/assets/theme';
import { PrizePool } from '@game/assets/widgets/parts/awards';
import { GodWarMainView } from '@game/client/handle/layerScript/GodWar/GodWarMainView';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair } from '@game/engine';
import { CampViews } from './parts/CampViews';
import { FightPage } from './parts/FightPage';
import type { CampLook } from './parts/look';
import { OfficersPage } from './parts/OfficersPage';
import { RankPage } from './parts/RankPage';
import { AttacksPage, DefencesPage } from './parts/RecordPage';

/**
 * The order matters: the officers at index 2 belong to "tab2" and "dot2". A page added here also
 * gets a tab and a dot, 74 below the previous ones.
 */
const PAGES = [<FightPage />, <RankPage />, <OfficersPage />, <DefencesPage />, <AttacksPage />];
/**
 * Centre of the paper, its frame and the page container alike, so positions inside a page count
 * from the middle of the paper.
 */
const PAGE_AT: Pair = [-16, -50];
/**
 * The tabs run downwards at y 150, 76, 2, -72 and -146. With a height of 64, a step of 74 leaves a
 * gap of 10.
 */
const tabAt = (index: number): Pair => [-484, 150 - index * 74];

/**
 * Rendered once per camp, so names such as "tagList" and "awardPool" exist under both view1 and
 * view2 and need the view in their path.
 */
const Hall = ({ look }: CampLook) => (
  <>
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <node name="tagList">
      <TagList />
      {PAGES.map((_, index) => (
        <button
          name={`tab${index}`}
          spriteFrame={`${look}/look/tab`}
          disabledSprite="theme/tab-side-chosen"
          size={[150, 64]}
          at={tabAt(index)}
          onClick={call(TagList, 'clickTag')}
        >
          <Text name="name" fontSize={26} size={[134, 44]} />
        </button>
      ))}
    </node>
    <Figure look={look} at={[476, -134]} scale={0.8} />
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(PAGE_SIZE, 34)} at={PAGE_AT} />
    <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PAGE_SIZE} at={PAGE_AT} />
    <Icon name="title" picture={`${look}/look/title`} size={[430, 92]} at={[-250, 262]} />
    <node name="Jackpot" at={[190, 256]}>
      <sprite spriteFrame={`${look}/row`} size={[412, 62]} />
      <Icon picture="theme/coin" side={52} at={[-178, 0]} />
      <PrizePool name="awardPool" digits={10} height={42} at={[22, 0]} />
    </node>
  </>
);

/**
 * The dots stand outside the camp views and so serve both. They take their place from tabAt, which
 * puts "dot0" at [-548, 176], near the tab's upper left corner.
 */
export default (
  <node name="godWarMainView">
    <GodWarMainView tagList="view/view1/tagList" subContentContainer="pages" subContentPrefabs={PAGES} />
    <node name="view">
      <CampViews view={Hall} />
    </node>
    <node name="rps">
      {PAGES.map((_, index) => (
        <RedDot name={`dot${index}`} at={[tabAt(index)[0] - 64, tabAt(index)[1] + 26]} active={false} />
      ))}
    </node>
    <SignButton sign="help" at={[442, 266]} onClick={call(GodWarMainView, 'clickRule')} />
    <CloseButton at={[522, 266]} onClick={call(GodWarMainView, 'onClickClose')} />
    <node name="pages" at={PAGE_AT} />
  </node>
);
