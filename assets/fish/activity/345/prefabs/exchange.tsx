/*
 * Shows two prizes side by side, each with a button carrying its price in points. Prize derives
 * its node names from side, and Activity345Exchange is given those same names, so the two must
 * change together.
 */
import { buttonSizes, Glow, Icon, Outlined, panelSizes, Row, Text, TextButton } from '@game/assets/theme';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity345Exchange } from '@game/client/handle/layerScript/Activity/345/Activity345Exchange';
import { call, type HandlerCall } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * For side left the names are leftPrize, left for the button and leftDone for the mark. Button and
 * mark share one position, so showing both at once would overlap them; the mark starts inactive.
 */
const Prize = ({ side, x, onClick }: { side: string; x: number; onClick: HandlerCall }) => (
  <Row name={`${side}Prize`} size={[330, 336]} at={[x, -28]}>
    <Text name="name" fontSize={26} size={[300, 36]} at={[0, 138]} />
    <Glow color="#ffe680" size={[300, 230]} at={[0, 22]} />
    <Icon name="icon" side={130} at={[0, 22]} />
    <node name="wingNode" at={[0, 22]} scale={1.6} />
    <TextButton name={side} tone="gold" size={buttonSizes.medium} at={[0, -122]} onClick={onClick}>
      <layout name="ly" gap={6} at={[0, 3]}>
        <Icon picture={`${look}/look/token`} side={38} />
        <Outlined name="score" fontSize={28} />
      </layout>
    </TextButton>
    <DoneMark name={`${side}Done`} text="已兑换" at={[0, -122]} active={false} />
  </Row>
);

/**
 * The two arrays run in parallel, with the left prize at index 0 in both.
 */
export default (
  <node name="exchange">
    <Activity345Exchange p_exchangeBtn={['left', 'right']} p_ydhBtn={['leftDone', 'rightDone']} p_scoreLb="merits" />
    <EventPanel look={look} title="积分兑换" size={panelSizes.medium} onClose={call(Activity345Exchange, 'onClose')}>
      <Text name="merits" fontSize={26} at={[0, 174]} />
      <Prize side="left" x={-172} onClick={call(Activity345Exchange, 'onClickLeft')} />
      <Prize side="right" x={172} onClick={call(Activity345Exchange, 'onClickRight')} />
    </EventPanel>
  </node>
);
