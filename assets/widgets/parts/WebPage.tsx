import { Panel, grown, panelSizes, paperOf } from '@game/assets/theme';
import type { HandlerCall } from '@game/engine';

const paper = paperOf(panelSizes.large);

/** A panel whose paper is the web page "page". */
export const WebPage = ({ title, onClose, scheme = '' }: { title: string; onClose: HandlerCall; scheme?: string }) => (
  <>
    <Panel title={title} onClose={onClose} />
    <webView name="page" scheme={scheme} at={paper.at} size={grown(paper.size, -10)} />
  </>
);
