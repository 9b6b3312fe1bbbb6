/*
 * Draws one level of a company as a single list of mixed rows: departments, staff, and at times a
 * heading and a row that chooses all. A load keyed by company and department supplies the records
 * and passes them to the choices of the picking, if there is one. Without a picking, presses go to
 * the caller's callbacks; with one, they go through its press to the choice that fits the record.
 * A department that can be chosen is opened by its next button instead. People found by the search
 * are pressed the same way as those in the list.
 */
import { observer } from "mobx-react";
import { FlatList } from "react-native";
import { FontIcon, type GlyphName } from "@/components/basic";
import { CustomBreadCrumb, Search } from "@/components/chrome";
import { DepartmentRow, PersonRow, SectionTitle } from "@/components/contacts";
import contactBaseStore from "@/components/contacts/ContactBaseStore";
import type { Department, Staff } from "@/components/contacts/contactGql";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { AllRow, type Whole, wholeOf } from "./AllRow";
import { foundStaff } from "./found";
import type { LevelPicking } from "./Picking";
import { PickingBar } from "./PickingBar";

/**
 * Starts each trail of crumbs, and is also the name that onLoaded gets at the top level.
 */
export const ROOT_CRUMB = "首页";

interface Props {
  companyId?: string;
  /** Absent at the top, which lists the highest departments that the user may see. */
  deptId?: string;
  manageDeptIds?: string[];
  /** The names of the levels above and of this one. */
  crumbs: readonly string[];
  openDepartment: (department: Department) => void;
  pressStaff?: (staff: Staff) => void;
  /** Stands at the end of each person's row. */
  afterIcon?: GlyphName;
  /** Makes the level one of a picker. */
  picking?: LevelPicking;
  /**
   * Matters only with a picking, since rows have no next button without one.
   */
  disabledNextIds?: readonly string[];
  /**
   * Gets the department's own name, or ROOT_CRUMB at the top; it isn't called when the load brings
   * no department.
   */
  onLoaded?: (name: string) => void;
}

type Row =
  | { kind: "unassigned" }
  | { kind: "all"; wholes: Whole[] }
  | { kind: "department"; department: Department }
  | { kind: "staff"; staff: Staff };

