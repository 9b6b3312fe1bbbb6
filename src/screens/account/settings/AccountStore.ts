/*
 * Reads and changes account data through GraphQL, with `appStore.user` as the local copy of the
 * signed-in user. The methods that alter the phone number or the picture setting first await the
 * mutation and then call `keep`, so that copy follows the back end. Password and code calls leave
 * the local record alone.
 */
import { pagedAnswer } from "@/components/list";
import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { deepClone } from "@/core/utils/deepClone";

const SavePics = graphql(`
  mutation savePics($savePics: Boolean!, $id: ID) {
    userEditSavePics(savePics: $savePics, id: $id)
  }
`);

const HasPassword = graphql(`
  query getUserSecurity($userId: String) {
    getUser(id: $userId) {
      id
      isHavePassword
      mobile
    }
  }
`);

const CheckCode = graphql(`
  query checkVerificationCode($mobile: String!, $code: String!) {
    checkVerificationCode(mobile: $mobile, code: $code)
  }
`);

const ModifyMobile = graphql(`
  mutation submitModify($newMobile: String!, $code: String!) {
    userEditMobile(newMobile: $newMobile, code: $code) {
      id
      name
    }
  }
`);

const SetPassword = graphql(`
  mutation userEditPwd($id: String, $newPwd: String) {
    userEditPwd(id: $id, newPwd: $newPwd) {
      id
      name
    }
  }
`);

const ChangePassword = graphql(`
  mutation userEditPwdForKep($id: String, $newPwd: String, $oldPwd: String) {
    userEditPwdForKep(id: $id, newPwd: $newPwd, oldPwd: $oldPwd) {
      id
      name
    }
  }
`);

const GetVersions = graphql(`
  query getVersionUpdates($pageable: Pageable) {
    getVersionUpdates(pageable: $pageable) {
      page {
        pageNumber
        pageSize
        totalElements
      }
      items {
        id
        name
        address
        date
      }
    }
  }
`);

/**
 * Taken from the store's own field with null removed, so `keep` is typed to the fields the user
 * record has.
 */
type StoredUser = NonNullable<typeof appStore.user>;

/** Changes the signed-in user's record on this device too. */
function keep(fields: Partial<StoredUser>) {
  // Sets a new object built from a clone, with `fields` spread last so that they override. For a
  // user with `mobile` "1" and `savePics` true, `keep({ mobile: "2" })` gives "2" and true. With
  // no user in the store it does nothing.
  if (appStore.user) appStore.setUser({ ...deepClone(appStore.user), ...fields });
}

/** What secures the signed-in user's account, and how the app behaves for them. */
const accountStore = {
  async userEditSavePics(savePics: boolean) {
    const variables = { savePics, id: appStore.userId };
    await graphClient.mutateWrap({ mutation: SavePics, variables });
    // Comes after the awaited mutation, so a change that was rejected with an error isn't recorded
    // here as made.
    keep({ savePics });
  },

  async hasPassword() {
    const variables = { userId: appStore.userId };
    const answer = await graphClient.ask(HasPassword, variables);
    return answer?.isHavePassword ?? false;
  },

  async checkVerificationCode(mobile: string, code: string) {
    const variables = { mobile, code };
    // Comparing with `true` turns a null or undefined answer into a plain false.
    return (await graphClient.ask(CheckCode, variables)) === true;
  },

  async submitModifyMobile(newMobile: string, code: string) {
    const variables = { newMobile, code };
    await graphClient.mutateWrap({ mutation: ModifyMobile, variables });
    // `AccountSecurity` shows the number from this record; without the line it would go on showing
    // the old one.
    keep({ mobile: newMobile });
  },

  /** Without the old password the back end wants a code to have been confirmed just before. */
  modifyPwd(newPwd: string, oldPwd = ""): Promise<unknown> {
    const id = appStore.userId;
    // A falsy `oldPwd` selects `SetPassword`, which has no field for it; otherwise
    // `ChangePassword` carries both passwords.
    return oldPwd
      ? graphClient.tell(ChangePassword, { id, newPwd, oldPwd })
      : graphClient.tell(SetPassword, { id, newPwd });
  },

  async getVersionUpdates(page = 0) {
    // Asks for fifteen at a time, highest id first. No position is kept here, so a list that loads
    // further has to raise `page` itself.
    const pageable = { page, size: 15, order: "id|desc" };
    return pagedAnswer(await graphClient.ask(GetVersions, { pageable }));
  },
};

export default accountStore;
