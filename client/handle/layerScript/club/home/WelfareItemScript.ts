/*
 * Turns one welfare entry into a row: pictures by kind, texts by state, and a button only where
 * the entry can be used now. show stores what the click events need, then lets showState pick the
 * method for the kind. Those methods write the labels as they go and return whether the button
 * appears. The events go to the welfare page, which owns the selection and the way into each
 * offer.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { WelfareStatus } from '@game/common/data/clubs';
import type { LabourUnionWelfareItem } from '@game/common/proto';
import { bind, Button, events, Label, Node, Sprite } from '@game/engine';
import { colored } from '../texts';

const ART = '/fish/club/tc_club_jlbfl/';
const MALL_OPEN = 1;

/** By kind: the icon, the title and the word on the button. */
const PICTURES: Partial<Record<string, [icon: string, title: string, word: string]>> = {
  sign: ['img_mrqd', 'top_wz_mrqd', 'btn_wz_wqd'],
  fishing: ['img_zsyc', 'top_wz_zsyc', 'btn_wz_jryc'],
  mall: ['img_gxdsc', 'top_wz_gxdsc', 'btn_wz_jrsc'],
  boss: ['img_boss', 'top_wz_boss', 'btn_wz_jrzc'],
  profit: ['img_fh', 'top_wz_fh', 'btn_wz_ckjl'],
  task: ['img_jlbrw', 'top_wz_jlbrw', 'btn_wz_ckrw'],
  chat: ['img_chat', 'wz_jlblt', 'btn_wz_chat'],
  worldBoss: ['img_worldboss', 'wz_worldboss', 'btn_wz_jrzc'],
};

/**
 * Rounds down to the largest unit that fits: 1500 minutes give 1 day when days are counted and 25
 * hours when not; 90 give 1 hour, 59 stay minutes.
 */
export function waitingText(minutes: number, countsDays: boolean): string {
  if (countsDays && minutes >= 1440) return `${Math.floor(minutes / 1440)}天后开放`;
  return minutes >= 60 ? `${Math.floor(minutes / 60)}小时后开放` : `${minutes}分钟后开放`;
}

/**
 * The fixed text serves the usual level. For another required level the second tip's content is
 * shown, or nothing if there are fewer than two tips.
 */
const lockedText = ({ needClubLevel, tips }: LabourUnionWelfareItem, usualLevel: number) =>
  needClubLevel === usualLevel ? `俱乐部${usualLevel}级开启` : (tips.at(1)?.content ?? '');

/**
 * Labels begin hidden, so writing the text alone would show nothing.
 */
function write(label: Label, text: string): void {
  label.string = text;
  label.node.active = true;
}

/** One row of the welfare page. All of its labels and marks begin hidden. */
export class WelfareItemScript extends ResourceKeepComponent {
  iconSp = bind(Sprite);
  nameSp = bind(Sprite);
  flagLab = bind(Label);
  itemBtn = bind(Button);
  btnSp = bind(Sprite);
  btnRedPointSp = bind(Node);
  selectSp = bind(Node);
  signInLab = bind(Node);
  redMidLab = bind(Label);
  redBotLab = bind(Label);
  spr_chairman = bind(Node);
  spr_wz_zhaohuan = bind(Node);
  lb_wz_times = bind(Label);
  lb_need_tips = bind(Node);

  itemType = '';
  serverId = 0;
  title = '';
  strTips = '';

  /**
   * Meant for a fresh row. The state methods mostly switch labels on and don't hide them again, so
   * a second call could leave texts of the former entry standing.
   */
  show(entry: LabourUnionWelfareItem): void {
    this.itemType = entry.itemNameEn;
    this.serverId = entry.serverId;
    this.title = entry.itemName;
    // Without tips this is an empty string, by which the page knows that there is no panel to
    // show.
    this.strTips = entry.tips
      .map(({ title, content }) => `${colored('#FFFF00', `【${title}】 `)}${colored('#FFEFC8', `${content} `)}<br/>`)
      .join('');
    this.itemBtn.node.active = this.showState(entry);
    // The order must match the tuples in PICTURES: icon, title, button word. An unknown kind loads
    // no pictures.
    const sprites = [this.iconSp, this.nameSp, this.btnSp];
    PICTURES[this.itemType]?.forEach((picture, index) => void this.loadSpriteFrame(ART + picture, sprites[index]));
  }

