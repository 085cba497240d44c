// Draws for one slot game, by the lines and the pay table of its record. A game with rules of its own derives from it
// in games/, where `slot_x::machine(spec)` makes it. No machine moves money.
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

    // What scripts may ask for; the tour plays each. Besides "lose", "win", "freegames", "retrigger", "bonus" and
    // "bonus-in-free", a word is met by a draw in which a spin has `brought` it.
    virtual std::vector<Name> outcomes() const;

    // Of a game that is played at levels instead of on lines: the stakes that each costs. Its first sets are theirs.
    virtual std::vector<int> levelStakes() const { return {}; }
    virtual bool bonusInWin() const { return false; }  // its replies tell a bonus's amount as a part of the win

    // Of a game that asks the player which free games he wants, after a draw that the script "choice" brings.
    virtual std::vector<Name> choices() const { return {}; }
    SlotDraw chosen(Name choice, const SlotBet&, Random&) const;  // its paid spin is none

    SlotDraw draw(const SlotBet&, Random&) const;
    std::optional<SlotDraw> draw(const SlotBet&, Random&, Name wanted) const;  // nothing: it doesn't come

    SlotSpin atRest(Random&) const;  // a window to open the game with

    const slots::SlotSpec& spec;
    const std::vector<Strips> sets;  // in the record's order

protected:
    // ---- a spin, step by step. `wanted` is empty unless a script asks: what chance brings too rarely is then made.
    virtual void stop(SlotSpin&, Random&, Name wanted) const;                     // `top` and `landed`
    virtual void change(SlotSpin&, Random&) const {}                              // `cells` or `terms`, before they pay
    virtual void pay(SlotSpin&, const SlotBet&) const;                            // lines and scatters
    virtual void feature(SlotSpin&, const SlotBet&, Random&, Name wanted) const;  // three scatters win free games
    virtual void finish(SlotDraw&, const SlotBet&, Random&) const {}              // after the last free game
    virtual SlotSpin chosen(Name) const { return {}; }                            // as if it had won those games

    int symbolOf(Name code) const;  // -1 where the game has none
    int count(const SlotSpin&, Name code) const;
    void bring(SlotSpin&, Name code, int column, int row) const;  // stops that column so that the cell shows it
    // Three of both are too rare to wait for: the column that is left must show the third of both.
    void bringTwoOfEach(SlotSpin&, Name one, Name other, Random&) const;
    SlotWin anywhere(const SlotSpin&, Name code) const;  // its first cell in each column, as a win of line 0
    void add(SlotSpin&, SlotWin, Money amount) const;    // times the spin's multiplier

private:
    SlotDraw play(const SlotBet&, Random&, Name wanted) const;
    void playFree(SlotDraw&, const SlotBet&, Random&, Name wanted) const;
    SlotSpin spin(int game, SlotTerms, const SlotBet&, Random&, Name wanted) const;
    void stopAt(SlotSpin&, int column, int top) const;
    void payLine(SlotSpin&, int line, Money stake) const;

    struct Kind {
        std::array<int, mostColumns + 1> pays;  // by how many there are
        bool wild, onLines;
    };
    std::vector<Kind> kinds;
    std::vector<std::vector<slots::Cell>> ways;  // of the lines
    const int scatter;
};

std::unique_ptr<SlotMachine> makeMachine(const slots::SlotSpec&);  // the record must outlive it
const SlotMachine* machineOf(Name id);                             // made once; null for what is no slot
}  // namespace standin
