/*
 * Provides the Spanish texts for signing up: finding the member, choosing a user name and
 * password, email, recovery number, security questions and the final check. The navigator titles
 * number the steps for two flows, one of four steps and one of five, whose keys end in 2FA. The
 * five-step flow puts the recovery number in as step 3, so security questions move from "Paso 3 de
 * 4" to "Paso 4 de 5", and reviewing or editing from step 4 to step 5. Adding or dropping a step
 * means renumbering that whole set. The English import fixes the keys and is gone at run time.
 */
import type { registration as en } from "../en/registration";

export const registration: typeof en = {
  accountRecovery: {
    primaryButtonTitle: "Continuar",
  },
  editInformation: {
    accountRecoveryNumber: {
      typeLabel: "Tipo de número para recuperar la cuenta",
      textNumberLabel: "Número de texto para recuperar la cuenta",
      voiceNumberLabel: "Número de voz para recuperar la cuenta",
    },
    buttonContainer: {
      primaryButtonTitle: "Guardar",
      secondaryButtonTitle: "Cancelar",
    },
    subtitle: "Haga sus cambios y luego guárdelos.",
    title: "Edite su información",
    usernamePassword: {
      confirmPassword: "Confirme la contraseña",
      password: "Contraseña",
      username: "Nombre de usuario",
    },
  },
  eligibility: {
    buttonContainer: {
      primaryButtonTitle: "Buscar mi información",
      secondaryButtonTitle: "Cancelar",
    },
    dateOfBirthInput: {
      accessibilityLabel: "Fecha de nacimiento MM/DD/ A A A A",
      errorMessage: "Escriba una fecha de nacimiento válida",
      errorMessageEmpty: "La fecha de nacimiento es obligatoria",
      label: "Fecha de nacimiento (MM/DD/AAAA)",
    },
    dateOfBirthPicker: {
      accessibilityLabel: "Seleccione su fecha de nacimiento",
      invalidDateOfBirth: "Escriba una fecha de nacimiento válida",
      placeholder: "mm/dd/aaaa",
      title: "Fecha de nacimiento",
    },
    errorBanner: {
      couldntFindExactMatch:
        "No pudimos encontrar una coincidencia exacta. Revise su tarjeta del seguro y asegúrese de que la información de abajo sea igual a la de su tarjeta.",
      stillCouldntFindExactMatch:
        "Todavía no pudimos encontrar una coincidencia exacta. Puede volver a intentarlo o llamar a Servicios para Miembros al número que está al reverso de su tarjeta de ID.",
    },
    errors: {
      checkEligibilityFooterText: "¿Olvidó su nombre de usuario o contraseña?",
    },
    findIdLink: {
      findMyMemberId: "¿Dónde encuentro mi ID de miembro?",
      idCard: {
        accessibilityLabel: "Ejemplo de tarjeta de ID de miembro con el ID de miembro en la esquina derecha",
      },
      yourMemberIdIsLocated:
        "Su ID de miembro está en la esquina derecha de su tarjeta de ID de miembro de Zelbrona. Puede aparecer como Subscriber # o ID Number.",
    },
    firstNameInput: {
      errorMessage: "Escriba un nombre válido",
      label: "Nombre",
    },
    lastNameInput: {
      errorMessage: "Escriba un apellido válido",
      label: "Apellido",
    },
    memberIdInput: {
      errorMessage: "Escriba un ID de miembro válido",
      errorMessageEmpty: "El ID de miembro es obligatorio",
      label: "ID de miembro",
    },
    memberIdInputWithInfoTooltip: {
      errorMessage: "Escriba un ID de miembro válido",
      label: "ID de miembro",
      tooltipContent: "Su ID de miembro está en el frente de su tarjeta de ID de miembro.",
    },
    registrationButtonContainer: {
      primaryButtonTitle: "Siguiente",
      textLinkText: "Cancelar",
    },
    screenTitle: "Comencemos",
    subHeading: "Cuéntenos un poco sobre usted.",
    zipCodeInput: {
      errorMessage: "Escriba un código postal válido",
      label: "Código postal",
    },
  },
  emailAddress: {
    buttonContainer: {
      primaryButtonTitle: "Continuar",
      secondaryButtonTitle: "Cancelar",
    },
    confirmEmailInput: {
      accessibilityLabel: "Confirme la dirección de correo electrónico",
      errorMessage: "Las direcciones de correo electrónico no coinciden.",
      label: "Confirme la dirección de correo electrónico",
    },
    emailInput: {
      accessibilityLabel: "Dirección de correo electrónico",
      errorMessage: "Escriba una dirección de correo electrónico válida.",
      label: "Dirección de correo electrónico",
    },
    screenTitle: "Dirección de correo electrónico",
    subHeading: "Usaremos esta dirección de correo electrónico para comunicarnos con usted sobre su cuenta.",
  },
  navigator: {
    accountRecoveryNumberRegistration: "Paso 3 de 5",
    addAccountRecoveryNumber: "Agregar un número para recuperar la cuenta",
    editInformation: "Paso 4 de 4",
    editInformation2FA: "Paso 5 de 5",
    eligibility: "Registrarse",
    emailAddress: "Paso 2 de 4",
    emailAddress2FA: "Paso 2 de 5",
    reviewInformation: "Paso 4 de 4",
    reviewInformation2FA: "Paso 5 de 5",
    securityCode: "Código de seguridad",
    securityQuestions: "Paso 3 de 4",
    securityQuestions2FA: "Paso 4 de 5",
    twoFactorAuthentication: "Código de seguridad",
    usernamePassword: "Paso\u00a01 de\u00a04",
    usernamePassword2FA: "Paso\u00a01 de\u00a05",
  },
  reviewInformation: {
    buttonGroup: {
      primaryButtonTitle: "Registrarse",
      secondaryButtonTitle: "Cancelar",
    },
    formLabels: {
      arnTextNumber: "Número de texto para recuperar la cuenta",
      arnVoiceNumber: "Número de\u00a0voz para recuperar la cuenta",
      emailAddress: "Dirección de correo electrónico",
      password: "Contraseña",
      question1: "Pregunta 1",
      question2: "Pregunta 2",
      username: "Nombre de usuario",
    },
    subHeading: {
      bodyCopy: "Revise que la información de abajo sea correcta. O ",
      editYourInformation: "edite su información.",
    },
    successModal: {
      bodyCopy: "Ya se registró. Inicie sesión con su nuevo nombre de usuario y contraseña.",
      primaryButtonTitle: "Iniciar sesión",
      title: "¡Listo!",
    },
    userGreeting: "Información de la cuenta",
  },
  securityQuestions: {
    answer: {
      accessibilityLabel: "Respuesta",
      errorMessage: "Escriba una respuesta válida",
      fieldLabel: "Respuesta",
      validatorTitle: "Requisitos de la respuesta",
    },
    primaryButtonTitle: "Continuar",
    question: {
      dropDownLabel: "Pregunta de seguridad %1",
      placeholder: "Seleccione una pregunta",
      title: "Pregunta de seguridad",
    },
    questionTitle: "Pregunta %1",
    screenTitle: "Mantenga su cuenta segura",
    secondaryButtonTitle: "Cancelar",
    subHeading: "Seleccione dos preguntas de seguridad que nos ayuden a identificarle en el futuro.",
    subHeadingThree: "Seleccione tres preguntas de seguridad que nos ayuden a identificarle en el futuro.",
    termsOfUse: {
      bodyCopy: "Si continúa, significa que acepta nuestros %1",
      termsOfUse: "términos de uso.",
    },
    validators: {
      doesNotContainSpecialCharacters: "No use caracteres especiales, excepto $ ! @ * ? |",
      doesNotMatchQuestion: "No puede ser igual a la pregunta de seguridad",
      hasAtLeast4Characters: "Use 4\u00a0o\u00a0más\u00a0caracteres",
      isUnique: "Todas las respuestas deben ser diferentes",
    },
  },
  usernamePassword: {
    buttonGroup: {
      primaryButtonTitle: "Continuar",
      secondaryButtonTitle: "Cancelar",
    },
    confirmedPassword: {
      errorMessage: "Las contraseñas no coinciden.",
      skippedErrorMessage: "Confirme la nueva contraseña",
    },
    password: {
      errorMessage: "Esta contraseña no cumple los requisitos. Pruebe con otra contraseña.",
      validatorTitle: "Las contraseñas distinguen entre mayúsculas y minúsculas",
    },
    passwordValidators: {
      containsNumberUppercaseLetterAndSpecialCharacter:
        "Use 1 número, 1 mayúscula, 1 minúscula y 1 carácter especial $ ! . @",
      containsNumberUppercaseLetterAndSpecialCharacterAccessible:
        "Use 1 número, 1 mayúscula, 1 minúscula y 1 carácter especial: signo de dólar, signo de exclamación, punto o arroba",
      doesNotContainInvalidCharacters: "No use caracteres especiales, excepto $ ! . @",
      doesNotContainInvalidCharactersAccessible:
        "No use caracteres especiales, excepto signo de dólar, signo de exclamación, punto o arroba",
      doesNotContainThreeConsecutiveCharacters: "No repita un carácter o número más de dos veces seguidas",
      doesNotContainThreeConsecutiveUsernameCharacters: "No use parte de su nombre de usuario",
      doesNotContainWhiteSpaceCharacters: "No use espacios",
      hasAtLeastEightCharacters: "No use menos de 8\u00a0caracteres",
    },
    subHeading: "Cree un nombre de usuario y una contraseña.",
    userGreeting: "Hola, %1",
    userInput: {
      errors: {
        usernameInvalid: "Escriba un nombre de usuario válido",
        usernameUnavailable: "El nombre de usuario no está disponible",
      },
      validatorTitle: "Requisitos del nombre de usuario",
    },
    userInputsContainer: {
      confirmPassword: "Confirme la contraseña",
      password: "Contraseña",
      username: "Nombre de usuario",
    },
    usernameValidators: {
      doesNotHaveTwoLettersFollowedNyNumbers: "No use dos\u00a0letras seguidas solo de números",
      doesNotStartOrEndWithPeriod: "No empiece ni termine con un punto",
      doesNotStartWithNumber: "No empiece con un número",
      doesNotUseSpecialCharactersWithExceptions: "No use caracteres especiales, excepto $ ! . @",
      doesNotUseSpecialCharactersWithExceptionsAccessible:
        "No use caracteres especiales, excepto signo de dólar, signo de exclamación, punto o arroba",
      hasNoSpaces: "No use espacios",
    },
  },
};
