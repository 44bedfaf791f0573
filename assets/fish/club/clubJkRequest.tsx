/*
 * Shows the president's call for donations, with one button to acknowledge it and one to go and
 * donate.
 */
import { Icon } from '@game/assets/theme';
import { ClubJuKuanRequest } from '@game/client/handle/layerScript/club/home/ClubJuKuanRequest';
import { call } from '@game/engine';
import { Answer, Notice, RES } from './parts/pieces';

/**
 * The two answers are set at -110 and 110 to stand side by side; they lead to different script
 * methods, so swapping positions is harmless but swapping handlers is not.
 */
export default (
  <node name="clubJkRequest">
    <ClubJuKuanRequest />
    <Notice title="捐款号召" text="会长号召大家为俱乐部捐款，<br/>捐款可获得贡献度！">
      <Icon picture={`${RES}horn`} side={80} at={[-240, 42]} />
      <Answer text="知道了" tone="blue" x={-110} onClick={call(ClubJuKuanRequest, 'onClickSure')} />
      <Answer name="donate" text="去捐款" x={110} onClick={call(ClubJuKuanRequest, 'onClickJuanKuan')} />
    </Notice>
  </node>
);
