// Draws for one slot game, by the lines and the pay table of its record. A game with rules of its own has a class that
// derives from this in games/, where `slot_x::machine(spec)` makes it. No machine moves money.
#pragma once

#include "operator/Random.h"
#include "operator/slots/SlotDraw.h"
#include "operator/slots/strips.h"

#include <memory>
#include <optional>

namespace standin {
class SlotMachine {
public:
    explicit SlotMachine(const slots::SlotSpec& spec, const Copies& copies = usualCopies);
    virtual ~SlotMachine() = default;

    // What scripts may ask for, each of which the tour plays. Words other than "lose", "win", "freegames", "retrigger",
    // "bonus" and "bonus-in-free" are met by a draw in which a spin has `brought` them.
    virtual std::vector<Name> outcomes() const;

    // For a game that is played at levels instead of on lines: the stakes that each level costs. The record's first
    // sets of strips are those of the levels.
    virtual std::vector<int> levelStakes() const { return {}; }
    virtual bool bonusInWin() const { return false; }  // whether `winamount` in replies includes the bonus's amount

    // For a game that asks the player which free games he wants. The script "choice" brings such a draw.
    virtual std::vector<Name> choices() const { return {}; }
    // The free games that the player has chosen. The paid spin of this draw is empty.
    SlotDraw chosen(Name choice, const SlotBet&, Random&) const;

    SlotDraw draw(const SlotBet&, Random&) const;
    std::optional<SlotDraw> draw(const SlotBet&, Random&, Name wanted) const;  // nothing: what is wanted doesn't come

    SlotSpin atRest(Random&) const;  // a window to show when the game opens

    const slots::SlotSpec& spec;
    const std::vector<Strips> sets;  // the strips, in the order of the record's sets

protected:
    // ---- The steps of a spin. `wanted` is empty unless a script asks: what chance brings too rarely is then made.
    virtual void stop(SlotSpin&, Random&, Name wanted) const;  // sets `top` and `landed`
    virtual void change(SlotSpin&, Random&) const {}           // changes `cells` or `terms` before wins are paid
    virtual void pay(SlotSpin&, const SlotBet&) const;         // pays lines and scatters
    virtual void feature(SlotSpin&, const SlotBet&, Random&, Name wanted) const;  // three scatters win free games
    virtual void finish(SlotDraw&, const SlotBet&, Random&) const {}              // is called after the last free game
    // A spin as if it had won the free games that the player has chosen.
    virtual SlotSpin chosen(Name) const { return {}; }

    int symbolOf(Name code) const;  // -1 where the game has none
    int count(const SlotSpin&, Name code) const;
    // Stops the column so that this cell shows the symbol.
    void bring(SlotSpin&, Name code, int column, int row) const;
    // Shows each of the two symbols on two reels. The fifth reel is left to chance, and often adds a third of both, for
    // which scripts would wait too long otherwise.
    void bringTwoOfEach(SlotSpin&, Name one, Name other, Random&) const;
    // The first cell with the symbol in each column, told as a win of scatters.
    SlotWin anywhere(const SlotSpin&, Name code) const;
    void add(SlotSpin&, SlotWin, Money amount) const;  // adds a win, times the spin's multiplier

private:
    SlotDraw play(const SlotBet&, Random&, Name wanted) const;
    void playFree(SlotDraw&, const SlotBet&, Random&, Name wanted) const;
    SlotSpin spin(int game, SlotTerms, const SlotBet&, Random&, Name wanted) const;
    void stopAt(SlotSpin&, int column, int top) const;
    void payLine(SlotSpin&, int line, Money stake) const;

    struct Kind {
        std::array<int, mostColumns + 1> pays;  // what the symbol pays, by how many of it count
        bool wild, onLines;
    };
    std::vector<Kind> kinds;
    std::vector<std::vector<slots::Cell>> ways;  // the cells of each line
    const int scatter;
};

// The record must outlive the machine.
std::unique_ptr<SlotMachine> makeMachine(const slots::SlotSpec&);
const SlotMachine* machineOf(Name id);  // each machine is made once; null for what is no slot
}  // namespace standin
