/*
 * Shows the crickets just caught in a grid, over rays and a frame, until the player touches the
 * screen. The whole backdrop is a button, and the hint below the frame is a second one with the
 * same call, so either leads to onClick.
 */
import { BACKDROP_SIZE, Outlined, Rays, Title } from '@game/assets/theme';
import { Activity431GetTips } from '@game/client/handle/layerScript/Activity/431/Activity431GetTips';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { HeroCell } from './parts/cricket';
import { look } from './parts/look';

/**
 * The list, 930 by 340, leaves margins of 25 and 30 inside the frame; title and hint lie outside
 * it, above 200 and below -200.
 */
export default (
  <node name="getTips">
    <DestroyUnLockPopViewList />
    <Activity431GetTips p_list="list" />
    <button size={BACKDROP_SIZE} dips={false} onClick={call(Activity431GetTips, 'onClick')}>
      <Rays size={[760, 760]} opacity={120} />
      <sprite spriteFrame={`${look}/look/frame`} size={[980, 400]} />
      <Title text="捕获蟋蟀" fontSize={44} at={[0, 226]} />
      <list
        name="list"
        size={[930, 340]}
        columns={5}
        gap={10}
        lackCenter
        row={<HeroCell figure={0.58} />}
        render={call(Activity431GetTips, 'listCall')}
      />
      {/* The list takes the touches in the middle. */}
      <button name="close" size={[300, 72]} at={[0, -236]} onClick={call(Activity431GetTips, 'onClick')}>
        <Outlined text="点击屏幕继续" />
      </button>
    </button>
  </node>
);
