import { beam, clip, lightNet, rect, under } from '@game/assets/art';

const NET = [400, 140] as const;

export default under('/fish/game/ambience/', {
  beam: beam([150, 320]),
  caustics: clip(lightNet(NET, '#ffffff', '0.03 0.06', 5), rect(NET, ['#fff', '#fffa 0.4', '#fff0'])),
});
