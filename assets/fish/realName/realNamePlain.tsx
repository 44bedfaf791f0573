import { colors, Panel, Paragraph } from '@game/assets/theme';
import { RealNameLayerScript as View } from '@game/client/handle/login/account/realName/RealNameLayerScript';
import { call } from '@game/engine';
import { FORM_FIELDS, IdentityForm } from './parts/IdentityForm';

// For a build that shows no pictures of the award: point `REALNAME` at this file.
export default (
  <node name="realName">
    <View {...FORM_FIELDS} nameErrorLab="nameTip" idErrorLab="idNumberTip" p_awradLb="award" />
    <Panel title="实名认证" size={[620, 560]} onClose={call(View, 'onClickClose')} />
    <Paragraph name="award" color={colors.good} size={[520, 30]} at={[0, 182]} />
    <IdentityForm at={[0, -16]} onCommit={call(View, 'onClickCommitBtn')} />
  </node>
);
