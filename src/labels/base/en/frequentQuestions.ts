/**
 * Holds the English questions and answers for the help screen, each entry pairing a question with
 * an answer object. The visible "Q:  " and "A:  " prefixes have bare-letter versions for screen
 * readers. Sentences with links are split up: filling %1 and %2 gives "You can register here or go
 * to our full website."
 */
export const frequentQuestions = {
  headerSection: {
    header: "Frequent questions",
  },
  questions: {
    a: "A:  ",
    accessibilityA: "A",
    accessibilityQ: "Q",
    contactUsNumber: {
      answer: {
        content: "Call Member Services at %1 (TTY 711). We’re happy to help answer any questions.",
      },
      question: "Who do I call if I have questions?",
    },
    getUsernamePassword: {
      answer: {
        content: "You can %1 or go to our %2",
        goToWebsite: "full website.",
        register: "register here",
      },
      question: "How do I get a username and password?",
    },
    q: "Q:  ",
    wheresMyDoctor: {
      answer: {
        content: "Log in and go to Find Care. There you can see your doctor or look for a new one.",
      },
      question: "Where can I find my doctor?",
    },
    useUsernamePassword: {
      answer: {
        content: "Yes. Use the same username and password for this app and our website.",
      },
      question: "Can I use my website username and password here?",
    },
  },
};
