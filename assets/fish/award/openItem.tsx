/*
 * Lays out the window that lists gained items, with one container for a few and a scrolling grid
 * for many. OpenItemScript receives both along with the cell template and three buttons, whose
 * clicks it handles.
 */
import { buttonSizes, Glow, Panel, panelSizes, TextButton, Well } from '@game/assets/theme';
import { OpenItemScript as Layer } from '@game/client/handle/layerScript/award/OpenItemScript';
import { call } from '@game/engine';
import { PropFrame } from '../common3/propFrame/parts/PropFrame';

/**
 * The three buttons share one spot and start inactive, so the script has to activate the one that
 * fits; two at once would overlap.
 */
const BUTTON = { size: buttonSizes.large, at: [0, -190], active: false } as const;

/**
 * The few items need no scrolling, so less5Scro and less5Lay name the same layout, while the many
 * have a scroll view and a grid inside it. The empty node after the grid lengthens the content by
 * 18, which leaves space below the last row.
 */
export default (
  <node name="openItem">
    <Layer
      less5Scro="few"
      less5Lay="few"
      more5Scro="many"
      more5Lay="cells"
      itemPre={<PropFrame />}
      infoPre="/fish/compose/ItemInfo"
      getBtn="get"
      useBtn="use"
      sureBtn="sure"
    />
    <Panel title="获得物品" size={panelSizes.medium} paper={false} onClose={call(Layer, 'onClickClose')} />
    <Well size={[700, 330]} at={[0, 24]} />
    <Glow size={[620, 270]} at={[0, 28]} opacity={130} />
    <layout name="few" gap={36} at={[0, 42]} />
    <scrollView name="many" size={[660, 322]} at={[0, 24]}>
      <layout name="content" type="column">
        <layout name="cells" type="grid" size={[660, 0]} gap={[14, 40]} padding={[16, 18]} />
        <node name="roomForNames" size={[660, 18]} />
      </layout>
    </scrollView>
    <TextButton name="get" text="领取" {...BUTTON} onClick={call(Layer, 'onClickGet')} />
    <TextButton name="use" text="使用" {...BUTTON} onClick={call(Layer, 'onClickUse')} />
    <TextButton name="sure" text="确定" {...BUTTON} onClick={call(Layer, 'onClickSure')} />
  </node>
);
