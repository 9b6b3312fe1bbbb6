import { actOnce, isSameMinute, sendOnce } from "./sendOnce";

const offline = new TypeError("Failed to fetch");

/** A back end whose answers get lost on the way, or whose requests do. */
function backEnd() {
  const stored: string[] = [];
  const find = jest.fn(async ({ sent }: { sent: string }) =>
    stored.flatMap((text, id) => (text === sent ? { id: String(id) } : [])),
  );
  const store = (text: string, id?: string) => {
    if (id === undefined) stored.push(text);
    else stored[Number(id)] = text;
    return id ?? String(stored.length - 1);
  };
  /** A form that was just opened. */
  const form = (kind?: string) => {
    const send = sendOnce(find, kind);
    return {
      well: (text: string) => send(text, async (id) => store(text, id)),
      answerLost: (text: string) =>
        expect(
          send(text, async (id) => {
            store(text, id);
            throw offline;
          }),
        ).rejects.toBe(offline),
      requestLost: (text: string) =>
        expect(send(text, () => Promise.reject(offline))).rejects.toBe(offline),
      refused: (text: string) =>
        expect(send(text, () => Promise.reject({ code: "NO" }))).rejects.toEqual({ code: "NO" }),
      change: (text: string, id: string) => send(text, async (known) => store(text, known), id),
    };
  };
  return { stored, find, form };
}

let kinds = 0;
const newKind = () => `kind ${++kinds}`;

describe.each([
  ["by what was there before", () => undefined],
  ["by the ids of its kind", newKind],
])("what was lost is told %s", (_, makeKind) => {
  test("what got through without an answer is changed, not stored again", async () => {
    const { stored, form } = backEnd();
    const { well, answerLost } = form(makeKind());
    await answerLost("九层");
    await answerLost("九层东侧");
    expect(await well("九层西侧")).toBe("0");
    expect(stored).toEqual(["九层西侧"]);
    expect(await well("十层")).toBe("1");
  });

  test("what never arrived is sent as new", async () => {
    const { stored, form } = backEnd();
    const { well, requestLost } = form(makeKind());
    await requestLost("九层");
    expect(await well("九层")).toBe("0");
    expect(stored).toEqual(["九层"]);
  });

  test("another record that says the same is never taken for it", async () => {
    const { stored, form } = backEnd();
    const kind = makeKind();
    await form(kind).well("九层");
    const second = form(kind);
    await second.requestLost("九层");
    expect(await second.well("九层东侧")).toBe("1");
    const third = form(kind);
    await third.answerLost("九层");
    expect(await third.well("九层西侧")).toBe("2");
    expect(stored).toEqual(["九层", "九层东侧", "九层西侧"]);
  });

  test("nothing is sent while nobody can say whether it is there", async () => {
    const { stored, find, form } = backEnd();
    const { well, answerLost, requestLost } = form(makeKind());
    await answerLost("九层");
    find.mockRejectedValueOnce(offline);
    await requestLost("九层");
    expect(await well("九层")).toBe("0");
    expect(stored).toEqual(["九层"]);
  });
});

test("a record that was changed on this device isn't taken for a lost one either", async () => {
  const { stored, form } = backEnd();
  stored.push("八层");
  const kind = newKind();
  await form(kind).change("九层", "0");
  const second = form(kind);
  await second.requestLost("九层");
  await second.well("九层东侧");
  expect(stored).toEqual(["九层", "九层东侧"]);
});

test("what was refused isn't looked for; who may not look can store all the same", async () => {
  const { stored, find, form } = backEnd();
  const { well, refused } = form(newKind());
  await refused("九层");
  await well("九层");
  expect(find).not.toHaveBeenCalled();
  find.mockRejectedValueOnce({ code: "NO_RIGHT" });
  await form().well("十层");
  expect(stored).toEqual(["九层", "十层"]);
});

test("what was done without an answer isn't done again", async () => {
  let done = 0;
  const send = actOnce(async () => done > 0);
  const approve = async () => {
    done += 1;
    throw offline;
  };
  await expect(send("同意", approve)).rejects.toBe(offline);
  expect(await send("同意", approve)).toBe(true);
  expect(done).toBe(1);
});

test.each([
  ["2026-05-04 09:30", "2026-05-04 09:30:27", true],
  ["2026-05-04 09:30", "2026/05/04 09:30", true],
  ["2026-05-04 09:30", "2026-05-04 09:31", false],
  ["", null, true],
])("%s and %s are the same minute: %s", (one, other, isSame) => {
  expect(isSameMinute(one, other)).toBe(isSame);
});
