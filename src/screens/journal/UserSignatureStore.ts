/*
 * Sends a signature's url and mode to the back end for the current user, whose id is read from
 * appStore at each call.
 */
import type { SignatureMode } from "@/components/media";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const EditSignatureGql = graphql(`
  mutation userEditSignatureUrl($userId: String!, $signatureUrl: String, $signatureMode: String) {
    userEditSignatureUrl(
      userId: $userId
      signatureUrl: $signatureUrl
      signatureMode: $signatureMode
    ) {
      id
      name
      signatureUrl
    }
  }
`);

/** The signature that a user signs with. */
export class UserSignatureStore extends BaseStore {
  userEditSignatureUrl(signatureUrl: string, signatureMode: SignatureMode) {
    // The promise is returned as it is, so a failure is the caller's to catch, as JournalSignature
    // does.
    return this.graphClient.mutateWrap({
      mutation: EditSignatureGql,
      variables: { userId: appStore.userId, signatureUrl, signatureMode },
    });
  }
}

export default new UserSignatureStore({ loading: false });
