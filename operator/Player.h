// Someone who can log in, and what the operator remembers of him.
#pragma once

#include "records/Money.h"

#include <nlohmann/json.hpp>

#include <deque>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace standin {
struct Transaction {
    std::string type;  // "topup", "withdrawal", "compensate" or "refund"
    Money amount = 0;
};

// A win that may be staked again, or is staked already.
struct DoubleUp {
    std::string gameid, matchid, bonusid;
    Money held = 0;
    bool staked = false;                  // taken off the balance
    std::vector<std::string> cards = {};  // dealt for the next guess
};

// What a betting table remembers of him.
struct Seat {
    static constexpr std::size_t remembered = 20;

    std::deque<nlohmann::json> results{};                  // newest first
    std::map<std::string, Money, std::less<>> lastBets{};  // area by area

    void remember(const decltype(lastBets)& bets, nlohmann::json result) {
        lastBets = bets;
        results.push_front(std::move(result));
        if (results.size() > remembered) results.pop_back();
    }
};

struct Player {
    std::string user, name;
    std::string password;  // its SHA-1
    std::string session{}, lang = "eng";

    std::deque<Transaction> news{};  // not told yet
    bool inLobby = false;            // the lobby's first reply builds it; news wait for the next

    std::optional<DoubleUp> doubleUp{};
    std::map<std::string, std::deque<std::string>> lastCards{};  // of the double-ups of each game, newest first
    std::map<std::string, Seat> seats{};                         // by game

    std::string account() const { return "player " + user; }
};

// Everyone begins with `startMoney`, and gets it again when he comes back with less than `leastToPlay`.
constexpr Money startMoney = 500'000, leastToPlay = 100;

std::vector<Player> allPlayers();
}  // namespace standin
