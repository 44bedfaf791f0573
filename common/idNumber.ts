const MONTH_AND_DAY = String.raw`(0\d|1[0-2])([0-2]\d|3[01])`;
const ID_NUMBER = new RegExp(String.raw`^[1-9]\d{5}(\d{2}${MONTH_AND_DAY}\d{3}|[1-9]\d{3}${MONTH_AND_DAY}\d{3}[\dX])$`);

/** Whether a text has the form of an identity card's number, of 15 or 18 characters. The check digit isn't computed. */
export const isIdNumber = (text: string) => ID_NUMBER.test(text);
