import type { LoginViewRequest } from './LoginUtil';

declare module '@game/engine' {
  interface GlobalEvents {
    LOGIN_OPERATIONVIEW: [LoginViewRequest];
    /** The newer account list names an `account`, the older one an `accountStr`. */
    LOGIN_ACCOUNTLIST_OPERATION: [{ account?: string; accountStr?: string; isDelete?: boolean }];
    CHANGEACCOUNT: [name: string];
    NOTIFY_SHOWAGREENODE: [isShown: boolean];
  }
}
