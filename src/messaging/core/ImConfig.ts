import type { MessagingClient } from "@/platform/messaging/MessagingClient";

/** The connection that all messaging goes through; none while nobody is signed in to it. */
export const ImConfig: { nim: MessagingClient | null } = { nim: null };
