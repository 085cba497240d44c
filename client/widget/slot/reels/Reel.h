// The base class of all reels. A reel is one column of a slot, or a single cell.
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
    // The reel begins to land after `seconds` at the earliest. `heard` is called at the moment for the landing's sound.
    void spinStop(slots::Column result, double seconds, Done heard, Done rested);
    virtual void landBy(const slots::RunIn&) {}  // how a running reel lands from now on
    virtual void instanceSpinStop() = 0;         // lands at once
    virtual void stopReel() = 0;                 // no result came: the reel shows again what it showed before the spin
    virtual void spinning() = 0;                 // called every tick while the reel turns
    virtual void stand(const slots::Column&) = 0;  // shows this column at once, without turning

    virtual const std::string& shownAt(int row) const = 0;  // the symbol that is drawn in this row now

    // A won symbol is hidden while a clip over the reel takes its place. A blinking symbol is drawn brighter from time
    // to time.
    void hide(int row, bool on) { unseen.set(std::size_t(row), on); }
    bool hides(int row) const { return row > 0 && unseen.test(std::size_t(row)); }
    void flare(int row, bool on) { bright.set(std::size_t(row), on); }
    bool flares(int row) const { return row > 0 && bright.test(std::size_t(row)); }

    void dim(bool on) { dimmed = on; }  // for symbols beside the won ones
    bool isDim() const { return dimmed; }

protected:
    void drawCell(Canvas&, const Texture&, double width, double top, double bottom, bool bright = false) const;
    bool isDue() const;

    slots::Column held;    // the column at rest, now or before this spin
    slots::Column result;  // has no ring as long as there is no result
    Done heard, rested;

private:
    std::int64_t due = 0;            // the tick from which the reel may land
    std::bitset<16> unseen, bright;  // by row
    bool dimmed = false;
};
