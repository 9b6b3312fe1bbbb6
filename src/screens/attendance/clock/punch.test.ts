/*
 * Tests the rules of punching from the look of the button to the request that goes out. The pure
 * parts get fixed moments of one day; `PunchFlow` runs against the real stores, with their
 * requests replaced by spies. Those stores are shared between the tests, so the punch tests set
 * the day, position and clock before they press. The rest covers late positions, missing
 * addresses, making up for a card, punching again and the grouping of weekdays.
 */
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { ExpoApi, type Position } from "@/core/device/ExpoApi";
import type { Navigation } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { toDate } from "@/core/utils/dates";
import { showToast } from "@/platform/toast";
import { type ButtonState, buttonLook } from "./buttonLook";
import { canUpdate } from "./CardRecord";
import clockInStore from "./ClockInStore";
import type { DayCards } from "./clockInGql";
import faceConfigStore from "./FaceConfigStore";
import { formatWorkDayGroup } from "./groupRules";
import { initialValueOf } from "./makeUpCard";
import { nextCard } from "./nextCard";
import { PunchFlow } from "./PunchFlow";
import { locate, placeAmong } from "./position";

jest.mock("@/platform/toast");

/**
 * Moments of one fixed Wednesday, the day for which the group further down has its periods.
 */
const at = (time: string) => toDate(`2026-12-23 ${time}`).getTime();
const start = { id: "1", date: "2026-12-23", startFlag: true, requireTime: "08:30+0" };
const end = { ...start, id: "2", startFlag: false, requireTime: "17:30+0" };
/**
 * The "+1" moves the end to 06:00 of the next day, though the shift still belongs to this one.
 */
const night = { ...end, requireTime: "06:00+1" };

describe("the button", () => {
  // The grace time runs from 08:30 to 08:40, and the clock stands at its very last moment. A case
  // below changes just what it is about.
  const state: ButtonState = {
    card: { ...start, flexMinutes: 10 },
    startFlag: true,
    isWorkDay: true,
    countDownTime: at("08:40:00"),
    hasGroup: true,
    allowOutWork: true,
    inRange: true,
    getLocationSuccess: true,
    getLocationPermissions: true,
    reqPermissionsType: "",
    fetchDisable: false,
  };
  const leaving = { card: end, startFlag: false };

  // An end counts from the moment after it: `punchLabel` takes one millisecond off, so 17:30:00
  // becomes 17:29:59.999 and is early, while 17:30:01 is past it. A start at 08:40:00 is exactly
  // at the limit and still in time.
  test.each<[string, Partial<ButtonState>, string, boolean]>([
    ["the last moment of the grace time", {}, "上班", false],
    ["a second later", { countDownTime: at("08:40:01") }, "迟到", false],
    ["the moment at which work ends", { ...leaving, countDownTime: at("17:30:00") }, "早退", false],
    ["a second later", { ...leaving, countDownTime: at("17:30:01") }, "下班", false],
    [
      "before the end of a night",
      { ...leaving, card: night, countDownTime: at("23:00") },
      "早退",
      false,
    ],
    ["a free day", { isWorkDay: false, countDownTime: at("12:00") }, "上班", false],
    ["field work", { inRange: false }, "外勤上班", false],
    ["field work that isn't allowed", { inRange: false, allowOutWork: false }, "无法打卡", true],
    [
      "the same before the position is known",
      { inRange: false, allowOutWork: false, getLocationSuccess: null },
      "定位中",
      false,
    ],
    [
      "no permission",
      { getLocationPermissions: false, countDownTime: at("12:00") },
      "无定位权限",
      true,
    ],
    ["a position that isn't known yet", { getLocationSuccess: null }, "定位中", false],
    [
      "a punch under way without a position",
      { getLocationSuccess: false, fetchDisable: true },
      "打卡中",
      true,
    ],
  ])("%s", (_, change, label, disabled) => {
    expect(buttonLook({ ...state, ...change })).toMatchObject({ label, disabled });
  });
});

