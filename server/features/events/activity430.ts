import { qrPicture } from '../../core/qrPicture';
import { event } from '../../families/event';

/** The centre's page with a code to scan. */
export const activity430 = event({ type: 430, name: '扫一扫', runs: 'turns', centre: true }, kit => {
  kit.web('/share/qrCodePng.jpg', () => qrPicture('捕鱼小贴士：使用“锁定”，炮弹就会紧追您选中的鱼。'));
});
