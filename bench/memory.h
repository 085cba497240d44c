// What the client holds in memory while a player goes from game to game. The driver's textures count where it draws
// with the processor.
#pragma once

#include <span>
#include <string>
#include <string_view>

struct Memory {
    double inSlot;   // megabytes, the most in any of the ten largest slots
    double loading;  // the most while one of them loads
    double growth;   // per cent, of the lobby after ten games against the lobby after one
};

// Measures in a second process of `program`, since this one also holds what it needed to draw the packs.
const Memory& measuredMemory(const std::string& program);

inline constexpr std::string_view playsForMemory = "--memory";  // followed by the games
void playForMemory(std::span<const std::string_view> games);
