/*
 * Lists the player's past attacks or defences as sentences. Being enabled, a fight message and the
 * event after a lost line all lead to requestRecords; the reply goes through initView, which
 * stores it and sizes the list, and listCall turns a row's record into text. The two subclasses
 * differ in the role they ask for and the wording they choose.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { deleteHuiChe, deleteKongGe } from '@game/client/util/math/text';
import { GodWarOpt, Role } from '@game/common/data/godWar';
import { buildProto, CmdCode, type GodFightOptResponse, type GodFightRecord } from '@game/common/proto';
import { events, List, type Node, RichText } from '@game/engine';
import { GodWarDataConfig, GodWarViewEnum } from './GodWarData';
import { GodWarPage } from './GodWarPage';

const { Attack, Defense } = GodWarDataConfig.recordTipsConfig;
const lootOf = ({ score }: GodFightRecord) => ({ id: ConstantVals.PROPDATA_LUCKYSCORE, count: score });

/** The player's past fights, each in a sentence. It asks for them whenever it is shown, and after each fight. */
abstract class RecordPage extends GodWarPage<GodFightOptResponse | undefined> {
  /** By which the server tells attacks from defences. */
  protected abstract readonly type: number;
  protected abstract textOf(record: GodFightRecord, camp: number): string;

  override onLoad(): void {
    super.onLoad();
    // The command also attacks, so a lost line's question isn't asked again by itself.
    events.on(ConstantVals.GAME_USER_ME_SITE_DOWN, () => this.node.activeInHierarchy && this.requestRecords(), this);
  }

  override onEnable(): void {
    this.listen(CmdCode.GOD_FIGHT_OPT, buildProto.GodFightOptResponse, reply => {
      // Other options answer under the same command, so their replies are passed over.
      if (reply.opt === GodWarOpt.RECORDS) this.initView(reply);
    });
    // Nothing is read from this message; its arrival alone calls for a fresh list.
    this.listen(CmdCode.GOD_FIGHT_START_ATTACK, null, this.requestRecords);
    this.requestRecords();
  }

  /** The hub has nothing for this page. */
  override setData(): void {}

  initView(data: GodFightOptResponse): void {
    // Stored before numItems is set, because listCall takes its rows from _data.
    this._data = data;
    if (!this._view) return;
    this._view.get('scrollViewList', List).numItems = data.record.length;
    this._view.get('nothing').active = data.record.length === 0;
  }

  listCall(row: Node, index: number): void {
    // A row past the end, or one drawn before any reply, gets an empty text.
    const record = this._data?.record[index];
    const text = record ? this.textOf(record, GameUtil.userInfo.Camp) : '';
    row.get('content', RichText).string = deleteKongGe(deleteHuiChe(text));
  }

  protected requestRecords(): void {
    const body = { opt: GodWarOpt.RECORDS, type: this.type };
    this.sendGameMsg(CmdCode.GOD_FIGHT_OPT, buildProto.GodFightOptRequest, body);
  }
}

export class GodWarAttackRecord extends RecordPage {
  override subIndex = GodWarViewEnum.ATTACK_RECORD;
  protected readonly type = Role.ATTACKER;

  protected textOf(record: GodFightRecord, camp: number): string {
    return record.win ? Attack.getWinContent(camp, lootOf(record)) : Attack.getLoseContent(camp);
  }
}

export class GodWarDefenseRecord extends RecordPage {
  override subIndex = GodWarViewEnum.DEFENSE_RECORD;
  protected readonly type = Role.DEFENDER;

  protected textOf(record: GodFightRecord, camp: number): string {
    const { win, nickName } = record;
    // The loot goes with the lost fight here, whereas on the attack page it goes with the won one.
    return win ? Defense.getWinContent(camp, nickName) : Defense.getLoseContent(camp, nickName, lootOf(record));
  }
}
