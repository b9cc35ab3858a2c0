const accepts = (pattern: RegExp) => (text: string) => pattern.test(text);

/** What people may type. A pattern without `$` accepts whatever follows its match. */
export const validators = {
  IsCorrectPhone: accepts(/^1[3-9]\d{9}$/),
  IsCorrectPass: accepts(/^\w{6,20}$/),
  /** Mixes at least two of digits, letters and other characters. */
  IsRegisterCorrectPass: accepts(/^(?!\d+$)(?![A-Za-z]+$)(?![^\dA-Za-z]+$)[\s\S]{6,20}$/),
  IsEmail: accepts(/^[\w-]+@[\w-]+\.[\w-]/),
  IsCarCode: accepts(
    /^[京津沪渝冀豫云辽黑湘皖鲁新苏浙赣鄂桂甘晋蒙陕吉闽贵粤青藏川宁琼使领][A-Z][A-Z0-9]{4,5}[A-Z0-9挂学警港澳]/,
  ),
  /** A number above 0 without idle zeros. */
  IsMoney: accepts(/^(?:[1-9]\d*(?:\.\d*[1-9])?|0\.\d*[1-9])$/),
  /** An amount with at most two decimals. */
  isMoney: accepts(/^(?:0|[1-9]\d*(?:\.\d{1,2})?|\d\.\d{1,2})$/),
  IsData: accepts(/^[1-9]\d{3}-(?:0[1-9]|1[0-2])-(?:0[1-9]|[12]\d|3[01])$/),
  IsTime: accepts(/^(?:[01]\d|2[0-3]):[0-5]\d$/),
  hourRegExp: accepts(/^(?:[01]\d|2[0-3]):[0-5]\d:[0-5]\d$/),
  IsAddress: accepts(/^[\u4e00-\u9fa5A-Za-z0-9-]+$/),
  IsChinese: accepts(/^[\u0100-\uffff]{2}/),
  IsBankAccount: accepts(/^(?:\d{15,16}|\d{19})$/),
  IsWebsite: accepts(/^(?:[A-Za-z0-9](?:[A-Za-z0-9-]{0,61}[A-Za-z0-9])?\.)+[A-Za-z]{2,6}$/),
  IsTelephone: accepts(/^0\d{2,3}-\d{7,8}$/),
  /** A tax number. */
  IsDutyParagraph: accepts(/^(?:[A-Z0-9]{15}|[A-Z0-9]{17,18}|[A-Z0-9]{20})$/),
  IsNumber: accepts(/^\d*$/),
  /** Begins with a number. */
  IsAllNum: accepts(/^\s*[+-]?\.?\d/),
  IsChineseCharacters: accepts(/^[\u4e00-\u9fa5]+$/),
  /** Looks at the last line only. */
  IsContainCharacters: (text: string) => /[\u4e00-\u9fa5]/.test(text.split(/[\r\n]/).at(-1) ?? ''),
  IsContainEmoji: accepts(/[\u{1f300}-\u{1f64f}]/u),
  IsLetterOrNumber: accepts(/^[A-Za-z0-9]*$/),
  isCorretCardNum: accepts(/^(?:\d{15}|\d{17}[\dXx])$/),
};
