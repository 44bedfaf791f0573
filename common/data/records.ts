export const RECORDS_PER_PAGE = 5;

/** One page of a list that the web API keeps. A failed request has neither member. */
export interface RecordPage<Row> {
  data?: Row[];
  totaldata?: number | string;
}

export const CHARGE_RECORDS_PATH = '/index.php/Api/Record/getChareges';

export interface ChargeRecord {
  OrderID: string;
  ApplyDate: string;
  OrderAmount: number | string;
  status: string;
}

export const BANK_RECORDS_PATH = '/index.php/Api/Record/getTransactions';

export interface BankRecord {
  CollectDate: string;
  TradeType: string;
  /** Below 0 when it left the bank. */
  SwapScore: number | string;
  /** The balance before and after. */
  SourceBank: number | string;
  operationend: number | string;
}
