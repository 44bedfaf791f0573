import { typed, viewsIn } from '@game/client/util/views/viewsIn';

/** Apart from the hunt's other views, since the whole session listens for what it tells. */
export const conversionView = viewsIn('fish/activity/313/prefabs', {
  ConverExpTips: typed<{ name: string; count: number }>({
    name: 'SHANHAI_CHUMO_CONVEREXP_TIPS',
    file: 'converExpTipsLayer',
  }),
});
