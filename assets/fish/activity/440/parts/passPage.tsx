/*
 * Lays out the reward pass: a head, a track with a free and an advanced line, and a card on the
 * left that sells the advanced rewards. Activity440ZhanLing gets the names of the nodes it works
 * with, and PackSlot does the same for the card's awards, button and sold mark.
 */
import { Glow, Outlined, Row, Text } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity440ZhanLing } from '@game/client/handle/layerScript/Activity/440/Activity440ZhanLing';
import { PackSlot } from '@game/client/handle/layerScript/Activity/kit/rows/PackSlot';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { call } from '@game/engine';
import { PassHead, PassTrack } from '../../kit/parts/pass';
import { look } from './look';

/**
 * Card and track fit side by side: the card spans -372 to -186 and the track -180 to 372, so
 * widening either means moving the other. The buy button and the unlocked mark share one spot, and
 * the mark starts hidden. "progressBar/label" is a path to a child, so both of its names matter.
 */
export const passPage = (
  <node name="pass">
    <Activity440ZhanLing
      p_list="list"
      curLv="level"
      expBar="progressBar"
      expText="progressBar/label"
      previewAward="preview"
      superLock="lock1"
      wingGiftNode="wingGift"
    />
    <PassHead look={look} />
    <Row name="wingGift" look="chosen" size={[186, 398]} at={[-279, -35]}>
      <PackSlot awards={awardNames(3)} buyBtn="buyBtnPlus" soldOutMark="already" />
      <sprite spriteFrame={`${look}/look/band`} size={[174, 44]} at={[0, 171]} />
      <Outlined name="title" fontSize={24} at={[0, 173]} />
      <Glow color="#ffffff" size={[186, 170]} at={[0, 48]} />
      <node name="wing" at={[0, 48]} scale={1.4} />
      <Text text="解锁进阶奖励" fontSize={20} at={[0, -10]} />
      <Text text={`并得${EVENT_WING_DAYS}天翅膀等`} fontSize={20} at={[0, -34]} />
      <AwardRow count={3} side={56} gap={2} at={[0, -80]} />
      <CostButton
        name="buyBtnPlus"
        icon="theme/ticket"
        size={[156, 58]}
        at={[0, -154]}
        onClick={call(Activity440ZhanLing, 'clickBuyGift')}
      />
      <DoneMark name="already" text="已解锁" at={[0, -154]} active={false} />
    </Row>
    <PassTrack
      look={look}
      lines={[
        ['免费', 1],
        ['进阶奖励', 2],
      ]}
      width={552}
      at={[96, -35]}
    />
  </node>
);
