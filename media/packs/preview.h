// For whoever draws: some pictures of a game or a brand as files to look at, without making a pack.
#pragma once

#include <filesystem>
#include <string>
#include <vector>

struct Preview {
    std::string owner;  // a game's or a brand's id
    std::string language = "eng";
    // Names of pictures and clips, or parts of names. None: all pictures, and the middle frame of each clip.
    std::vector<std::string> words = {};

    // A PNG file for each, and "sheet.png" with all of them. Throws when there is nothing of that name.
    void drawInto(const std::filesystem::path& folder) const;
};
