import { graphql } from "@/core/data/graphql";

export const SheetFile = graphql(`
  fragment SheetFile on Attachment {
    fileType
    fileName
    uri
    processUri(process: "video/snapshot,t_1000,m_fast")
    size
  }
`);

/** The project that a sheet lives in, with what the user may do there. */
export const SheetProject = graphql(`
  fragment SheetProject on Project {
    id
    name
    myMember {
      id
      name
      manager
      myProjectApps {
        application {
          code
        }
        isManager
      }
    }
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
