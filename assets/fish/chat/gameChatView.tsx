/*
 * Lays out the chat window: a message list with a hint for when it is empty, and an input line
 * below with the channel button, text field, faces, voice and send. The channel button's handler
 * belongs to the view script, which also gets the hidden channel strip as its pop-up. A choice
 * there calls the script with the channel's key from CHANNELS. The list's content starts empty and
 * is handed to the script to fill.
 */
import { colors, Icon, Panel, Paper, RoundButton, SignButton, Text, TextButton, TextField } from '@game/assets/theme';
import { CHANNELS } from '@game/client/handle/Game/chat/channels';
import { DROP_DOWN_Y, GameChatView } from '@game/client/handle/Game/chat/GameChatView';
import { emojiPath } from '@game/client/util/chatText/emojiCodes';
import { ChatChannel, LONGEST_CHAT_TEXT } from '@game/common/data/chat';
import { call } from '@game/engine';

/**
 * One height for the whole input line, so its controls stay level when it moves.
 */
const INPUT_Y = -208;
/**
 * Shared by the paper, the hint and the scroll view. The scroll view is 730 by 356, which leaves 7
 * at the sides and 8 above and below inside the paper.
 */
const LIST = { at: [0, 18], size: [744, 372] } as const;

/** Slides up from behind the input line. */
const ChannelChoice = () => (
  <mask name="channelWindow" size={[396, 84]} at={[-174, -128]}>
    <blocker name="channels" spriteFrame="theme/row-dark" size={[392, 80]} at={[0, DROP_DOWN_Y.closed]}>
      {Object.entries(CHANNELS).map(([channel, { button }], index) => (
        <button
          name={`channel${channel}`}
          spriteFrame={button}
          at={[(index - 1) * 124, 0]}
          onClick={call(GameChatView, 'typeSelectClick', channel)}
        />
      ))}
    </blocker>
  </mask>
);

/**
 * The text field accepts three times as many characters as the placeholder names, so the field
 * alone doesn't hold a message to that limit. The return key and the send button call the same
 * method. The channel button starts with the picture of the desk channel.
 */
export default (
  <node name="gameChatView">
    <GameChatView
      p_editBox="input"
      p_scrollView="messages"
      p_type="channelBtn"
      p_popLayout="channels"
      p_layout="content"
      p_emptyHint="emptyHint"
    />
    <Panel title="聊天" size={[784, 520]} paper={false} onClose={call(GameChatView, 'closeClick')} />
    <SignButton sign="minus" name="minimise" side={60} at={[306, 246]} onClick={call(GameChatView, 'minClick')} />
    <Paper {...LIST} />
    <node name="emptyHint" at={LIST.at}>
      <Icon picture="fish/chat/empty" side={96} at={[0, 30]} />
      <Text text="和同桌打个招呼吧" color={colors.faded} at={[0, -46]} />
    </node>
    <scrollView name="messages" at={LIST.at} size={[730, 356]}>
      <layout name="content" type="column" size={[730, 0]} gap={6} padding={[0, 6]} />
    </scrollView>
    <ChannelChoice />
    <button
      name="channelBtn"
      spriteFrame={CHANNELS[ChatChannel.DESK].button}
      at={[-314, INPUT_Y]}
      onClick={call(GameChatView, 'popSelectClick')}
    />
    <TextField
      name="input"
      placeholder={`说点什么吧（最多${LONGEST_CHAT_TEXT}字）`}
      maxLength={3 * LONGEST_CHAT_TEXT}
      size={[352, 52]}
      at={[-74, INPUT_Y]}
      onReturn={call(GameChatView, 'sendClick')}
    />
    <RoundButton
      name="emojiBtn"
      icon={emojiPath(1)}
      side={64}
      at={[140, INPUT_Y]}
      onClick={call(GameChatView, 'emojiClick')}
    />
    <RoundButton
      name="voiceBtn"
      icon="fish/chat/microphone"
      side={64}
      at={[208, INPUT_Y]}
      onClick={call(GameChatView, 'audioClick')}
    />
    <TextButton
      name="send"
      text="发送"
      size={[124, 54]}
      at={[310, INPUT_Y]}
      onClick={call(GameChatView, 'sendClick')}
    />
  </node>
);
