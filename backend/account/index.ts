import { defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import { notAllowed, Refusal } from "../core/errors";
import { isRightCode } from "../people/codes";

const versions = [
  ["1.0.0", "2026-01-05"],
  ["1.1.0", "2026-04-20"],
  ["1.2.0", "2026-08-11"],
].map(([name, date], at) => ({
  id: String(at + 1),
  name,
  date,
  isPublish: true,
  publishTime: date,
}));

export default defineArea({
  query: {
    checkVerificationCode: ({ mobile, code }, { db, userId }) => {
      const isRight = isRightCode(code);
      // Whoever has just shown that the phone is theirs may set a password without the old one.
      if (isRight && db.of("users").get(userId)?.mobile === mobile) {
        db.of("users").update(userId, { provenAt: Date.now() });
      }
      return isRight;
    },
    getVersionUpdates: ({ pageable }, { origin }) =>
      pageOf(
        versions.map((version) => ({ ...version, address: `${origin}/help/versions` })),
        pageable,
      ),
  },

  mutation: {
    userEditSavePics: ({ savePics }, { db, userId }) => {
      db.of("users").update(userId, { savePics });
      return savePics;
    },
    userEditMobile: ({ newMobile: mobile, code }, { db, userId }) => {
      if (!isRightCode(code)) throw new Refusal("CODE_WRONG", "验证码错误或已过期");
      if (db.of("users").find((user) => user.mobile === mobile)) {
        throw new Refusal("MOBILE_EXISTS", "该手机号已注册");
      }
      return db.of("users").update(userId, { mobile });
    },
    userEditPwdForKep: ({ id, newPwd, oldPwd }, { db, userId }) => {
      if (id !== userId) throw notAllowed();
      if (db.of("users").get(userId)?.password !== oldPwd) {
        throw new Refusal("PASSWORD_WRONG", "旧密码错误");
      }
      return db.of("users").update(userId, { password: newPwd });
    },
  },
});
