// A judge that watches one round of a slot, and compares what is shown with what the server has drawn. Reads the
// replies without the client's code.
#pragma once

#include "tour/reading.h"
#include "tour/slots/GameChecks.h"
#include "tour/slots/Readouts.h"

#include <optional>
#include <set>

class SlotJudge {
public:
    // `table` is the reply to the "init" request, `drawn` the reply to the draw. `before` is the player's balance
    // before the bet, `allWon` all that the bet has won.
    SlotJudge(Visit&, const Slot&, const SlotBet&, const Json& table, Json drawn, Money before, Money allWon,
              std::string round);

    // Must be called when the player has chosen the kind of free games, with all that the bet has now won.
    void chose(const Json& reply, Money allWon);

    void touched(const Node& cover);  // in a bonus stage: from now on the cover must show its prize

    void watch();          // after every tick
    void verdict() const;  // call at the end: throws if something that was drawn wasn't shown

    bool showsFreeWin() const { return shown > 0 && results[std::size_t(shown)].framed; }

private:
    struct Result {  // one for the paid spin, then one for each free game, then one for each respin
        Json outcome;
        Money sum;               // won so far, including this one
        std::int64_t gamesLeft;  // free games that are left when this one starts
        bool landed = false, framed = false, lined = false, named = false, counted = false, amount = false,
             staged = false, picked = false, tallied = false, wilds = false;
        std::size_t picks = 0;                // how many picks have shown their prize
        std::set<slots::Cell> painted = {};   // won cells whose frames were seen, though perhaps not all at once
        std::set<std::string> pictures = {};  // the pictures among its picks that were seen
    };

    void expect(Json outcome, bool last);  // adds a game; `last`: it is the last free game that the draw has won
    int indexOfShown();                    // the result on the reels; -1: none of them
    bool isGame(const Result& result) const { return &result < results.data() + games; }
    void watchTotal(const Result& playing);
    void judgeWindow(const Json& outcome) const;
    void hearScatters() const;
    bool framesFit(Result&) const;
    bool wildReelsFit(const Json& outcome) const;
    void watchPicks(Result&);
    bool prizeShows(const Node& stage, const Result&) const;
    void watchTallies(const Node& stage, const Result&);
    std::set<std::string> picturesPicked(const Json& outcome) const;
    void watchFirstLine(Result&) const;
    const slots::Symbol& symbolOf(std::string_view code) const;
    Name pictureOf(std::string_view code) const;  // the symbol's picture on the reels
    void watchFever();
    bool storm() const { return drawn.at("game").at("bonusdata").contains("bonusgame_data"); }
    void watchOverlays();
    void watchSigns();
    void judgeAward(const Node& sign) const;
    void must(bool held, const std::string& otherwise) const { ::must(held, round + ": " + otherwise); }
    std::string written(Money amount) const { return visit.world.written(amount); }

    Visit& visit;
    const Slot& slot;
    const Playfield& field;
    const GameChecks& checks;
    const SlotBet bet;
    const Json &table, drawn;
    Money allWon;
    const std::string round;
    const std::size_t atRest;       // how many nodes lay on the screen before the round
    const std::vector<Json> fever;  // the spins of all fevers
    const Node* rain;               // the rain of coins for a great win, which may last into the next round

    Readouts readouts;
    std::vector<Result> results;
    std::ptrdiff_t games = 0;                       // how many of the results aren't respins
    Money sum = 0;                                  // after the latest result
    std::int64_t gamesLeft = 1;                     // after the latest result
    std::vector<const slots::DrawResult*> respins;  // those seen so far
    std::set<Money> totals, sums;  // amounts that must still be seen; `sums` are those of a running light
    int shown = -1;
    const slots::DrawResult* spinOfFever = nullptr;  // the latest fever spin that was seen
    std::size_t feverSpins = 0;
    JackpotCheck jackpotCheck;
    bool awardSeen = false;               // whether the amount of a fever or of a running light was seen
    bool jackpot = false, prize = false;  // whether each was seen, with the right amount
    const Node* picked = nullptr;         // the cover that the player touched, until its prize is shown
    Point pickedAt;
    std::set<Money> tallies;  // the amounts on the bonus stage before the first pick; prizes are added to them
};

bool showsPicture(const Node&, const Texture&);
// Whether the node shows any frame of this clip from the game's pack.
bool showsClip(const Node&, std::string_view prefix, const Where& = {});
