/*
 * Declares the mutation that sends feedback to a company; companyId and content are required,
 * while files, complaint type and account may be left out.
 */
import { graphql } from "@/core/data/graphql";

export const SubmitAdviseGql = graphql(`
  mutation SubmitAdvise(
    $companyId: String!
    $content: String!
    $files: [FileInfoInput]
    $complaintType: String
    $accountName: String
    $accountId: String
  ) {
    feedbackCreate(
      companyId: $companyId
      content: $content
      files: $files
      complaintType: $complaintType
      accountName: $accountName
      accountId: $accountId
    )
  }
`);
