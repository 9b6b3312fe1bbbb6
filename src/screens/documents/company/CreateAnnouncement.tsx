/*
 * Loads or prepares a document's fields, lets the user fill them in, and publishes the result. The
 * outer component settles the starting values first, so the inner form mounts only with complete
 * ones. The form holds everything but the text itself, which is edited in an embedded office page
 * and tied to the document by `contentUrl`. On publishing, the required fields are checked, the
 * office page is saved, the document is sent, and only then does the screen close.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useTitle } from "@/components/chrome";
import {
  PanelDivider,
  PanelInput,
  PanelOption,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FileRows, toWholeInfo, type UploadItem } from "@/components/media";
import { FormPage, passes, useRequest } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { OfficePage, type OfficePageRef } from "@/components/web";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { DispatchStatus } from "./documentTypes";
import officailStore, {
  type CompanyDocument,
  type DocumentForm as NewDocument,
} from "./OfficailStore";
import { receiverSummary } from "./receiverSummary";

interface Named {
  id: string;
  name?: string | null;
}

/**
 * The form's state, with people, departments and the class held as id and name so that they can be
 * displayed; `publish` reduces them to ids. The last two fields are notes for the form and are
 * never sent.
 */
interface Fields {
  title: string;
  code: string;
  author: string;
  type: string;
  outLine: string;
  content: string;
  contentUrl: string;
  dept?: Named;
  classify?: Named;
  staffs: readonly Named[];
  departments: readonly Named[];
  files: readonly UploadItem[];
  /** The text itself lies in the office page. */
  isWritten?: boolean;
  /** The address of a new document, once it was written on: each opening makes another one. */
  written?: string;
}

type Chosen = { id?: string | null; name?: string | null } | null | undefined;

/**
 * Without an id a record counts as nothing chosen, so passing undefined or null is how a field
 * gets cleared.
 */
const named = (record: Chosen): Named | undefined =>
  record?.id ? { id: record.id, name: record.name } : undefined;

/**
 * Records without an id become empty lists, which `flatMap` drops: of three records with one
 * lacking its id, two remain.
 */
const allNamed = (records: readonly Chosen[]) => records.flatMap((record) => named(record) ?? []);

/**
 * The second argument is used only if the document brings no address of its own. Receivers are
 * read back as staff alone, so `departments` starts empty even for a document being edited.
 */
const fieldsOf = (document: CompanyDocument | null, contentUrl: string): Fields => ({
  title: document?.title ?? "",
  code: document?.code ?? "",
  author: document?.author ?? "",
  type: document?.type ?? "",
  outLine: document?.outLine ?? "",
  content: document?.content ?? "",
  contentUrl: document?.contentUrl ?? contentUrl,
  dept: named(document?.dept),
  classify: named(document?.classify),
  staffs: allNamed(itemsOf(document?.targets).map(({ staff }) => staff)),
  departments: [],
  files: itemsOf(document?.files),
});

/** Writes a company document, or changes one and sends it again. */
export default function CreateAnnouncement({
  navigation,
  params,
}: ScreenProps<"CreateAnnouncement">) {
  // An id counts only together with the page type "edit"; otherwise the screen creates a new
  // document.
  const id = params.pageType === "edit" ? params.id : undefined;
  const title = id ? "编辑发文" : "创建发文";
  useTitle(title);
  // A new document first needs an office document for its text, so one is created each time the
  // screen loads without an id. When editing, a null answer passes through `&&` and leads to the
  // notice that the document was revoked.
  const { data, frame } = useLoad(async () => {
    if (!id) return fieldsOf(null, await officailStore.officialWPSDocCreate());
    const document = await officailStore.getDocumentDetail(id);
    return document && fieldsOf(document, "");
  });
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <DocumentForm navigation={navigation} id={id} initial={data} />
      ) : (
        <DeletedView text="发文已撤销" />
      )}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  initial: Fields;
}

