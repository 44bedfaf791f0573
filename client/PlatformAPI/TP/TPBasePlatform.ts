import { events, log } from '@game/engine';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { BasePlatform } from '../BasePlatform/BasePlatform';

interface MatchDataBus {
  TPMatchController: new () => unknown;
  PrefabPathConfig: { matchPrefabPath: string };
}

/** The partner's match module joins the build when it is put into this folder. */
const PARTNER_MODULES = import.meta.glob<MatchDataBus>('./tp_match/TPMatchDataBus.ts', { eager: true });
const NO_MATCHES: MatchDataBus = { TPMatchController: Object, PrefabPathConfig: { matchPrefabPath: '' } };

/** The hosts of the partner family, which run matches of their own. */
export class TPBasePlatform extends BasePlatform {
  override readonly platformName: string = 'TP';
  readonly TPMatchDataBus = Object.values(PARTNER_MODULES)[0] ?? NO_MATCHES;

  constructor() {
    super();
    if (this.TPMatchDataBus === NO_MATCHES) log.warn('TPMatchDataBus 不存在');
    new this.TPMatchDataBus.TPMatchController();
  }

  onClickArena(): void {
    events.emit(ConstantVals.HIDEHALLPREFABSOMEBTN, { bVisible: false });
  }

  getMatchNodePrefabPath(): string {
    return this.TPMatchDataBus.PrefabPathConfig.matchPrefabPath;
  }
}
