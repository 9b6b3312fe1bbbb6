export interface CoverRow {
  id: string;
  companyId: string;
  /** Its place among the company's covers. */
  place: number;
  coverType?: string | null;
  docId?: string | null;
  coverTitle?: string | null;
  showTitle?: boolean | null;
  showOutLine?: boolean | null;
  outLine?: string | null;
  file?: { uri: string; fileName?: string; fileType?: string } | null;
  customLinkUrl?: string | null;
}

/** The cards that a user has chosen for their home; the record's id is the user's. */
interface HomeCardsRow {
  id: string;
  codes: string[];
}

declare module "../core/database" {
  interface Records {
    covers: CoverRow;
    homeCards: HomeCardsRow;
  }
}
