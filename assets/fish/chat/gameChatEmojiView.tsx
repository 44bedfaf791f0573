/*
 * Shows the chat faces as a grid of buttons, each of which passes its number to the view script as
 * a string. A press outside the panel or on its cross closes the view.
 */
import { CloseButton, Panel, Paper } from '@game/assets/theme';
import { GameChatEmojiView } from '@game/client/handle/Game/chat/GameChatEmojiView';
import { EMOJI_COUNT, emojiPath } from '@game/client/util/chatText/emojiCodes';
import { call, DESIGN } from '@game/engine';

const CELL = 72;
const COLUMNS = 8;
/**
 * The number of faces has to be a multiple of 8, or the height would not come out in whole rows.
 * The panel, its paper and the cross are all measured from this.
 */
const GRID = [COLUMNS * CELL, (EMOJI_COUNT / COLUMNS) * CELL] as const;
const FACES = Array.from({ length: EMOJI_COUNT }, (_, index) => index + 1);
const close = call(GameChatEmojiView, 'close');

/**
 * The outside button is twice the design size, so it reaches past the screen's edges, and it comes
 * before the panel so that the panel's own buttons lie over it.
 */
export default (
  <node name="gameChatEmojiView">
    <GameChatEmojiView />
    <button name="outside" size={[2 * DESIGN.width, 2 * DESIGN.height]} dips={false} silent onClick={close} />
    <Panel size={[GRID[0] + 48, GRID[1] + 48]} paper={false} at={[40, -36]}>
      <Paper size={[GRID[0] + 16, GRID[1] + 16]} />
      <layout name="faces" type="grid" size={GRID}>
        {FACES.map(number => (
          <button name={`face${number}`} size={[CELL, CELL]} onClick={call(GameChatEmojiView, 'click', `${number}`)}>
            <sprite name="picture" spriteFrame={emojiPath(number)} size={[54, 54]} />
          </button>
        ))}
      </layout>
      <CloseButton size={[56, 56]} at={[GRID[0] / 2 + 22, GRID[1] / 2 + 22]} onClick={close} />
    </Panel>
  </node>
);
