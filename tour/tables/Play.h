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
    std::string outcome;  // as scripted
    Money gain;           // by the published odds
    bool pictured = false;
    std::function<void(TablePlayer&)> before = {};  // called before the bets are placed
};

struct TablePlay {
    std::vector<TableRound> rounds;  // the first wins something

    // Each of these pairs must agree: what the screen shows, and what the reply's `game` says. The stage is asked every
    // tick until the settlement begins; the last answer counts that isn't empty.
    std::function<std::string(const TablePlayer&)> onStage, newestInHistory;
    std::function<std::string(const Json& game)> result;

    // Of the reply's `game`: the areas that win; and those whose stakes aren't lost, with the win chips for each.
    std::function<Json(const Json& game)> winners;
    std::function<tables::Bets(const Json& game)> pays;

    std::function<std::string(const TablePlayer&)> marks =
        {};  // what else shows the result on the cloth, as `result` says

    std::function<void(TablePlayer&)> meanwhile = {};  // every tick while bets are closed

    std::function<std::string(const Json& game)> remembered = {};  // where the history tells otherwise than `result`
    std::function<std::vector<std::string>(const Json& game)> calls = {};     // what is called out about the result
    std::function<void(Visit&, TablePlayer&, const TablePlay&)> extras = {};  // what only this family can do
};

TablePlay playOf(const tables::TableSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::WheelSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::CardSpec&);
TablePlay playOf(const tables::TableSpec&, const tables::DiceSpec&);

// Draws the bets that lie on the table and holds all that is shown against the server's reply; throws where they
// differ. `moment` hears of "bets", "revealed", "marked", "paid" and "prize"; at a shared table also of "squeeze" and
// "others paid".
void playRound(TablePlayer&, const TablePlay&, const std::string& outcome,
               const std::function<void(std::string_view)>& moment = {});

// As the player enters, the history must hold what was drawn before he came.
void judgeHistory(const TablePlayer&, const TablePlay&);

// Holds a round of a shared table against the server's reply, with bets that are confirmed already and have left the
// player this balance.
void watchRound(TablePlayer&, const TablePlay&, Money balance,
                const std::function<void(std::string_view)>& moment = {});

// Places the bets of a listed round, holds what is shown against the server's reply, and checks the gain in the
// operator's books.
void playRound(TablePlayer&, const TablePlay&, const TableRound&,
               const std::function<void(std::string_view)>& moment = {});
