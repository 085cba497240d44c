// Writes down what a screen shows and plays, so that `diff -r` tells what a change to the client has altered.
#pragma once

#include "tour/Recording.h"

#include <filesystem>
#include <string_view>

class Notes {
public:
    // For files whose names begin with `start`: SCREEN-MOMENT.txt, and with `mix` SCREEN.ogg and SCREEN.txt.
    Notes(Stage& stage, std::filesystem::path start, bool mix)
        : stage(stage), start(std::move(start)), recording(stage, mix ? this->start.string() : "") {}

    std::filesystem::path file(std::string_view moment, std::string_view ending) const;

    // The texts that are seen and the pictures that are drawn, each with its place; the sounds since the last moment.
    void take(std::string_view moment);

private:
    Stage& stage;
    const std::filesystem::path start;
    Recording recording;
};
