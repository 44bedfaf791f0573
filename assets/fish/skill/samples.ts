import type { Samples } from '@game/assets/Sample';
import { enterNewbieRoom } from '@game/assets/scenes/parts/room/samples';
import { layers } from '@game/client/handle/Game/layers';
import { continueMissileViewScript } from '@game/client/handle/Game/missile/continueMissileViewScript';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { SKILL_IDS as ID } from '@game/common/ids';
import { buildProto } from '@game/common/proto';
import { clock, events } from '@game/engine';

const isReady = () => GameUtil.globalDataInfo._skillListResp && BackpackManager.getUserItemCount(PropId.LOCK) > 0;

/** The newbie room with every drawer out, and these skills in use. */
const using = (...skillIds: number[]) => ({
  scenario: 'skills',
  async show() {
    await enterNewbieRoom();
    GameUtil.sendQueryThinPackInfo();
    while (!isReady()) await clock.sleep(500);
    events.emit(ConstantVals.SKILL_POPUP_MISSILE_LAMP, { operation: false });
    layers.skills()?.powerSkillGroupClick();
    for (const skillId of skillIds) events.emit(ConstantVals.ONCLICKSKILL, { skillId });
  },
});

export const samples: Samples = {
  skillLock: using(ID.SKILL_QUICKBULLET, ID.SKILL_LOCKFISH),
  skillLaser: using(ID.SKILL_LOCKSCREEN, ID.SKILL_FOURPOWERFUL),
  skillMissile: using(ID.SKILL_GOLDMISSILE),
  skillNuclear: using(ID.SKILL_NUCLEARMISSILE),
  skillLamp: using(ID.SKILL_NORMALLAMP),
  skillShip: using(ID.SKILL_ADVANCEDLAMP),
  missileChain: {
    prefab: 'fish/game/specialPlay/continueMissile/viewNode',
    show(node) {
      const chain = {
        leftBombs: 5,
        leftMillis: 6000,
        getScore: 124_500,
        bombCount: 2,
        nextBombCount: 4,
        nextBombProfit: 0.06,
      };
      node
        .component(continueMissileViewScript)
        .show(buildProto.LianZhaBombResp.create({ ...chain, bombId: PropId.GOLD_MISSILE }));
    },
  },
  bossReel: { prefab: 'Neweff/shendeng/slotMachine' },
  missileAward: {
    view: ViewConstantVals.MISSILEANIMAWARDVIEW,
    data: () => ({ score: 41_250, skillId: ID.SKILL_GOLDMISSILE }),
  },
  missileChainAward: {
    view: ViewConstantVals.MISSILECONTINUEANIMAWARDVIEW,
    data: () => ({ totalBombScore: 324_000, profitScore: 19_440, skillId: PropId.PLATINUM_MISSILE }),
  },
};
