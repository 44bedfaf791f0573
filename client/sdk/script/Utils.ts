import { CallSpacing } from '../CallSpacing';
import { readParam, sortUrlParams } from '../form';
import { HttpUtil } from './HttpUtil';

type Channel = number | string;

const spacing = new CallSpacing();

/** Orders, and what the host script reads from its page. */
export class Utils {
  static readonly sortUrlParams = sortUrlParams;

  /** For channels whose id is their spread id too. */
  static getOrder(
    userId: number,
    amount: number,
    channelId: Channel,
    activeType: number,
    query: string,
    baseUrl: string,
  ) {
    return this.gwGetOrder(userId, amount, channelId, activeType, query, channelId, baseUrl);
  }

  /** The pay host's reply, or nothing when the request failed. */
  static gwGetOrder(
    userid: number,
    paymoney: number,
    spreadid: Channel,
    activetype: number,
    query: string,
    channelid: Channel,
    baseUrl: string,
  ): Promise<string | undefined> {
    const body = `${sortUrlParams({ userid, paymoney, rowid: 0, activetype, spreadid, channelid })}&${query}`;
    return new Promise(resolve => HttpUtil.postRequest(`${baseUrl}/index.php/Pay/Getorder/order.php`, body, resolve));
  }

  static getUrlParamsToken(name: string): string | undefined {
    return readParam(globalThis.location?.search.slice(1) ?? '', name);
  }

  static getIshttps(): boolean {
    return globalThis.location?.protocol === 'https:';
  }

  static timeDifference(milliseconds?: number): boolean {
    return spacing.timeDifference(milliseconds);
  }
}
