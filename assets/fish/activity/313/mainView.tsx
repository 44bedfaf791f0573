/*
 * Builds the window around the hunt's pages: backdrop, title, countdown, close button and a bar of
 * tabs along the bottom. One table of tabs supplies both the page prefabs handed to the layer and
 * the buttons in the bar, so a tab and its page share an index. The layer is also told the name of
 * the mask, which lies over the whole window and starts inactive.
 */
import { BACKDROP_SIZE, CloseButton, Digits, Icon, pictureFont, Tab } from '@game/assets/theme';
import { ShanHaiChuMoLayer } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiChuMoLayer';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call } from '@game/engine';
import { HUB_NODES } from '../kit/parts/frames';
import { challengePage } from './parts/challengePage';
import { look, res } from './parts/look';
import { lotteryPage } from './parts/lotteryPage';
import { Dot, Night } from './parts/pieces';
import { practicePage } from './parts/practicePage';
import { rankPage } from './parts/rankPage';
import { treasurePage } from './parts/treasurePage';
import { trialPage } from './parts/trialPage';
import { wishPage } from './parts/wishPage';

const TIME_LEFT = pictureFont({ d: '倒', j: '计', s: '时', t: '天' }, 'gold');
/**
 * One tab of 150 plus the gap of 6 that follows it.
 */
const TAB_PITCH = 156;

/** Each tab's caption, the ending of its red point's key, and its page. */
const TABS = [
  ['试炼', 'Task', trialPage],
  ['修炼', 'XiuLian', practicePage],
  ['除魔', 'ShiLian', challengePage],
  ['宝藏', 'BaoZang', treasurePage],
  ['夺宝', 'DuoBao', lotteryPage],
  ['祈福', 'QiFu', wishPage],
  ['排行', 'Rank', rankPage],
] as const;

/**
 * Wide enough for the seven tabs without scrolling: seven times 150, six gaps of 6 and a padding
 * of 3 at both ends make 1092, the same as seven pitches.
 */
const BAR_SIZE = [TABS.length * TAB_PITCH, 80] as const;

/**
 * The position in the table goes into the tab's node name and its picture path, while the key
 * completes the name of its red point, as in ACT_313:ShanHaiTask. Moving a row therefore calls for
 * moving its glyph in the art table too.
 */
export default (
  <node name="shanHaiChuMo">
    <ShanHaiChuMoLayer {...HUB_NODES} subContentPrefabs={TABS.map(([, , page]) => page)} maskNode="mask" />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon name="title" picture={`${look}/look/title`} size={[400, 84]} at={[-350, 278]} />
      <Night size={[240, 42]} at={[10, 278]}>
        <Digits name="timer" font={TIME_LEFT} text="djs:0t0s" fontSize={24} />
      </Night>
      <CloseButton at={[520, 278]} onClick={call(ShanHaiChuMoLayer, 'clickClose')} />
      <scrollView name="tabBar" direction="horizontal" elastic={false} size={BAR_SIZE} at={[0, -279]}>
        <layout name="content">
          <layout name="tagList" gap={6} padding={[3, 9]}>
            <TagList />
            {TABS.map(([text, key], index) => (
              <Tab
                name={`tab${index}`}
                text={text}
                indent={44}
                spriteFrame={res('tabPlate')}
                disabledSprite={res('tabChosen')}
                size={[TAB_PITCH - 6, 62]}
                onClick={call(TagList, 'clickTag')}
              >
                <sprite spriteFrame={res(`tab${index}`)} at={[-38, 3]} />
                <Dot name={`ACT_313:ShanHai${key}`} at={[62, 24]} />
              </Tab>
            ))}
          </layout>
        </layout>
      </scrollView>
      <node name="pages" />
      <blocker name="mask" size={BACKDROP_SIZE} active={false} />
    </blocker>
  </node>
);