function DocumentForm({ navigation, id, initial }: Props) {
  const [form, change] = useForm(navigation, initial, { isOfCompany: true });
  const text = textsOf(form, change);
  const request = useRequest();
  // What was sent is looked up by title and then matched by `contentUrl`, not by title alone. The
  // address must therefore stay the same between attempts at sending one document.
  const store = useSendOnce<NewDocument>(({ sent }) => officailStore.findPublished(sent));
  const page = useRef<OfficePageRef>(null);
  const { companyId } = appStore;
  // Once a new document was written on, its recorded address wins over the one created by this
  // opening; otherwise the form would point to an empty text. The address is also the office
  // page's `key`, so a different one mounts a fresh page.
  const contentUrl = form.written ?? form.contentUrl;

  // The departments this user manages are needed before the picker opens. Without an answer
  // nothing opens, and the choice so far stays.
  const chooseDepartment = async () => {
    const managed = await request.ask(() => CommonFetch.getManagerDeptIds("C_0400"));
    if (!managed) return;
    navigation.push("RadioCompanyContact", {
      type: "dept",
      companyId,
      manageDeptIds: managed.ids.filter((dept) => dept !== null),
      deptValue: form.dept ? [form.dept] : [],
      // An empty selection leaves `dept` undefined, which clears the field.
      confirm: ([dept]) => change({ dept: named(dept) }),
    });
  };
  const chooseReceivers = () =>
    navigation.push("MixCompanyContact", {
      companyId,
      staffValue: form.staffs,
      deptValue: form.departments,
      // Both lists are replaced together, as the picker was opened with both current selections.
      confirm: (staffs, departments) =>
        change({ staffs: allNamed(staffs), departments: allNamed(departments) }),
    });
  const chooseClass = () =>
    navigation.push("SelectDocClassify", {
      value: form.classify?.id,
      confirm: (chosen) => change({ classify: named(chosen) }),
    });

  // `fields` keeps what is left after the destructuring. Whatever must not go out as it stands is
  // taken out by name, so a new form-only field has to be named there too, or it would be sent
  // along.
  const publish = async () => {
    const {
      dept,
      classify,
      staffs,
      departments,
      files,
      isWritten: _,
      written: __,
      ...fields
    } = form;
    // Each pair is a condition that blocks publishing and the message for it. Texts are trimmed
    // first, so blanks alone don't count as a title or author. One receiver of either kind is
    // enough, hence the sum of both lengths.
    const isComplete = passes([
      [!form.title.trim(), "请输入发布主题"],
      [!dept, "请选择发送部门"],
      [!form.author.trim(), "请输入发文作者"],
      [!form.type, "请选择类型"],
      [staffs.length + departments.length === 0, "请选择发布范围"],
    ]);
    if (!isComplete) return;
    const document = {
      ...fields,
      contentUrl,
      deptId: dept?.id,
      classifyId: classify?.id,
      targetStaffIds: staffs.map((staff) => staff.id),
      targetDeptIds: departments.map((department) => department.id),
      files: toWholeInfo(files),
    };
    // The text is kept by the office page: nothing goes out before it is saved there.
    const send = async (stored?: string, isDone = false) => {
      // This runs even if `isDone` is set, so the current text is stored although the document
      // isn't published again. Should saving fail with an error, the function ends here and
      // nothing is published.
      await page.current?.save();
      // Its receivers aren't told a second time.
      if (!isDone) await officailStore.publish(document, stored);
      return true;
    };
    // The screen closes only on a truthy result; otherwise the user stays on the form with the
    // input in place.
    if (!(await store.ask(document, send, id))) return;
    navigation.goBack();
  };

  return (
    <FormPage btnText={id ? "保存并重新发布" : "发布"} onSubmit={publish}>
      <PanelInput title="标题" required placeholder="输入发文标题" {...text("title")} />
      <PanelInput title="发文编号" placeholder="输入发文编号" {...text("code")} />
      <PanelSelect title="发出部门" required value={form.dept?.name} onPress={chooseDepartment} />
      <PanelInput title="作者" required placeholder="输入作者" {...text("author")} />
      <PanelOption
        title="类型"
        pageTitle="发文类型"
        required
        options={DispatchStatus}
        value={form.type}
        onChoose={(type) => change({ type })}
      />
      <PanelDivider />
      <PanelSelect
        title="接收范围"
        required
        value={receiverSummary(form.staffs.length, form.departments)}
        onPress={chooseReceivers}
      />
      <PanelDivider />
      <PanelTextArea title="概要" placeholder="请输入概要" {...text("outLine")} />
      <PanelDivider />
      <View style={styles.text}>
        <OfficePage
          key={contentUrl}
          ref={page}
          uri={contentUrl}
          onWrite={() => change(id ? { isWritten: true } : { written: contentUrl })}
        />
      </View>
      <PanelDivider />
      <FileRows
        type="photo"
        files={form.files}
        change={(next) => change((now) => ({ files: next(now.files) }))}
      />
      <PanelDivider />
      <PanelSelect title="分类" value={form.classify?.name} onPress={chooseClass} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  text: { height: getPixel(400), backgroundColor: colors.white },
});
