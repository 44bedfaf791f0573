/*
 * Shows a red packet button with a count badge, which shakes while it waits and passes its click
 * to GameRedPackView.
 */
import { sway } from '@game/assets/fish/gameButton/parts/clips';
import { Badge, Icon } from '@game/assets/theme';
import { GameRedPackView } from '@game/client/handle/Game/notify/GameRedPackView';
import { Animation, call } from '@game/engine';

/**
 * With a period of 2 seconds the shake runs from 1.4 s to 2.0 s and ends at the angle it began
 * with, so the loop has no jump.
 */
export default (
  <button name="redPackNotify" size={[72, 72]} onClick={call(GameRedPackView, 'click')}>
    <GameRedPackView p_redPackNum="count" />
    <Animation clips={[sway('idle', 'icon', 2)]} playOnLoad />
    <Icon picture="fish/gameNotify/redPacket" side={66} />
    <Badge at={[22, 22]} />
  </button>
);
