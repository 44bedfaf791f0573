/*
 * Shows the wing and its cannon on the left, and two boxes of facts with a trade button on the
 * right. The boxes start without text; YouMingExchangeWing reaches them through the names info and
 * skill, and also handles the button.
 */
import { colors, Glow, Outlined, Paragraph, Row, Text, TextButton } from '@game/assets/theme';
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { YouMingExchangeWing } from '@game/client/handle/layerScript/Activity/336/YouMingExchangeWing';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

/** The night wing, and the cannon that it makes a pair with. */
const PAIR = { cannonID: 5, wingID: 5, isShowWing: true };

/**
 * The name goes to the paragraph, not to the row, since that is the node the script looks up. The
 * two boxes stand 136 apart, 12 more than their height.
 */
const Facts = ({ title, name, y }: { title: string; name: string; y: number }) => (
  <Row size={[380, 124]} at={[178, y]}>
    <Text text={title} fontSize={24} color={colors.faded} at={[0, 40]} />
    <Paragraph name={name} fontSize={22} size={[348, 70]} at={[0, -14]} />
  </Row>
);

export const wingPage = (
  <node name="wing">
    <YouMingExchangeWing p_infoLb="info" p_skillLb="skill" />
    <PageHead look={look} text="收集幽夜之羽，兑换幽夜之翼" />
    <sprite spriteFrame={`${look}/card`} size={[336, 396]} at={[-196, -35]} />
    <Glow color="#6affe0" size={[330, 330]} at={[-196, -20]} />
    <Preview shows={PAIR} at={[-196, -20]} scale={1.5} />
    <Outlined text="幽夜之翼" fontSize={32} color={colors.gold} at={[-196, -200]} />
    <Facts title="翅膀属性" name="info" y={102} />
    <Facts title="翅膀技能" name="skill" y={-34} />
    <TextButton
      name="trade"
      text="前往兑换"
      size={[220, 72]}
      at={[178, -160]}
      onClick={call(YouMingExchangeWing, 'onClick')}
    />
  </node>
);
