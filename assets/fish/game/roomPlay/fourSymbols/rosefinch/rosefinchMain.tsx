/*
 * Builds the rose finch's main window, a frame with three tabs and a rules sheet on top. The
 * handler receives the pages as prefabs and the frame's nodes by path.
 */
import { HUB_NODES, HubFrame } from '@game/assets/fish/activity/kit/parts/frames';
import { Dim } from '@game/assets/theme';
import { AzureDragonMessenger } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonMessenger';
import { RoseFinchMain } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/RoseFinchMain';
import { call } from '@game/engine';
import { PlayRule } from '../../parts/frames';
import { ElixirLines, RULE_LABELS } from '../parts/ElixirLines';
import { look } from './parts/look';
import { RankPage } from './parts/RankPage';
import { StoragePage } from './parts/StoragePage';

/**
 * The second tab reuses the azure dragon's messenger handler, with this event's pictures supplied
 * through `look`.
 */
const messenger = (
  <node name="messenger">
    <AzureDragonMessenger rules={RULE_LABELS} />
    <ElixirLines look={look} />
  </node>
);

/**
 * The pages must stay in the order of `tabs`: storage, messenger, ranking. One handler, ruleClick,
 * serves both the rules button and the sheet's close button, and the sheet starts hidden.
 */
export default (
  <node name="rosefinchMain">
    <RoseFinchMain
      {...HUB_NODES}
      subContentPrefabs={[<StoragePage />, messenger, <RankPage />]}
      p_ruleNode="ruleNode"
      richText="text"
    />
    <HubFrame
      look={look}
      rises
      tabs={['朱雀武库', '圣兽使者', '神雷榜']}
      motto="集火羽，炼神雷，炸全屏"
      onRule={call(RoseFinchMain, 'ruleClick')}
    />
    <node name="ruleNode" active={false}>
      <Dim />
      <PlayRule look={look} onClose={call(RoseFinchMain, 'ruleClick')} />
    </node>
  </node>
);
