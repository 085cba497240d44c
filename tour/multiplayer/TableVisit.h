// A visit to a table of hands: one won and one lost, a time-out and a broken line. A game's file in games/ says how its
// player moves, in a subclass that `<its id>_tour::visit` plays.
#pragma once

#include "tour/multiplayer/TableGuest.h"

namespace multiplayer {

class TableVisit : public TableGuest {
public:
    explicit TableVisit(Visit&);

protected:
    struct News {
        std::string event;
        Json data, seat;  // `seat`: who has done it, or null

        const Json& table() const { return field(data, "table"); }  // the table after the event
    };

    // Makes a move with his fingers: the one that the stand-in's robot would make.
    virtual void move(const Json& move) = 0;
    virtual void judge() = 0;          // before each move: he sees what the server has told
    virtual void judgeOthersMove() {}  // once another player's move has come to rest on the screen
    // Called after each of the server's news: who sits where, with what, and whose turn it is.
    virtual void judgeSeats();
    virtual void judgeIncomes();             // whoever has won or lost sees how much
    virtual std::string stakeWords() const;  // the words that tell the stake at the table
    // Called in the very tick in which something that a player has done is shown.
    virtual void judgeNews(const News&, const Json& /*before*/) const;
    virtual std::string soundOf(const News&, const Json& /*before*/) const;  // "": it may be silent
    // Whether a sound has begun together with the latest news.
    bool hasBegun(std::string_view sound) const { return std::ranges::count(sounds, sound) > 0; }
    virtual void judgeEnd() {}     // of a hand, before it is settled
    virtual void judgeResult() {}  // while he reads what he has won or lost
    void mustSeeAllCards();        // no card lies beneath the result
    virtual void beReady();        // called again and again between hands
    virtual void timeOut();

    void playGame() override;
    void nextHand();                            // until he has been dealt one
    Money playHand(const std::string& script);  // returns his income
    bool playing() const { return atTable() && flagOf(field(table(), "playing")); }

private:
    void joinIn() override { nextHand(); }
    void breakAndRejoin();
    void follow();     // every tick
    void watchNews();  // every tick, also while he does something else
    void judgeSpoils() const;
    void judgeClock(const Json& seatindex) const;

    int moves = 0;
    std::vector<News> unshown;  // by the server, but not shown yet
    Json latest;                // the table that is shown
    int ticksSinceNews = 0;
    std::vector<std::string> sounds;  // since the news before
    Json followed;
    int ticksShown = 0;
};

}  // namespace multiplayer
