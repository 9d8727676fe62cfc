// Installs the packages for commands that use one directly.
import { installPackages } from "./support/install.mjs";

await installPackages();
