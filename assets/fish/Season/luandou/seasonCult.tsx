/*
 * Lays out the dialogue in which a hero is trained: the award to spend, a slider for its count,
 * and the experience and levels this brings. The SeasonCult component on the root receives some
 * nodes by name, such as "held" and "levels", so those names must change together with its props.
 */
import { colors, LEFT, panelSizes, Row, Text, TextButton, Title } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CountSlider } from '@game/assets/widgets/parts/choices';
import { SeasonCult } from '@game/client/handle/Season/season_1/luandou/SeasonCult';
import { call } from '@game/engine';
import { EventPanel } from '../../activity/kit/parts/frames';
import { look } from './parts/look';

/**
 * The two lines under "state" lie on the same spot, and the one for the highest level starts
 * hidden. The figures are anchored at their left, so longer numbers grow away from their captions.
 */
export default (
  <node name="seasonCult">
    <SeasonCult award="held" slide="countSlider" lv="levels" />
    <EventPanel look={look} title="培养武将" size={panelSizes.medium} onClose={call(SeasonCult, 'clickCloseCb')} />
    <Title name="heroName" fontSize={42} at={[0, 136]} />
    <Row size={[680, 130]} at={[0, 42]} />
    <AwardCell name="held" side={98} at={[-268, 42]} />
    <CountSlider width={320} at={[58, 28]} />
    <Text text="获得经验：" anchor={LEFT} at={[-230, -52]} />
    <Text name="exp" fontSize={26} color={colors.good} anchor={LEFT} at={[-104, -52]} />
    <Text text="可提升等级：" anchor={LEFT} at={[40, -52]} />
    <Text name="levels" fontSize={26} color={colors.good} anchor={LEFT} at={[190, -52]} />
    <node name="state" at={[0, -96]}>
      <Text name="maxTips" text="该武将已达到最高等级" fontSize={20} color="#d2521b" active={false} />
      <Text name="desc" text="武将等级越高，阵营战中的生命与伤害越高" fontSize={20} color={colors.faded} />
    </node>
    <TextButton name="btn_sure" text="培养" size={[200, 66]} at={[0, -160]} onClick={call(SeasonCult, 'clickCultCb')} />
  </node>
);
