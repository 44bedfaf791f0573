import { LoadBar, Logo, SmallPrint } from '@game/assets/fish/new_login/parts/branding';
import { EVERY_DAY, LivingSea, MIDDLE } from '@game/assets/fish/new_login/parts/LivingSea';
import { LEFT, Outlined, Spinner } from '@game/assets/theme';
import { LoadingWelComeScript } from '@game/client/handle/welcome/LoadingWelComeScript';
import { WelcomeSceneHandle } from '@game/client/handle/welcome/WelcomeSceneHandle';

// Nothing lies in "Canvas", which goes as soon as the scene is left: the title stays until the next scene shows it.
export default (
  <node>
    <WelcomeSceneHandle p_tipsLabel="tips" p_normalNode="normal" p_qzoneNode="qzone" copyRightLabel="copyRight" />
    <LoadingWelComeScript p_progress="progressBar" p_label="progressBar/label" />
    <LivingSea season={EVERY_DAY} />
    <node name="title" at={MIDDLE}>
      <Logo />
      <Spinner name="normal" at={[0, -70]} />
      <node name="qzone" active={false}>
        <sprite spriteFrame="fish/new_login/qzoneMark" at={[0, 10]} />
        <LoadBar />
      </node>
      <Outlined name="tips" text="等待资源加载,请稍后" fontSize={26} anchor={LEFT} at={[-124, -150]} />
      <SmallPrint name="copyRight" />
    </node>
  </node>
);
