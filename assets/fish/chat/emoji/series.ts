import { prefabSeries } from '@game/assets/prefabSeries';

const names = Array.from({ length: 24 }, (_, index) => `emoji_${String(index + 1).padStart(2, '0')}`);

export default prefabSeries(
  names,
  name => `fish/chat/emoji/${name}`,
  async name => (await import('./parts/ChatFace')).ChatFace({ name }),
);
