/** Percent-encodes a value for a URL or a form. Half an emoji, as a cut text may end in, has no encoding. */
export const encodeValue = (value: string | number | boolean) =>
  encodeURIComponent(String(value).replace(/[\ud800-\udfff]/gu, '\ufffd'));
