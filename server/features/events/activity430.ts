import { qrPicture } from '../../core/qrPicture';
import { event } from '../../families/event';

/** The centre's page with a code to scan. */
export const activity430 = event({ type: 430, name: '扫码关注', runs: 'turns', centre: true }, kit => {
  kit.web('/share/qrCodePng.jpg', () => qrPicture('渔友俱乐部'));
});
