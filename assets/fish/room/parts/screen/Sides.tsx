import { Caption, Rays, RedDot } from '@game/assets/theme';
import { SeasonPicture } from '@game/client/handle/Season/SeasonPicture';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { FixIphoneXPos } from '@game/client/util/screen/FixIphoneXPos';
import { Layout, type NodeProps } from '@game/engine';
import { GroupPanel } from '../GroupPanel';
import { MoreBelow } from '../MoreBelow';
import { Float } from '../motion';
import { click, FeatureButton } from './buttons';

const COLUMN_X = 508;
const COLUMN_Y = -20;
/** Five icons high, and as wide as the longest countdown below one. */
const COLUMN_SIZE = [124, 440] as const;
const STRIP_Y = 208;

const Column = (props: NodeProps) => (
  <scrollView size={COLUMN_SIZE} {...props}>
    <FixIphoneXPos />
    <layout name="content" type="column" align="center" size={[COLUMN_SIZE[0], 0]} anchor={[0.5, 1]} />
    <node name="more" at={[0, -16 - COLUMN_SIZE[1] / 2]} zIndex={1}>
      <MoreBelow />
      <sprite spriteFrame="theme/right" size={[34, 34]} angle={-90} />
    </node>
  </scrollView>
);

/** The large entrances of events, beside the hall's posters. */
export const LeftOffers = () => (
  <node name="leftOffers" at={[0, STRIP_Y]}>
    <scrollView name="entrances" direction="horizontal" size={[116, 132]} at={[-406, -106]}>
      <layout name="content" type="row" padding={[14, 0]} gap={20} size={[0, 90]} anchor={[0, 0]} at={[0, -38]} />
    </scrollView>
  </node>
);

const Offer = (props: Parameters<typeof FeatureButton>[0]) => <FeatureButton side={46} {...props} />;

/** The small entrances to the right of the marquee. One host moves them closer to it, and the small buttons of the top bar into their place. */
export const RightOffers = () => (
  <node name="rigthTopNode" at={[408, STRIP_Y]}>
    <Offer name="giftCode" text="礼包码" at={[-170, 0]} onClick={click('onClickGiftCode')} />
    <Offer name="realName" text="实名" at={[-112, 0]} onClick={click('onClickRealName')} />
    <Offer name="free" text="免费" at={[-54, 0]} onClick={click('onClickFreeIcon')}>
      <RedDot name="freeRp" at={[20, 26]} active={false} />
    </Offer>
    <Offer name="noble" text="贵族" at={[4, 0]} active={false} onClick={click('clickHonourNobleCb')}>
      <RedDot name="nobleRp" at={[20, 26]}>
        <RedPointScript />
      </RedDot>
    </Offer>
    <blocker name="freePanel" spriteFrame="theme/row-dark" size={[200, 96]} at={[-52, -90]} active={false}>
      <Layout type="row" gap={24} justify="center" />
      <FeatureButton name="invite" text="邀请豪礼" onClick={click('onClickFreeGold')}>
        <RedDot name="inviteGiftRP" at={[24, 28]} active={false} />
      </FeatureButton>
      <FeatureButton name="redPack" text="红包广场" onClick={click('onClickRedPackYard')} />
    </blocker>
  </node>
);

/** The way to the season's pass, tasks and shops, beside the choice of its rooms. */
const SeasonButton = () => (
  <button name="season" size={[150, 190]} at={[474, 0]} active={false} onClick={click('onClickSeason')}>
    <Rays size={[230, 230]} opacity={150} at={[0, 12]} />
    <sprite name="icon" at={[0, 12]}>
      <SeasonPicture picture="look/icon" />
      <Float y={12} seconds={3.4} />
    </sprite>
    <sprite spriteFrame="theme/button-gold" size={[126, 50]} at={[0, -76]}>
      <Caption tone="gold" text="赛季" fontSize={28} at={[0, 3]} />
    </sprite>
    <RedDot name="Season" at={[42, 50]}>
      <RedPointScript />
    </RedDot>
  </button>
);

/** The columns that the server's activities fill. */
export const Columns = () => (
  <>
    <Column name="leftColumn" at={[-COLUMN_X, COLUMN_Y]} />
    <node name="leftPanels" at={[-COLUMN_X, COLUMN_Y]}>
      <GroupPanel name="giftPanel" />
      <GroupPanel name="freeCoinPanel" />
    </node>
    <Column name="rightColumn" at={[COLUMN_X, COLUMN_Y]} />
    <SeasonButton />
  </>
);
