import { sessionState } from '@game/client/util/sessionState';

export interface Artifact {
  sqId: number;
}

export interface ArtifactUpgrade extends Artifact {
  stars: number;
  level: number;
}

const TEXTS = [
  'sqActPropLimit',
  'sqAssistPropLimit',
  'sqMaxLevelTips',
  'sqNotExistsTips',
  'sqUpgradePropLimit',
] as const;

type Texts = Partial<Record<(typeof TEXTS)[number], string>>;

/** `SC` is the kind of bonus tag that the mall shows. */
export const SQConstanVals = { SQCONFIGNAME: 'shen_qi_config', SC: 5 };

/** The artifacts as the server configures them. */
export const SQDATA: Texts & { baseInfo: Record<number, Artifact>; upgradeList: Record<number, ArtifactUpgrade> } =
  sessionState(() => ({
    baseInfo: {},
    upgradeList: {},
  }));

export const getSqUpgradeId = (sqId: number, stars: number, level: number) => sqId * 1000 + stars * 100 + level;

export function loadArtifacts(config: Texts & { shenQiList?: Artifact[]; upgradeList?: ArtifactUpgrade[] }): void {
  for (const artifact of config.shenQiList ?? []) SQDATA.baseInfo[artifact.sqId] = artifact;
  for (const step of config.upgradeList ?? [])
    SQDATA.upgradeList[getSqUpgradeId(step.sqId, step.stars, step.level)] = step;
  for (const text of TEXTS) SQDATA[text] = config[text];
}
