// Files that list what a screen shows and plays. `diff -r` on the files of two runs shows what a change to the client
// has altered.
#pragma once

#include "tour/Recording.h"

#include <filesystem>
#include <string_view>

class Notes {
public:
    // All file names begin with `start`: START-MOMENT.txt and, with `mix`, START.ogg and START.txt.
    Notes(Stage& stage, std::filesystem::path start, bool mix)
        : stage(stage), start(std::move(start)), recording(stage, mix ? this->start.string() : "") {}

    std::filesystem::path file(std::string_view moment, std::string_view ending) const;

    // Writes down the visible texts and pictures, each with its place, and the sounds that have started since the last
    // moment.
    void take(std::string_view moment);

private:
    Stage& stage;
    const std::filesystem::path start;
    Recording recording;
};
