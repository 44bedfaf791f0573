/*
 * Lays out the task strip and everything that can appear on it. The strip is a blocker that starts
 * transparent and one slide away from its resting place, and FadeWithSlide is given that resting x
 * and the same distance. Three empty nodes mark the start and end places beside it. The claim
 * button, the lit award plate, the rays, the news and the hand start inactive, so the strip opens
 * in its plain look. Clicks on the claim button and on the switch go to GameButtonLayer.
 */
import { Bar, colors, Digits, Icon, Rays, SignButton } from '@game/assets/theme';
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { FadeWithSlide } from '@game/client/handle/Game/btn/tasks/FadeWithSlide';
import { RoomConfig } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { Animation, call, type Clip, ease } from '@game/engine';
import { throb } from './clips';

const ART = 'fish/gameButton/gameTask/res/';
const REST = [146, 600] as const;
/**
 * Differs from REST in x alone, by moveDistance. FadeWithSlide gets the same distance, so the
 * hidden place and the length of the slide have to change together.
 */
const OUT_OF_SIGHT = [REST[0] + RoomConfig.moveDistance, REST[1]] as const;
/**
 * Shared by both award plates and the rays, so swapping the plain look for the lit one does not
 * shift it. The icon and the score take their x from here but keep a y of their own.
 */
const AWARD = [-103, 1] as const;

/**
 * The name serves as both the clip's name and the path of the node it moves, so the sprite must be
 * called the same as its clip. It plays once: the sprite pops up to full size by 0.35 s, is opaque
 * from 0.15 s to 1.5 s and has faded out at 1.8 s.
 */
const news = (name: string): Clip => ({
  name,
  seconds: 1.8,
  nodes: {
    [name]: {
      scale: [
        [0, 0.2],
        [0.35, 1, ease.backOut],
      ],
      opacity: [
        [0, 0],
        [0.15, 255],
        [1.5, 255],
        [1.8, 0],
      ],
    },
  },
});

/**
 * The clip writes y around zero, so the offset belongs on the taskHand holder and not on the hand
 * itself.
 */
const POINT: Clip = {
  name: 'point',
  seconds: 0.8,
  loop: true,
  easing: ease.sineInOut,
  nodes: { hand: { y: [0, -12, 0] } },
};

/**
 * Starts both inactive and not interactable, so showing it is not enough to let it take a click.
 * The throb scales the plate with its label, while the 272 by 64 click area, as large as the
 * strip, keeps its size.
 */
const Claim = () => (
  <button
    name="taskClaim"
    size={[272, 64]}
    dips={false}
    interactable={false}
    active={false}
    onClick={call(GameButtonLayer, 'gameTaskArchive')}
  >
    <Animation clips={[throb('glow', 'plate', 0.08)]} />
    <sprite name="plate" spriteFrame="theme/button-go" size={[188, 36]} at={[30, -14]}>
      <label string="点击领取" fontSize={19} outline="#0e5a22" outlineWidth={2} at={[0, 2]} />
    </sprite>
  </button>
);

/** The newbie task at the top left. */
export const TaskCorner = () => (
  <>
    <node name="taskStartPos" at={REST} />
    <node name="taskFixStartPos" at={REST} />
    <node name="taskEndPos" at={OUT_OF_SIGHT} />
    <blocker name="gameTaskNode" at={OUT_OF_SIGHT} size={[272, 64]} opacity={0}>
      <FadeWithSlide restX={REST[0]} distance={RoomConfig.moveDistance} />
      <sprite name="frameBg" spriteFrame={`${ART}uncompress/frame_off`} />
      <sprite name="normalIconBg" spriteFrame={`${ART}icon_bg`} at={AWARD} />
      <sprite name="awardIconBg" spriteFrame={`${ART}icon_bg_on`} at={AWARD} active={false} />
      <node name="taskLight" at={AWARD} active={false}>
        <Animation clips={[throb('shine', 'rays', 0.25)]} />
        <Rays size={[84, 84]} color={colors.white} />
      </node>
      <Icon name="taskAwardIcon" side={38} at={[AWARD[0], 6]} />
      <Digits name="taskScore" text="" fontSize={18} size={[66, 22]} at={[AWARD[0] + 2, -17]} />
      <richText name="taskTitle" fontSize={19} outline={colors.night} outlineWidth={2} size={[194, 26]} at={[30, 14]} />
      <Bar name="taskProgress" dark tone="gold" size={[176, 20]} scale={0.9} at={[30, -13]} />
      <Claim />
      <node name="taskStatus" at={[20, -54]} active={false}>
        <Animation clips={[news('complete'), news('fresh')]} />
        <sprite name="complete" spriteFrame={`${ART}complete`} opacity={0} />
        <sprite name="fresh" spriteFrame={`${ART}fresh`} opacity={0} />
      </node>
      <node name="taskHand" at={[96, -46]} active={false}>
        <Animation clips={[POINT]} playOnLoad />
        <sprite name="hand" spriteFrame={`${ART}hand`} />
      </node>
      <SignButton
        sign="right"
        name="switchToRoomPlay"
        side={40}
        at={[124, -38]}
        onClick={call(GameButtonLayer, 'clickSwitchRoomPlayAndNewPlayerTask')}
      />
    </blocker>
  </>
);
