/*
 * Puts a message with all the chat faces on a sheet of paper, to show how text and pictures flow
 * together. It goes through the same rich text script that the chat uses.
 */
import type { Samples } from '@game/assets/Sample';
import { Paper } from '@game/assets/theme';
import { EMOJI_COUNT } from '@game/client/util/chatText/emojiCodes';
import { RichTextImg } from '@game/client/util/chatText/RichTextImg';
import { Prefab } from '@game/engine';

/**
 * Faces count from 1, so this reads "#1#2#3" and so on. The message itself also holds "#03", which
 * covers the form with a leading zero.
 */
const EVERY_FACE = Array.from({ length: EMOJI_COUNT }, (_, index) => `#${index + 1}`).join('');

const bubble = (
  <Paper size={[640, 240]}>
    <layout name="message" type="grid" size={[600, 0]} align="center" gap={2}>
      <RichTextImg p_layout="." fontSize={26} scaleVale={0.9} str={`打到黄金鲨了#03一起来吗？${EVERY_FACE}`} />
    </layout>
  </Paper>
);

export const samples: Samples = {
  chatText: {
    async show(canvas) {
      const node = canvas.addChild((await Prefab.from(bubble)).instantiate());
      // The script sits on the "message" node itself, and is told to lay out its text once the
      // node is on the canvas.
      node.get('message', RichTextImg).initStr();
    },
  },
};
