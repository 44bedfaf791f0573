/*
 * Lays out the panel of a fishing task, with the fish, the text of the task, the progress and the
 * award. The values have no text here; the component Task gets their nodes by name and handles the
 * three buttons.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { colors, Icon, LEFT, Rich, Text, TextButton } from '@game/assets/theme';
import { RichManGameTask as Task } from '@game/client/handle/Game/miniGames/richMan/RichManGameTask';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * The buttons for giving up and for going fishing share the node underway, so they can be shown or
 * hidden as one. The claim button stands on the same row, and Task holds it separately.
 */
export default (
  <node name="richmanGameAttackTask">
    <Task
      p_infoLb="info"
      p_fishSp="fish"
      p_awardLb="award"
      p_progressLb="progress"
      p_commitBtn="claim"
      p_gotoClick="underway"
    />
    <EventPanel look={look} title="捕鱼任务" size={[660, 390]}>
      <sprite spriteFrame="theme/disc-blue" size={[170, 170]} at={[-200, 46]}>
        <Icon name="fish" side={112}>
          <Float />
        </Icon>
      </sprite>
      <Rich
        name="info"
        font="font/display"
        fontSize={28}
        lineHeight={36}
        size={[390, 0]}
        anchor={LEFT}
        at={[-92, 102]}
      />
      <Text text="进度：" fontSize={26} anchor={LEFT} at={[-92, 44]} />
      <Text name="progress" fontSize={28} color={colors.good} anchor={LEFT} at={[-14, 44]} />
      <Text text="奖励：" fontSize={26} anchor={LEFT} at={[-92, -6]} />
      <Text name="award" fontSize={26} color="#7a3fd0" anchor={LEFT} at={[-14, -6]} />
      <node name="underway">
        <TextButton name="giveUp" tone="red" text="放弃任务" at={[-120, -104]} onClick={call(Task, 'giveClick')} />
        <TextButton name="go" tone="gold" text="前往捕鱼" at={[120, -104]} onClick={call(Task, 'gotoClick')} />
      </node>
      <TextButton name="claim" text="领取" at={[0, -104]} onClick={call(Task, 'commitClick')} />
    </EventPanel>
  </node>
);
