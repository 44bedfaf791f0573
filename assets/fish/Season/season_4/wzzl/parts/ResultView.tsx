/*
 * Shows the outcome of a challenge, with one layout for victory and defeat. The verdict selects
 * the line of text, the sound, the title picture and the root's name, and adds rays behind a
 * victory. The title lands by a clip that plays on load, while Result takes the presses of the two
 * buttons and is given the names of the nodes it works on.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, colors, Icon, Rays, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Season4ChallengeResult as Result } from '@game/client/handle/Season/season_4/Season4ChallengeResult';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { Animation, call, type Clip, ease, type Pair } from '@game/engine';
import { look, res } from '../../parts/look';

/**
 * Positions inside the panel count from its middle. Two buttons of 190 with a gap of 70 have their
 * centres at -130 and 130, which is why the cost stands at x 130, right above the button for going
 * on. A change of width or gap has to move the cost as well.
 */
const SIZE: Pair = [640, 420];

/** Above the awards, or in their place. */
const LINES = {
  success: { text: '获得奖励', fontSize: 24, at: [0, 104] },
  failed: { text: '提升武将等级或调整阵容，再来挑战吧', fontSize: 28, at: [0, 40] },
} as const;

/**
 * The sound has the same name as the verdict, so success plays the sound success under res. The
 * title shrinks from 2.2 times its size to 1 in half a second, slightly overshooting through
 * backOut. The key verdict must stay equal to the name of the title sprite, or the clip has
 * nothing to move.
 */
const arrive = (sound: string): Clip => ({
  name: 'arrive',
  seconds: 0.5,
  events: [[0.02, 'playEffect', `${res}/${sound}`]],
  nodes: {
    verdict: {
      scale: [
        [0, 2.2],
        [0.5, 1, ease.backOut],
      ],
    },
  },
});

/** How a challenge ended. */
export const ResultView = ({ verdict }: { verdict: 'success' | 'failed' }) => (
  <node name={`challenge_${verdict}`}>
    <Result viewArea="panel" need="cost" tips="hint" />
    <Animation clips={[arrive(verdict)]} playOnLoad />
    <ClipSound />
    <node name="mask" size={BACKDROP_SIZE} />
    {verdict === 'success' && <Rays size={[820, 820]} at={[0, 150]} />}
    <EventPanel look={look} title="" size={SIZE}>
      <Text {...LINES[verdict]} />
      <AwardRow name="awards" count={5} side={84} at={[0, 36]} />
      <layout name="ways" gap={70} at={[0, -106]}>
        <TextButton text="提升战力" tone="gold" size={[190, 66]} onClick={call(Result, 'clickUpCb')} />
        <TextButton name="goOn" text="继续出征" size={[190, 66]} onClick={call(Result, 'clickGoOnCb')} />
      </layout>
      <node name="cost" size={[100, 40]} at={[130, -46]}>
        <AwardIconComponent AwardBreak />
        <Icon side={40} at={[-24, 0]} />
        <Text name="cnt" fontSize={24} at={[20, 0]} />
      </node>
    </EventPanel>
    <sprite name="verdict" spriteFrame={`${res}/${verdict}`} at={[0, 190]} />
    <Text name="hint" text="点击空白处关闭" fontSize={22} color={colors.foam} at={[0, -296]} />
  </node>
);
