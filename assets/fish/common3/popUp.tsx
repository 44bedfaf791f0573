/*
 * Lays out a paged activity window: a masked page view with dots, flanked by two arrows, all
 * driven by one layer script. The script receives the page as a template in pagePre, so the page
 * is not a child of the window itself.
 */
import { Panel, panelSizes, paperOf, SignButton, Well } from '@game/assets/theme';
import { PopUpLayerScript } from '@game/client/util/popUp/PopUpLayerScript';
import { PopUpPageScript } from '@game/client/util/popUp/PopUpPageScript';
import { call } from '@game/engine';

/**
 * The well, the mask, the page view and each page share this size, so that one page exactly fills
 * the opening.
 */
const WINDOW = paperOf(panelSizes.large);
/**
 * Half the panel's width, which puts each arrow's centre on a side edge.
 */
const ARROW_X = panelSizes.large[0] / 2;

const page = (
  <sprite name="page" size={WINDOW.size} sizeMode="contain">
    <PopUpPageScript pageSp="." />
  </sprite>
);

const Arrow = ({ side, x }: { side: 'left' | 'right'; x: number }) => (
  <SignButton sign={side} side={80} at={[x, WINDOW.at[1]]} onClick={call(PopUpLayerScript, 'onClickJianTou', side)} />
);

export default (
  <node name="popUp">
    <PopUpLayerScript
      pageView="pages"
      pagePre={page}
      indicator="dots"
      indicSpFrameArr={['theme/knob-off', 'theme/knob']}
    />
    <Panel title="精彩活动" paper={false} onClose={call(PopUpLayerScript, 'onClickClose')} />
    <Well {...WINDOW} />
    <mask name="window" radius={18} {...WINDOW}>
      <pageView name="pages" size={WINDOW.size} indicator="../dots" />
      <pageIndicator name="dots" dotSize={22} gap={4} at={[0, 24 - WINDOW.size[1] / 2]} />
    </mask>
    <Arrow side="left" x={-ARROW_X} />
    <Arrow side="right" x={ARROW_X} />
  </node>
);
