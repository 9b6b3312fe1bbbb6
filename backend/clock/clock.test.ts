/*
 * Runs the attendance back end against a faked clock and checks how punches, free days, night
 * shifts, leave, made-up punches, reminders and rights are judged. Some tests go through the API
 * with ask and punch, others call the day functions directly. One backend serves them all and only
 * the clock is reset in between, so rows a test adds stay for the later ones unless it removes
 * them.
 */
import { groupOf } from "../attendance/groupOf";
import { askAs, testBackend } from "../testing";
import { arrivalsOf } from "./arrivals";
import { cardConfigOf } from "./cardConfig";
import { cardOf, dayOf, rowOf, shiftDayOf } from "./day";
import { cardsToRemindOf } from "./reminders";

// A Wednesday on which everybody works from 08:30 to 17:30.
const at = (time: string, day = "2026-12-23") => new Date(`${day}T${time}`).getTime();
// Set before the backend is created, so that whatever it derives from the current time fits this
// Wednesday. advanceTimers lets the faked time run on with the real one, so that code waiting for
// a timer still finishes.
jest.useFakeTimers({ now: at("08:45"), advanceTimers: true });

const backend = testBackend();
// Tests move the clock themselves; this brings it back to a quarter of an hour after the start of
// work.
beforeEach(() => jest.setSystemTime(at("08:45")));

/**
 * These are user ids. Cards and days are keyed by staff id, which staffOf looks up.
 */
const OWNER = "1";
const SUPERVISOR = "2";

/**
 * Gives the value of the first field asked for or, if the request failed, the code of the first
 * error. A caller has to tell the two apart by their type or value.
 */
async function ask(userId: string, query: string, variables = {}) {
  const { data, errors } = await askAs(backend, userId, query, variables);
  return errors ? errors[0].extensions.code : Object.values(data)[0];
}

const staffOf = (userId: string) =>
  backend.db.of("staffs").find((row) => row.userId === userId)?.id ?? "";

const office = { longitude: "121.4737", latitude: "31.2304", address: "人民大道" };
const elsewhere = { longitude: "121.6", latitude: "31.3", address: "外高桥" };

/** Resolves with the card as it is stored, or with why it wasn't. */
async function punch(userId: string, card: object, kind = "Normal") {
  const staffId = staffOf(userId);
  // The card comes last, so a test can replace the place, the phone or even the staff member. By
  // default each user has a phone of their own.
  const form = { companyId: "1", location: office, deviceId: `phone-${userId}`, staffId, ...card };
  const punched = await ask(
    userId,
    `mutation($card: AttendanceCard${kind}Form!) {
      attendanceCard${kind}Create(card: $card) { id }
    }`,
    { card: form },
  );
  // A string is an error code from ask; a successful punch gives an object with the card's id.
  if (typeof punched === "string") return punched;
  const { punchTime, statuses, hisPunchTime } =
    cardOf(backend.db, (punched as { id: string }).id) ?? {};
  return { punchTime, statuses, hisPunchTime };
}

/**
 * A card's id is made of staff, day and position, where 0 is the start and 1 the end of an
 * ordinary day.
 */
const cardId = (userId: string, which: number, day = "2026-12-23") =>
  `${staffOf(userId)}-${day}-${which}`;

test("a punch is judged by the back end's clock and place, and a repeated request changes nothing", async () => {
  const start = { cardId: cardId(SUPERVISOR, 0) };
  // Work began at 08:30, so 08:45 is late by 15 minutes, and the place is away from the office:
  // two statuses at once.
  expect(await punch(SUPERVISOR, { ...start, location: elsewhere })).toEqual({
    punchTime: "2026-12-23 08:45:00",
    statuses: ["Late", "Out"],
    hisPunchTime: "",
  });
  jest.setSystemTime(at("09:30"));
  // The same request 45 minutes later leaves the first time standing. Only isUpdateCard replaces
  // it, and then the old time moves to hisPunchTime. The new punch is an hour late and made at the
  // office, hence SeriousLate without Out.
  expect(await punch(SUPERVISOR, start)).toMatchObject({ punchTime: "2026-12-23 08:45:00" });
  expect(await punch(SUPERVISOR, { ...start, isUpdateCard: true })).toMatchObject({
    punchTime: "2026-12-23 09:30:00",
    statuses: ["SeriousLate"],
    hisPunchTime: "2026-12-23 08:45:00",
  });
  // The owner may not punch for somebody else.
  expect(await punch(OWNER, { ...start, staffId: staffOf(SUPERVISOR) })).toBe("NO_PERMISSION");
});

