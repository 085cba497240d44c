// The base class of all reels of a slot. A reel is a whole column, or a single cell.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "engine/display/Image.h"
#include "engine/motion/Steps.h"

#include <bitset>
#include <map>
#include <optional>

class Reel : public Node {
public:
    struct SymbolTextures {
        Texture still, turning;
        std::optional<Texture> mark = {};  // a picture over the symbol
    };
    using Pictures = std::map<std::string, SymbolTextures, std::less<>>;  // by the code of the symbol

    explicit Reel(slots::Column first) : symbolsAtRest(std::move(first)) {}

    virtual void spinReel() = 0;
    // Ends the spin with this result. The reel begins to land after `seconds` at the earliest. `onLandingSound` is
    // called when the sound of the landing is due, and `onRest` when the reel has stopped.
    void spinStop(slots::Column result, double seconds, Done onLandingSound, Done onRest);
    virtual void landBy(const slots::RunIn&) {}  // sets how the reel lands, even if it is turning already
    virtual void instanceSpinStop() = 0;         // lands at once
    virtual void stopReel() = 0;  // no result has come: the reel shows the symbols from before the spin again
    virtual void spinning() = 0;  // called every tick while the reel turns
    virtual void showAtOnce(const slots::Column&) = 0;  // shows these symbols at once, without turning
    virtual void clipPace(double) {}  // 1: while the reel turns, its clip runs as the record says; 0.5: half as fast

    virtual const std::string& shownAt(int row) const = 0;  // the code of the symbol that is drawn in this row now

    // `hide`: a won symbol is hidden while a clip over the reel replaces it. `flare`: a symbol is drawn brighter, to
    // make it blink.
    void hide(int row, bool on) { unseen.set(std::size_t(row), on); }
    bool hides(int row) const { return row > 0 && unseen.test(std::size_t(row)); }
    void flare(int row, bool on) { bright.set(std::size_t(row), on); }
    bool flares(int row) const { return row > 0 && bright.test(std::size_t(row)); }

    void dim(bool on) { dimmed = on; }  // true: draws the symbols darker, as those that haven't won
    bool isDim() const { return dimmed; }

protected:
    void drawCell(Canvas&, const Texture&, double width, double top, double bottom, bool bright = false) const;
    bool isDue() const;

    slots::Column symbolsAtRest;  // the symbols at rest, now or before this spin
    slots::Column result;         // without a ring until the result has come
    Done onLandingSound, onRest;

private:
    std::int64_t due = 0;            // the tick from which the reel may land
    std::bitset<16> unseen, bright;  // by row
    bool dimmed = false;
};
