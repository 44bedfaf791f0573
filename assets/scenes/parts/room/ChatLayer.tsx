/*
 * Holds the room's chat: the button that opens it, the other seat's speech bubble and the club
 * chat. GameChatLayer is given the button, the bubble and the node "top" that carries the bubble.
 * The bubble starts hidden and has its own script, GameChatTipsView, which answers a click on the
 * bubble and one on its close button with different methods. The bubble's width follows its words.
 */
import { CloseButton } from '@game/assets/theme';
import { GameChatLayer, TOP_X } from '@game/client/handle/Game/chat/GameChatLayer';
import { GameChatTipsView } from '@game/client/handle/Game/chat/GameChatTipsView';
import { ClubChatLayerScript } from '@game/client/handle/layerScript/club/chat/ClubChatLayerScript';
import { RichTextImg } from '@game/client/util/chatText/RichTextImg';
import { call, DESIGN, Layout } from '@game/engine';
import { Layer } from './Layer';

/** Hangs from the other seat's panel. Its text is drawn at 0.55 of its size. */
const DeskMateBubble = () => (
  <node name="chatTip" active={false}>
    <GameChatTipsView p_label="words" p_btn="chatBubble" />
    <button
      name="chatBubble"
      spriteFrame="fish/chat/bubble_tip"
      size={[60, 52]}
      at={[0, -32]}
      onClick={call(GameChatTipsView, 'openGmaeChatView')}
    >
      <Layout type="row" gap={6} padding={[14, 0]} align="center" autoWidth />
      <layout name="words" type="row" align="center">
        <RichTextImg p_layout="." p_fzytFont="font/body" fontSize={36} scaleVale={1.45} />
      </layout>
      <CloseButton name="closeTip" size={[30, 30]} onClick={call(GameChatTipsView, 'closeClikc')} />
    </button>
    <sprite name="tail" spriteFrame="fish/chat/bubble_tail" at={[0, -3]} />
  </node>
);

/**
 * "topCentre" fixes the height and the middle of the room, so the values of TOP_X are offsets from
 * that middle, and "top" begins at the one for a running task. The club chat shares the chat
 * button's height, 78 units to its right.
 */
export const ChatLayer = () => (
  <Layer name="gameChatLayer">
    <GameChatLayer p_top="top" p_topTipsView="chatTip" p_chatBtn="chatBtn" />
    <node name="topCentre" at={[DESIGN.width / 2, 572]}>
      <node name="top" at={[TOP_X.duringTask, 0]}>
        <DeskMateBubble />
      </node>
    </node>
    <button name="chatBtn" spriteFrame="fish/chat/entrance" at={[44, 43]} onClick={call(GameChatLayer, 'chatClick')} />
    <node name="clubChat" at={[122, 43]}>
      <ClubChatLayerScript />
    </node>
  </Layer>
);
