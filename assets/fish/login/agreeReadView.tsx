/*
 * Shows the privacy policy and the user agreement as two tabbed pages on one panel. Both pages
 * take the same paper area, and the second starts inactive so that they don't overlap.
 */
import { firstTabOf, Panel, panelSizes, paperOf, Tabs } from '@game/assets/theme';
import { AgreeReadView } from '@game/client/handle/login/gates/AgreeReadView';
import { call } from '@game/engine';
import { PRIVACY_POLICY, USER_AGREEMENT } from './parts/documents';
import { Reading } from './parts/Reading';

const SIZE = panelSizes.large;
/**
 * Tabs and close button share one handler and differ by key: tab 0 sends 'ys', tab 1 sends 'yh'.
 */
const press = (key: string) => call(AgreeReadView, 'onClickBtn', key);

export default (
  <node name="agreeReadView">
    <AgreeReadView ysBtn="tab0" yhBtn="tab1" ysNode="ys" yhNode="yh" />
    <Panel title="协议与政策" size={SIZE} tabs onClose={press('close')} />
    <Tabs texts={['隐私政策', '用户协议']} at={firstTabOf(SIZE)} onClick={index => press(['ys', 'yh'][index])} />
    <Reading name="ys" document={PRIVACY_POLICY} {...paperOf(SIZE, true)} />
    <Reading name="yh" document={USER_AGREEMENT} {...paperOf(SIZE, true)} active={false} />
  </node>
);
