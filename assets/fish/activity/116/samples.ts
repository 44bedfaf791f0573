/*
 * Supplies a sample that shows the collection page with data fetched over the socket component.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity116 } from '@game/client/handle/layerScript/Activity/116/Activity116';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, Prefab } from '@game/engine';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';

export const samples: Samples = {
  /** Nothing in the game mounts this page. */
  centreOlderCollection: {
    scenario: '116',
    // The reply is awaited before the prefab is loaded, so a failed fetch leaves no half-filled
    // page on the canvas.
    async show(canvas) {
      const asker = canvas.addComponent(WebsocketComponent);
      const info = await asker.fetchLoginData(
        CmdCode.LOGIN_SERVER_NQZDY_INFO,
        buildProto.LoginServerNQZDYActivityInfoResp,
      );
      const page = (await assets.load('fish/activity/116/116Node', Prefab))?.instantiate();
      // The rooms are assigned in the same statement that adds the page, with no await between
      // them. If the prefab did not load, nothing is added.
      if (page) canvas.addChild(page).component(Activity116).rooms = info.loginServerNQZDYActivityItems;
    },
  },
};
