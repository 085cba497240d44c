// The id of every screen. A game's screen id is also the `gameid` of its lobby entry.
#pragma once

#include <optional>
#include <span>
#include <string_view>

enum class ScreenKind { Login, Lobby, FourD, Poker, Race, Slot, Table, Runlight, P2p, Fishing };

inline constexpr ScreenKind screenKinds[] = {
    ScreenKind::Login, ScreenKind::Lobby, ScreenKind::FourD,    ScreenKind::Poker, ScreenKind::Race,
    ScreenKind::Slot,  ScreenKind::Table, ScreenKind::Runlight, ScreenKind::P2p,   ScreenKind::Fishing,
};

std::span<const std::string_view> screens(ScreenKind kind);
std::optional<ScreenKind>         kindOf(std::string_view id);

// Ids come from the server, too, and end up in paths: ask this first.
bool knownScreen(std::string_view id);
