import { type Art, circle, emoji, type Picture, sideIcon, type Tone, tones, under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { type Face, heroIcon } from '@game/assets/fish/activity/centre/pageArt';
import { octopusKing } from '@game/assets/fish/fish/drawings/bosses';
import { goldenTurtle, greenTurtle, jellyfish } from '@game/assets/fish/fish/drawings/creatures';
import { blueShark, dolphin, goldenWhale, seal, silverShark } from '@game/assets/fish/fish/drawings/hunters';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';
import {
  angelfish,
  anglerfish,
  butterflyfish,
  clownfish,
  puffer,
  tang,
} from '@game/assets/fish/fish/drawings/reefFish';

/** The events that have no art of their own, by type. */
const FACES: Record<number, Face> = {
  101: ['限时特卖', '#e8593c', silverShark, 'alarm-clock'],
  110: ['福利卡', '#1f9a55', goldenTurtle, 'credit-card'],
  113: ['每日特惠', '#e0559f', seal, 'shortcake'],
  220: ['下载有礼', '#1f8fe0', dolphin, 'mobile-phone-with-arrow'],
  221: ['绑定有礼', '#14a085', greenTurtle, 'mobile-phone'],
  223: ['新版有礼', '#7a5cf0', tang, 'rocket'],
  231: ['收藏有礼', '#ef8a1c', anglerfish, 'bookmark'],
  232: ['空间礼包', '#8a4fe0', jellyfish, 'gem-stone'],
  233: ['收集大战', '#2f9fd0', octopusKing, 'puzzle-piece'],
  234: ['分享有礼', '#3aa0d8', puffer, 'megaphone'],
  235: ['开运福袋', '#d42a3a', 111, 'red-envelope'],
  236: ['海神馈赠', '#1f6fc8', 91, 'gem-stone'],
  237: ['投资计划', '#2a9a4a', goldenWhale, 'money-with-wings'],
  242: ['添加桌面', '#2f62c8', clownfish, 'desktop-computer'],
  407: ['通行证', '#c9782e', blueShark, 'ticket'],
  500: ['关注有礼', '#d9459c', butterflyfish, 'bell'],
  501: ['七日豪礼', '#5a55d6', angelfish, 'glowing-star'],
};

const thingIcon = (name: string, title: string, frame: Tone, figure: Picture): Art =>
  sideIcon(name, { title, figure, frame, letters: { fill: ['#ffffff', '#fff3a0'], edge: frame.edge } });

const firstCharge = chest(skinOf('#8a4fe0'), 3);

export default Object.assign(
  under('/fish/room/act_Icon/', {
    newYearGround: circle(76, { radial: ['#ff6a4a', '#c41f2a'] }, { stroke: '#ffd65a', strokeWidth: 3 }),
  }),
  thingIcon('346', '首充', tones.gold, firstCharge),
  thingIcon('10-2', '首充礼包', tones.gold, firstCharge),
  thingIcon('gifts', '特惠礼包', tones.red, emoji('wrapped-gift')),
  thingIcon('more', '更多活动', tones.purple, emoji('circus-tent')),
  ...Object.entries(FACES).map(([type, face]) => heroIcon(type, face)),
) as Art;
