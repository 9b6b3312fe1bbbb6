import { createHmac, randomBytes } from "node:crypto";

const secret = randomBytes(32);

/** What a user signs in to the messaging service with. */
export const imTokenOf = (userId: string) =>
  createHmac("sha256", secret).update(userId).digest("hex").slice(0, 32);
