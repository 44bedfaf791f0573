/*
 * Holds the texts behind three tabs of activity 453 and the panel that shows one of them beside
 * the figure. The main view reads the keys as tab labels, and the side views pass one as `title`.
 */
import { panelSizes, Paragraph } from '@game/assets/theme';
import type { HandlerCall } from '@game/engine';
import { EventPanel, Figure } from '../../kit/parts/frames';
import { look } from './look';

/** What the side views tell, by their tabs. */
export const EXPLANATIONS = {
  获取龙珠: '每日签到可领取蓝龙珠。在任意渔场捕鱼，也有机会获得蓝龙珠，鱼越大，机会越大。',
  奖池规则: '转盘的每一格都是奖池的一份，各能抽中一次。所有份额都被抽中后，奖池重新装满。',
  剩余龙珠: '活动结束时没用完的蓝龙珠，会按售价折算为幸运豆，寄到邮箱。',
};

/**
 * The title is limited to the keys of the texts, so a renamed key fails type checking in a side
 * view that still uses the old one.
 */
interface Explained {
  title: keyof typeof EXPLANATIONS;
  onClose: HandlerCall;
}

/**
 * One string serves as both the panel's heading and the key of its paragraph.
 */
export const Explanation = ({ title, onClose }: Explained) => (
  <EventPanel look={look} title={title} size={panelSizes.small} onClose={onClose}>
    <Figure look={look} scale={0.6} at={[-160, 0]} />
    <Paragraph text={EXPLANATIONS[title]} fontSize={24} lineHeight={38} size={[280, 0]} at={[100, 0]} />
  </EventPanel>
);
