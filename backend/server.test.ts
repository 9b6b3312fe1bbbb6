import { once } from "node:events";
import { connect } from "node:net";
import { store } from "./files/store";
import { askWith, get, post, testBackend } from "./testing";

const backend = testBackend();

const json = { "content-type": "application/json" };

const ask = (token: string, query: string) => askWith(backend, token, query);

test("an access token runs out and is renewed, until the refresh token is revoked", async () => {
  const { access_token, refresh_token } = backend.sessions.begin("1");
  const refresh = () => post(`${backend.url}/api/refresh`, JSON.stringify({ refresh_token }), json);
  expect(await ask(access_token, "{ getUser { id } }")).toEqual({ data: { getUser: { id: "1" } } });

  backend.sessions.expire("1");
  const refused = await ask(access_token, "{ getUser { id } }");
  expect(refused.errors[0].extensions.code).toContain("Token_Invalid");
  const renewed = JSON.parse((await refresh()).text).access_token;
  expect((await ask(renewed, "{ getUser { id } }")).data.getUser.id).toBe("1");

  backend.sessions.revoke("1");
  expect((await refresh()).status).toBe(401);
});

test("a file is stored under the key that was allowed, and no other", async () => {
  const { access_token } = backend.sessions.begin("1");
  const { data } = await ask(access_token, '{ getPostPolicyBody(ext: ".txt", random: 1) }');
  const { host, body } = JSON.parse(data.getPostPolicyBody);
  const send = async (fields: Record<string, string>) => {
    const form = new FormData();
    for (const [name, value] of Object.entries({ ...body, ...fields }))
      form.append(name, String(value));
    form.append("file", new Blob(["记录"]));
    const packed = new Response(form);
    const type = packed.headers.get("content-type") ?? "";
    return post(host, Buffer.from(await packed.arrayBuffer()), { "content-type": type });
  };
  expect((await send({ key: "upload/other.txt" })).status).toBe(403);
  const { status, text } = await send({});
  expect(status).toBe(200);
  expect((await get(JSON.parse(text).url)).text).toBe("记录");
  expect(store.get(store.urlOf("upload/other.txt"))).toBeUndefined();
});

test("an empty text is no id, but where an operation takes it", async () => {
  const { access_token } = backend.sessions.begin("1");
  const refused = await ask(access_token, '{ getProject(id: "") { id } }');
  expect(refused.errors[0].extensions.code).toBe("BLANK_VALUE");
  const query = '{ getDangerousEngineers(projectId: "1", unitEngineerId: "") { id } }';
  expect((await ask(access_token, query)).data.getDangerousEngineers).not.toEqual([]);
});

test.each(["{ getUser { id ", "{ getUser { nothingLikeIt } }", ""])(
  "a document that doesn't fit is told apart from a failure: %j",
  async (query) => {
    const { errors } = await ask(backend.sessions.begin("1").access_token, query);
    expect(errors[0].extensions.code).toBe("Graphql_Grammar");
  },
);

test("a stored file is read at a signed address under which the caller came", async () => {
  const token = backend.sessions.begin("1").access_token;
  const path = store.urlOf("upload/现场 1.jpg");
  store.put("upload/现场 1.jpg", Buffer.from("picture"));
  const uri = JSON.stringify(`http://localhost:4000${path}?Signature=old`);
  const { plain, small } = (
    await ask(
      token,
      `{ plain: getDownloadUrl(uri: ${uri})
         small: getDownloadUrl(uri: ${uri}, process: "image/resize,w_80") }`,
    )
  ).data;
  expect(plain.split("?")[0]).toBe(backend.url + path);
  expect((await get(plain)).text).toBe("picture");
  expect((await get(small)).text).toBe("picture");
  // What is written behind a signature breaks it.
  for (const behind of ["?", "&"])
    expect((await get(`${plain}${behind}x-oss-process=image/resize,w_80`)).status).toBe(403);
});

test("a broken address is refused and harms nobody else", async () => {
  expect((await get(`${backend.url}/oss/files.example.com/%`)).status).toBe(400);
  const socket = connect(Number(new URL(backend.url).port), "127.0.0.1");
  socket.write("GET // HTTP/1.1\r\nHost: x\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n");
  await once(socket, "close");
  expect((await get(`${backend.url}/help/agreement`)).status).toBe(200);
});
