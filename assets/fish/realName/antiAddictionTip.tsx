/*
 * Shows a play-time notice with a message, a countdown line and a confirm button. The script finds
 * both texts by node name and handles closing and confirming in separate methods.
 */
import { BUTTON_Y, dialogText } from '@game/assets/fish/common2/perfab/parts/dialog';
import { Panel, panelSizes, Paragraph, Rich, TextButton } from '@game/assets/theme';
import { AntiAddictionTip } from '@game/client/handle/login/gates/AntiAddictionTip';
import { call } from '@game/engine';

/**
 * The countdown starts inactive, so the plain message stands alone at first.
 */
export default (
  <node name="antiAddictionTip">
    <AntiAddictionTip tipLab="text" countDownNode="countDown" />
    <Panel title="健康游戏提示" size={panelSizes.small} onClose={call(AntiAddictionTip, 'onClickCloseBtn')} />
    <Paragraph name="text" {...dialogText} size={[500, 160]} at={[0, 44]} />
    <Rich name="countDown" at={[0, -62]} active={false} />
    <TextButton name="ok" text="确定" at={[0, BUTTON_Y]} onClick={call(AntiAddictionTip, 'onClickSureBtn')} />
  </node>
);
