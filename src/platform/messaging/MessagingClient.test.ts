/*
 * Drives MessagingClient over a fake WebSocket and fake timers, so that silence, lost connections
 * and late answers happen on command. Before each test a client connects and its line opens; the
 * client's callbacks write to one shared list, and each line made is kept in another. The tests
 * then compare those lists with what was sent.
 */
import { MessagingClient } from "./MessagingClient";

/** A line on which nothing is heard unless the test says so. */
class Line {
  static OPEN = 1;
  static all: Line[] = [];
  readyState = 0;
  sent: { id: number; op: string }[] = [];
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: (event: { code: number }) => void;

  constructor() {
    Line.all.push(this);
  }
  send = (text: string) => void this.sent.push(JSON.parse(text));
  /**
   * Doesn't call onclose: a test that needs the close event fires it by hand.
   */
  close = () => {
    this.readyState = 3;
  };
  open() {
    this.readyState = Line.OPEN;
    this.onopen?.();
    // This first report also starts the client's 20-second silence timer.
    this.tell("onconnect");
  }
  tell = (event: string, data?: object) =>
    this.onmessage?.({ data: JSON.stringify({ event, data }) });
}

const told: string[] = [];
const connect = () =>
  new MessagingClient({
    url: "http://localhost",
    appKey: "",
    account: "u1",
    token: "",
    onconnect: () => told.push("connected"),
    onwillreconnect: () => told.push("again"),
    ondisconnect: () => told.push("ended"),
    onsessions: () => told.push("sessions"),
    onmsg: ({ text }) => told.push(JSON.stringify(text)),
  });

let client: MessagingClient;
const line = () => Line.all.at(-1) as Line;

beforeEach(() => {
  jest.useFakeTimers();
  // Has to come before connect(), since the constructor opens its socket at once.
  Object.assign(globalThis, { WebSocket: Line });
  Line.all = [];
  told.length = 0;
  client = connect();
  line().open();
});
afterEach(() => {
  client.disconnect();
  jest.useRealTimers();
});

test("a line that died in silence is replaced, and its requests fail", () => {
  const done = jest.fn();
  client.setCurrSession("p2p-u2");
  client.request("getTeams", {}, done);
  // The request behind setCurrSession runs out first; the reconnect it causes then fails getTeams
  // too.
  jest.advanceTimersByTime(20_000);
  expect(done).toHaveBeenCalledWith(
    expect.objectContaining({ code: expect.anything() }),
    undefined,
  );
  expect(told).toEqual(["connected", "again"]);
  const [old, fresh] = Line.all as [Line, Line];
  fresh.open();
  expect(fresh.sent[0]).toMatchObject({ op: "login", current: "p2p-u2" });
  // The client has moved to the fresh line, so events from the old one change nothing.
  old.tell("onsessions");
  old.onclose?.({ code: 1006 });
  expect(told).toEqual(["connected", "again", "connected"]);
});

test("an idle line is asked whether it still lives", () => {
  jest.advanceTimersByTime(20_000);
  expect(line().sent.at(-1)?.op).toBe("ping");
  // The ping has 20 seconds of its own, so the replacement comes after 40 in all.
  jest.advanceTimersByTime(20_000);
  expect(Line.all).toHaveLength(2);
});

test("who is refused doesn't ask again; a lost line is tried again", () => {
  line().onclose?.({ code: 1006 });
  jest.advanceTimersByTime(1000);
  expect(Line.all).toHaveLength(2);
  // 4302 is the code after which the client sets no retry timer.
  line().onclose?.({ code: 4302 });
  jest.advanceTimersByTime(60_000);
  expect(Line.all).toHaveLength(2);
  expect(told.at(-1)).toBe("ended");
});

test("whoever looks again soon has a living line, and keeps the one that lives", () => {
  client.wake();
  const { id } = line().sent.at(-1) as { id: number };
  line().onmessage?.({ data: JSON.stringify({ id }) });
  jest.advanceTimersByTime(3000);
  expect(Line.all).toHaveLength(1);

  client.wake();
  jest.advanceTimersByTime(3000);
  expect(Line.all).toHaveLength(2);
  line().onclose?.({ code: 1006 });
  // No time passes here: wake doesn't wait for the retry that is due in a second.
  client.wake();
  expect(Line.all).toHaveLength(3);
});

test("the service is told at every connection how the phone is reached by pushes", () => {
  client.setPushToken("a1b2");
  expect(line().sent.at(-1)).toMatchObject({ op: "setPushToken", args: { token: "a1b2" } });
  client.reconnect();
  line().open();
  expect(line().sent[0]).toMatchObject({ op: "login", pushToken: "a1b2" });
});

test("after the end nothing is reported, not even a failure", () => {
  const done = jest.fn();
  client.request("getTeams", {}, done);
  // Sends the second request down the offline path, whose failure is reported by a timer that
  // disconnect must silence.
  line().readyState = 0;
  client.request("getTeams", {}, done);
  client.disconnect();
  line().tell("onsessions");
  line().onclose?.({ code: 1006 });
  jest.advanceTimersByTime(60_000);
  expect(done).not.toHaveBeenCalled();
  expect(told).toEqual(["connected"]);
  expect(Line.all).toHaveLength(1);
});

test("a message's text is a text, whatever was sent as one", () => {
  told.length = 0;
  // Values that aren't strings become "" while the JSON is parsed, before onmsg sees them.
  for (const text of ["在吗", { a: 1 }, null, 7]) line().tell("onmsg", { text });
  expect(told).toEqual(['"在吗"', '""', '""', '""']);
});
