// Writes the message attachment of the sample data, a letter as an office document: `node scripts/sample-attachment.mjs`.
import { writeFileSync } from "node:fs";
import { crc32 } from "node:zlib";

/**
 * Relative to the working directory, so the script has to run from the root of the project.
 */
const FILE = "src/mocks/answers/fixtures/attachment.ts";

/** Lines that begin with "# " are headings. */
const letter = `
# Zelbrona Member Services
P.O. Box 1164, Cedar Falls, IA 50613
Dear Marisol Whitaker,
Thank you for your question about your benefits. You asked what your plan pays for, and what you pay yourself. Here is a short summary.
# Visits to your doctor
Your plan pays for visits to your primary care provider, for yearly check-ups and for the vaccines your doctor recommends. You pay nothing.
# Specialists
Your plan pays for specialists in our network. Ask your primary care provider for a referral first, so that both doctors know about your care.
# Medicines
Your plan pays for the medicines on our drug list. Medicines you take every day can be sent to your home at no extra cost.
# Eye care
Your plan pays for one eye exam a year, and for one pair of glasses every two years.
# Dental care
Your plan pays for two cleanings a year, for X-rays and for fillings. Call us before larger treatments, and we tell you what is covered.
# Emergency care
Your plan pays for emergency care in any hospital in the United States. You do not have to ask us first.
# What to do next
Show your ID card at each visit. If you get a bill for care that is listed here, do not pay it: call us, and we talk to the provider for you.
Do you have more questions? Write to us in the app, or call 833-555-0129 (TTY 711). An interpreter can join the call for free.
Kind regards,
Desmond Okafor
# Servicios para Miembros de Zelbrona
Estimada Marisol Whitaker:
Gracias por su pregunta sobre sus beneficios. Usted preguntó qué paga su plan y qué paga usted. Este es un breve resumen.
# Visitas a su médico
Su plan paga las visitas a su proveedor de atención primaria, los chequeos anuales y las vacunas que recomienda su médico. Usted no paga nada.
# Especialistas
Su plan paga a los especialistas de nuestra red. Pida primero una referencia a su proveedor de atención primaria, para que ambos médicos conozcan su atención.
# Medicamentos
Su plan paga los medicamentos de nuestra lista. Los que toma todos los días pueden llegar a su casa sin costo adicional.
# Cuidado de la vista
Su plan paga un examen de la vista al año y un par de anteojos cada dos años.
# Cuidado dental
Su plan paga dos limpiezas al año, radiografías y empastes. Llámenos antes de un tratamiento mayor y le diremos qué está cubierto.
# Atención de emergencia
Su plan paga la atención de emergencia en cualquier hospital de los Estados Unidos. No tiene que preguntarnos primero.
# Qué hacer ahora
Muestre su tarjeta de identificación en cada visita. Si recibe una factura por la atención que aparece aquí, no la pague: llámenos y hablaremos con el proveedor por usted.
¿Tiene más preguntas? Escríbanos en la aplicación o llame al 833-555-0129 (TTY 711). Un intérprete puede unirse a la llamada gratis.
Atentamente,
Desmond Okafor
`;

const xml = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const openXml = "http://schemas.openxmlformats.org";
const mainPart = "application/vnd.openxmlformats-officedocument.wordprocessingml.document.main+xml";
/**
 * The text goes into the XML as it is, so the letter must not contain "&" or "<". `space` becomes
 * an attribute of the paragraph, and `weight` an element beside the font.
 */
const paragraph = (text, space, weight = "") =>
  `<w:p><w:pPr><w:spacing ${space}/></w:pPr><w:r><w:rPr><w:rFonts w:ascii="Arial" w:hAnsi="Arial"/>${weight}</w:rPr><w:t>${text}</w:t></w:r></w:p>`;
/**
 * `trim` drops the line breaks at both ends of the template, which would otherwise become empty
 * paragraphs. The mark "# " is cut off and turned into bold type. Spacing counts in twentieths of
 * a point: 240 before a heading is 12 points, 160 after other lines is 8.
 */
