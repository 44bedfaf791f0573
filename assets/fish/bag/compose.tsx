/*
 * Lays out the compose screen: the player's materials on the left, and on the right a bench with
 * the result above and what it needs below. ComposeLayerScript gets the containers, which start
 * empty, together with the templates for their cells and for the two dialogs. Need, Confirmation
 * and Success each carry a script of their own that fills their labels and takes their clicks.
 */
import {
  Card,
  Cell,
  colors,
  Dim,
  Outlined,
  Panel,
  panelSizes,
  Paper,
  Rays,
  Rich,
  Row,
  SignButton,
  Text,
  TextButton,
  Title,
  Well,
} from '@game/assets/theme';
import { ComposeCount, ComposeLayerScript } from '@game/client/handle/layerScript/bag/compose/ComposeLayerScript';
import { MaterialItemScript } from '@game/client/handle/layerScript/bag/compose/MaterialItemScript';
import { SuccessComposeScript } from '@game/client/handle/layerScript/bag/compose/SuccessComposeScript';
import { SureComposeScript } from '@game/client/handle/layerScript/bag/compose/SureComposeScript';
import { PROP_FRAME } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { call } from '@game/engine';
import { PropGrid } from './parts/PropGrid';

/**
 * One needed material. The script sits on the button itself, so a click reaches the script of that
 * very cell. Four of them with gaps of 6 take 482 of the 508 wide row behind them; a fifth would
 * stick out.
 */
const Need = () => (
  <button name="need" size={[116, 140]} onClick={call(MaterialItemScript, 'onClickIcon')}>
    <MaterialItemScript iconSp="icon" nameLab="name" cntLab="count" />
    <Cell dark side={88} at={[0, 24]} />
    <Outlined name="name" fontSize={20} size={[116, 24]} at={[0, -34]} />
    <Outlined name="count" size={[116, 28]} at={[0, -58]} />
  </button>
);

/**
 * Asks before composing. The question has no text here and comes from SureComposeScript, which
 * also hears both answers.
 */
const Confirmation = () => (
  <node name="sureCompose">
    <SureComposeScript richLab="question" />
    <Dim />
    <Panel title="提示" size={panelSizes.small} />
    <Rich name="question" font="font/display" fontSize={38} lineHeight={48} at={[0, 30]} />
    <TextButton
      name="cancel"
      text="取消"
      tone="blue"
      at={[-110, -120]}
      onClick={call(SureComposeScript, 'onClickCancle')}
    />
    <TextButton name="sure" text="确定" at={[110, -120]} onClick={call(SureComposeScript, 'onClickSure')} />
  </node>
);

/**
 * Shows what was made. The rays stand before the cell so that they shine out from behind it.
 */
const Success = () => (
  <node name="successCompose">
    <SuccessComposeScript iconSp="icon" nameLab="name" cntLab="cnt" />
    <Dim />
    <Panel title="合成成功" size={panelSizes.small} />
    <Rays size={[230, 230]} at={[0, 36]} />
    <Cell side={120} at={[0, 40]} />
    <Text name="name" fontSize={30} at={[0, -56]} />
    <TextButton name="done" text="确定" at={[0, -126]} onClick={call(SuccessComposeScript, 'onCloseSure')} />
  </node>
);

/**
 * Both compose buttons call the same method and differ only in the ComposeCount they pass. "empty"
 * lies outside the bench, so its places count from the screen's middle: the bench stands at [174,
 * -18], which puts its "targets" at y 116 and its "needs" at -90, and the placeholder cells at 112
 * and -88 cover about the same spots. It starts hidden and comes after the bench, so it is drawn
 * on top.
 */
export default (
  <node name="compose">
    <ComposeLayerScript
      itemComLay="materials/view/content"
      propComLay="targets"
      matComLay="needs"
      nameLab="targetName"
      emptyNode="empty"
      composeButtons={['bench/all', 'bench/once']}
      itemPre={PROP_FRAME}
      matComPre={<Need />}
      itemInfoPre="fish/compose/ItemInfo"
      sureComPre={<Confirmation />}
      successComPre={<Success />}
    />
    <Panel title="道具合成" paper={false} />
    <Well size={[338, 484]} at={[-271, -18]} />
    <Title text="我的材料" fontSize={24} at={[-271, 196]} />
    <PropGrid name="materials" columns={3} height={430} at={[-271, -39]} />
    <Paper name="bench" size={[532, 484]} at={[174, -18]}>
      <Card tone="purple" size={[508, 196]} at={[0, 134]} />
      <Rays size={[180, 180]} opacity={130} at={[0, 126]} />
      <Title name="targetName" fontSize={28} at={[0, 202]} />
      <layout name="targets" gap={28} at={[0, 134]} />
      <Row look="dark" size={[508, 160]} at={[0, -70]} />
      <sprite name="arrow" spriteFrame="fish/bag/res/into" at={[0, 26]} />
      <layout name="needs" gap={6} at={[0, -72]} />
      <TextButton
        name="all"
        text="全部合成"
        tone="gold"
        at={[-110, -196]}
        onClick={call(ComposeLayerScript, 'onClickCompose', ComposeCount.ALL)}
      />
      <TextButton
        name="once"
        text="合成"
        at={[110, -196]}
        onClick={call(ComposeLayerScript, 'onClickCompose', ComposeCount.ONE)}
      />
    </Paper>
    <node name="empty" active={false}>
      <Outlined text="捕鱼可以获得合成材料" color={colors.foam} at={[-271, -18]} />
      <Cell side={112} at={[174, 112]}>
        <Outlined text="?" fontSize={64} />
      </Cell>
      {[-126, 0, 126].map(x => (
        <Cell dark side={88} at={[174 + x, -88]} />
      ))}
    </node>
    <SignButton sign="close" at={[448, 266]} onClick={call(ComposeLayerScript, 'onClickCloseBtn')} />
  </node>
);
