/*
 * Declares the picker screens twice over: PickersRoutes types what each route is opened with, and
 * routes tells how to load each screen and what its header shows. Most pickers give their result
 * back through a callback in the params. The quality screens run theirs through useHandOver, while
 * SearchProject calls confirm and goes back by itself.
 */
import type { BuildChief } from "@/components/contacts/ContactBaseStore";
import type { PickedPlace } from "@/components/map";
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { Answer } from "@/core/navigation/useHandOver";
import type { Photo } from "@/platform/CameraView";
import type { BreakdownNode, BreakType } from "./breakdown/BreakdownPickStore";
import type { ParentNode, PickedEngineer } from "./breakdown/pick";
import type { CertificateCheckResult } from "./builders/MulProjectcertificate";
import type { CommonPageParams } from "./commonPageParams";
import type { DangerSource } from "./dangers/DangerSourcePickStore";
import type { CompanyOrganisation } from "./organisations/AffiliationPickStore";
import type { ProjectOrganization } from "./organisations/OrganizationPickStore";
import type { OrgType } from "./organisations/organisationTypes";
import type { FoundProject } from "./projects/ProjectSearchStore";
import type { ChosenPoint } from "./quality/PointRow";

/** Where a picker looks, unless the current project will do. */
interface InProject {
  /**
   * The quality screens fall back to appStore.projectId when this is left out.
   */
  projectId?: string;
}

interface PickersRoutes {
  /**
   * PreviewPage replaces itself with this same route, with type "onlineEdit", to open the editor.
   */
  CommonPage: CommonPageParams;
  SingleSelect: {
    datasource?: readonly object[];
    value?: unknown;
    /** The fields shown and compared. */
    label?: string;
    key?: string;
    onPress?(item: object, index: number): Answer;
  };
  RangeSelect: { datasource?: readonly object[]; value?: unknown; callback?(item: object): void };
  GetLocation: {
    /** The place held so far. */
    location?: { longitude?: unknown; latitude?: unknown } | null;
    onSelect(place: PickedPlace): Answer;
  };
  Camera: {
    status?: "take" | "preview";
    previewUri?: string;
    cb?(photo: Photo): void;
  };
  Sweep: undefined;
  KepLogin: { id?: string };
  SearchGoods: {
    /** Two letters: of which goods, and which of their fields. */
    type: string;
    goodsName?: string;
    confirm?(text: string): Answer;
  };
  SearchProject: {
    /**
     * Defaults to "company"; with another value the search finds nothing.
     */
    type?: string;
    /** The current company when left out. */
    companyId?: string;
    isMy?: boolean;
    /**
     * The first tap then confirms and closes the screen, with a list of one.
     */
    isSingleSelect?: boolean;
    initialValue?: readonly FoundProject[];
    /**
     * Gets a fresh array, so the receiver may change it without touching the screen's state.
     */
    confirm?(projects: FoundProject[]): void;
  };
  SelectDangerSource: InProject & {
    name?: string;
    isGreat?: boolean;
    dangerIds?: readonly string[];
    /**
     * Several are called "multiple" here but "mul" for organisations and check points, so a value
     * can't be carried over from one route to another.
     */
    selectType?: "single" | "multiple";
    pressDanger?(danger: DangerSource): void;
    confirm?(dangers: DangerSource[]): Answer;
  };
  SelectOrganization: InProject & {
    orgType?: OrgType;
    companyName?: string;
    /** What is chosen already, by id or, for records that keep only names, by name. */
    orgIds?: readonly string[];
    orgNames?: readonly string[];
    mode?: "single" | "mul";
    pressOrg?(org: ProjectOrganization): void;
    confirm?(orgs: ProjectOrganization[]): Answer;
  };
  SelectAffiliation: {
    companyId?: string;
    isHaveChild?: boolean;
    affiliationId?: string;
    press?(organisation: CompanyOrganisation): void;
    confirm?(organisation: CompanyOrganisation): Answer;
  };
  SelectBreakdownEngineer: InProject & {
    type?: BreakType;
    /** "0" for the top; only levels opened with one lead further down. */
    parentId?: string;
    engineerId?: string;
    iconType?: "circle";
    hasSearch?: boolean;
    pressEngineer?(node: BreakdownNode): void;
    confirm?(picked: PickedEngineer): Answer;
    /** The walk's own: where it came through. */
    parent?: ParentNode;
    unit?: BreakdownNode;
  };
  SearchEngineer: InProject & { confirm?(picked: PickedEngineer): Answer };
  InspectInGlobal:
    | (InProject & {
        /** Looked for at once. */
        name?: string;
        /**
         * Narrows the category view only; a keyword search goes by the project's funType instead.
         */
        type?: string;
        /** "" to read only, "mul" for several. */
        selectMode?: string;
        engineerName?: string;
        /**
         * Receives a copy of the chosen points, a list of one outside "mul" mode.
         */
        cb?(points: ChosenPoint[]): Answer;
      })
    | undefined;
  /**
   * search gets the word, not a list of points: InspectInGlobal passes its own keyword setter and
   * does the looking up itself.
   */
  InspectSearch: { keyword?: string; search(text: string): void };
  InspectInPoint: InProject & {
    type?: string;
    /**
     * "mul" allows several points; anything else, or nothing, keeps at most one.
     */
    selectMode?: string;
    /**
     * Required, as the header button calls it without a check. The list is empty when nothing was
     * marked.
     */
    cb(points: ChosenPoint[]): Answer;
  };
  /**
   * type defaults to "Material". confirm takes no argument because this list can only be read.
   */
  InspectList: InProject & { type?: string; keyword?: string; confirm(): Answer };
  MulProjectBuildChief: InProject & { confirm?(people: BuildChief[]): void };
  MulProjectcertificate: InProject & { confirm?(results: CertificateCheckResult[]): void };
  UnitSelect: { confirm?(unit: string): void };
}

