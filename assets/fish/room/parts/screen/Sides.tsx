import { RedDot } from '@game/assets/theme';
import { FixIphoneXPos } from '@game/client/util/screen/FixIphoneXPos';
import { Layout, type NodeProps } from '@game/engine';
import { GroupPanel } from '../GroupPanel';
import { click, FeatureButton } from './buttons';

const COLUMN_X = 508;
const COLUMN_SIZE = [108, 448] as const;
const STRIP_Y = 208;

const Column = (props: NodeProps) => (
  <scrollView size={COLUMN_SIZE} {...props}>
    <FixIphoneXPos />
    <layout name="content" type="column" gap={2} align="center" size={[COLUMN_SIZE[0], 0]} anchor={[0.5, 1]} />
  </scrollView>
);

/** The small entrances on either side of the marquee. */
export const Offers = () => (
  <node name="offers" at={[0, STRIP_Y]}>
    <scrollView name="entrances" direction="horizontal" size={[104, 90]} at={[-400, -4]}>
      <layout name="content" type="row" size={[0, 90]} anchor={[0, 0]} />
    </scrollView>
    <FeatureButton name="noble" text="贵族" at={[-314, 0]} active={false} onClick={click('clickHonourNobleCb')}>
      <RedDot name="nobleRp" at={[24, 28]} active={false} />
    </FeatureButton>
    <FeatureButton name="giftCode" text="礼包码" at={[276, 0]} onClick={click('onClickGiftCode')} />
    <FeatureButton name="realName" text="实名" at={[344, 0]} onClick={click('onClickRealName')} />
    <FeatureButton name="free" text="免费" at={[412, 0]} onClick={click('onClickFreeIcon')} />
    <blocker name="freePanel" spriteFrame="theme/row-dark" size={[200, 96]} at={[356, -90]} active={false}>
      <Layout type="row" gap={24} justify="center" />
      <FeatureButton name="invite" text="邀请有礼" onClick={click('onClickFreeGold')}>
        <RedDot name="inviteGiftRP" at={[24, 28]} active={false} />
      </FeatureButton>
      <FeatureButton name="redPack" text="红包广场" onClick={click('onClickRedPackYard')} />
    </blocker>
  </node>
);

/** The columns that the server's activities fill. */
export const Columns = () => (
  <>
    <Column name="leftLay" at={[-COLUMN_X, 4]} />
    <node name="leftPanels" at={[-COLUMN_X, 4]}>
      <GroupPanel name="giftPanel" />
      <GroupPanel name="freeCoinPanel" />
    </node>
    <Column name="rightLay" at={[COLUMN_X, 4]} />
    <FeatureButton
      name="season"
      text="赛季"
      side={64}
      at={[COLUMN_X, 190]}
      active={false}
      onClick={click('onClickSeason')}
    />
  </>
);
