/*
 * Builds three of the main window's pages: packs to buy, medal exchange and score exchange. Each
 * page pairs a controller with the nodes it is told about by name, and all use the same heading
 * line and body centre. The two exchange pages share one row template and list, differing in the
 * callback that fills the rows.
 */
import { colors, LEFT, Paper, RIGHT, Row, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { MedalEx } from '@game/client/handle/layerScript/HonourNoble/MedalEx';
import { NobleGift } from '@game/client/handle/layerScript/HonourNoble/NobleGift';
import { ScoreEx } from '@game/client/handle/layerScript/HonourNoble/ScoreEx';
import { SelectOption } from '@game/client/util/Components/tabs/SelectOption';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, HandlerCall } from '@game/engine';
import { ART, CHESTS, Holding, PACK_TONES, PackCard, PAGE, PageText, RANK_NAMES, RankMark } from './pieces';

/**
 * Heights are measured from the page's centre, and the page reaches 235 up and down, so the
 * heading line lies 37 below the top edge.
 */
const HEAD_Y = 198;
/**
 * Centres the body under the heading. The 384 high list then runs from 160 down to -224, which
 * stays within the page.
 */
const BODY_Y = -32;

/**
 * The names in `gifts` have to match the ones built from the index, and the same index goes to
 * `buyGift` as text. The free pack has its own handler. "tips" and "layout" share one anchor point
 * at the right, so showing both would overlap their texts.
 */
export const giftPage = (
  <Paper name="gift" size={PAGE}>
    <NobleGift gifts={['pack0', 'pack1', 'pack2']} freeGift="free" nobleTitleSps={RANK_NAMES} />
    <node name="nobleDesc" at={[0, HEAD_Y]}>
      <RankMark at={[-394, 0]} />
      <Text name="tips" text="升至骑士后，购买礼包可获得额外返利" anchor={RIGHT} at={[420, 0]} />
      <layout name="layout" gap={6} anchor={RIGHT} at={[420, 0]}>
        <sprite name="lv" />
        <Text text="购买礼包，幸运豆额外返利" />
        <Text name="ratio" fontSize={32} color={colors.bad} />
      </layout>
    </node>
    <layout gap={6} at={[0, BODY_Y]}>
      <PackCard
        name="free"
        title="每日免费"
        tone="teal"
        picture={`${ART}superGift`}
        onBuy={call(NobleGift, 'buyFreeGift')}
      />
      {['荣耀礼包', '尊贵礼包', '皇家礼包'].map((title, index) => (
        <PackCard
          name={`pack${index}`}
          title={title}
          tone={PACK_TONES[index]}
          picture={CHESTS[index]}
          onBuy={call(NobleGift, 'buyGift', `${index}`)}
        />
      ))}
    </layout>
  </Paper>
);

/**
 * The name starts at -102 and is 160 wide, so it ends at 58, just short of the button's left edge
 * at 66. Widening either one makes them collide.
 */
const offerRow = (
  <Row size={[420, 120]}>
    <AwardCell name="awardPlus" side={84} at={[-154, 0]} />
    <Text name="name" fontSize={24} anchor={LEFT} size={[160, 34]} at={[-102, 18]} />
    <PageText name="times" anchor={LEFT} at={[-102, -20]} />
    <CostButton name="buyBtnPlus" size={[132, 54]} at={[132, 0]} />
  </Row>
);

/**
 * Two rows of 420 with a gap of 8 need 848 of the 850 width, so a wider row would no longer fit in
 * two columns. Three lines take 376 of the height.
 */
const OfferRows = ({ render }: { render: HandlerCall }) => (
  <list name="beanView" size={[850, 384]} at={[0, BODY_Y]} columns={2} gap={8} row={offerRow} render={render} />
);

/**
 * Each entry names a button and also starts its picture names: "goods" leads to "goodsIcon",
 * "goodsIconChosen", "goodsTitle" and "goodsTitleChosen". Renaming one means renaming its
 * pictures.
 */
const OPTIONS = ['goods', 'packs'];

/**
 * The list and "giftView" occupy the same place, and the latter starts inactive, so the page opens
 * on the list. A button takes its chosen look through `disabledSprite`, so that look goes with
 * being disabled. These pack cards get no `onBuy` here.
 */
export const medalPage = (
  <Paper name="medalEx" size={PAGE}>
    <MedalEx optionTag="options" optionSps={OPTIONS} />
    <layout name="options" gap={8} anchor={LEFT} at={[-424, HEAD_Y]}>
      <TagList />
      {OPTIONS.map(name => (
        <button
          name={name}
          spriteFrame="widgets/chip-dark"
          disabledSprite="widgets/chip-chosen"
          size={[150, 50]}
          onClick={call(TagList, 'clickTag')}
        >
          <SelectOption
            selectSp={`${ART}${name}IconChosen`}
            unselectSp={`${ART}${name}Icon`}
            selectTitle={`${ART}${name}TitleChosen`}
            unselectTitle={`${ART}${name}Title`}
          />
          <sprite name="icon" at={[-36, 0]} />
          <sprite name="title" at={[18, 0]} />
        </button>
      ))}
    </layout>
    <PageText text="消耗荣耀勋章不会降低爵位" anchor={RIGHT} at={[420, HEAD_Y]} />
    <OfferRows render={call(MedalEx, 'listCall')} />
    <layout name="giftView" gap={40} at={[0, BODY_Y]} active={false}>
      {['骑士补给', '领主宝箱', '王室珍藏'].map((title, index) => (
        <PackCard name={`offer${index}`} title={title} tone={PACK_TONES[index]} picture={CHESTS[index]} />
      ))}
    </layout>
  </Paper>
);

/**
 * "myScore/award" reaches into `Holding`, whose inner node carries the amount. Without `onAdd` the
 * amount has no plus sign.
 */
export const scorePage = (
  <Paper name="scoreEx" size={PAGE}>
    <ScoreEx myScore="myScore/award" />
    <Text text="我的贵族积分" anchor={LEFT} at={[-420, HEAD_Y]} />
    <Holding name="myScore" at={[-190, HEAD_Y]} />
    <PageText text="完成每日任务可获得贵族积分" anchor={RIGHT} at={[420, HEAD_Y]} />
    <OfferRows render={call(ScoreEx, 'listCall')} />
  </Paper>
);
