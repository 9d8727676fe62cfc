/*
 * Supplies the Spanish texts for the same error codes as the English list. getErrorCatalogue loads
 * this module only when it is asked for Languages.ES, and the records then pass through fileErrors
 * and findError as the English ones do. The links, phone numbers and the code list paymentFailures
 * are imported from the same modules as in the English file, so changing one of them there affects
 * both languages. Only the wording is kept here, which means that a change to the codes or
 * structure of one list has to be made in the other as well.
 */
import type { ErrorRecord } from "../../types";
import { helpLine, memberServices, planLinks } from "./contacts";
import { paymentFailures } from "./paymentFailures";

/**
 * Add, move or remove a record here and in englishErrors together, as the test compares the codes
 * in order. Links, hasFooter and the presence of the first two buttons must match too, while
 * labels are free. Markers must appear in rising order: "auth.401.00" has %1 before %2, as in
 * English, whatever the sentence around them. A message identical to the English one fails the
 * test, except for "emulation.500". This list needs its own "500" record, because a table filed
 * from it alone has no English text to fall back on.
 */
export const spanishErrors: readonly ErrorRecord[] = [
  {
    errorCode: "1",
    errorTitle: "No podemos conectarnos con nuestro servicio",
    errorMessage: "Revise su conexión a internet. Luego, vuelva a intentarlo.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "400",
    errorTitle: "",
    errorMessage:
      "No podemos completar su solicitud en este momento. Para recibir ayuda, comuníquese con Servicios para Miembros al número que está al reverso de su tarjeta de ID.",
  },
  {
    errorCode: "403?",
    errorTitle: "",
    errorMessage: "Su cuenta ha sido deshabilitada. Llame a Servicios para Miembros para recibir ayuda.",
  },
  {
    errorCode: "500",
    errorTitle: "Lo sentimos, parece que hay un problema",
    errorMessage: "Le pedimos algo de tiempo para solucionarlo. Luego, vuelva a intentarlo",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.00",
    errorTitle: "Incapaz de iniciar sesión",
    errorMessage:
      "Esta aplicación es solo para miembros de Medicaid de Zelbrona. No encontramos una cuenta de Zelbrona con ese nombre de usuario y esa contraseña. Para su protección, su cuenta se bloqueará después de seis intentos fallidos.\nEsta aplicación no admite %1 ni %2.",
    primaryButtonTitle: "OK",
    links: planLinks,
  },
  {
    errorCode: "auth.401.01",
    errorTitle: "Es posible que esta cuenta esté bloqueada o deshabilitada para su protección.",
    errorMessage:
      "Toque “¿Olvidó su nombre de usuario o contraseña?” para restablecer su contraseña y desbloquear su cuenta. Si su cuenta ha sido deshabilitada temporalmente, llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.403.01",
    errorTitle: "Es posible que esta cuenta esté bloqueada o deshabilitada para su protección.",
    errorMessage:
      "Toque “¿Olvidó su nombre de usuario o contraseña?” para restablecer su contraseña y desbloquear su cuenta. Si su cuenta ha sido deshabilitada temporalmente, llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.02",
    errorTitle: "Esta aplicación es para miembros de Medicaid de Zelbrona.",
    errorMessage:
      "Actualmente no tenemos una aplicación para el estado de su cobertura de Medicaid. Llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.03",
    errorTitle: "Esta aplicación es para miembros de Medicaid de Zelbrona.",
    errorMessage:
      "Actualmente no tenemos una aplicación para el estado de su cobertura de Medicaid. Llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.04",
    errorTitle: "",
    errorMessage:
      "No podemos iniciar su sesión en este momento. Llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
  },
  {
    errorCode: "auth.401.05",
    errorTitle: "",
    errorMessage: "Su contraseña es incorrecta. Con un intento incorrecto más, su cuenta se bloqueará.",
  },
  { errorCode: "auth.401.06", errorTitle: "", errorMessage: "El miembro tiene una contraseña temporal." },
  {
    errorCode: "auth.401.07",
    errorTitle: "",
    errorMessage: "Revise la información que escribió. No coincide con nuestros registros.",
  },
  {
    errorCode: "auth.401.08",
    errorTitle: "",
    errorMessage:
      "Esta cuenta pertenece a un miembro menor de 18 años. Hay un período de espera de 7 días antes de que se pueda usar.",
  },
  {
    errorCode: "auth.401.13",
    errorTitle: "Incapaz de iniciar sesión",
    errorMessage:
      "Esta aplicación es para miembros de Zelbrona con beneficios de Medicaid. Los miembros de Zelbrona con beneficios de Medicare pueden descargar la aplicación Pelora Health.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "auth.401.18",
    errorTitle: "Mmmm...",
    errorMessage: "Su respuesta no coincide con nuestros registros. Vuelva a intentarlo.",
  },
  {
    errorCode: "auth.password.check",
    errorTitle: "",
    errorMessage: "Esta contraseña no cumple los requisitos. Pruebe con otra contraseña.",
  },
  { errorCode: "auth.password.enter", errorTitle: "", errorMessage: "Escriba una contraseña." },
  {
    errorCode: "auth.password.guide",
    errorTitle: "",
    errorMessage: "Use de 8 a 20 caracteres. Las contraseñas distinguen entre mayúsculas y minúsculas.",
  },
  {
    errorCode: "auth.password.maxlength",
    errorTitle: "",
    errorMessage: "La contraseña no debe tener más de 20 caracteres.",
  },
  {
    errorCode: "auth.password.minlength",
    errorTitle: "",
    errorMessage: "La contraseña debe tener al menos 8 caracteres.",
  },
  { errorCode: "auth.username.check", errorTitle: "", errorMessage: "Escriba un nombre de usuario válido." },
  { errorCode: "auth.username.enter", errorTitle: "", errorMessage: "Escriba un nombre de usuario." },
  {
    errorCode: "caregiver.caregiverRegistered",
    errorTitle: "",
    errorMessage:
      "Usted se ha registrado como padre, madre o tutor legal de este miembro. Hay un período de espera de 7 días antes de que se pueda usar la cuenta.",
  },
  {
    errorCode: "caregiver.iAmTheMember",
    errorTitle: "",
    errorMessage:
      "Los miembros menores de 18 años no pueden registrarse por su cuenta. Pida a su padre, madre o tutor legal que se registre por usted.",
  },
  { errorCode: "caregiver.nonChecked", errorTitle: "", errorMessage: "Seleccione una de las opciones para continuar." },
  {
    errorCode: "caregiver.noneChecked",
    errorTitle: "",
    errorMessage: "Seleccione una de las opciones para continuar.",
  },
  {
    errorCode: "caregiver.noneOfTheAbove",
    errorTitle: "",
    errorMessage: "Solo el padre, la madre o el tutor legal puede registrarse por un miembro menor de 18 años.",
  },
  {
    errorCode: "caregiver.noSelected",
    errorTitle: "",
    errorMessage: "Debe ser el padre, la madre o el tutor legal de este miembro para continuar.",
  },
  {
    errorCode: "core.500",
    errorTitle: "",
    errorMessage: `Llame a nuestra línea de ayuda al ${helpLine} (TTY 711), de lunes a viernes, de 8 a.m. a 8 p.m., hora del Este.`,
  },
  {
    errorCode: "emulation.500",
    errorTitle: "Member Emulation",
    errorMessage: "This member is being emulated you can not alter any information.",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "fup.401.01",
    errorTitle: "No tenemos una cuenta con esas credenciales.",
    errorMessage: "Revise que haya escrito bien su información.",
  },
  {
    errorCode: "fup.401.03",
    errorTitle: "",
    errorMessage:
      "No podemos completar su solicitud en este momento. Para recibir ayuda, comuníquese con Servicios para Miembros al número que está al reverso de su tarjeta de ID.",
  },
  {
    errorCode: "fup.401.04",
    errorTitle: "Mmmm...",
    errorMessage: "Su respuesta no coincide con nuestros registros. Vuelva a intentarlo.",
  },
  {
    errorCode: "fup.401.05",
    errorTitle: "",
    errorMessage: "Su contraseña es incorrecta. Con un intento incorrecto más, su cuenta se bloqueará.",
  },
  {
    errorCode: "fup.401.07",
    errorTitle: "",
    errorMessage: "Revise la información que escribió. No coincide con nuestros registros.",
  },
  {
    errorCode: "fup.401.08",
    errorTitle: "",
    errorMessage:
      "No tenemos una cuenta registrada para este miembro, que es menor de 18 años.  Si usted es el padre, la madre o el tutor legal de este miembro, continúe con el registro.",
  },
  {
    errorCode: "fup.401.09",
    errorTitle: "No tenemos una cuenta registrada para este miembro.",
    errorMessage: "Continúe con el registro para configurar su cuenta.",
    primaryButtonTitle: "Registrarse",
    secondaryButtonTitle: "Ahora no",
  },
  {
    errorCode: "fup.403.01",
    errorTitle: "Cuenta deshabilitada",
    errorMessage:
      "Para su protección, su cuenta en línea ha sido deshabilitada temporalmente. Llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
    primaryButtonTitle: "Aceptar",
  },
  {
    errorCode: "fup.caregiver.register",
    errorTitle: "",
    errorMessage:
      "No tenemos una cuenta registrada para este miembro. Si usted es el padre, la madre o el tutor legal de este miembro, continúe con el registro.",
  },
  { errorCode: "fup.dob.check", errorTitle: "", errorMessage: "Escriba una fecha de nacimiento válida." },
  { errorCode: "fup.dob.enter", errorTitle: "", errorMessage: "Escriba su fecha de nacimiento." },
  { errorCode: "fup.id.check", errorTitle: "", errorMessage: "Escriba un ID de miembro válido." },
  { errorCode: "fup.id.enter", errorTitle: "", errorMessage: "Escriba su ID de miembro." },
  { errorCode: "fup.lastname.enter", errorTitle: "", errorMessage: "Escriba su apellido." },
  {
    errorCode: "fup.location.find",
    errorTitle: "",
    errorMessage: "Su ID de miembro está en su tarjeta de ID.",
  },
  {
    errorCode: "fup.noncaregiver.register",
    errorTitle: "",
    errorMessage: "No tenemos una cuenta registrada para este miembro. Continúe con el registro.",
  },
  {
    errorCode: "fup.password.check",
    errorTitle: "",
    errorMessage: "Esta contraseña no cumple los requisitos. Pruebe con otra contraseña.",
  },
  { errorCode: "fup.password.enter", errorTitle: "", errorMessage: "Escriba una contraseña." },
  {
    errorCode: "fup.password.guide",
    errorTitle: "",
    errorMessage: "Use de 8 a 20 caracteres. Las contraseñas distinguen entre mayúsculas y minúsculas.",
  },
  { errorCode: "fup.password.match", errorTitle: "", errorMessage: "Las contraseñas no coinciden." },
  {
    errorCode: "fup.password.maxlength",
    errorTitle: "",
    errorMessage: "La contraseña no debe tener más de 20 caracteres.",
  },
  {
    errorCode: "fup.password.minlength",
    errorTitle: "",
    errorMessage: "La contraseña debe tener al menos 8 caracteres.",
  },
  { errorCode: "fup.password.reenter", errorTitle: "", errorMessage: "Vuelva a escribir su contraseña." },
  { errorCode: "fup.question.answer", errorTitle: "", errorMessage: "Responda la pregunta de seguridad." },
  { errorCode: "fup.secquestion.answer", errorTitle: "", errorMessage: "Responda la pregunta de seguridad." },
  { errorCode: "fup.temp.check", errorTitle: "", errorMessage: "Escriba una contraseña temporal válida." },
  {
    errorCode: "fup.temp.lock",
    errorTitle: "",
    errorMessage: "Su contraseña temporal es incorrecta. Con un intento incorrecto más, su cuenta se bloqueará.",
  },
  {
    errorCode: "fup.temp.locked",
    errorTitle: "",
    errorMessage:
      "Su cuenta ha sido bloqueada. Llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
  },
  { errorCode: "fup.zip.check", errorTitle: "", errorMessage: "Escriba un código postal válido." },
  { errorCode: "fup.zip.enter", errorTitle: "", errorMessage: "Escriba su código postal." },
  {
    errorCode: "idcard.403.00",
    errorTitle: "Acceso denegado a la tarjeta de ID",
    errorMessage:
      "Su plan no permite el acceso a la tarjeta de ID digital. Comuníquese con Servicios para Miembros para recibir ayuda.",
  },
  {
    errorCode: "idcard.404.00",
    errorTitle: "No encontramos una tarjeta de ID para usted en nuestro sistema.",
    errorMessage: "Comuníquese con Servicios para Miembros para recibir ayuda.",
  },
  {
    errorCode: "idcard.500.05",
    errorTitle: "",
    errorMessage: "No podemos obtener su tarjeta de ID en este momento. Vuelva a intentarlo más tarde.",
  },
  {
    errorCode: "idcard.500.07",
    errorTitle: "",
    errorMessage: "No podemos obtener su tarjeta de ID en este momento. Vuelva a intentarlo más tarde.",
  },
  {
    errorCode: "order.alreadyReceived",
    errorTitle: "Ya hizo este pedido",
    errorMessage:
      "Recibimos su pedido anterior tal como lo envió, así que no enviamos este. Puede verlo en Estado del pedido. Para pedir algo más, primero quite esas recetas de su carrito.",
  },
  {
    errorCode: "order.unconfirmed",
    errorTitle: "No pudimos confirmar su pedido",
    errorMessage: "Es posible que nos haya llegado. Antes de volver a hacer el pedido, búsquelo en Estado del pedido.",
  },
  {
    errorCode: "payment.unanswered",
    errorTitle: "No pudimos confirmar su pago",
    errorMessage:
      "No recibimos respuesta, así que es posible que su pago se haya realizado. Antes de volver a pagar, revise su historial de pagos o llame al número de Servicios para Miembros de su tarjeta de ID.",
  },
  {
    errorCode: "pf.401.09",
    errorTitle: "",
    errorMessage: "El correo electrónico solo se puede actualizar una vez al día.",
  },
  {
    errorCode: "pmb.5",
    errorTitle: "",
    errorMessage: "Su banco rechazó este pago. Use otro método de pago o comuníquese con su banco.",
  },
  {
    errorCode: "pmb.14",
    errorTitle: "",
    errorMessage: "El número de la tarjeta de crédito o débito no es válido. Verifíquelo.",
  },
  {
    errorCode: "pmb.57",
    errorTitle: "",
    errorMessage: "Su banco no permite este pago con esta tarjeta. Use otro método de pago o comuníquese con su banco.",
  },
  {
    errorCode: paymentFailures,
    errorTitle: "",
    errorMessage:
      "No pudimos procesar su pago. Revise la información de pago y vuelva a intentarlo, o llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
  },
  { errorCode: "pmb.1004", errorTitle: "", errorMessage: "Los datos del pago no pueden tener más de 35 caracteres." },
  { errorCode: "pmb.1009", errorTitle: "", errorMessage: "El monto del pago debe ser mayor de $1.00." },
  {
    errorCode: "pmb.5065",
    errorTitle: "",
    errorMessage: "Un pago programado no puede ser para dentro de más de 30 días. Vuelva a escribir la fecha del pago.",
  },
  {
    errorCode: "pmb.other",
    errorTitle: "",
    errorMessage:
      "Lo sentimos, parece que hay un problema.\u00a0 Vuelva a intentarlo más tarde o llame a Servicios para Miembros.",
  },
  {
    errorCode: "pmb.pp",
    errorTitle: "",
    errorMessage: `Lo sentimos, parece que hay un problema.\u00a0 Vuelva a intentarlo más tarde o llame a Servicios para Miembros al ${memberServices[0]} (TTY 711) o al ${memberServices[1]} (TTY 711).`,
  },
  {
    errorCode: "pmb.problem1",
    errorTitle: "",
    errorMessage: "Hubo un problema con su pago. Vuelva a intentarlo más tarde.",
  },
  {
    errorCode: "pmb.problem2",
    errorTitle: "",
    errorMessage: "Hubo un problema con su método de pago. Revíselo o use otro.",
  },
  {
    errorCode: "prof.401.03",
    errorTitle: "",
    errorMessage: "Este número ya está registrado a nombre de un miembro. Escriba un número diferente.",
  },
  {
    errorCode: "prof.401.06",
    errorTitle: "No se puede cambiar la contraseña",
    errorMessage: "No podemos procesar su solicitud en este momento. Vuelva a intentarlo más tarde",
  },
  {
    errorCode: "prof.401.08",
    errorTitle: "No se puede cambiar la contraseña",
    errorMessage: "No podemos procesar su solicitud en este momento. Vuelva a intentarlo más tarde",
  },
  {
    errorCode: "prof.401.09",
    errorTitle: "",
    errorMessage: "El correo electrónico solo se puede actualizar una vez al día.",
  },
  {
    errorCode: "prov.results.none",
    errorTitle: "",
    errorMessage: "No encontramos ningún proveedor. Cambie su búsqueda y vuelva a intentarlo.",
  },
  { errorCode: ["reg.401.01", "egb.401.00"], errorTitle: "", errorMessage: "No se encontró ninguna cuenta" },
  {
    errorCode: "reg.401.02",
    errorTitle: "",
    errorMessage:
      "Según nuestros registros, usted ya no es elegible. Llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
  },
  {
    errorCode: "reg.401.03",
    errorTitle: "Lo sentimos, parece que hay un problema",
    errorMessage: "Le pedimos algo de tiempo para solucionarlo. Luego, vuelva a intentarlo",
    primaryButtonTitle: "OK",
  },
  { errorCode: "reg.401.04", errorTitle: "", errorMessage: "Miembro no autorizado" },
  {
    errorCode: ["reg.422.01", "egb.403.01"],
    errorTitle: "Se ha registrado",
    errorMessage: "Parece que ya se ha registrado. Inicie sesión.",
    hasFooter: true,
    primaryButtonTitle: "Inicie sesión.",
  },
  {
    errorCode: "reg.422.02",
    errorTitle: "",
    errorMessage:
      "Esta aplicación es solo para miembros de Medicaid de Zelbrona. Los miembros de Varnel con Medicaid en otros estados no pueden iniciar sesión aquí. Para su protección, su cuenta se bloqueará después de seis intentos fallidos.",
  },
  { errorCode: "reg.422.03", errorTitle: "", errorMessage: "Nombre de usuario no disponible" },
  {
    errorCode: "reg.502.00",
    errorTitle: "Lo sentimos, parece que hay un problema",
    errorMessage: "Le pedimos algo de tiempo para solucionarlo. Luego, vuelva a intentarlo",
    primaryButtonTitle: "OK",
  },
  {
    errorCode: "reg.answer.guide",
    errorTitle: "",
    errorMessage: "Use al menos 4 caracteres. Todas las respuestas deben ser diferentes.",
  },
  { errorCode: "reg.answer.minlength", errorTitle: "", errorMessage: "La respuesta debe tener al menos 4 caracteres." },
  { errorCode: "reg.dob.age", errorTitle: "", errorMessage: "No podemos registrar a menores de 18 años." },
  { errorCode: "reg.dob.check", errorTitle: "", errorMessage: "Escriba una fecha de nacimiento válida." },
  { errorCode: "reg.dob.enter", errorTitle: "", errorMessage: "Escriba su fecha de nacimiento." },
  { errorCode: "reg.email.check", errorTitle: "", errorMessage: "Escriba una dirección de correo electrónico válida." },
  { errorCode: "reg.email.enter", errorTitle: "", errorMessage: "Escriba su dirección de correo electrónico." },
  { errorCode: "reg.email.match", errorTitle: "", errorMessage: "Las direcciones de correo electrónico no coinciden." },
  { errorCode: "reg.id.enter", errorTitle: "", errorMessage: "Escriba su ID de miembro." },
  { errorCode: "reg.lastname.enter", errorTitle: "", errorMessage: "Escriba su apellido." },
  {
    errorCode: "reg.location.find",
    errorTitle: "",
    errorMessage: "Su ID de miembro está en su tarjeta de ID.",
  },
  { errorCode: "reg.password.enter", errorTitle: "", errorMessage: "Escriba una contraseña." },
  {
    errorCode: "reg.password.guide",
    errorTitle: "",
    errorMessage: "Use de 8 a 20 caracteres. Las contraseñas distinguen entre mayúsculas y minúsculas.",
  },
  { errorCode: "reg.password.match", errorTitle: "", errorMessage: "Las contraseñas no coinciden." },
  {
    errorCode: "reg.password.maxlength",
    errorTitle: "",
    errorMessage: "La contraseña no debe tener más de 20 caracteres.",
  },
  {
    errorCode: "reg.password.minlength",
    errorTitle: "",
    errorMessage: "La contraseña debe tener al menos 8 caracteres.",
  },
  { errorCode: "reg.password.reenter", errorTitle: "", errorMessage: "Vuelva a escribir su contraseña." },
  { errorCode: "reg.review.information", errorTitle: "", errorMessage: "Revise su información." },
  { errorCode: "reg.secquestion.answer", errorTitle: "", errorMessage: "Responda la pregunta de seguridad." },
  { errorCode: "reg.secquestion.select", errorTitle: "", errorMessage: "Seleccione una pregunta de seguridad." },
  { errorCode: "reg.username.enter", errorTitle: "", errorMessage: "Escriba un nombre de usuario." },
  { errorCode: "reg.username.guide", errorTitle: "", errorMessage: "Use de 6 a 19 caracteres, sin espacios." },
  {
    errorCode: "reg.username.minlength",
    errorTitle: "",
    errorMessage: "El nombre de usuario debe tener al menos 6 caracteres.",
  },
  { errorCode: "reg.zip.enter", errorTitle: "", errorMessage: "Escriba su código postal." },
  {
    errorCode: "sfvc.500.02",
    errorTitle: "No podemos actualizar su correo electrónico.",
    errorMessage: "El correo electrónico solo se puede actualizar una vez al día.",
  },
  { errorCode: "validateOtp.401.00", errorTitle: "", errorMessage: "" },
  {
    errorCode: "validateSecurityAnswer.401.00",
    errorTitle: "Mmmm...",
    errorMessage: "Su respuesta no coincide con nuestros registros. Vuelva a intentarlo.",
    primaryButtonTitle: "OK",
  },
];
