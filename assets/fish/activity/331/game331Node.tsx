import { Badge, Bar, Icon, Outlined, SignButton } from '@game/assets/theme';
import { XHlqGameButtonScript } from '@game/client/handle/layerScript/Activity/activity_331/XHlqGameButtonScript';
import { Animation, call, type Clip, Particles } from '@game/engine';
import { look } from './parts/look';

const BAR_LENGTH = 269;
const BOX_CLIPS: Clip[] = [
  { name: 'box_normal', seconds: 2.4, loop: true, nodes: { box: { angle: [0, 3, 0, -3, 0], scale: [1, 1.03, 1] } } },
  {
    name: 'box_full',
    seconds: 1.2,
    nodes: { box: { angle: [0, 14, -14, 12, -12, 8, -8, 0], scale: [1, 1.3, 1.15, 1.3, 1] } },
  },
];

export default (
  <node name="game331Node" at={[130, 256]} scale={0.82}>
    <XHlqGameButtonScript
      currentPointsLabel="missing"
      canReceiveAwardCountLabel="badge/count"
      progressBar="progressBar"
      jfNode="points"
      allDoneNode="allDone"
      p_barNode="panel"
      p_particlNode="spark"
      p_boxAnim="chest"
    />
    <sprite name="panel" spriteFrame={`${look}/panel`} size={[336, 64]} at={[216, 2]}>
      <Bar dark tone="gold" text="" size={[BAR_LENGTH, 22]} at={[16, -12]} />
      <node name="fill" at={[16 - BAR_LENGTH / 2, -12]}>
        <node name="spark">
          <Particles spriteFrame="theme/sparkle" rate={5} speed={[10, 40]} />
        </node>
      </node>
      <layout name="points" gap={4} align="center" at={[16, 14]}>
        <Outlined text="距下个奖品" fontSize={20} />
        <Outlined name="missing" fontSize={22} color="#ffe680" />
        <Outlined text="积分" fontSize={20} />
      </layout>
      <Outlined name="allDone" text="今日奖品已全部达成" fontSize={20} at={[16, 14]} active={false} />
    </sprite>
    <node name="chest">
      <Animation clips={BOX_CLIPS} defaultClip="box_normal" playOnLoad />
      <button name="box" size={[88, 88]} onClick={call(XHlqGameButtonScript, 'clickEvent')}>
        <Icon picture={`${look}/look/icon`} side={88} />
      </button>
    </node>
    <Badge name="badge" text="0" at={[30, 32]} active={false} />
    <SignButton
      name="fold"
      sign="right"
      side={34}
      at={[62, 2]}
      onClick={call(XHlqGameButtonScript, 'onClickHideBar')}
    />
  </node>
);
