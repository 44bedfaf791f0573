/*
 * Collects activity 500's pictures: the stage set with its owl, scene and token, and three icons
 * for the steps.
 */
import { icon, under } from '@game/assets/art';
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

/**
 * `host` receives the drawing function itself, whereas `scene` and `token` receive finished
 * pictures, so `postman` must not be called here.
 */
export default {
  ...stageLook('fish/activity/500', {
    title: '关注有礼',
    letters: { fill: ['#ffffff', '#fff4c0', '#ffe06a'], edge: '#7a4408' },
    frame: { top: '#ffc83c', bottom: '#e0901c', rim: '#fffbe0', edge: '#7a4408', ink: '#ffffff' },
    paper: '#fffaec',
    sideType: 500,
    host: draw.postman,
    scene: draw.treePost(SCENE_SIZE),
    token: draw.mail(),
  }),
  ...under('/fish/activity/500/', {
    search: icon('magnifying-glass-tilted-left', '', 124),
    follow: icon('bell', '', 124),
    gift: icon('wrapped-gift', '', 124),
  }),
};
