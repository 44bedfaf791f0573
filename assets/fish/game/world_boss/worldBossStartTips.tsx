/*
 * Lays out the card that announces the boss, with its start and close buttons wired to the view.
 */
import { colors, Paragraph, Title } from '@game/assets/theme';
import { WorldBossStartTipsView as View } from '@game/client/handle/Game/worldboss/WorldBossStartTipsView';
import { call } from '@game/engine';
import { StartCard } from '../boss/parts/views';
import { look } from './parts/places';

/**
 * The title stands at 56, the first line in the middle and the second at -46.
 */
export default (
  <node name="worldBossStartTips">
    <View startBtn="start" />
    <StartCard look={look} onStart={call(View, 'startClick')} onClose={call(View, 'closeClick')}>
      <Title text="海神已现身" fontSize={34} at={[0, 56]} />
      <Paragraph text="雷云翻涌，各大俱乐部已经出航！" fontSize={22} color={colors.white} />
      <Paragraph text="瞄准弱点，为俱乐部争夺第一。" color={colors.gold} at={[0, -46]} />
    </StartCard>
  </node>
);
