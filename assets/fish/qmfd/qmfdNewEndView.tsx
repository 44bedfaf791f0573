/*
 * Settlement screen of the lucky-bag game: the gold total on top, then the bag reward and the VIP
 * bonus, the awards, and a button back to the lobby. The script at the root is given the names of
 * the nodes for the scores and awards, which start empty here.
 */
import { EventPanel, Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { buttonSizes, colors, Digits, Icon, LEFT, RIGHT, Row, Text, TextButton } from '@game/assets/theme';
import { QmfdEndLayerScript as End } from '@game/client/handle/Game/miniGames/luckyBag/QmfdEndLayerScript';
import { call } from '@game/engine';
import { look, pictureOf } from './parts/look';

/**
 * The caption is anchored left at -180 and the value right at 180, so a longer number grows inward
 * and keeps its right edge. The value's name is what the script's props refer to.
 */
const Line = ({ name, text, y }: { name: string; text: string; y: number }) => (
  <Row size={[400, 50]} at={[0, y]}>
    <Text text={text} fontSize={24} anchor={LEFT} at={[-180, 0]} />
    <Text name={name} fontSize={26} color={colors.good} anchor={RIGHT} at={[180, 0]} />
  </Row>
);

/**
 * Most p_ props name nodes below and must follow any renaming, but p_pre takes a PropFrame element
 * itself. The coin and the total share a centred layout, so the pair stays in the middle as the
 * number grows.
 */
export default (
  <node name="qmfdNewEndView">
    <End p_noBuffscore="plain" p_vipBuffScore="vip" p_allScore="all" p_awardLayout="awards" p_pre={<PropFrame />} />
    <EventPanel look={look} title="福袋结算" size={[780, 520]}>
      <Figure look={look} at={[-220, 0]} />
      <node at={[140, 0]}>
        <sprite spriteFrame={`${look}/look/band`} size={[400, 112]} at={[0, 146]}>
          <sprite spriteFrame={pictureOf('allScore')} at={[0, 32]} />
          <layout gap={8} align="center" at={[0, -16]}>
            <Icon picture="theme/coin" side={46} />
            <Digits name="all" tone="gold" fontSize={54} />
          </layout>
        </sprite>
        <Line name="plain" text="福袋奖励" y={52} />
        <Line name="vip" text="VIP加成" y={-4} />
        <layout name="awards" align="center" at={[0, -80]} />
        <TextButton name="ok" text="返回大厅" size={buttonSizes.large} at={[0, -168]} onClick={call(End, 'click')} />
      </node>
    </EventPanel>
  </node>
);
