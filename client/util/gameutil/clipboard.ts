import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { host, log, type Node, type Point } from '@game/engine';

/** Copies the text and says so, at the given place. The host steps in where the page can't. */
export async function copyStr(text: string, place: { pos?: Point; addNode?: Node } = {}): Promise<void> {
  if (!host.device.native) {
    if (await host.copyText(text)) {
      await ResourceLoadUtil.openTipsSml('复制成功', { time: 2, isShielding: false, ...place });
      return;
    }
    log.warn('调用ClipboardAction.copy失败, 尝试使用Mysdk中提供的copyStr!');
  }
  MySdk.ins.copyStr(text, place);
}
