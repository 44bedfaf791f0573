import { emoji, under } from '@game/assets/art';

const trophy = (name: string, glow: string) => emoji(name, 150, { outline: '#ffffff', shadow: 4, glow });

export default under('fish/Season/hall/res/', {
  junior: trophy('sports-medal', '#9be8ff'),
  senior: trophy('trophy', '#ffe680'),
});
