import { adjust, canvas, emoji, glow, rays, rect, under } from '@game/assets/art';

export default under('fish/rank/res/', {
  stage: canvas(
    [236, 484],
    rect([236, 484], ['#7a3fd0', '#3a1f8c 0.6', '#1c1458'], { corner: 22, stroke: '#ffd65a', strokeWidth: 3 }),
    adjust(rays(226), { at: [0, 96] }),
    glow(210, '#ffe680', { at: [0, 96], opacity: 0.6 }),
    emoji('sheaf-of-rice', 84, { at: [-72, 70], flip: true }),
    emoji('sheaf-of-rice', 84, { at: [72, 70] }),
  ),
  crown: emoji('crown', 84),
  points: emoji('star', 28),
  power: emoji('crossed-swords', 28),
  noble: emoji('military-medal', 28),
});
