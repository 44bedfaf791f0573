/*
 * Makes a prefab for each chat face from one component, with the name as the only difference.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { EMOJI_COUNT } from '@game/client/util/chatText/emojiCodes';

/**
 * Index 0 gives "emoji_01" and index 9 gives "emoji_10".
 */
const names = Array.from({ length: EMOJI_COUNT }, (_, index) => `emoji_${String(index + 1).padStart(2, '0')}`);

/**
 * The component is imported inside the callback, so it loads when a face is first built.
 */
export default prefabSeries(
  names,
  name => `fish/chat/emoji/${name}`,
  async name => (await import('./parts/ChatFace')).ChatFace({ name }),
);