test("a card that leave excuses from can be punched until the next is due, and holds up nothing", () => {
  // Leave shows in `sheetNames`; `statuses` has to stay empty, as a card with a status is passed
  // over at once.
  const excused = { ...start, isCarded: false, statuses: [], sheetNames: ["请假"] };
  const due = { ...end, isCarded: false, statuses: [], sheetNames: [] };
  expect(nextCard([excused, due], at("17:29"))).toBe(excused);
  // The turn of the excused card ends exactly as the next is due: 17:29 is before 17:30, but 17:30
  // no longer is.
  expect(nextCard([excused, due], at("17:30"))).toBe(due);
  // Without leave a missed start keeps its turn, however late it is. The spread makes a new
  // object, so the ids are compared.
  expect(nextCard([{ ...excused, sheetNames: [] }, due], at("17:30"))?.id).toBe(start.id);
  const awayAllDay = [excused, { ...excused, ...end }];
  expect(nextCard(awayAllDay, at("23:59"))?.id).toBe(end.id);
  // No card follows the last one, so its turn lasts until midnight: at 23:59 it can be punched,
  // and 60,000 ms later nothing is left.
  expect(nextCard(awayAllDay, at("23:59") + 60_000)).toBeUndefined();
});

describe("a punch", () => {
  const navigation = { navigate: jest.fn() };
  // The two periods open at 08:00 and 11:50, which the refusals below miss by one minute each. No
  // grace time is set, so 08:31 is late for a start at 08:30.
  const group = {
    weekDays: [
      {
        day: "Wednesday",
        shiftTimes: [
          { workStart: "08:30+0", workEnd: "12:00+0", startFrom: "08:00+0" },
          { workStart: "12:00+0", workEnd: "17:30+0", startFrom: "11:50+0" },
        ],
      },
    ],
    allowOutWork: true,
    mustRemarkForOutWork: true,
  };
  const punch = jest.spyOn(clockInStore, "attendanceCardNormalCreate");
  const punchWithFace = jest.spyOn(clockInStore, "attendanceCardFacedCreate");
  const punched = {
    id: "1",
    isCarded: true,
    punchTime: "2026-12-23 08:20:00",
    startFlag: true,
  };
  const reload = jest.fn();
  let flow: PunchFlow;

  // `pressCardButton` and `submit` aren't awaited here; the short timer lets the promises behind
  // them finish before anything is checked.
  const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
  async function press(card: object, time: string) {
    // `countDownTime` is the clock by which a press is judged; `currentTime`, which stamps the
    // log, stays at 07:00.
    clockInStore.setState({ countDownTime: at(time) });
    flow.pressCardButton(card);
    await settle();
  }

  beforeEach(() => {
    // Clears the calls but keeps the answers, so the spies are given their usual ones again below;
    // otherwise the lasting refusal of one test would reach the next.
    jest.clearAllMocks();
    jest.spyOn(clockInStore, "attendanceCardCreateCallBack").mockResolvedValue();
    punch.mockResolvedValue(punched);
    punchWithFace.mockResolvedValue(punched);
    attendanceAppStore.setState({
      locationInfo: { latitude: 31.2, longitude: 121.5, address: "" },
    });
    clockInStore.setState({
      attendanceCardsByDate: { isHaveGroup: true, group } as unknown as DayCards,
      currentTime: "2026-12-23 07:00:00",
      getLocationSuccess: true,
      inRange: true,
    });
    // A new flow for each test, so a reason dialog or a finished punch isn't carried over.
    flow = new PunchFlow(navigation as unknown as Navigation, reload);
  });

  test("in time and in place it goes out at once, and the day is shown anew", async () => {
    await press(start, "08:20");
    expect(punch.mock.calls[0]?.[0]).toMatchObject({
      location: { latitude: "31.2", longitude: "121.5" },
      isUpdateCard: false,
      cardId: "1",
    });
    expect(flow.punched).toEqual(punched);
    expect(reload).toHaveBeenCalledTimes(1);
    // `updateCardLog` adds to the day's list, and `beforeEach` doesn't empty it. The exact
    // comparison therefore needs this test to come before the others that press the button.
    const steps = ["press-normal:", "punchCard-start:", "card-create-finally:"];
    expect(appStore.cardLog["2026/12/23"]?.logs).toEqual(
      steps.map((step) => `${step}2026-12-23 07:00:00`),
    );
  });

  test("when its answer is lost the day tells whether it was stored", async () => {
    // A lost connection doesn't tell whether the server stored the punch: nothing is shown as
    // punched, and the day is read again.
    punch.mockRejectedValueOnce(new TypeError("Failed to fetch"));
    await press(start, "08:20");
    expect(flow.punched).toBeNull();
    expect(reload).toHaveBeenCalledTimes(1);
  });

  test.each([
    ["before its own period opens", start, "07:59", "当前时间段暂不能打卡"],
    [
      "before the second one does",
      { ...start, requireTime: "12:00+0" },
      "11:49",
      "当前时间段暂不能打卡",
    ],
  ])("%s it is refused", async (_, card, time, text) => {
    await press(card, time);
    expect(punch).not.toHaveBeenCalled();
    expect(showToast).toHaveBeenCalledWith(text);
  });

  test("whoever is late may say why first", async () => {
    await press(start, "08:31");
    expect([flow.remarkVisible, flow.cardStatus]).toEqual([true, "Late"]);
    // Back from the camera, the phone no longer finds its place.
    attendanceAppStore.setState({ locationInfo: null });
    flow.submit();
    await settle();
    // The position is gone from the store by now, so the latitude sent must be the one held since
    // the press.
    expect(punch.mock.calls[0]?.[0].location).toMatchObject({ latitude: "31.2" });
  });

  test("late and outside leads to the map, whose punch needs what the group asks for", async () => {
    clockInStore.setState({ inRange: false });
    await press(start, "08:31");
    expect(flow.remarkVisible).toBe(false);
    expect(navigation.navigate).toHaveBeenCalledWith("ClockMap", expect.anything());
    // The group asks for a remark outside its places, and none is given. The toast is expected
    // right away, without `settle`, since nothing has been sent.
    flow.submit();
    expect(showToast).toHaveBeenCalledWith("外勤打卡时，备注信息必填！", { position: "bottom" });
  });

  test("the reason for a late start waits for another try, and doesn't go out with the end", async () => {
    await press(start, "08:31");
    clockInStore.setCardRemark("堵车了");
    punch.mockRejectedValueOnce(new TypeError("Failed to fetch"));
    flow.submit();
    await settle();
    // Late again, so this press opens the reason and sends nothing; the text from the failed try
    // is still there.
    await press(start, "08:32");
    expect(clockInStore.remark).toBe("堵车了");
    // 17:31 is after the end and goes out at once. It is the second request, after the failed
    // submit, and must not take over the reason for the late start.
    await press(end, "17:31");
    expect(punch.mock.calls[1]?.[0]).toMatchObject({ cardId: "2", remark: null });
  });

  test("a strange phone: the face is enrolled, compared, and punches with the reason", async () => {
    // Refuses for the whole test, so the punch can only succeed by way of the face.
    punch.mockRejectedValue({ code: "NotOnCommonMobilePhone", message: "" });
    jest.spyOn(clockInStore, "getFaceConfig").mockResolvedValue({
      getCompanyAttendanceConfig: { phoneNum: 1 },
      getStaffCardConfig: { faceUrl: "", staff: { id: "7" } },
    });
    const compare = jest.spyOn(faceConfigStore, "compareFace");
    compare.mockResolvedValue({ compareFace: "Normal" });
    await press(start, "08:20");
    const [route, { cb }] = navigation.navigate.mock.calls[0];
    expect(route).toBe("EnterFace");
    // Takes the place of the face screen: calling `cb` with a picture is what leads on to the
    // comparison and the punch.
    cb("/face.jpg");
    await settle();
    expect(compare).toHaveBeenCalledWith("7", "/face.jpg");
    // The code of the refusal goes out with the second form, which tells the server why a face was
    // used.
    expect(punchWithFace.mock.calls[0]?.[0].antiAgentType).toBe("NotOnCommonMobilePhone");
  });
});

