import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import { toggled } from "../toggled";

/** What a project keeps of one of its dangers. */
export const DangerSourceFields = graphql(`
  fragment DangerSourceFields on ProjectDangerSource {
    id
    name
    isGreat
    dangerItems {
      id
      name
      possibleAccident
      dangerLevel
      controlMeasures
      remark
    }
    remark
    files {
      uri
      fileType
      fileName
      size
    }
  }
`);

const DangerSourcesGql = graphql(
  `
    query getProjectDangerSourceList($name: String, $projectId: String!, $isGreat: Boolean) {
      getProjectDangerSourceList(name: $name, projectId: $projectId, isGreat: $isGreat) {
        ...DangerSourceFields
        project {
          id
          name
        }
      }
    }
  `,
  [DangerSourceFields],
);

export type DangerSource = ItemOf<ResultOf<typeof DangerSourcesGql>["getProjectDangerSourceList"]>;

/** The danger sources of a project, and which of them an open picker has chosen. */
export class DangerSourcePickStore extends BaseStore {
  projectDangerSource: DangerSource[] = [];
  selectedDangers: DangerSource[] = [];

  constructor() {
    super();
    this.track({ projectDangerSource: observableRef, selectedDangers: observableRef });
  }

  /** Only major ones with `isGreat`; without it, both kinds. */
  getProjectDangerSourceList(projectId: string, name: string, isGreat: boolean) {
    const variables = { projectId, name, isGreat: isGreat || null };
    return this.load({
      subject: variables,
      fields: ["projectDangerSource"],
      read: () => this.graphClient.queryWrap({ query: DangerSourcesGql, variables }),
      show: (answer) => ({ projectDangerSource: itemsOf(answer.getProjectDangerSourceList) }),
    });
  }

  setSelectedDangers(selectedDangers: DangerSource[]) {
    this.setState({ selectedDangers });
  }

  /** A second tap gives a choice up; a single choice gives way to the next. */
  toggle(danger: DangerSource, isSingle: boolean) {
    const kept = this.selectedDangers.filter(({ id }) => !isSingle || id === danger.id);
    this.setSelectedDangers(toggled(kept, danger));
  }
}
