/*
 * Answers the small HTTP requests of the client, mostly with fixed data. The maintenance fault of
 * `world` changes two of them: the maintenance flag and the list of notices, to which other
 * features can add through the `listNotices` hook.
 */
import { feature } from '../../feature';

const API = '/index.php/Api';

const NOTICES = [
  { theme: '欢迎来到《深海捕鱼》', content: '点击屏幕即可开炮。鱼越大，奖励越多；提升等级可以解锁更高倍率的房间。' },
  {
    theme: '渔场指南',
    content: '新手房随时可以进入。\n百炮房、千炮房和万炮房需要达到相应等级，并携带足够的幸运豆。',
  },
  {
    theme: '健康游戏忠告',
    content:
      '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
  },
];

const MAINTENANCE_NOTICE = {
  theme: '停服维护公告',
  content: '服务器正在维护，暂时无法登录。\n您的幸运豆和道具不受影响，请稍后再来。',
};

/** The small web services that the start-up, the login and the hall ask. */
export const webApi = feature('webApi', ({ web, world }) => {
  web(`${API}/Maintain`, () => ({ status: true, code: 200, data: { maintain: Number(world.faults.maintenance) } }));
  // Echoes the client's own version as the real one, or '1.0.0' if it sent none.
  web(`${API}/VersionUpdate/getRealVer`, ({ field }) => ({
    code: 0,
    data: { real_ver: field('version') || '1.0.0', release_switch: '1', allow_hot_update: '0' },
  }));
  web(`${API}/VersionUpdate/index2`, () => ({ status: 'success', updateMode: '0' }));
  web(`${API}/DotUpload/upload`, () => ({ status: 'success' }));
  web(`${API}/MpAnnouncementinfo/index.php`, () => {
    // The list is a new array each time, since listeners of the hook may change it. Handing out
    // `NOTICES` itself would let one request's additions pile up in the next. During maintenance
    // its notice comes first.
    const data = world.faults.maintenance ? [MAINTENANCE_NOTICE, ...NOTICES] : [...NOTICES];
    world.hooks.emit('listNotices', data);
    return { status: 'success', data };
  });
  web(`${API}/GameSpread/getLists`, () => ({ code: 0, data: [] }));
  web(`${API}/GameSpread/statistics`, () => ({ code: 0 }));
  // The empty object names no other domain.
  web('/index.php/Domainchange/index', () => ({}));
});
