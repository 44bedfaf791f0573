/*
 * Provides a confirmation panel with a rich-text question and yes and no buttons, driven by
 * RabbitTips. Cancel and the panel's own close both lead to cClose, and only yes leads to
 * cConfirm.
 */
import { Rich, TextButton } from '@game/assets/theme';
import { RabbitTips } from '@game/client/handle/layerScript/Activity/322/RabbitTips';
import { call, type NodeProps } from '@game/engine';
import { EventPanel, Figure } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Children go before the panel, so a dimmer passed in lies behind it. Props follow the name and
 * can override it.
 */
export const Question = ({ children, ...props }: NodeProps) => (
  <node name="tips" {...props}>
    <RabbitTips label="question" />
    {children}
    <EventPanel look={look} title="温馨提示" size={[620, 340]} onClose={call(RabbitTips, 'cClose')}>
      <Figure look={look} scale={0.62} at={[-196, 0]} />
      <node at={[90, 44]} scale={1.25}>
        <Rich name="question" font="font/display" size={[290, 0]} />
      </node>
      <TextButton name="no" tone="blue" text="取消" at={[-6, -82]} onClick={call(RabbitTips, 'cClose')} />
      <TextButton name="yes" text="确定" at={[184, -82]} onClick={call(RabbitTips, 'cConfirm')} />
    </EventPanel>
  </node>
);