test("a position that comes after a newer one is dropped", async () => {
  const answers: ((position: Position) => void)[] = [];
  const ask = jest.spyOn(ExpoApi, "getCurrentPositionAsync");
  ask.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  // Both calls run up to their wait for a position before either goes on, so `asked` is already 2
  // when the answers come, and the first holds the outdated number 1.
  const [first, second] = [locate(), locate()];
  answers[1]?.({ latitude: 31.2, longitude: 121.5, address: "工地" });
  expect(await second).toBe(true);
  answers[0]?.({ latitude: 31.3, longitude: 121.5, address: "家" });
  expect(await first).toBe(false);
  // The late answer must leave the store alone as well, not just resolve with false.
  expect(attendanceAppStore.locationInfo?.address).toBe("工地");
});

test("where the map service knows no address, the group's own stands in", () => {
  const place = { longitude: "121.5", latitude: "31.2", address: "川和路 55 弄", remark: null };
  const group = { coordinates: [place], range: 100 };
  // Both texts count as no address. 0.0005 degrees of latitude are about 55 metres and within the
  // range of 100, so the group's address steps in; 0.01 degrees are over a kilometre, and the text
  // stays as it was.
  for (const address of ["当前经纬度所属国家及地区无法显示", ""]) {
    const from = (latitude: number) => placeAmong({ longitude: 121.5, latitude, address }, group);
    expect(from(31.2005)).toMatchObject({ inRange: true, position: { address: place.address } });
    expect(from(31.21)).toMatchObject({ inRange: false, position: { address } });
  }
});

