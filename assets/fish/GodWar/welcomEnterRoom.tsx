/*
 * Builds the banner that greets a winning camp's officer entering the room, with GodWarWinnerTips
 * beside the texts.
 */
import { LEFT, Outlined, tones } from '@game/assets/theme';
import { GodWarWinnerTips } from '@game/client/handle/layerScript/GodWar/GodWarWinnerTips';
import { CampEmblems } from './parts/Banner';

/**
 * Common text style. The name spreads it first and then overrides size and outline, so the order
 * of props matters.
 */
const ink = { fontSize: 24, outline: tones.gold.ink };

export default (
  <sprite name="welcomEnterRoom" spriteFrame="theme/title" size={[620, 54]}>
    <GodWarWinnerTips />
    <CampEmblems name="type" at={[-290, 0]} />
    <Outlined text="恭迎优胜方神官" {...ink} anchor={LEFT} at={[-232, 5]} />
    <Outlined
      name="name"
      {...ink}
      fontSize={26}
      font="font/body"
      color="#fffbe0"
      outline="#8a1214"
      size={[190, 36]}
      at={[66, 5]}
    />
    <Outlined text="降临" {...ink} at={[206, 5]} />
  </sprite>
);
