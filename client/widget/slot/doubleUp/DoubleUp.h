// A double-up with the server: what is held, and never more than one request at a time.
#pragma once

#include "client/manager/apiManager.h"

#include <optional>

class DoubleUp {
public:
    enum class Answer {
        agreed,
        refused,  // all is as before
        unknown,  // none came, or it can't be read. The same request again tells what became of this one
        gone      // the server no longer knows the match or the session: it is over
    };
    using Answered = std::function<void(Answer)>;

    // `watcher` hears every answer, before whoever asked; and he alone hears `gone`.
    DoubleUp(Scope& owner, Answered watcher) : owner(owner), watcher(std::move(watcher)) {}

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

    struct Request {
        std::string_view action;
        Json fields;
        apiManager sent;
    };

    void ask(std::string_view action, Json fields, Read, Answered);
    Answer judge(const Json& reply, Read);
    bool readDeal(const Json& reply);
    bool readGuess(const Json& reply);
    bool readRound(const Json& reply);
    bool readPayment(const Json& reply);
    Json ids() const { return {{"gameid", gameId}, {"matchid", matchId}, {"bonusid", bonusId}}; }

    Scope& owner;
    Answered watcher;
    Json gameId, matchId, bonusId, latest;
    Money amount = 0;
    std::optional<Request> open;  // the one whose answer isn't known yet
};