test("a missed end after midnight is made up for on the next day", () => {
  // "06:00+1" on the last day of December lands in the next year, so the day is added to the date
  // as a whole and not just to its number.
  expect(initialValueOf({ ...night, date: "2026-12-31" })).toEqual([
    { title: "是否上班打卡", value: "否" },
    { title: "补卡时间点", value: "2027-01-01 06:00" },
  ]);
});

test("only today's end, or a start from outside, can be punched again", () => {
  // Holds today still at 18:00, so that "today" in the cases below doesn't depend on when the test
  // runs.
  jest.spyOn(Date, "now").mockReturnValue(at("18:00"));
  const card = { isCarded: true, punchTime: "2026-12-23 08:00:00", startFlag: true };
  expect(canUpdate(card)).toBe(false);
  expect(canUpdate({ ...card, statuses: ["Out"] })).toBe(true);
  expect(canUpdate({ ...card, startFlag: false })).toBe(true);
  // Exactly a day earlier: an end that could be punched again on its own day no longer can.
  expect(canUpdate({ ...card, startFlag: false, punchTime: "2026-12-22 18:00:00" })).toBe(false);
  // Takes off the spies on the stores too, not just the clock, so the punch tests have to run
  // before this one.
  jest.restoreAllMocks();
});

test("weekdays with the same times stand together, whatever lies between them", () => {
  const day = (name: string, workStart: string, flexMinutes = 0) => ({
    shiftTimes: [{ workStart, workEnd: "18:00+0", restStartTime: null, restEndTime: null }],
    day: name,
    flexMinutes,
  });
  // Tuesday parts Monday from Wednesday, yet they share a block. Thursday has Monday's hours but 5
  // minutes of grace, and stands alone.
  const { workArr, restDay } = formatWorkDayGroup([
    day("Monday", "09:00+0"),
    day("Tuesday", "10:00+0"),
    day("Wednesday", "09:00+0"),
    day("Thursday", "09:00+0", 5),
  ]);
  const names = workArr.map((days) => days.map((one) => one.day));
  expect(names).toEqual([["Monday", "Wednesday"], ["Tuesday"], ["Thursday"]]);
  expect(restDay).toEqual(["周五", "周六", "周天"]);
});
