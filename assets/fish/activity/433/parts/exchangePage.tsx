/*
 * Builds the page where points are exchanged for wings: a heading with the player's points and two
 * offers side by side. One table gives the node name, place and click method of each offer, and
 * the names taken from it tell the handler which nodes to use.
 */
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { colors, Glow, Icon, Outlined, Row, Text } from '@game/assets/theme';
import { Activity433Exchange } from '@game/client/handle/layerScript/Activity/433/Activity433Exchange';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { call, type HandlerCall } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * At 188 from the middle, two panels 364 wide leave a gap of 12 between them.
 */
const OFFERS: readonly [name: string, x: number, onClick: HandlerCall][] = [
  ['left', -188, call(Activity433Exchange, 'onLeftClick')],
  ['right', 188, call(Activity433Exchange, 'onRightClick')],
];

/**
 * Offers and wing previews are both derived from this list, so equal positions belong together:
 * "left" goes with "left/preview".
 */
const names = OFFERS.map(([name]) => name);

/**
 * The text "count" follows the button and lies almost on its centre, so it appears on the button's
 * face.
 */
export const exchangePage = (
  <node name="exchange">
    <Activity433Exchange p_useLb="points" p_nodeAry={names} p_wingNodeAry={names.map(name => `${name}/preview`)} />
    <PageHead look={look} text={`美食积分兑换${EVENT_WING_DAYS}天翅膀`}>
      <Icon picture="fish/bag/icon/143302" side={46} at={[210, 2]} />
      <Outlined name="points" fontSize={28} color="#ffe680" anchor={[0, 0.5]} at={[240, 2]} />
    </PageHead>
    {OFFERS.map(([name, x, onClick]) => (
      <Row name={name} look="chosen" size={[364, 396]} at={[x, -35]}>
        <button name="buy" spriteFrame="theme/button-go" size={[270, 66]} at={[0, -146]} onClick={onClick} />
        <Outlined name="count" fontSize={26} outline="#0e5a22" at={[0, -143]} />
        <Glow color="#ffffff" size={[350, 320]} at={[0, 34]} />
        <Preview at={[0, 34]} scale={1.32} />
        <node name="tip" at={[0, 170]}>
          <Text name="lb" fontSize={22} color={colors.faded} />
        </node>
      </Row>
    ))}
  </node>
);
