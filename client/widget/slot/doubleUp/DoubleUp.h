// A double-up with the server: what is held, and never more than one request at a time.
#pragma once

#include "client/Fields.h"
#include "client/manager/Cashier.h"

class DoubleUp {
public:
    enum class Answer {
        agreed,
        refused,  // nothing has changed
        unknown,  // no answer came, or it can't be read: any request now asks what became of this one
        gone      // the server no longer knows the match or the session, or will never tell of it: it is over
    };
    using Answered = std::function<void(Answer)>;

    using Cards = std::vector<std::string>;
    struct Shown {                  // what a panel doesn't ask for is empty
        Cards dealt, picked, past;  // cards before a pick, with all that lay hidden, and of the latest results
        Cards upper, lower;         // the two rows of a ladder
        std::string first;          // the ladder's first upper card
        std::string card, side;     // what was guessed about
        Money multiplier = 0;
        void read(const Fields& game);
    };

    // `watcher` hears every answer, before whoever asked; and he alone hears `gone`.
    DoubleUp(Cashier& cashier, Answered watcher) : cashier(cashier), watcher(std::move(watcher)) {}

    // None of these does anything while an answer is out.
    void initbonus(const Json& gameId, const Json& matchId, const Json& bonusId, Answered);
    void initbonus(Answered);  // all that is held, once more
    void playbonus(const Json& response, Answered);
    void playbonus(Answered);  // a round in which nothing is guessed; the ids stay
    void collectmatch(Answered);

    Money held() const { return amount; }          // 0 after a guess: lost
    const Shown& shown() const { return latest; }  // by the latest reply that tells of cards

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
