/*
 * Fills the rows of packs and splits each award that has a bonus into its plain part and the
 * extra. `packsOf` keeps the order of the reply, and `showSlot` relies on that when it looks up
 * the extras by slot.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { type CmLibao, type RichManLibaoPageRes, type TicketMallGoodsInfo } from '@game/common/proto';
import { PackRowPage } from '../kit/PackRowPage';
import { Activity418SubMsgMap, Activity418ViewEnum } from './Act418Data';

/** Packs whose awards show how much of them is a bonus. */
export class Activity418Gift extends PackRowPage<RichManLibaoPageRes> {
  protected page = Activity418SubMsgMap[Activity418ViewEnum.GIFT];

  clickClose(): void {
    this.onClose();
  }

  protected packsOf({ libao }: RichManLibaoPageRes): CmLibao[] {
    // The limit is already what remains today, so nothing is counted as bought.
    return libao.map(({ libaoId, dayRemain }) => ({ libaoId, bought: 0, limit: dayRemain }));
  }

  protected limitText({ limit }: CmLibao) {
    return String(limit);
  }

  protected override showSlot(slot: number, pack: TicketMallGoodsInfo, entry: CmLibao): void {
    // The base draws first, and the split amounts below then replace its own.
    super.showSlot(slot, pack, entry);
    const extra = this.data?.libao[slot].extra ?? [];
    this.slots[slot].get('awards').children.forEach((cell, index) => {
      const award = pack.awards.at(index);
      const bonus = extra.find(({ id }) => id === award?.id);
      cell.get('send').active = bonus !== undefined;
      if (!award || !bonus) return;
      // An award of 100 with a bonus of 20 shows as 80 and 20.
      cell.component(AwardIconComponent).setIcon(award.id, award.count - bonus.count);
      cell.get('send/award', AwardIconComponent).setIcon(bonus.id, bonus.count);
    });
  }
}
