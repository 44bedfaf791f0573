/*
 * Builds the badge on a cannon button and the halo behind an armed cannon, each from one component
 * with a switch for its two forms. In the badge, `showsTime` picks the side, the flag given to the
 * script and which of two overlapping labels is active, so they can't disagree. In the halo, the
 * outer circle throbs or appears while the ring inside it turns by itself, so the turning goes on
 * whatever the circle plays. Scripts find their nodes by name, so a renamed node needs its prop
 * renamed too.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Digits } from '@game/assets/theme';
import { armedCrabBtnScript as BadgeScript } from '@game/client/handle/Game/miniGames/armedCrab/armedCrabBtnScript';
import { armedCrabCircleScript as Circle } from '@game/client/handle/Game/miniGames/armedCrab/armedCrabCircleScript';
import { armedCrabTurnTableScript as TurnTable } from '@game/client/handle/Game/miniGames/armedCrab/armedCrabTurnTableScript';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { Animation } from '@game/engine';
import { selfClip, TIME_FONT } from '../../parts/pieces';

/**
 * Must equal the folder in `art.ts`. The slash at the end matters, since picture names are joined
 * on directly.
 */
export const ART = 'fish/game/specialPlay/armedCrab/res/';

/** Covers one of the cannon's two buttons. */
export const Badge = ({ showsTime = false }) => (
  <sprite name="badge" spriteFrame={`${ART}badge`} at={[showsTime ? 8 : -8, 3]}>
    <BadgeScript
      p_multiple="multiple"
      p_time="time"
      p_addTime="added"
      p_addTimeAnim="added"
      timer="."
      p_isRight={Number(showsTime)}
    />
    <TimerUtile />
    <Digits name="multiple" font={TIME_FONT} text="*2b" fontSize={28} size={[70, 36]} at={[0, 2]} active={!showsTime} />
    <Digits name="time" font={TIME_FONT} text="" fontSize={28} size={[70, 36]} at={[0, 2]} active={showsTime} />
    <Digits name="added" font={TIME_FONT} text="" fontSize={40} opacity={0}>
      <Animation
        clips={[selfClip('add', 1.2, { y: [30, 90, 110], scale: [0.5, 1.2, 1], opacity: [255, 255, 255, 0] })]}
      />
    </Digits>
  </sprite>
);

/** The ring behind a cannon that the crab has armed. */
export const Mark = ({ cannon }: { cannon: 'free' | 'power' }) => (
  <node name={`${cannon}CannonMark`}>
    <TurnTable p_anim="ring" />
    <node name="circle">
      <Circle p_anim="." />
      <Animation
        clips={[
          selfClip('throb', 1, { scale: [1, 1.05, 1] }),
          selfClip('appear', 0.4, { scale: [2, 1], opacity: [0, 255] }),
        ]}
      />
      <sprite name="ring" spriteFrame={`${ART}aura_${cannon}`}>
        <Animation
          clips={[{ name: 'turn', seconds: 12, loop: true, nodes: { '.': { angle: [0, 360] } } }]}
          playOnLoad
        />
      </sprite>
    </node>
    <Glints rate={10} speed={[260, 460]} />
  </node>
);
