/*
 * Lists the club views that can be opened as samples, each with the view to open and, where
 * needed, a scenario and opening data. The data is wrapped in a function, so it is made when asked
 * for and not when this module loads.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

/**
 * Named after the property so that entries can use the shorthand; those seen by someone else spell
 * out their own scenario.
 */
const scenario = 'clubChairman';

export const samples: Samples = {
  clubEntry: { scenario: 'club', view: Views.CLUBAPPLY },
  clubList: { scenario: 'club', view: Views.CLUBJOIN },
  clubHome: { scenario: 'clubMember', view: Views.CLUBINFO },
  youngClub: { scenario: 'youngClub', view: Views.CLUBINFO },
  clubRequests: { scenario, view: Views.CLUBAPPLYREQ, data: () => ({ clubID: '8014', bFastJoin: false }) },
  clubMembers: { scenario, view: Views.CLUBMANAGE, data: () => ({ clubID: '8014', clubMasterID: 0 }) },
  clubLog: { scenario, view: Views.CLUBEVENTLOG },
  clubQuit: { scenario: 'clubMember', view: Views.CLUBQUITTIPS, data: () => '深海远征军' },
  clubJoined: { view: Views.CLUBJOINFASTTIP, data: () => ({ clubName: '深海远征军', type: 'join' }) },
  clubSign: { scenario, view: Views.CLUBSIGN },
  clubSummon: {
    scenario,
    view: Views.CLUBBOSSTIPVIEW,
    // The shape differs from view to view: an object here, a bare string for clubQuit and a number
    // for clubGiving.
    data: () => ({ needScoreCount: 200_000, needCrystalCount: 10 }),
  },
  clubDividends: { scenario, view: Views.CLUBPROFIT },
  clubChat: { scenario, view: Views.CLUBCHATVIEW },
  clubMall: { scenario, view: Views.CLUBMALL },
  clubIncome: { scenario, view: Views.CLUBINCOMEMAINVIEW },
  clubGiving: { scenario, view: Views.CLUBINCOMEMEMABERVIEW, data: () => 1 },
};
