import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { host, log, type Node, type Point } from '@game/engine';
import { ClipboardAction } from '../ClipboardAction';

/** Copies the text and says so, at the given place. The host steps in where the page can't. */
export async function copyStr(text: string, place: { pos?: Point; addNode?: Node } = {}): Promise<void> {
  if (await ClipboardAction.copy(text)) {
    await ResourceLoadUtil.openTipsSml('复制成功', { time: 2, isShielding: false, ...place });
    return;
  }
  if (!host.device.native) log.warn('调用ClipboardAction.copy失败, 尝试使用Mysdk中提供的copyStr!');
  MySdk.ins.copyStr(text, place);
}
