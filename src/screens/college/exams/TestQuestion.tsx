/*
 * Runs an exam on screen: it opens a session, shows one question at a time and passes what is
 * written to the session, which hands it to `answerKeeper` for storing and sending. The exam ends
 * by the student's submitting or by the countdown running out. In the second case the sending may
 * outlast this screen. As an observer, the component redraws when the session's state or the
 * keeper's troubles change.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { CustomButtonBorder, CustomText } from "@/components/basic";
import { KeyboardScrollView } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { askFirst, useRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { showToast } from "@/platform/toast";
import { QuestionBar } from "../questions/QuestionBar";
import { QuestionView } from "../questions/QuestionView";
import { TopBar } from "../TopBar";
import answerKeeper from "./AnswerKeeper";
import { ExamCountdownHeader } from "./ExamCountdownHeader";
import { ExamSession } from "./ExamSession";

/** An exam while it is written: one question at a time, under its clock. */
const TestQuestion = observer(({ navigation, params }: ScreenProps<"TestQuestion">) => {
  const send = useRequest();
  // One session for the life of the screen: a new one at each render would lose the answers and
  // the position.
  const [exam] = useState(() => new ExamSession(params.id));
  // `open` resolves to true, not to the paper, so `state.data` merely tells that loading is done;
  // the content is read from `exam`.
  const { reload, ...state } = useLoad(() => exam.open());

  // Closes the answer card, too, should it be open.
  const leave = () => navigation.goBack();
  const handIn = async () => {
    // The question was still open when the time ran out: the exam is on its way already.
    if (exam.isOver) return;
    // What `send` returns decides: without a truthy result the screen stays, and the student can
    // go on writing and submit again.
    const isIn = await send(() => exam.handIn(), "提交中");
    if (!isIn) return;
    showToast("已提交");
    leave();
  };
  // An incomplete paper may be handed in too, but after a question.
  const submit = () => {
    Keyboard.dismiss();
    if (exam.isComplete) void handIn();
    else askFirst("试卷还未完成，确认提交吗？", () => void handIn(), "确定");
  };
  const timeover = () => {
    Keyboard.dismiss();
    // Sets `isOver` before anything is sent, so the questions give way at once. A failure lands in
    // the catch, while the keeper has already planned another try and holds the exam as due.
    exam.endTime().catch(dealSysError);
    const showScore = () => {
      // Without a signal it may still be here, and the next try be a while off.
      void answerKeeper.sendAll();
      leave();
    };
    Alert.alert("提示", "考试时间已结束", [{ text: "查看分数", onPress: showScore }]);
  };
  // The card gets the answers as they stand now, since `write` puts a new array in place of the
  // old one. `goToNumber` can be passed on bare because it is an arrow function and keeps its
  // `this`.
  const openCard = () =>
    navigation.navigate("ReplyCard", {
      questions: exam.answers,
      number: exam.question?.number ?? 0,
      pressItem: exam.goToNumber,
    });

  // Must come before the countdown is rendered: until the session is open `endsAt` is 0, so the
  // header would find no time left and hand in the exam after a second.
  if (!state.data) {
    return (
      <View style={styles.page}>
        <TopBar />
        <TimeLoadingForPage timeFirstLoad {...state} reload={reload} />
      </View>
    );
  }
  // Read while rendering, so the notice appears and goes as the keeper sets and clears it. The
  // text under the expired clock follows `isDue` in the same way, from "正在交卷" to "试卷已提交".
  const trouble = answerKeeper.troubles.get(exam.id);
  // Both come from the same index and change together. That index is also the scroll view's key
  // below, so moving on mounts a fresh one, and neither scroll position nor input state carries
  // over to the next question.
  const { question, answer } = exam;
  return (
    <View style={styles.page}>
      <ExamCountdownHeader endsAt={exam.endsAt} timeover={timeover} submit={submit} />
      {trouble ? <CustomText style={styles.trouble}>{trouble}</CustomText> : null}
      {!exam.isOver ? (
        <>
          <View style={styles.page}>
            {question?.question ? (
              <KeyboardScrollView key={exam.index}>
                <QuestionView
                  question={question.question}
                  value={answer?.result ?? ""}
                  onChange={(result) => exam.write(result)}
                />
              </KeyboardScrollView>
            ) : (
              <EmptyView text="试卷没有题目" />
            )}
          </View>
          <QuestionBar
            index={exam.index}
            count={exam.questions.length}
            onMove={(index) => exam.goTo(index)}
            openCard={openCard}
          />
        </>
      ) : (
        <View style={styles.over}>
          <CustomText style={styles.overTitle}>考试时间已结束</CustomText>
          <CustomText style={styles.overText}>
            {answerKeeper.isDue(exam.id) ? "正在交卷，答案不会丢失" : "试卷已提交"}
          </CustomText>
          <CustomButtonBorder text="返回" containerStyle={styles.back} onPress={leave} />
        </View>
      )}
    </View>
  );
});

export default TestQuestion;

/**
 * `page` serves the whole screen and also the area around the question, where its `flex: 1` keeps
 * the question bar at the bottom; a change to it affects both.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  trouble: {
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(7),
    fontSize: getPixel(13),
    color: colors.orange,
    backgroundColor: "#FFF7E8",
  },
  over: { flex: 1, alignItems: "center", paddingTop: getPixel(120), gap: getPixel(12) },
  overTitle: { fontSize: getPixel(18), fontWeight: "600", color: colors.title },
  overText: { fontSize: getPixel(15), color: colors.textSecond },
  back: { width: getPixel(160), marginTop: getPixel(20) },
});
