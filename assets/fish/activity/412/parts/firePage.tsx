/*
 * Builds the fireworks page and the clip it plays. BURSTS feeds both the sprites and the SHOW
 * tracks, joined by the names `burst0` to `burst5`. The buttons all report to one handler of
 * Activity412YxView, and the show lies in the `eff` mask, which starts inactive.
 */
import { Icon, LEFT, Outlined, SignButton, TextButton } from '@game/assets/theme';
import { Activity412YxView, FireButton } from '@game/client/handle/layerScript/Activity/412/Activity412YxView';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { PAGE_SIZE, PageHead, PageScene } from '../../kit/parts/frames';
import { look } from './look';

/** Where each firework bursts, and when. */
const BURSTS: [picture: string, at: Pair, second: number, scale: number][] = [
  ['red', [-160, 90], 0.5, 1],
  ['gold', [20, 130], 0.8, 1.25],
  ['blue', [200, 70], 1.1, 0.95],
  ['green', [-260, 10], 1.4, 0.75],
  ['gold', [120, 10], 1.6, 0.7],
  ['red', [0, 60], 1.8, 1.1],
];
/**
 * The last burst starts at 1.8 and fades for 1.2, so it ends exactly here; a later burst needs a
 * longer clip.
 */
const SECONDS = 3;

/**
 * Burst 1 has second 0.8 and scale 1.25: it stays at scale 0 until 0.8, springs to 1.25 by 1.25 s,
 * then creeps to 1.375 at the end. Its opacity holds at 255 until 1.3 and is 0 at 2.0. Opacity may
 * climb before the burst because a scale of 0 hides it.
 */
const SHOW: Clip = {
  name: 'animation2',
  seconds: SECONDS,
  events: [[0, 'playEffect', `${look}/fire`]],
  nodes: Object.fromEntries(
    BURSTS.map(([, , second, scale], index) => [
      `burst${index}`,
      {
        scale: [
          [0, 0],
          [second, 0],
          [second + 0.45, scale, ease.cubicOut],
          [SECONDS, scale * 1.1],
        ],
        opacity: [
          [0, 0],
          [second, 255],
          [second + 0.5, 255],
          [Math.min(SECONDS, second + 1.2), 0],
        ],
      },
    ]),
  ),
};

/**
 * Binds the shared handler to one FireButton value, which is how it tells the buttons apart.
 */
const press = (button: string) => call(Activity412YxView, 'clickBtnCb', button);

/**
 * The sprites start at opacity 0, so nothing shows before the clip drives them.
 */
export const firePage = (
  <node name="fire" size={PAGE_SIZE}>
    <Activity412YxView propIcons={['held/icon', 'price/icon']} />
    <PageScene picture={`${look}/fire/sky`} />
    <mask name="eff" size={PAGE_SIZE} radius={17} active={false}>
      <node name="effs">
        <Skeleton clips={[SHOW]} />
        <ClipSound />
        {BURSTS.map(([picture, at], index) => (
          <sprite name={`burst${index}`} spriteFrame={`${look}/fire/${picture}`} at={at} opacity={0} />
        ))}
      </node>
    </mask>
    <PageHead look={look} text="燃放盛世烟花，必得一份奖励">
      <node name="held" at={[210, 2]}>
        <Icon name="icon" side={46} />
        <Outlined name="haveProp" fontSize={24} anchor={LEFT} at={[30, 0]} />
      </node>
      <SignButton sign="plus" side={50} at={[336, 1]} onClick={press(FireButton.ROOM)} />
    </PageHead>
    <TextButton
      name="chances"
      tone="blue"
      text="概率公示"
      size={[150, 58]}
      at={[-270, -200]}
      onClick={press(FireButton.CHANCES)}
    />
    <TextButton name="fire" size={[220, 88]} at={[0, -188]} onClick={press(FireButton.FIRE)}>
      <Outlined text="燃放烟花" fontSize={30} at={[0, 20]} />
      <layout name="price" gap={4} at={[0, -16]}>
        <Icon name="icon" side={38} />
        <Outlined name="costProp" fontSize={24} />
      </layout>
    </TextButton>
    <TextButton
      name="tasks"
      tone="gold"
      text="做任务"
      size={[150, 58]}
      at={[270, -200]}
      onClick={press(FireButton.TASKS)}
    />
  </node>
);
