/*
 * Builds a menu of six buttons whose clicks go to one Menu script on the root. Unlike setNode, it
 * has no toggles: its soundBtn is a plain button with the settings picture that calls musicEvent.
 */
import { GameButtonWXSetScript as Menu } from '@game/client/handle/Game/btn/exit/GameButtonWXSetScript';
import { call } from '@game/engine';
import { MenuButton } from './parts/MenuButton';

/**
 * The changeBtn starts inactive, so it stays out of the menu until something activates it.
 */
export default (
  <node name="wxSetNode">
    <Menu />
    <MenuButton name="changeBtn" picture="change" active={false} onClick={call(Menu, 'changeEvent')} />
    <MenuButton name="soundBtn" picture="settings" onClick={call(Menu, 'musicEvent')} />
    <MenuButton name="helpBtn" picture="help" onClick={call(Menu, 'helpEvent')} />
    <MenuButton name="yuPuBtn" picture="fishMap" onClick={call(Menu, 'onClickYP')} />
    <MenuButton name="backBtn" picture="back" onClick={call(Menu, 'backEvent')} />
    <MenuButton name="settingBtn" picture="gear" onClick={call(Menu, 'settingClick')} />
  </node>
);
