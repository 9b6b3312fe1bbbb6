import { graphql } from "@/core/data/graphql";

export const CheckPicture = graphql(`
  fragment CheckPicture on CheckPicture {
    fileType
    fileName
    ext
    uri
    processUri(process: "video/snapshot,t_1000,m_fast")
    size
    label
    remark
  }
`);

/** An item of a scoring tree with what a record says of it. */
export const CheckedItem = graphql(
  `
    fragment CheckedItem on InspectItemNode {
      id
      name
      score
      originScore
      parentId
      isLeaf
      contents {
        content
        originPoints
        points
        resultType
        desc
        pictures {
          ...CheckPicture
        }
      }
    }
  `,
  [CheckPicture],
);
