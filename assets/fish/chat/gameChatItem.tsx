/*
 * Lays out one chat message as a row: the sender's name, channel badge and VIP badge, then a
 * bubble that holds either text or a voice message. The item script gets all these nodes and the
 * pictures it may swap in. A click on the bubble goes to the same script.
 */
import { colors, Icon, Text } from '@game/assets/theme';
import { GameChatItemView } from '@game/client/handle/Game/chat/GameChatItemView';
import { RichTextImg } from '@game/client/util/chatText/RichTextImg';
import { call, Layout } from '@game/engine';

const ART = 'fish/chat/';

/**
 * The bubble starts with the "mine" picture, and the script holds the "other" one. The voice part
 * starts inactive, so a message shows as text until the script changes that. The bubble's own
 * layout has an automatic width with 18 of padding at the sides, which lets it follow its content.
 */
export default (
  <layout name="gameChatItem" type="row" size={[0, 62]} gap={6} align="center">
    <GameChatItemView
      p_layout="."
      p_typeSprite="channel"
      p_vip="vip"
      p_nickName="nickName"
      p_messageLayout="bubble"
      p_message="message"
      p_audioLayout="voice"
      p_audioLabel="seconds"
      p_bgSpriteFrame={`${ART}bubble_other`}
      p_tz={`${ART}badge_desk`}
      p_fj={`${ART}badge_room`}
      p_jlb={`${ART}badge_club`}
    />
    <node name="sender" size={[136, 56]}>
      <Text name="nickName" font="font/body" fontSize={20} size={[132, 26]} at={[0, 14]} />
      <sprite name="channel" at={[-35, -13]} />
      <sprite name="vip" size={[66, 26]} sizeMode="contain" at={[33, -13]} />
    </node>
    <button
      name="bubble"
      spriteFrame={`${ART}bubble_mine`}
      size={[60, 56]}
      dips={false}
      silent
      onClick={call(GameChatItemView, 'itemClick')}
    >
      <Layout type="row" padding={[18, 0]} align="center" autoWidth />
      <layout name="message" type="row" align="center">
        <RichTextImg p_layout="." p_fzytFont="font/body" fontSize={22} scaleVale={0.85} />
      </layout>
      <layout name="voice" type="row" gap={8} align="center" active={false}>
        <Icon picture={`${ART}voice`} side={28} />
        <Text name="seconds" color={colors.ink} />
      </layout>
    </button>
  </layout>
);
