/*
 * Supplies sample data for viewing the feature's windows without real play. Each entry names a
 * view or prefab, or shows a banner itself, and states the scenario or login it needs. The card
 * and table samples share one list of privileges.
 */
import type { Sample } from '@game/assets/Sample';
import type { Samples } from '@game/assets/Sample';
import { HonourNobleConfig } from '@game/client/handle/layerScript/HonourNoble/HonourNobleConfig';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { HonourNoblePrivilegeEnum, NOBLE_NAMES } from '@game/common/data/nobles';
import { awardsToText, score } from '@game/common/data/props';
import { buildProto } from '@game/common/proto';
import type { Node } from '@game/engine';

const { CARD, DESC, RULE } = HonourNobleConfig.SubView;
/**
 * The index is the rank, and the values grow with it: rank 2 gets a rebate of "10" and a score of
 * 100,000, while rank 0 gets zero for both.
 */
const allPrivilege = NOBLE_NAMES.map((_, lv) => ({
  lv,
  privilege: [
    { type: HonourNoblePrivilegeEnum.GIFT_REBATE, params: `${5 * lv}` },
    { type: HonourNoblePrivilegeEnum.WEEK_WELFARE, params: awardsToText([score(50_000 * lv)]) },
  ],
}));
/**
 * Adds a new `ResourceKeepComponent` to the canvas on each call and passes it on with a made-up
 * notice; the returned promise is the one from `showNobleOnLineNotify`.
 */
export const announceNoble = (canvas: Node, type: number): Promise<void> =>
  GameUtil.showNobleOnLineNotify(
    buildProto.NobleNoticeRes.create({ type, nobleLv: 5, nickname: '深海猎手', headImage: '15' }),
    canvas.addComponent(ResourceKeepComponent),
  );
/**
 * The two banner samples differ in `type` alone, with the same player and rank.
 */
const banner = (type: number): Sample => ({ loggedIn: true, show: canvas => announceNoble(canvas, type) });

export const samples: Samples = {
  nobles: { scenario: 'noble', view: ViewConstantVals.HONOUR_NOBLE },
  nobleCard: {
    scenario: 'civilian',
    view: CARD,
    // Built when called, not on loading. Just one card is listed, for rank 2, although the view
    // has two slots.
    data: () => buildProto.NobleWelfarePageRes.create({ libaoCard: [{ lv: 2, libaoId: 'DJ_93002' }], allPrivilege }),
  },
  nobleTable: { loggedIn: true, view: DESC, data: () => ({ data: allPrivilege }) },
  nobleRule: { view: RULE, data: () => '累计获得荣耀勋章即可提升爵位。' },
  nobleEntrance: { prefab: 'fish/HonourNoble/nobleEntrance' },
  nobleOnline: banner(1),
  nobleInRoom: banner(2),
};
