/*
 * Covers the screen while resources load and offers another try when that fails. ResLoadLayer gets
 * two nodes to switch between: loading, which starts visible, and giveUp, which starts hidden. The
 * failure panel borrows the text box and button height of the dialogs but is a plain Panel, so it
 * asks for no late pictures and no event's frame.
 */
import { Dim, Outlined, Panel, panelSizes, Paragraph, TextButton, Toast } from '@game/assets/theme';
import { ResLoadLayer } from '@game/client/util/tips/ResLoadLayer';
import { call } from '@game/engine';
import { BUTTON_Y, dialogText } from './parts/dialog';

export default (
  <node name="reswait">
    <ResLoadLayer p_loadNode="loading" p_loadEndNode="giveUp" p_loading="spinner" resourceLabel="progress" />
    <Dim opacity={130} />
    <node name="loading">
      <Toast size={[340, 180]} />
      <sprite name="spinner" spriteFrame="theme/spinner" at={[0, 24]} />
      <Outlined name="progress" text="资源加载中…" size={[300, 32]} at={[0, -50]} />
    </node>
    <node name="giveUp" active={false}>
      <Panel title="加载失败" size={panelSizes.small} />
      <Paragraph text={'资源没能加载出来\n请检查网络后重新加载'} {...dialogText} />
      <TextButton
        name="cancel"
        tone="blue"
        text="取消"
        at={[-120, BUTTON_Y]}
        onClick={call(ResLoadLayer, 'cancelClick')}
      />
      <TextButton name="reload" text="重新加载" at={[120, BUTTON_Y]} onClick={call(ResLoadLayer, 'reloadClick')} />
    </node>
  </node>
);
