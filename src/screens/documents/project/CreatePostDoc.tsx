/*
 * Creates a project's outgoing document, edits it, or submits it again after a rejection. The
 * screen loads the document, its project and the project's types, turns them into starting fields
 * and mounts PostDocForm once they are there. The form keeps the fields, and the chosen type
 * decides which additional texts are shown and sent. On submit the fields are checked, put into
 * the input's shape and sent through useSendOnce, and goOn then picks the next screen from the
 * saved status.
 */
import { useTitle } from "@/components/chrome";
import {
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelOption,
  PanelProjectTitle,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { FileRows, toFileInfo } from "@/components/media";
import { FormPage, passes } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { generateName } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import postDocStore, { type PostDoc, type PostDocInput, type PostDocType } from "./PostDocStore";
import { type Fields, fieldsOfDoc, fieldsOfStart, textsOf } from "./postDocFields";
import { RelatedRows } from "./RelatedRows";

/** Writes what a project sends to others, or corrects it. */
export default function CreatePostDoc({ navigation, params }: ScreenProps<"CreatePostDoc">) {
  const { id, type, form } = params;
  const title = id ? "编辑发文" : "创建发文";
  useTitle(title);
  const { data, frame } = useLoad(async () => {
    // The document has to come first, because the project whose types are needed is taken from it.
    const doc = id ? await postDocStore.getProjectPostDocument(id) : null;
    // An id without a document ends in DeletedView; without this line the form would open as if
    // for a new document.
    if (id && !doc) return null;
    // The document's own project wins over the one in the given form, then the route's, and the
    // current project of the app is the last resort.
    const projectId = doc?.project?.id ?? form?.projectId ?? params.projectId ?? appStore.projectId;
    const [project, types] = await Promise.all([
      postDocStore.getProject(projectId),
      postDocStore.getProjectPostDocumentTypeList(projectId),
    ]);
    // A stored document fills the fields itself, and the form passed by the route counts just for
    // a new one.
    const fields = doc ? fieldsOfDoc(doc) : fieldsOfStart(form);
    return { doc, projectId, project, types, fields };
  });
  return (
    <TimeLoadingForPage {...frame}>
      {data ? (
        <PostDocForm
          navigation={navigation}
          doc={data.doc}
          isAgain={type === "reCommit"}
          projectId={data.projectId}
          projectName={data.project?.name ?? undefined}
          memberId={data.project?.myMember?.id ?? ""}
          types={data.types}
          initial={data.fields}
        />
      ) : (
        <DeletedView text="该发文已删除" />
      )}
    </TimeLoadingForPage>
  );
}

/**
 * Both fields are optional so that a loaded document, a server answer and the object made up in
 * send all fit.
 */
interface Saved {
  id?: string | null;
  status?: string | null;
}

interface Props {
  navigation: Navigation;
  /** None for a new one. */
  doc: PostDoc | null;
  /** It was rejected, and is submitted again. */
  isAgain: boolean;
  projectId: string;
  projectName?: string;
  /**
   * Sent as the submitter when the document has none yet.
   */
  memberId: string;
  types: readonly PostDocType[];
  /**
   * The starting values, also kept as the reference by which submit sees that nothing was changed.
   */
  initial: Fields;
}

/**
 * What stays in props is projectName and memberId.
 */
function PostDocForm({ navigation, doc, isAgain, projectId, types, initial, ...props }: Props) {
  const id = doc?.id ?? undefined;
  const [form, change] = useForm(navigation, initial);
  const store = useSendOnce<PostDocInput>(({ sent }) => postDocStore.findSent(sent));
  // Looked up on each render from postTypeId, so the text areas and the values sent always follow
  // the same type.
  const type = types.find((known) => known.id === form.postTypeId);
  const properties = itemsOf(type?.extPropList);

  /** The number and the texts belong to the type. */
  const chooseType = (postTypeId: string) => {
    // Choosing the same type again must not overwrite the number and the texts that were already
    // typed.
    if (postTypeId === form.postTypeId) return;
    const chosen = types.find((known) => known.id === postTypeId);
    const texts = itemsOf(chosen?.extPropList).map((property) => ({
      extId: property.id,
      value: property.defaultValue,
    }));
    // The three change together, so no text of the former type remains. A type without docAutoCode
    // leaves the number empty, and submit then asks for one.
    change({ postTypeId, code: chosen?.docAutoCode ?? "", texts: textsOf(texts) });
  };
  const chooseReceivers = () =>
    navigation.navigate("SelectOrganization", {
      projectId,
      mode: "mul",
      orgNames: form.toOrgs,
      // The receivers are kept as company names, not ids. An empty choice leaves the former ones
      // in place, shows the hint and answers false.
      confirm: (orgs) => {
        if (orgs.length > 0) {
          return change({ toOrgs: orgs.map(({ companyName }) => companyName ?? "") });
        }
        showToast("请选择发文对象");
        return false;
      },
    });

  /** Where the document is committed and approved. */
  const goOn = (saved: Saved) => {
    // Goes back after a new submission, for a document that has passed, and when there is no id to
    // open. Otherwise the file screen replaces the form, so going back from there doesn't return
    // to it.
    if (isAgain || saved.status === "Passed" || !saved.id) navigation.goBack();
    else navigation.replace("PostDocFile", { id: saved.id });
  };
  // The untouched form is known by identity: form is still the very object in initial. In that
  // case nothing is checked or sent, and the loaded document goes straight to goOn.
  const submit = async () => {
    // Storing it again might cost the text that somebody has written into its file.
    if (doc && !isAgain && form === initial) return goOn(doc);
    const isComplete = passes([
      [!form.code.trim(), "请输入编号"],
      [!form.postTypeId, "请选择类型"],
      [!form.postTime, "请选择发文时间"],
      [form.toOrgs.length === 0, "请选择发文对象"],
    ]);
    if (!isComplete) return;
    const { postTypeId, code, postTime, toOrgs, texts, files, related } = form;
    // The picker's time ends at the minute, so "2024-05-06 07:08" with its 16 characters gets
    // ":00", while a longer one stays as it is. For the additional texts, one value goes out per
    // property of the current type, empty where nothing was typed.
    const document = {
      id,
      projectId,
      postTypeId,
      code,
      postTime: postTime.length <= 16 ? `${postTime}:00` : postTime,
      toOrgs: [...toOrgs],
      extPropValues: properties.map((property) => ({
        extId: property.id,
        value: texts[property.id ?? ""] ?? "",
      })),
      relateList: related.map(({ relateId, isPost }) => ({ relateId, isPost })),
      files: toFileInfo(files),
      // Whoever corrects a document doesn't become the one who submitted it.
      submitterId: doc?.submitter?.id ?? props.memberId,
    };
    // Given the id of a stored document it edits that one, and without it a new one is created. A
    // document that is to be submitted again takes the other way first, if it is still rejected.
    const send = async (stored?: string): Promise<Saved> => {
      // The status is read anew at each sending, since the one loaded with the form may be out of
      // date by now, for instance after a first try whose answer got lost.
      const now = isAgain && id ? await postDocStore.getProjectPostDocument(id) : null;
      // Where only its answer was lost, it is with its auditor already, and is changed there.
      if (now?.status === "Rejected") {
        await postDocStore.projectPostDocumentReCommit(document);
        // This status is set here and not taken from an answer.
        return { id, status: "WaitAudit" };
      }
      const answer = stored
        ? await postDocStore.projectPostDocumentEdit({ ...document, id: stored })
        : await postDocStore.projectPostDocumentCreate(document);
      // A null answer becomes an empty object, which still counts as saved below; having no id, it
      // makes goOn go back.
      return answer ?? {};
    };
    const saved = await store.ask(document, send, id);
    // Without a result the form stays open with its contents, and no success is shown.
    if (!saved) return;
    showToast(isAgain ? "已重新提交" : id ? "已修改" : "已提交");
    goOn(saved);
  };

  return (
    <FormPage btnText="提交" onSubmit={submit}>
      <PanelProjectTitle name={props.projectName} />
      <PanelDivider />
      <PanelOption
        title="发文类型"
        pageTitle="选择发文类型"
        required
        options={types.map(({ id, name }) => ({ value: id ?? "", label: name ?? "" }))}
        value={form.postTypeId}
        onChoose={chooseType}
      />
      <PanelInput
        title="发文编号"
        required
        placeholder="请输入通知单编号"
        value={form.code}
        onChangeText={(code) => change({ code })}
      />
      <PanelDatetime
        title="发文时间"
        required
        mode="datetime"
        value={form.postTime}
        onSelect={(time) => time && change({ postTime: time.slice(0, 16) })}
      />
      <PanelSelect
        title="发文对象"
        required
        value={generateName(form.toOrgs, 2)}
        onPress={chooseReceivers}
      />
      <PanelDivider />
      {properties.map(({ id: key, name }) => (
        <PanelTextArea
          key={key}
          title={name ?? ""}
          placeholder="请编辑"
          value={form.texts[key ?? ""]}
          onChangeText={(text) => change((now) => ({ texts: { ...now.texts, [key ?? ""]: text } }))}
        />
      ))}
      {properties.length > 0 && <PanelDivider />}
      <FileRows
        files={form.files}
        change={(next) => change((now) => ({ files: next(now.files) }))}
      />
      <PanelDivider />
      <RelatedRows
        navigation={navigation}
        projectId={projectId}
        related={form.related}
        change={(related) => change({ related })}
      />
    </FormPage>
  );
}
