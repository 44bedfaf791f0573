/*
 * Assembles the festival's main window: a hall at the back, and over it a panel of the same size
 * that starts hidden and holds the sub-pages. Activity446Main receives the page templates and the
 * names of the nodes it drives, and the tab, rule and back controls lie around them.
 */
import { BACKDROP_SIZE, TextButton } from '@game/assets/theme';
import { Activity446Main, HallButton } from '@game/client/handle/layerScript/Activity/446/Activity446Main';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { HubHead, HubPages, HubTabs, HubTime, HUB_NODES, Purse } from '../kit/parts/frames';
import { cakePage } from './parts/cakePage';
import { hallPage } from './parts/hallPage';
import { look } from './parts/look';
import { passPage } from './parts/passPage';
import { rankPage } from './parts/rankPage';
import { rechargePage } from './parts/rechargePage';
import { giftPage, signPage, taskPage } from './parts/usualPages';

/**
 * The seven pages and the seven tab captions follow the same order, so add or move both together.
 * Tabs and head come after the panel and so stay on top when it opens. The panel's own clock and
 * purse have separate names, actTime2 and held2, to keep them apart from the hall's.
 */
export default (
  <node name="act446MainView">
    <Activity446Main
      {...HUB_NODES}
      subContentPrefabs={[signPage, passPage, taskPage, cakePage, rechargePage, giftPage, rankPage]}
      costAssets="held"
      costAssets2="held2"
      subInfoNode="panel"
      revelryNode="revelry"
      revelryList="goals"
      rpsNode="rps"
      heartAniNode="hearts"
    />
    <DestroyUnLockPopViewList />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <HubTime />
      {hallPage}
      <blocker name="panel" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} active={false}>
        <HubPages look={look} />
        <HubTime name="actTime2" />
        <Purse name="held2" at={[476, 176]} />
        <TextButton
          name="back"
          tone="gold"
          text="返回庆典"
          size={[160, 56]}
          at={[476, 112]}
          onClick={call(Activity446Main, 'onClickBack')}
        />
      </blocker>
      <HubTabs look={look} tabs={['签到有礼', '庆典战令', '每日任务', '叠蛋糕', '连充有礼', '狂欢礼包', '狂欢排行']} />
      <HubHead look={look} onRule={call(Activity446Main, 'clickBtnCb', HallButton.RULE)} />
    </blocker>
  </node>
);
