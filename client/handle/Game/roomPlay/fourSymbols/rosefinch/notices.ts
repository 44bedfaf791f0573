import { AzureBossComing, AzureBossEnterAndLeave } from '../azureDragon/AzureDragonUI/AnimationComponents/notices';

/** The rose finch is announced and seen off as the dragon is. */
export class RoseFinchBossComing extends AzureBossComing {}

export class RoseFinchEnterAndLeave extends AzureBossEnterAndLeave {}
