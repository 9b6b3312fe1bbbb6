import { keptFiles } from "@/platform/keptFiles";
import { fetchFileOf } from "./localFiles";

jest.mock("@/platform/keptFiles", () => {
  const kept = new Map<string, string>();
  return {
    keptFiles: {
      find: async (path: string[]) => kept.get(path.join("/")) ?? null,
      download: jest.fn(async (url: string, path: string[]) => {
        kept.set(path.join("/"), url);
        return url;
      }),
    },
  };
});

test("two printed sheets of one person are two files, each of which is fetched once", async () => {
  const sheet = (idClient: string) => {
    // Name and size are the same for both sheets, so only idClient can keep their paths apart.
    const file = { name: "李晓东的加班审批单.docx", size: 1803, url: `/${idClient}` };
    return fetchFileOf({ sessionId: "p2p-notice", idClient, file });
  };
  // The third call finds "/1" under its path, hence two downloads.
  expect([await sheet("1"), await sheet("2"), await sheet("1")]).toEqual(["/1", "/2", "/1"]);
  expect(keptFiles.download).toHaveBeenCalledTimes(2);
});
