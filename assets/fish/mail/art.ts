/*
 * Draws the mail screen's category tags and icons, keyed by paths such as fish/mail/res/read,
 * which must match the spriteFrame strings in the view.
 */
import { captioned, emoji, under } from '@game/assets/art';

const TAG = [56, 30] as const;

export default under('fish/mail/res/', {
  yx_bq_xt: captioned('系统', TAG, 'blue'),
  yx_bq_hd: captioned('活动', TAG, 'purple'),
  yx_bq_jl: captioned('奖励', TAG, 'gold'),
  yx_bq_bc: captioned('补偿', TAG, 'red'),
  unread: emoji('love-letter', 54),
  read: emoji('page-with-curl', 50),
  enclosure: emoji('wrapped-gift', 32),
  none: emoji('open-mailbox-with-lowered-flag', 170),
});
