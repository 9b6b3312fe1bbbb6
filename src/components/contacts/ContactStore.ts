/*
 * Adds and deletes friends on the server and keeps `contacts` in step with the answers, so the
 * list changes only after the server has replied. The array is tracked by reference: each change
 * must put a new array in its place, as a push into the old one would go unnoticed.
 */
import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const UserAddFriends = graphql(`
  mutation userAddFriends($id: String, $friendId: String!) {
    userAddFriends(id: $id, friendId: $friendId) {
      id
      name
      sex
      mobile
      avatar
    }
  }
`);

const UserDeleteFriends = graphql(`
  mutation userDeleteFriends($id: String, $friendId: String!) {
    userDeleteFriends(id: $id, friendId: $friendId)
  }
`);

type Friend = NonNullable<ResultOf<typeof UserAddFriends>["userAddFriends"]>;

/** The signed-in user's friends. */
export class ContactStore extends BaseStore {
  contacts: Friend[] = [];

  constructor() {
    super();
    this.track({ contacts: observableRef });
  }

  async userAddFriends(id: string, friendId: string) {
    const answer = await this.graphClient.tell(UserAddFriends, { id, friendId });
    const friend = answer;
    // Adding the same friend twice leaves one entry.
    if (friend && !this.contacts.some((contact) => contact.id === friend.id)) {
      this.setState({ contacts: [...this.contacts, friend] });
    }
    return friend;
  }

  async userDeleteFriends(friendId: string) {
    const answer = await this.graphClient.tell(UserDeleteFriends, {
      id: appStore.userId,
      friendId,
    });
    // Goes by the id in the answer, not by `friendId`; an answer that matches nobody leaves the
    // same people.
    const contacts = this.contacts.filter(({ id }) => id !== answer);
    this.setState({ contacts });
  }
}

export default new ContactStore();
