/*
 * Shows the daily sign-in panel: three rewards side by side and a button that calls onClickSign on
 * ClubSignLayerScript.
 */
import { Cell, Rays, Text, TextButton } from '@game/assets/theme';
import { ClubSignLayerScript } from '@game/client/handle/layerScript/club/home/ClubSignLayerScript';
import { call } from '@game/engine';
import { BEANS, ClubPanel, CONTRIBUTION, RES } from './parts/pieces';

/**
 * Node name, icon and text of each reward. The names must match the script's props below. The
 * panel places entry i at (i - 1) * 186, so three entries stand at -186, 0 and 186; a fourth would
 * sit off centre.
 */
const AWARDS = [
  ['beans', BEANS, '幸运豆已领取'],
  ['contribution', CONTRIBUTION, '贡献度已领取'],
  ['activity', `${RES}activity`, '活跃度已领取'],
];

export default (
  <node name="clubSign">
    <ClubSignLayerScript luckyBeanCntLab="beans" contributeCntLab="contribution" activeCntLab="activity" />
    <ClubPanel title="每日签到" size={[640, 360]}>
      {AWARDS.map(([name, icon, text], index) => (
        <node at={[(index - 1) * 186, 56]}>
          <Rays size={[170, 170]} />
          <Cell icon={icon} side={104} />
          <Text name={name} text={text} size={[176, 30]} at={[0, -78]} />
        </node>
      ))}
      <TextButton
        name="signBtn"
        text="签到"
        size={[202, 66]}
        at={[0, -96]}
        onClick={call(ClubSignLayerScript, 'onClickSign')}
      />
    </ClubPanel>
  </node>
);
