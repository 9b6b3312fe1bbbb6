import type { Scene } from "@/platform/messaging/types";

/** "p2p-" and an account, or "team-" and a team's id. */
export function parseSession(sessionId: string): { scene: Scene; to: string } | undefined {
  const [, scene, to] = /^(p2p|team)-(.*)$/.exec(sessionId) ?? [];
  return to === undefined ? undefined : { scene: scene as Scene, to };
}
