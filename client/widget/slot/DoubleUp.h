// A double-up with the server: what is held, and never more than one request at a time.
#pragma once

#include "client/manager/apiManager.h"

class DoubleUp {
public:
    explicit DoubleUp(Scope& owner) : owner(owner) {}

    // `answered` hears whether the server agreed; if it didn't, all is as before. A call while one is out does nothing.
    using Answered = std::function<void(bool agreed)>;
    void initbonus(const Json& gameId, const Json& matchId, const Json& bonusId, Answered);
    void initbonus(Answered);  // all that is held, once more
    void playbonus(const Json& response, Answered);
    void collectmatch(Answered);

    Money held() const { return amount; }        // 0 after a guess: lost
    const Json& game() const { return latest; }  // of the latest reply that tells of cards

private:
    void ask(std::string_view action, Json fields, std::function<void(const Json& game)> agreed, Answered);
    Json ids() const { return {{"gameid", gameId}, {"matchid", matchId}, {"bonusid", bonusId}}; }

    Scope& owner;
    Json gameId, matchId, bonusId, latest;
    Money amount = 0;
    bool out = false;
};
