// What is played on a table, and how its results are read off the screen. Each family has a file beside this one.
#pragma once

#include "tour/tables/TablePlayer.h"

class Visit;

struct TableRound {
    struct Bet {
        std::string area;
        int chips = 1;  // each of 500
    };

    std::string name;  // also begins the names of its pictures, if it is `pictured`
    std::vector<Bet> bets;
    std::string outcome;  // the word for the server's script
    Money gain;           // by the published odds
    bool pictured = false;
    std::function<void(TablePlayer&)> before = {};  // called before the bets are placed
};

struct TablePlay {
    std::vector<TableRound> rounds;  // the first wins something

    // What the screen shows must equal what `result` reads in the reply's `game`. `onStage` is called in every tick
    // until the settlement begins, and its last text that isn't empty counts.
    std::function<std::string(const TablePlayer&)> onStage, newestInHistory;
    std::function<std::string(const Json& game)> result;

    // Of the reply's `game`: the areas that win; and those whose stakes aren't lost, with the win chips for each.
    std::function<Json(const Json& game)> winners;
    std::function<tables::Bets(const Json& game)> pays;

    std::function<std::string(const TablePlayer&)> marks =
        {};  // another sign of the result on the cloth, in the words of `result`

    std::function<void(TablePlayer&)> meanwhile = {};  // called in every tick while bets are closed

    std::function<std::string(const Json& game)> remembered = {};  // what the history must show, if that isn't `result`
    std::function<std::vector<std::string>(const Json& game)> calls = {};     // what is called out about the result
    std::function<void(Visit&, TablePlayer&, const TablePlay&)> extras = {};  // what only this family can do
};

TablePlay playOf(const tables::TableSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::WheelSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::CardSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::DiceSpec&);

// Draws the bets that lie on the table, and compares all that is shown with the server's reply; throws where they
// differ. `moment` is called with "bets", "revealed", "marked", "paid" and "prize"; at a shared table also with
// "squeeze" and "others paid".
void playRound(TablePlayer&, const TablePlay&, const std::string& outcome,
               const std::function<void(std::string_view)>& moment = {});

// When the player enters, the history must show what was drawn before he came.
void judgeHistory(const TablePlayer&, const TablePlay&);

// Compares a round of a shared table with the server's reply. Its bets are confirmed already, and have left the player
// this balance.
void watchRound(TablePlayer&, const TablePlay&, Money balance,
                const std::function<void(std::string_view)>& moment = {});

// Places the bets of a listed round, compares what is shown with the server's reply, and judges the gain by the ledger.
void playRound(TablePlayer&, const TablePlay&, const TableRound&,
               const std::function<void(std::string_view)>& moment = {});
