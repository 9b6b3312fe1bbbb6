export { Avatar, CImage, DefaultAvatar } from "./avatars";
export { CheckRadio } from "./CheckRadio";
export { DraftIcon, type DraftIconRef, type DraftType } from "./DraftIcon";
export { type FilterChoices, FilteredList } from "./FilteredList";
export { AuxiliaryTip, NormalItem, ProblemItem } from "./items";
export { type PagedAnswer, pagedAnswer } from "./pagedList";
export { RecordNote, RecordRow } from "./RecordRow";
export { type RefreshListRef, RefreshListViewWrap } from "./RefreshListViewWrap";
export { SelectSingleOption, SelectSingleOption as SingleChoiceList } from "./SelectSingleOption";
