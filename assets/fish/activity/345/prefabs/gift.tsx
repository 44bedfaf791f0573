/*
 * Shows the supply packs in a row of columns under a refresh countdown. The slots array drives the
 * layout: its length sets the number of columns and of node names handed to Activity345Gift, and
 * its texts become the headings.
 */
import { Icon, Outlined, Row, Text } from '@game/assets/theme';
import { awardNames, AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity345Gift } from '@game/client/handle/layerScript/Activity/345/Activity345Gift';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { look } from '../parts/look';

const WIDTH = 180;
/**
 * The position picks the picture, since index + 1 ends its name: the first slot uses
 * xiariazuozhan1. There are four drawn packs, so a fifth entry would also need a fifth picture.
 */
const slots = ['启航物资', '远洋物资', '船长物资', '传奇物资'];

/**
 * The buy button, the unlock button and the sold-out mark all sit at y -156, so only one of them
 * can be shown legibly at a time. The unlock button takes no clicks and just displays the score.
 * The whole row starts inactive.
 */
const Slot = ({ index }: { index: number }) => (
  <Row name={`slot${index}`} size={[WIDTH, 396]} active={false}>
    <sprite spriteFrame={`${look}/look/band`} size={[WIDTH - 12, 44]} at={[0, 170]} />
    <Outlined text={slots[index]} fontSize={24} at={[0, 172]} />
    <Icon picture={`fish/common3/mall/xiariazuozhan${index + 1}`} side={92} at={[0, 98]} />
    <layout name="bg" type="grid" justify="center" gap={8} size={[WIDTH, 0]} at={[0, -28]}>
      {awardNames(4).map(name => (
        <AwardCell name={name} side={70} />
      ))}
    </layout>
    <BuyButton icon="theme/ticket" size={[154, 56]} at={[0, -156]}>
      <Text name="label" fontSize={20} at={[0, 42]} />
    </BuyButton>
    <button name="unlockBtn" spriteFrame="theme/button-gold" size={[162, 60]} at={[0, -156]} interactable={false}>
      <layout name="ly" gap={4} at={[0, 3]}>
        <Icon picture="theme/lock" side={28} />
        <Icon picture={`${look}/look/token`} side={32} />
        <Outlined name="score" fontSize={24} />
      </layout>
    </button>
    <DoneMark name="ygm" text="已售罄" at={[0, -156]} active={false} />
  </Row>
);

export default (
  <node name="gift">
    <Activity345Gift p_giftNodeAry={slots.map((_, index) => `slot${index}`)} p_timeLb="refreshTime" />
    <EventPanel look={look} title="物资补充" onClose={call(Activity345Gift, 'onClose')}>
      <PageHead look={look} text="累计功勋达标即可解锁">
        <Outlined text="刷新倒计时" fontSize={20} at={[176, 2]} />
        <Outlined name="refreshTime" fontSize={24} color="#ffe680" at={[292, 2]} />
      </PageHead>
      <layout gap={6} at={[0, -36]}>
        {slots.map((_, index) => (
          <Slot index={index} />
        ))}
      </layout>
    </EventPanel>
  </node>
);
