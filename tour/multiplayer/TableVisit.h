// A visit to a table where hands are played: one hand won, one lost, one in which the player's time runs out, and one
// in which the connection breaks. Each game has a subclass in games/ that says how its player moves; `<its
// id>_tour::visit` plays it.
#pragma once

#include "tour/multiplayer/TableGuest.h"

namespace multiplayer {

class TableVisit : public TableGuest {
public:
    explicit TableVisit(Visit&);

protected:
    struct News {
        std::string event;
        Json data, seat;  // `seat`: the seat of the player who has acted, or null

        const Json& table() const { return field(data, "table"); }  // the table after the event
    };

    // Makes this move with the player's fingers. The stand-in's robot has suggested it.
    virtual void move(const Json& move) = 0;
    // Called before each of the player's moves. The screen must show what the server has sent.
    virtual void judge() = 0;
    virtual void judgeOthersMove() {}  // called once another player's move has come to rest on the screen
    // Called after each event: judges who sits where, with how much money, and whose turn it is.
    virtual void judgeSeats();
    virtual void judgeIncomes();             // the screen must show what each player has won or lost
    virtual std::string stakeWords() const;  // the words with which the table must show its stake
    // Called in the very tick in which the screen begins to show an event.
    virtual void judgeNews(const News&, const Json& /*before*/) const;
    virtual std::string soundOf(const News&, const Json& /*before*/) const;  // "": the event may be silent
    // Whether this sound has begun together with the latest event.
    bool hasBegun(std::string_view sound) const { return std::ranges::count(sounds, sound) > 0; }
    virtual void judgeEnd() {}     // called at the end of a hand, before it is settled
    virtual void judgeResult() {}  // called while the screen shows what the player has won or lost
    void mustSeeAllCards();        // no card may lie beneath the result
    virtual void beReady();        // called again and again between two hands
    virtual void timeOut();

    void playGame() override;
    void nextHand();                          // waits until the player has been dealt a hand
    Money playHand(const std::string& next);  // plays a hand; returns what the player has won or lost
    bool playing() const { return atTable() && flagOf(field(table(), "playing")); }

private:
    void joinIn() override { nextHand(); }
    void breakAndRejoin();
    void follow();     // called in every tick of a hand
    void watchNews();  // called in every tick of the visit
    void judgeSpoils() const;
    void judgeClock(const Json& seatindex) const;

    int moves = 0;
    std::vector<News> unshown;  // events that the client has received, but not shown yet
    Json latest;                // the table that is shown
    int ticksSinceNews = 0;
    std::vector<std::string> sounds;  // the sounds that have begun since the event before
    Json followed;
    int ticksShown = 0;
};

}  // namespace multiplayer
