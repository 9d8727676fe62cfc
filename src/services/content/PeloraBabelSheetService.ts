import { GET_BABEL_SHEET } from "../../network/endpoints";
import { AbstractService } from "../AbstractService";

/** The notice of free language help, a PDF file. */
export class PeloraBabelSheetService extends AbstractService {
  async getContent(language: string) {
    return this.send(GET_BABEL_SHEET.applyParams([["fileName", `babelSheet_${language}.pdf`]]));
  }
}
