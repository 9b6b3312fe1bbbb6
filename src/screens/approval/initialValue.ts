/** First values for a form's inputs, by their titles. */
export interface InitialValue {
  title: string;
  value?: unknown;
}
