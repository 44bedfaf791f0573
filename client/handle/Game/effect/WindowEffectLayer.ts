import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';

/** Holds the shows of big wins, above all other effects. */
export class WindowEffectLayer extends ResourceKeepComponent {}
