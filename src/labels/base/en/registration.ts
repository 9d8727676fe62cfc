/**
 * Carries the English text for sign-up, from eligibility lookup to the final review. navigator
 * encodes two step sequences: four steps run username, email, questions, then review or edit; the
 * 2FA keys count to five because accountRecoveryNumberRegistration takes step 3, moving questions
 * from "Step 3 of 4" to "Step 4 of 5". Adding a step means renumbering its whole sequence. Some
 * sentences are split around a link: bodyCopy ends in "Or " with a space, then editYourInformation
 * finishes it, and termsOfUse brings its own period. Validator keys ending in Accessible spell
 * symbols out for speech and must follow changes to their visible twins.
 */
export const registration = {
  accountRecovery: {
    primaryButtonTitle: "Continue",
  },
  editInformation: {
    accountRecoveryNumber: {
      typeLabel: "Account Recovery Number Type",
      textNumberLabel: "Account Recovery Text Number",
      voiceNumberLabel: "Account Recovery Voice Number",
    },
    buttonContainer: {
      primaryButtonTitle: "Save",
      secondaryButtonTitle: "Cancel",
    },
    subtitle: "Make your changes, then save.",
    title: "Edit your information",
    usernamePassword: {
      confirmPassword: "Confirm Password",
      password: "Password",
      username: "Username",
    },
  },
  eligibility: {
    buttonContainer: {
      primaryButtonTitle: "Find My Info",
      secondaryButtonTitle: "Cancel",
    },
    dateOfBirthInput: {
      accessibilityLabel: "Date of Birth MM/DD/ Y Y Y Y",
      errorMessage: "Please provide a valid date of birth",
      errorMessageEmpty: "Date of Birth is required",
      label: "Date of Birth (MM/DD/YYYY)",
    },
    dateOfBirthPicker: {
      accessibilityLabel: "Select your date of birth",
      invalidDateOfBirth: "Please provide a valid date of birth",
      placeholder: "mm/dd/yyyy",
      title: "Date of birth",
    },
    errorBanner: {
      couldntFindExactMatch:
        "Hmmm... We couldn't find an exact match. Check your insurance card to make sure the information below matches your card.",
      stillCouldntFindExactMatch:
        "We still couldn't find an exact match. You can try again or call Member Services at the number on the back of your ID Card.",
    },
    errors: {
      checkEligibilityFooterText: "Forgot Username or Password?",
    },
    findIdLink: {
      findMyMemberId: "Where can I find my Member ID?",
      idCard: {
        accessibilityLabel: "Sample Member ID Card with the Member ID in the right corner",
      },
      yourMemberIdIsLocated:
        "Your Member ID is located on the right corner of your Zelbrona Member ID Card and will be called either Subscriber # or ID Number.",
    },
    firstNameInput: {
      errorMessage: "Please provide a valid first name",
      label: "First Name",
    },
    lastNameInput: {
      errorMessage: "Please provide a valid last name",
      label: "Last Name",
    },
    memberIdInput: {
      errorMessage: "Please provide a valid Member ID",
      errorMessageEmpty: "Member ID is required",
      label: "Member ID",
    },
    memberIdInputWithInfoTooltip: {
      errorMessage: "Please provide a valid Member ID",
      label: "Member ID",
      tooltipContent: "Your Member ID is on the front of your Member ID Card.",
    },
    registrationButtonContainer: {
      primaryButtonTitle: "Next",
      textLinkText: "Cancel",
    },
    screenTitle: "Let's get started",
    subHeading: "Tell us a bit about yourself.",
    zipCodeInput: {
      errorMessage: "Please provide a valid zip code",
      label: "Zip Code",
    },
  },
  emailAddress: {
    buttonContainer: {
      primaryButtonTitle: "Continue",
      secondaryButtonTitle: "Cancel",
    },
    confirmEmailInput: {
      accessibilityLabel: "Confirm Email Address",
      errorMessage: "Email addresses do not match.",
      label: "Confirm Email Address",
    },
    emailInput: {
      accessibilityLabel: "Email Address",
      errorMessage: "Please provide a valid email address.",
      label: "Email Address",
    },
    screenTitle: "Email address",
    subHeading: "We'll use this email address to contact you about your account.",
  },
  navigator: {
    accountRecoveryNumberRegistration: "Step 3 of 5",
    addAccountRecoveryNumber: "Add an Account Recovery Number",
    editInformation: "Step 4 of 4",
    editInformation2FA: "Step 5 of 5",
    eligibility: "Register",
    emailAddress: "Step 2 of 4",
    emailAddress2FA: "Step 2 of 5",
    reviewInformation: "Step 4 of 4",
    reviewInformation2FA: "Step 5 of 5",
    securityCode: "Security Code",
    securityQuestions: "Step 3 of 4",
    securityQuestions2FA: "Step 4 of 5",
    twoFactorAuthentication: "Security Code",
    usernamePassword: "Step 1 of 4",
    usernamePassword2FA: "Step 1 of 5",
  },
  reviewInformation: {
    buttonGroup: {
      primaryButtonTitle: "Register",
      secondaryButtonTitle: "Cancel",
    },
    formLabels: {
      arnTextNumber: "ARN Text Number",
      arnVoiceNumber: "ARN Voice Number",
      emailAddress: "Email Address",
      password: "Password",
      question1: "Question 1",
      question2: "Question 2",
      username: "Username",
    },
    subHeading: {
      bodyCopy: "Please review to make sure the information below is correct. Or ",
      editYourInformation: "edit your information.",
    },
    successModal: {
      bodyCopy: "You're registered. Log in with your new username and password.",
      primaryButtonTitle: "Log In",
      title: "Success!",
    },
    userGreeting: "Account Information",
  },
  securityQuestions: {
    answer: {
      accessibilityLabel: "Answer",
      errorMessage: "Please provide a valid answer",
      fieldLabel: "Answer",
      validatorTitle: "Answer requirements",
    },
    primaryButtonTitle: "Continue",
    question: {
      dropDownLabel: "Security Question %1",
      placeholder: "Select Question",
      title: "Security Question",
    },
    questionTitle: "Question %1",
    screenTitle: "Keep your account safe",
    secondaryButtonTitle: "Cancel",
    subHeading: "Please select two security questions to help us identify you in the future.",
    subHeadingThree: "Please select three security questions to help us identify you in the future.",
    termsOfUse: {
      bodyCopy: "Continuing means you're OK with our %1",
      termsOfUse: "terms of use.",
    },
    validators: {
      doesNotContainSpecialCharacters: "Do not use any special character besides $ ! @ * ? |",
      doesNotMatchQuestion: "Cannot be the same as the security question",
      hasAtLeast4Characters: "Use 4 or more characters",
      isUnique: "All answers must be unique",
    },
  },
  usernamePassword: {
    buttonGroup: {
      primaryButtonTitle: "Continue",
      secondaryButtonTitle: "Cancel",
    },
    confirmedPassword: {
      errorMessage: "Those passwords don't match.",
      skippedErrorMessage: "Please confirm the new password",
    },
    password: {
      errorMessage: "This password does not meet the requirements. Please try another password.",
      validatorTitle: "Passwords are case sensitive",
    },
    passwordValidators: {
      containsNumberUppercaseLetterAndSpecialCharacter:
        "Use 1 number, 1 uppercase, 1 lowercase, and 1 special character $ ! . @",
      containsNumberUppercaseLetterAndSpecialCharacterAccessible:
        "Use 1 letter, 1 number, 1 uppercase and 1 special character dollar, exclamation mark, period mark or @",
      doesNotContainInvalidCharacters: "Do not use any special character other than $ ! . @",
      doesNotContainInvalidCharactersAccessible:
        "Do not use any special character other than dollar sign, exclamation mark, period mark, or @",
      doesNotContainThreeConsecutiveCharacters: "Do not consecutively repeat a character or number more than twice",
      doesNotContainThreeConsecutiveUsernameCharacters: "Don't use part of your username",
      doesNotContainWhiteSpaceCharacters: "Do not use spaces",
      hasAtLeastEightCharacters: "Do not use less than 8 characters",
    },
    subHeading: "Create a username and password.",
    userGreeting: "Hello %1",
    userInput: {
      errors: {
        usernameInvalid: "Please provide a valid username",
        usernameUnavailable: "Username is unavailable",
      },
      validatorTitle: "Username Requirements",
    },
    userInputsContainer: {
      confirmPassword: "Confirm Password",
      password: "Password",
      username: "Username",
    },
    usernameValidators: {
      doesNotHaveTwoLettersFollowedNyNumbers: "Do not have two letters followed by all numbers",
      doesNotStartOrEndWithPeriod: "Do not start or end with a period",
      doesNotStartWithNumber: "Do not start with a number",
      doesNotUseSpecialCharactersWithExceptions: "Do not use any special characters beside $ ! . @",
      doesNotUseSpecialCharactersWithExceptionsAccessible:
        "Do not use any special characters beside dollar sign, exclamation mark, period mark, or @",
      hasNoSpaces: "Do not use spaces",
    },
  },
};
