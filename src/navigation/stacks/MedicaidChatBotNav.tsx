/*
 * Builds the chat's stack, with the legal documents inside it.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { MedicaidTransparentHeader } from "../../ui/headers";
import { createStack } from "../tree/createNavigators";
import { MedicaidPrivacyPolicyNav } from "./MedicaidPrivacyPolicyNav";
import { MedicaidTermsOfUseNav } from "./MedicaidTermsOfUseNav";
import { help } from "./screens/help";

/**
 * The legal stacks have route names of their own here, so a move by name finds the copy within the
 * chat and not the one under AboutApp.
 */
export const MedicaidChatBotNav = (context: AppContextInterface) =>
  createStack({
    first: "ChatBot",
    routes: {
      ChatBot: help.ChatBot,
      PrivacyPolicyChatBot: MedicaidPrivacyPolicyNav(context),
      TermsOfUseChatBot: MedicaidTermsOfUseNav(context),
    },
    // All of the stack's own pages share this header, so no titles are given.
    header: (header) => <MedicaidTransparentHeader headerProps={header} />,
  });
