/*
 * Lays out one skill: icon, name and level at the left, two columns of effects at the right, and
 * the upgrade below. The script is handed node names, so a `name` here and the matching prop must
 * change together. The costs with their button, and the line for a finished skill, share the low
 * part of the panel, so they are alternatives and not neighbours.
 */
import { colors, Icon, LEFT, Rays, Row, Text, TextButton } from '@game/assets/theme';
import { KongFuInfoTips } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/practice/KongFuInfoTips';
import { call } from '@game/engine';
import { Cost } from '../../parts/pieces';
import { Notice } from '../../parts/popUps';

/**
 * The three lines have no names; the script gets only the layout's name, so their order alone
 * tells them apart. A fourth effect needs a fourth entry in the array.
 */
const Gains = ({ name, text, x, color }: { name: string; text: string; x: number; color: string }) => (
  <Row size={[210, 180]} at={[x, 104]}>
    <Text text={text} color={colors.faded} at={[0, 62]} />
    <layout name={name} type="column" gap={6} at={[0, -20]}>
      {[0, 1, 2].map(() => (
        <Text fontSize={26} color={color} />
      ))}
    </layout>
  </Row>
);

/**
 * The upgrade button lies inside `promotable`, so hiding that node takes the button away along
 * with the costs.
 */
export default (
  <node name="kongfuInfoTips">
    <KongFuInfoTips
      kfIconSprite="skillIcon"
      kfnameLabel="skillName"
      levelLabel="level"
      stageLabel="stage"
      promotableNode="promotable"
      unpromotableNode="mastered"
      currentLevelInfoNode="current"
      nextLevelInfoNode="next"
      nextLevelNeedNode="costs"
    />
    <Notice title="功法详情" size={[760, 500]} onClose={call(KongFuInfoTips, 'onClickClose')}>
      <Rays size={[220, 220]} color="#ffc21a" at={[-232, 104]} />
      <Icon name="skillIcon" side={140} at={[-232, 110]} />
      <Text name="skillName" fontSize={30} at={[-232, 14]} />
      <Text name="level" fontSize={26} color="#d2521b" at={[-232, -24]} />
      <Gains name="current" text="当前效果" x={0} color={colors.ink} />
      <Gains name="next" text="下级效果" x={224} color={colors.good} />
      <Text text="境界要求：" fontSize={24} anchor={LEFT} at={[-100, -18]} />
      <Text name="stage" fontSize={24} color={colors.bad} anchor={LEFT} at={[16, -18]} />
      <node name="promotable">
        <Text text="升级消耗" fontSize={24} at={[-232, -78]} />
        <layout name="costs" gap={24} anchor={LEFT} at={[-96, -78]}>
          <Cost />
          <Cost />
        </layout>
        <TextButton
          name="promote"
          text="升级"
          size={[200, 62]}
          at={[0, -158]}
          onClick={call(KongFuInfoTips, 'onClickPromoteKongFu')}
        />
      </node>
      <Text name="mastered" text="此功法已修炼圆满" fontSize={32} color={colors.good} at={[0, -124]} />
    </Notice>
  </node>
);
