/*
 * Lets the user switch on quality check points, say of each whether it passed, and hand the result
 * back with the header button. The finder loads and lists the points, while this screen keeps the
 * kind, the category and the marks and draws each row. On confirming, the points that are on go to
 * `jump` if the route has one and otherwise to `cb`, and then the screen closes.
 */
import { useState } from "react";
import { View } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelCaption, PanelRadio, yesOrNo } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";
import { firstKind, QualityPointFinder } from "./QualityPointFinder";

interface Mark {
  name: string;
  isOn: boolean;
  /** Kept while the point is off, for when it is put on again. */
  isPass: boolean;
}

/** Says of quality check points whether they passed. */
export default function QualityCheck({
  navigation,
  params,
}: ScreenProps<"quailtyCheck" | "quailtyCheckAdd">) {
  const [type, setType] = useState(firstKind);
  const [category, setCategory] = useState("");
  // Holds only points that were touched, by id. The name is kept along with each, so a mark
  // outlasts a search that takes its point off the list.
  const [marks, setMarks] = useState<Readonly<Record<string, Mark>>>({});
  useHeaderAction(navigation, "确定", () => {
    const point = Object.values(marks)
      .filter(({ isOn }) => isOn)
      .map(({ name, isPass }) => ({ name, isPass }));
    const { jump, itemForm = {}, cb } = params;
    if (jump) {
      // One kind can be put on every point because a change of kind clears the marks.
      const qualityCheckPoint = point.map((one) => ({ ...one, type }));
      // A category picked here wins over the operation that came with the form.
      jump({ ...itemForm, qualityCheckPoint, operation: category || itemForm.operation || "" });
    } else cb?.({ type, point });
    navigation.goBack();
  });
  return (
    <QualityPointFinder
      kind={type}
      engineerName={params.operation}
      // What is handed back is of one kind and one category.
      onCategory={(name) => {
        setCategory(name);
        setMarks({});
      }}
      onKind={(kind) => {
        setType(kind);
        setMarks({});
      }}
    >
      {({ id, name }) => {
        const key = id ?? "";
        // An untouched point is off but counts as passed, so switching it on is enough to report a
        // pass.
        const mark = marks[key] ?? { name: name ?? "", isOn: false, isPass: true };
        const change = (fields: Partial<Mark>) =>
          setMarks((now) => ({ ...now, [key]: { ...mark, ...fields } }));
        return (
          <View key={key}>
            <PanelCaption
              title={mark.name}
              unBold
              switch
              value={mark.isOn}
              onValueChange={(isOn) => change({ isOn })}
              onTitlePress={() => navigation.navigate("CheckCriteria", { id })}
            />
            {mark.isOn && (
              <PanelRadio
                radioOptions={yesOrNo}
                value={mark.isPass}
                change={(isPass) => change({ isPass })}
              />
            )}
          </View>
        );
      }}
    </QualityPointFinder>
  );
}
