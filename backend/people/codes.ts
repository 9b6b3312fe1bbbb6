/** Sent by SMS in earnest; here it is always the same. */
const CODE = process.env.DEMO_CODE ?? "123456";

export const isRightCode = (code: unknown) => code === CODE;
