/*
 * Keeps friendships between users and answers who is a friend of whom. Each friendship is two
 * mirrored rows, one for each side, so friendsOf needs to look at userId only. Adding writes both
 * rows and deleting removes both; code that touches one alone would make the two users' lists
 * disagree.
 */
import { type Context, defineArea } from "../core/area";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { store } from "../files/store";
import type { UserRow } from "../people/records";

interface FriendshipRow {
  id: string;
  userId: string;
  friendId: string;
}

declare module "../core/database" {
  interface Records {
    friendships: FriendshipRow;
  }
}

/** Friends are friends of each other. */
const between = ({ db }: Context, one: string, other: string) =>
  db
    .of("friendships")
    .filter(
      ({ userId, friendId }) =>
        (userId === one && friendId === other) || (userId === other && friendId === one),
    );

/**
 * Gives the plain address without a signature, which store.mayRead lets through.
 */
const avatar = (user: UserRow, _: unknown, { origin }: Context) =>
  store.addressOf(user.avatar, origin);

/**
 * Asks about the caller and the user being resolved, so the answer depends on who is logged in.
 */
const isFriend = (user: UserRow, _: unknown, context: Context) =>
  between(context, context.userId, user.id).length > 0;

/**
 * A friendId whose user is gone yields an empty array, which flatMap drops.
 */
const friendsOf = (user: UserRow, { db }: Context) =>
  db
    .of("friendships")
    .filter(({ userId }) => userId === user.id)
    .flatMap(({ friendId }) => db.of("users").get(friendId) ?? []);

export default defineArea({
  after: ["people"],
  seed: (db) => {
    // The first active user befriends each other active one; those others aren't linked among
    // themselves.
    const [first, ...others] = db.of("users").filter((user) => user.isActive);
    for (const other of others) {
      if (!first) return;
      db.of("friendships").insert({ userId: first.id, friendId: other.id });
      db.of("friendships").insert({ userId: other.id, friendId: first.id });
    }
  },

  query: {
    getFriend: ({ mobile }, { db }) =>
      db.of("users").find((user) => user.mobile === mobile) ?? null,
  },

  mutation: {
    userAddFriends: ({ id, friendId }, context) => {
      const { db, userId } = context;
      // The id may be left out; when given, it must be the caller's own.
      if (id && id !== userId) throw notAllowed();
      const friend = db.of("users").get(friendId);
      if (!friend) throw notFound("用户");
      if (friendId === userId) throw new Refusal("FRIEND_SELF", "不能添加自己为好友");
      // Adding a friend again inserts nothing and still returns the friend, so a repeated request
      // makes no duplicates.
      if (between(context, userId, friendId).length === 0) {
        db.of("friendships").insert({ userId, friendId });
        db.of("friendships").insert({ userId: friendId, friendId: userId });
      }
      return friend;
    },
    userDeleteFriends: ({ id, friendId }, context) => {
      if (id && id !== context.userId) throw notAllowed();
      // Finds the rows of both directions; without a friendship nothing is deleted and the id is
      // returned all the same.
      for (const row of between(context, context.userId, friendId)) {
        context.db.of("friendships").delete(row.id);
      }
      return friendId;
    },
  },

  types: {
    User: {
      contacts: (user: UserRow, { name }, context) =>
        friendsOf(user, context).filter((friend) => !name || friend.name.includes(name)),
      isFriend,
    },
    FoundUser: { avatar, isFriend },
    NewFriend: { avatar },
  },
});
