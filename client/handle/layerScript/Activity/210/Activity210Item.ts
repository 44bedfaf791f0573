/*
 * Draws one wave: its number, its start time, its awards and colours that follow its status. Texts
 * are set for any status, while colours and pictures need an entry in the table of looks.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { WaveStatus } from '@game/common/data/centre';
import { PropId } from '@game/common/data/props';
import type { ActivityGoodsItem, DailyRedPackWave } from '@game/common/proto';
import { bind, Label, Sprite } from '@game/engine';

/**
 * The picture number completes two paths: a coming wave loads t2 for the ground and s2 for the
 * time box.
 */
const LOOKS: Partial<Record<number, { ink: number; timeInk: number; picture: number }>> = {
  [WaveStatus.COMING]: { ink: 0x3c4060, timeInk: 0x4b14ff, picture: 2 },
  [WaveStatus.FALLING]: { ink: 0xb25f00, timeInk: 0xff4800, picture: 3 },
  [WaveStatus.OVER]: { ink: 0x4e4e4e, timeInk: 0x4e4e4e, picture: 1 },
};

/**
 * Scores are converted and then cut down to whole 万: 25,000 after conversion reads 2万, and 9,999
 * reads 0万. Other goods read as name, X and count.
 */
const textOf = ({ itemId, count }: ActivityGoodsItem) =>
  itemId === PropId.SCORE
    ? `${Math.floor(PropmultManager.convertNumberByMultRate(count) / 10_000)}万幸运豆`
    : `${BackpackManager.getItemInfoForID(itemId).sName}X${awardCountText(itemId, count)}`;

export class Activity210Item extends ResourceKeepComponent {
  bgSp = bind(Sprite);
  timeBgSp = bind(Sprite);
  waveLab = bind(Label);
  hourLab = bind(Label);
  minuteLab = bind(Label);
  awardLab = bind(Label);

  show({ RedPackStatus, order, startTime, confAward, award }: DailyRedPackWave): void {
    this.waveLab.string = `第${order}波`;
    // A start of 12:30 fills in 12 and 30; without a colon the minute stays empty instead of
    // undefined.
    [this.hourLab.string, this.minuteLab.string = ''] = startTime.split(':');
    // A text set by the server wins over the list built from the awards.
    this.awardLab.string = confAward || award.map(textOf).join(',');

    const look = LOOKS[RedPackStatus];
    // An unknown status keeps the colours and pictures that the row already has.
    if (!look) return;
    this.waveLab.node.color = this.awardLab.node.color = look.ink;
    this.hourLab.node.color = this.minuteLab.node.color = look.timeInk;
    void this.loadSpriteFrame(`/fish/activity/210/t${look.picture}`, this.bgSp);
    void this.loadSpriteFrame(`/fish/activity/210/s${look.picture}`, this.timeBgSp);
  }
}
