// Draws the outcomes of one slot game, by the lines and the pay table of its record. A game with rules of its own has a
// derived class in games/; `slot_x::machine(spec)` creates it. No machine moves money.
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

    // The outcomes that tests can demand; the tour plays each of them. "lose", "win", "freegames", "retrigger", "bonus"
    // and "bonus-in-free" mean the same in every game that has them. For any other word, a spin of the draw must have
    // set `event` to it.
    virtual std::vector<Name> outcomes() const;

    // For games with levels instead of lines: how many stakes each level costs. The record's first sets of strips are
    // those of the levels.
    virtual std::vector<int> levelStakes() const { return {}; }
    virtual bool bonusInWin() const { return false; }  // whether `winamount` in replies includes the bonus's amount

    // For games in which the player chooses the kind of free games: the kinds. The outcome "choice" demands such a
    // draw.
    virtual std::vector<Name> choices() const { return {}; }
    // Plays the free games that the player has chosen. The paid spin of this draw is empty.
    SlotDraw playChoice(Name choice, const SlotBet&, Random&) const;

    SlotDraw draw(const SlotBet&, Random&) const;
    std::optional<SlotDraw> draw(const SlotBet&, Random&, Name wanted) const;  // returns nothing if `wanted` never came

    SlotSpin atRest(Random&) const;  // a window to show when the game opens

    const slots::SlotSpec& spec;
    const std::vector<Strips> sets;  // the strips, in the order of the record's sets

protected:
    // ---- The steps of a spin. `wanted` is the outcome that a test demands, or empty. If an outcome is too rare to
    // wait for, the step must bring it about.
    virtual void stop(SlotSpin&, Random&, Name wanted) const;  // sets `top` and `landed`
    virtual void change(SlotSpin&, Random&) const {}           // changes `cells` or `terms` before wins are paid
    virtual void pay(SlotSpin&, const SlotBet&) const;         // pays lines and scatters
    virtual void addFeatures(SlotSpin&, const SlotBet&, Random&, Name wanted) const;  // three scatters win free games
    virtual void finish(SlotDraw&, const SlotBet&, Random&) const {}                  // called after the last free game
    // Returns a spin that has won the free games of this choice.
    virtual SlotSpin spinWinning(Name) const { return {}; }

    int symbolOf(Name code) const;  // -1 if the game has no such symbol
    int count(const SlotSpin&, Name code) const;
    // Stops the column so that this cell shows the symbol.
    void showAt(SlotSpin&, Name code, int column, int row) const;
    // Shows each of the two symbols on two of the five reels. So it doesn't take too long until a demanded draw shows
    // three of both.
    void showTwoOfEach(SlotSpin&, Name one, Name other, Random&) const;
    // The first cell with the symbol in each column, as a win of scatters.
    SlotWin scatterWin(const SlotSpin&, Name code) const;
    void add(SlotSpin&, SlotWin, Money amount) const;  // adds a win, and applies the spin's multiplier

private:
    SlotDraw play(const SlotBet&, Random&, Name wanted) const;
    void playFree(SlotDraw&, const SlotBet&, Random&, Name wanted) const;
    SlotSpin spin(int game, SlotTerms, const SlotBet&, Random&, Name wanted) const;
    void stopAt(SlotSpin&, int column, int top) const;
    void payLine(SlotSpin&, int line, Money stake) const;

    struct Kind {
        std::array<int, mostColumns + 1> pays;  // what the symbol pays, by the number of equal symbols
        bool wild, onLines;
    };
    std::vector<Kind> kinds;
    std::vector<std::vector<slots::Cell>> lineCells;  // the cells of each line
    const int scatter;
};

// The record must outlive the machine.
std::unique_ptr<SlotMachine> makeMachine(const slots::SlotSpec&);
const SlotMachine* machineOf(Name id);  // creates each machine once; null if the game is no slot
}  // namespace standin
