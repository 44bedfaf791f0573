/*
 * Previews the effects of the game room with fixed sample values. Some open a view directly with
 * data; the rest need a seat in a running room, which inRoom arranges before it plays them.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { enterNewbieRoom } from '@game/assets/scenes/parts/room/samples';
import { layers } from '@game/client/handle/Game/layers';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { levelReward } from '@game/common/data/levels';
import { score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { clock } from '@game/engine';

const { MERMAID, CHANGE } = FISHNAMETYPE;
/**
 * The pause between entering the room and playing the effect.
 */
const SEAT_READY_MS = 800;

/**
 * Reads the chair id only after entering and waiting, not when the sample is defined. The result
 * of play is dropped, so show does not wait for the effect to end.
 */
const inRoom = (play: (chairId: number) => unknown): Sample => ({
  loggedIn: true,
  async show() {
    await enterNewbieRoom();
    await clock.sleep(SEAT_READY_MS);
    void play(GameUtil.userInfo.chairId);
  },
});

/**
 * Gold is turned into an ordinary item and put ahead of the props, so the view gets a single list
 * of itemId and count.
 */
function levelUp(lv: number) {
  const { gold, props } = levelReward(lv);
  return { lv, awards: [score(gold), ...props].map(({ id, count }) => ({ itemId: id, count })) };
}

/**
 * The optional calls do nothing if the layer is not there.
 */
export const samples: Samples = {
  levelUp: { loggedIn: true, view: ViewConstantVals.LEVELUPVIEW, data: () => levelUp(12) },
  bigWinner: { view: ViewConstantVals.BIGWINNER, data: () => 286_400 },
  firstCrystal: { view: ViewConstantVals.CRYSTALTIPSANIMATION },
  burstMoney: inRoom(() => layers.effects()?.showBurstMoney(320_000)),
  veryGood: inRoom(() => layers.effects()?.showVeryGoodView(8400)),
  goddessWin: inRoom(chair => layers.effects()?.showChangeOrYudiEffect(chair, CHANGE, 150_000)),
  luckyReels: inRoom(chair => layers.effects()?.showMermaidEffectView(chair, MERMAID, 0, 0, null, null, null, 128, 0)),
  catchWheel: inRoom(chair => layers.wheels()?.createZhuanPan(60_000, 19, ConstantVals.TURNTABLE_BOTTOMPOS, '', chair)),
};
