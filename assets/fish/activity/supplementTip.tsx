/*
 * Shows a small popup on how to earn a make-up sign-in, with a button that leads on to topping up;
 * the script gets the text by the node name `tip`.
 */
import { colors, Icon, Panel, panelSizes, paperOf, Rich, TextButton, Well } from '@game/assets/theme';
import { Activity212SupplementTipScript as Script } from '@game/client/handle/layerScript/Activity/212/Activity212SupplementTipScript';
import { call } from '@game/engine';

/**
 * The panel's own paper is turned off, and a well of the same measures takes its place behind the
 * white text.
 */
export default (
  <node name="supplementTip">
    <Script tipLab="tip" />
    <Panel title="补签" size={panelSizes.small} paper={false} onClose={call(Script, 'onClickClose')} />
    <Well {...paperOf(panelSizes.small)} />
    <Icon picture="fish/activity/centre/steps/makeUp" side={120} at={[0, 66]} />
    <Rich
      name="tip"
      text="单笔充值达到指定金额即可获得一次补签机会"
      color={colors.white}
      fontSize={24}
      align="center"
      size={[530, 0]}
      at={[0, -30]}
    />
    <TextButton name="sure" text="去充值" at={[0, -118]} onClick={call(Script, 'onClickSure')} />
  </node>
);
