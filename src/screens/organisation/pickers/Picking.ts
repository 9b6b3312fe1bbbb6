import { Choice, type Choosable, type Chooser, choosingThrough } from "@/components/contacts";
import type { Account, Department, Member, Staff } from "@/components/contacts/contactGql";
import type { Answer, HandOver } from "@/core/navigation/useHandOver";
import type {
  ChosenList,
  ChosenTeam,
  CompanyContactParams,
  ContactParams,
  MixCompanyContactParams,
} from "./pickerParams";

/** What one level of a company needs of a picking. */
export interface LevelPicking {
  readonly isSingle: boolean;
  /** A chosen department can't be opened. */
  readonly disablesChosen: boolean;
  /** Null where people, or departments, aren't to be chosen. */
  readonly staffs: Chooser<Staff> | null;
  readonly departments: Chooser<Department> | null;
  readonly choices: ChosenList[];
  summary: () => string;
  confirm: () => Promise<boolean>;
  press: <T>(choice: Chooser<T>, item: T) => Promise<void>;
}

const isWhole = ({ id }: Choosable) => id === "0";

const departmentText = (departments: readonly Choosable[]) => {
  const companies = departments.filter(isWhole).length;
  const others = departments.length - companies;
  return `${companies > 0 ? `${companies}企业, ` : ""}${others}部门`;
};

/** What one opening of a picker has chosen, on all its levels. */
abstract class Picking {
  constructor(
    readonly isSingle: boolean,
    private readonly handOver: HandOver,
  ) {}

  /** Gives the caller copies of what is chosen. */
  protected abstract readonly hand: () => Answer;

  confirm = () => this.handOver(this.hand);

  /** Pickers of a single entry hand it over at once. */
  press = async <T>(choice: Chooser<T>, item: T) => {
    if (!this.isSingle) choice.toggle(item);
    else if (choice.chooseOnly(item) && !(await this.confirm())) {
      // Pressed again, what was declined is to be chosen, not given up.
      choice.remove([item]);
    }
  };
}

/** What one opening of a company picker may choose, and has chosen. */
export class CompanyPicking extends Picking implements LevelPicking {
  readonly staffs: Choice<Staff> | null = null;
  readonly departments: Choice<Department> | null = null;
  readonly disablesChosen: boolean;
  /** Whether a chosen department stands for those below it, too. */
  private readonly isWithBelow: boolean;
  protected readonly hand: () => Answer;

  constructor(
    params: CompanyContactParams | MixCompanyContactParams,
    handOver: HandOver,
    isSingle = false,
  ) {
    super(isSingle, handOver);
    const isLocked = ({ id }: Choosable) => params.constStaffIds?.includes(id ?? "") === true;
    const staffs = (chosen?: readonly Choosable[] | null) =>
      new Choice<Staff>({ title: "已选择的成员", chosen, isLocked });
    const departments = (chosen?: readonly Choosable[] | null) =>
      new Choice<Department>({ title: "已选择的部门", chosen });
    if (!("type" in params)) {
      this.disablesChosen = params.checkDisableNext ?? true;
      this.isWithBelow = this.disablesChosen;
      const both = [staffs(params.staffValue), departments(params.deptValue)] as const;
      [this.staffs, this.departments] = both;
      this.hand = () => params.confirm?.(both[0].copy(), both[1].copy());
      return;
    }
    this.disablesChosen = params.checkDisableNext ?? false;
    this.isWithBelow = !this.disablesChosen;
    if (params.type === "staff") {
      const choice = staffs(params.staffValue);
      this.staffs = choice;
      this.hand = () => params.confirm?.(choice.copy());
    } else {
      const choice = departments(params.deptValue);
      this.departments = choice;
      this.hand = () => params.confirm?.(choice.copy());
    }
  }

  get choices(): ChosenList[] {
    return [this.departments, this.staffs].filter((choice) => choice !== null);
  }

  summary = () => {
    const people = this.staffs && `${this.staffs.items.length}人`;
    const departments = this.departments && departmentText(this.departments.items);
    const below = this.departments && this.isWithBelow ? "(含子部门)" : "";
    return `已选择: ${[people, departments].filter(Boolean).join(" , ")}${below}`;
  };
}

/** The choice among a project's people: one flat list. */
export class ProjectPicking<T extends Choosable> extends Picking {
  readonly people: Choice<T>;
  protected readonly hand: () => Answer;

  constructor(options: {
    chosen?: readonly Choosable[] | null;
    locked?: readonly string[];
    isSingle: boolean;
    handOver: HandOver;
    confirm?: (people: T[]) => Answer;
  }) {
    const { chosen, locked, isSingle, handOver, confirm } = options;
    super(isSingle, handOver);
    this.people = new Choice<T>({
      title: "已选择的成员",
      chosen: isSingle ? chosen?.slice(0, 1) : chosen,
      isLocked: ({ id }) => locked?.includes(id ?? "") === true,
    });
    this.hand = () => confirm?.(this.people.copy());
  }

  get choices(): ChosenList[] {
    return [this.people];
  }

  summary = () => `已选择: ${this.people.items.length}人`;
}

/** Whom a staff or member record stands for; one without an account can't be written to. */
export const accountOf = ({ id, name, isActive, mobile, user }: Staff | Member): Account => ({
  id: user?.id ?? `staff-${id}`,
  name: user?.name || name,
  avatar: user?.avatar ?? null,
  imAccount: user?.imAccount ?? null,
  mobile: user?.mobile ?? mobile,
  isActive: isActive === true && user !== null,
});

/** The choice among everybody whom the user may reach, and their teams. */
export class ContactPicking extends Picking {
  readonly users: Choice<Account>;
  readonly teams: Choice<ChosenTeam>;

  constructor(
    private readonly params: ContactParams,
    handOver: HandOver,
    isSingle: boolean,
  ) {
    super(isSingle, handOver);
    const { constUserIds = [], constImAccounts = [] } = params;
    this.users = new Choice<Account>({
      title: "已选择的人员",
      chosen: params.userValue,
      isLocked: ({ id, imAccount }) =>
        constUserIds.includes(id ?? "") || constImAccounts.includes(imAccount ?? ""),
    });
    this.teams = new Choice<ChosenTeam>({ title: "已选择的群聊", chosen: params.teamValue });
  }

  /** What is chosen, on a level of a company, where people are staff. */
  get ofCompany(): LevelPicking {
    const { isSingle, choices, summary, confirm, press } = this;
    const staffs = choosingThrough(this.users, accountOf);
    return {
      isSingle,
      disablesChosen: false,
      staffs,
      departments: null,
      choices,
      summary,
      confirm,
      press,
    };
  }

  get withTeams() {
    return this.params.type === "all";
  }

  get choices(): ChosenList[] {
    return this.withTeams ? [this.users, this.teams] : [this.users];
  }

  summary = () => {
    const people = `已选择: ${this.users.items.length}人 `;
    return this.withTeams ? `${people}${this.teams.items.length} 群聊` : people;
  };

  protected readonly hand = () => this.params.confirm?.(this.users.copy(), this.teams.copy());
}
