/*
 * Lists the sample screens by name, each opened as a scene, as a view with data, or by a `show`
 * function. The hall samples go through `hallWith`, which writes settings and then enters the
 * hall. The helpers return functions, so no setting or host is changed until a sample is shown.
 */
import type { Samples } from '@game/assets/Sample';
import { SimplePaoMaDengBase } from '@game/client/handle/hall/marquee/SimplePaoMaDengBase';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { buildProto } from '@game/common/proto';
import { host } from '@game/engine';

/** The hall under another configuration than the stand-in server's. */
function hallWith(config: Record<string, string>) {
  // Settings are written before the scene change, so the hall is entered with them in place. Only
  // the given keys are touched.
  for (const [key, value] of Object.entries(config)) GameUtil.setValForKey(key, value);
  GameUtil.gotoScene(ConstantVals.HALLSCENENAME, true);
}

/**
 * Turns feature names into settings: 'arena' becomes the key `feature_arena` with the value '1'.
 */
const hallSwitching = (...features: string[]) => ({
  loggedIn: true,
  show: () => hallWith(Object.fromEntries(features.map(name => [`feature_${name}`, '1']))),
});

/** The fullest top bar, on a host that claims its corner. */
const hallOnHost = (becomeHost: () => unknown) => ({
  loggedIn: true,
  show() {
    // The order matters: the host changes first, then the platform layer is reset so that it does
    // not keep its earlier state, and only then is the hall entered.
    becomeHost();
    PlatformAPI.reset();
    hallSwitching('lq_shop', 'vipEnterance', 'isShow_user_aut_card').show();
  },
});

/**
 * A period wide enough to hold today, as a string because `hallWith` takes string values.
 */
const ALWAYS = JSON.stringify({ startTime: '2000-01-01', endTime: '2100-01-01' });
const BIRTHDAY = { hasBirthAward: 1, days: 365, years: 1, awards: [score(8888)], totalScore: 28_888 };

export const samples: Samples = {
  hall: { loggedIn: true, scene: ConstantVals.HALLSCENENAME },
  hallBigModes: hallSwitching('ssc', 'arena', 'mecha', 'lq_shop', 'vipEnterance', 'isShow_user_aut_card'),
  hallSmallModes: hallSwitching('season', 'godwar', 'ssc', 'arena', 'bossPlay', 'shenqi', 'chengjiu', 'lq_shop'),
  hallInMiniGame: hallOnHost(() => (host.device = { ...host.device, shell: 'baidu' })),
  hallOnMt: hallOnHost(() => (host.globals.mt = {})),
  hallNewYear: { loggedIn: true, show: () => hallWith({ [ConstantVals.NEWYEARSKINSWITCHNAME]: ALWAYS }) },
  activityBanner: { show: () => SimplePaoMaDengBase.pushMsg({ type: 323, msg: '恭喜玩家 浪里白条 获得国庆大礼！' }) },
  notices: { loggedIn: true, view: Views.NOTICEVIEW, data: () => ({ notice: true }) },
  smallGames: { view: Views.SMLGAMELISTNODE },
  birthday: { view: Views.HAPPYBIRTHDAYVIEW, data: () => ({ resp: buildProto.BirthdayBenefitResp.create(BIRTHDAY) }) },
  newVersion: { loggedIn: true, view: Views.NEWDOWNLOAD },
};
