/*
 * Lays out a small dialog that asks for a count, with the controller bound to the field by its
 * name, `count`.
 */
import { TextButton, TextField } from '@game/assets/theme';
import { Activity412ChooseView } from '@game/client/handle/layerScript/Activity/412/Activity412ChooseView';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Four characters cap the entry at 9999; the placeholder shows while the field is empty.
 */
export default (
  <node name="chooseView">
    <Activity412ChooseView inPuBox="count" />
    <EventPanel look={look} title="制作数量" size={[520, 320]} onClose={call(Activity412ChooseView, 'clickCloseCb')}>
      <TextField name="count" placeholder="输入数量" inputMode="numeric" maxLength={4} size={[280, 60]} at={[0, 42]} />
      <TextButton name="sure" text="确定" at={[0, -62]} onClick={call(Activity412ChooseView, 'clickSureMake')} />
    </EventPanel>
  </node>
);
