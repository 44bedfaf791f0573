/*
 * Makes the small pictures of the skin list, keyed by the file names under which its cards and
 * buttons ask for them.
 */
import { captioned, emblem, lettering, medallion, under } from '@game/assets/art';

export default under('/fish/cannonSelect/res/', {
  get: lettering('获取', 26, { fill: '#7a3b00', edge: '#ffe680' }),
  set: lettering('使用', 26, { fill: '#ffffff', edge: '#0e5a22' }),
  setOk: lettering('使用中', 26, { fill: '#ffffff', edge: '#4b5563' }),
  new: captioned('新', [44, 34], 'red'),
  skill: medallion('high-voltage', 48, 'purple'),
  buff: medallion(emblem('linked-rings', 30, { tone: 'gold' }), 48, 'teal'),
});
