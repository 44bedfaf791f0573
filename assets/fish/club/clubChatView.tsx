/*
 * Builds the club chat window: a list of messages above a bar for voice, typing, emoji and
 * sending. The list creates its rows from the Message template and hands them to the view script's
 * renderEvent, while a second script inside the row holds the references to that row's parts. Taps
 * on a bubble go to the row script, and the controls around the list go to the view script.
 */
import { colors, Divider, Icon, SignButton, Text, TextButton, TextField } from '@game/assets/theme';
import { ClubChatItemViewScript } from '@game/client/handle/layerScript/club/chat/ClubChatItemViewScript';
import { ClubChatViewScript } from '@game/client/handle/layerScript/club/chat/ClubChatViewScript';
import { RichTextImg } from '@game/client/util/chatText/RichTextImg';
import { call, Layout } from '@game/engine';
import { ClubPanel, RES } from './parts/pieces';

/**
 * Shared by the rows, the list and the divider. The send button also ends at 232 + 58 = 290, half
 * of this width, so a change here calls for moving the bar's controls as well.
 */
const WIDTH = 580;
/**
 * Centre line of the input bar. The list ends at 38 - 206 = -168 and the divider lies at -172, so
 * the bar starts below both.
 */
const BAR_Y = -210;

/**
 * Row template with nested layouts, which the script receives separately as p_layoutA to
 * p_layoutD. The bubble's 60 is only a starting width: its own Layout has autoWidth and 16 of side
 * padding, so it follows its content. Text and voice icon both live inside the bubble. The row
 * starts with the bubble_other picture, and the script is given a second one, bubble_mine, to
 * switch to.
 */
const Message = () => (
  <node name="chatRow" size={[WIDTH, 92]}>
    <ClubChatItemViewScript
      p_spHead="head"
      p_nickName="nickName"
      p_spVip="vip"
      p_lbMessageTime="time"
      p_layoutA="whole"
      p_layoutB="upper"
      p_layoutC="sender"
      p_layoutD="lower"
      p_messageLayout="bubble"
      p_message="message"
      p_audioNode="voice"
      p_lbAudioTime="seconds"
      p_bgSpriteFrame="fish/chat/bubble_other"
      p_rightBgSpriteFrame="fish/chat/bubble_mine"
    />
    <layout name="whole" type="row" gap={8} align="center">
      <Icon name="head" side={64} />
      <node name="lines" size={[1, 84]}>
        <layout name="upper" type="row" gap={10} align="center" at={[0, 28]}>
          <layout name="sender" type="row" gap={6} align="center">
            <Text name="nickName" font="font/body" fontSize={20} />
            <Icon name="vip" size={[58, 24]} />
          </layout>
          <Text name="time" font="font/body" fontSize={20} color={colors.faded} />
        </layout>
        <layout name="lower" type="row" gap={6} align="center" at={[0, -14]}>
          <button
            name="bubble"
            spriteFrame="fish/chat/bubble_other"
            size={[60, 52]}
            dips={false}
            silent
            onClick={call(ClubChatItemViewScript, 'itemClick')}
          >
            <Layout type="row" padding={[16, 0]} align="center" autoWidth />
            <layout name="message" type="row" align="center">
              <RichTextImg p_layout="." p_fzytFont="font/body" fontSize={22} scaleVale={0.55} />
            </layout>
            <Icon name="voice" picture="fish/chat/voice" side={28} />
          </button>
          <Text name="seconds" />
        </layout>
      </node>
    </layout>
  </node>
);

/**
 * The template type expands to names such as "sendClick", plus "notReadMsg", so a misspelt handler
 * fails to compile instead of failing on tap.
 */
const on = (method: `${'send' | 'emoji' | 'audio' | 'min' | 'close'}Click` | 'notReadMsg') =>
  call(ClubChatViewScript, method);

/**
 * sendClick is bound twice, to the send button and to the return key of the text field. The unread
 * button starts hidden with an empty text; it overlaps the top right of the list and follows it in
 * the tree so that it stays on top. The minimise button is a sibling of the panel, not a child, so
 * its position is relative to the root node.
 */
export default (
  <node name="clubChatView">
    <ClubChatViewScript
      p_scrollView="messages"
      p_editBox="field"
      p_nodeNotReadMsg="unread"
      p_lbNotReadLabel="unread/label"
    />
    <ClubPanel title="俱乐部聊天" size={[650, 580]} onClose={on('closeClick')}>
      <list
        name="messages"
        size={[WIDTH, 412]}
        at={[0, 38]}
        row={<Message />}
        render={call(ClubChatViewScript, 'renderEvent')}
      />
      <Divider width={WIDTH} at={[0, -172]} />
      <button name="audio" spriteFrame={`${RES}voice`} at={[-264, BAR_Y]} onClick={on('audioClick')} />
      <TextField placeholder="和伙伴们说点什么" size={[322, 54]} at={[-66, BAR_Y]} onReturn={on('sendClick')} />
      <button name="emoji" spriteFrame={`${RES}face`} at={[132, BAR_Y]} onClick={on('emojiClick')} />
      <TextButton text="发送" size={[116, 54]} at={[232, BAR_Y]} onClick={on('sendClick')} />
      <TextButton
        name="unread"
        text=""
        tone="gold"
        size={[180, 44]}
        at={[200, 216]}
        active={false}
        onClick={on('notReadMsg')}
      />
    </ClubPanel>
    <SignButton name="minimise" sign="minus" at={[236, 276]} onClick={on('minClick')} />
  </node>
);
