// One column of a slot, or a single cell, however it turns.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "engine/display/Image.h"
#include "engine/motion/Steps.h"

#include <bitset>
#include <map>
#include <optional>

class Reel : public Node {
public:
    struct Twins {
        Texture still, turning;
        std::optional<Texture> mark = {};  // lies over the symbol
    };
    using Pictures = std::map<std::string, Twins, std::less<>>;  // by symbol code

    explicit Reel(slots::Column first) : held(std::move(first)) {}

    virtual void spinReel() = 0;
    // Begins to land after `seconds` at the earliest. `heard` is the moment of its sound.
    void spinStop(slots::Column result, double seconds, Done heard, Done rested);
    virtual void landBy(const slots::RunIn&) {}    // how it lands if it runs, from now on
    virtual void instanceSpinStop() = 0;           // lands at once
    virtual void stopReel() = 0;                   // no result came: shows what it showed before
    virtual void spinning() = 0;                   // called every tick while the reel turns
    virtual void stand(const slots::Column&) = 0;  // shows this without having turned

    virtual const std::string& shownAt(int row) const = 0;  // the symbol that is drawn there now

    // A won symbol is unseen while its clip stands for it. While it blinks it flares up in its own colour.
    void hide(int row, bool on) { unseen.set(std::size_t(row), on); }
    bool hides(int row) const { return row > 0 && unseen.test(std::size_t(row)); }
    void flare(int row, bool on) { bright.set(std::size_t(row), on); }
    bool flares(int row) const { return row > 0 && bright.test(std::size_t(row)); }

    void dim(bool on) { dimmed = on; }  // symbols beside those that have won
    bool isDim() const { return dimmed; }

protected:
    void drawCell(Canvas&, const Texture&, double width, double top, double bottom, bool bright = false) const;
    bool isDue() const;

    slots::Column held;    // what it rests on, or rested on before this spin
    slots::Column result;  // without a ring: none yet
    Done heard, rested;

private:
    std::int64_t due = 0;            // the tick from which it may land
    std::bitset<16> unseen, bright;  // by row
    bool dimmed = false;
};