test("on a free day a start that is sent twice is one start", async () => {
  // A Saturday, with no card due. The request therefore has no cardId and says by startFlag
  // whether it is a start or an end.
  jest.setSystemTime(at("10:00", "2026-12-26"));
  const first = await punch(SUPERVISOR, { startFlag: true });
  jest.setSystemTime(at("10:01", "2026-12-26"));
  // Equal to the first result, including its time of 10:00, although the clock now shows 10:01.
  expect(await punch(SUPERVISOR, { startFlag: true })).toEqual(first);
  await punch(SUPERVISOR, { startFlag: false });
  const { cards } = dayOf(backend.db, staffOf(SUPERVISOR), "2026-12-26");
  expect(cards.map(({ startFlag }) => startFlag)).toEqual([true, false]);
});

test("a strange phone needs a face that was really compared", async () => {
  // The owner punches from the phone that punch otherwise sends for the supervisor.
  const card = { cardId: cardId(OWNER, 0), deviceId: `phone-${SUPERVISOR}` };
  expect(await punch(OWNER, card)).toBe("MobilePhoneOfOtherColleagues");
  // Choosing the mutation for faces isn't enough: without a successful comparison it is refused.
  expect(await punch(OWNER, card, "Faced")).toBe("FACE_NOT_RECOGNISED");
  const compare = `{ compareFace(staffId: "${staffOf(OWNER)}", uri: "/nothing.jpg") }`;
  expect(await ask(OWNER, compare)).toBe("NO_FACE_ENROLLED");
  await ask(
    OWNER,
    `mutation { companyStaffCardConfigModify(form: { staffId: "${staffOf(OWNER)}", faceUrl: "/face.jpg" }) { faceUrl } }`,
  );
  expect(await ask(OWNER, compare)).toBe("NoFace");
  // A face is enrolled by now, but the comparison ended in NoFace, and a failed one doesn't open
  // the way either.
  expect(await punch(OWNER, card, "Faced")).toBe("FACE_NOT_RECOGNISED");
});

test("what was missed can be made up for, and then no longer counts", async () => {
  const id = cardId(SUPERVISOR, 1, "2026-12-22");
  const staffId = staffOf(SUPERVISOR);
  // A function, so that each expectation judges the day afresh after the sheet has changed.
  const missed = () => dayOf(backend.db, staffId, "2026-12-22").cards[1];
  expect(missed()).toMatchObject({ isCarded: false, statuses: ["MissCard"] });
  const check = () => ask(SUPERVISOR, `{ checkIsCanCardReply(cardId: "${id}") { type num } }`);
  expect(await check()).toEqual({ type: "Success", num: 0 });

  const app = backend.db.of("flowApps").find(({ appType }) => appType === "Card");
  const [sample] = backend.db.of("flowSheets").all();
  if (!app || !sample) throw new Error("no approvals");
  // Borrows the remaining fields from any existing sheet. What ties this one to the missed card is
  // the recordId in its data.
  const sheet = backend.db.of("flowSheets").insert({
    ...sample,
    id: "reply",
    flowAppId: app.id,
    sheetData: [{ title: "recordId", value: id, inputType: "Hidden" }],
    status: "Approving",
    staffId,
  });
  expect(missed()).toMatchObject({ isCarded: false, reply: { status: "Approving" } });
  // Changes the inserted row directly. While the request was pending the card still counted as
  // missed; approval alone makes it carded and clears MissCard.
  sheet.status = "Approved";
  expect(missed()).toMatchObject({ isCarded: true, statuses: [], sheetNames: ["补卡"] });

  // Nine days after the day in question it is too late to ask.
  jest.setSystemTime(at("08:00", "2026-12-31"));
  expect(await check()).toEqual({ type: "OverReplyDay", num: 7 });
});

