/*
 * Builds the wider banner, where one rich text carries the whole message next to the camp's
 * emblem.
 */
import { Rich } from '@game/assets/theme';
import { GodWarWinnerTips } from '@game/client/handle/layerScript/GodWar/GodWarWinnerTips';
import { CampEmblems } from './parts/Banner';

export default (
  <sprite name="welcomOnline" spriteFrame="theme/paper" size={[700, 54]}>
    <GodWarWinnerTips />
    <CampEmblems name="icon" at={[-338, 0]} />
    <Rich name="tips" fontSize={24} size={[610, 40]} at={[18, 0]} />
  </sprite>
);
