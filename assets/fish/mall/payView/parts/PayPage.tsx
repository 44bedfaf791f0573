import type { HandlerCall } from '@game/engine';
import { grown, Panel, panelSizes, paperOf } from '@game/assets/theme';

const paper = paperOf(panelSizes.large);

/** A panel whose paper is the web page "page". */
export const PayPage = ({ onClose }: { onClose: HandlerCall }) => (
  <>
    <Panel title="支付" onClose={onClose} />
    <webView name="page" at={paper.at} size={grown(paper.size, -10)} />
  </>
);
