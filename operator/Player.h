// Someone who can log in, and what the operator remembers of him.
#pragma once

#include "operator/Clock.h"
#include "operator/Tickets.h"
#include "records/Money.h"
#include "rules/blackjack/Round.h"
#include "rules/cards/Shoe.h"
#include "rules/domino/BankerRound.h"

#include <array>
#include <nlohmann/json.hpp>

#include <deque>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace standin {
inline constexpr std::string_view mainWallet = "main";

struct Transaction {
    std::string type;  // "topup", "withdrawal", "compensate" or "refund"
    Money amount = 0;
    std::string_view wallet = mainWallet;
};

// A win that may be staked on a further guess, or is staked already.
struct DoubleUp {
    std::string gameid, matchid, bonusid;
    Money held = 0;
    int guesses = 0;
    std::string stakedFrom{};             // the account from which the win was taken as a stake; empty: not yet
    std::vector<std::string> cards = {};  // dealt for the next guess
    std::vector<std::string> upper = {}, lower = {};  // rows of the ladder, if the game shows one
};

// Free games of a slot that wait until the player chooses among several kinds.
struct OpenChoice {
    std::string gameid, matchid;
    int lines;
    Money stake;
    std::string account;      // to which its wins go
    nlohmann::json played{};  // what the reply told once he had chosen; null before
};

// What a betting table remembers of a player.
struct Seat {
    static constexpr std::size_t remembered = 20;

    std::deque<nlohmann::json> results{};                  // newest first
    std::map<std::string, Money, std::less<>> lastBets{};  // by betting area
    std::map<std::string, Money, std::less<>> odds{};  // of running lights and races, as announced for the next draw
    std::vector<int> form{};                           // each racer's strength in the next race
    nlohmann::json lastRound{};                        // of running lights and races
    rules::Shoe shoe{};
    rules::Cards burnt{};  // the cards that a new shoe discarded, until its first hand

    void remember(const decltype(lastBets)& bets, nlohmann::json result) {
        lastBets = bets;
        results.push_front(std::move(result));
        if (results.size() > remembered) results.pop_back();
    }
};

// The player's latest round against a banker.
template <class Round>
struct Dealt {
    std::string_view game;
    Round round;
    std::map<std::string, Money, std::less<>> bets;  // as they lay before the deal
    std::string account;                             // that has paid the bets, and gets the win
    std::optional<Money> paid{};                     // what came back; nothing before the draw
    nlohmann::json jackpot{};
};

// The player's hand of video poker, until its draw.
struct PokerMatch {
    std::string_view game;
    int id;
    rules::Cards deck;
    Money stake;
    int fullHouseRank;     // the rank for whose full house a bonus is paid; 0: none
    std::string account;   // that pays the stakes, and gets the win
    std::size_t paid = 0;  // how many stakes he has paid
};

// A treasure box that the player has earned and not opened.
struct Chest {
    std::string account;  // the one he played with when he earned it
    Clock::Time callAt;   // when the lobby may call him to it
};

struct Player {
    std::string user, name;
    std::string password;  // its SHA-1
    std::string session{}, lang = "eng";
    std::string nickname{};  // empty: his name is shown
    int avatar = 1;

    std::deque<Transaction> news{};  // what the lobby hasn't told him yet
    bool inLobby = false;            // the lobby's first reply has gone out; news wait for the next

    std::optional<DoubleUp> doubleUp{};
    std::optional<OpenChoice> choice{};
    std::map<std::string, std::deque<std::string>> lastCards{};  // of the double-ups of each game, newest first
    std::map<std::string, Seat> seats{};                         // by game
    std::optional<Dealt<rules::blackjack::Round>> blackjack{};
    std::optional<Dealt<rules::domino::BankerRound>> domino{};
    std::optional<PokerMatch> poker{};

    Tickets tickets{};

    bool multiwallet = true;  // whether he has a wallet for each kind of game, if the brand keeps them

    std::array<int, 3> tokens{10, 3, 3};  // for wheels, lucky money and the lucky draw, in this order
    std::map<std::string, Money, std::less<>> bestPrizes{};  // by promotion
    std::optional<Chest> chest{};
    Money stakedAtLastChest = 0;

    // Whether a round waits for the player's next turn. If he is taken away from it, it is played to its end for him.
    bool isInRound() const {
        return (blackjack && !blackjack->paid) || (domino && !domino->paid) || poker ||
               (choice && choice->played.is_null()) || (doubleUp && !doubleUp->stakedFrom.empty());
    }

    std::string account(std::string_view wallet) const {
        std::string name = "player " + user;
        return wallet == mainWallet ? name : name.append("/").append(wallet);
    }
};

// Everyone begins with `startMoney`, and gets it again when he comes back with less than `leastToPlay`.
constexpr Money startMoney = 500'000, leastToPlay = 100;

std::vector<Player> allPlayers();
}  // namespace standin
