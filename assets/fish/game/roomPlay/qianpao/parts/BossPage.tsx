/*
 * Lays out the boss fight: the arena with its damage numbers, the blood bar under the level
 * heading, the kill awards and the two attack buttons. QianpaoLevelScript runs the fight; it gets
 * its nodes by name or path, and the attack buttons and the token award call back into it. A
 * damage number is not part of the page but a template given to the script, together with the node
 * "damages" as its place.
 */
import { Bar, colors, Digits, Icon, LEFT, Outlined, TextButton, Title, Toast } from '@game/assets/theme';
import { QianpaoLevelScript } from '@game/client/handle/Game/roomPlay/qianpao/QianpaoLevelScript';
import { RoomPlayType } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { props } from '@game/common/props/roomPlays';
import { Animation, call, type Children, type Clip, ease, type NodeProps } from '@game/engine';
import { GiftButton } from '../../parts/rewards';
import { Arena } from './arena';
import { texture } from './look';

/**
 * Moves the inner "layout" and not the root of the damage number, so the root's own position is
 * left alone. The number pops up to full size within the first quarter second, and its opacity
 * stays full until the last key, so it can be read before it fades.
 */
const RISE: Clip = {
  name: 'rise',
  seconds: 1,
  nodes: {
    layout: {
      y: [0, 70, 90],
      scale: [
        [0, 0.4],
        [0.25, 1, ease.backOut],
      ],
      opacity: [255, 255, 255, 0],
    },
  },
};

/**
 * The crit sign stands in the layout before the number, so the two move and fade as one.
 */
const Damage = () => (
  <node name="damage">
    <Animation clips={[RISE]} />
    <layout name="layout" gap={4}>
      <sprite name="baoji" spriteFrame={texture('crit')} />
      <Digits name="lb" tone="gold" fontSize={56} />
    </layout>
  </node>
);

/** One kind of award with its "range". */
const Spoil = ({ picture, children, ...rest }: NodeProps & { picture?: string; children?: Children }) => (
  <node size={[150, 44]} {...rest}>
    <Icon picture={picture} side={44} at={[-54, 0]} />
    <Outlined name="range" fontSize={20} color={colors.gold} anchor={LEFT} size={[104, 28]} at={[-28, 0]} />
    {children}
  </node>
);

/**
 * The paths start at a node that may lie deep in the page: "propSpoil/icon" is inside the toast's
 * layout. First names should therefore stay unique here, and the three "range" labels are told
 * apart by their parents. The boss and the swords come from Arena, so their names must agree with
 * it. "propSpoil" has no picture of its own because the script receives its icon. The button in
 * "tokenSpoil" has the award's full size, 150 by 44, so a click anywhere on it counts.
 */
export const BossPage = () => (
  <node name="bossPanel">
    <QianpaoLevelScript
      p_currentLevelLb="level"
      p_progressBar="blood"
      p_progressLb="blood/label"
      p_bomCntLb="swordCount"
      p_bossNameLb="bossName"
      p_bossNode="arena/boss"
      p_attackSkeleton="arena/swords"
      p_attackInfoNode="damages"
      p_reduceHpPre={<Damage />}
      p_awardPropSprite="propSpoil/icon"
      p_awardPropCntLb="propSpoil/range"
      p_awardScoreCntLb="scoreSpoil/range"
      p_huayaoNode="tokenSpoil"
      p_huayaoling="tokenSpoil/range"
      surGiftNode="surpriseGift"
    />
    <Arena at={[0, 6]} scale={0.94}>
      <node name="damages" at={[0, 30]} />
    </Arena>
    <layout name="heading" gap={4} at={[0, 204]}>
      <Outlined text="第" fontSize={26} />
      <Title name="level" />
      <Outlined text="关 " fontSize={26} />
      <Title name="bossName" />
    </layout>
    <Bar name="blood" tone="red" dark text="" size={[340, 26]} at={[0, 170]} />
    <GiftButton play={RoomPlayType.QIANPAO} at={[222, 104]} />
    <Toast size={[530, 52]} at={[0, -170]}>
      <Outlined text="击杀奖励" fontSize={20} size={[42, 46]} wrap lineHeight={20} at={[-232, 0]} />
      <layout gap={4} at={[26, 0]}>
        <Spoil name="scoreSpoil" picture="fish/bag/icon/-1" />
        <Spoil name="propSpoil" />
        <Spoil name="tokenSpoil" picture={`fish/bag/icon/${props.CAVE_TOKEN.id}`}>
          <button
            name="info"
            size={[150, 44]}
            onClick={call(QianpaoLevelScript, 'onClickAward', String(props.CAVE_TOKEN.id))}
          />
        </Spoil>
      </layout>
    </Toast>
    <sprite spriteFrame="theme/pill" size={[130, 42]} at={[-190, -236]}>
      <Icon picture={texture('qumojian')} side={62} at={[-48, 2]} />
      <Digits name="swordCount" fontSize={28} size={[78, 34]} at={[18, 0]} />
    </sprite>
    <TextButton
      name="btn_blue"
      tone="blue"
      text="攻击1次"
      at={[-16, -236]}
      onClick={call(QianpaoLevelScript, 'onClickAttackOne')}
    />
    <TextButton
      name="btn_yellow"
      tone="gold"
      text="攻击全部"
      at={[174, -236]}
      onClick={call(QianpaoLevelScript, 'onClickAttackAll')}
    />
  </node>
);
