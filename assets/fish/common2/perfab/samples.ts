/*
 * Shows the shared tips, dialogs and waiting layers one at a time, opened through ResourceLoadUtil
 * as the game does. Most samples go through overSea, which lays a background first; tipInEvent
 * opens an event instead, so that the dialog has a frame to take over.
 */
import type { Samples } from '@game/assets/Sample';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { clock, events, Node, Sprite } from '@game/engine';

const BIND_PHONE = '绑定手机号，账号更安全\n还能领取<color=#ffe680>20万金币</color>';
/**
 * Three sentences here, and nine in tipOneLong, which repeats it again.
 */
const LONG_TIP = '您的金币不足，无法使用当前炮倍。'.repeat(3);

/** Tips are made to be seen over the sea. */
const overSea = (show: () => Promise<unknown>) => ({
  async show(canvas: Node) {
    const sprite = canvas.addChild(new Node('sea')).addComponent(Sprite);
    // Waiting here keeps the tip from appearing before the sea behind it.
    await ResourceLoadUtil.loadSpriteFrame('fish/bg/LoginBackground', sprite);
    await show();
  },
});

async function showLoadLayer(): Promise<void> {
  const layer = await ResourceLoadUtil.openResLoadLayer();
  // The opener may bring no layer, hence the check.
  if (layer) layer.active = true;
}

/**
 * In loadFailed the event is emitted only after the load layer is open, since a layer that doesn't
 * exist yet can't hear it.
 */
export const samples: Samples = {
  tipOne: overSea(() => ResourceLoadUtil.openTips({ str: '网络连接已断开，请重新登录' })),
  tipOneLong: overSea(() => ResourceLoadUtil.openTips({ str: LONG_TIP.repeat(3), hideClose: true, bigBtn: true })),
  tipTwo: overSea(() => ResourceLoadUtil.openTipsTwo({ str: '是否花费<color=#d9342b>200绿钻</color>解锁千炮房？' })),
  tipInEvent: {
    scenario: '445',
    async show() {
      open(ViewConstantVals.ACTIVITY_445);
      // open is not awaited, so this looks again after every sleep until the view exists. A dialog
      // opened sooner would find no event's frame beneath it and keep the plain one.
      while (!PopLayerManger.getPopView(ViewConstantVals.ACTIVITY_445)) await clock.sleep(200);
      await ResourceLoadUtil.openTipsTwo({ str: '是否花费<color=#d9342b>10点券</color>刷新？' });
    },
  },
  blueBox: overSea(() => ResourceLoadUtil.openMessageBlueBox({ str: BIND_PHONE })),
  buyPack: overSea(() =>
    ResourceLoadUtil.openActCommonBuyGiftBag({ str: '是否花费6元购买超值礼包？' }, 150, [
      { id: -1, count: 600_000 },
      { id: 100202, count: 5 },
      { id: 100203, count: 10 },
    ]),
  ),
  floatingTips: overSea(async () => {
    await ResourceLoadUtil.openTipsSml('敬请期待', { time: 60 });
    await ResourceLoadUtil.openTipsSml(LONG_TIP, { time: 60, pos1: { x: 568, y: 160 } });
    await ResourceLoadUtil.openTipsTransparent('自动开炮已开启', { time: 60 });
  }),
  waitLayer: overSea(() => ResourceLoadUtil.openLoadLayer()),
  loadLayer: overSea(showLoadLayer),
  loadFailed: overSea(() => showLoadLayer().then(() => events.emit(ConstantVals.RESOURCE_LOADING_SHOW_REFRESH))),
};
