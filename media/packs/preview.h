// Draws some pictures of a game or a brand into files to look at, without making a pack.
#pragma once

#include <filesystem>
#include <string>
#include <vector>

struct Preview {
    std::string owner;  // a game's or a brand's id
    std::string language = "eng";
    // Names of pictures and clips, or parts of such names. Empty: all pictures, and the middle frame of each clip.
    std::vector<std::string> words = {};

    // Writes a PNG file for each picture, and "sheet.png" with all of them. Throws if there are no pictures with these
    // names.
    void drawInto(const std::filesystem::path& folder) const;
};
