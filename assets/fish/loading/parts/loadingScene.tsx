/*
 * Builds the loading scene for a given season, with a living sea behind two alternative layouts.
 * One is a welcome with the logo and a load bar, the other a panel of tips with a ship.
 * LoadingScript is given the names of both, and each has a script of its own for its contents.
 */
import { Board, LoadBar, Logo } from '@game/assets/fish/new_login/parts/branding';
import { LivingSea, type Season } from '@game/assets/fish/new_login/parts/LivingSea';
import { BACKDROP_SIZE, colors, LEFT, Outlined, Paragraph, typeSizes } from '@game/assets/theme';
import { LoadIngPrefabHandle } from '@game/client/handle/loading/LoadIngPrefabHandle';
import { LoadingScript } from '@game/client/handle/loading/LoadingScript';
import { LoadingWelComeScript } from '@game/client/handle/welcome/LoadingWelComeScript';

/**
 * The handle's props are names of nodes below, so they must be renamed together. The ship and its
 * waves are both children of berth, the node given to be moved, and so they travel as one. This
 * layout starts hidden, while the welcome starts visible.
 */
const TipsPanel = () => (
  <node name="normal" active={false}>
    <LoadIngPrefabHandle
      label="tip"
      chuanSp="ship"
      loadingBg="roomBg"
      p_moveNode={['berth']}
      p_tipsLb="tips"
      timeLabel="seconds"
    />
    <sprite name="roomBg" size={BACKDROP_SIZE} />
    <Board size={[720, 130]} at={[0, -110]} />
    <sprite name="tips" spriteFrame="fish/loading/res/title" at={[-180, -46]} />
    <Paragraph
      name="tip"
      color={colors.foam}
      outline={colors.night}
      outlineWidth={2}
      size={[620, 70]}
      at={[14, -128]}
    />
    <node name="berth" at={[-366, -92]}>
      <sprite name="ship" spriteFrame="fish/loading/res/ship" />
      <sprite name="waves" spriteFrame="fish/loading/res/waves" at={[0, -54]} />
    </node>
    <Outlined name="seconds" fontSize={typeSizes.small} anchor={LEFT} at={[372, -222]} />
  </node>
);

/**
 * The season affects the sea alone. The value "progressBar/label" is a path, parent first, so the
 * label has to stay inside the bar.
 */
export const loadingScene = (season: Season) => (
  <node>
    <LivingSea season={season} />
    <node name="Canvas">
      <node name="LoadingLayout">
        <LoadingScript p_welComeNode="welcome" p_normalNode="normal" p_logo="logo" />
        <TipsPanel />
        <node name="welcome">
          <LoadingWelComeScript p_progress="progressBar" p_label="progressBar/label" />
          <Logo />
          <LoadBar />
        </node>
      </node>
    </node>
  </node>
);
