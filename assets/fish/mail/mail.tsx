/*
 * Builds the mailbox: a list of mails on the left, the chosen mail on a sheet of paper to the
 * right, and bulk actions below. MailLayerScript on the root renders the rows and takes the button
 * presses, apart from a press on a row, which goes to that row's MailItemScript. The script is
 * given award cells as a prefab and the path of the scroll content they belong to. Parts that
 * depend on state, such as the empty page and the confirmation, are all in the tree and start
 * inactive.
 */
import {
  colors,
  Dim,
  Divider,
  LEFT,
  Outlined,
  Panel,
  panelSizes,
  Paper,
  Paragraph,
  RIGHT,
  Row,
  Text,
  TextButton,
  Well,
} from '@game/assets/theme';
import { PeekingHost } from '@game/assets/widgets/parts/host';
import { MailItemScript } from '@game/client/handle/layerScript/mail/MailItemScript';
import { MailLayerScript } from '@game/client/handle/layerScript/mail/MailLayerScript';
import { MailPage } from '@game/client/handle/layerScript/mail/MailPage';
import { call, type MethodName } from '@game/engine';
import { PropFrame } from '../common3/propFrame/parts/PropFrame';

const on = (method: MethodName<MailLayerScript>) => call(MailLayerScript, method);
/**
 * With a gap of 4 a row takes 88, so the 408 high list shows four whole rows and part of a fifth,
 * a hint that it scrolls.
 */
const ROW = [300, 84] as const;
const PAPER = [552, 420] as const;
/**
 * Leaves 31 free on both sides of the 552 wide paper.
 */
const TEXT_WIDTH = 490;

/**
 * Template for one list row. The read and unread icons share a position, as do the chosen look and
 * the button, so the script has to switch between them. typeSp gets no picture here.
 */
const row = (
  <node name="mailRow" size={ROW}>
    <MailItemScript />
    <Row name="blueSp" look="chosen" size={ROW} />
    <button
      name="yellowBtn"
      spriteFrame="theme/row"
      size={ROW}
      dips={false}
      onClick={call(MailItemScript, 'onClickYellow')}
    />
    <sprite name="readSp" spriteFrame="fish/mail/res/read" at={[-112, 2]} opacity={170} />
    <sprite name="unreadSp" spriteFrame="fish/mail/res/unread" at={[-112, 2]} />
    <Text name="titleLab" fontSize={22} anchor={LEFT} size={[210, 30]} at={[-74, 18]} />
    <sprite name="typeSp" at={[-46, -16]} />
    <Paragraph name="dateLab" fontSize={20} color={colors.faded} anchor={LEFT} at={[-10, -15]} />
    <sprite name="enclosureSp" spriteFrame="fish/mail/res/enclosure" at={[122, -14]} />
  </node>
);

/**
 * Subtracting half the height pins the top edge at y 132 whatever the height. The big sheet (326)
 * reaches down to -194. The small one (214) stops at -82, which leaves room for the award strip:
 * 124 high at scale 0.8 around -144, its top is near -94. Both sheets repeat the same four text
 * names, so each MailPage has to find them within its own sheet.
 */
const Sheet = ({ name, height }: { name: string; height: number }) => (
  <scrollView name={name} size={[TEXT_WIDTH + 10, height]} at={[0, 132 - height / 2]}>
    <MailPage conWhomLab="whom" conConLab="text" conFootLab="foot" conTimeLab="time" />
    <layout name="content" type="column" gap={2}>
      <Paragraph name="whom" fontSize={22} align="left" size={[TEXT_WIDTH, 0]} />
      <Paragraph name="text" fontSize={22} align="left" lineHeight={28} size={[TEXT_WIDTH, 0]} />
      <Paragraph name="foot" fontSize={20} align="right" color={colors.faded} size={[TEXT_WIDTH, 0]} />
      <Paragraph name="time" fontSize={20} align="right" color={colors.faded} size={[TEXT_WIDTH, 0]} />
    </layout>
  </scrollView>
);

/**
 * Order matters among siblings, as later ones are drawn on top. emptyNode has the full size of the
 * paper and comes last in it, so it hides title, text and awards at once. The tipsNode blocker
 * closes the tree, so while it is active it covers the whole mailbox and keeps presses from
 * reaching it.
 */
export default (
  <node name="mail">
    <MailLayerScript awardLay="awardScro/view/content" awardPre={<PropFrame />} />
    <Panel title="邮件" paper={false} onClose={on('onClickClose')} />
    <PeekingHost layers="fish/host/gull" at={[-340, 224]} />
    <Well size={[320, 420]} at={[-282, 14]} />
    <list name="itemLay" size={[310, 408]} at={[-282, 14]} gap={4} row={row} render={on('renderRow')} />
    <Outlined name="cntLab" anchor={LEFT} at={[-430, -230]} />
    <Paper size={PAPER} at={[166, 14]}>
      <Text name="conTitleLab" fontSize={30} size={[TEXT_WIDTH, 40]} at={[0, 174]} />
      <Divider width={TEXT_WIDTH} at={[0, 144]} />
      <Sheet name="bigScro" height={326} />
      <Sheet name="smlScro" height={214} />
      <scrollView name="awardScro" direction="horizontal" size={[450, 124]} scale={0.8} at={[-74, -144]}>
        <layout name="content" gap={8} padding={4} />
      </scrollView>
      <TextButton name="getAwardBtn" text="领取" size={[136, 58]} at={[190, -144]} onClick={on('onClickGetAward')} />
      <Paper name="emptyNode" size={PAPER} active={false}>
        <sprite spriteFrame="fish/mail/res/none" at={[0, 24]} />
        <Text text="暂无邮件" fontSize={26} color={colors.faded} at={[0, -124]} />
      </Paper>
    </Paper>
    <layout gap={12} anchor={RIGHT} at={[442, -232]}>
      <TextButton name="deleteAlltBtn" tone="blue" text="删除已读" size={[150, 52]} onClick={on('onClickDeleteAll')} />
      <TextButton name="deleteBtn" tone="red" text="删除" size={[126, 52]} onClick={on('onClickDelete')} />
      <TextButton name="oneKeyGetBtn" tone="gold" text="一键领取" size={[160, 52]} onClick={on('onClickOneKeyGet')} />
    </layout>
    <blocker name="tipsNode" size={[1400, 700]} active={false}>
      <Dim />
      <Panel title="温馨提示" size={panelSizes.small} />
      <Text name="tipsUpLab" fontSize={26} at={[0, 52]} />
      <Paragraph name="tipsDownLab" color={colors.bad} at={[0, 4]} />
      <TextButton name="tipsCancleBtn" tone="blue" text="取消" at={[-120, -116]} onClick={on('onClickTipsCancle')} />
      <TextButton name="tipsSureBtn" text="确定" at={[120, -116]} onClick={on('onClickTipsSure')} />
    </blocker>
  </node>
);
