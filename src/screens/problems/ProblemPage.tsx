import { observer } from "mobx-react";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { EditorPage, FormScroll, passes } from "@/components/record";
import pStore from "@/components/record/PStore";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import { useSendOnce } from "@/components/record/useSendOnce";
import { AppError } from "@/core/config/ErrorCode";
import type { Navigation } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { projectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import { ProblemRows } from "./ProblemRows";
import problemStore, { type SentProblem } from "./ProblemStore";
import {
  draftRules,
  handedBack,
  type IssueParams,
  isHandedBack,
  openingProblem,
  type Problem,
  problemRules,
  sentProblem,
  storedProblem,
} from "./problemFields";
import type { ProblemRoute } from "./useProblemPickers";

interface Props {
  /** Under which name the page is open. */
  route: ProblemRoute;
  navigation: Navigation;
  params: IssueParams;
}

/**
 * The form of a problem. One that belongs to another record is handed back to it; any other is
 * stored here, at first as a draft if the user likes.
 */
export const ProblemPage = observer(({ route, navigation, params }: Props) => {
  const { id, draftsId, cb, isDangerous = false, heading } = params;
  const { requireImage = true, requireBuildOrg = false } = params;
  const member = useRef(projectScope()).current;
  const isPart = Boolean(params.problemItem || params.sourceType);
  const sourceType = params.sourceType || (params.problemItem ? "WorkSupervise" : "Inspect");
  const hasPoints = route === "IssueFormEdit";
  const use = { sourceType, isDangerous, requireImage, requireBuildOrg, hasPoints };
  const [problem, setProblem] = useState(() => openingProblem(params, member));
  const projectId = params.projectId || problem.projectId || member.projectId;
  const [isChanged, setChanged] = useState(false);
  useLeaveCheck(navigation, isChanged);
  const begun = useRef(isChanged);
  begun.current = isChanged;
  /** What the user does; what the page reads or proposes by itself is no change. */
  const change = (next: (now: Problem) => Partial<Problem>) => {
    setProblem((now) => ({ ...now, ...next(now) }));
    setChanged(true);
  };
  const storeProblem = useSendOnce<SentProblem>(({ sent }) => problemStore.findSent(sent), {
    kind: "problem",
  });
  const storeDraft = useSendOnce<SentProblem>(
    ({ sent }) => problemStore.findDrafts(sent, member.memberId),
    { kind: "problemDraft" },
  );
  const isBlank = !(isPart || id || draftsId || params.form || params.dangerousEngineer);

  const stored = id || draftsId;
  const {
    data: _,
    reload,
    ...state
  } = useLoad(async () => {
    if (!stored) return true;
    const record = await problemStore.getProjectProblemSheet(stored);
    if (!record) throw new AppError("该问题已被删除");
    // On a slow line the record may arrive twice, and the user has begun on the first.
    if (!begun.current) setProblem(storedProblem(record));
    return true;
  }, stored ?? "");

  const isNew = !id && params.problemIndex === undefined;
  useEffect(() => {
    navigation.setParams({ title: heading ?? (isNew ? "创建问题" : "编辑问题") });
  }, [navigation, heading, isNew]);
  useEffect(() => {
    pStore
      .needProjectInfo(projectId)
      .then(() => {
        const first = pStore.orgOptions[0];
        if (!isBlank || !first) return;
        setProblem((now) =>
          now.buildOrgId
            ? now
            : {
                ...now,
                buildOrgId: first.value,
                backupName: { ...now.backupName, buildOrgName: first.label },
              },
        );
      })
      .catch(dealSysError);
    pStore.needHiddenDangers(projectId).catch(dealSysError);
  }, [projectId, isBlank]);

  const submit = async () => {
    if (!passes(problemRules(problem, use))) return;
    if (isPart && isHandedBack(sourceType)) {
      cb?.(handedBack(problem), params.problemIndex);
      navigation.goBack();
      return;
    }
    const form = sentProblem(problem, projectId, sourceType);
    const send = (stored?: string) =>
      stored
        ? problemStore.projectProblemModify({ ...form, id: stored })
        : problemStore.projectProblemCreate({ ...form, id: problem.id });
    if ((await storeProblem(form, send, id)) === null) return;
    emit("refreshList");
    if (!id) emit("refreshDraftsNum");
    if (id || !isPart) cb?.();
    showToast(id ? "修改问题成功" : "创建问题成功");
    navigation.goBack();
  };
  const save = async () => {
    if (!passes(draftRules(problem))) return;
    const form = sentProblem(problem, projectId, sourceType);
    const send = (stored?: string) => problemStore.saveDraft({ ...form, id: stored });
    const draft = await storeDraft(form, send, problem.id);
    if (!draft) return;
    // A second "保存" changes the same draft.
    setProblem((now) => ({ ...now, id: draft }));
    setChanged(false);
    emit("refreshDraftsNum");
    emit("refreshList");
    showToast("保存成功");
  };

  const rows = (
    <ProblemRows
      problem={problem}
      set={(fields) => change(() => fields)}
      setPics={(next) => change((now) => ({ pics: next(now.pics ?? []) }))}
      use={use}
      projectId={projectId}
      route={route}
    />
  );
  if (isPart) {
    return (
      <EditorPage text="确定" onSubmit={submit}>
        {rows}
      </EditorPage>
    );
  }
  const page = (
    <>
      <FormScroll>{rows}</FormScroll>
      <FootButtons>
        {!id && <CustomButtonBorder text="保存" onPress={save} />}
        <CustomButton text="提交" onPress={submit} />
      </FootButtons>
    </>
  );
  return (
    <View style={styles.page}>
      {stored ? (
        <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
          {page}
        </TimeLoadingForPage>
      ) : (
        page
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
});
