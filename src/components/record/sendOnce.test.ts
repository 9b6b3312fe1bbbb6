/*
 * Runs `sendOnce` and `actOnce` against a back end that is only a list of texts, where the answer,
 * the request or the look beforehand can fail. A form sends through one `send`, which remembers
 * its last unanswered try, so the order of the presses in a test matters. What counts in the end
 * is the list: how many records it holds, and which of them was changed.
 */
import { isWriting } from "@/core/data/writes";
import { type Attempt, actOnce, isSameMinute, sendOnce } from "./sendOnce";

const offline = new TypeError("Failed to fetch");

/** A back end whose answers get lost on the way, or whose requests do. */
function backEnd() {
  const stored: string[] = [];
  const find = jest.fn(async ({ sent }: { sent: string }) =>
    stored.flatMap((text, id) => (text === sent ? { id: String(id) } : [])),
  );
  // An id is the place in the list: without one the text is appended, with one it replaces what
  // lies there, so a double store shows as an extra entry.
  const store = (text: string, id?: string) => {
    if (id === undefined) stored.push(text);
    else stored[Number(id)] = text;
    return id ?? String(stored.length - 1);
  };
  /** A form that was just opened, or goes on after the app has ended. */
  const form = (begun?: Attempt<string> | null) => {
    const notes: Attempt<string>[] = [];
    const send = sendOnce(find, { begun, onTry: (attempt) => notes.push(attempt) });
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
      /** What the form has kept on the device. */
      kept: () => JSON.parse(JSON.stringify(notes.at(-1))) as Attempt<string>,
      findLost: send.findLost,
    };
  };
  return { stored, find, form };
}

test("what got through without an answer is changed, not stored again", async () => {
  const { stored, form } = backEnd();
  const { well, answerLost } = form();
  await answerLost("九层");
  // The look finds "九层" under id 0, so this text replaces it. That answer is lost too, but the id
  // is known by now, and the next press needs no look. Once answered, the id is forgotten, and
  // "十层" becomes a record of its own.
  await answerLost("九层东侧");
  expect(await well("九层西侧")).toBe("0");
  expect(stored).toEqual(["九层西侧"]);
  expect(await well("十层")).toBe("1");
});

test("what never arrived is sent as new", async () => {
  const { stored, form } = backEnd();
  const { well, requestLost } = form();
  await requestLost("九层");
  expect(await well("九层")).toBe("0");
  expect(stored).toEqual(["九层"]);
});

test("another record that says the same is never taken for it", async () => {
  const { stored, form } = backEnd();
  await form().well("九层");
  const second = form();
  await second.requestLost("九层");
  // The first try had noted id 0 as there before, so finding it again proves nothing and a new
  // record is made. The third form finds 0 and 2, and only 2 can be its own.
  expect(await second.well("九层东侧")).toBe("1");
  const third = form();
  await third.answerLost("九层");
  expect(await third.well("九层西侧")).toBe("2");
  expect(stored).toEqual(["九层", "九层东侧", "九层西侧"]);
});

test("a form that outlives the app knows what it has sent, and what was there before", async () => {
  const { stored, form } = backEnd();
  await form().well("九层");
  const first = form();
  await first.answerLost("九层");
  const second = form(first.kept());
  await second.answerLost("九层东侧");
  expect(stored).toEqual(["九层", "九层东侧"]);
  // The second form's note carries id 1, which goes on without a look. The text alone wouldn't do:
  // the note names "九层东侧", while the record might still say "九层".
  expect(await form(second.kept()).well("九层西侧")).toBe("1");

  const lost = form();
  await lost.requestLost("九层");
  expect(await form(lost.kept()).well("九层")).toBe("2");
  expect(stored).toEqual(["九层", "九层西侧", "九层"]);
});

test.each([
  ["the line", offline],
  ["a gateway", { code: "System_Error" }],
])("nothing is sent while %s keeps it unknown whether it is there", async (_, failure) => {
  const { stored, find, form } = backEnd();
  const { well, answerLost } = form();
  await answerLost("九层");
  find.mockRejectedValueOnce(failure);
  // A failed look must not forget the unanswered try: the next press still finds id 0 and stores
  // no second record.
  await expect(well("九层")).rejects.toBe(failure);
  expect(await well("九层")).toBe("0");
  expect(stored).toEqual(["九层"]);
});

