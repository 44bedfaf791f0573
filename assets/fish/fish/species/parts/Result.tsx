/*
 * Composes the page for a caught figure: a view script with its clip, a spotlight in the kind's
 * colour, and the dancing `Puppet` above title and score. `Script` picks one of four views by
 * kind, and `Result` has to build the plates which that view binds, so the two must branch alike
 * on `MIN_LOONG`.
 */
import { Outlined } from '@game/assets/theme';
import { celebrate, Spotlight, SumPlate } from '@game/assets/UI1/parts/show';
import { Fish155Result } from '@game/client/handle/Game/fishKinds/results/Fish155Result';
import { RESULT_VIEWS, WHEEL_AFTER_RESULT } from '@game/client/handle/Game/fishKinds/results/resultViews';
import { settlementMainView as MainView } from '@game/client/handle/Game/fishKinds/results/settlementMainView';
import { settlementMainViewFish213 as StagedView } from '@game/client/handle/Game/fishKinds/results/settlementMainViewFish213';
import { settlementPlus as PlusView } from '@game/client/handle/Game/fishKinds/results/settlementPlus';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { Animation, type Element, type NodeProps, Skeleton } from '@game/engine';
import { LOOKS } from '../looks';
import { pictureOf, soundOf } from '../puppet';
import { steps } from './dances';
import { Puppet } from './Puppet';

const { TangYuan, MIN_LOONG } = FISHNAMETYPE;
/** The count takes three seconds, and its end stays to be read. */
const SECONDS = 4.2;
/**
 * The position in this list gives the node names `stage0` to `stage2`, both where the view is told
 * of them and where the plates are built. Only the first plate starts active.
 */
const STAGES = [
  { text: '大奖', scale: 1 },
  { text: '巨奖', scale: 1.1 },
  { text: '至尊大奖', scale: 1.2 },
];

/**
 * `countFrom` delays the count and lengthens the clip equally: 0 gives 4.2 seconds with the mark
 * at 3, and 1 gives 5.2 with the mark at 4. The name comes after the spread so that it wins over
 * any that `celebrate` sets.
 */
const clipOf = (countFrom: number) => ({
  ...celebrate(SECONDS + countFrom, [3 + countFrom], [[0, 'playEffect', soundOf('result')]]),
  name: 'animation',
});

/** The script that suits what the kind gives its view, and the player that it needs. */
function Script({ kind }: { kind: number }): Element {
  if (kind === TangYuan) return [<Skeleton clips={[clipOf(1)]} />, <Fish155Result p_mainSpine="." p_scoreLb="score" />];
  // `get` yields undefined for a kind that `RESULT_VIEWS` does not list, and the view then
  // receives no name.
  const fields = { p_mainAnim: '.', p_viewNmae: RESULT_VIEWS.get(kind) };
  const player = <Animation clips={[clipOf(0)]} />;
  if (kind === MIN_LOONG) return [player, <StagedView {...fields} p_nodeAry={STAGES.map((_, i) => `stage${i}`)} />];
  const View = WHEEL_AFTER_RESULT.has(kind) ? PlusView : MainView;
  return [player, <View {...fields} p_scoreLb="score" />];
}

/**
 * The props are spread after the default name, so a stage's own name replaces `scorePlate`.
 */
const ScorePlate = ({ text, ...props }: NodeProps & { text: string }) => (
  <SumPlate name="scorePlate" size={[560, 118]} {...props}>
    <Outlined name="caption" text={text} fontSize={26} at={[0, -76]} />
  </SumPlate>
);

/** The figure dances over its motto and the plate on which its score counts up. */
export function Result({ kind }: { kind: number }) {
  const caption = `捕获${speciesOf(kind).name}`;
  return (
    <node name={`result${kind}`}>
      <Script kind={kind} />
      <ClipSound />
      <Spotlight coins={26} seconds={SECONDS} color={LOOKS[kind].colour} />
      <node name="body">
        <node name="figure" at={[0, 100]}>
          <Puppet
            kind={kind}
            clips={[steps(kind, { seconds: 4, moves: ['sway', 'roar', 'sway', 'roar'] })]}
            scale={1.15}
          />
        </node>
        <sprite name="heading" spriteFrame={pictureOf(kind, 'title')} at={[0, -72]} />
        <node name="plate" at={[0, -178]}>
          {kind === MIN_LOONG ? (
            STAGES.map(({ text, scale }, i) => (
              <ScorePlate name={`stage${i}`} text={`${caption} · ${text}`} scale={scale} active={i === 0} />
            ))
          ) : (
            <ScorePlate text={caption} />
          )}
        </node>
      </node>
    </node>
  );
}
