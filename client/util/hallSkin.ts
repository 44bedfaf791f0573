/*
 * Chooses the prefabs, track and background of the hall: the platform decides whether a New Year
 * skin exists at all, and GameUtil whether it is on now.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { GameUtil } from '@game/client/util/GameUtil';

/** What the hall is put together from. */
export interface HallSkin {
  screen: string;
  middle: string;
  track: number;
  /** A background that replaces the scene's own. */
  background?: string;
}

const PLAIN: HallSkin = { screen: '/fish/room/top_buttom', middle: '/fish/room/middle', track: 1 };
const NEW_YEAR: HallSkin = {
  screen: '/fish/room/top_buttomNewYear',
  middle: '/fish/room/middleNewYear',
  track: 6,
  background: 'fish/bg/newyear_bg',
};

export function currentSkin(): HallSkin {
  const platform = PlatformAPI.instance;
  // Copied, because PLAIN is shared and its middle must stay for the platforms that have the New
  // Year skin.
  if (!platform.hasNewYearSkin()) return { ...PLAIN, middle: platform.getHallMiddlePrefabPath() };
  return GameUtil.getIsNweYearSkin() ? NEW_YEAR : PLAIN;
}
