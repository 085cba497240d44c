// packs BRAND FOLDER    writes what is shipped with the brand's client into the folder: media/default and the texts
#include "media/packs/contents.h"
#include "media/packs/Pack.h"

#include <iostream>

namespace fs = std::filesystem;

int main(int count, char** words) {
    if (count != 3 || !brandOf(words[1]).skins) {
        std::cerr << "packs BRAND FOLDER\n";
        return 2;
    }
    try {
        const fs::path media = fs::path(words[2]) / "media";
        for (const std::string& name : writeFolder(shippedMedia(brandOf(words[1])), "eng", media / "default"))
            std::cerr << "Nobody has drawn " << name << "\n";
        for (const auto& text : fs::directory_iterator(TEXTS)) {
            const fs::path name = text.path().filename();
            const fs::path folder = name.extension() == ".xml" ? media / "default" : media;
            fs::copy_file(text.path(), folder / name, fs::copy_options::overwrite_existing);
        }
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}
