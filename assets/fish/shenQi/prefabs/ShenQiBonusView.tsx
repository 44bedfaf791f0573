/*
 * Shows the total bonus, the two amounts it is split into, and a row each for artifacts and moons.
 * The script fills the labels through paths such as `base/count`, and receives two pictures for
 * the heading, which has none at first. The heading is drawn after the panel so that it lies on
 * top.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, LEFT, RIGHT, Row, Text, TextButton, Title } from '@game/assets/theme';
import { ShenQiBonusView as View } from '@game/client/handle/layerScript/shenQi/ShenQiBonusView';
import { call } from '@game/engine';
import { look, RES } from '../parts/look';

/**
 * The text ends at x = 150 and the number starts at 156, so the pair stays aligned around that gap
 * however long either is.
 */
const Amount = ({ name, y }: { name: string; y: number }) => (
  <node name={name} at={[0, y]}>
    <Text name="what" fontSize={24} anchor={RIGHT} at={[150, 0]} />
    <Text name="count" fontSize={26} color={colors.good} size={[110, 34]} anchor={LEFT} at={[156, 0]} />
  </node>
);

/**
 * Both rows name their label `bonusCount`, so under `rows` they differ by position, not by name;
 * keep their order. Only the first one has a button.
 */
export default (
  <node name="ShenQiBonusView">
    <View
      p_titleSp="heading"
      p_titleSpfAry={[`${RES}onlineTitle`, `${RES}reliefTitle`]}
      p_allBonusLb="total"
      p_baseAddLb={['base/what', 'base/count']}
      p_bonusAddLb={['extra/what', 'extra/count']}
      p_layout="rows"
    />
    <EventPanel look={look} size={[640, 420]} onClose={call(View, 'onClick')}>
      <Text text="总加成" at={[-190, 132]} />
      <Title name="total" fontSize={54} at={[-190, 86]} />
      <Amount name="base" y={124} />
      <Amount name="extra" y={80} />
      <layout name="rows" type="column" gap={8} at={[0, -62]}>
        {['神器加成', '月轮加成'].map((text, row) => (
          <Row size={[560, 84]}>
            <Text text={text} fontSize={28} anchor={LEFT} at={[-250, 0]} />
            <Text name="bonusCount" fontSize={32} color={colors.good} />
            {row === 0 && <TextButton text="提升" size={[126, 52]} at={[200, 0]} onClick={call(View, 'onClickItem')} />}
          </Row>
        ))}
      </layout>
    </EventPanel>
    <sprite name="heading" at={[0, 181]} />
  </node>
);
