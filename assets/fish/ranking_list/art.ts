/*
 * Letters the six score captions in brown with a pale edge, and adds the thumbs-up picture.
 */
import { emoji, fromTable, lettering, under } from '@game/assets/art';

const TITLES = {
  wz_czjf: '充值积分',
  wz_hdyf: '获得渔分',
  wz_zxsc: '在线时长',
  wz_hzcs: '获赞次数',
  wz_djjf: '道具积分',
  wz_hyd: '活跃度',
};

export default under('fish/ranking_list/res/', {
  ...fromTable(TITLES, text => lettering(text, 22, { fill: '#8a5f2b', edge: '#fff5dc' })),
  praised: emoji('thumbs-up', 44),
});
