import {
  type GraphQLArgument,
  type GraphQLInputField,
  getNamedType,
  isInputObjectType,
} from "graphql";
import { Refusal } from "./errors";

/** An id, a day or a time by its name. */
const needsValue = /^(id|date|day|month)$|(Id|Ids|Date|Time)$/;

const mayBeBlank = ({ astNode }: GraphQLArgument | GraphQLInputField) =>
  astNode?.directives?.some(({ name }) => name.value === "blank");

/**
 * Refuses "" where a day, a time or an id belongs, as a real server does: what nobody chose isn't
 * sent. An operation that takes it all the same has `@blank` behind that argument.
 */
export function refuseBlanks(
  expected: readonly (GraphQLArgument | GraphQLInputField)[],
  given: Record<string, unknown>,
) {
  for (const one of expected) {
    const type = getNamedType(one.type);
    for (const value of [given[one.name]].flat()) {
      if (isInputObjectType(type) && value) {
        refuseBlanks(Object.values(type.getFields()), value as Record<string, unknown>);
      } else if (value === "" && needsValue.test(one.name) && !mayBeBlank(one)) {
        throw new Refusal("BLANK_VALUE", `“${one.name}”不能是空文本`);
      }
    }
  }
}
