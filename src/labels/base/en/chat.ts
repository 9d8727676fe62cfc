/**
 * English texts for the chat, from the wait for an agent to the survey. Where wording depends on
 * the state, `content` is the general text and `stateSpecificContent` holds replacements by state
 * code; a state without an entry, such as IA in `privacyExplanation`, has only the general text.
 * The two markers there are the places for `privacyPolicy` and `termsOfUse`. In `sessionEnded`,
 * `%1` is the time and `%2` the other party. Labels such as "You, " end in a comma and a space
 * because the message itself follows them, so that trailing space matters.
 */
export const chatBot = {
  accessibilityLabels: {
    agentMessage: "Message from agent, ",
    agentRating: "Rate, ",
    agentTyping: "Agent is typing",
    disclaimer:
      "This chat may be shared with other representatives. The links to the privacy policy and the terms of use follow.",
    menuItem: "Send response, ",
    send: "Send your message",
    userMessage: "You, ",
    userSelection: "you selected, ",
  },
  agentsAreBusy: {
    content:
      "Thank you for choosing to chat with us. Your health plan representative will be with you shortly. If this is an emergency please call 911",
    stateSpecificContent: {
      DC: "Thank you for choosing to chat with us. Your Zelbrona DC representative will be with you shortly. If this is an emergency please call 911",
    },
  },
  chatUnavailable:
    "We’re sorry. We’re experiencing a technical problem and cannot connect you with an Zelbrona representative. Please visit the %1 for other ways to get help.",
  connecting: "Connecting...",
  departmentText: "You are now chatting with %1",
  endLiveChat: {
    body: "Would you like to end your session with %1?",
    title: "End live chat",
  },
  endSurvey: {
    body: "You have not finished completing the survey, would you like to end survey?",
    title: "Survey",
  },
  greeting: "Hello, my name is",
  helpType: {
    content: "What type of help will you need today?",
  },
  outsideTopicHours: "%1 is available %2",
  primaryButtonTitle: "Yes",
  privacyExplanation: {
    content:
      "This chat and its contents may be transferred to other Zelbrona representatives if needed. This may include transferring sensitive information discussed in this chat. %1 and %2",
    stateSpecificContent: {
      DC: "This chat and its contents may be transferred to other Zelbrona DC representatives if needed. This may include transferring sensitive information discussed in this chat. %1 and %2.",
    },
  },
  privacyPolicy: "Privacy Policy",
  secondaryButtonTitle: "No",
  sessionEnded: "Your live chat session has ended at %1 time. Thanks for speaking with %2",
  stoppedSearch: "Stopped searching at",
  stopSearching: {
    body: "Would you like us to stop searching for an Zelbrona representative?",
    title: "Stop searching",
  },
  stopSearchingDC: {
    body: "Would you like us to stop searching for a Zelbrona DC representative?",
    title: "Stop searching",
  },
  supportSection: "Support Section",
  termsOfUse: "Terms of Use",
  understandNeeds: {
    content:
      "Before we route you to an Zelbrona Community Care representative, we need to understand your needs better.",
    stateSpecificContent: {
      DC: "Before we route you to a Zelbrona DC representative, we need to understand your needs better.",
      IA: "Before we route you to a Zelbrona Iowa representative, we need to understand your needs better.",
      TX: "Before we route you to a Zelbrona Texas representative, we need to understand your needs better.",
      WA: "Before we route you to a Zelbrona Washington representative, we need to understand your needs better.",
    },
  },
  userMessagePlaceholder: "Type to chat with an agent",
  welcomeMemberTitle: "Hi, %1",
};

/**
 * The same sentence also stands in `chatBot.departmentText`. The two are separate strings, so a
 * new wording in one doesn't reach the other.
 */
export const liveChat = {
  agentInformation: "You are now chatting with %1",
};
