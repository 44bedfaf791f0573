/*
 * Asks the player to confirm leaving the club and sends either answer to ClubQuitLayerScript.
 */
import { ClubQuitLayerScript } from '@game/client/handle/layerScript/club/office/ClubQuitLayerScript';
import { call } from '@game/engine';
import { Answer, Notice } from './parts/pieces';

/**
 * The second Answer keeps the defaults, name "sure" and text "确定"; the first must override both.
 */
export default (
  <node name="clubQuitTips">
    <ClubQuitLayerScript />
    <Notice title="退出俱乐部" text="退出后，本周活跃度清零，应得红利通过邮件发放。<br/>确定要离开伙伴们吗？">
      <Answer name="cancel" text="取消" tone="blue" x={-110} onClick={call(ClubQuitLayerScript, 'onClickCancle')} />
      <Answer tone="red" x={110} onClick={call(ClubQuitLayerScript, 'onClickSure')} />
    </Notice>
  </node>
);