/**
 * Merges these routes into the navigation module's RouteParams, from which the screens' props take
 * the types of their params. Merging works with interfaces only, so RouteParams can't become a
 * type alias. The block exists for the type checker and leaves nothing at run time.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends PickersRoutes {}
}

/**
 * Keyed by the names in PickersRoutes, so a route is added, renamed or removed in both places
 * together. Each screen is an arrow function around import(), so its module is asked for when the
 * function is called and not when this table is read. The paths have to stay literal strings for
 * the bundler to find them.
 */
export const routes: RouteEntries<keyof PickersRoutes> = {
  CommonPage: { screen: () => import("./CommonPage") },
  SingleSelect: { screen: () => import("./SingleSelect"), title: "单选" },
  RangeSelect: { screen: () => import("./RangeSelect"), title: "范围选择" },
  GetLocation: { screen: () => import("./place/GetLocation"), title: "位置" },
  Camera: { screen: () => import("./camera/Camera"), header: false, edge: "#000" },
  Sweep: { screen: () => import("./scan/Sweep"), header: false, edge: "#000" },
  KepLogin: { screen: () => import("./scan/KepLogin"), header: false },
  SearchGoods: { screen: () => import("./goods/SearchGoods"), header: false },
  SearchProject: { screen: () => import("./projects/SearchProject"), header: false },
  SelectDangerSource: { screen: () => import("./dangers/SelectDangerSource"), title: "危险源" },
  SelectOrganization: {
    screen: () => import("./organisations/SelectOrganization"),
    title: "请选择",
  },
  SelectAffiliation: {
    screen: () => import("./organisations/SelectAffiliation"),
    title: "选择机构",
  },
  SelectBreakdownEngineer: {
    screen: () => import("./breakdown/SelectBreakdownEngineer"),
    title: "请选择",
  },
  SearchEngineer: { screen: () => import("./breakdown/SearchEngineer"), title: "搜索" },
  InspectInGlobal: { screen: () => import("./quality/InspectInGlobal"), title: "检查点" },
  InspectSearch: { screen: () => import("./quality/InspectSearch"), title: "搜索" },
  InspectInPoint: { screen: () => import("./quality/InspectInPoint"), title: "检查点" },
  InspectList: { screen: () => import("./quality/InspectList"), title: "检查标准" },
  MulProjectBuildChief: {
    screen: () => import("./builders/MulProjectBuildChief"),
    title: "选择管理人员",
  },
  MulProjectcertificate: {
    // The small c in "certificate" belongs to the route name and the module path alike; both are
    // matched letter for letter.
    screen: () => import("./builders/MulProjectcertificate"),
    title: "添加证书检查",
  },
  UnitSelect: { screen: () => import("./units/UnitSelect"), header: false },
};
