/*
 * Holds what the fortune card views share: the numbers of the tabs, the command and reply type
 * behind each tab, and the sub-views with the type of data that each one takes.
 */
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, type CaiShenFuKaInfoResp, CmdCode } from '@game/common/proto';
import { TEXTURES } from './HongFuConstanVals';

export enum CsFuKaEnum {
  WISH,
  GIFT,
  LOTTLY,
}

/**
 * The packs alone are fetched with a command here; the other two tabs give LOCAL_PAGE instead.
 * CsGift reads its entry from this map too.
 */
export const CsFuKaSubMsgMap = {
  [CsFuKaEnum.WISH]: { cmdCode: LOCAL_PAGE },
  [CsFuKaEnum.GIFT]: { cmdCode: CmdCode.CS_FUKA_LIBAO_PAGE, resp: buildProto.CmLibaoPage },
  [CsFuKaEnum.LOTTLY]: { cmdCode: LOCAL_PAGE },
};

export const CsFuKaConfig = {
  SubView: viewsIn('fish/game/bossPlay/prefabs', {
    Rule: typed<string>({ file: 'newRulePlus', name: 'CS_RULE' }),
    More: typed<CaiShenFuKaInfoResp>({ file: 'more', name: 'CS_MORE' }),
  }),
  Prop: { icon: `${TEXTURES}/fk`, name: '福卡' },
  /** The rules come with the carnival's main page. */
  RuleContent: '',
};

/**
 * CsWish passes this option with its wish and exchange requests.
 */
export const onGameChannel = { onGameChannel: true };
