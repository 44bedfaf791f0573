/*
 * Explains levels and VIP ranks in two scrolling tables behind two tabs. Both tables use the same
 * row, filled through different methods of the page's script, and share one set of headings.
 */
import { Icon, Panel, Row, Text, TextButton, colors, firstTabOf, panelSizes } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { LevelAndVipScript } from '@game/client/handle/layerScript/userCenter/LevelAndVipScript';
import { LevelIntLayerScript } from '@game/client/handle/layerScript/userCenter/LevelIntLayerScript';
import { call } from '@game/engine';

/**
 * These names tie the row's texts to the fields of `LevelAndVipScript`; their number also sets how
 * many headings are made.
 */
const COLUMNS = ['first', 'second', 'third'];
/**
 * Gives -220, 0 and 220, measured from the middle of a row. The headings stand outside the rows
 * and add the table's own 82.
 */
const columnX = (index: number) => (index - 1) * 220;

/**
 * Both tables land on the same place and neither starts hidden here, so showing one at a time is
 * up to the script, which is given both names.
 */
const Table = ({ name, render }: { name: string; render: 'listCallA' | 'listCallB' }) => (
  <list
    name={name}
    size={[690, 410]}
    at={[82, -42]}
    gap={4}
    render={call(LevelIntLayerScript, render)}
    row={
      <Row size={[682, 54]}>
        <LevelAndVipScript firstLab="first" secondLab="second" thirdLab="third" />
        {COLUMNS.map((column, index) => (
          <Text name={column} at={[columnX(index), 0]} />
        ))}
      </Row>
    }
  />
);

/**
 * The headings are named `title1` to `title3` and carry no text yet. The two icons also share one
 * place, and both start hidden.
 */
export default (
  <node name="levelAndVipInt">
    <LevelIntLayerScript p_tagList="tagList" levelScroll="levels" vipScroll="vips" />
    <Panel title="等级说明" tabs onClose={call(LevelIntLayerScript, 'onClickClose')} />
    <TabList texts={['等级', 'VIP']} at={firstTabOf(panelSizes.large)} />
    {COLUMNS.map((_, index) => (
      <Text name={`title${index + 1}`} fontSize={24} color={colors.faded} at={[82 + columnX(index), 190]} />
    ))}
    <Table name="levels" render="listCallA" />
    <Table name="vips" render="listCallB" />
    <Icon name="type1" picture="fish/userCenter/medal" side={110} at={[-365, -100]} active={false} />
    <Icon name="type2" picture="fish/userCenter/trophy" side={110} at={[-365, -100]} active={false} />
    <TextButton
      name="goShop"
      text="提升VIP"
      tone="gold"
      size={[146, 56]}
      at={[-365, -216]}
      onClick={call(LevelIntLayerScript, 'onClickGoShop')}
    />
  </node>
);
