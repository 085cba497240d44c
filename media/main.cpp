// packs FOLDER     draws every picture of the compiled brand's catalogue into the folder
#include <filesystem>

#include "media/lobby/Catalogue.h"

int main(int count, char** words) {
    if (count != 2) return 2;
    for (const lobby::Entry& entry : lobby::catalogue()) {
        const std::filesystem::path file = std::filesystem::path(words[1]) / (entry.key + ".png");
        std::filesystem::create_directories(file.parent_path());
        art::half(entry.draw(entry.size)).png(file);
    }
}
