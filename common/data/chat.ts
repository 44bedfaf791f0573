/** Who hears a message: the table, every table of the room's kind, or the sender's club. */
export const ChatChannel = { DESK: 1, ROOM: 2, CLUB: 5 } as const;

/** Counted in UTF-16 code units; a face counts as the characters of its code. */
export const LONGEST_CHAT_TEXT = 20;
