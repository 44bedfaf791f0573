/*
 * Lists the channel folder's pop-up views under one base path and adds them to the shared view
 * table. Entries wrapped in typed also fix the type of the data that goes with the view.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { GiftType } from '@game/common/data/linkGifts';
import type { WelfarePage } from './weChat/welfare';

export const views = viewsIn('fish/channel', {
  GONGZHONGHAO: 'gongzhonghao',
  QQZONECOLLECTIONVIEW: 'qqzoneCollectionView',
  QQZONEEVERYDAYVIEW: typed<GiftType | undefined>('qqzoneEveryDayView'),
  QQZONEFIRSTRECHARGE: 'qqzoneFirstRecharge',
  QQZONESCOREGIFTVIEW: 'qqzoneScoreGiftView',
  QQZONESIGNTIPSVIEW: typed<{ str: string } | undefined>('qqzoneSignTipsView'),
  QQZONEVIPGIFTVIEW: 'qqzoneVipGiftView',
  QQZONEWALLETVIEW: 'qqzoneWalletView',
  WDANDROID: 'wdAndroid',
  WDXZH5: 'wdXzH5',
  WDXZHWXSHARE: 'wdXzhWxShare',
  WECHATHELPERTIPSVIEW: 'wechatHelperTipsView',
  WEFLAREGIFT: typed<{ type: WelfarePage }>('welfareGift'),
  NEWDOWNLOAD: 'newDownload',
});

type Views = typeof views;
/**
 * This merges types only and does nothing at run time. It follows the object above, so a new entry
 * there needs no change here.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
