/*
 * Builds the login scene for a given season: the living sea behind, and a canvas with the logo,
 * consent line, small print and corner buttons in front. LoginSceneHandle sits on the canvas,
 * receives the nodes it controls by name and takes most of the touches; the top bar and consent
 * line have scripts of their own.
 */
import { BACKDROP_SIZE, IconButton } from '@game/assets/theme';
import { QzoneHideButtonScript } from '@game/client/handle/layerScript/channel/qzone/QzoneHideButtonScript';
import { LoginSceneHandle } from '@game/client/handle/login/LoginSceneHandle';
import { call, type MethodName } from '@game/engine';
import { Logo, SmallPrint } from './branding';
import { AgreeNode, BuildLabels, iconOf, TopBar } from './frame';
import { LivingSea, MIDDLE, type Season } from './LivingSea';

const HEALTH_ADVICE =
  '抵制不良游戏 拒绝盗版游戏 注意自我保护 谨防受骗上当 适度游戏益脑 沉迷游戏伤身 合理安排时间 享受健康生活';

const on = (method: MethodName<LoginSceneHandle>) => call(LoginSceneHandle, method);

/**
 * The names in p_newUiNode must match nodes in this tree, some of which are made elsewhere:
 * "topLayer" comes from TopBar and "build" from BuildLabels. TouchNodeLow comes first among the
 * canvas's visible parts, while TouchNodeHigh comes last with zIndex 1, so the two enclose the
 * rest. The licence picture shares its place with "verLabel", whose position is SmallPrint's
 * default, and starts hidden.
 */
export const loginScene = (season: Season) => (
  <node>
    <LivingSea season={season} />
    <node name="Canvas">
      <LoginSceneHandle
        oldUiPre="fish/new_login/oldLogin"
        p_newUiNode={['logloLayer', 'topLayer', 'zhuxiao', 'repair', 'otherLogin', 'build', 'verLabel']}
        chanenlelabel="channelLabel"
        p_qzoneVerSp="qzoneLicence"
        p_topRightLayout="topLayer"
        p_otherLogo="logo"
        p_zxNode="zhuxiao"
        _touchNodeLow="TouchNodeLow"
        _touchNodeHigh="TouchNodeHigh"
      />
      <node name="TouchNodeLow" size={BACKDROP_SIZE} />
      <node name="logloLayer">
        <Logo />
        <AgreeNode at={[0, -228]} />
      </node>
      <SmallPrint name="healthAdvice" text={HEALTH_ADVICE} at={[0, -281]} />
      <SmallPrint name="verLabel" />
      <sprite name="qzoneLicence" spriteFrame="fish/new_login/qzoneLicence" at={[0, -304]} active={false} />
      <BuildLabels />
      <IconButton
        name="otherLogin"
        icon={iconOf('globe')}
        text="其他方式"
        side={44}
        at={[-516, -268]}
        onClick={on('otherLoginClick')}
      >
        <QzoneHideButtonScript />
      </IconButton>
      {/* Its children count from the bottom left corner, as the platforms' layout fixes do. */}
      <node name="contentmask" at={[-MIDDLE[0], -MIDDLE[1]]}>
        <TopBar at={[914, 592]} />
        <layout name="topLeftLayer" type="row" gap={12} anchor={[0, 0.5]} at={[16, 592]}>
          <button name="age" spriteFrame="fish/new_login/age" onClick={on('clickAgeCb')} />
          <IconButton name="repair" icon={iconOf('repair')} text="自动修复" side={52} onClick={on('onClickClearRes')} />
          <IconButton name="zhuxiao" icon={iconOf('logout')} text="注销" side={52} onClick={on('onClickLogout')} />
        </layout>
      </node>
      <node name="conten" />
      <node name="uiLayer" />
      <node name="TouchNodeHigh" size={BACKDROP_SIZE} zIndex={1} />
    </node>
  </node>
);
