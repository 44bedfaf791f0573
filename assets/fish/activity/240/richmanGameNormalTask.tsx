/*
 * Shows a board event as a panel with a figure on the left and a centred text on the right.
 * RichManGameTask gets the node names info and loss as plain strings, so renaming either node
 * means changing its props too. The loss picture starts inactive on the same spot as the figure,
 * and the shield button spans the whole backdrop, so a click need not hit the panel.
 */
import { BACKDROP_SIZE, Icon, Outlined, Rich } from '@game/assets/theme';
import { RichManGameTask } from '@game/client/handle/Game/miniGames/richMan/RichManGameTask';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look, pictureOf } from './parts/look';

export default (
  <node name="richmanGameNormalTask">
    <RichManGameTask p_infoLb="info" lossNode="loss" />
    <EventPanel look={look} title="路上奇遇" size={[640, 330]}>
      <Icon picture={`${look}/look/figure`} size={[180, 236]} at={[-190, 0]} />
      <sprite name="loss" spriteFrame="theme/round" color="#dfe4f0" size={[200, 232]} at={[-190, 0]} active={false}>
        <sprite spriteFrame={pictureOf('sad')} />
      </sprite>
      <Rich
        name="info"
        font="font/display"
        fontSize={30}
        lineHeight={52}
        size={[370, 0]}
        align="center"
        at={[100, 0]}
      />
    </EventPanel>
    <Outlined text="点击任意位置继续" at={[0, -204]} />
    <button name="shield" size={BACKDROP_SIZE} dips={false} onClick={call(RichManGameTask, 'shieldingClick')} />
  </node>
);