test("who works at night punches the end on the next morning, and the next start in the evening", () => {
  const { db } = backend;
  const night = db.of("attendanceGroups").find(({ name }) => name.includes("夜班"));
  // The groups are compared by identity, so this finds somebody whom groupOf assigns to the night
  // group itself.
  const staff = db.of("staffs").find(({ id }) => groupOf(db, id) === night);
  const dayAt = (time: string) => {
    // shiftDayOf is given only a date and takes the hour from the clock, which is why the clock
    // has to be moved first.
    jest.setSystemTime(at(time));
    return shiftDayOf(db, staff?.id ?? "", "2026-12-23");
  };
  // At 06:05 the shift that began on the evening of the 22nd is still open, so the punch belongs
  // to that day. At 21:45 the shift of the 23rd is the one meant.
  expect(dayAt("06:05")).toBe("2026-12-22");
  expect(dayAt("21:45")).toBe("2026-12-23");
  // The same early hour for somebody who works by day stays on its own date.
  jest.setSystemTime(at("06:05"));
  expect(shiftDayOf(db, staffOf(OWNER), "2026-12-23")).toBe("2026-12-23");
});

/** The supervisor was granted leave on the 21st. */
function grantLeave(from: string, to: string) {
  const { db } = backend;
  const leave = db.of("flowApps").find(({ appType }) => appType === "Leave");
  const [sample] = db.of("flowSheets").all();
  if (!leave || !sample) throw new Error("no approvals");
  const sheetData = [
    { title: "开始时间", value: from, inputType: "Date" },
    { title: "结束时间", value: to, inputType: "Date" },
  ];
  const staffId = staffOf(SUPERVISOR);
  // The id is fixed, so a test that grants leave repeatedly has to delete the sheet each time.
  const answer = { id: "leave", flowAppId: leave.id, status: "Approved" as const };
  db.of("flowSheets").insert({ ...sample, ...answer, sheetData, staffId });
}

// Work is from 08:30 to 17:30.
test.each<[string, string, string[][]]>([
  ["2026-12-21 10:00", "2026-12-21 11:00", [["MissCard"], ["MissCard"]]],
  ["2026-12-21 08:30", "2026-12-21 11:00", [["请假"], ["MissCard"]]],
  ["2026-12-21+1", "2026-12-21+1", [["MissCard"], ["请假"]]],
  ["2026-12-21", "2026-12-21", [["请假"], ["请假"]]],
])("leave from %s to %s excuses from what was due meanwhile", (from, to, expected) => {
  // A card is excused only if its due time lies within the leave. From 10:00 to 11:00 covers
  // neither 08:30 nor 17:30, while 08:30 to 11:00 covers the start. Dates ending in +1 excuse just
  // the end, and bare dates the whole day.
  grantLeave(from, to);
  const { db } = backend;
  const id = `${staffOf(SUPERVISOR)}-2026-12-21`;
  const stored = db.of("attendanceDays").get(id);
  if (!stored) throw new Error("no punches");
  // Blanks the punches of that day, so that the outcome depends on the leave alone.
  const cards = stored.cards.map((card) => ({ ...card, punchTime: "", statuses: [] }));
  db.of("attendanceDays").update(id, { cards });
  const day = dayOf(db, staffOf(SUPERVISOR), "2026-12-21");
  // Joins statuses and sheet names into one list per card, so an excused card shows 请假 and an
  // unexcused one MissCard.
  expect(day.cards.map(({ statuses, sheetNames }) => [...statuses, ...sheetNames])).toEqual(
    expected,
  );
  // Puts the punches back and removes the leave, so that the next case starts from the same day.
  db.of("attendanceDays").update(id, { cards: stored.cards });
  db.of("flowSheets").delete("leave");
});

