/** Where the notices are, for texts that send a player to one. */
export const NOTICES_IN_WORDS = '大厅右上喇叭的公告';
