/*
 * Confirms a successful sign-in; the script is given Notice's rich text "words" and handles the
 * tap on the button.
 */
import { ClubSignSuccessScript } from '@game/client/handle/layerScript/club/home/ClubSignSuccessScript';
import { call } from '@game/engine';
import { Answer, Notice } from './parts/pieces';

export default (
  <node name="clubSignSuccess">
    <ClubSignSuccessScript tipRich="words" />
    <Notice title="签到成功" text="今天的签到奖励已到账">
      <Answer onClick={call(ClubSignSuccessScript, 'onClickSure')} />
    </Notice>
  </node>
);
