import { RedDot, Tab } from '@game/assets/theme';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Children } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

const TAB = [150, 48] as const;

/** The bindings of a page with `Halves`. */
export const HALVES = { halves: 'halves', p_redAry: ['halves/tab0/dot', 'halves/tab1/dot'] };

/** A page's head with a tab for each half of its rows. */
export const Halves = ({ texts, children }: { texts: readonly string[]; children?: Children }) => (
  <PageHead look={look}>
    <node name="halves">
      <TagList />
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
