/*
 * Lays out the customer service window with two pages in the same place: a help page with three
 * ways to get in touch, and a feedback page with a text field and contact details. The help page
 * shows first and the feedback page starts inactive. One script answers nearly every tap and
 * switches the parts by their node names.
 */
import {
  Divider,
  Icon,
  LEFT,
  Outlined,
  Panel,
  Paragraph,
  Rich,
  Tab,
  Text,
  TextButton,
  TextField,
  colors,
  firstTabOf,
  panelSizes,
} from '@game/assets/theme';
import { QzoneHideButtonScript } from '@game/client/handle/layerScript/channel/qzone/QzoneHideButtonScript';
import { ServiceLayerScript } from '@game/client/handle/layerScript/service/ServiceLayerScript';
import { call } from '@game/engine';

/**
 * Node name, label, tone and script method of each card. The name also picks the picture under
 * fish/custom_service, so a new way needs a picture of that name.
 */
const WAYS = [
  ['online', '在线客服', 'blue', 'open800'],
  ['phone', '客服电话', 'teal', 'clickPhone'],
  ['feedback', '意见反馈', 'orange', 'clickFeedBack'],
] as const;
/**
 * The keys become node names that the script's four contact fields refer to; the values are the
 * headings shown.
 */
const CONTACTS = { tel: '客服电话', wechat: '微信公众号', group: 'QQ群', qq: '客服QQ' };

/**
 * Three cards of 200 with two gaps of 20 make a row 640 wide.
 */
const HelpPage = () => (
  <node name="helpPage" at={[82, 0]}>
    <Text text="若您在游戏中遇到任何疑问，可及时通过以下方式联系我们" fontSize={24} at={[0, 166]} />
    <Text
      text="（如您对游戏有什么建议或意见，也可向我们反馈，我们会认真聆听）"
      fontSize={20}
      color={colors.faded}
      at={[0, 126]}
    />
    <layout type="row" gap={20} at={[0, -60]}>
      {WAYS.map(([name, text, tone, handler]) => (
        <button
          name={name}
          spriteFrame={`theme/card-${tone}`}
          size={[200, 270]}
          onClick={call(ServiceLayerScript, handler)}
        >
          <Icon picture={`fish/custom_service/${name}`} side={128} at={[0, 36]} />
          <Outlined text={text} fontSize={32} at={[0, -74]} />
        </button>
      ))}
    </layout>
  </node>
);

/**
 * The note takes at most 50 characters, the same number as in the line that counts what is left;
 * change both together. The hint is anchored by its top left corner at (-312, 180), just inside
 * the field's corner at (-330, 196), so it reads as a placeholder. Each contact row starts
 * inactive, with an empty "txt" beside its heading, until the script has something to show there.
 */
const FeedbackPage = () => (
  <node name="feedbackPage" at={[82, 0]} active={false}>
    <TextField
      name="note"
      multiline
      maxLength={50}
      size={[660, 180]}
      at={[0, 106]}
      onBegin={call(ServiceLayerScript, 'onClickFeedBackEditBegan')}
      onEnd={call(ServiceLayerScript, 'onClickFeedBackEditEnd')}
      onReturn={call(ServiceLayerScript, 'onClickFeedBackEditReturn')}
    />
    <Paragraph
      name="hint"
      text="如您对我们的游戏有意见或者建议,请在此输入信息并提交给我们,我们会阅读每一条留言"
      color={colors.faded}
      size={[620, 0]}
      anchor={[0, 1]}
      at={[-312, 180]}
    />
    <Rich name="left" text="(还可输入50字)" anchor={LEFT} at={[-324, -16]} />
    <TextButton name="commit" text="提交" at={[244, -28]} onClick={call(ServiceLayerScript, 'onClickFeedBackCommit')} />
    <Divider width={660} at={[0, -78]} />
    <Icon name="contactPicture" picture="fish/custom_service/online" side={96} at={[-270, -164]} />
    <layout type="column" at={[-200, -164]}>
      {Object.entries(CONTACTS).map(([name, heading]) => (
        <node name={name} size={[2, 36]} active={false}>
          <Text text={heading} color={colors.faded} anchor={LEFT} />
          <Text name="txt" anchor={LEFT} at={[130, 0]} />
        </node>
      ))}
    </layout>
    <TextButton
      name="lock"
      tone="blue"
      at={[244, -164]}
      active={false}
      onClick={call(ServiceLayerScript, 'onClickLock')}
    >
      <sprite name="lockText" spriteFrame="fish/custom_service/res/wz_sdbj" at={[0, 3]} />
    </TextButton>
  </node>
);

/**
 * "lockText" is a picture rather than text, so changing the lock button's wording means swapping
 * its sprite frame, for which a lock and an unlock lettering exist.
 */
export default (
  <node name="custom_service">
    <ServiceLayerScript
      kefuHelpBtn="tab"
      kefuHelp="helpPage"
      feedBack="feedbackPage"
      onlineSerBtn="online"
      servicePhoneBtn="phone"
      feedBackBtn="feedback"
      feedBackTelNode="tel"
      feedBackWXNode="wechat"
      feedBackQQQNode="group"
      feedBackQQNode="qq"
      feedBackTipSp="contactPicture"
      feedBackTipLab="hint"
      feedBackEdit="note"
      feedBackRich="left"
      lockBtn="lock"
      lockSp="lockText"
    />
    <Panel title="客服" tabs onClose={call(ServiceLayerScript, 'onClickClose')} />
    <Tab text="客服帮助" chosen at={firstTabOf(panelSizes.large)} onClick={call(ServiceLayerScript, 'clickKeFu')}>
      <QzoneHideButtonScript />
    </Tab>
    <HelpPage />
    <FeedbackPage />
  </node>
);
