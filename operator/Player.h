// A player, and everything that the operator remembers about one.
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

// A win that the player can stake on a guess, or has staked already.
struct DoubleUp {
    std::string gameid, matchid, bonusid;
    Money held = 0;
    int guesses = 0;
    std::string stakedFrom{};             // the account that paid the win as a stake; empty until it is staked
    std::vector<std::string> cards = {};  // the cards dealt for the next guess
    std::vector<std::string> upper = {}, lower = {};  // rows of the ladder, if the game shows one
};

// What the player has staked last in a slot or at video poker. He finds it chosen when he comes back.
struct LastBet {
    Money stake;
    int lines = 0;  // of a slot; 0 in a game without lines
};

// Free games of a slot that start when the player has chosen one of several kinds.
struct OpenChoice {
    std::string gameid, matchid;
    int lines;
    Money stake;
    std::string account;      // gets the wins
    nlohmann::json played{};  // the results, once the player has chosen; null before
};

// What a betting table remembers about one player. A shared table has one such memory for all its players.
struct TableMemory {
    static constexpr std::size_t remembered = 20;

    std::deque<nlohmann::json> results{};                  // newest first
    std::map<std::string, Money, std::less<>> lastBets{};  // by betting area
    std::map<std::string, Money, std::less<>> odds{};      // for running lights and races: the odds of the next draw
    std::vector<int> form{};                               // the strength of each racer in the next race
    nlohmann::json lastRound{};                            // for running lights and races
    rules::Shoe shoe{};
    rules::Cards burnt{};  // the cards that were discarded from a new shoe; empty after its first hand

    void remember(const decltype(lastBets)& bets, nlohmann::json result) {
        lastBets = bets;
        results.push_front(std::move(result));
        if (results.size() > remembered) results.pop_back();
    }
};

// The player's latest round against a banker.
template <class Round>
struct BankerMatch {
    std::string_view game;
    Round round;
    std::map<std::string, Money, std::less<>> bets;  // the bets before the deal
    std::string account;                             // has paid the bets, and gets the win
    std::optional<Money> paid{};                     // the amount that was paid back; nothing before the draw
    nlohmann::json jackpot{};
};

// The player's hand of video poker, until its draw.
struct PokerMatch {
    std::string_view game;
    int id;
    rules::Cards deck;
    Money stake;
    int fullHouseRank;     // a full house of this rank pays a bonus; 0: there is no bonus
    std::string account;   // pays the stakes, and gets the win
    std::size_t paid = 0;  // how many stakes the player has paid
};

// A treasure box that the player has earned and not opened.
struct TreasureBox {
    std::string account;  // the account that the player used when earning the box
    Clock::Time callAt;   // when the player may next be called to the box
};

struct Player {
    std::string user, name;
    std::string password;  // the SHA-1 of the password
    std::string session{}, lang = "eng";
    std::string nickname{};  // empty: the name is shown
    int avatar = 1;

    std::deque<Transaction> unreported{};  // transactions that the lobby hasn't reported yet
    bool inLobby = false;                  // the lobby's first reply was sent; only later ones report news

    std::optional<DoubleUp> doubleUp{};
    std::optional<OpenChoice> choice{};
    std::map<std::string, LastBet> lastBets{};                   // by game
    std::map<std::string, std::deque<std::string>> lastCards{};  // the last cards of double-ups, by game, newest first
    std::map<std::string, TableMemory> tableMemories{};          // by game
    std::optional<BankerMatch<rules::blackjack::Round>> blackjack{};
    std::optional<BankerMatch<rules::domino::BankerRound>> domino{};
    std::optional<PokerMatch> poker{};

    Tickets tickets{};

    bool multiwallet = true;  // whether the player has a wallet for each kind of game, if the brand has such wallets

    std::array<int, 3> tokens{10, 3, 3};  // for wheels, lucky money and the lucky draw, in this order
    std::map<std::string, Money, std::less<>> bestPrizes{};  // by promotion
    std::optional<TreasureBox> treasureBox{};
    Money stakedAtLastBox = 0;

    // Whether a round waits for the player's next turn. If the player leaves, the operator plays the round to its end.
    bool isInRound() const {
        return (blackjack && !blackjack->paid) || (domino && !domino->paid) || poker ||
               (choice && choice->played.is_null()) || (doubleUp && !doubleUp->stakedFrom.empty());
    }

    std::string account(std::string_view wallet) const {
        std::string name = "player " + user;
        return wallet == mainWallet ? name : name.append("/").append(wallet);
    }
};

// Players begin with `startMoney`, and get it again when they log in with less than `leastToPlay`.
constexpr Money startMoney = 500'000, leastToPlay = 100;

std::vector<Player> allPlayers();
}  // namespace standin
