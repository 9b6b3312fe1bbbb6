/*
 * Shares the file fields that sheets select, and reads the members and breakdown engineers of a
 * project from which list filters take their choices.
 */
import { graphql } from "@/core/data/graphql";

export const SheetFile = graphql(`
  fragment SheetFile on StoredFile {
    fileType
    fileName
    uri
    processUri(process: "video/snapshot,t_1000,m_fast")
    size
  }
`);

/** What the lists are narrowed by. */
export const GetListChoices = graphql(`
  query getProject($id: String!, $parentId: String) {
    getProject(id: $id) {
      id
      breakdownEngineers(parentId: $parentId) {
        id
        name
      }
      members {
        id
        name
      }
    }
  }
`);
