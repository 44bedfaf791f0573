import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';

/** Holds the particles of same-kind bombs. */
export class ArrowEffectLayer extends ResourceKeepComponent {}
