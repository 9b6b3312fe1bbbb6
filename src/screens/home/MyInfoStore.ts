/*
 * Holds the signed-in user's profile and sends edits of it to the server. A pull fills the
 * observable profile, and an edit first runs its mutation and then merges the new values into the
 * local copy, so no second query is needed. The session store supplies the user id for requests
 * and keeps its own user object; name, picture and active state are copied there too, so that
 * screens reading either store agree. One shared instance is exported.
 */
import { observable, runInAction } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf } from "@/core/data/graphql";
import { ExpoApi } from "@/core/device/ExpoApi";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";

export const Sex = { male: "男", female: "女", unkown: "未知" } as const;

const GetMyInfoGql = graphql(`
  query getMyInfo($userId: String) {
    getUser(id: $userId) {
      id
      name
      avatar
      mobile
      email
      sex
      region {
        code
        fullName
      }
    }
  }
`);

const UpdateMyInfoGql = graphql(`
  mutation updateMyInfo($user: UserInfoForm!) {
    userEditInfo(user: $user) {
      id
      name
      mobile
      sex
      avatar
      region {
        code
      }
      email
    }
  }
`);

const UserActiveGql = graphql(`
  mutation userActive($id: ID) {
    userActive(id: $id) {
      id
      name
      mobile
      sex
      isActive
    }
  }
`);

const UpdatePasswordGql = graphql(`
  mutation ($id: String, $newPwd: String) {
    userEditPwd(id: $id, newPwd: $newPwd) {
      id
    }
  }
`);

const UpdateAvatarGql = graphql(`
  mutation ($id: String, $uri: String) {
    userEditAvatar(id: $id, uri: $uri) {
      id
      avatar
    }
  }
`);

type Profile = Partial<NonNullable<ResultOf<typeof GetMyInfoGql>["getUser"]>>;
/**
 * The region goes out as a bare code, while a loaded profile holds it as an object with code and
 * full name, so the two shapes are kept apart here.
 */
type ProfileChange = Pick<Profile, "name" | "sex" | "email"> & { regionCode?: string };

/** The signed-in user's own profile. */
export class MyInfoStore extends BaseStore {
  currentUser: Profile = {};

  constructor() {
    super({ loading: false });
    this.track({ currentUser: observable });
  }

  pullUser() {
    const variables = { userId: appStore.userId };
    return this.load({
      subject: variables,
      fields: ["currentUser"],
      read: () => this.graphClient.queryWrap({ query: GetMyInfoGql, variables }),
      // A reply without a user becomes an empty object, so readers never meet null in
      // `currentUser`.
      show: (data) => ({ currentUser: data.getUser ?? {} }),
    });
  }

  async updateName(name: string) {
    await this.change({ name });
    // Runs only once `change` has resolved, so a rejected save leaves the session's name as it
    // was. The user object is replaced by a copy rather than altered in place.
    if (appStore.user) appStore.setUser({ ...appStore.user, name });
  }

  updateEmail = (email: string) => this.change({ email });

  /** Saves what is given; a region's name follows with the next `pullUser`. */
  updateUser = (user: ProfileChange) => this.change(user);

  async activeUser() {
    const variables = { id: appStore.userId };
    const data = await this.graphClient.tell(UserActiveGql, variables);
    // A reply that lacks the flag counts as not active.
    const isActive = data?.isActive ?? false;
    if (appStore.user) appStore.setUser({ ...appStore.user, isActive });
    await CommonFetch.refreshSelection();
  }

  updatePassword(newPwd: string) {
    const variables = { id: appStore.userId, newPwd };
    return this.graphClient.mutateWrap({ mutation: UpdatePasswordGql, variables });
  }

  /** Takes the key of an uploaded picture. */
  async updateUserAvatar(uri: string) {
    const variables = { id: appStore.userId, uri };
    const data = await this.graphClient.tell(UpdateAvatarGql, variables);
    const avatar = data?.avatar ?? "";
    // The picture has its own mutation and does not pass through `change`, so both local copies
    // are updated here.
    this.setCurrentUser({ ...this.currentUser, avatar });
    if (appStore.user) appStore.setUser({ ...appStore.user, avatar });
  }

  setCurrentUser(user: Profile) {
    // Callers arrive here after an await, outside any MobX action, so the write is wrapped in one.
    runInAction(() => (this.currentUser = user));
  }

  getCurrentPositionAsync = () => ExpoApi.getCurrentPositionAsync();

  /**
   * `regionCode` is split off because the profile has no such field: it is sent but not merged.
   * For `{ name: "A", regionCode: "11" }` the server gets both plus the id, while `currentUser`
   * takes only the name.
   */
  private async change({ regionCode, ...fields }: ProfileChange) {
    const user = { id: appStore.userId, regionCode, ...fields };
    await this.graphClient.mutateWrap({ mutation: UpdateMyInfoGql, variables: { user } });
    this.setCurrentUser({ ...this.currentUser, ...fields });
  }
}

export default new MyInfoStore();