/** One level of a company: the departments right below, then its own people. */
export const CompanyLevel = observer((props: Props) => {
  const { companyId, deptId, manageDeptIds, crumbs, picking } = props;
  const navigation = useNavigation();
  const { data, frame } = useFreshLoad(async () => {
    const [own, ...others] = await contactBaseStore.getCompanyDepartments({
      companyId,
      manageDeptIds,
      deptId,
    });
    // With a deptId the first department returned is this level itself, so its children are
    // listed; at the top the returned departments are the rows. For a result of X and Y that means
    // the children of X in the first case, X and Y themselves in the second.
    const departments = deptId ? own?.directChildren : own && [own, ...others];
    const level = {
      departments: itemsOf(departments),
      staffs: (deptId ? (own?.staffs ?? []) : []).filter((staff) => staff !== null),
      isCompany: own?.id === "0" || own?.isSubsidiary === true,
    };
    // Both choices hear of the records before the level is returned, so before any row is drawn
    // from it.
    picking?.staffs?.know(level.staffs);
    picking?.departments?.know(level.departments);
    if (own) props.onLoaded?.(deptId ? (own.name ?? "") : ROOT_CRUMB);
    return level;
  }, `${companyId} ${deptId}`);

  // In a picker of departments only, staffs is null and a press on a person does nothing.
  const pressStaff = (staff: Staff) => {
    if (!picking) props.pressStaff?.(staff);
    else if (picking.staffs) picking.press(picking.staffs, staff);
  };
  // Where only people are chosen, departments is null, so pressing the row opens the department.
  const pressDepartment = (department: Department) => {
    if (picking?.departments) picking.press(picking.departments, department);
    else props.openDepartment(department);
  };
  // The picking goes along only when several may be chosen; a single choice is handed over by the
  // press itself.
  const search = () =>
    navigation.push("SearchContact", {
      picking: picking && !picking.isSingle ? picking : undefined,
      search: async (name) => {
        const staffs = await contactBaseStore.searchCompanyStaffs(name, {
          companyId,
          manageDeptIds,
        });
        // The mark is passed as a function, so it is worked out from the choice when it is read,
        // not when the search ended.
        const people = staffs.map((staff) =>
          foundStaff(staff, {
            markOf: picking?.staffs ? () => picking.staffs?.markOf(staff) : undefined,
            onPress: () => pressStaff(staff),
          }),
        );
        return [{ people }];
      },
    });

  const { departments = [], staffs = [], isCompany = false } = data ?? {};
  const several = picking && !picking.isSingle;
  // An empty list gets no entry, and a single choice gets none at all. With two entries one row
  // serves both lists, and it shows as chosen only when both are chosen completely.
  const wholes = [
    ...(several && picking.departments && departments.length > 0
      ? [wholeOf(picking.departments, departments)]
      : []),
    ...(several && picking.staffs && staffs.length > 0 ? [wholeOf(picking.staffs, staffs)] : []),
  ];
  const all: Row[] = wholes.length > 0 ? [{ kind: "all", wholes }] : [];
  // The row for all stands first where departments can be chosen, as it covers them, and otherwise
  // directly above the people. A staff picker on a company with two departments and three people
  // gives: department, department, unassigned, all, then the three people.
  const rows: Row[] = [
    ...(picking?.departments ? all : []),
    ...departments.map((department) => ({ kind: "department", department }) as const),
    ...(staffs.length > 0 && isCompany ? [{ kind: "unassigned" } as const] : []),
    ...(picking?.departments ? [] : all),
    ...staffs.map((staff) => ({ kind: "staff", staff }) as const),
  ];

  /** A press chooses a department where departments are chosen; then a button opens it. */
  const nextOf = (department: Department) =>
    picking && {
      disabled:
        props.disabledNextIds?.includes(department.id ?? "") === true ||
        (picking.disablesChosen && picking.departments?.markOf(department) === "selected"),
      // Goes around picking.press, so opening a department leaves the choice as it is.
      press: () => props.openDepartment(department),
    };

  const renderRow = (row: Row) => {
    switch (row.kind) {
      case "department":
        return (
          <DepartmentRow
            department={row.department}
            mark={picking?.departments?.markOf(row.department)}
            next={nextOf(row.department)}
            onPress={() => pressDepartment(row.department)}
          />
        );
      case "staff":
        return (
          <PersonRow
            name={row.staff.name}
            avatar={row.staff.user?.avatar}
            isActive={row.staff.isActive}
            mark={picking?.staffs?.markOf(row.staff)}
            afterEle={props.afterIcon && <RowTailIcon name={props.afterIcon} />}
            onPress={picking && !picking.staffs ? undefined : () => pressStaff(row.staff)}
          />
        );
      case "unassigned":
        return <SectionTitle text="未分配人员" />;
      case "all":
        return <AllRow wholes={row.wholes} />;
    }
  };
  // A row's marks follow the choice, which the list can't see by itself.
  const chosen = [picking?.staffs?.items, picking?.departments?.items];

  // A crumb goes back by its distance from the end: with three crumbs, pressing the first pops 2
  // screens. This works only while each level is a screen of its own and adds exactly one crumb.
  return (
    <>
      {(!picking || picking.staffs) && <Search placeholder="输入关键词搜索" onPress={search} />}
      <CustomBreadCrumb
        breadData={crumbs.map((name) => ({ name }))}
        onPress={(_, at) => navigation.pop(crumbs.length - 1 - at)}
      />
      <TimeLoadingForPage {...frame}>
        {rows.length === 0 ? (
          <EmptyView text="暂无人员和部门信息" />
        ) : (
          <FlatList
            data={rows}
            extraData={chosen}
            keyExtractor={keyOf}
            renderItem={({ item }) => <Cell render={() => renderRow(item)} />}
          />
        )}
      </TimeLoadingForPage>
      {several && <PickingBar picking={picking} />}
    </>
  );
});

/** Draws itself again when what it reads of the choice changes. */
const Cell = observer(({ render }: { render: () => React.JSX.Element }) => render());

/**
 * The prefixes keep a department and a person with the same id apart. The other two kinds occur at
 * most once in a list, so the kind itself is enough.
 */
const keyOf = (row: Row) => {
  if (row.kind === "department") return `d${row.department.id}`;
  return row.kind === "staff" ? `s${row.staff.id}` : row.kind;
};

const RowTailIcon = ({ name }: { name: GlyphName }) => (
  <FontIcon name={name} size={getPixel(20)} color={colors.accent} />
);
