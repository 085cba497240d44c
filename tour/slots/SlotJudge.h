// Watches one round of a slot, and compares what it shows with what the server drew. Reads the replies without the
// client's code.
#pragma once

#include "tour/reading.h"
#include "tour/slots/OwnSigns.h"
#include "tour/slots/Readouts.h"

#include <optional>
#include <set>

class SlotJudge {
public:
    // `table` and `drawn` are the replies to the init and to the draw. `before` is the player's balance before the bet,
    // `paid` all that he got for it.
    SlotJudge(Visit&, const Slot&, const SlotBet&, const Json& table, Json drawn, Money before, Money paid,
              std::string round);

    // To be called when the player has chosen his free games, with all that he now got for his bet.
    void chose(const Json& reply, Money paid);

    void touched(const Node& cover);  // in a bonus stage: the cover must show its prize

    void watch();          // after every tick
    void verdict() const;  // at the end: all that was drawn must have been shown

    bool showsFreeWin() const { return shown > 0 && results[std::size_t(shown)].framed; }

private:
    struct Result {  // one for the paid spin, then one for each free game, then one for each respin
        Json outcome;
        Money sum;        // won so far, including this one
        Money gamesLeft;  // when it starts
        bool landed = false, framed = false, lined = false, named = false, counted = false, amount = false,
             staged = false, picked = false, tallied = false, wilds = false;
        std::size_t picks = 0;                // how many picks have shown their prize
        std::set<slots::Cell> painted = {};   // won cells whose frames were seen, not always together
        std::set<std::string> pictures = {};  // pictures of its picks that were seen
    };

    void expect(Json outcome, bool last);  // adds a game; `last` of those that the draw has won
    int indexOfShown();                    // -1: none of the results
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
    Name pictureOf(std::string_view code) const;  // how the symbol looks on the reels
    void watchFever();
    bool storm() const { return drawn.at("game").at("bonusdata").contains("bonusgame_data"); }
    void watchOverlays();
    void watchSigns();
    void judgeAward(const Node& sign) const;
    void must(bool held, const std::string& otherwise) const { visit.must(held, round + ": " + otherwise); }
    std::string written(Money amount) const { return visit.world.written(amount); }

    Visit& visit;
    const Slot& slot;
    const Playfield& field;
    const OwnSigns& own;
    const SlotBet bet;
    const Json &table, drawn;
    Money paid;
    const std::string round;
    const std::size_t atRest;       // how many things lay on the screen before the round
    const std::vector<Json> fever;  // the spins of all fevers
    const Node* rain;               // of coins, for a great win; it may last into the next round

    Readouts readouts;
    std::vector<Result> results;
    std::ptrdiff_t games = 0;                       // how many of the results are no respins
    Money sum = 0, gamesLeft = 1;                   // after the last result
    std::vector<const slots::DrawResult*> respins;  // seen so far
    std::set<Money> totals, sums;                   // still to be seen; sums: of a running light
    int shown = -1;
    const slots::DrawResult* spinOfFever = nullptr;  // the latest that was seen
    std::size_t feverSpins = 0;
    JackpotWatch jackpotWatch;
    bool awardSeen = false;               // the amount of a fever or a running light was seen
    bool jackpot = false, prize = false;  // were seen, with the right amount
    const Node* picked = nullptr;         // the cover that the player touched, until its prize is shown
    Point pickedAt;
    std::set<Money> tallies;  // what the player had when his picks began
};

bool showsPicture(const Node&, const Texture&);
bool showsClip(const Node&, std::string_view prefix, const Where& = {});  // any of its pictures, from the game's pack
