/*
 * Registers a document that a project has received, or edits one. The screen loads the types and,
 * given an id, the document, then the scope of its project, and fieldsOf turns the document into
 * form values. ReceiveForm keeps these values, lets the source and the sender be picked on other
 * screens, and checks what is required. It then converts them to the input and sends it through
 * useSendOnce, leaving the screen after success.
 */
import { useTitle } from "@/components/chrome";
import {
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelInputSelect,
  PanelOption,
  PanelProjectTitle,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FileRows, toFileInfo, type UploadItem } from "@/components/media";
import { FormPage, passes } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { type ProjectScope, readProjectScope } from "@/core/session/scope";
import { showToast } from "@/platform/toast";
import { docTitle } from "./docStatus";
import rcvDocStore, { type RcvDoc, type RcvDocInput } from "./RcvDocStore";

/**
 * The form's own shape, where an empty string means not filled in yet. The source is the one value
 * that may be missing altogether.
 */
interface Fields {
  code: string;
  /**
   * The code of the type, not its name; the options use the same code as their value.
   */
  receiveType: string;
  title: string;
  /**
   * A plain name, whether typed or taken from the list of organizations.
   */
  fromOrg: string;
  receiveTime: string;
  content: string;
  /** The project's own document that it answers. */
  source?: { id: string; title: string };
  files: readonly UploadItem[];
}

/**
 * Null gives an empty form. A stored time is cut to the minute, so "2024-05-06 07:08:09" becomes
 * "2024-05-06 07:08", and a source without an id counts as none.
 */
const fieldsOf = (doc: RcvDoc | null): Fields => ({
  code: doc?.code ?? "",
  receiveType: doc?.receiveType?.code ?? "",
  title: doc?.title ?? "",
  fromOrg: doc?.fromOrg ?? "",
  receiveTime: doc?.receiveTime?.slice(0, 16) ?? "",
  content: doc?.content ?? "",
  source: doc?.postDoc?.id ? { id: doc.postDoc.id, title: docTitle(doc.postDoc) } : undefined,
  files: itemsOf(doc?.files),
});

/** Registers what a project has received. */
export default function CreateReceiveDoc({ navigation, params }: ScreenProps<"CreateReceiveDoc">) {
  const { id } = params;
  const title = id ? "编辑收文" : "创建收文";
  useTitle(title);
  const { data, frame } = useLoad(async () => {
    // The types don't depend on the document, so both load together. The project has to wait,
    // because its id comes from the document.
    const [types, doc] = await Promise.all([
      rcvDocStore.getProjectRcvDocumentTypes(),
      id ? rcvDocStore.getProjectRcvDocument(id) : null,
    ]);
    // Keeps a deleted document from opening as an empty form under the title for editing.
    if (id && !doc) return null;
    // A new document has no project yet, so the scope is then read without an id.
    return { types, doc, project: await readProjectScope(doc?.project?.id) };
  });
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <ReceiveForm
          navigation={navigation}
          id={id}
          project={data.project}
          types={data.types}
          initial={fieldsOf(data.doc)}
        />
      ) : (
        <DeletedView text="该收文已删除" />
      )}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  /**
   * Set when editing. It chooses the message after saving and goes along to the store, which hands
   * send the id to edit.
   */
  id?: string;
  project: ProjectScope;
  types: readonly { code: string | null; name: string | null }[];
  initial: Fields;
}

function ReceiveForm({ navigation, id, project, types, initial }: Props) {
  const { projectId } = project;
  const [form, change] = useForm(navigation, initial);
  // Makes the props that tie an input to one field by its name, as in text("code"), and they are
  // spread into the input below.
  const text = textsOf(form, change);
  const store = useSendOnce<RcvDocInput>(({ sent }) => rcvDocStore.findSent(sent));

  // The source that is chosen now is passed along by its id, so the other screen can know it.
  const chooseSource = () =>
    navigation.navigate("SelectPostDocs", {
      projectId,
      value: form.source?.id,
      // The title is kept just for display; the input takes the id alone, as postDocId.
      confirm: (doc) => change({ source: { id: doc.id ?? "", title: docTitle(doc) } }),
    });
  const chooseSender = () =>
    navigation.navigate("SelectOrganization", {
      projectId,
      // Takes the first organization and replaces whatever was typed as the sender. With an empty
      // choice org is undefined and the field keeps its text.
      confirm: ([org]) => {
        if (org) change({ fromOrg: org.companyName ?? "" });
      },
    });

  const submit = async () => {
    // Each pair holds a condition that forbids sending and the message for it. Typed texts are
    // trimmed for the check, so blanks alone don't count, though they are sent as typed. Source
    // and files may be missing.
    const isComplete = passes([
      [!form.code.trim(), "请输入编号"],
      [!form.receiveType, "请选择类型"],
      [!form.title.trim(), "请输入主题"],
      [!form.fromOrg.trim(), "请选择发文单位"],
      [!form.receiveTime, "请选择收文时间"],
      [!form.content.trim(), "请输入内容描述"],
    ]);
    if (!isComplete) return;
    // Takes out the three values that need converting; code, receiveType, title, fromOrg and
    // content go into the input under their own names.
    const { source, files, receiveTime, ...fields } = form;
    // A time of up to 16 characters gets its seconds added, so "2024-05-06 07:08" is sent as
    // "2024-05-06 07:08:00". For a new document id is undefined.
    const document = {
      ...fields,
      id,
      projectId,
      receiveTime: receiveTime.length <= 16 ? `${receiveTime}:00` : receiveTime,
      receivePersonId: project.memberId,
      postDocId: source?.id,
      files: toFileInfo(files),
    };
    // With the id of a stored document it edits that one, otherwise it creates one. The id in
    // stored takes the place of the one in document.
    const send = (stored?: string): Promise<object> =>
      stored
        ? rcvDocStore.projectRcvDocumentEdit({ ...document, id: stored })
        : rcvDocStore.projectRcvDocumentCreate(document);
    // Without a result the form stays open with what was entered; the message and the way back
    // follow a success alone.
    if (!(await store(document, send, id))) return;
    showToast(id ? "已编辑" : "已发布");
    navigation.goBack();
  };

  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelProjectTitle name={project.name} />
      <PanelDivider />
      <PanelInput title="收文编号" required placeholder="请输入通知单编号" {...text("code")} />
      <PanelOption
        title="收文类型"
        pageTitle="选择收文类型"
        required
        options={types.map(({ code, name }) => ({ value: code ?? "", label: name ?? "" }))}
        value={form.receiveType}
        onChoose={(receiveType) => change({ receiveType })}
      />
      <PanelSelect title="发文来源" value={form.source?.title} onPress={chooseSource} />
      <PanelInput title="收文主题" required placeholder="请输入收文主题" {...text("title")} />
      <PanelInputSelect
        title="发文单位"
        required
        placeholder="请输入发文单位"
        {...text("fromOrg")}
        selectValue={chooseSender}
      />
      <PanelDatetime
        title="收文时间"
        required
        mode="datetime"
        value={form.receiveTime}
        onSelect={(time) => time && change({ receiveTime: time.slice(0, 16) })}
      />
      <PanelDivider />
      <PanelTextArea title="内容描述" required placeholder="请输入内容描述" {...text("content")} />
      <PanelDivider />
      <FileRows
        files={form.files}
        change={(next) => change((now) => ({ files: next(now.files) }))}
      />
    </FormPage>
  );
}
