/*
 * Lays out the treasure-hunting page: a chart with one button per area, a details panel that
 * starts hidden, and a compass counter. The strings handed to HuntingPage match the names of nodes
 * in this tree, so a rename has to be made in both places. Clicks go back to the same component
 * through call, and those on an area carry its index as a string. Buttons, names and title
 * pictures all come from AREAS in one order, which keeps an index pointing at the same place
 * throughout.
 */
import {
  Caption,
  CloseButton,
  colors,
  Icon,
  LEFT,
  Outlined,
  Paragraph,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { AwardCell, awardNames } from '@game/assets/widgets/parts/awards';
import { seaGodRoadTreasureHunting as HuntingPage } from '@game/client/handle/layerScript/seaGodRoad/hunting/seaGodRoadTreasureHunting';
import { props } from '@game/common/props/seaGodRoad';
import { Animation, call, type Clip, ease } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look, res } from './look';
import { PAGE_AT, propIcon, RuleButton, ScenePage } from './pieces';
import { AREAS, type Place } from './places';

/**
 * One list names the award cells and is also handed to the script, so the two cannot drift apart.
 * The row in the details panel is centred for six: index * 95 - 238 runs from -238 to 237.
 */
const SLOTS = awardNames(6);

/**
 * The first and last keys are equal, so the loop starts again without a jump. The tilt turns with
 * the side: -5 at x -46, 6 at x 46. There is no key for y.
 */
const SAIL: Clip = {
  name: 'sail',
  seconds: 2.4,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': { x: [-46, 46, -46], angle: [-5, 6, -5] } },
};

/**
 * The time and the finished text share one spot, as do the two buttons, so one of each pair has to
 * be hidden whenever the preview is shown. The names inside repeat in each area, so a lookup must
 * start from the area's own node.
 */
const Area = ({ index, at }: { index: number; at: Place }) => (
  <button name={`area${index}`} size={[230, 190]} at={at} onClick={call(HuntingPage, 'onClickIsLand', String(index))}>
    <sprite spriteFrame={res(`area${index}`)} />
    <Icon picture={res(`areaName${index}`)} side={150} at={[0, -80]} />
    <node name="Preview" active={false}>
      <sprite name="Seeking" spriteFrame={res('galleon')} scale={0.62} at={[0, -6]}>
        <Animation clips={[SAIL]} playOnLoad />
      </sprite>
      <Toast size={[126, 34]} at={[0, 56]} />
      <Outlined name="TimeLbl" fontSize={24} at={[0, 56]} />
      <Outlined name="Finished" text="探宝完成" fontSize={24} color={colors.gold} at={[0, 56]} />
      <TextButton
        name="QuickBtn"
        text="立即完成"
        tone="gold"
        size={[130, 46]}
        at={[0, -40]}
        onClick={call(HuntingPage, 'onClickQuick', String(index))}
      />
      <TextButton
        name="GetBtn"
        text="领取"
        size={[130, 50]}
        at={[0, -40]}
        onClick={call(HuntingPage, 'onClickGetAward', String(index))}
      />
    </node>
  </button>
);

/**
 * One button serves both to start a hunt and to hurry it: the two captions lie on the same spot
 * and are handed to the script separately, to be shown in turn. The close button is inside this
 * node, so it appears and vanishes with the panel.
 */
const Details = () => (
  <node name="details" active={false}>
    <EventPanel look={look} size={[640, 440]}>
      <Icon name="areaTitle" side={220} at={[0, 191]} />
      <Text name="areaName" fontSize={28} anchor={LEFT} at={[-270, 148]} />
      <Text name="timeLeft" fontSize={24} color={colors.bad} anchor={[1, 0.5]} at={[270, 148]} />
      <Paragraph name="areaInfo" size={[540, 34]} anchor={LEFT} at={[-270, 108]} />
      <Text text="探宝奖励预览" fontSize={24} color={colors.faded} at={[0, 68]} />
      {SLOTS.map((name, index) => (
        <AwardCell name={name} side={86} at={[index * 95 - 238, 2]} />
      ))}
      <TextButton
        name="action"
        tone="go"
        size={[240, 68]}
        at={[0, -116]}
        onClick={call(HuntingPage, 'onClickTreasureHuntingOrQuick')}
      >
        <Icon name="costIcon" side={50} at={[-84, 4]} />
        <Outlined name="cost" fontSize={24} anchor={LEFT} at={[-58, 4]} />
        <Caption name="hunt" tone="go" text="探宝" fontSize={30} at={[48, 4]} />
        <Caption name="hurry" tone="go" text="加速" fontSize={30} at={[48, 4]} />
      </TextButton>
    </EventPanel>
    <CloseButton at={[312, 208]} onClick={call(HuntingPage, 'onClickHideTreasureNode')} />
  </node>
);

/**
 * Details comes after the scene, so that the open panel is drawn over the chart and its buttons.
 * The compass picture is given both to the script, for the cost, and to the counter.
 */
export const huntingPage = (
  <node name="hunting" at={PAGE_AT}>
    <HuntingPage
      p_isLandAry={AREAS.map((_, index) => `area${index}`)}
      p_compassCountLb="compasses/count"
      p_treasureNode="details"
      p_treasureTitleSp="areaTitle"
      p_treasureSpriteFrameAry={AREAS.map((_, index) => res(`areaName${index}`))}
      p_treasureNameLb="areaName"
      p_treasureInfoLb="areaInfo"
      p_treasureNodeAwardAry={SLOTS}
      p_treasureBtnIcon="costIcon"
      p_treasureHuntingSpriteFrame={propIcon(props.COMPASS)}
      p_treasureHuntingLbNode="hunt"
      p_treasureQuickLbNode="hurry"
      p_treasureConsumeCompassLb="cost"
      p_treasureTimeLb="timeLeft"
    />
    <ScenePage picture={res('chart')}>
      {AREAS.map((place, index) => (
        <Area index={index} at={place} />
      ))}
      <Outlined text="点击地图前往探宝" fontSize={24} at={[40, -214]} />
      <button
        name="compasses"
        spriteFrame="theme/pill"
        size={[236, 44]}
        at={[-318, 208]}
        onClick={call(HuntingPage, 'onClickGetCompass')}
      >
        <Icon picture={propIcon(props.COMPASS)} side={50} at={[-98, 1]} />
        <Outlined text="拥有指南针：" anchor={LEFT} at={[-68, 1]} />
        <Outlined name="count" anchor={LEFT} at={[62, 1]} />
      </button>
    </ScenePage>
    <Details />
    <RuleButton onClick={call(HuntingPage, 'onClickRule')} />
  </node>
);
