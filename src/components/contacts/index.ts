export {
  Choice,
  type Choosable,
  type Chooser,
  choosingThrough,
} from "./Choice";
export {
  DepartmentRow,
  PersonRow,
  type PersonRowProps,
  PlaceRow,
  SectionTitle,
  SelectAllRow,
} from "./rows";
export { SelectionConfirmBar } from "./SelectionConfirmBar";
