/*
 * Asks the server for the user behind a mobile number, through the client that BaseStore provides.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const GetFriend = graphql(`
  query getFriend($mobile: String!, $userId: String) {
    getFriend(mobile: $mobile, userId: $userId) {
      id
      name
      mobile
      sex
      avatar
      isFriend
    }
  }
`);

/**
 * Null is taken out of the type, so AddByPhone can keep null for a search that found nobody.
 */
export type FoundUser = NonNullable<ResultOf<typeof GetFriend>["getFriend"]>;

/** Finds other users of the app. */
class AddFriendStore extends BaseStore {
  async getFriend(mobile: string) {
    // The user's own id is read at each call, not kept from an earlier one.
    const variables = { mobile, userId: appStore.userId };
    return this.graphClient.ask(GetFriend, variables);
  }
}

export default new AddFriendStore({ loading: false });
