/*
 * Defines the sample states in which the login and account views can be shown. Some open a popup
 * with made-up data, while the others run a show function that prepares global state first. That
 * state must be in place before the view opens, so the order of steps inside show matters.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { LOGINVIEWNAME, switchLoginView } from '@game/client/handle/login/LoginUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto } from '@game/common/proto';
import { clock, host, memoryStorage, scenes } from '@game/engine';

const NICKNAMES = ['海风小舟', 'captain', '浪里白条', '深海猎人'];

const loginView = (view: LOGINVIEWNAME): Sample => ({
  async show() {
    // Fresh in-memory storage keeps saved logins from an earlier sample out of this one.
    host.storage = memoryStorage();
    StandInHost.install({ loginType: 1 });
    // The reset comes after the host is installed and before init, so that init starts anew
    // against that host.
    MySdk.reset();
    MySdk.ins.init();
    // The promise resolves through the scene's load callback, so nothing below runs until the
    // scene is up.
    await new Promise(launched => scenes.load(ConstantVals.LONGINSCENENAME, launched));
    // Gives the new scene two frames to settle before its view is switched.
    await clock.frames(2);
    switchLoginView(view);
  },
});

const realName = (showEq: string, path = Views.REALNAME.path): Sample => ({
  loggedIn: true,
  show() {
    // Five entries in all: an empty one in front, then four props with a count of 5.
    const authAwards = [{}, ...[PropId.SCORE, PropId.LOCK, PropId.FREEZE, PropId.LAMP].map(id => ({ id, count: 5 }))];
    GameUtil.globalDataInfo._realNameAlertResp1 = buildProto.RealNameAlertResp.create({
      price: 30,
      showEq,
      authAwards,
    });
    GameUtil.globalDataInfo.realNameAwardInfo = `认证即送${markedBeans(5000)}幸运豆`;
    // The path comes after the spread and so replaces the one in Views.REALNAME, which lets the
    // plain variant reuse the other settings.
    void PopLayerManger.popView({ ...Views.REALNAME, path });
  },
});

export const samples: Samples = {
  registerPhone: loginView(LOGINVIEWNAME.REGPHONEVIEW),
  findPassword: loginView(LOGINVIEWNAME.GETBACKPSWDVIEW),
  resetPassword: loginView(LOGINVIEWNAME.RESETPSWDVIEW),
  realNameGift: realName(''),
  realNameCannon: realName('PT05'),
  realNameWing: realName('CB32'),
  realNamePlain: realName('', 'fish/realName/realNamePlain'),
  realNameTip: {
    view: Views.REALNAMETIP,
    data: () => ({ code: 3, countDown: 30, msg: '根据国家相关规定，网络游戏用户需要进行实名认证。' }),
  },
  accountFrozen: {
    view: Views.ACCOUNTFREEZE,
    data: () => ({ frozenTime: '至 2027-01-15 12:00', frozenReason: '账号存在异常登录，为保护您的财产已暂时冻结。' }),
  },
  accountMerge: {
    view: Views.ACCOUNTMERGEVIEW,
    // Ids start at 1 and avatars at 2, so the first nickname gets userId 1 and avatar '2'.
    data: () => NICKNAMES.map((nickname, index) => ({ userId: index + 1, nickname, avatar: `${index + 2}` })),
  },
  accountCard: {
    view: Views.AccountSaveImgView,
    data: () => ({ account: 'guest_80412', pwd: 'k7Qm2x9d', popupAccount: '' }),
  },
};
