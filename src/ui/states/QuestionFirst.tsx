import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The second press of a double one comes within this time. */
const DOUBLE_PRESS_MS = 400;

type Props = {
  /** As long as there is one, it is all that shows. */
  question: ReactNode;
  children: ReactNode;
};

/** Who answers with a double press doesn't press what takes the question's place as well. */
export function QuestionFirst({ question, children }: Props) {
  const isAsked = Boolean(question);
  const [wasAsked, setWasAsked] = useState(isAsked);
  if (isAsked && !wasAsked) setWasAsked(true);
  if (isAsked) return question;
  return (
    <>
      {children}
      {wasAsked && <Shield />}
    </>
  );
}

/** In a browser a dialog would make it inert, and presses would go through it. */
const SHIELD = { dataSet: { shield: true } };

function Shield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View {...SHIELD} style={StyleSheet.absoluteFill} />;
}
