/** What has led to the company's inspections: "todo" shows the user's open records alone. */
export interface InspectBoard {
  type?: string;
  companyId?: string;
  isSubmitted?: boolean;
}
