/*
 * Builds the full-screen frame of a play: a column of tabs on the left, an empty "pages" node over
 * the paper, and the title, help and close buttons above. `TagList` is mounted here and gets the
 * taps on the tabs, while the rule's handler comes from the caller. A tab and its red dot are tied
 * only by their index, since the dots lie in a node of their own.
 */
import { Figure, type Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, CloseButton, grown, Icon, RedDot, SignButton, Tab } from '@game/assets/theme';
import { ActivityMsgBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Children, type HandlerCall, type Pair } from '@game/engine';

/** The room that a page has. Its origin is in the middle. */
export const WIDE_PAGE: Pair = [956, 536];

/**
 * The middle of the page, shared by the frame, the paper and "pages" so that they stay aligned.
 * With `WIDE_PAGE` the paper reaches from x -404 to 552, which leaves 11 between it and the tabs,
 * whose right edge is at -415.
 */
const PAGE_AT: Pair = [74, -42];
const TAB_X = -490;
/**
 * Tabs are 62 high and 72 apart: 190, 118, 46 and so on. A sixth would be at -170, almost on the
 * middle of the figure at -190.
 */
const yOf = (tab: number) => 190 - tab * 72;

interface WideHubProps extends Looks {
  /**
   * The order matters: the index becomes part of the names "tab0" and "dot0" and sets the height
   * of both.
   */
  tabs: readonly string[];
  onRule: HandlerCall;
  /** What lies over the pages. */
  children?: Children;
}

/** A whole screen for a play whose pages are scenes, with the nodes of a `HubFrame`. */
export const WideHub = ({ look, tabs, onRule, children }: WideHubProps) => (
  <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <node name="tagList">
      <TagList />
      {tabs.map((text, index) => (
        <Tab
          name={`tab${index}`}
          text={text}
          spriteFrame={`${look}/look/tab`}
          size={[150, 62]}
          at={[TAB_X, yOf(index)]}
          onClick={call(TagList, 'clickTag')}
        />
      ))}
    </node>
    <Figure look={look} at={[TAB_X, -190]} scale={0.6} />
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(WIDE_PAGE, 30)} at={PAGE_AT} />
    <sprite name="paper" spriteFrame={`${look}/look/paper`} size={WIDE_PAGE} at={PAGE_AT} />
    <node name="pages" at={PAGE_AT} />
    <node name="rps">
      {tabs.map((_, index) => (
        <RedDot name={`dot${index}`} at={[TAB_X - 62, yOf(index) + 20]} active={false} />
      ))}
    </node>
    <Icon name="title" picture={`${look}/look/title`} size={[360, 76]} at={[-340, 276]} />
    <SignButton sign="help" at={[430, 276]} onClick={onRule} />
    <CloseButton at={[514, 276]} onClick={call(ActivityMsgBaseLayerComponent, 'onClickClose')} />
    {children}
  </blocker>
);
