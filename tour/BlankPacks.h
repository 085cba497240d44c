// Media for tests in which nobody looks: all names that any screen asks for are there, each picture a single pixel.
#pragma once

#include <filesystem>

class BlankPacks {
public:
    explicit BlankPacks(std::filesystem::path folder);
    ~BlankPacks();

    const std::filesystem::path folder;  // of the application, with all texts
    const std::filesystem::path pack;    // for every screen of every brand
};
