/** A mobile number: 11 digits, from 13 to 19. */
export const vaildatePhone = (text: string) => /^1[3-9]\d{9}$/.test(text);

/** At least 8 printable characters, of at least two kinds: letters, digits, others. */
export function validatePass(text: string) {
  const kinds = [/^\d+$/, /^[A-Za-z]+$/, /^[^A-Za-z\d]+$/];
  return /^[ -~]{8,}$/.test(text) && !kinds.some((only) => only.test(text));
}

export const validateEmail = (text: string) =>
  /^[A-Za-z\d]+@[A-Za-z\d]+\.[A-Za-z]{2,4}$/.test(text);

export const validateIdCard = (text: string) =>
  /^[1-9]\d{5}(18|19|20|3\d)\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{3}[\dXx]$/.test(text);

/** An amount with at most six decimals. */
export const contractFloatReg = (text: string) => /^([1-9]\d*|(0|[1-9]\d*)\.\d{0,6})$/.test(text);
