import { icon, under } from '@game/assets/art';

export default under('/fish/activity/500/', {
  search: icon('magnifying-glass-tilted-left', '', 124),
  follow: icon('bell', '', 124),
  gift: icon('wrapped-gift', '', 124),
});
