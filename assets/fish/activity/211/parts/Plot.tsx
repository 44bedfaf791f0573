/*
 * Builds one farm plot: a tappable bed with its plant, a countdown, a ripe badge and a selection
 * outline, bound by name to the land script. The plant, countdown, badge and outline start
 * inactive, so a fresh plot shows bare soil until the script has something to display. The sowing
 * and pulling animation, the speed-up mark and the two operation buttons are templates given to
 * that script rather than parts of the plot. The arrays of pictures are ordered by kind, and the
 * soil pair runs from bare to sown.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { Caption, Digits, Glow, Icon, Outlined, RoundButton, Title, Toast } from '@game/assets/theme';
import { QinLaoZhiFuLandAniScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuLandAniScript';
import { QinLaoZhiFuLandScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuLandScript';
import { QinLaoZhiFuOperationScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuOperationScript';
import { Animation, call, type Clip, ease, type NodeProps } from '@game/engine';
import { look, ofKinds } from './look';

/**
 * Shared by the standing plant, its animated copy and the start of the pulling clip, so the plant
 * does not jump when one replaces another.
 */
const PLANT_Y = 34;

/**
 * The seed falls from 130 to 14 in the first 0.45 seconds, bounces to 30 by 0.6, then sinks to 0
 * while shrinking to a fifth, as if entering the soil. The glow ends at opacity 0, so nothing of
 * it lingers. The keys under nodes have to match node names in the animated template.
 */
const SOW: Clip = {
  name: 'plantClip',
  seconds: 0.9,
  nodes: {
    seed: {
      y: [
        [0, 130],
        [0.45, 14, ease.quadIn],
        [0.6, 30],
        [0.9, 0],
      ],
      angle: [-30, 20, 0],
      scale: [
        [0.6, 1],
        [0.9, 0.2],
      ],
    },
    glow: { scale: [0.3, 0.6, 1.2, 0.8], opacity: [0, 160, 255, 0] },
  },
};

/**
 * The glow is held at 0 because this clip shares its nodes with the sowing one and would otherwise
 * show it. The plant wobbles in place until 0.35 seconds, then rises to 130, and begins to fade at
 * 0.45, so it is gone as the rise ends.
 */
const PULL: Clip = {
  name: 'removeClip',
  seconds: 0.7,
  nodes: {
    glow: { opacity: [0, 0] },
    plant: {
      angle: [0, 12, -12, 10, -40],
      y: [
        [0.35, PLANT_Y],
        [0.7, 130, ease.quadOut],
      ],
      opacity: [
        [0.45, 255],
        [0.7, 0],
      ],
    },
  },
};

/**
 * The seed and plant sprites carry no picture: which crop to show is for the script to set, from
 * spr_seed_array in the seed's case. The plant is also inactive at first, so the pulling clip has
 * nothing to show until it is switched on.
 */
const show = (
  <node name="landAni">
    <QinLaoZhiFuLandAniScript spr_seed="seed" spr_guang="glow" spr_fruit="plant" spr_seed_array={ofKinds('seed')} />
    <Animation clips={[SOW, PULL]} />
    <Glow size={[220, 160]} />
    <sprite name="seed" />
    <sprite name="plant" at={[0, PLANT_Y]} active={false} />
  </node>
);

/**
 * Floats 92 above the plot's centre, and the buttons report to the script on this same template,
 * not to the land script.
 */
const operations = (
  <node name="operation" at={[0, 92]}>
    <QinLaoZhiFuOperationScript />
    <RoundButton
      name="speedUp"
      icon={`${look}/water`}
      at={[-44, 0]}
      onClick={call(QinLaoZhiFuOperationScript, 'onClickBtnAddSpeed')}
    >
      <Outlined text="加速" at={[0, -30]} />
    </RoundButton>
    <RoundButton
      name="remove"
      tone="red"
      icon={`${look}/spade`}
      at={[44, 0]}
      onClick={call(QinLaoZhiFuOperationScript, 'onClickBtnRemove')}
    >
      <Outlined text="铲除" at={[0, -30]} />
    </RoundButton>
  </node>
);

/**
 * Has no script of its own, so whoever creates it must also remove it.
 */
const speedMark = (
  <node at={[0, 76]}>
    <Icon picture={`${look}/water`} at={[-66, 0]} />
    <Title text="加速成功" fontSize={28} at={[14, 0]} />
  </node>
);

/** A holder at the plot's place, with its "land". */
export const Plot = (props: NodeProps) => (
  <node {...props}>
    <node name="land">
      <QinLaoZhiFuLandScript
        spr_land="soil"
        spr_select="selection"
        spr_fruit="plant"
        spr_ksh="ripe"
        lb_time="timeBox/time"
        spr_fruit_array={ofKinds('fruit')}
        spr_seed_array={ofKinds('seedling')}
        spr_land_array={[`${look}/soil0`, `${look}/soil1`]}
        pre_land_ani={show}
        pre_speed={speedMark}
        pre_operation={operations}
      />
      <button
        name="soil"
        spriteFrame={`${look}/soil0`}
        dips={false}
        onClick={call(QinLaoZhiFuLandScript, 'onClickSelect')}
      />
      <sprite name="selection" spriteFrame={`${look}/selection`} active={false} />
      <sprite name="plant" at={[0, PLANT_Y]} active={false} />
      <Toast name="timeBox" size={[92, 30]} at={[0, -30]} active={false}>
        <Digits name="time" fontSize={20} />
      </Toast>
      <sprite name="ripe" spriteFrame="theme/disc-gold" size={[48, 48]} at={[64, 28]} active={false}>
        <Float y={28} seconds={1.4} />
        <Caption tone="gold" text="收" fontSize={26} at={[0, 2]} />
      </sprite>
    </node>
  </node>
);
