import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { colors, Digits, Icon, LEFT, Outlined, RIGHT } from '@game/assets/theme';
import { BANNER_SECONDS, FishTipOhterScript } from '@game/client/handle/Game/fishKinds/results/FishTipOhterScript';
import { Animation, type Clip, ease } from '@game/engine';

const PASS: Clip = {
  name: 'pass',
  seconds: BANNER_SECONDS,
  nodes: {
    banner: {
      x: [
        [0, 500],
        [0.3, 0, ease.backOut],
        [BANNER_SECONDS - 0.25, 0],
        [BANNER_SECONDS, -500, ease.quadIn],
      ],
      opacity: [
        [0, 0],
        [0.15, 255],
        [BANNER_SECONDS - 0.2, 255],
        [BANNER_SECONDS, 0],
      ],
    },
  },
};

export default (
  <node name="goldFishTip">
    <Animation clips={[PASS]} playOnLoad />
    <FishTipOhterScript lb_name="name" lb_score="score" p_bottomNode="bottom" p_fishNameSp={['fishName']} />
    <node name="banner" at={[0, 205]}>
      <sprite name="band" spriteFrame="fish/texiao/band" size={[900, 66]} />
      <Glints node={{ size: [700, 50] }} rate={14} speed={[10, 70]} />
      <Outlined name="name" text="" fontSize={32} color="#a4f56f" anchor={RIGHT} at={[-70, 0]} size={[250, 44]} />
      <Outlined name="verb" text="捕获了" fontSize={28} at={[-10, 0]} />
      <node name="fish" at={[50, 0]} active={false}>
        <sprite name="fishName" anchor={LEFT} />
      </node>
      <sprite name="bottom" spriteFrame="fish/texiao/band" size={[520, 48]} at={[0, -58]}>
        <Outlined name="won" text="赢得" color={colors.gold} at={[-100, 0]} />
        <Icon picture="theme/coin" side={36} at={[-46, 0]} />
        <Digits name="score" text="" tone="gold" fontSize={36} anchor={LEFT} at={[-20, 0]} />
      </sprite>
    </node>
  </node>
);
