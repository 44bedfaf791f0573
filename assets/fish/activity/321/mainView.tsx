/*
 * Builds the main window of the sea god event: a backdrop with a column of seven tabs, a place for
 * the pages, a time line and a close button. `TABS` drives both the buttons and the list of pages
 * given to `SeaGodRoadMainLayer`, so button and page share an index. Clicks on a tab go to
 * `TagList`, and closing goes to the main layer.
 */
import { BACKDROP_SIZE, CloseButton, Icon, Outlined, RedDot, Tab, Toast } from '@game/assets/theme';
import { SeaGodRoadMainLayer } from '@game/client/handle/layerScript/seaGodRoad/SeaGodRoadMainLayer';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call } from '@game/engine';
import { HUB_NODES } from '../kit/parts/frames';
import { giftPage } from './parts/giftPage';
import { huntingPage } from './parts/huntingPage';
import { look, res } from './parts/look';
import { manualPage } from './parts/manualPage';
import { openManualPage } from './parts/openManualPage';
import { voyagePage } from './parts/voyagePage';

/**
 * Caption and page of each tab, from top to bottom. A page is either a part built in code or the
 * path of a prefab. The index also picks the icon `tab0` to `tab6`, so the glyph list in `art.ts`
 * must keep this order.
 */
const TABS = [
  ['开启手册', openManualPage],
  ['海神手册', manualPage],
  ['海域探宝', huntingPage],
  ['航海任务', voyagePage],
  ['海神许愿', `${look}/prefabs/haishenxuyuan/haishenxuyuan`],
  ['海神赐福', `${look}/prefabs/xingyunfucai/xingyunfucai`],
  ['海神礼包', giftPage],
] as const;

/**
 * Tabs are 62 high and 70 apart, which leaves a gap of 8; the first sits at y 176 and the seventh
 * at -244.
 */
export default (
  <node name="seaGodRoad">
    <SeaGodRoadMainLayer {...HUB_NODES} subContentPrefabs={TABS.map(([, page]) => page)} p_time="timeLine/time" />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon name="title" picture={`${look}/look/title`} size={[380, 80]} at={[-352, 274]} />
      <node name="tagList">
        <TagList />
        {TABS.map(([text], index) => (
          <Tab
            name={`tab${index}`}
            text={text}
            indent={34}
            spriteFrame={res('tabPlate')}
            disabledSprite={res('tabChosen')}
            size={[156, 62]}
            at={[-484, 176 - index * 70]}
            onClick={call(TagList, 'clickTag')}
          >
            <Icon picture={res(`tab${index}`)} side={38} at={[-52, 2]} />
            <RedDot name="red" at={[68, 24]} />
          </Tab>
        ))}
      </node>
      <node name="pages" />
      <Toast name="timeLine" size={[330, 38]} at={[100, 280]}>
        <Outlined name="time" fontSize={20} size={[312, 30]} />
      </Toast>
      <CloseButton at={[520, 280]} onClick={call(SeaGodRoadMainLayer, 'onClickClose')} />
    </blocker>
  </node>
);
