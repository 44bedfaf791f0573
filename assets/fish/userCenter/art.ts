import { icon, under } from '@game/assets/art';

export default under('/fish/userCenter/switch/', {
  1: icon('gear'),
  2: icon('musical-notes'),
  3: icon('collision'),
  4: icon('joystick'),
  5: icon('speaker-high-volume'),
  6: icon('sparkles'),
});
