/*
 * Builds the page where a kind is picked and cooked. Activity412MakeView finds its parts by the
 * node names given as props, and the kind buttons and the make button call back into it. The pot
 * idles in the looping `standby` clip, and `animation` is the one-off cooking shake.
 */
import { Icon, Row, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity412MakeView } from '@game/client/handle/layerScript/Activity/412/Activity412MakeView';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { PAGE_SIZE, PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * An index names its button, `kind0` to `kind4`, and goes to `clickTangYuanCb` as a string.
 */
const KINDS = [0, 1, 2, 3, 4];
/**
 * The steam tracks count from this point: a puff at y 210 is at 96 on the page.
 */
const POT_AT: Pair = [0, -114];

/**
 * Spread into a puff's track, which adds its own path; the puff swells while it fades in and out.
 */
const STEAM = { opacity: [0, 190, 0], scale: [0.4, 1, 1.5] };

/**
 * `standby` holds `steam1` at opacity 0, so just one puff rises while idle. `animation` starts and
 * ends with angle 0 and both scales 1, so it hands back to `standby` without a jump; its wider
 * frames are also flatter, as in 1.12 by 0.88.
 */
const CLIPS: Clip[] = [
  {
    name: 'standby',
    seconds: 3,
    loop: true,
    easing: ease.sineInOut,
    nodes: { pot: { scaleY: [1, 1.015, 1] }, steam0: { ...STEAM, y: [60, 150] }, steam1: { opacity: [0, 0] } },
  },
  {
    name: 'animation',
    seconds: 2.2,
    events: [[0, 'playEffect', `${look}/boil`]],
    nodes: {
      pot: {
        angle: [0, -4, 4, -5, 5, -5, 5, -3, 0],
        scaleX: [1, 1.05, 0.97, 1.05, 0.97, 1.12, 1],
        scaleY: [1, 0.95, 1.04, 0.95, 1.04, 0.88, 1],
      },
      steam0: { ...STEAM, x: [-50, -80], y: [50, 210] },
      steam1: { ...STEAM, x: [50, 84], y: [50, 190] },
    },
  },
];

/**
 * The strings on the controller must match the node names below. `mask` is page-sized and comes
 * last, so once activated it lies over the buttons too.
 */
export const makePage = (
  <node name="make" size={PAGE_SIZE}>
    <Activity412MakeView yxList="kinds" yxListView="kindsView" resList="materials" gl="halo" resultTy="result" />
    <node name="halo" at={[0, 60]}>
      <sprite spriteFrame={`${look}/image/halo`} scale={1.5} opacity={90} />
    </node>
    <PageHead look={look} text="挑选一种元宵，备齐食材即可下锅" />
    <node name="eff" at={POT_AT}>
      <Skeleton clips={CLIPS} defaultAnimation="standby" />
      <ClipSound />
      <sprite name="steam0" spriteFrame={`${look}/image/puff`} opacity={0} />
      <sprite name="steam1" spriteFrame={`${look}/image/puff`} opacity={0} />
      <sprite name="pot" spriteFrame={`${look}/image/pot`} scale={0.96} />
    </node>
    <Icon name="result" side={130} at={[0, 60]} active={false} />
    <node name="kindsView">
      <layout name="kinds" gap={8} at={[0, 82]}>
        {KINDS.map(index => (
          <button
            name={`kind${index}`}
            size={[140, 156]}
            onClick={call(Activity412MakeView, 'clickTangYuanCb', String(index))}
          >
            <Row size={[140, 156]} />
            <Row name="xz" look="chosen" size={[140, 156]} active={false}>
              <sprite spriteFrame="theme/chosen" size={[158, 174]} />
            </Row>
            <Icon name="icon" side={100} at={[0, 20]} />
            <sprite name="name" at={[0, -52]} />
          </button>
        ))}
      </layout>
    </node>
    <layout name="materials" gap={6} at={[-262, -150]}>
      {[0, 1, 2].map(index => (
        <AwardCell name={`material${index}`} side={68} />
      ))}
    </layout>
    <TextButton
      name="make"
      text="制作"
      size={[190, 72]}
      at={[256, -150]}
      onClick={call(Activity412MakeView, 'clickMakeCb')}
    />
    <blocker name="mask" size={PAGE_SIZE} active={false} />
  </node>
);
