/*
 * Lays out one item: an introduction if the model has one, the item's text as heading, and an
 * input for each question that `getQuestions` finds in it.
 */
import { View } from "react-native";
import { H1, H5 } from "../../../../../components";
import { useStyles } from "../../../../core/hooks";
import { useViewModel } from "../../../../core/useViewModel";
import type { QuestionnaireItem } from "../../../../model/clinical/questionnaires";
import { getQuestions } from "../../../../view-models/clinical/questionnaires/items";
import { QuestionInput } from "../inputs/QuestionInput";

/** A question with its input, or a group with its questions. */
export function Question({ item }: { item: QuestionnaireItem }) {
  const [, { displayNote }] = useViewModel("questionDetail");
  const styles = useStyles().digitalQuestionnaire;
  // A question outside a group is the item itself, and the heading already shows its text; the
  // comparison by identity spares it a second title. Questions of a group each get their own.
  return (
    <>
      {displayNote.introText ? <H5 style={styles.displayNote}>{displayNote.introText}</H5> : null}
      <H1 maxFontSizeMultiplier={1.5} styleOverrides={{ h1: styles.questionHeader }} testID={item.text}>
        {item.text}
      </H1>
      {getQuestions(item).map((question) => (
        <View key={question.linkId} style={styles.question}>
          {question !== item && <H5 style={styles.questionTitle}>{question.text}</H5>}
          <QuestionInput item={item} question={question} />
        </View>
      ))}
    </>
  );
}
