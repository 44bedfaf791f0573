/*
 * Explains the card play before it starts: a bobbing portrait, three rules beside their card
 * pictures, a start button that calls the script's close, and a countdown line.
 */
import { Card, colors, LEFT, Outlined, TextButton, TitlePlate } from '@game/assets/theme';
import { LandFishRuleScript } from '@game/client/handle/Game/miniGames/landGod/LandFishRuleScript';
import { call } from '@game/engine';
import { Bobbing, CountDownLine } from '../parts/pieces';
import { ART } from './parts/cards';

/**
 * The first entry is a picture's key in the art folder, the second its rule.
 */
const RULES = [
  ['cardBack', '每回合15秒，从8张牌中翻开1张'],
  ['cardFace', '翻到元宝：赢得 炮倍×牌面倍数，再翻'],
  ['cardBlank', '翻到空牌：结束，带走全部奖励'],
];

/**
 * Bobbing sets y outright, so it has to repeat the sprite's own 40. The rules stand at 120, 30 and
 * -60.
 */
export default (
  <node name="landGodFishRuleView">
    <LandFishRuleScript />
    <Card tone="bronze" size={[760, 350]} at={[0, 44]} />
    <TitlePlate text="玩法说明" at={[0, 222]} />
    <sprite spriteFrame={`${ART}portrait`} at={[-350, 40]} scale={1.25}>
      <Bobbing y={40} />
    </sprite>
    {RULES.map(([picture, text], i) => (
      <node at={[-180, 120 - 90 * i]}>
        <sprite spriteFrame={ART + picture} scale={0.5} />
        <Outlined text={text} fontSize={27} color={colors.white} anchor={LEFT} at={[48, 0]} />
      </node>
    ))}
    <TextButton
      name="start"
      text="开始翻牌"
      size={[220, 72]}
      at={[0, -180]}
      onClick={call(LandFishRuleScript, 'close')}
    />
    <CountDownLine at={[0, -242]} />
  </node>
);
