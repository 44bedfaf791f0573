import { onSessionEnd } from '@game/client/util/sessionState';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { PaoMaDengConfig } from '@game/client/util/ConstantVals';
import type { PaoMaDengResp } from '@game/common/proto';
import { scenes } from '@game/engine';

/** An activity's banner, and the queue that shows such banners one at a time over whatever scene is running. */
export abstract class SimplePaoMaDengBase extends ResourceKeepComponent {
  /** Replaced by `clear`, which is how a run learns that it is over. */
  private static msgList: PaoMaDengResp[] = [];
  private static isRun = false;

  static pushMsg(message: PaoMaDengResp): void {
    SimplePaoMaDengBase.msgList.push(message);
    void SimplePaoMaDengBase.run();
  }

  static clear(): void {
    SimplePaoMaDengBase.msgList = [];
    SimplePaoMaDengBase.isRun = false;
  }

  static async run(): Promise<void> {
    if (this.isRun) return;
    this.isRun = true;
    const waiting = this.msgList;
    const isCleared = () => waiting !== this.msgList;
    for (let message; !isCleared() && (message = waiting.shift());) {
      const node = await ResourceLoadUtil.loadPreToNodeAutoRelease(PaoMaDengConfig[message.type] ?? '');
      if (!scenes.canvas && !isCleared()) this.clear();
      if (isCleared()) node?.destroy();
      else if (node) await scenes.canvas?.addChild(node).getComponent(SimplePaoMaDengBase)?.setData(message.msg);
    }
    if (!isCleared()) this.isRun = false;
  }

  /** Settles when the banner has gone, be it with its scene. */
  setData(text: string): Promise<void> {
    this.run(text, () => this.node.destroy());
    return new Promise(resolve => this.whenDestroyed(resolve));
  }

  protected abstract run(text: string, done: () => void): void;
}

onSessionEnd(() => SimplePaoMaDengBase.clear());
