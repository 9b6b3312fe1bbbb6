import { sendOnce } from "./sendOnce";

const offline = new TypeError("Failed to fetch");

/** A back end whose answers get lost on the way, or whose requests do. */
function line() {
  const stored: string[] = [];
  const store = (text: string, id?: string) => {
    if (id === undefined) stored.push(text);
    else stored[Number(id)] = text;
    return id ?? String(stored.length - 1);
  };
  const find = jest.fn(async ({ sent }: { sent: string }) => {
    const at = stored.indexOf(sent);
    return at < 0 ? null : String(at);
  });
  const send = sendOnce(find);
  return {
    stored,
    find,
    well: (text: string) => send(text, async (id) => store(text, id)),
    answerLost: (text: string) =>
      send(text, async (id) => {
        store(text, id);
        throw offline;
      }),
    requestLost: (text: string) => send(text, () => Promise.reject(offline)),
    refused: (text: string) => send(text, () => Promise.reject({ code: "NO", message: "请完善" })),
  };
}

test("what got through without an answer is changed, not stored again", async () => {
  const { stored, well, answerLost } = line();
  await expect(answerLost("九层")).rejects.toBe(offline);
  await expect(answerLost("九层东侧")).rejects.toBe(offline);
  expect(await well("九层西侧")).toBe("0");
  expect(stored).toEqual(["九层西侧"]);
  expect(await well("十层")).toBe("1");
});

test("what never arrived is sent as new", async () => {
  const { stored, well, requestLost } = line();
  await expect(requestLost("九层")).rejects.toBe(offline);
  expect(await well("九层")).toBe("0");
  expect(stored).toEqual(["九层"]);
});

test("nothing is sent while nobody can say whether it is there", async () => {
  const { stored, find, well, answerLost } = line();
  await expect(answerLost("九层")).rejects.toBe(offline);
  find.mockRejectedValueOnce(offline);
  await expect(well("九层")).rejects.toBe(offline);
  expect(await well("九层")).toBe("0");
  expect(stored).toEqual(["九层"]);
});

test("what was refused isn't looked for", async () => {
  const { find, well, refused } = line();
  await expect(refused("九层")).rejects.toMatchObject({ code: "NO" });
  await well("九层");
  expect(find).not.toHaveBeenCalled();
});
