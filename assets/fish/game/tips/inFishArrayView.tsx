/*
 * Lays out a small toast with a fish picture on the left and two lines of fixed text beside it,
 * without any script.
 */
import { Icon, Outlined, Title, Toast } from '@game/assets/theme';
import { bodyNameOf, FISH_PICTURES } from '@game/common/fish/prefabs';

export default (
  <node name="inFishArrayView">
    <Toast size={[520, 130]} />
    <Icon picture={FISH_PICTURES + bodyNameOf(6)} side={84} at={[-190, 0]} />
    <Title text="鱼阵进行中" fontSize={38} at={[40, 22]} />
    <Outlined text="鱼群马上就来，请稍候" fontSize={24} at={[40, -28]} />
  </node>
);
