/*
 * Announces that an island is unlocked and offers one of two ways on. The next and getAward
 * buttons are handed to the Next script by node name, and each click, like the panel's close
 * button, calls a method of that script.
 */
import { buttonSizes, Icon, Rays, Text, TextButton } from '@game/assets/theme';
import { RichManNextLevel as Next } from '@game/client/handle/Game/miniGames/richMan/RichManNextLevel';
import { call } from '@game/engine';
import { EventPanel, Figure } from '../kit/parts/frames';
import { look, pictureOf } from './parts/look';

/**
 * Both buttons spread this, so they lie exactly on top of each other; getAward starts inactive,
 * which keeps just one visible at first.
 */
const BUTTON = { size: buttonSizes.large, at: [110, -104] } as const;

export default (
  <node name="richmanNextLevelLayer">
    <Next p_getAwardBtn="getAward" p_nextBtn="next" />
    <EventPanel look={look} title="解锁成功" size={[660, 400]} onClose={call(Next, 'closeClick')}>
      <Figure look={look} scale={0.8} at={[-180, 0]} />
      <Rays size={[200, 200]} at={[110, 76]} />
      <Icon picture={pictureOf('unlocked')} side={130} at={[110, 76]} />
      <Text text="这座岛上的锁全部打开啦！" fontSize={28} at={[110, -24]} />
      <TextButton name="next" text="前往下一岛" fontSize={32} {...BUTTON} onClick={call(Next, 'nextLevel')} />
      <TextButton
        name="getAward"
        tone="gold"
        text="去领大奖"
        {...BUTTON}
        active={false}
        onClick={call(Next, 'getAward')}
      />
    </EventPanel>
  </node>
);
