/*
 * Gives both payment web views the same titled page.
 */
import { WebPage } from '@game/assets/widgets/parts/WebPage';
import type { HandlerCall } from '@game/engine';

export const PayPage = ({ onClose }: { onClose: HandlerCall }) => <WebPage title="支付" onClose={onClose} />;
