import { Bar, Icon, Outlined, RedDot, colors } from '@game/assets/theme';
import { HeadBorderTaskEntrance } from '@game/client/handle/Game/headBorder/HeadBorderTaskEntrance';
import { call } from '@game/engine';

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
    <mask name="slot" size={[300, 100]} anchor={[0.8, 0.5]}>
      <node name="content" at={[283, 0]}>
        <button
          name="borderTask"
          spriteFrame="theme/row-dark"
          size={[290, 80]}
          at={[-180, 0]}
          dips={false}
          onClick={call(HeadBorderTaskEntrance, 'onClick')}
        >
          <sprite
            name="done"
            spriteFrame="theme/glow"
            size={[120, 120]}
            at={[-104, 0]}
            color={colors.gold}
            active={false}
          />
          <Icon picture="fish/game/roomPlay/headBorderTask/icon" side={54} at={[-104, 6]} />
          <Outlined name="count" fontSize={18} at={[-104, -24]} />
          <RedDot at={[-134, 30]} active={false} />
          <Outlined name="task" fontSize={20} size={[160, 28]} at={[46, 17]} />
          <Bar dark text="" size={[160, 22]} at={[46, -16]} />
        </button>
      </node>
    </mask>
  </node>
);
