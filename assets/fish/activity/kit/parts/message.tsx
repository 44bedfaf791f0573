/*
 * Draws a confirmation box in the event's look, where closing, cancelling and confirming each call
 * their own handler of `MessageBox`.
 */
import { Paragraph, Snug, TextButton } from '@game/assets/theme';
import { MessageBox } from '@game/client/handle/layerScript/Activity/kit/MessageBox';
import { call } from '@game/engine';
import { EventPanel, type Looks } from './frames';

/** The bindings of any `MessageBox` to a `MessagePanel`. */
export const MESSAGE_NODES = { p_lb: 'text', p_cancelBtn: 'cancel' };

/**
 * "text" and "cancel" are the names that `MESSAGE_NODES` binds, so a rename has to be made in both
 * places.
 */
export const MessagePanel = ({ look }: Looks) => (
  <EventPanel look={look} title="温馨提示" size={[560, 340]} onClose={call(MessageBox, 'onClose')}>
    <Paragraph name="text" fontSize={28} lineHeight={36} align="center" size={[460, 110]} at={[0, 44]}>
      <Snug texts={['.']} />
    </Paragraph>
    <layout gap={30} at={[0, -74]}>
      <TextButton name="cancel" tone="blue" text="取消" onClick={call(MessageBox, 'onCancel')} />
      <TextButton name="ok" text="确定" onClick={call(MessageBox, 'onOk')} />
    </layout>
  </EventPanel>
);
