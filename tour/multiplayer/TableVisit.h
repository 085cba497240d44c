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
        Json data, seat;  // whose doing it is, or null

        const Json& table() const { return field(data, "table"); }  // after it
    };

    virtual void move(const Json& move) = 0;  // with his fingers, as the stand-in's robot would in his place
    virtual void judge() = 0;                 // before each move: he sees what the server has told
    virtual void judgeOthersMove() {}         // for games that show the same while he waits
    virtual void judgeSeats();                // after all that the server tells: who sits where, with what, and acts
    virtual void judgeIncomes();              // whoever has won or lost sees how much
    virtual std::string stakeWords() const;   // that stand at the table
    // In the very tick in which something that one of them has done is shown.
    virtual void judgeNews(const News&, const Json& /*before*/) const;
    virtual std::string soundOf(const News&, const Json& /*before*/) const;  // "": it may be silent
    bool hasBegun(std::string_view sound) const { return std::ranges::count(sounds, sound) > 0; }  // with it
    virtual void judgeEnd() {}     // of a hand, before it is settled
    virtual void judgeResult() {}  // while he reads what he has won or lost
    void mustSeeAllCards();        // none lies under that
    virtual void beReady();        // called again and again between hands
    virtual void timeOut();

    void playGame() override;
    void nextHand();                            // until he has been dealt one
    Money playHand(const std::string& script);  // his income
    bool playing() const { return atTable() && flagOf(field(table(), "playing")); }

private:
    void joinIn() override { nextHand(); }
    void breakAndRejoin();
    void follow();     // every tick
    void watchNews();  // the same, whatever he does meanwhile
    void judgeSpoils() const;
    void judgeClock(const Json& seatindex) const;

    int moves = 0;
    std::vector<News> told;  // but not shown yet
    Json latest;             // the table that is shown
    int ticksSinceNews = 0;
    std::vector<std::string> sounds;  // since the news before
    Json followed;
    int ticksShown = 0;
};

}  // namespace multiplayer
