import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { type Award, wasSent } from '@game/common/proto';
import { bind, bindOptional, Label, Node, Sprite, type SpriteFrame } from '@game/engine';
import { showOnly } from '../showOnly';
import type { RankRecord } from './records';

const BADGES = ['first', 'second', 'third'];

/** A row of a rank list, or the player's own line below one. */
export class newRankItem extends ResourceKeepComponent {
  /** Holds the badges "first", "second" and "third". */
  iconNode = bind(Node);
  awardsNode = bind(Node);
  index = bind(Label);
  nick = bind(Label);
  score = bind(Label);
  /** The mark "not on the list". */
  wsb = bind(Node);
  /** A picture in the place of the rank. */
  spec = bind(Node);
  nobleIcon = bindOptional(Node);

  set RankIndex(text: string) {
    this.index.string = text;
  }

  set Nick(text: string) {
    this.nick.string = text;
  }

  set Score(text: string) {
    this.score.string = text;
  }

  /** A commoner has no icon. */
  set NobleIcon(level: number | undefined) {
    if (!this.nobleIcon) return;
    const icon = level && HonourNobleUtil.NobleEntranceState ? HonourNobleUtil.getNobleInfoByLv(level).icon : '';
    this.nobleIcon.active = icon !== '';
    if (icon) void this.loadSpriteFrame(icon, this.nobleIcon.getComponent(Sprite));
  }

  set Award(awards: readonly Award[]) {
    GameUtil.setAwardIconComponent(this.awardsNode.children, awards);
  }

  /** The player's own line has no badge; in the list, a badge stands for the number unless `hidesTopPlaces` is off. */
  initRankInfo(record: RankRecord, isOwn = false, hidesTopPlaces = true): void {
    const { rank } = record;
    const isUnlisted = isOwn && rank < 0;
    const showsNumber = isOwn ? !isUnlisted : !hidesTopPlaces || rank > BADGES.length;
    this.showPlace(isOwn ? undefined : BADGES[rank - 1], showsNumber, isUnlisted);
    this.RankIndex = String(Math.max(0, rank));
    this.Nick = record.nick || record.nickname || '';
    this.Score = addComma(record.score || record.points || record.val || 0);
    this.Award = record.awards ?? [];
    this.NobleIcon = wasSent(record, 'nobleLv') ? record.nobleLv : undefined;
  }

  initRankItemInfo(rank: number, nick: string, score: string, awards: readonly Award[] = [], showsNumber = true): void {
    this.showPlace(BADGES[rank - 1], showsNumber, rank < 0);
    this.RankIndex = rank < 0 ? '' : String(rank);
    this.Nick = nick;
    this.Score = score;
    this.Award = awards;
  }

  initSpecIndex(picture: SpriteFrame | null = null): void {
    this.spec.getOrAddComponent(Sprite).spriteFrame = picture;
    this.spec.active = true;
    this.iconNode.active = this.index.node.active = this.wsb.active = false;
  }

  private showPlace(badge: string | undefined, showsNumber: boolean, isUnlisted: boolean): void {
    showOnly(this.iconNode, badge);
    this.iconNode.active = true;
    this.spec.active = false;
    this.index.node.active = showsNumber;
    this.wsb.active = isUnlisted;
  }
}
