/*
 * Asks for one day of a project: its weather and a number for each kind of record. `DaySummary`
 * looks the numbers up by field name, and the store's types follow from this selection, so both
 * depend on the names here.
 */
import { graphql } from "@/core/data/graphql";

export const GetProjectCalendar = graphql(`
  query getProjectCalendar($projectId: String!, $date: String!) {
    getProjectCalendar(projectId: $projectId, date: $date) {
      importantMattersNum
      date
      weather {
        date
        weather
        temperatureRange
        windDirection
        windPower
        humidity
        reportTime
      }
      project {
        id
        name
      }
      postDocNum
      builderNum
      siteAcceptNum
      equipmentNum
      componentNum
      buildDeviceUseNum
      witnessNum
      parallelNum
      lotAcceptNum
      dangerSourceNum
      problemSheetNum
      meetingLogNum
      receiveDocNum
      buildMachineNum
    }
  }
`);
