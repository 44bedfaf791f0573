/*
 * Builds the window that lists the rewards for each level. The list is given one row template, and
 * its render callback leads to the layer's listCall, which is where the rows get their content.
 */
import { colors, LEFT, Outlined, Paragraph, Rich } from '@game/assets/theme';
import { BingXuePkLevelLayer } from '@game/client/handle/layerScript/Activity/334/BingXuePkLevelLayer';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Both texts are anchored on the left, so they grow to the right. The first starts at -276 and the
 * second at -130, which leaves 146 units for the first; the second is 410 wide and ends at 280,
 * inside the band's edge at 300.
 */
const level = (
  <sprite name="level" spriteFrame={`${look}/look/band`} size={[600, 54]}>
    <Rich name="richText1" color={colors.white} outline={colors.night} fontSize={24} anchor={LEFT} at={[-276, 2]} />
    <Outlined name="richText2" fontSize={22} anchor={LEFT} size={[410, 32]} at={[-130, 2]} />
  </sprite>
);

export default (
  <node name="bingxueLevels">
    <BingXuePkLevelLayer p_list="list" />
    <EventPanel look={look} title="等级奖励" size={[680, 540]} onClose={call(BingXuePkLevelLayer, 'onClickClose')}>
      <list
        name="list"
        size={[610, 360]}
        at={[0, 38]}
        gap={4}
        row={level}
        render={call(BingXuePkLevelLayer, 'listCall')}
      />
      <Paragraph
        text="雪人每升一级可得大量奖励，每次升级奖励自动发放 等级越高更可参与最终排名赢大奖"
        fontSize={20}
        align="center"
        size={[466, 0]}
        at={[0, -186]}
      />
    </EventPanel>
  </node>
);
