// A double-up lets the player stake a win again, to double it. This class sends the requests for that, one at a time,
// and keeps the amount that the player holds.
#pragma once

#include "client/Fields.h"
#include "client/manager/Cashier.h"

class DoubleUp {
public:
    enum class Answer {
        agreed,
        refused,  // the server refused, and nothing has changed
        unknown,  // no readable reply came; whichever function is called next, it only repeats this request
        gone  // the double-up is over: the server no longer knows the match or the session, or can't say how it ended
    };
    using Answered = std::function<void(Answer)>;

    using Cards = std::vector<std::string>;
    struct ReplyData {  // what the latest reply says about cards; fields that the game doesn't use are empty
        // `dealt`: the cards before the player picks; `picked`: all cards after the pick; `past`: the cards of earlier
        // rounds.
        Cards dealt, picked, past;
        Cards upper, lower;      // the two rows of cards in a ladder game
        std::string first;       // the first card of the upper row
        std::string card, side;  // the card or the side that was hidden during the latest guess
        Money multiplier = 0;
        void read(const Fields& game);
    };

    // `watcher` is called with every answer. Then the answer goes to the sender of the request, unless it is `gone`.
    DoubleUp(Cashier& cashier, Answered watcher) : cashier(cashier), watcher(std::move(watcher)) {}

    // These functions do nothing while an earlier request waits for its answer.
    void initbonus(const Json& gameId, const Json& matchId, const Json& bonusId, Answered);
    void initbonus(Answered);  // stakes the whole amount once more
    void playbonus(const Json& response, Answered);
    void playbonus(Answered);  // plays a round in which the player guesses nothing
    void collectmatch(Answered);

    Money held() const { return amount; }                   // the amount that the player holds; 0 after a guess: lost
    Money paid() const { return collected ? amount : 0; }   // the same once the server has paid it
    const ReplyData& latest() const { return latestData; }  // the contents of the latest reply that has cards
    Json ids() const { return {{"gameid", gameId}, {"matchid", matchId}, {"bonusid", bonusId}}; }  // of the match

private:
    // Returns false if the reply can't be read; then nothing has changed.
    using Read = bool (DoubleUp::*)(const Json& reply);

    void ask(std::string_view action, Json fields, Read, Answered);
    void takeMatch(const Json& game);
    bool readDeal(const Json& reply);
    bool readGuess(const Json& reply);
    bool readRound(const Json& reply);
    bool readPayment(const Json& reply);

    Cashier& cashier;
    Answered watcher;
    Json gameId, matchId, bonusId;
    ReplyData latestData;
    Money amount = 0;
    bool collected = false;
};
