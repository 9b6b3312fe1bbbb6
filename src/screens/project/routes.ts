/*
 * Declares the project screens: the parameters each is opened with, and how each is loaded and
 * titled. ProjectRoutes is the one list of names; it is merged into the app's RouteParams, and the
 * table of routes is typed by its keys. A new screen therefore needs an entry in both. Several
 * routes take a callback through which the opened screen hands back a choice, so their parameters
 * are not plain data that could be written out and read again.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { ListedSection } from "./ContractSectionStore";
import type { ParticipationUnit } from "./ParticipationUnitsStore";

/** A project, and whether the user may change how it is set up. */
interface ManagedProject {
  projectId: string;
  isManager: boolean;
}

/** A node of a project's breakdown on its way between screens. */
interface EngineerParam extends ManagedProject {
  /**
   * The node's own id, next to the projectId of the project it belongs to; both are strings, so
   * the compiler does not notice when they are swapped.
   */
  id: string;
}

interface ProjectRoutes {
  /**
   * The parameters may be left out altogether, so the screen has to cope with undefined as well as
   * with an empty object.
   */
  ProjectSetting:
    | {
        /** The current project when left out. */
        projectId?: string;
        projectName?: string;
        /** "manage" offers to archive and recycle it. */
        from?: string;
        isManager?: boolean;
      }
    | undefined;
  ParticipationUnits: ManagedProject;
  CreateParticipationUnits: {
    /**
     * The type does not tie "edit" to participationUnits: an edit without a unit compiles too.
     */
    type: "add" | "edit";
    participationUnits?: ParticipationUnit;
    projectId: string;
  };
  CreateConType: {
    projectId: string;
    sectionId: string;
    sectionName: string;
    conType: string;
    /**
     * The order here is section id, type, name, while the fields above have the name before the
     * type. All three are strings, so a swapped pair compiles.
     */
    cb: (sectionId: string, conType: string, sectionName: string) => void;
  };
  SiteStationSetting: { projectId: string };
  ConContract: ManagedProject;
  CreateConContract: {
    projectId: string;
    /** The contract to change; none for a new one. */
    id?: string;
  };
  ConContractDetail: { id: string };
  ConContractSectionSetting: { projectId: string };
  ConContractSectionCreate: {
    projectId: string;
    id?: string;
    sectionCode?: string;
  };
  UnitProject: ManagedProject;
  /**
   * UnitProject passes the section its list is narrowed to, and undefined when it shows all of
   * them.
   */
  CreateUnitProject: { projectId?: string; section?: ListedSection };
  SelectUnit: {
    funType?: string;
    unitEngineerTypeId?: string;
    cb: (type: {
      unitEngineerTypeId: string;
      unitEngineerTypeName: string;
      funType: string;
    }) => void;
  };
  /**
   * UnitProject fills this with the pressed unit's id and its own projectId and isManager.
   */
  ProjectDecomposition: { engineer: EngineerParam };
  MutateEngineer: {
    /** The node to change, or the one that gets a new one below it. */
    engineer: EngineerParam & { isEdit?: boolean };
    code?: string;
  };
  QuickImport: {
    /**
     * The callback gets an id, and the three strings beside it are told apart by name only.
     */
    citeTo: { funType: string; id: string; parentId: string; cb: (id: string) => void };
  };
  QuickCopy: {
    copyTo: { projectId: string; filterId: string; parentId: string; cb: (id: string) => void };
  };
  ChooseBreakdownEngineer: {
    projectId?: string;
    value?: string | null;
    /**
     * Gets both the id and the name, so the opener can show the choice without loading it.
     */
    onPress: (unit: { id: string; name: string }) => void;
  };
  /** Always opened under the key "root": a choice closes all its levels. */
  SelectBreakdown: {
    id: string;
    projectId: string;
    value?: string | null;
    /**
     * Hands back a name and no id, unlike ChooseBreakdownEngineer.
     */
    cb: (name: string) => void;
  };
}

/**
 * Adds these routes to the app's own interface by declaration merging, which is how
 * ScreenProps<"UnitProject"> knows its parameters. The path must be the one of the module that
 * declares RouteParams.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends ProjectRoutes {}
}

/**
 * Each screen is a function around import(), so its module is loaded when the function is called
 * and not with this table. Some entries have no title here; UnitProject, for one, passes a title
 * when it opens ProjectDecomposition.
 */
export const routes: RouteEntries<keyof ProjectRoutes> = {
  ProjectSetting: { screen: () => import("./ProjectSetting"), header: false },
  ParticipationUnits: { screen: () => import("./ParticipationUnits"), title: "参建单位" },
  CreateParticipationUnits: { screen: () => import("./CreateParticipationUnits") },
  CreateConType: { screen: () => import("./CreateConType"), title: "添加承包范围" },
  SiteStationSetting: { screen: () => import("./SiteStationSetting"), title: "旁站设置" },
  ConContract: { screen: () => import("./ConContract"), title: "施工合同段" },
  CreateConContract: { screen: () => import("./CreateConContract"), title: "施工合同段" },
  ConContractDetail: { screen: () => import("./ConContractDetail"), title: "施工合同段" },
  ConContractSectionSetting: {
    screen: () => import("./ConContractSectionSetting"),
    title: "设置标段",
  },
  ConContractSectionCreate: {
    screen: () => import("./ConContractSectionCreate"),
    title: "添加标段",
  },
  UnitProject: { screen: () => import("./UnitProject"), title: "单位工程" },
  CreateUnitProject: { screen: () => import("./CreateUnitProject"), title: "新建单位工程" },
  SelectUnit: { screen: () => import("./SelectUnit"), title: "选择单位工程类型" },
  ProjectDecomposition: { screen: () => import("./ProjectDecomposition") },
  MutateEngineer: { screen: () => import("./MutateEngineer") },
  QuickImport: { screen: () => import("./QuickImport"), title: "引用标准工程分解" },
  QuickCopy: { screen: () => import("./QuickCopy") },
  ChooseBreakdownEngineer: {
    screen: () => import("./ChooseBreakdownEngineer"),
    title: "选择单位工程",
  },
  SelectBreakdown: { screen: () => import("./SelectBreakdown") },
};
