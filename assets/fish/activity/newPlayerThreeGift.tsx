/*
 * Lays out a popup with a column of tab buttons at the left and a single panel at the right that
 * they share. Each tab hands its index to `onClickLeftBtn` as a string, and the script is told the
 * tabs, the selection mark and the panel by node name, so a renamed node needs the same change in
 * the script's props. The `panel` node is left empty here and lies on the paper, at the same
 * point.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { CloseButton, grown, Paper, RedDot, Text } from '@game/assets/theme';
import { Activity218LayerScript as Script } from '@game/client/handle/layerScript/Activity/218/Activity218LayerScript';
import { call, type Pair } from '@game/engine';
import { PANEL_SIZE, TAB_SIZE } from './218/measures';

const RES = 'fish/activity/218/';
const TABS = [0, 1, 2];
const PANEL_AT: Pair = [126, -52];
/**
 * Tabs go down in steps of 148, to y 96, -52 and -200, so the middle one is level with the panel's
 * centre.
 */
const tabAt = (index: number): Pair => [-350, 96 - 148 * index];

export default (
  <node name="newPlayerThreeGift">
    <Script leftBtnNodeArr={TABS.map(index => `tab${index}`)} selectSp="selection" rightNode="panel" />
    <blocker spriteFrame={`${RES}frame`} at={[0, -18]} />
    <sprite spriteFrame={`${RES}title`} at={[-20, 226]} />
    <sprite spriteFrame={`${RES}mascot`} at={[300, 222]}>
      <Float y={222} />
    </sprite>
    {TABS.map(index => (
      <button
        name={`tab${index}`}
        spriteFrame="theme/card-blue"
        size={TAB_SIZE}
        at={tabAt(index)}
        onClick={call(Script, 'onClickLeftBtn', `${index}`)}
      >
        <sprite name="end" at={[0, -30]} />
        <Text name="statusLab" at={[0, -30]} />
        <RedDot name="red_point" at={[100, 52]} active={false} />
      </button>
    ))}
    <sprite name="selection" spriteFrame="theme/chosen" size={grown(TAB_SIZE, 12)} at={tabAt(0)} />
    <Paper size={PANEL_SIZE} at={PANEL_AT} />
    <node name="panel" at={PANEL_AT} />
    <CloseButton at={[478, 244]} onClick={call(Script, 'onClickClose')} />
  </node>
);
