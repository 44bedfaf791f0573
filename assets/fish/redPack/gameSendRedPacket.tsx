/*
 * Lays out the view for sending a lucky bag: the open bag with its contents at the left, and the
 * number of bags, the wish and the buttons at the right. The send script is given node names and
 * paths for the parts it fills, plus a row template for the wish list. A press on the wish field
 * goes to that script, whereas a press on a wish goes to the script on its row.
 */
import { tones } from '@game/assets/art';
import { colors, Dim, Glow, LEFT, Outlined, Panel, Pill, RIGHT, Tab, Text, TextButton } from '@game/assets/theme';
import { SendRedPacketLayerScript as Send } from '@game/client/handle/layerScript/redPack/luckyBag/SendRedPacketLayerScript';
import { SendRPTipsLabScript } from '@game/client/handle/layerScript/redPack/luckyBag/SendRPTipsLabScript';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { ART } from './parts/look';

/**
 * Positions, not numbers of bags: they name the tabs count0 to count2 and are passed to onClickCnt
 * as text. The tabs have no caption here.
 */
const COUNTS = [0, 1, 2];
const WISH_WIDTH = 340;

/**
 * Template for one wish. It is 16 narrower than the list, and its own script handles the click.
 */
const WishRow = () => (
  <button
    name="wishRow"
    spriteFrame="widgets/chip"
    size={[WISH_WIDTH - 16, 50]}
    onClick={call(SendRPTipsLabScript, 'onClickLab')}
  >
    <SendRPTipsLabScript lab="text" />
    <Text name="text" size={[WISH_WIDTH - 40, 34]} />
  </button>
);

/**
 * Anchored at the right, so captions of different length all end at -186, 16 short of the wish
 * field's left edge at -170.
 */
const Heading = ({ text, y }: { text: string; y: number }) => (
  <Text text={text} fontSize={24} anchor={RIGHT} at={[-186, y]} />
);

/**
 * The on button lies exactly over the off button and starts inactive; the tick is its child, so
 * both appear together above the fixed box. Giving up and sending share onClickSend, told apart by
 * the text 'true' or 'false'. The wish list starts hidden and opens right below its field: the
 * field ends at y -23 and the list begins at -24. It follows the time and the two buttons because
 * it covers them, and zIndex -1 keeps its bubble behind the wishes. The warning about giving up
 * comes last, over everything else.
 */
export default (
  <node name="gameSendRedPacket">
    <Send
      scoreLab="score/value"
      diamondLab="diamonds/value"
      cntBtns={COUNTS.map(index => `count${index}`)}
      tipsLab="wish/text"
      tipsList="wishes"
      tipsLay="wishes/view/content"
      tipsPre={<WishRow />}
      timeLab="time"
      onBtn="on"
      offBtn="off"
      backTipNode="giveUpTip"
    />
    <Panel title="发福袋" size={[840, 520]} onClose={call(Send, 'onCloseClick')} />
    <node at={[-256, 0]}>
      <Glow size={[320, 400]} />
      <sprite spriteFrame={`${ART}openBag`} scale={0.6} at={[0, 10]} />
      <sprite spriteFrame={`${ART}title`} scale={0.6} at={[0, 126]} />
      <Outlined text="内含" outline={tones.red.edge} at={[0, 54]} />
      <Pill name="score" width={170} at={[0, 6]} />
      <Pill name="diamonds" icon={`fish/bag/icon/${PropId.DIAMOND}`} width={170} at={[0, -44]} />
      <button name="off" size={[200, 44]} at={[0, -192]} dips={false} onClick={call(Send, 'onClickOfforOn', 'off')} />
      <sprite spriteFrame="theme/box" scale={0.85} at={[-78, -192]} />
      <Text text="今日不再提示" anchor={LEFT} at={[-52, -192]} />
      <button
        name="on"
        size={[200, 44]}
        at={[0, -192]}
        dips={false}
        active={false}
        onClick={call(Send, 'onClickOfforOn', 'on')}
      >
        <sprite spriteFrame="theme/tick" scale={0.85} at={[-78, 0]} />
      </button>
    </node>
    <node at={[190, 0]}>
      <Text text="感谢充值！免费发个福袋，与渔友同乐" color={colors.faded} at={[-50, 152]} />
      <Heading text="福袋个数" y={80} />
      {COUNTS.map(index => (
        <Tab
          name={`count${index}`}
          spriteFrame="widgets/chip-dark"
          disabledSprite="widgets/chip-chosen"
          size={[106, 54]}
          at={[(index - 1) * 117, 80]}
          onClick={call(Send, 'onClickCnt', `${index}`)}
        />
      ))}
      <Heading text="祝福语" y={4} />
      <button
        name="wish"
        spriteFrame="theme/field"
        size={[WISH_WIDTH, 54]}
        at={[0, 4]}
        dips={false}
        onClick={call(Send, 'onClickMoreTips')}
      >
        <Text name="text" size={[WISH_WIDTH - 70, 34]} at={[-12, 0]} />
        <sprite spriteFrame="widgets/arrow" at={[WISH_WIDTH / 2 - 26, 0]} />
      </button>
      <Text name="time" color={colors.bad} at={[-50, -84]} />
      <TextButton name="giveUp" text="放弃" tone="red" at={[-156, -160]} onClick={call(Send, 'onClickSend', 'true')} />
      <TextButton name="send" text="发送" at={[56, -160]} onClick={call(Send, 'onClickSend', 'false')} />
      <scrollView name="wishes" size={[WISH_WIDTH, 216]} at={[0, -132]} active={false}>
        <sprite spriteFrame="fish/giftShop/res/bubble" size={[WISH_WIDTH, 224]} zIndex={-1} />
        <layout name="content" type="column" gap={3} padding={3} />
      </scrollView>
    </node>
    <node name="giveUpTip" active={false}>
      <Dim />
      <Panel title="提示" size={[560, 320]} />
      <Text text="放弃后福袋将消失，确定放弃吗？" fontSize={26} at={[0, 30]} />
      <TextButton name="cancel" text="再想想" at={[110, -76]} onClick={call(Send, 'onClickBackTipCancle')} />
      <TextButton name="sure" text="确定放弃" tone="red" at={[-110, -76]} onClick={call(Send, 'onClickBackTipSure')} />
    </node>
  </node>
);
