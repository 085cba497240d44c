// Measures the client's memory while a player goes from game to game. The driver's textures are included if it draws
// with the processor.
#pragma once

#include <span>
#include <string>
#include <string_view>

struct Memory {
    double inSlot;   // megabytes: the most in any of the ten largest slots
    double loading;  // megabytes: the most while one of them loads
    double growth;   // per cent: how much more memory the lobby takes after ten further games than after the first
};

// Runs `program` in a second process, since this one also has the memory that it needed for drawing the packs.
const Memory& measuredMemory(const std::string& program);

inline constexpr std::string_view memoryOption = "--memory";  // followed by the games
void playForMemory(std::span<const std::string_view> games);
