/*
 * Lays out the layer that presents gained awards, with an optional step for using them at once.
 * The first stage has a title, the award cells and a foot with countdown and buttons; the second
 * is a panel, inactive at first, for what was opened. OpenAwardLayerScript gets both stages, two
 * cell templates and the target nodes by name, and its handlers receive the clicks of either
 * stage.
 */
import { BonusLines } from '@game/assets/fish/shenQi/parts/BonusLines';
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { buttonSizes, colors, Icon, Outlined, Rays, TextButton } from '@game/assets/theme';
import { OpenAwardItemScript } from '@game/client/handle/layerScript/award/OpenAwardItemScript';
import { OpenAwardLayerScript as Layer } from '@game/client/handle/layerScript/award/OpenAwardLayerScript';
import { call } from '@game/engine';
import { Festive, Flash, SCREEN } from './parts/festive';

/**
 * Places the bonus lines and the two use buttons at the same height, so both move together.
 */
const BELOW_BAND = -208;
/** Below the buttons of whatever page lies beneath. */
const HINT = { fontSize: 24, color: colors.foam, at: [0, -298] } as const;

/**
 * The flash starts inactive here, unlike the one in the opened cell.
 */
const awardCell = (
  <node name="award">
    <PropFrame />
    <Flash name="dova_gx_icon_hdjl" active={false} />
  </node>
);

/**
 * The item script sits inside the cell and looks up the light, icon and name there, so these names
 * matter within the template and not to the layer.
 */
const openedCell = (
  <node name="opened">
    <OpenAwardItemScript lightAni="light" iconSp="icon" iconName="name" />
    <Rays size={[210, 210]} />
    <Icon side={128} />
    <Outlined name="name" fontSize={28} size={[196, 36]} at={[0, -98]} />
    <Flash name="light" />
  </node>
);

/**
 * Both titles lie at the same spot in the stage and titleArr lists them by name, the shown title
 * before the used one. The foot holds the countdown as well as the buttons: hiding useButtons
 * leaves the countdown alone, while hiding the foot removes both. Each stage has its own button
 * over the whole screen with its own handler, and the second lies within openedPanel, so it takes
 * no clicks while that panel is inactive.
 */
export default (
  <node name="openAwardLayer">
    <Layer
      layNode="awards"
      itemPre={awardCell}
      aniNode="stage"
      bgBtn="bg"
      countDownTimeLab="countDown"
      bagNode="bagTarget"
      cannonNode="cannonTarget"
      bulletGoBagNode="playTarget"
      titleArr={['showTitle', 'useTitle']}
      useBtnNode="useButtons"
      openUseNode="openedPanel"
      openUseLayNode="openedAwards"
      openAwardItemPre={openedCell}
      p_sqAwardLayerBonus="bonus"
      p_useBtnNode="foot"
    />
    <Festive name="stage">
      <sprite name="showTitle" spriteFrame="fish/award/res/gained" />
      <sprite name="useTitle" spriteFrame="fish/award/res/usable" />
    </Festive>
    <button name="bg" size={SCREEN} dips={false} silent onClick={call(Layer, 'onClickBg')} />
    <node name="awards" />
    <BonusLines y={BELOW_BAND} />
    <node name="foot">
      <Outlined name="countDown" {...HINT} active={false} />
      <layout name="useButtons" gap={48} at={[0, BELOW_BAND]}>
        <TextButton
          name="skip"
          text="稍后再用"
          tone="blue"
          size={buttonSizes.large}
          onClick={call(Layer, 'onClickUseClose')}
        />
        <TextButton name="useNow" text="立即使用" size={buttonSizes.large} onClick={call(Layer, 'onClickUse')} />
      </layout>
    </node>
    <node name="openedPanel" active={false}>
      <Festive name="openedStage">
        <sprite spriteFrame="fish/award/res/gained" />
      </Festive>
      <node name="openedAwards" />
      <Outlined text="点击空白处继续" {...HINT} />
      <button name="openedBg" size={SCREEN} dips={false} silent onClick={call(Layer, 'onClickOpenUseBg')} />
    </node>
    <node name="bagTarget" at={[-222, -268]} />
    <node name="cannonTarget" at={[0, -280]} />
    <node name="playTarget" at={[500, -280]} />
  </node>
);
