interface Filed {
  id: string;
  projectId: string;
  /** The category that it is filed under. */
  pointId: string;
}

export interface QualityPointRow extends Filed {
  name: string;
  /** "Material", "Crafts" or "Model". */
  type: string;
  checkMethod: string;
  materialType: string;
  isMaster: boolean;
  referLaws: {
    referLawId: string;
    name: string;
    isLink: boolean;
    content: string;
    standardName: string;
    standardId: string;
  }[];
}

/** What goes wrong time and again, and what is done against it. */
export interface CommonDefectRow extends Filed {
  name: string;
  info: string;
  dealDesc: string;
  files: object[];
}

declare module "../core/database" {
  interface Records {
    qualityPoints: QualityPointRow;
    commonDefects: CommonDefectRow;
  }
}
