import {
  Client,
  type CombinedError,
  createRequest,
  fetchExchange,
  type OperationResult,
} from "@urql/core";
import type { TadaDocumentNode } from "gql.tada";
import { AppConfig } from "@/core/config/AppConfig";
import {
  AppError,
  ErrorCode,
  type SystemError,
  toldError,
  toSystemError,
} from "@/core/config/ErrorCode";
import appStore from "@/core/session/AppStore";
import { appVersion } from "@/platform/appVersion";
import { inlineFragments } from "./inlineFragments";
import { trackWrite } from "./writes";

const TIME_OUT = 60_000;

type Document<R, V> = TadaDocumentNode<R, V>;

/** Variables may be left out when the document needs none. */
type Variables<V> = Record<string, never> extends V ? { variables?: V } : { variables: V };

type Given<V> = Record<string, never> extends V ? [variables?: V] : [variables: V];

const onlyFieldOf = <R extends object>(answer: R) => Object.values(answer)[0] as R[keyof R];

interface Asker {
  /** Asks as the owner of this token, whoever is signed in. */
  accessToken?: string;
}

type Query<R, V> = { query: Document<R, V> } & Variables<V> & Asker;
type Mutation<R, V> = { mutation: Document<R, V> } & Variables<V>;

interface GraphqlFailure {
  extensions?: { code?: unknown };
  message: string;
}

let sentRequests = 0;

/** Each document as it is sent, worked out when it is first asked with. */
const sentDocuments = new WeakMap<object, ReturnType<typeof inlineFragments>>();

function sentDocument(document: Document<unknown, never>) {
  const sent = sentDocuments.get(document) ?? inlineFragments(document);
  sentDocuments.set(document, sent);
  return sent;
}

const isMutation = ({ definitions }: Document<unknown, never>) =>
  definitions.some((part) => "operation" in part && part.operation === "mutation");

const codeOf = (error?: GraphqlFailure) => error?.extensions?.code;

/** A failure as {`code`, `message`}: the back end's own words where it gave any. */
export function transformError(failure: Partial<CombinedError>): SystemError {
  const first = failure.graphQLErrors?.[0];
  return first ? toldError(codeOf(first), first.message) : toSystemError(null);
}

/**
 * The one way to the back end's GraphQL endpoint. Nothing is answered from a cache, and a reply
 * with any error in it fails as a whole.
 */
export class GraphqlClient {
  private readonly client = new Client({
    url: AppConfig.graphql.baseUrl,
    exchanges: [fetchExchange],
    preferGetMethod: false,
  });

  queryWrap<R, V>(options: Query<R, V>): Promise<R> {
    const { query, variables, accessToken } = options as typeof options & { variables?: V };
    return this.run(query, variables, accessToken);
  }

  mutateWrap<R, V>({ mutation, ...rest }: Mutation<R, V>): Promise<R> {
    return trackWrite(this.run(mutation, (rest as { variables?: V }).variables));
  }

  /** Asks for one thing and resolves with it, as most documents do. */
  async ask<R extends object, V>(query: Document<R, V>, ...[variables]: Given<V>) {
    return onlyFieldOf(await this.queryWrap({ query, variables } as Query<R, V>));
  }

  /** Asks for a record that may be gone by now: `what` tells the user which kind it was. */
  async find<R extends object, V>(what: string, query: Document<R, V>, ...given: Given<V>) {
    const found = await this.ask(query, ...given);
    if (!found) throw new AppError(`${what}不存在或已删除`);
    return found;
  }

  /** Sends a change and resolves with what the back end has made of it. */
  async tell<R extends object, V>(mutation: Document<R, V>, ...[variables]: Given<V>) {
    return onlyFieldOf(await this.mutateWrap({ mutation, variables } as Mutation<R, V>));
  }

  /**
   * The time bounds everything: the request, a token refresh and the repeated request. What is on its
   * way by then is called off: a save that came late would be stored beside the user's next try.
   */
  private async run<R, V>(document: Document<R, V>, variables?: V, asker?: string): Promise<R> {
    const abort = new AbortController();
    const timer = setTimeout(() => abort.abort(), TIME_OUT);
    const send = (accessToken?: string) =>
      this.send(document, variables, abort.signal, accessToken);
    try {
      return await this.sendAndRepair(send, asker);
    } finally {
      clearTimeout(timer);
    }
  }

  /**
   * An access token that the back end no longer takes is refreshed, once: but never by that of the
   * next user, in whose name the request would then be sent.
   */
  private async sendAndRepair<R>(
    send: (accessToken?: string) => Promise<OperationResult<R>>,
    asker?: string,
  ) {
    const { accessToken: own, refreshToken } = appStore.token ?? {};
    let result = await send(asker ?? own);
    const refused = codeOf(result.error?.graphQLErrors[0]) === ErrorCode.UnAuthenticate;
    if (refused && !asker && refreshToken && refreshToken === appStore.token?.refreshToken) {
      const accessToken = await appStore.refreshToken().catch((failure) => {
        throw toSystemError(failure);
      });
      result = await send(accessToken);
    }
    const { data, error } = result;
    // Some servers send an empty list of errors along with the data.
    if (error && (error.networkError || error.graphQLErrors.length > 0))
      throw transformError(error);
    if (!data) throw toldError(undefined, undefined);
    return data;
  }

  private send<R, V>(
    document: Document<R, V>,
    variables: V | undefined,
    signal: AbortSignal,
    accessToken = "",
  ): Promise<OperationResult<R>> {
    const headers = {
      authorization: `Bearer ${accessToken}`,
      client_type: "app",
      app_version: appVersion,
    };
    // A key of its own for each request: the library would give callers who ask the same at once
    // one answer between them, and both may write into what they get.
    sentRequests += 1;
    const request = {
      ...createRequest(sentDocument(document), variables ?? {}),
      key: sentRequests,
    };
    const context = {
      fetchOptions: { headers },
      // The library puts a signal of its own over one in `fetchOptions`.
      fetch: (url: RequestInfo | URL, options?: RequestInit) => fetch(url, { ...options, signal }),
    };
    return isMutation(document)
      ? this.client.executeMutation(request, context).toPromise()
      : this.client.executeQuery(request, context).toPromise();
  }
}

export default new GraphqlClient();
