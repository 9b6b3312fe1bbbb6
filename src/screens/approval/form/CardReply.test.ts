/*
 * Checks which missed clock-in `CardReply` picks, how the form's time and the chosen card follow
 * each other, and when a card is too old. The attendance rules are mocked, and a small object with
 * inputs and texts plays the form. Each case opens its own reply, already prepared.
 */
import type { Answer } from "@/components/customForm/answers";
import * as attendanceRules from "./attendanceRules";
import { CardReply } from "./CardReply";

jest.mock("./attendanceRules");

const rules = jest.mocked(attendanceRules);
const DAY = 86_400_000;

const card = (cardId: string, cardTime: string) => ({
  cardId,
  cardTime,
  date: cardTime.slice(0, 10),
  startFlag: true,
  status: "缺卡",
});
const morning = card("1", "2026-05-04 08:30:00");
const evening = card("2", "2026-05-04 17:30:00");

async function open(recordId?: string, held = "") {
  // Writing through `set` lands here, so the tests can read the time that the reply put into the
  // form.
  const values: Record<string, string> = { 补卡时间点: held };
  const form = {
    inputs: [{ title: "补卡时间点", inputType: "Date" }],
    textOf: (title: string) => values[title] ?? "",
    set: (title: string, { text = "" }: Partial<Answer>) => {
      values[title] = text;
    },
  };
  const reply = new CardReply(form, "7");
  await reply.prepare(recordId);
  return { reply, values };
}

beforeEach(() => {
  rules.getStaffNearlyMissCardTime.mockResolvedValue("2026-05-04 17:30");
  rules.getStaffReplyCards.mockResolvedValue({
    cards: [morning, evening],
    usedNum: 1,
    surplusNum: 2,
    replyDay: 3,
  });
});

// Columns: case, record id, time already in the form, expected card, expected time. In the second
// row neither id 9 nor the time of 3 May matches a card, so the first in the list is taken and the
// form's time moves to it.
test.each([
  ["the clock-in that it was opened for", "2", "2026-05-04 17:30", "2", "2026-05-04 17:30"],
  ["the next one when that has been made up for", "9", "2026-05-03 08:30", "1", "2026-05-04 08:30"],
  ["the latest one missed", undefined, "", "2", "2026-05-04 17:30"],
])("the form starts with %s", async (_, recordId, held, cardId, time) => {
  const { reply, values } = await open(recordId, held);
  expect([reply.card?.cardId, values.补卡时间点]).toEqual([cardId, time]);
});

test("another time's card isn't made up for when the line fails", async () => {
  const { reply, values } = await open();
  values.补卡时间点 = "2026-05-06 08:30";
  // Fails once only; the second `timeChanged` gets the usual answer again.
  rules.getStaffReplyCards.mockRejectedValueOnce(new Error());
  await reply.timeChanged();
  expect(reply.isUnread).toBe(true);
  await reply.timeChanged();
  expect(reply.isUnread).toBe(false);
});

test("the time in the form follows the choice, and a card grows too old", async () => {
  const { reply, values } = await open();
  reply.choose(morning);
  expect(values.补卡时间点).toBe("2026-05-04 08:30");
  reply.choose(evening);
  // Months count from 0, so this is 4 May, 17:30. With `replyDay` 3, two days later is still in
  // time, while exactly three is too late.
  const missed = new Date(2026, 4, 4, 17, 30).getTime();
  const now = jest.spyOn(Date, "now");
  now.mockReturnValue(missed + 2 * DAY);
  expect(reply.isTooLate).toBe(false);
  now.mockReturnValue(missed + 3 * DAY);
  expect(reply.isTooLate).toBe(true);
  // Without days to spare, the day itself counts to its end.
  reply.quota = { ...reply.quota, replyDay: 0 };
  now.mockReturnValue(new Date(2026, 4, 4, 23, 59).getTime());
  expect(reply.isTooLate).toBe(false);
  now.mockReturnValue(new Date(2026, 4, 5, 0, 1).getTime());
  expect(reply.isTooLate).toBe(true);
  now.mockRestore();
});
