/*
 * Asks the back end where a stored file can be previewed or downloaded. The store keeps no
 * answers, so each call sends its own query.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql } from "@/core/data/graphql";

const PreviewUrlGql = graphql(`
  query getPreviewUrl($uri: String!, $isPublic: Boolean) {
    getPreviewUrl(uri: $uri, isPublic: $isPublic)
  }
`);

const DownloadUrlGql = graphql(`
  query getDownloadUrl($uri: String!) {
    getDownloadUrl(uri: $uri)
  }
`);

/** Where a stored file can be looked at and fetched, by its key. */
export class FilePreviewStore extends BaseStore {
  /**
   * An answer without a value becomes an empty text, so callers test for that; a failed query
   * still rejects.
   */
  async getPreviewUrl(uri: string, isPublic = false) {
    const variables = { uri, isPublic };
    return (await this.graphClient.ask(PreviewUrlGql, variables)) ?? "";
  }

  async getDownloadUrl(uri: string) {
    return (await this.graphClient.ask(DownloadUrlGql, { uri })) ?? "";
  }
}

export default new FilePreviewStore();
