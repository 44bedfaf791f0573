/*
 * Builds one page of the daily gift pager: the day's label, a large main award, three smaller ones
 * and a state area. The state area holds a claim button, a claimed mark and a text in one place;
 * the last two start inactive, so a new page shows the button until its state is set.
 */
import { Glow, Icon, Outlined, Text, TextButton, Title } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { DayRow } from '@game/client/handle/layerScript/Activity/426/DayRow';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Pair } from '@game/engine';
import { look } from './look';

/**
 * Exported because the pager must be exactly one page in size; the paper behind it adds 20 to each
 * side length, a margin of 10 all round.
 */
export const DAY_SIZE: Pair = [430, 398];

/**
 * Starts hidden and has the same name under the main award and each small one, so it has to be
 * looked up within its own award rather than across the page.
 */
const Rare = ({ at }: { at: Pair }) => <sprite name="rate" spriteFrame={`${look}/rate`} at={at} active={false} />;

/** A day's gift: the main award large, the others below, and its state. */
export const DayPage = () => (
  <node name="day" size={DAY_SIZE}>
    <DayRow getBtn="get" />
    <node name="mainAward">
      <sprite name="daybox" spriteFrame={`${look}/look/band`} size={[170, 46]} at={[0, 166]}>
        <Title name="day" fontSize={28} at={[0, 1]} />
      </sprite>
      <Glow color="#ffd65a" size={[300, 220]} at={[0, 78]} />
      <node name="award" at={[0, 78]}>
        <AwardIconComponent AwardBreak />
        <Icon side={120} />
        <Rare at={[78, 46]} />
      </node>
      <node name="desc" at={[0, -4]}>
        <Text name="value" fontSize={30} />
      </node>
    </node>
    <layout name="awards" gap={12} at={[0, -68]}>
      {[0, 1, 2].map(index => (
        <AwardCell name={`award${index}`} side={78}>
          <Rare at={[16, 38]} />
        </AwardCell>
      ))}
    </layout>
    <node name="state" at={[0, -156]}>
      <TextButton name="get" text="领取" />
      <sprite name="already" spriteFrame="widgets/claimed" active={false} />
      <Outlined name="unget" fontSize={28} color="#d8dcea" active={false} />
    </node>
  </node>
);
