import { icon, layers, plate, under } from '@game/assets/art';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { clownfish } from '@game/assets/fish/fish/drawings/reefFish';

export default under('/fish/activity/242/', {
  menu: icon('globe-with-meridians', '', 124),
  add: icon('mobile-phone-with-arrow', '', 124),
  home: layers(plate(112, 'blue', { corner: 28, rim: 3 }), sized(clownfish(), 92, { at: [0, 2] })),
});
