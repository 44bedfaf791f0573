/*
 * Holds what the views of event 409 share: their names and files, the order of the hub's cards,
 * and the builder of the request they claim with.
 */
import { request } from '@game/client/util/Components/turn/request';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { Option } from '@game/common/data/activity409';
import { buildProto, CmdCode } from '@game/common/proto';

/**
 * The values of viewList are keys of this same object, so card 3 leads to 'yqldzView' and that to
 * the view. Because of as const they stay literal types, and a renamed view has to be renamed in
 * viewList too.
 */
export const Activity409ConstantVals = {
  ACTIVITY_CODE: 409,
  ...viewsIn('fish/activity/409', {
    ttlshView: { name: 'ACTIVITY_409_ttlshView', file: '409ttlshView' },
    ftysView: { name: 'ACTIVITY_409_ftysView', file: '409FtysView' },
    yqldzView: { name: 'ACTIVITY_409_yqldzView', file: '409YqldzView' },
    /** Its data is true when it takes the place of the tree. */
    jqzllbView: typed<boolean | undefined>({ name: 'ACTIVITY_409_jqzllbView', file: '409JqzllbView' }),
    axzgnView: { name: 'ACTIVITY_409_axzgnView', file: '409AxzgnView' },
    rankView: { name: 'ACTIVITY_409_rankView', file: '409RankView' },
    probDesc: typed<string | undefined>({ name: 'ACTIVITY_409_probdesc', file: '409ProbDescView' }),
  }),
  /** By the number of the hub's card. */
  viewList: { 1: 'ttlshView', 2: 'ftysView', 3: 'yqldzView', 4: 'jqzllbView', 5: 'axzgnView', 6: 'rankView' },
  getAwardOptIndex: Option,
} as const;

/**
 * One command serves several purposes: optId tells which, and optVal is a task's id, a day, an
 * offer's id or a number of strokes accordingly.
 */
export const claim = (optId: number, optVal: number) =>
  request(CmdCode.JIN_QIU_OPT, buildProto.JinQiuOptResp, buildProto.JinQiuOptReq, { optId, optVal });
