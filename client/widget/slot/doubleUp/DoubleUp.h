// A double-up with the server: what is held, and never more than one request at a time.
#pragma once

#include "client/manager/Cashier.h"

class DoubleUp {
public:
    enum class Answer {
        agreed,
        refused,  // all is as before
        unknown,  // none came, or it can't be read: any request now asks what became of this one
        gone      // the server no longer knows the match or the session: it is over
    };
    using Answered = std::function<void(Answer)>;

    // `watcher` hears every answer, before whoever asked; and he alone hears `gone`.
    DoubleUp(Cashier& cashier, Answered watcher) : cashier(cashier), watcher(std::move(watcher)) {}

    // A call while one is out does nothing.
    void initbonus(const Json& gameId, const Json& matchId, const Json& bonusId, Answered);
    void initbonus(Answered);  // all that is held, once more
    void playbonus(const Json& response, Answered);
    void playbonus(Answered);  // a round in which nothing is guessed; the ids stay
    void collectmatch(Answered);

    Money held() const { return amount; }        // 0 after a guess: lost
    const Json& game() const { return latest; }  // of the latest reply that tells of cards

private:
    using Read = bool (DoubleUp::*)(const Json& reply);  // false: it can't be, and nothing was taken from it

    void ask(std::string_view action, Json fields, Read, Answered);
    bool readDeal(const Json& reply);
    bool readGuess(const Json& reply);
    bool readRound(const Json& reply);
    bool readPayment(const Json& reply);
    Json ids() const { return {{"gameid", gameId}, {"matchid", matchId}, {"bonusid", bonusId}}; }

    Cashier& cashier;
    Answered watcher;
    Json gameId, matchId, bonusId, latest;
    Money amount = 0;
};