const paragraphs = letter
  .trim()
  .split("\n")
  .map((line) =>
    line.startsWith("# ") ? paragraph(line.slice(2), 'w:before="240"', "<w:b/>") : paragraph(line, 'w:after="160"'),
  )
  .join("");
/**
 * The least that makes a document: the types of the parts, the relationship that leads to the main
 * part, and that part. The path word/document.xml stands in all three places and must stay the
 * same. The keys become the file names in the package, in this order.
 */
const files = {
  "[Content_Types].xml": `${xml}<Types xmlns="${openXml}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/word/document.xml" ContentType="${mainPart}"/></Types>`,
  "_rels/.rels": `${xml}<Relationships xmlns="${openXml}/package/2006/relationships"><Relationship Id="rId1" Type="${openXml}/officeDocument/2006/relationships/officeDocument" Target="word/document.xml"/></Relationships>`,
  "word/document.xml": `${xml}<w:document xmlns:w="${openXml}/wordprocessingml/2006/main"><w:body>${paragraphs}</w:body></w:document>`,
};

/** Little-endian numbers, each given as [bytes, value]. */
const numbers = (...fields) =>
  Buffer.concat(
    fields.map(([bytes, value]) => {
      const field = Buffer.alloc(bytes);
      // Throws if the value does not fit the bytes, so a number is never cut short silently. [2,
      // 33] gives the bytes 21 00.
      field.writeUIntLE(value, 0, bytes);
      return field;
    }),
  );

/** A zip package of uncompressed files, all dated 1 January 1980. */
function zip(entries) {
  // A zip file holds first all files with their own headers, then a directory that repeats the
  // headers and tells where each file starts. Both lists grow in the same loop.
  const contents = [];
  const directory = [];
  let offset = 0;
  for (const [name, text] of Object.entries(entries)) {
    // Sizes and checksum count bytes, not characters: an accented letter of the Spanish half takes
    // two bytes in UTF-8.
    const data = Buffer.from(text);
    // The 26 bytes that both headers have in common: version, flags, method 0 for uncompressed,
    // time, date, checksum, the size twice, and the lengths of name and extra field. The date
    // packs year, month and day as 0 * 512 + 1 * 32 + 1 = 33. `name.length` counts characters, so
    // file names must be plain ASCII.
    const shared = numbers(
      [2, 20],
      [2, 0],
      [2, 0],
      [2, 0],
      [2, 33],
      [4, crc32(data)],
      [4, data.length],
      [4, data.length],
      [2, name.length],
      [2, 0],
    );
    const file = Buffer.concat([Buffer.from("PK\x03\x04"), shared, Buffer.from(name), data]);
    // The fields that only the directory has. The last is the start of this file, so it must be
    // read before `offset` moves on.
    const place = numbers([2, 0], [2, 0], [2, 0], [4, 0], [4, offset]);
    directory.push(Buffer.from("PK\x01\x02"), numbers([2, 20]), shared, place, Buffer.from(name));
    contents.push(file);
    // The first header takes 4 + 26 bytes and its name 19, so the second file starts at 49 plus
    // the length of the first text.
    offset += file.length;
  }
  const index = Buffer.concat(directory);
  const count = Object.keys(entries).length;
  // The record by which readers find the directory: the count twice, for this disk and in total,
  // then the directory's size and start. After the loop `offset` is the length of all files
  // together, which is just where the directory begins.
  const end = numbers([2, 0], [2, 0], [2, count], [2, count], [4, index.length], [4, offset], [2, 0]);
  return Buffer.concat([...contents, index, Buffer.from("PK\x05\x06"), end]);
}

// Base64 has no quotes or backslashes, so it can stand in the string as it is. With the fixed date
// in the package, the same letter gives the same text.
writeFileSync(
  FILE,
  `/** Made by scripts/sample-attachment.mjs: an office document as base64 text. */
export const attachment =
  "${zip(files).toString("base64")}";
`,
);