test("whoever is back from leave in time isn't late", () => {
  grantLeave("2026-12-21 08:30", "2026-12-21 11:00");
  const { db } = backend;
  const staffId = staffOf(SUPERVISOR);
  const row = structuredClone(rowOf(db, staffId, "2026-12-21"));
  const startAt = (punchTime: string) => {
    // Stores SeriousLate on purpose: dayOf has to judge lateness again in view of the leave, but
    // keep Out, which has to do with the place.
    const cards = [{ ...row.cards[0], punchTime, statuses: ["SeriousLate", "Out"] }];
    db.of("attendanceDays").update(row.id, { cards: cards as typeof row.cards });
    return dayOf(db, staffId, "2026-12-21").cards[0]?.statuses;
  };
  // With leave until 11:00, arriving at 10:55 isn't late at all, and 11:25 is late by 25 minutes
  // rather than by almost three hours from 08:30.
  expect(startAt("2026-12-21 10:55:00")).toEqual(["Out"]);
  expect(startAt("2026-12-21 11:25:00")).toEqual(["Late", "Out"]);
});

test("nobody missed a punch before there were any", async () => {
  const month = (await ask(
    OWNER,
    `{ getCompanyAttendanceMonthCard(staffId: "${staffOf(OWNER)}", month: "2026-05") { details { status } } }`,
  )) as { details: { status: string }[] };
  // A month in the past is listed in full, and days from before the first punches must not appear
  // as abnormal.
  expect(month.details).toHaveLength(31);
  expect(month.details).not.toContainEqual({ status: "Abnormal" });
});

test("the reminder of a punch comes when it was asked for, and to nobody who has punched", () => {
  const { db } = backend;
  const staffId = staffOf("5");
  const config = { startNotice: true, startMinute: 15, endNotice: true, endMinute: 0 };
  // cardConfigOf creates the record if there is none yet, and the assignment then changes it in
  // place for cardsToRemindOf to find.
  Object.assign(cardConfigOf(db, staffId), config);
  // The moment is passed in here, so the faked clock plays no part.
  const remindedAt = (time: string) =>
    cardsToRemindOf(db, staffId, at(time, "2026-12-24")).map(({ startFlag }) => startFlag);
  // With 15 minutes' notice the reminder for 08:30 is due at 08:15. One second earlier there is
  // none, and 20 seconds into that minute it still comes. The end has 0 minutes' notice and is due
  // at 17:30.
  expect(remindedAt("08:14:59")).toEqual([]);
  expect(remindedAt("08:15:20")).toEqual([true]);
  expect(remindedAt("17:30:40")).toEqual([false]);
  const row = structuredClone(rowOf(db, staffId, "2026-12-24"));
  // Marks both the start and the end as punched, after which the moment that gave a reminder above
  // gives none.
  for (const card of row.cards) card.punchTime = "2026-12-24 08:00:00";
  db.of("attendanceDays").insert(row);
  expect(remindedAt("08:15:20")).toEqual([]);
});

test("others' punches are for those who look after attendance", async () => {
  const read = (userId: string, of: string) =>
    ask(
      userId,
      `{ getCompanyAttendanceMonthCard(staffId: "${staffOf(of)}", month: "2026-12") { details { date } } }`,
    );
  expect(await read(SUPERVISOR, OWNER)).toBe("NO_PERMISSION");
  // December has 23 entries because the list stops at today, the 23rd.
  expect(await read(OWNER, SUPERVISOR)).toMatchObject({ details: { length: 23 } });
});

test("a project knows who of its people came", async () => {
  const { cardNum, dueNum, missCardMembers } = arrivalsOf(backend.db, "1", "2026-12-22");
  // Bounds rather than exact numbers: somebody came, and no more people punched than had a card
  // due.
  expect([cardNum > 0, cardNum <= dueNum]).toEqual([true, true]);
  expect(missCardMembers.map(({ staff }) => staff.userId)).toContain(OWNER);
});
