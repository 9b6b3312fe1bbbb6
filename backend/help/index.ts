import { defineArea } from "../core/area";
import type { Row } from "../core/collection";
import { sendPage } from "../core/http";

declare module "../core/database" {
  interface Records {
    advices: Row & Record<string, unknown>;
  }
}

const pages: Record<string, [title: string, body: string]> = {
  "/help/agreement": [
    "用户协议与隐私政策",
    `<p>欢迎使用 Brellin。本页说明您使用本软件时双方的权利和义务，以及我们如何处理您的个人信息。</p>
    <h2>一、我们收集哪些信息</h2><p>手机号用于登录；位置、照片和录像只在您记录巡视、旁站、考勤等工作时使用，并随记录保存在您所在企业的资料中。</p>
    <h2>二、信息如何使用</h2><p>您提交的记录供您所在的企业和项目成员查阅。我们不会向第三方出售您的个人信息。</p>
    <h2>三、您的权利</h2><p>您可以随时查看、更正您的资料，关闭系统权限，或在“账户与安全”中注销账号。</p>
    <h2>四、联系我们</h2><p>对本协议有疑问，请拨打登录页上的客服热线。</p>`,
  ],
};

/** The help site's pages that the app opens. */
export default defineArea({
  mutation: {
    feedbackCreate: (advice, { db }) => {
      db.of("advices").insert(advice);
      return true;
    },
  },

  http: () => ({
    "/help": (_, response, url) => {
      const [title, body] = pages[url.pathname] ?? [
        "帮助中心",
        "<p>这里是 Brellin 的帮助中心。需要帮助时，请拨打登录页上的客服热线。</p>",
      ];
      sendPage(response, title, body);
    },
  }),
});
