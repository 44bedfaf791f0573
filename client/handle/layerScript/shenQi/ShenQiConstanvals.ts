import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { sessionState } from '@game/client/util/sessionState';
import type { ShenQiPageResp } from '@game/common/proto';
import type { Node, Point } from '@game/engine';

export interface Artifact {
  sqId: number;
}

export interface ArtifactUpgrade extends Artifact {
  stars: number;
  level: number;
}

export interface FigurePlace {
  pos?: Point;
  scale?: number;
  call?(figure: Node): void;
}

export interface BadgeConfig {
  pos: Point;
  /** The title of the detail view. */
  titleImg: number;
}

const TEXTS = [
  'sqActPropLimit',
  'sqAssistPropLimit',
  'sqMaxLevelTips',
  'sqNotExistsTips',
  'sqUpgradePropLimit',
] as const;

type Texts = Partial<Record<(typeof TEXTS)[number], string>>;

const at = (x: number, y: number): Point => ({ x, y });
const viewType = { MZCZFD: 0, MRLB: 1, YDCZ: 2, ZYJC: 3, ZLLB: 4, SC: 5 };

export const SQConstanVals = {
  getSQNamePath: (sqId: number) => `fish/shenQi/res/name${sqId}`,
  getSqUpgradeId: (sqId: number, stars: number, level: number) => sqId * 1000 + stars * 100 + level,

  /** Shows the artifact's figure, once, as the child that is named by its id. All figures are of one size. */
  async addSqPreToNode(owner: ResourceKeepComponent, parent: Node, sqId: number, place: FigurePlace = {}) {
    if (parent.child(`${sqId}`)) return;
    const options = { parent, name: `${sqId}`, sameName: 'keep', at: place.pos } as const;
    const figure = await owner.spawn(`fish/shenQi/res/prefabs/${sqId}`, options);
    if (!figure) return;
    figure.scale = place.scale ?? 1;
    place.call?.(figure);
  },

  SQCONFIGNAME: 'shen_qi_config',
  viewIndexList: { activity: 0, strengthen: 1, levelStarts: 2 },
  currentViewId: null as number | null,
  currentSqInfo: null as ShenQiPageResp | null,
  tipsTypeList: { upStars: 0, strengthen: 1, activeSucess: 2 },
  SQBonusInfoConfig: {
    OnlineAward: { pos: at(-130, -188), titleImg: 0, DJ: 'SYS_3' },
    BankRuptcy: { pos: at(-155, -136), titleImg: 1 },
  },
  /** The hosts of the badge with three percentages. Unless `posConfig` or its host says where, it lies in the middle. */
  viewType,
  posConfig: { [viewType.ZLLB]: { pos: at(0, 40) } },
  panelPosConfig: { [viewType.SC]: at(30, -87) },
  /** In the first charge's showcases of a cannon and of a wing. */
  firstRechargeConfig: [{ scale: 0.7 }, { scale: 0.5 }],
};

/** The artifacts as the server configures them. */
export const SQDATA: Texts & { baseInfo: Record<number, Artifact>; upgradeList: Record<number, ArtifactUpgrade> } =
  sessionState(() => ({
    ...Object.fromEntries(TEXTS.map(text => [text, ''])),
    baseInfo: {},
    upgradeList: {},
  }));

export function loadArtifacts(config: Texts & { shenQiList?: Artifact[]; upgradeList?: ArtifactUpgrade[] }): void {
  for (const artifact of config.shenQiList ?? []) SQDATA.baseInfo[artifact.sqId] = artifact;
  for (const step of config.upgradeList ?? [])
    SQDATA.upgradeList[SQConstanVals.getSqUpgradeId(step.sqId, step.stars, step.level)] = step;
  for (const text of TEXTS) SQDATA[text] = config[text];
}
