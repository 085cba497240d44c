// Plays a double-up with the server: sends one request at a time, and keeps the amount that the player holds.
#pragma once

#include "client/Fields.h"
#include "client/manager/Cashier.h"

class DoubleUp {
public:
    enum class Answer {
        agreed,
        refused,  // nothing has changed
        unknown,  // no readable answer came: the next request, whichever it is, asks for the result of this one
        gone  // the server no longer knows the match or the session, or can't say how it ended: the double-up is over
    };
    using Answered = std::function<void(Answer)>;

    using Cards = std::vector<std::string>;
    struct Shown {  // fields that the game's panel doesn't use are empty
        // `dealt`: the cards before a pick; `picked`: all cards after it; `past`: those of the latest results.
        Cards dealt, picked, past;
        Cards upper, lower;      // the two rows of a ladder
        std::string first;       // the ladder's first upper card
        std::string card, side;  // the card or side that was hidden, by the latest guess
        Money multiplier = 0;
        void read(const Fields& game);
    };

    // `watcher` gets every answer first. Then the caller of the request gets it, but not `gone`.
    DoubleUp(Cashier& cashier, Answered watcher) : cashier(cashier), watcher(std::move(watcher)) {}

    // These functions do nothing while an earlier request waits for its answer.
    void initbonus(const Json& gameId, const Json& matchId, const Json& bonusId, Answered);
    void initbonus(Answered);  // stakes all that is held once more
    void playbonus(const Json& response, Answered);
    void playbonus(Answered);  // a round without a guess
    void collectmatch(Answered);

    Money held() const { return amount; }          // 0 after a guess: lost
    const Shown& shown() const { return latest; }  // from the latest reply that has cards

private:
    using Read = bool (DoubleUp::*)(const Json& reply);  // false: it can't be read, and nothing was taken from it

    void ask(std::string_view action, Json fields, Read, Answered);
    void takeMatch(const Json& game);
    bool readDeal(const Json& reply);
    bool readGuess(const Json& reply);
    bool readRound(const Json& reply);
    bool readPayment(const Json& reply);
    Json ids() const { return {{"gameid", gameId}, {"matchid", matchId}, {"bonusid", bonusId}}; }

    Cashier& cashier;
    Answered watcher;
    Json gameId, matchId, bonusId;
    Shown latest;
    Money amount = 0;
};
