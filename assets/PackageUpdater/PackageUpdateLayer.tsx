/*
 * Lays out the dialog for a new version of the package, with one node for each of its three
 * states: the offer, the download and the advice to install by hand. The offer is active at first
 * and the others are off. The script finds the states, buttons and labels by the names in its
 * props, while clicks reach it through `on`.
 */
import { BUTTON_Y } from '@game/assets/fish/common2/perfab/parts/dialog';
import { BACKDROP_SIZE, Bar, CloseButton, colors, Dim, LEFT, Panel, panelSizes } from '@game/assets/theme';
import { Paragraph, RIGHT, Text, TextButton } from '@game/assets/theme';
import { PackageUpdateLayer } from '@game/client/PackageUpdater/PackageUpdateLayer';
import { call, type MethodName } from '@game/engine';

/**
 * The type admits only names of the script's methods, so a misspelt handler fails when types are
 * checked and not at the click.
 */
const on = (method: MethodName<PackageUpdateLayer>) => call(PackageUpdateLayer, method);

/**
 * Stands to the right of the rocket. The paragraph hangs from its upper left corner, so a longer
 * text grows downwards and leaves the headline in place.
 */
const News = ({ headline, text }: { headline: string; text: string }) => (
  <>
    <Text text={headline} fontSize={32} anchor={LEFT} at={[-80, 84]} />
    <Paragraph text={text} fontSize={22} lineHeight={34} size={[330, 0]} anchor={[0, 1]} at={[-80, 54]} />
  </>
);

/**
 * The names of the nodes must match the props of the script. "pass" and "close" both lead to
 * `onClickClose`, so putting off the update and closing the advice take the same way out.
 */
export default (
  <blocker name="PackageUpdateLayer" size={BACKDROP_SIZE}>
    <PackageUpdateLayer
      statusList={['waitStart', 'updating', 'manual']}
      goToUpdateBtn="update"
      passUpdateBtn="pass"
      manualCloseBtn="close"
      progress="progressBar"
      percentLabel="percent"
      speedLabel="speed"
    />
    <Dim />
    <Panel title="版本更新" size={panelSizes.small} />
    <sprite spriteFrame="PackageUpdater/rocket" at={[-176, 40]} />
    <node name="waitStart">
      <News headline="发现新版本" text="更新后即可体验最新内容，建议连接 Wi-Fi 后下载。" />
      <TextButton name="pass" tone="blue" text="暂不更新" at={[-120, BUTTON_Y]} onClick={on('onClickClose')} />
      <TextButton name="update" text="立即更新" at={[120, BUTTON_Y]} onClick={on('onClickConfirm')} />
    </node>
    <node name="updating" active={false}>
      <News headline="正在下载新版本" text="下载完成后将开始安装，请不要退出游戏。" />
      <Bar progress={0} size={[480, 28]} at={[0, -88]} />
      <Text name="percent" text="0%" fontSize={26} anchor={LEFT} at={[-236, -128]} />
      <Text name="speed" color={colors.faded} anchor={RIGHT} at={[236, -128]} />
    </node>
    <node name="manual" active={false}>
      <News headline="发现新版本" text="请前往下载页面，安装最新版本后再来捕鱼。" />
      <TextButton name="download" text="前往下载" at={[0, BUTTON_Y]} onClick={on('onClickManualUpdate')} />
      <CloseButton name="close" at={[288, 186]} onClick={on('onClickClose')} />
    </node>
  </blocker>
);
