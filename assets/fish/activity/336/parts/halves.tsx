/*
 * Builds a page head with one tab per text and puts the page's own extras after them; TagList
 * takes the taps, and HalfTabs is given the red dots by path.
 */
import { RedDot, Tab } from '@game/assets/theme';
import { HalfTabs } from '@game/client/handle/layerScript/Activity/336/HalfTabs';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Children } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Tabs stand 158 apart, 8 more than their width, at x -230 and -72. The dot paths name tab0 and
 * tab1, so callers pass two texts.
 */
const TAB = [150, 48] as const;

/** A page's head with a tab for each half of its rows. */
export const Halves = ({ texts, children }: { texts: readonly string[]; children?: Children }) => (
  <PageHead look={look}>
    <node name="halves">
      <TagList />
      <HalfTabs p_redAry={['tab0/dot', 'tab1/dot']} />
      {texts.map((text, index) => (
        <Tab
          name={`tab${index}`}
          kind="top"
          ownInk
          text={text}
          spriteFrame={`${look}/look/tab`}
          disabledSprite={`${look}/half`}
          size={TAB}
          at={[index * 158 - 230, 2]}
          onClick={call(TagList, 'clickTag')}
        >
          <RedDot name="dot" at={[64, 16]} active={false} />
        </Tab>
      ))}
    </node>
    {children}
  </PageHead>
);
