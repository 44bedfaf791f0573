/*
 * Builds the room's menu of two toggles and three buttons. Sound and music keep an on or off state
 * and so are toggles, while help, back and settings are plain clicks; the five of them call
 * methods of the one Menu script on the root.
 */
import { GameButtonSetScript as Menu } from '@game/client/handle/Game/btn/exit/GameButtonSetScript';
import { call, type TagProps } from '@game/engine';
import { AT_REST, MENU_ART, MenuButton } from './parts/MenuButton';

/**
 * The bare picture name is the checked look and the _off name the unchecked one, as in sound and
 * sound_off. Props are spread after AT_REST, so a caller can override it.
 */
const MenuToggle = ({ picture, ...props }: TagProps<'toggle'> & { picture: string }) => (
  <toggle spriteFrame={`${MENU_ART}${picture}_off`} checkFrame={MENU_ART + picture} {...AT_REST} {...props} />
);

export default (
  <node name="setNode">
    <Menu />
    <MenuToggle name="soundBtn" picture="sound" onToggle={call(Menu, 'switchSounds')} />
    <MenuToggle name="bgmusic" picture="music" onToggle={call(Menu, 'switchMusic')} />
    <MenuButton name="helpBtn" picture="help" onClick={call(Menu, 'helpEvent')} />
    <MenuButton name="backBtn" picture="back" onClick={call(Menu, 'backEvent')} />
    <MenuButton name="settingBtn" picture="gear" onClick={call(Menu, 'settingClick')} />
  </node>
);
