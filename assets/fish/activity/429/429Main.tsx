/*
 * Sets up the hub of event 429 as a frame with six tabs.
 */
import { Activity429Main } from '@game/client/handle/layerScript/Activity/429/Activity429Main';
import { Activity429RedType } from '@game/client/handle/layerScript/Activity/429/Act429Data';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame } from '../kit/parts/frames';
import { look } from './parts/look';
import { pages } from './parts/pages';

const { QUEQIAO, LOTTERY, TASK, BATTLEPASS, GIFT, RANK } = pages;
/**
 * This one array yields both the content prefabs and the titles, so a title and its page keep the
 * same index. Reordering here moves both together; the dot keys come from a separate source.
 */
const tabs = [QUEQIAO, LOTTERY, TASK, BATTLEPASS, GIFT, RANK];

export default (
  <node name="429Main">
    <Activity429Main {...HUB_NODES} subContentPrefabs={tabs.map(({ tab }) => tab)} p_lb="actTime" />
    <HubFrame
      look={look}
      rises
      tabs={tabs.map(({ title }) => title)}
      dotKeys={Activity429RedType}
      onRule={call(Activity429Main, 'onClickRule')}
    />
  </node>
);
