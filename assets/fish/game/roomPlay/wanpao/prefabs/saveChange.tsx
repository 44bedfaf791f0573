/*
 * Assembles the new skin's main panel from the shared hub frame and the five pages. SaveChange
 * gets the frame's node names from HUB_NODES, and TABS, `subContentPrefabs` and `dotKeys` must
 * keep the same order.
 */
import { HUB_NODES, HubFrame } from '@game/assets/fish/activity/kit/parts/frames';
import { SaveChange } from '@game/client/handle/Game/roomPlay/wanpao/newSkin/SaveChange';
import { TaskRedpointName, TianGongRedPointName } from '@game/client/handle/Game/roomPlay/wanpao/WanPaoData';
import { call } from '@game/engine';
import { look, RES, TABS } from '../parts/look';
import { dayRank, dayTask, newQifang, weekRank } from '../parts/pages';
import { tianGongView } from '../parts/tianGongView';

/**
 * Dots count from 0, so `rps/dot2` and `rps/dot3` belong to the two rank tabs. These have no entry
 * in `dotKeys`, because SaveChange is given their nodes directly.
 */
export default (
  <node name="saveChange">
    <SaveChange
      {...HUB_NODES}
      subContentPrefabs={[newQifang, dayTask, dayRank, weekRank, tianGongView]}
      tagSps={[`${RES}sunLit`, `${RES}sunDim`]}
      dayRedPoint="rps/dot2"
      weekRedPoint="rps/dot3"
      maskNode="mask"
    />
    <HubFrame
      look={look}
      rises
      tabs={TABS}
      motto="集精火，铸神弓，射玉帝"
      inTab={<sprite name="title" spriteFrame={`${RES}sunDim`} scale={0.7} at={[-63, 0]} />}
      dotKeys={[undefined, TaskRedpointName, undefined, undefined, TianGongRedPointName]}
      onRule={call(SaveChange, 'clickRuleCb')}
    />
    {/* It leaves the close button free, so that nobody has to sit a forging out. */}
    <blocker name="mask" size={[1386, 540]} at={[0, -50]} active={false} />
  </node>
);
