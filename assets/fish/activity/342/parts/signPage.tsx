/*
 * Lays out the page of the timed chest: a glowing chest, the rewards it gives, the waiting time
 * and a claim button. Yxxlh_sign gets a cell template and the name of the empty awards row. A lock
 * cover lies over the chest, hidden at first.
 */
import { ButtonFace, buttonSizes, colors, Glow, Icon, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { Yxxlh_sign } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_sign';
import { Animation, call, type Clip, ease } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';
import { NamedCell } from './pieces';

/**
 * Each track returns to its first value, so the loop is seamless. The glow node is declared with
 * opacity 90 to match where its track starts. The keys must equal the names of the two children.
 */
const READY: Clip = {
  name: 'ready',
  seconds: 1.6,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    glow: { opacity: [90, 255, 90], scale: [0.9, 1.1, 0.9] },
    chest: { y: [0, 8, 0], angle: [0, -4, 4, -4, 0], scale: [1, 1.05, 1] },
  },
};

/**
 * Both the claim face and the waiting text sit inside one button, so a click reaches
 * clickGetBtnsCb whichever is shown.
 */
export const signPage = (
  <node name="sign">
    <Yxxlh_sign awardLayout="awards" propItem={<NamedCell side={92} width={120} />} />
    <PageHead look={look} text="元宵宝箱每隔4小时可领取一次" />
    <node name="baoXiang" at={[0, 76]}>
      <Animation clips={[READY]} />
      <Glow name="glow" color="#ffb43c" size={[420, 300]} opacity={90} />
      <Chest name="chest" picture={`${look}/chest`} side={198} />
    </node>
    <node name="mask" at={[0, 76]} active={false}>
      <sprite spriteFrame="theme/round" color="#fff3dc" opacity={120} size={[230, 200]} />
      <Icon picture="theme/lock" side={86} />
    </node>
    <layout name="awards" gap={44} at={[0, -68]} />
    <Text name="getAwardTime" fontSize={22} at={[0, -161]} />
    <button name="getBtns" size={buttonSizes.medium} at={[0, -208]} onClick={call(Yxxlh_sign, 'clickGetBtnsCb')}>
      <ButtonFace name="can_get" text="领取" size={buttonSizes.medium} />
      <Text name="un_get" text="待开启" fontSize={26} color={colors.faded} />
    </button>
  </node>
);
