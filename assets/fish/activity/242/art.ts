/*
 * Defines the pictures of activity 242. The stage set comes from stageLook, fed with this
 * activity's colours, its snail, meadow and cottage; the three step pictures are added under the
 * same path, where addIconToDesk looks them up by name.
 */
import { icon, layers, plate, under } from '@game/assets/art';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { clownfish } from '@game/assets/fish/fish/drawings/reefFish';
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

/**
 * In home, the fish is sized to 92 on a plate of 112, which leaves about 10 around it.
 */
export default {
  ...stageLook('fish/activity/242', {
    title: '添加到桌面',
    short: '添加桌面',
    letters: { fill: ['#ffffff', '#f4ffc0', '#c8f05a'], edge: '#2a5a14' },
    frame: { top: '#a8d84a', bottom: '#5a9a24', rim: '#f8ffc8', edge: '#2a5210', ink: '#ffffff' },
    paper: '#fbfff0',
    sideType: 242,
    host: draw.snail,
    scene: draw.meadow(SCENE_SIZE),
    token: draw.home(),
  }),
  ...under('/fish/activity/242/', {
    menu: icon('globe-with-meridians', '', 124),
    add: icon('mobile-phone-with-arrow', '', 124),
    home: layers(plate(112, 'blue', { corner: 28, rim: 3 }), sized(clownfish(), 92, { at: [0, 2] })),
  }),
};
