// The rounds that the tour plays on a betting table, and functions that read a round's results off the screen. Each
// family of tables (cards, dice, roulette) has a file beside this one.
#pragma once

#include "tour/tables/TablePlayer.h"

class Visit;

struct TableRound {
    struct Bet {
        std::string area;
        int chips = 1;  // each of 500
    };

    std::string name;  // if the round is `pictured`, the names of its pictures begin with this
    std::vector<Bet> bets;
    std::string outcome;  // the word for the server's script
    Money gain;           // what the round wins by the published odds
    bool pictured = false;
    std::function<void(TablePlayer&)> before = {};  // called before the bets are placed
};

struct TablePlay {
    std::vector<TableRound> rounds;  // the first round must win something

    // Texts read off the screen, which must equal the text that `result` reads in the reply's `game`. For the history,
    // `remembered` may replace `result`. `onStage` is called in every tick until the settlement begins; its last text
    // that isn't empty counts.
    std::function<std::string(const TablePlayer&)> onStage, latestInHistory;
    std::function<std::string(const Json& game)> result;

    // Both read the reply's `game`. `winners` returns the areas that win; `pays` returns the areas whose stakes aren't
    // lost, with the amount won on each.
    std::function<Json(const Json& game)> winners;
    std::function<tables::Bets(const Json& game)> pays;

    // Another sign of the result, which lies on the cloth. It must also return the text of `result`.
    std::function<std::string(const TablePlayer&)> marks = {};

    std::function<void(TablePlayer&)> meanwhile = {};  // called in every tick while bets are closed

    // The text that the history must show, if it isn't that of `result`.
    std::function<std::string(const Json& game)> remembered = {};
    std::function<std::vector<std::string>(const Json& game)> calls = {};  // the sounds that must announce the result
    // Plays what only this family of tables can do.
    std::function<void(Visit&, TablePlayer&, const TablePlay&)> extras = {};
};

TablePlay playOf(const tables::TableSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::WheelSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::CardSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::DiceSpec&);

// Plays the bets that lie on the table, and compares everything that is shown with the server's reply. Throws if they
// differ. `onMoment` is called with "bets", "revealed", "marked", "paid" and "prize"; at a shared table also with
// "squeeze" and "others paid".
void playRound(TablePlayer&, const TablePlay&, const std::string& outcome,
               const std::function<void(std::string_view)>& onMoment = {});

// When a player enters, the history must show the results from before that moment.
void judgeHistory(const TablePlayer&, const TablePlay&);

// Compares a round at a shared table with the server's reply. The player's bets are already confirmed, and `balance` is
// what they have left.
void watchRound(TablePlayer&, const TablePlay&, Money balance,
                const std::function<void(std::string_view)>& onMoment = {});

// Places the bets of a listed round, compares what is shown with the server's reply, and compares the gain with the
// ledger.
void playRound(TablePlayer&, const TablePlay&, const TableRound&,
               const std::function<void(std::string_view)>& onMoment = {});
