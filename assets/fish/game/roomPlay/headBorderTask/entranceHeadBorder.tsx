/*
 * Builds the head border task's entrance: a round button and a panel with the task's name and
 * progress that can slide out beside it. Both the button and the panel call the same onClick.
 */
import { Bar, Outlined, RedDot, colors } from '@game/assets/theme';
import { HeadBorderTaskEntrance } from '@game/client/handle/Game/headBorder/HeadBorderTaskEntrance';
import { call } from '@game/engine';
import { RingButton } from '../parts/RingButton';

/**
 * The mask is anchored on its right edge, so it shows x from -240 to 0. With `content` at 283 the
 * panel's button is centred at 283 - 157 = 126 and spans 1 to 251, wholly outside the mask, until
 * the content is moved left. The `done` glow has zIndex -1 to lie behind the button's picture.
 */
export default (
  <node name="entranceHeadBorder" size={[80, 84]}>
    <HeadBorderTaskEntrance
      p_contentNode="content"
      p_taskName="task"
      p_awardCount="count"
      p_progressLb="progressBar/label"
      p_progressBar="progressBar"
      p_selectEffect="done"
      p_rpNode="redDot"
    />
    <mask name="slot" size={[240, 100]} anchor={[1, 0.5]}>
      <node name="content" at={[283, 0]}>
        <button
          name="borderTask"
          spriteFrame="theme/row-dark"
          size={[250, 72]}
          at={[-157, 0]}
          dips={false}
          onClick={call(HeadBorderTaskEntrance, 'onClick')}
        >
          <Outlined name="task" fontSize={20} size={[136, 28]} at={[-46, 15]} />
          <Bar dark text="" size={[136, 22]} at={[-46, -14]} />
        </button>
      </node>
    </mask>
    <RingButton
      name="toggle"
      icon="fish/game/roomPlay/headBorderTask/icon"
      onClick={call(HeadBorderTaskEntrance, 'onClick')}
    >
      <sprite name="done" spriteFrame="theme/glow" size={[120, 120]} zIndex={-1} color={colors.gold} active={false} />
      <Outlined name="count" fontSize={18} at={[0, -26]} />
      <RedDot at={[24, 26]} active={false} />
    </RingButton>
  </node>
);