describe("while the back end is in trouble", () => {
  const trouble = { code: "System_Error" };
  const begin = () => {
    const { stored, find, form } = backEnd();
    const press = (text: string, arrives = false) => {
      // Fails just one look, the first of this press; `well` afterwards can look again.
      find.mockRejectedValueOnce(trouble);
      const store = async () => {
        if (arrives) stored.push(text);
        throw trouble;
      };
      return expect(send(text, store)).rejects.toBe(trouble);
    };
    const send = sendOnce(find);
    return {
      stored,
      find,
      form,
      press,
      well: (text: string) => send(text, async (id) => id ?? stored.push(text)),
    };
  };

  test.each([1, 2, 3])(
    "no older record is taken for the new one, however often it is sent: %i",
    async (presses) => {
      const { stored, press, well } = begin();
      stored.push("九层");
      // The first press is held back, as its look failed. The second goes out blind and remembers
      // its try, the third fails while looking for that. When `well` can look at last, the older
      // record is noted as there before and not taken for the lost one.
      for (let done = 0; done < presses; done += 1) await press("九层");
      await well("九层");
      expect(stored).toEqual(["九层", "九层"]);
    },
  );

  test("one record is stored at most", async () => {
    const { stored, press } = begin();
    // Only the second press reaches `store`; from the third on, the look for the lost try fails
    // first.
    for (let done = 0; done < 5; done += 1) await press("九层", true);
    expect(stored).toEqual(["九层"]);
  });

  test("the second press gets through where nobody can look", async () => {
    const { stored, find, press, well } = begin();
    await press("九层");
    find.mockRejectedValue(trouble);
    await well("九层");
    expect(stored).toEqual(["九层"]);
  });
});

test("a save is under way from its first look on", async () => {
  const seen: boolean[] = [];
  const slowly = async <T>(answer: T) => {
    // Waits a turn, because a promise is already running when `trackWrite` gets it: asked at once,
    // `isWriting` would not know of it yet.
    await Promise.resolve();
    seen.push(isWriting());
    return answer;
  };
  await sendOnce(() => slowly([]))("九层", () => slowly("1"));
  expect([...seen, isWriting()]).toEqual([true, true, false]);
});

test("who may not look can store all the same; what was refused is sent as new", async () => {
  const { stored, find, form } = backEnd();
  const { well, refused } = form();
  // A clear refusal to look counts as nothing found, unlike a failure that leaves things open.
  find.mockRejectedValueOnce({ code: "NO_RIGHT" });
  await refused("九层");
  await well("九层");
  expect(stored).toEqual(["九层"]);
});

test("what got through can be asked for, also of a record that had its id before", async () => {
  const { stored, form } = backEnd();
  const { answerLost, requestLost, findLost } = form();
  expect(await findLost("九层")).toBeNull();
  await requestLost("九层");
  expect(await findLost("九层")).toBeNull();
  await answerLost("九层");
  expect(await findLost("十层")).toMatchObject({ sent: "九层", isWhole: false });
  expect(await findLost("十层", "0")).toMatchObject({ sent: "九层" });
  // An id alone isn't enough: the record must still say what was sent.
  stored[0] = "八层";
  expect(await findLost("十层", "0")).toBeNull();
});

test("what was done without an answer isn't done again, something else is", async () => {
  let done = 0;
  const send = actOnce(async () => done > 0);
  const approve = async () => {
    done += 1;
    throw offline;
  };
  await expect(send("同意", approve)).rejects.toBe(offline);
  // Resolves with true without calling `approve`. That settles the lost try, so the same press
  // afterwards acts again.
  expect(await send("同意", approve)).toBe(true);
  expect(done).toBe(1);
  await expect(send("同意", approve)).rejects.toBe(offline);
  await expect(send("不同意", approve)).rejects.toBe(offline);
  expect(done).toBe(3);
});

test.each([
  ["2026-05-04 09:30", "2026-05-04 09:30:27", true],
  ["2026-05-04 09:30", "2026/05/04 09:30", true],
  ["2026-05-04 09:30", "2026-05-04 09:31", false],
  ["", null, true],
])("%s and %s are the same minute: %s", (one, other, isSame) => {
  expect(isSameMinute(one, other)).toBe(isSame);
});