  onClickBg(): void {
    events.emit(ConstantVals.WELFAREITEMBGCLICK, { type: this.itemType, title: this.title, tips: this.strTips });
  }

  onClickBtn(): void {
    void GameUtil.onDealBtnStatus(this.itemBtn);
    events.emit(ConstantVals.WELFAREITEMBTNCLICK, { type: this.itemType, serverId: this.serverId });
  }

  /** This and the methods below answer whether the row has a button. */
  private showState(entry: LabourUnionWelfareItem): boolean {
    switch (this.itemType) {
      case 'sign':
        this.signInLab.active = entry.redPoint !== 1;
        // The red point and the button share one condition: while the sign-in is due both show,
        // otherwise signInLab takes their place.
        return (this.btnRedPointSp.active = entry.redPoint === 1);
      case 'mall':
        return this.showMall(entry);
      case 'fishing':
        return this.showFishery(entry);
      case 'boss':
        this.spr_chairman.active = true;
        // showBoss runs first in any case and writes the opening text. The summon is tried only if
        // the war isn't open and the status allows it.
        return this.showBoss(entry) || (entry.status === WelfareStatus.SUMMONABLE && this.showSummon(entry));
      case 'worldBoss':
        return this.showBoss(entry);
      default:
        // Dividends and chat can be entered at any time. Other kinds without a case, such as task,
        // get no button.
        return this.itemType === 'profit' || this.itemType === 'chat';
    }
  }

  private showMall(entry: LabourUnionWelfareItem): boolean {
    if (entry.status === MALL_OPEN) write(this.flagLab, `(${entry.discountInfo})`);
    if (entry.status === WelfareStatus.LOCKED) {
      write(this.redMidLab, '无折扣');
      // The mall's usual level is 2; the fishery and the bosses use 4.
      write(this.redBotLab, lockedText(entry, 2));
    }
    return entry.status === MALL_OPEN;
  }

  private showFishery(entry: LabourUnionWelfareItem): boolean {
    const { status, leftTimeMinutes, onLineMembers, maxMembers } = entry;
    // An open status isn't enough: the remaining time must have run down to 0 as well.
    const canEnter = status === WelfareStatus.OPEN && leftTimeMinutes === 0;
    if (!canEnter) write(this.flagLab, entry.openDesc);
    if (status === WelfareStatus.LOCKED) write(this.redBotLab, lockedText(entry, 4));
    else if (leftTimeMinutes !== 0) write(this.redBotLab, waitingText(leftTimeMinutes, false));
    // At 20 of 20 the count goes to redMidLab, at 19 of 20 to flagLab, where it replaces an
    // openDesc written above. The page reads a visible redMidLab as a full room, so nothing else
    // may be written there for a fishery.
    if (status === WelfareStatus.OPEN)
      write(onLineMembers === maxMembers ? this.redMidLab : this.flagLab, `当前人数:${onLineMembers}/${maxMembers}`);
    this.btnRedPointSp.active = entry.redPoint === 1;
    return canEnter;
  }

  private showBoss(entry: LabourUnionWelfareItem): boolean {
    write(this.flagLab, entry.openDesc);
    if (entry.status === WelfareStatus.LOCKED) write(this.redBotLab, lockedText(entry, 4));
    // Bosses count the wait in days from 1440 minutes on; the fishery stays with hours.
    if (entry.status === WelfareStatus.WAITING) write(this.redBotLab, waitingText(entry.leftTimeMinutes, true));
    return entry.status === WelfareStatus.OPEN;
  }

  private showSummon({ bossInfo }: LabourUnionWelfareItem): boolean {
    const { isChairman } = GameUtil.globalDataInfo;
    // Other members see the hint instead of the summon word. For the chairman the usual button
    // picture gives way to it.
    this.lb_need_tips.active = this.btnSp.node.active = !isChairman;
    this.spr_wz_zhaohuan.active = isChairman;
    // One of three summons done is written as "1,3".
    if (isChairman && bossInfo) write(this.lb_wz_times, `${bossInfo.doneSummonCount},${bossInfo.totalSummonCount}`);
    // Only the chairman gets the button, which the page then treats as a summon.
    return isChairman;
  }
}
